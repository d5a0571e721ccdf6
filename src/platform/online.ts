import { onScopeDispose } from 'vue'

/** Hears when the network has come back, in a component until that is gone. */
export function useReconnected(listener: () => void) {
  addEventListener('online', listener)
  onScopeDispose(() => removeEventListener('online', listener), true)
}
