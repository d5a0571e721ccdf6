import { follow } from './links'

/** What was shown before may lie in the browser's cache without the leave for scripts to read it. */
const read = (url: string) => fetch(url).catch(() => fetch(url, { cache: 'reload' }))

/** A picture as a file, from its address, data address or content. */
export async function pictureFile(picture: string | Blob): Promise<File> {
  const content = typeof picture === 'string' ? await (await read(picture)).blob() : picture
  if (!content.type.startsWith('image/'))
    throw new Error('not a picture')
  const extension = content.type.slice(6).replace('jpeg', 'jpg')
  return new File([content], `${Date.now()}.${extension}`, { type: content.type })
}

export function download(file: File) {
  const url = URL.createObjectURL(file)
  follow(url, file.name)
  setTimeout(() => URL.revokeObjectURL(url), 60_000)
}
