import type { Paged } from '@/composables/api'
import { get } from '@/composables/api'

/** The least that is known of an enterprise wherever it is named. */
export interface EnterpriseBrief {
  id: number
  name: string
  logo: string
  /** how many people work there, how it is financed, who owns it */
  scale: string
  rongzi: string
  nature: string
  /** 1 premium, 2 diamond, 3 platinum member */
  vip_code: number
}

export interface Enterprise extends EnterpriseBrief {
  /** its categories */
  type: string[]
  region_province: string
  region_city: string
  region_area: string
  region_addr: string
  content: string
}

/** A supplier that the platform recommends among the rows of a list. */
export interface PromotedSupplier {
  /** where a person speaks for the supplier, `name` is that person's */
  company?: { name: string, logo: string, slogan: string, position?: string, employer?: string }
  /** one picture, or a large one and two small ones */
  img: string[]
  phone?: { phone?: string }
  /** a screen with its query, or a web address */
  url: { type: string, url: string }
}

export const base = {
  getCompany: get<Paged<Enterprise>>('/api/v3.(En)Company/getCompany', 'toast'),
}
