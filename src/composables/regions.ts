import type { Region } from '@/utils/regions'
import { bring } from '@/platform/lost'
import { usePage } from '@/platform/pages/usePage'
import { useEventually } from './eventually'

/** The region table of the page's edition; empty until it has been loaded. */
export function useRegions() {
  const { international } = usePage()
  return useEventually<Region>(async () => {
    const { default: regions } = await bring<{ default: Region[] }>(() => international ? import('@/utils/regions/vietnam') : import('@/utils/regions/pca-code.json'))
    return regions
  })
}
