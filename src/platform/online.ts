import { onScopeDispose } from 'vue'

/** Hears when the network has come back, until the component that calls it is gone. */
export function useReconnected(listener: () => void) {
  addEventListener('online', listener)
  onScopeDispose(() => removeEventListener('online', listener))
}
