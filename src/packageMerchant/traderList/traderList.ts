import type { ParkBrief } from '../traderDetails/traderDetails'
import type { Paged } from '@/composables/api'
import { get } from '@/composables/api'

interface Option {
  name: string
  val: string
}

export const parkListApi = {
  getParklevel: get<Option[]>('/api/v3.Investment/getParklevel', 'data'),
  getLeading: get<Option[]>('/api/v3.Investment/getLeading', 'data'),
  getItem: get<Paged<ParkBrief>>('/api/v3.Investment/getItem', 'data'),
}
