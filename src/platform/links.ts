/** Follows a link as a tap on one in the page would. */
export function follow(href: string, download?: string) {
  const link = document.createElement('a')
  link.href = href
  if (download !== undefined)
    link.download = download
  document.body.append(link)
  link.click()
  link.remove()
}
