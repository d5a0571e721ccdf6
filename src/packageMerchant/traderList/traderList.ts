import type { ParkBrief } from '../traderDetails/traderDetails'
import type { Paged } from '@/utils/script/table'
import { get } from '@/utils/script/table'

interface Option {
  name: string
  val: string
}

export const parkListApi = {
  getParklevel: get<Option[]>('/api/v3.Investment/getParklevel', 'data'),
  getLeading: get<Option[]>('/api/v3.Investment/getLeading', 'data'),
  getItem: get<Paged<ParkBrief>>('/api/v3.Investment/getItem', 'data'),
}
