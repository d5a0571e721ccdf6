import { shallowRef } from 'vue'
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

const user = shallowRef<User | undefined>(storage.get('AuthUserInfo') || undefined)

function setUser(account?: User) {
  storage.set('AuthUserInfo', account ?? '')
  user.value = account
}

/** Who is signed in, for both editions. Signed out, both entries on the phone hold the empty text. */
export const session = {
  /** follows every change on screens that show it */
  get user() {
    return user.value
  },
  get token(): string {
    return storage.get('AuthRequestToken')
  },
  set token(token: string) {
    storage.set('AuthRequestToken', token)
  },
  start(account: User) {
    // a reply without a token must not be stored half
    const { token } = account.token
    setUser(account)
    this.token = token
    events.emit('isLogin', true)
  },
  end() {
    setUser()
    this.token = ''
  },
}
