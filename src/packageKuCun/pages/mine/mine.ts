import { shenheStatus } from '@/utils/script/common'
import { get } from '@/utils/script/table'

/** The signed-in user in the market. */
export interface MarketCenter {
  id: number
  face: string
  username: string
  /** membership */
  vip_type: number
  company: string
  position: string
}

export const auth = {
  get: get<MarketCenter>('/api/v3.auth.Special/getCenter', 'reply'),
  shenheStatus,
}
