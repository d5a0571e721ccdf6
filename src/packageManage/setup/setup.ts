import type { SavedAddress } from '@/composables/addresses'
import { get, post } from '@/composables/api'

export const auth = {
  setAddress: post(['/api/v3.auth.Address/set', '/api/v3.auth.EnAddress/set'], 'toast'),
  getAddressItem: post<SavedAddress[]>(['/api/v3.auth.Address/getItem', '/api/v3.auth.EnAddress/getItem'], 'data'),
  getAddress: get<SavedAddress>(['/api/v3.auth.Address/get', '/api/v3.auth.EnAddress/get'], 'toast'),
  delAddess: get(['/api/v3.auth.Address/uptdel', '/api/v3.auth.EnAddress/uptdel'], 'toast'),
}
