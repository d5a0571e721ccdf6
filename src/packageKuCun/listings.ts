import type { ListingForm } from './packageForm/listing'
import type { Published } from '@/composables/publishing'
import type { Located } from '@/utils/place'
import type { Joined, Paged } from '@/utils/script/table'
import { ifKnown } from '@/utils/ifKnown'
import { grouped } from '@/utils/money'
import { change, get, getOne, post } from '@/utils/script/table'

/** Goods on offer, as lists show them. */
export interface ListingRow {
  id: number
  title: string
  /** the year of production with "年" */
  time: string
  brand: string
  specification: string
  number: number
  unit: string
  price: number
  pri_unit: string
  photo_pic?: string[]
}

/** Goods on offer. */
export interface Listing extends ListingRow, Located {
  original_price: number
  ori_pri_unit: string
  address?: string
  /** plain text with line breaks, or HTML on one line */
  desc: string
  company: string
  contact: string
  update_at?: string
  /** the seller */
  user_id: number
  /** the user's own purchase intention */
  order?: { order_no: string }
}

/** The user's own goods on offer. */
export interface OwnListing extends Omit<Listing, 'user_id' | 'order'> {
  cate_id: number
  cate: { name: string }
  phone: string
}

/** What anybody may ask about goods on offer. */
export const base = {
  device: {
    getItem: get<Paged<ListingRow>>('/api/v3.device/getItem', 'data'),
    getDetail: getOne<Listing>('/api/v3.device/get', 'data'),
  },
  stock: {
    getItem: get<Paged<ListingRow>>('/api/v3.special/item', 'data'),
    getDetail: getOne<Listing>('/api/v3.special/get', 'data'),
  },
}

/** What the user does with goods of their own; `getDevice` is for whoever writes a purchase intention, `getUserData` is refused to who may not chat. */
export const auth = {
  device: {
    getUserData: get('/api/v3.auth.order/getUserData', 'toast'),
    getItem: get<Paged<ListingRow>>('/api/v3.auth.Device/getItem', 'data'),
    get: getOne<OwnListing>('/api/v3.auth.Device/get', 'toast', { loading: true }),
    getOwn: getOne<OwnListing>('/api/v3.auth.Device/get', 'data'),
    set: post<Published, Joined<ListingForm, 'photo_pic'>>('/api/v3.auth.device/set', 'toast', { loading: true }),
    remove: change<unknown, { id: number }>('/api/v3.auth.device/remove', 'toast'),
    getDevice: getOne<ListingRow>('/api/v3.auth.device/getDevice', 'data'),
  },
  stock: {
    getUserData: get('/api/v3.auth.product/getUserData', 'toast'),
    getItem: get<Paged<ListingRow>>('/api/v3.auth.special/getItem', 'data'),
    get: getOne<OwnListing>('/api/v3.auth.special/get', 'toast', { loading: true }),
    getOwn: getOne<OwnListing>('/api/v3.auth.special/get', 'data'),
    set: post<Published, Joined<ListingForm, 'photo_pic'>>('/api/v3.auth.special/set', 'toast', { loading: true }),
    remove: change<unknown, { id: number }>('/api/v3.auth.special/remove', 'toast'),
    getDevice: getOne<ListingRow>('/api/v3.auth.special/getSpecial', 'data'),
  },
}

/** The screen that shows one of them. */
export const details = {
  device: '/packageKuCun/pages/deviceSell/deviceSellDetails',
  stock: '/packageKuCun/pages/materialSell/materialSellDetails',
}

/** The screen where one is published; with its `id`, changed. */
export const forms = {
  device: '/packageKuCun/packageForm/deviceSell/deviceSell1',
  stock: '/packageKuCun/packageForm/specialSell/specialSell1',
}

export const unknown = '暂未填写'

export const priceOf = ({ price, pri_unit }: Pick<ListingRow, 'price' | 'pri_unit'>) => ifKnown`￥${grouped(price)}` + pri_unit

export const amountOf = ({ number, unit }: Pick<ListingRow, 'number' | 'unit'>) => Number(number) ? `${number}${unit}` : unknown
