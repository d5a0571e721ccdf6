import type { PaymentOrder } from '@/platform/phone/payment'
import { get, post } from '@/utils/script/table'

/** What a user and the enterprise hold. */
export interface VipStateRecord {
  user: {
    face: string
    username: string
    /** 1: personal gold member */
    vip_type: number
    /** 0 while the membership is valid */
    isGuoqi: number
    dq_create_at: string
  }
  company?: {
    /** 1 exclusive, 2 diamond, 3 platinum member */
    vip_code: number
    isGuoqi: number
    vip_end_datetime: string
  }
  dq_create_at: string
  vip_end_datetime: string
  chongzhitotal: number
  viptotal: number
}

export const auth = {
  vipstate: get<VipStateRecord | undefined>('/api/v3.auth.center/vipstate', 'always'),
  payappToshengjihy: post<PaymentOrder>('/api/v3.auth.chongzhi/payappToshengjihy', 'toast'),
  openmember: post('/api/v3.auth.center/openmember', 'toast', { adds: true }),
}
