import type { Ref } from 'vue'
import { reactive, ref } from 'vue'
import { cache } from '@/utils/script/cache'

interface Options {
  /** asks only when it is told to, by `reload` */
  later?: boolean
}

/**
 * What a screen waits for, or asks for at a time of its own: shown as it was last time until the server has sent it anew.
 * What it can begin without comes by `useEventually`.
 */
export function useCached<T>(key: string, start: T, fetch: () => Promise<T>, options: Options = {}) {
  const kept = cache.get(key, '')
  const value = ref(kept === '' ? start : kept) as Ref<T>
  /** neither kept nor sent yet: `<LoadingPage>` can stand for it */
  const missing = ref(kept === '')
  const failed = ref(false)

  async function reload() {
    failed.value = false
    try {
      value.value = await fetch() ?? start
    }
    catch (e) {
      failed.value = true
      throw e
    }
    missing.value = false
    cache.set(key, value.value)
  }

  if (!options.later)
    reload()

  return reactive({ value, missing, failed, reload })
}
