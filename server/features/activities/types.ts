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
  /** 1: one can sign up */
  status: 0 | 1
  desc: string
  tickets: Ticket[]
}
