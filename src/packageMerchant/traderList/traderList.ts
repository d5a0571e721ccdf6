/*
 * Fetches parks in pages, and two lists of options, the park levels and the leading industries,
 * each option a name with its value.
 */
import type { ParkBrief } from '../traderDetails/traderDetails'
import type { Paged } from '@/utils/script/table'
import { get, getAll } from '@/utils/script/table'

interface Option {
  name: string
  val: string
}

export const parkListApi = {
  getParklevel: getAll<Option[]>('/api/v3.Investment/getParklevel', 'data'),
  getLeading: getAll<Option[]>('/api/v3.Investment/getLeading', 'data'),
  getItem: get<Paged<ParkBrief>>('/api/v3.Investment/getItem', 'data'),
}
