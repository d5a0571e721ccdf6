import type { AccountProfile } from './secure'
import { reactive, ref } from 'vue'
import { useApi } from '@/composables/api'
import { useRetry } from '@/composables/eventually'
import { useEvent } from '@/platform/events'
import { usePage } from '@/platform/pages/usePage'
import { auth } from './secure'

/** What an editor changes of the account, as the server holds it; what has been typed stays, also when the window is reloaded. */
export function useProfile<Name extends keyof AccountProfile['user'] = never>(...names: Name[]) {
  const { get } = useApi(auth)
  /** empty until it is known; undefined: the account has none */
  const phone = ref<string | undefined>('')
  const formData = reactive(Object.fromEntries(names.map(name => [name, '']))) as Record<Name, string>
  // Editors of something else keep what they hold themselves.
  if (names.length)
    Object.assign(formData, usePage().keep(() => formData))

  async function load() {
    const { user } = (await get()).data
    phone.value = user.phone || undefined
    if (names.every(name => !formData[name]))
      names.forEach(name => formData[name] = user[name])
  }
  useRetry()(load)
  useEvent('isLogin', signedIn => signedIn && load())

  return { phone, formData, load }
}
