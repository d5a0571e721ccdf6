import type { Ref } from 'vue'
import type { Reply } from '@/utils/script/client'
import { computed, ref, watch } from 'vue'
import { usePage } from '@/platform/pages/usePage'
import { cache } from '@/utils/script/cache'
import { session } from '@/utils/script/session'
import { useRetry } from './eventually'

/** What a profile says of the signed-in user; until it has come, what it said last time. */
export function useLastKnown<T>(name: string, known: () => T | undefined): Ref<T> {
  const keptAs = () => `mine.${name}.${session.user?.id}`
  watch(known, value => value !== undefined && cache.set(keptAs(), value))
  return computed(() => known() ?? cache.get(keptAs()))
}

/** The signed-in user as a mine tab shows them, and the way to what is theirs. */
export function useCenter<Center>(get: () => Promise<Reply<Center>>) {
  const page = usePage()
  const retry = useRetry()
  const userData = ref() as Ref<Center | undefined>
  const isLogin = computed(() => !!userData.value)
  let latest = 0

  /** Somebody is signed in, though their data may still be on its way. */
  const hasToken = () => session.signedIn

  function signedOut() {
    userData.value = undefined
  }
  watch(() => session.user, user => user || signedOut())

  const signIn = () => void page.togo('/packageLogin/login/login')

  /** Opens a screen that needs an account. */
  function open(url: string) {
    if (!hasToken())
      signIn()
    else if (url)
      page.togo(url)
  }

  /** Nobody is asked to sign in for looking at the tab, and a failed request signs nobody out: it is sent again. */
  const load = () => retry(async () => {
    if (!hasToken())
      return signedOut()
    const mine = ++latest
    try {
      const { data } = await get()
      // An answer to an earlier request may come after it.
      if (mine === latest || !userData.value)
        userData.value = data
    }
    finally {
      if (!hasToken())
        signedOut()
    }
  })

  return {
    userData,
    isLogin,
    hasToken,
    signIn,
    load,
    open,
    openCard: () => open(`/packageJichu/contacts/contactsDetails?id=${session.user?.id}`),
  }
}
