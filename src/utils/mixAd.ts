import type { Paged } from './script/table'

/**
 * Puts an advertisement, if there is one, at a random place among the rows of a page; behind the last `tail` rows there is none.
 * On a page shorter than that, the place is counted back from the end.
 */
export function mixAd<Row, Ad extends object>(page: Paged<Row>, ad: Ad | false | undefined, tail = 0, random = Math.random): Paged<Row | Ad & { kind: 'ad' }> {
  const { data } = page
  const place = Math.round(random() * (data.length - tail))
  return ad ? { ...page, data: [...data.slice(0, place), { ...ad, kind: 'ad' }, ...data.slice(place)] } : page
}
