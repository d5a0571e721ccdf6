import { onScopeDispose, ref } from 'vue'

const view = window.visualViewport

/** How much of the screen the keyboard covers; measured once more when it has come to rest. */
export function useKeyboardHeight() {
  const height = ref(0)

  const measure = () => height.value = view ? Math.max(0, window.innerHeight - view.height - view.offsetTop) : 0
  function follow() {
    measure()
    setTimeout(measure, 100)
  }
  view?.addEventListener('resize', follow)
  onScopeDispose(() => view?.removeEventListener('resize', follow))

  return height
}

/** An iPhone brings its keyboard only within a tap: an unseen field takes the focus until the real one is there. */
export function callKeyboard() {
  const field = document.createElement('input')
  field.className = 'fixed top-0 opacity-0'
  field.onblur = () => field.remove()
  document.body.append(field)
  field.focus()
  return field
}

/** Waits for the keyboard to come or go; false when it hasn't after a moment. */
export function keyboardMoved(): Promise<boolean> {
  return new Promise((resolve) => {
    view?.addEventListener('resize', () => resolve(true), { once: true })
    setTimeout(resolve, 300, false)
  })
}
