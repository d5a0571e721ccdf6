import { fullUrl, thumb } from '@/platform/settings'

/** A user's picture, as a thumbnail when a width is given; who has none gets the app's. */
export function faceOf(path: string | undefined, width?: number): string {
  if (!path)
    return '/static/image/avatar1.png'
  return width ? thumb(path, width) : fullUrl(path)
}
