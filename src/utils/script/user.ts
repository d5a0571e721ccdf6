import type { Fields, Reply } from './client'
import type { User } from './session'
import { withQuery } from '@/platform/pages/address'
import { pageStack } from '@/platform/pages/pageStack'
import { sleep } from '@/platform/sleep'
import { storage } from '@/platform/storage'
import { toast } from '@/platform/toast'
import { apiOf, ask, post } from '@/utils/script/table'
import { Refused } from './client'
import { session } from './session'

const accountApi = {
  inpass: post('/api/v3.login/inpass', 'always'),
  getWxUnionid: post('/api/v3.login/getWxUnionid', 'always'),
  sendSms: ask('/api/v3.login/sendSms', 'toast'),
  checkVerifyCode: post<User>('/api/v3.login/checkVerifyCode', 'always'),
  set: post<User>('/api/v3.login/set', 'always'),
  getPhoneNumber: post('/api/v3.login/getPhoneNumber', 'always'),
  setFace: post('/api/v3.auth.center/setFace', 'toast'),
}

interface Edition {
  international: boolean
  /** where the sign-in screens lie */
  folder: string
  /** leads into the app once a code has been checked */
  enter: () => void
  /** follows a saved avatar */
  welcome: () => void
}

function isSignIn(reply: Reply<User>): boolean {
  return reply.code === 200 && !!reply.data?.token?.token
}

/** A step after a request belongs to the screen that asked: it is dropped when that is no longer on top. */
function askingScreen() {
  const screen = pageStack.top
  return (step: () => void) => {
    if (pageStack.top === screen)
      step()
  }
}

/** What follows an answer isn't done on a screen that has been left since, even if that is on top again. */
export function awaited<T>(asked: Promise<T>): Promise<T> {
  return pageStack.top!.intent.awaited(asked)
}

/** What the last sign-in with WeChat on this phone has brought for an account that is still to come. */
const KEY = 'phone.weChatSignIn'

export function keepWeChat({ wxunionid = '', ticket = '' }) {
  storage.set(KEY, { wxunionid, ticket })
}

/** Anything else has come by a prepared link and must not get hold of the account. */
export function withOwnWeChat(form: Fields): Fields {
  const own = storage.get(KEY) || {}
  const foreign = ['wxunionid', 'ticket'].filter(name => form[name] && form[name] !== own[name])
  return { ...form, ...Object.fromEntries(foreign.map(name => [name, ''])) }
}

/** Ends the completion of a new account's profile. */
export function completed(reply: Reply<User>): User {
  if (isSignIn(reply))
    session.start(reply.data)
  else if (reply.code === 202)
    toast(reply.msg)
  else
    throw new Refused(reply)
  return reply.data
}

/**
 * Goes back once somebody is signed in. Who has no whole account yet is led on when the message has been read.
 * Ends with that step, so that the button stays locked until then.
 */
async function signIn(asked: Promise<Reply>, leadOn: (data: Record<string, string>) => void) {
  const { intent } = pageStack.top!
  const ifStillThere = askingScreen()
  const reply = await asked
  if (isSignIn(reply)) {
    session.start(reply.data)
    ifStillThere(() => pageStack.back())
    return reply
  }
  toast(reply.msg)
  if (reply.code === 301) {
    await intent.awaited(sleep(2000))
    if (!intent.isTakenBack)
      leadOn(reply.data || {})
  }
  return reply
}

/** What can be done with an account. An answer that a function has no result for ends in `Refused`. */
export function createUser({ international, folder, enter, welcome }: Edition) {
  const api = apiOf(accountApi, international, awaited)

  return {
    /** By password. */
    login: (form: Fields) => signIn(api.inpass(form), ({ phone = form.phone }) => {
      pageStack.restart(withQuery(`${folder}/complete`, { phone }))
    }),

    async wxAppLogin(form: Fields) {
      const reply = await signIn(api.getWxUnionid(form), ({ wxunionid }) => {
        keepWeChat({ wxunionid })
        pageStack.open(withQuery(`${folder}/register`, { wxunionid }))
      })
      if (!isSignIn(reply))
        throw new Refused(reply)
      return reply
    },

    /** Asks for an SMS code. */
    phoneLogin: (form: Fields) => api.sendSms(withOwnWeChat(form)),

    async phoneVerify(form: Fields) {
      const ifStillThere = askingScreen()
      const sent = withOwnWeChat(form)
      const reply = await api.checkVerifyCode(sent)
      if (isSignIn(reply)) {
        session.start(reply.data)
        ifStillThere(enter)
        return reply.data
      }
      if (reply.code === 301)
        ifStillThere(() => pageStack.restart(withQuery(`${folder}/complete`, { phone: sent.phone, wxunionid: sent.wxunionid })))
      else
        toast(reply.msg)
      throw new Refused(reply)
    },

    /** Completes the profile of a new account. */
    loginSet: async (form: Fields) => completed(await api.set(withOwnWeChat(form))),

    async submitAvatar(form: { face: string }) {
      const ifStillThere = askingScreen()
      await api.setFace(form)
      session.learn({ ...session.user!, ...form })
      ifStillThere(welcome)
    },

    /** By the phone number that WeChat gives. */
    wxLogin: api.getPhoneNumber,
  }
}
