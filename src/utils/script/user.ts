import type { Fields, Reply } from './client'
import type { User } from './session'
import { apiOf, get, post } from '@/composables/api'
import { withQuery } from '@/platform/address'
import { pageStack } from '@/platform/pages'
import { toast } from '@/platform/toast'
import { Refused } from './client'
import { session } from './session'

const accountApi = {
  shenheStatus: get<string>('/api/v3.center/shenheStatus', 'reply'),
  inpass: post('/api/v3.login/inpass', 'always'),
  getWxUnionid: post('/api/v3.login/getWxUnionid', 'always'),
  sendSms: post('/api/v3.login/sendSms', 'toast'),
  checkVerifyCode: post('/api/v3.login/checkVerifyCode', 'always'),
  set: post('/api/v3.login/set', 'always'),
  getPhoneNumber: post('/api/v3.login/getPhoneNumber', 'always'),
  setFace: post('/api/v3.auth.center/setFace', 'toast'),
  hasLogin: post('/api/v3.auth.center/hasLogin', 'reply'),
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

const toastRead = () => new Promise(resolve => setTimeout(resolve, 2000))

/** The WeChat user who signed in here last and has no account yet. */
let newWeChatUser = ''

export function keepWeChatUser(wxunionid = '') {
  newWeChatUser = wxunionid
}

/** Any other WeChat user has come by a prepared link and must not get hold of the account. */
export function withOwnWeChat(form: Fields): Fields {
  return form.wxunionid && form.wxunionid !== newWeChatUser ? { ...form, wxunionid: '' } : form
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

/** What can be done with an account. An answer that a function has no result for ends in `Refused`. */
export function createUser({ international, folder, enter, welcome }: Edition) {
  const api = apiOf(accountApi, international)

  return {
    shenheStatus: api.shenheStatus,

    /** By password. Ends with the step to the next screen, so that the button stays locked until then. */
    async login(form: Fields) {
      const ifStillThere = askingScreen()
      const reply = await api.inpass(form)
      if (isSignIn(reply)) {
        session.start(reply.data)
        ifStillThere(() => pageStack.back())
        return reply
      }
      toast(reply.msg)
      if (reply.code === 301) {
        await toastRead()
        ifStillThere(() => pageStack.restart(withQuery(`${folder}/complete`, { phone: reply.data.phone })))
      }
      return reply
    },

    async wxAppLogin(form: Fields) {
      const ifStillThere = askingScreen()
      const reply = await api.getWxUnionid(form)
      if (isSignIn(reply)) {
        session.start(reply.data)
        ifStillThere(() => pageStack.back())
        return reply
      }
      toast(reply.msg)
      if (reply.code === 301) {
        const { wxunionid } = reply.data
        keepWeChatUser(wxunionid)
        await toastRead()
        ifStillThere(() => pageStack.open(withQuery(`${folder}/register`, { wxunionid })))
      }
      throw new Refused(reply)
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
      ifStillThere(welcome)
    },

    /** By the phone number that WeChat gives. */
    wxLogin: api.getPhoneNumber,

    /** Asks the server whether somebody is signed in; if nobody is, the sign-in screen opens. */
    hasLogin: () => api.hasLogin(),

    /** Whether somebody is signed in, as far as the phone knows. */
    isLogin: () => !!session.user,
    localInfo: () => session.user,
  }
}
