import type { JobCategory } from './jianli'
import { ref } from 'vue'
import { useApi } from '@/composables/api'
import { useEdition } from '@/composables/edition'
import { base } from './jianli'

/** The kinds of jobs, two levels deep. `ensure` asks again where they haven't come. */
export function useJobCategories() {
  const { en } = useEdition()
  const api = useApi(base)
  const categories = ref<JobCategory[]>([])

  async function load() {
    categories.value = await (en ? api.getCategory() : api.getcategory())
  }
  load()

  return { categories, ensure: () => categories.value.length || load() }
}
