import type { Advertisement } from '@/composables/advertisement'
import type { Partner } from '@/composables/chat'
import type { Person } from '@/utils/script/session'
import { shenheStatus } from '@/utils/script/common'
import { ask, get, getAll, getOnly, post } from '@/utils/script/table'

/** The signed-in user as the mine tab shows them. */
export interface Center {
  user: Person & {
    phone: string
    /** points */
    jifen: number
    /** resumes that can be opened without paying */
    jobtotal: number
    /** 1: personal gold member */
    vip_type: number
    /** 0 while the personal membership is valid */
    isGuoqu: number
    dq_create_at: string
  }
  company?: {
    /** 1 exclusive, 2 diamond, 3 platinum member */
    vip_code: number
    isGuoqu: number
    vip_end_datetime: string
  }
  hasCompany: number
  /** friends */
  haoyou: number
  /** interviews obtained */
  mianshi: number
  /** 1: the user is asked to confirm the personal details */
  isShow: number
  /** 0: WeChat notices are not bound */
  isbindwx: number
}

/** What waits for the user. */
export interface Pending {
  /** offers of the recharge center */
  isyouhui: number
  /** interviews to answer */
  daimianshi: number
  /** staff requests to review */
  daishihe: number
  /** new resumes */
  newsjianli: number
}

export interface ServiceDesks {
  /** business cooperation */
  shangwu?: Partner
  /** after-sales service */
  shouhou?: Partner
  /** technical support */
  jishu?: Partner
  phone?: { phone: string }
}

export const index = {
  getSlider: getAll<Advertisement[]>('/api/v3.common/getSlider', 'data'),
  getHomeads: getAll<Advertisement[]>('/api/v3.common/getHomeads', 'reply'),
  /** 200: the book offer is on, `data` is its text */
  shujiStatus: get<string>('/api/v3.common/shuji', 'reply'),
}

export const my = {
  get: getOnly<Center>('/api/v3.auth.(En)center/get', 'reply'),
  getNewMsg: getOnly<Pending>('/api/v3.auth.center/getNewsMsg', 'reply'),
  shenheStatus,
  /** `data` 1: the invitation campaign is on */
  invite: get<number>('/api/v3.center/invite', 'always'),
  ad: get<Advertisement>('/api/v3.center/ad', 'always'),
  sendSmsToCenter: ask('/api/v3.auth.center/sendSmsToCenter', 'toast'),
  setCenter: post('/api/v3.auth.center/setCenter', 'toast', { loading: true }),
  kefuData: get<ServiceDesks>('/api/v3.auth.center/kefuData', 'always'),
}
