/*
 * Ties the account functions to the Chinese client and screens; the keys after the spread win over
 * equal ones from `createUser`.
 */
import { pageStack } from '@/platform/pages/pageStack'
import { http } from './http'
import { createUser } from './user'

export const base = {}

/** The account functions of the Chinese edition. */
export const user = {
  ...createUser({
    international: false,
    folder: '/packageLogin/login',
    enter: () => pageStack.switchTab('/pages/index/index'),
    welcome: () => pageStack.restart('/packageLogin/login/success'),
  }),
  // A refusal under HTTP 200 doesn't throw here: the caller gets its data without the code.
  checkImg: async (form: { face: string }) => (await http.post('/api/v3.auth.center/checkImg', form, { loading: false })).data,
  uploadAvatar: http.upload,
  logout: http.signOut,
}
