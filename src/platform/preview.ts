/*
 * Loads Vant's image viewer together with its styles when called, then opens it within `#app`,
 * looping by default.
 */
import { bring } from './lost'

/** Shows pictures on the full screen. */
export async function previewPictures(images: string[], startPosition = 0, loop = true) {
  const [{ showImagePreview }] = await bring(() => Promise.all([import('vant/es/image-preview'), import('vant/es/image-preview/style')]))
  showImagePreview({ images, startPosition, loop, closeable: true, teleport: '#app' })
}
