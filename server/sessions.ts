import type { Located } from './records'
import { randomBytes } from 'node:crypto'

/** A user; both editions share them. */
export interface Person extends Located {
  id: number
  phone: string
  password: string
  /** the profile is filled in: until then nobody can sign in with the account */
  complete: boolean
  username: string
  position: string
  company: string
  /** the enterprise the user belongs to, 0 for none */
  cid: number
  face: string
  /** the WeChat user bound to the account, and its notice account */
  wxunionid: string
  openid1: string
  /** notices, 1 on, 2 off */
  is_receive_sms: number
  is_receive_push: number
  is_chat_push: number
  jifen: number
  /** résumés that may still be read without points */
  jobtotal: number
  /** 1 for a gold member, until the date */
  vip_type: number
  dq_create_at: string
  /** 1 while the user is to be asked to confirm the personal data */
  isShow: number
  create_at: string
}

interface Session {
  token: string
  user: Person
  clientId: string
}

/** Who is signed in, and on which phones. */
export function sessions() {
  let sessions: Session[] = []
  const of = (id: number) => sessions.filter(({ user }) => user.id === id)

  return {
    /** Begins a session on a phone, which gets nobody else's notifications from then on; the result is its token. */
    signIn(user: Person, clientId: string): string {
      sessions.filter(session => session.clientId === clientId).forEach(session => session.clientId = '')
      const token = randomBytes(24).toString('hex')
      sessions.push({ token, user, clientId })
      return token
    },
    signOut(token: string) {
      sessions = sessions.filter(session => session.token !== token)
    },
    /** On every phone but the one with this token. */
    signOutEverywhere(id: number, but = '') {
      sessions = sessions.filter(({ token, user }) => user.id !== id || token === but)
    },
    signedIn: (token: string) => sessions.find(session => session.token === token)?.user,
    isSignedIn: (id: number) => of(id).length > 0,
    userOf: (clientId: string) => sessions.findLast(session => session.clientId === clientId)?.user,
    /** The client ids of the phones on which the user takes this kind of notifications. */
    phonesOf: (id: number, kind: 'is_receive_push' | 'is_chat_push' = 'is_receive_push') =>
      of(id).filter(({ user, clientId }) => clientId && user[kind] === 1).map(({ clientId }) => clientId),
  }
}
