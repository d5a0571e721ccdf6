import type { DeliveryAddress } from '@/composables/delivery'
import type { PaymentOrder } from '@/platform/phone/payment'
import type { Paged } from '@/utils/script/table'
import { totalOf } from '@/utils/money'
import { ask, getOnly, post } from '@/utils/script/table'

/** The book on sale. Its pictures are complete addresses, its amounts yuan. */
export interface BookOffer {
  nameData: string
  sliderData?: string[]
  markData?: string[]
  priceData: number
  /** from so many copies on the postage is free */
  numberData: number
  /** of each copy below that */
  postageData: number
  contentData?: string[]
  coverData: string
  shareData?: { title: string, summary: string, img: string }
}

/** An order that has been paid. */
interface BookOrder extends Omit<DeliveryAddress, 'id' | 'type'> {
  /** 0: to be sent, 1: sent */
  status: number
  number: number
  payment_amount: number
  price_total: number
  postage: number
  /** who brings it, and under which number */
  company_name: string
  send_number: string
  create_at: string
}

export const base = {
  book: getOnly<BookOffer>('/api/v3.Book/index', 'data'),
}

export const auth = {
  getItem: ask<Paged<BookOrder>>('/api/v3.auth.book/getItem', 'toast'),
  submit: post<{ order_no: string }>('/api/v3.auth.book/submit', 'toast'),
  payapp: post<PaymentOrder>('/api/v3.auth.book/payapp', 'toast'),
}

/** What a number of copies costs, in yuan. */
export function costOf({ priceData, postageData, numberData }: BookOffer, number: number) {
  const price_total = Number(totalOf(priceData, number))
  const postage = Number(totalOf(number < numberData ? postageData : 0, number))
  return { price_total, postage, payment_amount: Number(totalOf(price_total + postage, 1)) }
}
