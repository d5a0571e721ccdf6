import { shallowRef } from 'vue'
import { usePage } from '@/platform/pages'
import { NoAnswer } from '@/platform/request'
import { cache } from '@/utils/script/cache'

/**
 * What a screen can begin without: slides, or what a filter or a field has to choose from.
 * Nobody has to ask for it: when the network fails it's asked for again, until it has come.
 * `keptAs` names it on the phone; then it's shown as last time until it comes.
 */
export function useEventually<T>(fetch: () => Promise<T[] | null | undefined>, keptAs?: string) {
  const page = usePage()
  const rows = shallowRef<T[]>((keptAs && cache.get(keptAs)) || [])
  let asked = false

  async function load() {
    if (asked)
      return
    asked = true
    try {
      rows.value = await fetch() ?? []
      if (keptAs)
        cache.set(keptAs, rows.value)
    }
    catch (e) {
      asked = false
      if (e instanceof NoAnswer)
        setTimeout(() => page.onTop && load(), 2000)
      throw e
    }
  }

  load()
  page.onShow(load)
  return rows
}
