import { ref } from 'vue'
import { cache } from '@/utils/script/cache'

/** What was searched for on this phone, the latest first. */
export function useSearchHistory(key: string, limit = 11) {
  const historyData = ref<string[]>(cache.get(key) || [])

  function keep(texts: string[]) {
    historyData.value = texts
    if (texts.length)
      cache.set(key, texts)
    else
      cache.del(key)
  }

  const others = (text: string) => historyData.value.filter(other => other !== text)

  return {
    historyData,
    remember: (text: string) => keep([text, ...others(text)].slice(0, limit)),
    closeHistory: (text: string) => keep(others(text)),
    closeWhole: () => keep([]),
  }
}
