import { getOnly } from '@/utils/script/table'

export interface NoticePreferences {
  /** 1 is on */
  is_receive_sms: number
  is_receive_push: number
  is_chat_push: number
  /** the WeChat account that gets the notices; empty when none is bound */
  openid1: string
}

export const myAuth = {
  getpushAndsms: getOnly<NoticePreferences>('/api/v3.auth.center/getpushAndsms', 'toast'),
}
