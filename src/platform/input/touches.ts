import { onScopeDispose, ref } from 'vue'

/** Hears of every touch before what has been touched does, until the component that calls it is gone. */
export function useTouches(listener: (touch: PointerEvent) => void) {
  document.addEventListener('pointerdown', listener, true)
  onScopeDispose(() => document.removeEventListener('pointerdown', listener, true))
}

/** Whether a finger moves on the screen. */
export function useMovingFinger() {
  const moving = ref(false)
  const note = ({ type }: Event) => moving.value = type === 'touchmove'
  for (const type of ['touchmove', 'touchend', 'touchcancel']) {
    document.addEventListener(type, note, { passive: true })
    onScopeDispose(() => document.removeEventListener(type, note))
  }
  return moving
}
