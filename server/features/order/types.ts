import type { Located, Stored } from '../../records'
import type { Person } from '../../sessions'

/** A purchase demand; its contact data are for suppliers who took it. */
export interface Order extends Stored, Located {
  title: string
  order_cate_id: number
  order_cate_name: string
  xingshi: string
  number: string
  content: string
  lx_company_show: number
  lx_company: string
  lx_xingming: string
  lx_phone: string
  photo_pic: string[]
  /** 0 in progress, 1 completed */
  status: number
  /** 1 normal, 2 deleted */
  is_delete: number
  read: number
}

/** The state of an order's quotes belongs to `quotes.ts`. */
export interface Quote extends Stored, Pick<Person, 'cid' | 'username' | 'position' | 'company' | 'phone'> {
  /** the order */
  code: number
  avatar: string
  content: string
  /** how it was paid: "jifen" for points, "count" for a free take of the day */
  type: string
  /** 0 pending, 1 chosen, 2 refused */
  status: number
  status_reason: string
  status_remark: string
}
