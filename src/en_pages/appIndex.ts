/*
 * Binds the requests for the home page and the mine tab of `en_pages` to their paths. `index` asks
 * for six lists of records, and `my` for a single `Center`, the user together with the totals.
 * Each entry is made once, on import, by a helper of `table`.
 */
import type { Advertisement } from '@/composables/advertisement'
import type { Enterprise } from '@/packageJichu/enterprise/enterprise'
import type { Resume } from '@/packageJichu/jianli/jianli'
import type { Order } from '@/packageJichu/order/order'
import type { JobPost } from '@/packageJichu/recruitment/recruitment'
import type { Person } from '@/utils/script/session'
import { get, getAll, getOnly } from '@/utils/script/table'

/** The signed-in user as the mine tab shows them. */
export interface Center {
  user: Person
  orderTotal: number
  jobsTotal: number
  productTotal: number
  /** interviews */
  mianshiTotal: number
}

/**
 * Go by the types here: `getJobs` brings resumes, while the job posts come from `getJoinus`.
 */
export const index = {
  getSlider: getAll<Advertisement[]>('/api/v3.Enindex/getSlider', 'data'),
  getHomeads: get<Advertisement[]>('/api/v3.Enindex/getHomeads', 'reply'),
  getOrder: getAll<Order[]>('/api/v3.Enindex/getOrder', 'reply'),
  getCompany: getAll<Enterprise[]>('/api/v3.Enindex/getCompany', 'reply'),
  getJoinus: getAll<JobPost[]>('/api/v3.enindex/getJoinus', 'reply'),
  getJobs: getAll<Resume[]>('/api/v3.Enindex/getJobs', 'reply'),
}

export const my = {
  get: getOnly<Center>('/api/v3.auth.Encenter/get', 'reply'),
}
