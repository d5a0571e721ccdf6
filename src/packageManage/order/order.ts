import type { BuyerContact, Order, OrderRecord, OrderTaker } from '@/packageJichu/order/order'
import type { Paged } from '@/utils/script/table'
import { auth, base } from '@/packageJichu/order/order'
import { change, get, getAll, getOne } from '@/utils/script/table'

/** An order as its buyer manages it. */
export interface MyOrder extends OrderRecord, Omit<BuyerContact, 'lx_company_show'> {
  order_cate_name: string
  /** a purchase or a search for samples */
  xingshi: string
  photo_pic?: string[]
  status: number
  /** 2: deleted */
  is_delete: number
}

/** What a supplier offered for an order. `status`: 0 pending, 1 chosen, 2 rejected. */
export interface Quote extends OrderTaker {
  id: number
  /** the order */
  code: number
  position: string
  phone: string
  content: string
  /** why it was rejected */
  status_reason: string
  status_remark: string
}

/** A quote of the user's own, with what it is for. */
export interface SentQuote extends Quote {
  order: Pick<OrderRecord, 'id' | 'title' | 'number' | 's_province' | 's_city'>
}

export interface FavouriteOrder {
  id: number
  create_at: string
  order: Omit<Order, 'order' | 'create_at'> & {
    /** avatars of the users who have taken it */
    jiedian: string[]
  }
}

/** 0 in progress, 1 completed, 2 deleted; -1 is none of them */
export function stateOf({ status, is_delete }: MyOrder) {
  return is_delete === 2 ? 2 : [0, 1].indexOf(status)
}

/** The user's own orders, what suppliers offer for them, and favourites. `code` is always an order's id. */
export const myOrder = {
  getItem: get<Paged<MyOrder>>('/api/v3.auth.(En)order/getOrder', 'data'),
  getDetail: getOne<MyOrder>('/api/v3.auth.(En)order/get', 'data'),
  wancheng: change<unknown, { code: string, status_reason: string }>('/api/v3.auth.(En)order/wancheng', 'toast'),

  getByOrderLst: getAll<Quote[]>('/api/v3.auth.(En)order/getByOrderLst', 'data'),
  /** the pending quotes; refused when there is none */
  getByOrderLstToUntreated: getAll<Quote[]>('/api/v3.auth.(En)order/getByOrderLstToUntreated', 'data'),
  resume: change<unknown, { id: number, code: number | string }>('/api/v3.auth.(En)order/resume', 'toast'),
  forbid: change<unknown, { id: number, code: number, status_reason?: string, status_remark: string }>('/api/v3.auth.(En)order/forbid', 'toast'),
  /** chooses several and completes the order */
  resumes: change('/api/v3.auth.(En)order/resumes', 'toast'),
  /** rejects what is pending and completes the order */
  forbidAll: change('/api/v3.auth.(En)order/forbidAll', 'toast'),
  /** tells the supplier what was decided */
  pushResumeOrForbidMsg: get('/api/v3.auth.(En)order/pushResumeOrForbidMsg', 'always', { silent: true }),

  getComment: base.getComment,
  addComment: auth.addComment,
  delComment: auth.delComment,

  getCollect: get<Paged<FavouriteOrder>>('/api/v3.auth.(En)order/getCollect', 'data'),
}

/** The quotes that the user has sent. */
export const takOrder = {
  getOrderlstByMe: get<Paged<SentQuote>>('/api/v3.auth.(En)order/getOrderlstByMe', 'data'),
}
