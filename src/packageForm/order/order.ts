import type { Pair } from '@/composables/edition'
import type { CertifiedCompany } from '@/composables/gates'
import type { Published } from '@/composables/publishing'
import type { BuyerContact, Category } from '@/packageJichu/order/order'
import type { Located } from '@/utils/place'
import type { Joined } from '@/utils/script/table'
import { getAll, getOne, post } from '@/utils/script/table'

/** An order as its buyer writes it. */
export interface OrderForm extends Located, BuyerContact {
  /** empty until it has been published */
  id: number | ''
  order_cate_id: number | ''
  order_cate_name: string
  title: string
  /** whether a real purchase is meant or just samples */
  xingshi: string
  number: string
  content: string
  photo_pic: string[]
}

/** The same on its way to the server: the pictures as one text. */
export type SentOrder = Joined<OrderForm, 'photo_pic'>

export function newOrder(): OrderForm {
  return {
    id: '',
    order_cate_id: '',
    order_cate_name: '',
    title: '',
    xingshi: '',
    number: '',
    content: '',
    s_province: '',
    s_city: '',
    s_county: '',
    lx_company_show: 1,
    lx_company: '',
    lx_xingming: '',
    lx_phone: '',
    photo_pic: [],
  }
}

/** How the buyer is reached unless the user says otherwise. */
export function contactOf(company: CertifiedCompany): Partial<OrderForm> {
  return {
    lx_company: company.name,
    lx_xingming: company.username,
    lx_phone: company.phone,
    s_province: company.region_province,
    s_city: company.region_city,
    s_county: company.region_area,
  }
}

export const steps: Pair[] = [['采购基本信息', 'Basic Info'], ['采购联系信息', 'Contact Info']]

export const forms: Pair[] = [['实单采购', 'Real order'], ['寻找样品', 'Search for samples']]

export const base = {
  getCategory: getAll<Category[]>('/api/v3.(En)order/getCategory', 'data'),
}

export const auth = {
  get: getOne<OrderForm>('/api/v3.auth.(En)order/get', 'toast', { loading: true }),
  set: post<Published, SentOrder>('/api/v3.auth.(En)order/set', 'toast', { loading: true }),
}
