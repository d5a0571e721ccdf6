const EDGE = 20

interface Swipe {
  /** called while the page is drawn aside, and when it lies in its place again */
  aside: (away: boolean) => void
  close: () => void
}

/** The listeners with which a phone closes a page that the finger draws aside from the left edge. */
export function edgeSwipe({ aside, close }: Swipe) {
  let start: number | undefined
  let way = 0

  async function release({ type, isPrimary, currentTarget }: PointerEvent) {
    const page = currentTarget as HTMLElement
    if (!isPrimary || start === undefined)
      return
    start = undefined
    if (!page.style.transform)
      return
    if (type === 'pointerup' && way > page.clientWidth / 3)
      return close()
    page.style.transform = ''
    await page.animate([{ transform: `translateX(${way}px)` }, {}], 150).finished
    aside(false)
  }

  return {
    pointerdown({ pointerType, isPrimary, clientX, currentTarget }: PointerEvent) {
      // A second finger changes nothing.
      if (!isPrimary)
        return
      const { left } = (currentTarget as HTMLElement).getBoundingClientRect()
      start = pointerType === 'touch' && clientX - left < EDGE ? clientX : undefined
      way = 0
    },
    pointermove({ isPrimary, clientX, currentTarget }: PointerEvent) {
      if (!isPrimary || start === undefined)
        return
      way = Math.max(0, clientX - start)
      if (way)
        aside(true)
      ;(currentTarget as HTMLElement).style.transform = `translateX(${way}px)`
    },
    pointerup: release,
    pointercancel: release,
  }
}
