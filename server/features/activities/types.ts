import type { Stored } from '../../records'

export interface Ticket {
  id: number
  name: string
  price: number
  unit: string
  /** 1: sold out */
  status: 0 | 1
}

export interface Activity extends Stored {
  category_id: number
  title: string
  photo_pic: string
  scale: string
  addr: string
  time: string
  /** the last day on which one can sign up, where it's known */
  until: string
  desc: string
  tickets: Ticket[]
}

export interface Coupon {
  id: number
  uuid: number
  title: string
  /** money off for a voucher, else the percentage to pay */
  number: number
  unit: string
  type: string
}
