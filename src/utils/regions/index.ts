/** A province, city or district; in Vietnam a province, district or ward. */
export interface Region {
  name: string
  children?: Region[]
}

/** The entries of a tree that positions lead to, from the first level down. */
export function entriesAt<Entry extends { children?: Entry[] }>(tree: Entry[] | undefined, [position, ...rest]: number[]): Entry[] {
  const entry = tree?.[position]
  return entry ? [entry, ...entriesAt(entry.children, rest)] : []
}

/** Records keep a place as three names; an open level is the empty text. */
export function regionNames(chosen: Region[]) {
  return [0, 1, 2].map(level => chosen[level]?.name ?? '')
}
