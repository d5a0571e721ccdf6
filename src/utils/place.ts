/** Names of places as one text. Chinese names follow each other; Latin ones, run together, couldn't be read. */
export function joinPlace(...names: (string | undefined)[]): string {
  const given = names.filter(Boolean)
  return given.join(/\w$/.test(given[0] ?? '') ? ' - ' : '')
}
