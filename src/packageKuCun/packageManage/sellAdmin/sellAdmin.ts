import type { ListingRow } from '../../listings'
import type { DeliveryAddress } from '@/composables/delivery'
import type { Paged } from '@/utils/script/table'
import { get, getOne, post } from '@/utils/script/table'
import { details } from '../../listings'

/** What is bought, as it was offered. */
interface IntendedGoods extends Omit<ListingRow, 'id' | 'number' | 'unit' | 'photo_pic'> {
  /** 1 a machine, 2 stock */
  type: number
  /** its id */
  code: number
  buyuuid: number
  selluuid: number
}

/** What a buyer wants to buy, and where it is to be sent. */
export interface Intention extends Omit<DeliveryAddress, 'id' | 'type'> {
  order_no: string
  type: number
  /** 1 until the seller has told how the deal ended: 2 well, 3 not */
  status: number
  number: number
  number_unit: string
  price_total: string
  company: string
  remark: string
  create_at: string
  item: IntendedGoods
}

export interface IntentionDetail {
  order: Omit<Intention, 'item'>
  item: IntendedGoods
  /** the seller */
  data: { company: string, contact: string, phone: string }
}

export const auth = {
  setXdan: post<unknown, Omit<Intention, 'order_no' | 'status' | 'number_unit' | 'create_at' | 'item'> & { code: string }>('/api/v3.auth.weminiorder/set', 'toast', { loading: true, adds: 'one' }),
  /** refused to who may not chat */
  getUserData: get('/api/v3.auth.order/getUserData', 'toast'),
}

export const buyAsk = {
  getItem: get<Paged<Intention>>('/api/v3.auth.weminiorder/getItemByBuy', 'data'),
  getByBuy: getOne<IntentionDetail, { order_no: string }>('/api/v3.auth.weminiorder/getByBuy', 'data'),
}

export const sellAsk = {
  getItemBySell: get<Paged<Intention>>('/api/v3.auth.weminiorder/getItemBySell', 'data'),
  getBySell: getOne<IntentionDetail, { order_no: string }>('/api/v3.auth.weminiorder/getBySell', 'data'),
  setStatus: post<unknown, { order_no: string, status: number }>('/api/v3.auth.weminiorder/setStatus', 'toast'),
}

/** How far a deal has come. */
export const states: Record<number, readonly ['chosen' | 'running' | 'refused', string]> = {
  1: ['chosen', '等待处理'],
  2: ['running', '交易完成'],
  3: ['refused', '交易失败'],
}

/** What its end means. */
export const outcomes: Partial<Record<number, string>> = {
  2: '双方已线下取得交易，此单交易成功',
  3: '此单没有和对方达成交易，交易失败',
}

const kinds = {
  device: { details: details.device, name: '设备转让', about: '设备', icon: '/packageKuCun/static/img/device-sell.png' },
  stock: { details: details.stock, name: '材料处理', about: '产品', icon: '/packageKuCun/static/img/material-sell.png' },
}

/** What it is about. */
export function kindOf({ type }: { type: number }) {
  return Number(type) === 1 ? kinds.device : kinds.stock
}
