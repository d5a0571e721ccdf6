/*
 * Declares three plant requests: a paged list of briefs, one plant in detail, and a status change
 * posted with an id.
 */
import type { OwnPlant, PlantBrief } from '@/packageAdded/enterpriseTransfer/enterpriseTransfer'
import type { Paged } from '@/utils/script/table'
import { get, getOne, post } from '@/utils/script/table'

export const auth = {
  getPlant: get<Paged<PlantBrief>>('/api/v3.auth.plant/getPlant', 'data'),
  getDetail: getOne<OwnPlant>('/api/v3.auth.plant/get', 'data'),
  setStatus: post<unknown, { id: string, status: number }>('/api/v3.auth.plant/setStatus', 'reply'),
}
