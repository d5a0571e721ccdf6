import type { Area } from '@/platform/documents'

export interface PlacedPage {
  number: number
  top: number
  height: number
}

const gap = 0.02

/** Pages of these heights below each other. */
export function placePages(heights: number[]): PlacedPage[] {
  let end = 0
  return heights.map((height, index) => {
    const top = end
    end += height + gap
    return { number: index + 1, top, height }
  })
}

/** The pages on the screen, and those less than a screen away. */
export function pagesNear(pages: PlacedPage[], sight: Area): PlacedPage[] {
  return pages.filter(({ top, height }) => top < sight.top + 2 * sight.height && top + height > sight.top - sight.height)
}

/** What of a page is on the screen, if anything is. */
export function partInSight({ top, height }: PlacedPage, sight: Area): Area | undefined {
  const begin = Math.max(0, sight.top - top)
  const end = Math.min(height, sight.top + sight.height - top)
  return end > begin ? { left: sight.left, top: begin, width: sight.width, height: end - begin } : undefined
}
