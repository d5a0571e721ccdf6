/** A picture as a file, from its address, data address or content. */
export async function pictureFile(picture: string | Blob): Promise<File> {
  const content = typeof picture === 'string' ? await (await fetch(picture)).blob() : picture
  if (!content.type.startsWith('image/'))
    throw new Error('not a picture')
  const extension = content.type.slice(6).replace('jpeg', 'jpg')
  return new File([content], `${Date.now()}.${extension}`, { type: content.type })
}

export function download(file: File) {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(file)
  link.download = file.name
  link.click()
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}
