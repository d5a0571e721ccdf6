import type { RequestForm } from './packageForm/request'
import type { Published } from '@/composables/publishing'
import type { Located } from '@/utils/place'
import type { Person } from '@/utils/script/session'
import type { Joined, Paged } from '@/utils/script/table'
import { ask, change, get, getOne, post } from '@/utils/script/table'

/** Goods that somebody looks for, as lists show them. */
export interface RequestRow {
  id: number
  title: string
  desc: string
  /** names joined by commas */
  brand: string
  number: string
  create_at: string
  update_at: string
  takingNum: number
  /** who has taken it, in words */
  taking: string
}

/** Who has taken a request, as everybody sees them. */
export interface PublicTaker extends Omit<Person, 'position'> {
  /** 1: has won it */
  status: number
  create_at: string
}

/** Goods that somebody looks for. */
export interface BuyRequest extends Omit<RequestRow, 'taking' | 'takingNum'>, Located {
  budget: string
  company: string
  contact: string
  /** the buyer */
  user_id: number
  /** 1: among the user's favourites, taken by the user */
  collect: number
  is_taking: number
  taking?: PublicTaker[]
  similar?: RequestRow[]
}

/** The user's own request, as lists show it. */
export type OwnRequestRow = Pick<BuyRequest, 'id' | 'title' | 'number' | 'budget' | 'brand'>

/** The user's own request. */
export interface OwnRequest extends Omit<BuyRequest, 'user_id' | 'collect' | 'is_taking' | 'taking' | 'similar'> {
  cate_id: number
  cate_name: string
  phone: string
  taking?: (Omit<Person, 'face'> & { phone: string })[]
}

/** Who is told to the buyer when a request is taken. */
export interface TakerProfile extends Person {
  phone: string
  /** points, where it costs some */
  jifen?: number
}

/** The buyer, for whoever has taken the request. */
export interface BuyerContact {
  contact: string
  company: string
  phone: string
}

/** The same requests for machines and for stock; `code` is always a request's id. */
function tables(controller: 'deviceorder' | 'specialorder') {
  return {
    base: {
      getItem: get<Paged<RequestRow>>(`/api/v3.${controller}/getItem`, 'data'),
      getDetail: getOne<BuyRequest>(`/api/v3.${controller}/get`, 'data'),
    },
    auth: {
      /** refused to who may not chat */
      getUserData: get('/api/v3.auth.order/getUserData', 'toast'),
      addCollect: post(`/api/v3.auth.${controller}/addCollect`, 'always'),
      delCollect: post(`/api/v3.auth.${controller}/delCollect`, 'always'),
      /** 200: taken, 205: free, 206: for points, 202: refused */
      isBuyReceiving: ask<BuyerContact | TakerProfile>(`/api/v3.auth.${controller}/isBuy`, 'always'),
      setTaking: post<BuyerContact>(`/api/v3.auth.${controller}/setTaking`, 'toast', { loading: true, adds: 'one' }),

      getItem: get<Paged<OwnRequestRow>>(`/api/v3.auth.${controller}/getitem`, 'data'),
      get: getOne<OwnRequest>(`/api/v3.auth.${controller}/get`, 'toast', { loading: true }),
      getOwn: getOne<OwnRequest>(`/api/v3.auth.${controller}/getDetail`, 'data'),
      set: post<Published, Joined<RequestForm, 'brand'>>(`/api/v3.auth.${controller}/set`, 'toast', { loading: true }),
      remove: change<unknown, { id: number }>(`/api/v3.auth.${controller}/remove`, 'toast'),
    },
  }
}

const device = tables('deviceorder')
const stock = tables('specialorder')

export const base = { device: device.base, stock: stock.base }
export const auth = { device: device.auth, stock: stock.auth }

/** The screen that shows one of them. */
export const details = {
  device: '/packageKuCun/packageBase/deviceBuy/deviceDetails',
  stock: '/packageKuCun/packageBase/materialBuy/materiaDetails',
}

/** The screen where one is published; with its `id`, changed. */
export const forms = {
  device: '/packageKuCun/packageForm/deviceBuy/deviceBuy1',
  stock: '/packageKuCun/packageForm/specialBuy/specialBuy1',
}

/** Each kind is dated in its own way. */
export const timeOf = {
  device: ({ update_at }: RequestRow) => update_at,
  stock: ({ create_at }: RequestRow) => create_at,
}
