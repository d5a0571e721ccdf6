import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import { randomUUID } from 'node:crypto'
import { files } from '../../files'
import { now, page, pick, plainPhone } from '../../records'
import { isFilled, needComplete, no, ok, texts } from '../../replies'
import { sessions } from '../../sessions'
import { needSignature } from '../../signature'
import { sms } from '../../sms'
import { wechat } from '../../wechat'
import { points } from '../membership/points'
import { hash, passwords } from '../people/passwords'
import { people, phoneHash, publicProfile, refusePlatformName } from '../people/people'

const proofLifetime = 15 * 60_000
/** by the number of friends invited */
const rewards = { 1: 'firstFriend', 3: 'thirdFriend', 6: 'sixthFriend' } as const

/** Signing up and in by password, SMS or WeChat, and inviting friends. */
export function accounts({ api, use, options }: Platform) {
  const { all, add, byPhone } = use(people)
  const { earn } = use(points)
  const { signIn, signOut } = use(sessions)
  const { upload, needOwn } = use(files)
  const { send, check } = use(sms)
  const { fits } = use(passwords)
  const weixin = use(wechat)

  /** Phone numbers and WeChat users that somebody has just proved to hold on this phone. */
  const proofs = new Map<string, number>()
  const prove = (what: string, client: string) => proofs.set(`${client} ${what}`, Date.now() + proofLifetime)
  /** A phone without a client id can't be told from others. */
  const proved = (what: string, client: string) => !!client && (proofs.get(`${client} ${what}`) ?? 0) > Date.now()

  /** what is known of who has opened an invitation */
  const tickets = new Map<string, { phone: string, inviter: number, wxunionid: string }>()
  const invitations: { uuid: number, friend: Person, create_at: string }[] = []
  /** the phone numbers that have counted */
  const counted = new Set<string>()

  /** Begins a session on a phone; the result is what the app keeps of its user. */
  function enter(person: Person, clientId: string) {
    return { ...publicProfile(person), phone: person.phone, token: { token: signIn(person, clientId) } }
  }

  function bind(person: Person, wxunionid: string) {
    if (wxunionid && !all.some(other => other.complete && other.wxunionid === wxunionid))
      person.wxunionid = wxunionid
  }

  function bindProved(person: Person, { wxunionid, push_client_id }: Call['fields']) {
    if (proved(wxunionid, push_client_id))
      bind(person, wxunionid)
  }

  /** Completes the account of this number. If it is complete already, the request is a repeat whose answer got lost: who has just sent it may correct it, and the right password signs in. */
  async function register(phone: string, holder: string, fields: Call['fields'], begin: (person: Person) => void) {
    const profile = pick(fields, 'username', 'company', 'position', 's_province', 's_city')
    needComplete(isFilled(profile) && fields.password.length >= 6)
    refusePlatformName(undefined, profile)
    const password = await hash(fields.password)
    const person = byPhone(phone) ?? add({ phone })
    if (!person.complete || proved(person.password, holder)) {
      // A Vietnamese island district has no wards.
      Object.assign(person, profile, { s_county: fields.s_county, password, complete: true })
      // Only who has set this password, and only just now, may correct the account.
      prove(password, holder)
      begin(person)
    }
    else if (!await fits(fields.password, person)) {
      throw no(403, '该手机号已注册，请直接登录')
    }
    return ok(enter(person, fields.push_client_id), '注册成功')
  }

  function reward(inviter: Person, friend: Person) {
    const number = phoneHash(friend)
    if (counted.has(number))
      return
    counted.add(number)
    invitations.unshift({ uuid: inviter.id, friend, create_at: now() })
    const reward = rewards[invitations.filter(invitation => invitation.uuid === inviter.id).length as keyof typeof rewards]
    if (reward)
      earn(inviter, reward)
  }

  api('login', {
    async inpass({ fields: { phone, password, push_client_id } }) {
      const person = byPhone(phone)
      if (!person || !await fits(password, person))
        return no(400, ['手机号或密码错误', 'Wrong phone number or password'])
      if (person.complete)
        return ok(enter(person, push_client_id), '登录成功')
      prove(plainPhone(phone), push_client_id)
      return no(301, ['请先完善个人信息', 'Please complete your profile first'], { phone })
    },

    getWxUnionid({ fields: { code, push_client_id } }) {
      const wxunionid = weixin.redeem('user', code)
      const person = all.find(person => person.complete && person.wxunionid === wxunionid)
      if (person)
        return ok(enter(person, push_client_id), '登录成功')
      prove(wxunionid, push_client_id)
      return no(301, ['请先绑定手机号', 'Please link your phone number first'], { wxunionid })
    },

    sendSms: send('signIn'),

    checkVerifyCode({ fields }) {
      const { phone, vcode, signature, push_client_id } = fields
      needSignature(phone, signature)
      check('signIn', phone, vcode)
      const person = byPhone(phone)
      if (!person?.complete) {
        prove(plainPhone(phone), push_client_id)
        return no(301, '请先完善个人信息', { phone })
      }
      bindProved(person, fields)
      return ok(enter(person, push_client_id), '登录成功')
    },

    // Carries no proof of its own, so it serves only the phone on which the number was verified.
    set({ fields }) {
      const phone = plainPhone(fields.phone)
      if (!proved(phone, fields.push_client_id))
        return no(403, '验证已过期，请重新验证手机号')
      return register(phone, fields.push_client_id, fields, person => bindProved(person, fields))
    },

    invite({ fields: { uuid, jsCode, code } }) {
      const wxunionid = weixin.redeem('user', jsCode)
      const phone = plainPhone(weixin.redeem('phone', code))
      const person = byPhone(phone)
      if (person?.complete)
        return ok(enter(person, ''), '登录成功')
      const ticket = randomUUID()
      tickets.set(ticket, { phone, inviter: Number(uuid), wxunionid })
      return no(301, '请先完善个人信息', { uuid, openid1: '', openid2: '', wxunionid, phone, ticket })
    },

    setInvite({ fields }) {
      const ticket = tickets.get(fields.ticket)
      if (!ticket)
        return no(403, '验证已过期，请重新打开邀请卡片')
      return register(ticket.phone, fields.ticket, fields, (person) => {
        bind(person, ticket.wxunionid)
        const host = all.find(other => other.id === ticket.inviter && other.complete && other !== person)
        if (host)
          reward(host, person)
      })
    },
  })

  api(['auth.center', 'auth.Encenter'], {
    hasLogin: () => ok(),
    logout({ token }) {
      signOut(token)
      return ok('', '退出成功')
    },
    upload,
    checkImg({ user, fields: { face } }) {
      needOwn(user, [face])
      return ok(face)
    },
    setFace({ user, fields: { face } }) {
      needOwn(user, [face])
      user.face = face
      return ok({ face }, texts.saved)
    },
    getpushAndsms: ({ user }) => ok(pick(user, 'is_receive_sms', 'is_receive_push', 'is_chat_push', 'openid1')),
    myInvite: ({ user, fields }) => ok(page(invitations.filter(({ uuid }) => uuid === user.id), fields, ({ friend, create_at }) =>
      ({ ...pick(friend, 'face', 'username', 'position', 'company'), user_id: friend.id, name: '邀请有礼', create_at }))),
  })

  api('center', {
    shenheStatus: () => options.reviewing ? no(201, '审核中', options.reviewing) : ok(),
    invite: () => ok(options.inviting ? 1 : 0),
  })
}
