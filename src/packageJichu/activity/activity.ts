import type { Advertisement } from '@/composables/advertisement'
import type { PaymentOrder } from '@/platform/phone/payment'
import type { Paged } from '@/utils/script/table'
import { ask, get, getAll, getOne, post } from '@/utils/script/table'

/** An exhibition, forum, summit or salon of the trade, as lists show it. */
export interface Activity {
  id: number
  title: string
  photo_pic: string
  scale: string
  addr: string
  /** as it is to be read, not a date */
  time: string
  /** 1: one can still sign up */
  status: number
}

export const isOpen = ({ status }: Partial<Activity>): boolean => status === 1

export interface ActivityDetail extends Activity {
  /** HTML */
  desc: string
  costData?: { name: string, price: number | string }[]
  /** 1: among the user's favourites */
  collect: number
}

export interface Ticket {
  id: number
  name: string
  price: number | string
  unit: string
  /** 0: can be chosen */
  status: number
}

export interface Coupon {
  id: number
  title: string
  /** an amount of money for a cash voucher, else the percentage of the price that is paid */
  number: number | string
  unit: string
  type: string
}

/** Who takes part. */
export interface Participant {
  username: string
  phone: string
  sex: string
  email: string
  company: string
  position: string
  mainproducts: string
}

export const base = {
  category: getAll<{ id: number, name: string }[]>('/api/v3.activity/category', 'data'),
  Slider: getAll<Advertisement[]>('/api/v3.activity/Slider', 'data'),
  getItem: get<Paged<Activity>>('/api/v3.activity/getItem', 'data'),
  getDetail: getOne<ActivityDetail>('/api/v3.activity/get', 'data'),
  getCost: getAll<Ticket[]>('/api/v3.activity/getCost', 'data'),
}

/** `code` is always an activity's id. */
export const auth = {
  addCollect: post('/api/v3.auth.activity/addCollect', 'always'),
  delCollect: post('/api/v3.auth.activity/delCollect', 'always'),
  getCoupon: getAll<Coupon[]>('/api/v3.auth.activity/getCoupon', 'always'),
  /** what the user's last sign-up said */
  getbaoming: get<Partial<Participant>>('/api/v3.auth.activity/getbaoming', 'data'),
  /** an empty `order_no` leaves nothing to pay */
  baoming: post<{ order_no: string }>('/api/v3.auth.activity/baoming', 'toast', { adds: true }),
  payapp: post<PaymentOrder>('/api/v3.auth.activity/payapp', 'toast'),
  pushMsg: ask('/api/v3.auth.activity/pushMsg', 'always', { silent: true }),
}
