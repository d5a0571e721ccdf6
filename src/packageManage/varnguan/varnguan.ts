/*
 * Reads the showcase record of the signed-in user and deletes one by its id.
 */
import type { ShowcaseRecord } from '@/packageAdded/varnguan/varnguan'
import { change, getOnly } from '@/utils/script/table'

export const auth = {
  /** the user's own showcase */
  isuser: getOnly<ShowcaseRecord>('/api/v3.auth.vnguan/isuser', 'data'),
  del: change<unknown, { id: number }>('/api/v3.auth.vnguan/del', 'toast'),
}
