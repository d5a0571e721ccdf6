import { closeSheet } from '../sheets/overlays'

/** What isn't a button by itself but acts as one; cards of a list are articles. */
const controls = 'article[tabindex], [role=button], [role=link], [role=checkbox], [role=radio], [role=tab]'

addEventListener('keydown', (event) => {
  const target = event.target as HTMLElement
  // While a Chinese word is being typed, it ends only that.
  if (event.key === 'Escape' && !event.isComposing)
    closeSheet()
  if (![' ', 'Enter'].includes(event.key) || target.matches('a[href], button, textarea, input:not([readonly])'))
    return
  const control = target.closest<HTMLElement>(controls)
  if (control) {
    event.preventDefault()
    control.click()
  }
})
