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
  region_province: string
  region_city: string
  region_area: string
  region_addr: string
  content: string
}

/** A supplier that the platform recommends among products. */
export interface PromotedSupplier {
  company?: { name: string, logo: string, slogan: string }
  /** a large picture and two small ones */
  img: string[]
  phone?: { phone?: string }
  /** a screen with its query, or a web address */
  url: { type: string, url: string }
}
