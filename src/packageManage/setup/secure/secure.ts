import type { Located } from '@/utils/place'
import type { Person } from '@/utils/script/session'
import type { Paged } from '@/utils/script/table'
import { ask, get, getAll, getOne, getOnly, post } from '@/utils/script/table'

/** The signed-in user's account as the server keeps it. */
export interface AccountProfile {
  user: Person & Located & {
    /** also the name to sign in with */
    phone: string
  }
}

export interface HelpCategory {
  id: number
  name: string
}

export interface HelpQuestion {
  id: number
  title: string
}

export interface HelpArticle {
  title: string
  content: string
}

/** Help for everybody. */
export const base = {
  helpCate: getAll<HelpCategory[]>('/api/v3.common/helpCate', 'reply'),
  getHelpByTitle: get<Paged<HelpQuestion>>('/api/v3.common/getHelpByTitle', 'reply'),
  getHelp: getOne<HelpArticle>('/api/v3.common/getHelp', 'reply'),
}

/** The user's own account. */
export const auth = {
  get: getOnly<AccountProfile>('/api/v3.auth.center/get', 'toast'),
  sendSms: ask('/api/v3.auth.center/sendSms', 'toast'),
  setPhone: post<unknown, { phone: string, vcode: string }>('/api/v3.auth.center/setPhone', 'toast'),
  setPassword: post<unknown, { oldpassword: string, newpassword: string, repassword: string }>('/api/v3.auth.center/setPassword', 'toast', { adds: true }),
  setUsername: post('/api/v3.auth.center/setUsername', 'toast'),
  setCompany: post('/api/v3.auth.center/setCompany', 'toast'),
  setPosition: post('/api/v3.auth.center/setPosition', 'toast'),
  setRegion: post('/api/v3.auth.center/setRegion', 'toast'),
  cancel: post('/api/v3.auth.center/cancel', 'toast', { adds: 'one' }),
  /** A forgotten password is set anew while nobody is signed in. */
  wjSendSms: ask('/api/v3.center/sendSms', 'toast'),
  setPass: post<unknown, { phone: string, vcode: string, password: string }>('/api/v3.center/setPass', 'toast'),
}
