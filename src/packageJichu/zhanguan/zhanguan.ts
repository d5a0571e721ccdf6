import type { Advertisement } from '@/composables/advertisement'
import type { Paged } from '@/utils/script/table'
import { change, get, getAll, getOne, post } from '@/utils/script/table'

export interface Hall {
  id: number
  title: string
  local_url: string
}

/** Who exhibits, as the head of every booth says. */
export interface BoothHead {
  id: number
  company_alias: string
  cover_url: string
  position: string
  slogan: string
}

export interface Booth extends BoothHead {
  company: string
  address: string
  /** its hall */
  cate_id_1: number
  /** how many products are on sale */
  product: number
  /** how many jobs are open */
  zhaopin: number
}

export interface BoothDetail extends BoothHead {
  banner_url: string
  introduction: string
  /** "img", or a video */
  introduction_type: string
  introduction_url: string
  Kefu?: { username: string, position: string, email: string, phone: string }[]
  qualification?: string[]
  surroundings?: string[]
  is_collect: number
}

/** Prices may come as texts. */
export interface BoothProduct {
  id: number
  product_name: string
  product_url: string
  product_brand: string
  product_specification: string
  product_model: string
  product_price: number | string
  product_price_unit: string
  product_discount_price: number | string
  product_discount_price_unit: string
}

export const base = {
  AccessCount: get<number>('/api/v3.Pavilion/AccessCount', 'data'),
  Category: get<{ categorys: Hall[] }>('/api/v3.Pavilion/Category', 'data'),
  getAds: getAll<Advertisement[]>('/api/v3.Pavilion/ads', 'toast'),
  getItem: get<Paged<Booth>>('/api/v3.auth.Pavilion/getItem', 'toast'),
  detail: getOne<BoothDetail>('/api/v3.auth.Pavilion/detail', 'data'),
  ProductData: getAll<BoothProduct[]>('/api/v3.auth.pavilion/ProductData', 'data'),
}

export const auth = {
  /** sets the mark or takes it back, and gives the new one */
  collect: change<number, { id: string }>('/api/v3.auth.Pavilion/collect', 'toast'),
  advisory: post('/api/v3.auth.pavilion/advisory', 'toast', { adds: true }),
}

/** What the exhibition price saves, without the dust of binary fractions. */
export function savingOf({ product_price, product_discount_price }: Pick<BoothProduct, 'product_price' | 'product_discount_price'>): number {
  return Number((Number(product_price) - Number(product_discount_price)).toPrecision(10))
}
