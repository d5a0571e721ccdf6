/** What stands somewhere: each part by its name. */
export type Located = Record<'s_province' | 's_city' | 's_county', string>

/** Entries of the Chinese region table that are labels: the districts of a municipality stand under one. */
const labels = /^(?:市辖区|县|(?:省|自治区)直辖县级行政区划)$/

/** Those that name a place. */
export const placesIn = (...names: (string | undefined)[]) => names.filter((name): name is string => !!name && !labels.test(name))

/** Names of places as one text. Chinese names follow each other; Latin ones, run together, couldn't be read. */
export function joinPlace(...names: (string | undefined)[]): string {
  const given = placesIn(...names)
  return given.join(/\w$/.test(given[0] ?? '') ? ' - ' : '')
}

/** The city as people call it: in a municipality, the province. */
export function cityOf({ s_province, s_city }: { s_province?: string, s_city?: string }): string {
  return placesIn(s_province, s_city).at(-1) ?? ''
}
