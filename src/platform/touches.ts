import { onScopeDispose } from 'vue'

/** Hears of every touch before what has been touched does, until the component that calls it is gone. */
export function useTouches(listener: () => void) {
  document.addEventListener('pointerdown', listener, true)
  onScopeDispose(() => document.removeEventListener('pointerdown', listener, true))
}
