import type { SeekerRow } from '../../recruitment/recruitment'
import type { Contact } from '../enterprise'
import type { OrderRecord } from '@/packageJichu/order/order'
import type { Person } from '@/utils/script/session'
import type { Paged } from '@/utils/script/table'
import { ask, getOnly } from '@/utils/script/table'

interface Totals {
  /** the enterprise */
  id: number
  name: string
  total: { buyOrder: number, buyJobs: number, buyRenmai: number }
}

/** What somebody of the staff took, bought or looked up. */
export interface Entry {
  /** "jifen" when it cost points, otherwise the enterprise's membership paid */
  type: string
  user: Omit<Contact, 'phone'>
}

interface OrderEntry extends Entry, Omit<Person, 'face'> {
  id: number
  content: string
  order: Pick<OrderRecord, 'id' | 'title' | 'number' | 's_province' | 's_city'>
}

interface ContactEntry extends Entry {
  renmai: Person & { id: number }
}

/** Both editions ask at the same place. */
export const log = {
  GetTotal: getOnly<Totals>('/api/v3.auth.company/total', 'data'),
  getOrder: ask<Paged<OrderEntry>>('/api/v3.auth.company/getOrder', 'data'),
  getJobs: ask<Paged<Entry & SeekerRow>>('/api/v3.auth.company/getJobs', 'data'),
  getRenmai: ask<Paged<ContactEntry>>('/api/v3.auth.company/getRenmai', 'data'),
}
