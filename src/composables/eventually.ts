import { shallowRef } from 'vue'
import { usePage } from '@/platform/pages/usePage'
import { NoAnswer } from '@/platform/request'
import { sleep } from '@/platform/sleep'
import { cache } from '@/utils/script/cache'
import { Refused, silently } from '@/utils/script/client'
import { session } from '@/utils/script/session'

/** Gives the function that asks for something, and again when the network fails, as long as the screen is on top. */
export function useRetry() {
  const page = usePage()

  /** No tap has asked for this: nobody reads that it fails. */
  async function again(ask: () => Promise<unknown>) {
    await sleep(2000)
    if (page.onTop)
      await silently(ask).catch(e => e instanceof NoAnswer ? again(ask) : Promise.reject(e))
  }

  return async function retry<T>(ask: () => Promise<T>): Promise<T> {
    try {
      return await ask()
    }
    catch (e) {
      if (e instanceof NoAnswer)
        again(ask)
      throw e
    }
  }
}

/**
 * What a screen can begin without: slides, or what a filter or a field has to choose from.
 * Nobody has to ask for it: when the network fails it's asked for again, until it has come.
 * `keptAs` names it on the phone; then it's shown as last time until it comes.
 */
export function useEventually<T>(fetch: () => Promise<T[] | null | undefined>, keptAs?: string) {
  const page = usePage()
  const retry = useRetry()
  const rows = shallowRef<T[]>((keptAs && cache.get(keptAs)) || [])
  let asked = false
  let refused = false

  const load = () => retry(async () => {
    if (asked)
      return
    asked = true
    try {
      rows.value = await fetch() || []
      // Where there was nothing, there may be something the next time that the screen is shown.
      asked = rows.value.length > 0
      if (keptAs)
        cache.set(keptAs, rows.value)
    }
    catch (e) {
      asked = false
      refused = e instanceof Refused
      throw e
    }
  })

  load()
  // Who comes back from the sign-in screen without signing in isn't sent there again.
  page.onShow(() => (session.token || !refused) && load())
  return rows
}
