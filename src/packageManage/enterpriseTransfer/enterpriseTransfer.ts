import type { Paged } from '@/composables/api'
import type { OwnPlant, PlantBrief } from '@/packageAdded/enterpriseTransfer/enterpriseTransfer'
import { get, post } from '@/composables/api'

export const auth = {
  getPlant: get<Paged<PlantBrief>>('/api/v3.auth.plant/getPlant', 'data'),
  getDetail: get<OwnPlant>('/api/v3.auth.plant/get', 'data'),
  setStatus: post('/api/v3.auth.plant/setStatus', 'reply'),
}
