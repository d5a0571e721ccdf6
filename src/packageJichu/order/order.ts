import type { ContactRow } from '../contacts/contacts'
import type { Advertisement } from '@/composables/advertisement'
import type { CommentPage, Comment as OrderComment } from '@/composables/comments'
import type { Located } from '@/utils/place'
import type { UserData } from '@/utils/script/session'
import type { Paged } from '@/utils/script/table'
import { joinPlace } from '@/utils/place'
import { get, getAll, getOne, getOnly, post } from '@/utils/script/table'

/** A purchase demand: what every screen knows of it. */
export interface OrderRecord extends Located {
  id: number
  title: string
  /** what is to be made */
  content: string
  number: string
  create_at: string
  /** 1: completed; not every list tells */
  status?: number
}

export const isCompleted = ({ status }: OrderRecord): boolean => status === 1

export interface Category {
  id: number
  name: string
}

/** An order as public lists show it. */
export interface Order extends OrderRecord {
  /** avatars of the users who have taken it */
  order?: string[]
  likes: number
  read: number
  pinluns: number
}

/** An advertisement among orders, with one line about it. */
export interface BoardAd extends Advertisement {
  state: string
}

export interface OrderPage extends Paged<Order> {
  ad?: { data?: BoardAd[] }
}

/** An order as its own screen shows it. */
export interface OrderDetail extends OrderRecord {
  /** a purchase or a search for samples */
  xingshi: string
  photo_pic?: string[]
  /** 1: the user has liked it, has it among the favourites */
  like: number
  collect: number
}

/** A supplier who has taken an order. */
export interface OrderTaker {
  avatar: string
  company: string
  username: string
  /** 1: chosen by the buyer */
  status: number
  create_at: string
}

/** On which terms the user may take an order. */
export interface TakeOrderGate {
  /** the user's membership */
  type: string
  /** "jifen": it costs points */
  showType: string
  /** the tab of the upgrade screen that fits */
  vippage: number
  /** free takes of a gold member: used today, a day, left today */
  count: number
  totalcount: number
  lavecount: number
}

/** What the buyer reveals to whoever has taken the order. */
export interface BuyerContact {
  /** 1: the company may be seen */
  lx_company_show: number
  lx_company: string
  lx_xingming: string
  lx_phone: string
}

export interface RankedBuyer {
  user: Omit<ContactRow, 'job_suffer' | 'cvipType'> & { totalOrder: string }
}

/** Stands among the buyers and leads to the rules. */
export interface RankingPromotion {
  /** 1: it is shown */
  isuser: number
  pic: string
  /** the rules, as HTML */
  desc: string
}

/** `code` is always an order's id. */
export const base = {
  getCategory: getAll<Category[]>('/api/v3.(En)order/getCategory', 'data'),
  getSlider: getAll<Advertisement[]>('/api/v3.(En)order/Slider', 'data'),
  getItem: get<OrderPage>('/api/v3.(En)order/getItem', 'data'),
  getDetail: getOne<OrderDetail>('/api/v3.(En)order/getDetail', 'data'),
  /** who has taken the order */
  getOrder: getAll<OrderTaker[]>('/api/v3.(En)order/getOrder', 'data'),
  getComment: get<CommentPage>('/api/v3.(En)order/getComment', 'data'),
  getOrderPerson: get<Paged<RankedBuyer>>('/api/v3.order/getOrderPerson', 'data'),
  getOrderPersonGZ: getOnly<RankingPromotion>('/api/v3.order/getOrderPersonGZ', 'data'),
}

export const auth = {
  /** 200: taken before, `data` is the contact; 202: may be taken */
  hasBuyOrder: get<BuyerContact | TakeOrderGate>('/api/v3.auth.(En)order/hasBuyOrder', 'always'),
  getUserData: getOnly<UserData>('/api/v3.auth.(En)order/getUserData', 'toast'),
  addOrder: post<BuyerContact, { code: number | string, content: string }>('/api/v3.auth.(En)order/addOrder', 'toast', { adds: true }),
  addLike: post('/api/v3.auth.(En)order/addLike', 'always'),
  delLike: post('/api/v3.auth.(En)order/delLike', 'always'),
  addCollect: post('/api/v3.auth.(En)order/addCollect', 'always'),
  delCollect: post('/api/v3.auth.(En)order/delCollect', 'always'),
  addComment: post<OrderComment>('/api/v3.auth.(En)order/addComment', 'toast', { loading: true, adds: true }),
  delComment: post('/api/v3.auth.(En)order/delComment', 'toast', { loading: true }),
}

/** Where an order is to be delivered. */
export function placeOf({ s_province, s_city, s_county }: Pick<OrderRecord, 's_province' | 's_city' | 's_county'>) {
  return s_province ? joinPlace(s_province, s_city, s_county) : '-'
}
