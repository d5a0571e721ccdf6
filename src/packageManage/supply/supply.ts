import type { Product, ProductBrief } from '@/packageJichu/supply/supply'
import type { Person } from '@/utils/script/session'
import type { Paged } from '@/utils/script/table'
import { session } from '@/utils/script/session'
import { change, get, getOne, post } from '@/utils/script/table'

/** A question about a product, from whom, with the supplier's one answer. */
export interface Inquiry extends Omit<Person, 'face'> {
  id: number
  product?: ProductBrief & { pro_specification: string }
  phone: string
  content: string
  /** empty until the supplier has answered */
  reply: string
  /** the supplier's user id */
  puuid: number
}

/** The signed-in user is the one who is asked. */
export function isSupplier({ puuid }: Inquiry) {
  return session.isMe(puuid)
}

/** The user's own products, favourites and inquiries. */
export const auth = {
  hasCompany: get('/api/v3.auth.(En)center/hasCompany', 'toast'),
  getItem: get<Paged<Product>>('/api/v3.auth.(En)product/getItem', 'data'),
  upt: change<unknown, { id: number }>('/api/v3.auth.(En)product/upt', 'toast'),
  del: change<unknown, { id: number }>('/api/v3.auth.(En)product/del', 'toast'),
  getCollect: get<Paged<{ product?: Product }>>('/api/v3.auth.(En)product/getCollect', 'data'),

  /** those that the user has sent, and those about the user's products */
  myZixun: get<Paged<Inquiry>>('/api/v3.auth.(En)product/myZixun', 'data'),
  zixunMy: get<Paged<Inquiry>>('/api/v3.auth.(En)product/zixunMy', 'data'),
  zixunDetail: getOne<Inquiry>('/api/v3.auth.(En)product/zixun', 'data'),
  replyDt: post<unknown, { id: string, reply: string }>('/api/v3.auth.(En)product/reply', 'toast'),
}
