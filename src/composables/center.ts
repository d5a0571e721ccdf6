import type { Ref } from 'vue'
import type { Reply } from '@/utils/script/client'
import { computed, ref } from 'vue'
import { usePage } from '@/platform/pages'
import { session } from '@/utils/script/session'

/** The signed-in user as a mine tab shows them, and the way to what is theirs. */
export function useCenter<Center>(get: () => Promise<Reply<Center>>, loginUrl: string) {
  const page = usePage()
  const userData = ref() as Ref<Center | undefined>
  const isLogin = computed(() => !!userData.value)
  /** The phone keeps the token of a user who has signed out. */
  let ended = ''

  function signedOut() {
    ended = session.token
    userData.value = undefined
  }

  const signIn = () => void page.togo(loginUrl)

  return {
    userData,
    isLogin,
    signedOut,
    signIn,

    /** Nobody is asked to sign in for looking at the tab, and a failed request signs nobody out. */
    async load() {
      const { token } = session
      if (!token || token === ended)
        return signedOut()
      try {
        userData.value = (await get()).data
      }
      finally {
        if (!session.token)
          signedOut()
      }
    },

    /** Opens a screen that needs an account. */
    open(url: string) {
      if (!isLogin.value)
        signIn()
      else if (url)
        page.togo(url)
    },
  }
}
