import { shallowRef } from 'vue'
import { usePage } from '@/platform/pages'

/** A province, city or district; in Vietnam a province, district or ward. */
export interface Region {
  name: string
  children?: Region[]
}

/** The region table of the page's edition; empty until it has been loaded. */
export function useRegions() {
  const page = usePage()
  const regions = shallowRef<Region[]>([])
  const table = () => page.international ? import('./vietnam') : import('./pca-code.json')
  // Nobody begins a form anew because the network was away for a moment.
  const load = (): Promise<unknown> => table().then(module => regions.value = module.default, () => page.after(2000, load))
  load()
  page.onShow(() => regions.value.length || load())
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
