/*
 * Holds texts in a ref and mirrors each change to the cache, with the id of the user signed in
 * then.
 */
import { ref } from 'vue'
import { cache } from '@/utils/script/cache'
import { session } from '@/utils/script/session'

/** What was searched for on this phone, the latest first. Nobody sees another user's. */
export function useSearchHistory(key: string, limit = 11) {
  const owner = `${key}.user`
  // Another user's list stays unread until the next change replaces or deletes it.
  const historyData = ref<string[]>(['', session.user?.id].includes(cache.get(owner)) ? cache.get(key) || [] : [])

  function keep(texts: string[]) {
    historyData.value = texts
    cache.set(owner, session.user?.id)
    if (texts.length)
      cache.set(key, texts)
    else
      cache.del(key)
  }

  const others = (text: string) => historyData.value.filter(other => other !== text)

  return {
    historyData,
    // A repeated text moves to the front; at limit 11, a twelfth drops the oldest.
    remember: (text: string) => keep([text, ...others(text)].slice(0, limit)),
    closeHistory: (text: string) => keep(others(text)),
    closeWhole: () => keep([]),
  }
}
