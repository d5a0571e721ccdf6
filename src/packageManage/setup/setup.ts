import type { SavedAddress } from '@/composables/addresses'
import { get, post } from '@/composables/api'

export const auth = {
  setAddress: post('/api/v3.auth.(En)Address/set', 'toast'),
  getAddressItem: post<SavedAddress[]>('/api/v3.auth.(En)Address/getItem', 'data'),
  getAddress: get<SavedAddress>('/api/v3.auth.(En)Address/get', 'toast'),
  delAddess: get('/api/v3.auth.(En)Address/uptdel', 'toast'),
}
