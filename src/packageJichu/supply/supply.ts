import type { PromotedSupplier } from '../enterprise/enterprise'
import type { Advertisement } from '@/composables/advertisement'
import type { UserData } from '@/utils/script/session'
import type { Paged } from '@/utils/script/table'
import { grouped } from '@/utils/money'
import { get, getAll, getOne, getOnly, post } from '@/utils/script/table'

/** What every screen knows of a product. */
export interface ProductBrief {
  pro_name: string
  pro_model: string
  product_cover_photo_pic: string
  /** who offers it, if it is an enterprise */
  company?: { id: number, name: string }
}

/** A product as lists show it. */
export interface Product extends ProductBrief {
  id: number
  /** 0: its enterprise stands only in the older directory; the international edition calls it `cid` */
  c_id?: number
  cid?: number | ''
}

/** A product with what it costs. */
export interface PricedProduct extends Product {
  pro_price: string
  pro_unit: string
}

export interface ProductDetail extends Product {
  /** who publishes it; the international edition calls it `uuid` */
  user_id?: number
  uuid?: number
  pro_specification: string
  /** HTML, or an older plain text with line feeds */
  pro_desc: string
  s_province: string
  s_city: string
  product_photo_pic?: string[]
  company?: { id: number, name: string, logo: string, scale: string, rongzi: string, nature: string }
  /** an entry of the older directory, in place of `company` */
  oldcompany?: { id: number, Name: string, ImageUrl: string, address: string }
  user?: { id: number, username: string, company: string, position: string }
  /** 1: among the user's favourites */
  collect: number
}

export interface ProductCategory {
  id: number
  title: string
  ad: Advertisement[]
  children: { id: number, title: string, children: { id: number, pid: number, title: string }[] }[]
}

/** The international edition has one level of them. */
export interface EnProductCategory {
  val: string
  cate_id_0: number
}

/** The server writes the public controller with a capital where products are read. */
export const base = {
  hyGetCategory: getAll<ProductCategory[]>('/api/v3.(En)product/getCategory', 'data'),
  getCate: getAll<EnProductCategory[]>('/api/v3.Enproduct/getCate', 'data'),
  getItem: get<Paged<Product> & { ad?: PromotedSupplier | 0 | '' }>('/api/v3.(En)Product/getItem', 'toast'),
  getDetail: getOne<ProductDetail>('/api/v3.(En)Product/getDetail', 'data'),
}

/** `code` is always a product's id. */
export const auth = {
  getUserData: getOnly<UserData>('/api/v3.auth.(En)product/getUserData', 'toast'),
  /** asks the supplier, and gives who can be called there */
  setZixun: post<{ username: string, phone: string }>('/api/v3.auth.(En)product/setZixun', 'toast', { loading: true, adds: true }),
  addCollect: post('/api/v3.auth.(En)product/addCollect', 'always'),
  delCollect: post('/api/v3.auth.(En)product/delCollect', 'always'),
}

/** The page of the enterprise that offers a product of a list. */
export function shopOf({ c_id }: Product, en = false) {
  return en || Number(c_id) ? '/packageJichu/enterprise/enterpriseDetails' : '/packageJichu/enterprise/enterpriseDetails2'
}

/** A price without needless zeros, if there is one; what is no number is shown as it is. */
export function priceOf({ pro_price, pro_unit }: Pick<PricedProduct, 'pro_price' | 'pro_unit'>): string {
  if (!pro_price)
    return ''
  const price = Number(pro_price)
  return grouped(Number.isNaN(price) ? pro_price : price) + pro_unit
}
