import type { Located } from '@/utils/place'
import { shallowRef } from 'vue'
import { events } from '@/platform/events'
import { storage } from '@/platform/storage'

/** How people are shown to each other. */
export interface Person {
  username: string
  face: string
  company: string
  position: string
}

/** The signed-in user as the server sent it; other fields stay unread. */
export interface User extends Omit<Person, 'position'> {
  id: number | string
  position?: string
  token: { token: string }
}

/** The signed-in user, as forms are filled in for them. */
export interface UserData extends Person, Located {
  phone: string
  cid: number
  /** points */
  jifen: number
}

/** The server has ended this sign-in; what the phone keeps of it counts for nothing. */
const ENDED = 'EndedToken'

const isOver = () => storage.get('AuthRequestToken') === storage.get(ENDED)

const storedUser = (): User | undefined => isOver() ? undefined : storage.get('AuthUserInfo') || undefined

const user = shallowRef(storedUser())

function setUser(account?: User) {
  storage.set('AuthUserInfo', account ?? '')
  user.value = account
}

/** Who is signed in, for both editions. */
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
  /** Somebody is signed in, as far as the phone knows. */
  get signedIn(): boolean {
    return !!this.token && !isOver()
  },
  /** The user is the one with this id, which may be a text. */
  isMe(id: unknown): boolean {
    return !!user.value && String(id) === String(user.value.id)
  },
  /** Somebody else uses the phone by now: what this user has asked for is none of their business. */
  isHandedOnBy(user?: User): boolean {
    return !!user && !!this.user && !this.isMe(user.id)
  },
  /** Another window of the app has signed somebody in or out. */
  get outdated(): boolean {
    return storedUser()?.id !== user.value?.id
  },
  start(account: User) {
    // a reply without a token must not be stored half
    const { token } = account.token
    setUser(account)
    this.token = token
    // Some platforms give the same token again.
    storage.remove(ENDED)
    events.emit('isLogin', true)
  },
  /** What the server has just told of the user shows at once, and at the next start. */
  learn({ username, face, company, position }: Omit<User, 'id' | 'token'>) {
    if (user.value && !this.outdated)
      setUser({ ...user.value, username, face, company, position })
  },
  /** The user has signed out: both entries stay, and nobody is shown any more. */
  leave() {
    storage.set(ENDED, this.token)
    user.value = undefined
  },
  end() {
    setUser()
    this.token = ''
  },
}
