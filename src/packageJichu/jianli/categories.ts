import { useApi } from '@/composables/api'
import { useEdition } from '@/composables/edition'
import { useEventually } from '@/composables/eventually'
import { base } from './jianli'

/** The kinds of jobs, two levels deep. */
export function useJobCategories() {
  const { en } = useEdition()
  const api = useApi(base)
  return useEventually(en ? api.getCategory : api.getcategory)
}
