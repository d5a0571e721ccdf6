import type { Region } from '@/utils/regions'
import { NoAnswer } from '@/platform/request'
import { usePage } from '@/platform/usePage'
import { useEventually } from './eventually'

/** The region table of the page's edition; empty until it has been loaded. */
export function useRegions() {
  const { international } = usePage()
  return useEventually<Region>(async () => {
    const { default: regions } = await (international ? import('@/utils/regions/vietnam') : import('@/utils/regions/pca-code.json')).catch(() => {
      throw new NoAnswer()
    })
    return regions
  })
}
