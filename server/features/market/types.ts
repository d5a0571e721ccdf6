import type { Located, Stored } from '../../records'
import type { Person } from '../../sessions'

/** What the market trades: used machines and surplus stock. */
export type Goods = 'device' | 'stock'

interface Described extends Stored, Located {
  cate_id: number
  cate_name: string
  title: string
  desc: string
  company: string
  contact: string
  phone: string
  update_at: string
}

/** Goods on offer. */
export interface Listing extends Described {
  number: number
  unit: string
  brand: string
  specification: string
  /** the year of production with "年" */
  time: string
  photo_pic: string[]
  original_price: number
  ori_pri_unit: string
  price: number
  pri_unit: string
  /** the street, known of some */
  address: string
}

/** Goods that somebody looks for. */
export interface BuyRequest extends Described {
  /** names joined by commas */
  brand: string
  number: string
  budget: string
}

/** Who has taken a request. */
export interface Taker extends Stored, Pick<Person, 'face' | 'username' | 'company' | 'position' | 'phone'> {
  /** the request */
  code: number
  /** 1: has won it */
  status: number
}
