import type { Ref } from 'vue'
import { reactive, ref, watch } from 'vue'
import { useEvent } from '@/platform/events'
import { TakenBack } from '@/platform/pages/intent'
import { pageStack } from '@/platform/pages/pageStack'
import { usePage } from '@/platform/pages/usePage'
import { toast } from '@/platform/toast'
import { cache } from '@/utils/script/cache'
import { Refused } from '@/utils/script/client'
import { session } from '@/utils/script/session'
import { isNone } from '@/utils/script/table'
import { useWhenShown } from './shown'

export type Detail<T extends object> = ReturnType<typeof useDetail<T>>

/** Who has closed the sign-in is led there again by a tap alone. */
export const needsSignIn = (problem: unknown) => problem instanceof Refused && problem.reply.code === 401

/** For a record that there may be none of: a refusal says so, unless this user may not ask. */
export async function ifAny<T>(asked: Promise<T>): Promise<T | null> {
  try {
    return await asked
  }
  catch (e) {
    if (!isNone(e))
      throw e
    return null
  }
}

/** For what a button has to ask first: nobody else says why it was refused. An ended sign-in has led to the sign-in screen. */
export async function orSay<T>(asked: Promise<T>): Promise<T> {
  const { top } = pageStack
  try {
    return await asked
  }
  catch (e) {
    if (e instanceof Refused && pageStack.top === top && !needsSignIn(e))
      toast(e.reply.msg)
    throw e
  }
}

interface Options {
  /** keeps the record on the phone and starts with it */
  cache?: string
  /** asks only when it is told to, by `reload` */
  later?: boolean
  /** asks each time the screen is shown */
  whenShown?: boolean
}

/** The one record that a screen shows; `<DetailState>` stands for it until it has come. */
export function useDetail<T extends object>(fetch: () => Promise<T | null | undefined>, options: Options = {}) {
  const page = usePage()
  /** null: there is none */
  const record = ref(options.cache ? cache.get(options.cache) || undefined : undefined) as Ref<T | null | undefined>
  /** why it hasn't come */
  const problem = ref<unknown>()
  const busy = ref(false)
  let latest = 0
  /** for whom it was asked */
  let viewer: unknown

  async function reload() {
    const mine = ++latest
    problem.value = undefined
    viewer = session.user?.id
    busy.value = true
    try {
      const found = await fetch()
      // What was asked before the last change may come after it.
      if (mine !== latest)
        return
      // A shared link or an older message may lead to the other edition's screen.
      if (found && 'edition' in found && page.giveWay(found.edition))
        return
      record.value = found || null
      if (options.cache)
        cache.set(options.cache, record.value)
    }
    catch (e) {
      // Nobody waits for what has been asked again since.
      if (mine !== latest)
        throw new TakenBack()
      problem.value = e
      // Deleted meanwhile, it isn't shown as if it were there.
      if (e instanceof Refused && e.reply.code === 404)
        record.value = undefined
      throw e
    }
    finally {
      if (mine === latest)
        busy.value = false
    }
  }

  if (options.whenShown)
    useWhenShown(reload)
  else if (!options.later)
    reload()

  // What fails may have found the record changed, or have changed it without an answer.
  useEvent('sent', ({ failed }) => failed && latest && page.onTop && reload())

  // Whoever signs in on the way finds what they have marked, and what was refused to a visitor.
  watch(() => session.user?.id, (user) => {
    if (latest && user && (problem.value || user !== viewer))
      reload()
  })

  /** Changes the record by hand. */
  function edit(change: Partial<T>) {
    Object.assign(record.value!, change)
    // An answer that is on its way doesn't know of the change.
    if (busy.value)
      reload()
  }

  return reactive({ record, problem, busy, reload, edit })
}
