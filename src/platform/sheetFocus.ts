import { topSheet } from './overlays'
import { say } from './pages'

/** What had the focus before a sheet took it */
const before = new WeakMap<Element, HTMLElement>()

let names = 0

/** Its first words name it; the ways out of it have none of their own. */
function name(sheet: HTMLElement, overlay: Element) {
  const title = sheet.querySelector('h2, h3, p, [class*=header], [class*=message]') ?? sheet
  title.id ||= `sheet-${++names}`
  sheet.setAttribute('aria-labelledby', title.id)
  sheet.ariaModal = 'true'
  for (const way of [overlay, sheet.querySelector('.van-popup__close-icon')])
    way?.setAttribute('aria-label', say('关闭', 'Close'))
}

// The kit tells nobody that a sheet opens or closes, but the ground under it fades.
addEventListener('animationstart', ({ target, animationName }) => {
  const overlay = target as HTMLElement
  const sheet = overlay.nextElementSibling as HTMLElement | null
  if (!sheet || !overlay.matches('.van-overlay'))
    return
  const focused = document.activeElement as HTMLElement
  if (animationName === 'van-fade-in') {
    name(sheet, overlay)
    if (!sheet.contains(focused)) {
      before.set(sheet, focused)
      sheet.focus({ preventScroll: true })
    }
  }
  else if (sheet.contains(focused)) {
    before.get(sheet)?.focus({ preventScroll: true })
  }
})

// It doesn't leave the sheet while that is open.
addEventListener('focusin', ({ target }) => {
  const sheet = topSheet()
  if (!sheet?.contains(target as Node))
    sheet?.focus({ preventScroll: true })
})
