export interface Enterprise {
  id: number
  name: string
  logo: string
  /** how many people work there, how it is financed, who owns it */
  scale: string
  rongzi: string
  nature: string
  region_province: string
  region_city: string
  region_area: string
  region_addr: string
  content: string
  /** 1 premium, 2 diamond, 3 platinum member */
  vip_code: number
}
