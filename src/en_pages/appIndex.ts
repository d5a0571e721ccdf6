import type { Advertisement } from '@/composables/advertisement'
import type { Paged } from '@/composables/api'
import type { Order } from '@/packageJichu/order/order'
import { get } from '@/composables/api'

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

export interface JobPost {
  id: number
  job_title: string
  /** 0 full-time, 1 part-time */
  job_type: number
  min_salary: string
  max_salary: string
  /** of a part-time post, such as "USD/day" */
  salary_unit: string
  company?: { alias: string, scale: string, rongzi: string }
  s_city: string
  s_county: string
  /** the experience and the education asked for */
  job_suffer: string
  job_xueli: string
  job_welfare: string
  user?: { face: string, username: string, position: string }
  /** how lately the poster was there */
  activity: string
}

export interface Resume {
  id: number
  names: string
  activity: string
  job_suffer: string
  education: string
  minsalary: string
  maxsalary: string
  avatar: string
  jobs_name: string
  skills: string
}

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
  val: string
  cate_id_0: number
}

/** The signed-in user as the mine tab shows them. */
export interface Center {
  user: { id: number, username: string, face: string, company: string, position: string }
  orderTotal: number
  jobsTotal: number
  productTotal: number
  /** interviews */
  mianshiTotal: number
}

export const index = {
  getSlider: get<Advertisement[]>('/api/v3.Enindex/getSlider', 'data'),
  getHomeads: get<Advertisement[]>('/api/v3.Enindex/getHomeads', 'reply'),
  getOrder: get<Order[]>('/api/v3.Enindex/getOrder', 'reply'),
  getCompany: get<Enterprise[]>('/api/v3.Enindex/getCompany', 'reply'),
  getJoinus: get<JobPost[]>('/api/v3.enindex/getJoinus', 'reply'),
  getJobs: get<Resume[]>('/api/v3.Enindex/getJobs', 'reply'),
  hasLogin: get('/api/v3.auth.center/hasLogin', 'reply'),
}

export const supply = {
  getCate: get<ProductCategory[]>('/api/v3.Enproduct/getCate', 'data'),
  getItem: get<Paged<Product>>('/api/v3.EnProduct/getItem', 'reply'),
}

export const my = {
  get: get<Center>('/api/v3.auth.Encenter/get', 'reply'),
}
