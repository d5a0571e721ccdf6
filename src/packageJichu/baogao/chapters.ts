import type { ChapterPlace } from './baogao'
import { useApi } from '@/composables/api'
import { usePage } from '@/platform/pages/usePage'
import { auth } from './baogao'

/** Opens a chapter once the server has agreed. */
export function useChapters() {
  const page = usePage()
  const { isread } = useApi(auth)

  return ({ id, rid }: ChapterPlace) => page.togo('baogaoPDF', { id, rid }, { after: isread({ id }) })
}
