import { events } from '@/platform/events'
import { storage } from '@/platform/storage'

/** The signed-in user as the server sent it; other fields stay unread. */
export interface User {
  id: number | string
  username: string
  face: string
  company: string
  token: { token: string }
}

/** Who is signed in, for both editions. Signed out, both entries hold the empty text. */
export const session = {
  get user(): User | undefined {
    return storage.get('AuthUserInfo') || undefined
  },
  get token(): string {
    return storage.get('AuthRequestToken')
  },
  set token(token: string) {
    storage.set('AuthRequestToken', token)
  },
  start(user: User) {
    // a reply without a token must not be stored half
    const { token } = user.token
    storage.set('AuthUserInfo', user)
    this.token = token
    events.emit('isLogin', true)
  },
  end() {
    storage.set('AuthUserInfo', '')
    this.token = ''
  },
}
