import type { Report } from '@/packageJichu/baogao/baogao'
import type { Paged } from '@/utils/script/table'
import { get } from '@/utils/script/table'

/** A report that the user has opened. */
export interface OpenedReport {
  /** the report's id */
  code: number
  create_at: string
  order: Pick<Report, 'photo_pic' | 'title' | 'color'> & {
    markname: string
    /** two counts, which may come as texts */
    start_read: number | string
    true_read: number | string
  }
}

export const auth = {
  getOrder: get<Paged<OpenedReport>>('/api/v3.auth.reports/getOrder', 'data'),
}
