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
