import type { Located, Stored } from '../../records'
import type { Person } from '../../sessions'

export interface Product extends Stored, Located {
  /** the enterprise that offers it, 0 for none */
  cid: number
  /** the category at each level, 0 where there is none */
  cate_id_0: number
  cate_id_1: number
  cate_id_2: number
  pro_name: string
  pro_model: string
  pro_specification: string
  pro_price: string
  pro_unit: string
  /** HTML, or an older plain text */
  pro_desc: string
  product_cover_photo_pic: string
  product_photo_pic: string[]
}

/** A question about a product, from the user it belongs to. */
export interface Inquiry extends Stored, Pick<Person, 'username' | 'position' | 'company' | 'phone'> {
  product: Product
  content: string
  /** empty until the product's owner has answered */
  reply: string
}
