import type { HallRecord } from '@/packageAdded/varnguan/varnguan'
import { change, getOne } from '@/utils/script/table'

export const auth = {
  /** the user's own hall */
  isuser: getOne<HallRecord>('/api/v3.auth.vnguan/isuser', 'data'),
  del: change<unknown, { id: number }>('/api/v3.auth.vnguan/del', 'toast'),
}
