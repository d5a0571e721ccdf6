import type { PaymentOrder } from '@/platform/phone/payment'
import type { Paged } from '@/utils/script/table'
import { get, getAll, getOnly, post } from '@/utils/script/table'

export interface PointsEntry {
  comment: string
  /** with its sign */
  jifen: number | string
  create_at: string
}

export interface PointsRule {
  comment: string
  /** stands before the amount */
  jifentype: string
  jifen: number | string
  directions?: string
}

/** What the user may recharge. */
export interface RechargeTerms {
  /** points for a yuan */
  integral: number | string
  user: {
    /** 2 diamond, 3 exclusive, 5 platinum; 1 and 4 gold */
    vip_type: number
  }
  /** earlier recharges */
  hasChongzhi: number
}

export const auth = {
  getMyJifen: get<{ jifen: number, list: Paged<PointsEntry> }>('/api/v3.auth.center/getMyJifen', 'data'),
  getJifenRule: getAll<PointsRule[]>('/api/v3.auth.center/getJifenRule', 'data'),
  fxjifen: post('/api/v3.auth.center/fxjifen', 'toast', { adds: true }),
  hasChongzhi: getOnly<RechargeTerms>('/api/v3.auth.Chongzhi/hasChongzhi', 'data'),
  payappTochongzhi: post<PaymentOrder>('/api/v3.auth.chongzhi/payappTochongzhi', 'toast'),
  payappToJobs: post<PaymentOrder>('/api/v3.auth.chongzhi/payappToJobs', 'toast'),
}
