/** The page's document, or what stands for it in a worker */
export const surroundings = globalThis.document ?? { fonts: (globalThis as never as Document).fonts, createElement: () => new OffscreenCanvas(1, 1) }
export const newCanvas = (width = 1, height = 1) => Object.assign(surroundings.createElement('canvas'), { width, height })

/** The next picture drawn is a mask; `shades` gives the opacity for each brightness if it isn't the same. */
let mask: { shades?: number[] } | undefined

const { prototype } = newCanvas().getContext('2d')!.constructor
const { drawImage } = prototype

function opaqueWhereBright(picture: HTMLCanvasElement, shades?: number[]) {
  const canvas = newCanvas(picture.width, picture.height)
  const context = canvas.getContext('2d')!
  context.drawImage(picture, 0, 0)
  const pixels = context.getImageData(0, 0, canvas.width, canvas.height)
  const { data } = pixels
  for (let i = 0; i < data.length; i += 4) {
    const brightness = Math.round(0.3 * data[i] + 0.59 * data[i + 1] + 0.11 * data[i + 2])
    data[i + 3] = shades?.[brightness] ?? brightness
  }
  context.putImageData(pixels, 0, 0)
  return canvas
}

prototype.drawImage = function (picture: CanvasImageSource, ...place: number[]) {
  const asked = mask
  mask = undefined
  drawImage.apply(this, [asked ? opaqueWhereBright(picture as HTMLCanvasElement, asked.shades) : picture, ...place] as never)
}

/** A worker has no filters of a page's. Shadows and fades need one: a mask that hides what lies under its dark parts. */
export class DocumentFilters {
  addFilter = () => 'none'
  addAlphaFilter = () => 'none'
  addLuminosityFilter(shades?: number[]) {
    mask = { shades }
    return 'none'
  }

  destroy() {}
}
