import type { Ref } from 'vue'
import type { Located } from '@/utils/place'
import type { UserData } from '@/utils/script/session'
import { getOnly } from '@/utils/script/table'
import { useApi } from './api'
import { useRetry } from './eventually'

const contactApi = { getUserData: getOnly<UserData>('/api/v3.auth.order/getUserData', 'data') }

/** Where the user is, for a form that doesn't name a place yet. */
export function ownPlace({ s_province, s_city, s_county }: Located, form: Located) {
  return form.s_province ? {} : { s_province, s_city, s_county }
}

/** Fills in what the user has told before; `contactOf` gives it the form's names. What has been filled in before the answer stays. */
export function useOwnContact<Form extends object>(form: Ref<Form>, contactOf: (user: UserData) => Partial<Form>) {
  const { getUserData } = useApi(contactApi)
  useRetry()(async () => {
    const contact = contactOf(await getUserData())
    for (const name in contact)
      form.value[name] ||= contact[name]!
  })
}
