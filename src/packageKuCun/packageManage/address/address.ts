import type { SavedAddress } from '@/composables/addresses'
import { get, post } from '@/composables/api'

/** Where goods are sent, and to whom. */
export interface DeliveryAddress extends SavedAddress {
  username: string
  phone: string
}

export const auth = {
  setAddress: post('/api/v3.auth.weminiaddress/set', 'toast'),
  /** the default address comes first */
  getAddressItem: post<DeliveryAddress[]>('/api/v3.auth.weminiaddress/getItem', 'data'),
  getAddress: get<DeliveryAddress>('/api/v3.auth.weminiaddress/get', 'toast'),
  delAddess: get('/api/v3.auth.weminiaddress/remove', 'toast'),
}
