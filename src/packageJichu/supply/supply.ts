import type { Advertisement } from '@/composables/advertisement'
import type { Paged } from '@/composables/api'
import { get } from '@/composables/api'

export interface Product {
  id: number
  pro_name: string
  pro_model: string
  product_cover_photo_pic: string
  /** the enterprise that offers it, if any */
  cid: number | ''
  company?: { id: number, name: string }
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

export const base = {
  hyGetCategory: get<ProductCategory[]>('/api/v3.(En)product/getCategory', 'reply'),
  getCate: get<EnProductCategory[]>('/api/v3.Enproduct/getCate', 'data'),
  getItem: get<Paged<Product>>('/api/v3.EnProduct/getItem', 'reply'),
}
