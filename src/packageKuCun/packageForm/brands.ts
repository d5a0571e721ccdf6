/** Brands in the order in which they were chosen, after a typed name has become another one: it keeps its place. */
export function retyped(chosen: string[], before: string, now: string): string[] {
  const names = chosen.includes(before) ? chosen.map(name => name === before ? now : name) : [...chosen, now]
  return [...new Set(names.filter(Boolean))]
}
