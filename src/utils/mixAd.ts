/**
 * Puts an advertisement at a random place among the rows of a page; behind the last `tail` rows there is none.
 * On a page shorter than that, the place is counted back from the end.
 */
export function mixAd<Row, Ad>(rows: Row[], ad: Ad, tail = 0, random = Math.random): (Row | Ad)[] {
  const place = Math.round(random() * (rows.length - tail))
  return [...rows.slice(0, place), ad, ...rows.slice(place)]
}
