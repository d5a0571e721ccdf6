import type { SavedAddress } from '@/composables/addresses'
import { ask, change, get, post } from '@/composables/api'

/** Where goods are sent, and to whom. */
export interface DeliveryAddress extends SavedAddress {
  username: string
  phone: string
}

export const auth = {
  setAddress: post('/api/v3.auth.weminiaddress/set', 'toast'),
  /** the default address comes first */
  getAddressItem: ask<DeliveryAddress[]>('/api/v3.auth.weminiaddress/getItem', 'data'),
  getAddress: get<DeliveryAddress>('/api/v3.auth.weminiaddress/get', 'toast'),
  delAddess: change('/api/v3.auth.weminiaddress/remove', 'toast'),
}
