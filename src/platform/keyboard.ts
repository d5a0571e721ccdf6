import { onScopeDispose, ref } from 'vue'

/** How much of the screen the keyboard covers; follows it after a moment, when it has come to rest. */
export function useKeyboardHeight() {
  const height = ref(0)
  const view = window.visualViewport

  const follow = () => setTimeout(() => height.value = view ? Math.max(0, window.innerHeight - view.height - view.offsetTop) : 0, 100)
  view?.addEventListener('resize', follow)
  onScopeDispose(() => view?.removeEventListener('resize', follow))

  return height
}
