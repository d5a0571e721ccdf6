/*
 * Ties the account functions to the international client; entering and the welcome after signing
 * up both restart the app's shell at index 4.
 */
import { pageStack } from '@/platform/pages/pageStack'
import { enhttp } from './enhttp'
import { createUser } from './user'

export const enbase = {}

const openShell = () => pageStack.restart('/en_pages/en_app?index=4')

/** The account functions of the international edition. */
export const enuser = {
  ...createUser({
    international: true,
    folder: '/packageLogin/enlogin',
    enter: openShell,
    welcome: openShell,
  }),
  uploadAvatar: enhttp.upload,
  logout: enhttp.signOut,
}
