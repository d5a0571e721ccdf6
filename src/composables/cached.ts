import type { Ref } from 'vue'
import { ref } from 'vue'
import { cache } from '@/utils/script/cache'

/** A value shown as it was last time until the server has sent it anew. */
export function useCached<T>(key: string, start: T, fetch: () => Promise<T>) {
  const kept = cache.get(key)
  const value = ref(kept === '' ? start : kept) as Ref<T>

  async function reload() {
    value.value = await fetch()
    cache.set(key, value.value)
  }

  return { value, reload, wasKept: kept !== '' }
}
