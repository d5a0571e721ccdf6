import { nextTick, watch } from 'vue'
import { say } from '../pages/usePage'
import { topSheet } from './overlays'

/** For screen readers: names the sheet by its first words, names its X, and hides the overlay. */
function name(sheet: HTMLElement) {
  const title = sheet.querySelector('h2, h3, p, [class*=header], [class*=message]') ?? sheet
  sheet.ariaLabel = title.textContent
  // The kit's points nowhere.
  sheet.removeAttribute('aria-labelledby')
  sheet.ariaModal = 'true'
  sheet.querySelector('.van-popup__close-icon')?.setAttribute('aria-label', say('关闭', 'Close'))
  Object.assign(sheet.previousElementSibling!, { ariaHidden: 'true', tabIndex: -1 })
}

/** A sheet takes the focus when it opens, and gives it back when it closes. */
export function useSheetFocus(shown: () => boolean) {
  let sheet: HTMLElement | undefined
  let before: HTMLElement

  function take() {
    const focused = document.activeElement as HTMLElement
    const top = topSheet()
    if (!shown() || !top || top.contains(focused))
      return
    sheet = top
    before = focused
    name(sheet)
    sheet.focus({ preventScroll: true })
  }

  watch(shown, async (open) => {
    if (open) {
      requestAnimationFrame(take)
    }
    else if (sheet?.contains(document.activeElement)) {
      await nextTick()
      before.focus({ preventScroll: true })
    }
  }, { immediate: true, flush: 'post' })
}

// It doesn't leave the sheet while that is open.
addEventListener('focusin', ({ target }) => {
  const sheet = topSheet()
  if (!sheet?.contains(target as Node))
    sheet?.focus({ preventScroll: true })
})
