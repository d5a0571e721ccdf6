import { shallowRef } from 'vue'
import { useEdition } from '@/composables/edition'

/** A province, city or district; in Vietnam a province, district or ward. */
export interface Region {
  name: string
  children?: Region[]
}

/** The region table of the page's edition; empty until it has been loaded. */
export function useRegions() {
  const regions = shallowRef<Region[]>([])
  const table = useEdition().en ? import('./vietnam') : import('./pca-code.json')
  table.then(module => regions.value = module.default)
  return regions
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
