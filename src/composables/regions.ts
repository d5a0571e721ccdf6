import type { Region } from '@/utils/regions'
import { usePage } from '@/platform/pages/usePage'
import { NoAnswer } from '@/platform/request'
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
