import { apiOf, post } from '@/composables/api'
import { pageStack } from '@/platform/pages'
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
  ...apiOf({ checkImg: post('/api/v3.auth.center/checkImg', 'always') }),
  uploadAvatar: http.upload,
  logout: http.signOut,
}
