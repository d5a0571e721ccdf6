/*
 * Pairs two requests for saved addresses, the second under En names.
 */
import type { SavedAddress } from '@/composables/addresses'
import { get } from '@/composables/api'

export const auth = {
  getItem: get<SavedAddress[]>('/api/v3.auth.address/getItem', 'data'),
  EnGetItem: get<SavedAddress[]>('/api/v3.auth.Enaddress/getItem', 'data'),
}
