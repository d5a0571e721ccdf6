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

  async function release({ type, currentTarget }: PointerEvent) {
    const page = currentTarget as HTMLElement
    if (start === undefined || !way)
      return
    start = undefined
    if (type === 'pointerup' && way > page.clientWidth / 3)
      return close()
    page.style.translate = ''
    await page.animate([{ translate: `${way}px` }, {}], 150).finished
    aside(false)
  }

  return {
    pointerdown({ pointerType, clientX, currentTarget }: PointerEvent) {
      const { left } = (currentTarget as HTMLElement).getBoundingClientRect()
      start = pointerType === 'touch' && clientX - left < EDGE ? clientX : undefined
      way = 0
    },
    pointermove({ clientX, currentTarget }: PointerEvent) {
      if (start === undefined)
        return
      way = Math.max(0, clientX - start)
      if (way)
        aside(true)
      ;(currentTarget as HTMLElement).style.translate = `${way}px`
    },
    pointerup: release,
    pointercancel: release,
  }
}
