import type { SavedAddress } from '@/composables/addresses'
import type { NoticePreferences } from '@/utils/script/auth'
import { ask, change, getOne, getOnly, post } from '@/utils/script/table'

/** The code by which a WeChat user follows the platform's notices. */
interface FollowCode {
  url: string
  qr_scene: string
  uuid: string
}

/** Asked for by the mini program, where the app's user may not be signed in. */
export const base = {
  getQrCode: getOnly<FollowCode>('/api/v3.center/getQrCode', 'toast'),
  getWxData: ask('/api/v3.center/getWxData', 'reply'),
}

export const auth = {
  logout: post('/api/v3.auth.center/logout', 'toast'),
  getpushAndsms: getOnly<NoticePreferences>('/api/v3.auth.center/getpushAndsms', 'toast'),
  setReceiveSms: change('/api/v3.auth.center/setReceiveSms', 'toast'),
  setReceivePush: change('/api/v3.auth.center/setReceivePush', 'toast'),
  setChatPush: change('/api/v3.auth.center/setChatPush', 'toast'),
  delOpenid1: change('/api/v3.auth.center/delOpenid1', 'toast'),
  setAddress: post<unknown, SavedAddress>('/api/v3.auth.(En)Address/set', 'toast'),
  getAddressItem: ask<SavedAddress[]>('/api/v3.auth.(En)Address/getItem', 'data'),
  getAddress: getOne<SavedAddress>('/api/v3.auth.(En)Address/get', 'toast'),
  delAddess: change<unknown, { id: SavedAddress['id'] }>('/api/v3.auth.(En)Address/uptdel', 'toast'),
}
