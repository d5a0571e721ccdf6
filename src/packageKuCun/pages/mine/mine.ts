/*
 * Gathers the requests about the signed-in user: the profile with `vip_type`, and `shenheStatus`
 * passed on unchanged.
 */
import type { Person } from '@/utils/script/session'
import { shenheStatus } from '@/utils/script/common'
import { getOnly } from '@/utils/script/table'

/** The signed-in user in the market. */
interface MarketCenter extends Person {
  /** membership */
  vip_type: number
}

export const auth = {
  get: getOnly<MarketCenter>('/api/v3.auth.Special/getCenter', 'reply'),
  shenheStatus,
}
