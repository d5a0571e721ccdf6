import type { Fields } from '@/utils/script/client'
import type { Person, User } from '@/utils/script/session'
import type { Paged } from '@/utils/script/table'
import { user as account } from '@/utils/script/api'
import { apiOf, get, post } from '@/utils/script/table'
import { awaited, completed, keepWeChat, withOwnWeChat } from '@/utils/script/user'

/** A friend who has registered by the user's card. */
export interface Invitation extends Person {
  user_id: number
  /** the campaign */
  name: string
  create_at: string
}

const api = apiOf({
  myInvite: get<Paged<Invitation>>('/api/v3.auth.center/myInvite', 'data'),
  setInvite: post<User>('/api/v3.login/setInvite', 'always'),
  /** 301: somebody new, of whom `data` tells what WeChat has told */
  invite: post<User & { wxunionid?: string, ticket?: string }>('/api/v3.login/invite', 'always'),
}, false, awaited)

/** Invitations, and the account functions of a friend who comes by one. */
export const user = {
  myInvite: api.myInvite,

  async wxLogin(form: { uuid: string, jsCode: string, code: string }) {
    const reply = await api.invite(form)
    if (reply.code === 301)
      keepWeChat(reply.data)
    return reply
  },

  loginSet: async (form: Fields) => completed(await api.setInvite(withOwnWeChat(form))),
  uploadAvatar: account.uploadAvatar,
  submitAvatar: account.submitAvatar,
}
