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

/** Whether a page at this address could read what the app keeps. */
export function isOwnSite(url: string) {
  return new URL(url).origin === location.origin
}
