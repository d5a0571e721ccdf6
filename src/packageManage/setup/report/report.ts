import type { Answered } from '../answers'
import type { JobPost } from '@/packageJichu/recruitment/recruitment'
import type { Paged } from '@/utils/script/table'
import { ask, getOne } from '@/utils/script/table'

/** A complaint about a job post or an order, which it carries unless that has gone. */
export interface ComplaintRecord extends Answered {
  reason: string
  definite: string
  joinus?: JobPost
  order?: { id: number, title: string, content: string }
}

export const auth = {
  getItem: ask<Paged<ComplaintRecord>>('/api/v3.auth.joinus/getReport', 'data'),
  orderGetItem: ask<Paged<ComplaintRecord>>('/api/v3.auth.order/getReport', 'data'),
  getReportDetail: getOne<ComplaintRecord>('/api/v3.auth.joinus/getReportDetail', 'data'),
  orderGetReportDetail: getOne<ComplaintRecord>('/api/v3.auth.order/getReportDetail', 'data'),
}
