import type { Located } from '@/utils/place'
import type { Joined } from '@/utils/script/table'
import { base as products } from '@/packageJichu/supply/supply'
import { getAll, getOne, post } from '@/utils/script/table'

/** A product as its enterprise writes it. */
export interface ProductForm extends Located {
  /** empty until it has been published */
  id: number | ''
  pro_name: string
  /** one a level; the international edition has only the first */
  cate_id_0: number | ''
  cate_id_1: number | ''
  cate_id_2: number | ''
  /** what they are called, as a stored product brings it */
  catename0?: string
  catename1?: string
  catename2?: string
  pro_price: string
  pro_unit: string
  pro_model: string
  pro_specification: string
  /** HTML */
  pro_desc: string
  product_cover_photo_pic: string
  product_photo_pic: string[]
}

export function newProduct(): ProductForm {
  return {
    id: '',
    pro_name: '',
    cate_id_0: '',
    cate_id_1: '',
    cate_id_2: '',
    pro_price: '',
    pro_unit: '',
    pro_model: '',
    pro_specification: '',
    pro_desc: '',
    s_province: '',
    s_city: '',
    s_county: '',
    product_cover_photo_pic: '',
    product_photo_pic: [],
  }
}

/** Older ones lack what wasn't asked for then. */
type StoredProduct = Omit<ProductForm, 'pro_desc' | 'product_photo_pic'> & Partial<ProductForm>

export const base = {
  getCategory: products.hyGetCategory,
  getCate: products.getCate,
  getUnit: getAll<string[]>('/api/v3.(En)product/getUnit', 'data'),
}

export const auth = {
  get: getOne<StoredProduct>('/api/v3.auth.(En)product/get', 'toast'),
  set: post<unknown, Joined<ProductForm, 'product_photo_pic'>>('/api/v3.auth.(En)product/set', 'toast'),
}

/** Both editions store pictures at the same place. */
export const uploads = {
  cover: '/api/v3.auth.product/uploadcover',
  picture: '/api/v3.auth.product/uploadpic',
}
