/** What lies over the screen that is seen, whatever has opened it; the topmost comes last. */
function overlays() {
  return [...document.querySelectorAll<HTMLElement>('.page-top .van-overlay, #app > .van-overlay')]
    .filter(overlay => overlay.getClientRects().length && !overlay.matches('.van-fade-leave-active'))
    .sort((a, b) => Number(a.style.zIndex) - Number(b.style.zIndex))
}

/** Does what a tap beside the sheet would; where that does nothing, the sheet's own way out. False when it has none. */
function close(overlay: HTMLElement) {
  const way = overlay.matches('[role=button]') ? overlay : overlay.nextElementSibling!.querySelector<HTMLElement>('.van-popup__close-icon, [data-leave]')
  way?.click()
  return !!way
}

/** The sheet itself, without the ground under it */
export function topSheet() {
  return overlays().at(-1)?.nextElementSibling as HTMLElement | null | undefined
}

/** Closes the sheet on top; false when there is none that can be closed. */
export function closeSheet() {
  const top = overlays().at(-1)
  return !!top && close(top)
}

export function closeSheets() {
  overlays().forEach(close)
}
