/*
 * Describes the showcases of enterprises and binds the requests that fetch them. Categories come
 * as one list, showcases as pages of `ShowcaseBrief`, and a single one as the fuller
 * `ShowcaseRecord`.
 */
import type { PricedProduct } from '@/packageJichu/supply/supply'
import type { Located } from '@/utils/place'
import type { Paged } from '@/utils/script/table'
import { get, getAll, getOne } from '@/utils/script/table'

export interface ShowcaseCategory {
  id: number
  name: string
}

/** What lists show of an enterprise's showcase. */
export interface ShowcaseBrief extends Located {
  id: number
  company_logo: string
  company_name: string
  company_main_product: string
  /** how many people have looked at it */
  view: number
  /**
   * May be missing, so check it before reading a first photo.
   */
  photoPic?: { product_cover_photo_pic: string }[]
}

/**
 * Photos are left out of the inherited fields because they have another shape here: plain strings
 * in `company_photo_pic`, not objects with `product_cover_photo_pic`.
 */
export interface ShowcaseRecord extends Omit<ShowcaseBrief, 'photoPic'> {
  company_top_ad: string
  cate_id: number
  cate_name: string
  company_addr: string
  company_introduction: string
  company_introduction_pic: string
  company_photo_pic?: string[]
  company_telephone: string
  company_phone: string
  company_contact: string
  company_email: string
  company_wechat_qrcode: string
  product?: (PricedProduct & { pro_specification: string })[]
}

export const base = {
  getCategory: getAll<ShowcaseCategory[]>('/api/v3.vnguan/getCategory', 'data'),
  getItem: get<Paged<ShowcaseBrief>>('/api/v3.vnguan/getItem', 'toast'),
  getDetail: getOne<ShowcaseRecord>('/api/v3.vnguan/get', 'data'),
}
