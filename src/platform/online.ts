import { onScopeDispose, ref } from 'vue'

/** How often it was seen to come back. A background whose address ends in it is asked for again then. */
export const returns = ref(0)

/** Hears when the network has come back, in a component until that is gone. */
export function useReconnected(listener: () => void) {
  addEventListener('online', listener)
  onScopeDispose(() => removeEventListener('online', listener), true)
}
