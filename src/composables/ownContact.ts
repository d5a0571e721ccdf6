import type { Ref } from 'vue'
import type { UserData } from '@/utils/script/session'
import { get, useApi } from './api'

const contactApi = { getUserData: get<UserData>('/api/v3.auth.order/getUserData', 'data') }

/** Fills in how and where the user is reached; `contactOf` gives it the form's names. What has been filled in before the answer stays. */
export async function useOwnContact<Form extends { s_province: string, s_city: string, s_county: string }>(
  form: Ref<Form>,
  contactOf: (user: UserData) => Partial<Form>,
) {
  const user = await useApi(contactApi).getUserData()
  const contact = contactOf(user)
  for (const name in contact)
    form.value[name] ||= contact[name]!
  if (!form.value.s_province) {
    const { s_province, s_city, s_county } = user
    Object.assign(form.value, { s_province, s_city, s_county })
  }
}
