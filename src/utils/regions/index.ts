/** A province, city or district; in Vietnam a province, district or ward. */
export interface Region {
  name: string
  children?: Region[]
}

/** The entries that positions lead to, from the province down. */
export function regionsAt(regions: Region[] | undefined, [position, ...rest]: number[]): Region[] {
  const region = regions?.[position]
  return region ? [region, ...regionsAt(region.children, rest)] : []
}

/** Records keep a place as three names; an open level is the empty text. */
export function regionNames(chosen: Region[]) {
  return [0, 1, 2].map(level => chosen[level]?.name ?? '')
}
