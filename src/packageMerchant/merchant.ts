import { getOnly } from '@/utils/script/table'

/** How the platform's service for parks and books is reached. */
export interface ServiceContact {
  lxphone: string
  /** picture of its WeChat code */
  lxwechat: string
}

export const publicGet = {
  getlxData: getOnly<ServiceContact>('/api/v3.Investment/getlxData', 'data'),
}
