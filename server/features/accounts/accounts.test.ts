// @vitest-environment node
import type { Platform } from '../../platform'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { sessions } from '../../sessions'
import { sign } from '../../signature'
import { accountOf, client, image, newPlatform, signIn } from '../../testing'
import { wechat } from '../../wechat'
import { people } from '../people/people'

/**
 * Has all that `register` asks for, including a password of at least six letters. Tests add the
 * phone number and the client id or ticket.
 */
const profile = { username: '程晓', password: 'secret6', company: '晓切工作室', position: '负责人', s_province: '广东省', s_city: '东莞市', s_county: '长安镇' }
const yesterday = new Date(Date.now() - 86_400_000)

let platform: Platform
let api: ReturnType<typeof client>
beforeEach(() => {
  platform = newPlatform()
  api = client(platform)
  // Only `Date` is faked, so promises and real timers go on working while the clock stands still
  // until `minutesPass` moves it.
  vi.useFakeTimers({ toFake: ['Date'] })
})
afterEach(() => void vi.useRealTimers())

const minutesPass = (minutes: number) => vi.advanceTimersByTime(minutes * 60_000)

/** Proves a phone number by SMS code on the phone `push_client_id`. */
async function verify(phone: string, push_client_id: string, more = {}) {
  // One signature serves both requests, as it depends on the number and the day and not on the
  // path.
  const signature = sign(phone)
  await api('login/sendSms', { phone, signature })
  return api('login/checkVerifyCode', { phone, signature, vcode: '246810', push_client_id, ...more })
}

// An unknown number gets the same 400 as a wrong password, so the answer doesn't tell which
// numbers have accounts. The last row has the right password but an incomplete profile, hence 301.
it.each([
  ['13800000001', 'korvane1', 200],
  ['13800000001', 'korvane2', 400],
  ['13800000004', '', 400],
  ['13999999999', 'korvane1', 400],
  ['13800000047', 'korvane47', 301],
])('signs in %s with "%s": %i', async (phone, password, code) => {
  expect(await api('login/inpass', { phone, password })).toMatchObject({ code })
})

it('answers 401 without a token and after signing out', async () => {
  const user = await signIn(platform, 1)
  expect(await user.api('auth.center/hasLogin')).toMatchObject({ code: 200 })
  await user.api('auth.center/logout')
  expect(await user.api('auth.center/hasLogin')).toMatchObject({ code: 401 })
  expect(await api('auth.center/hasLogin')).toMatchObject({ code: 401 })
})

describe('completing a profile', () => {
  const phone = '13900000009'

  it('serves the phone that proved the number', async () => {
    // The right code for a new number answers 301 and notes the proof under client id and number
    // together. The phone `other` has no such entry and gets 403.
    expect(await verify(phone, 'mine')).toMatchObject({ code: 301, data: { phone } })
    expect(await api('login/set', { ...profile, phone, push_client_id: 'other' })).toMatchObject({ code: 403 })
    // A full-width letter and an invisible space don't hide the platform's name. The refusal comes
    // before an account is added and leaves the proof in place, so the next request succeeds.
    expect(await api('login/set', { ...profile, username: 'Ｋor\u200Bvane客服', phone, push_client_id: 'mine' })).toMatchObject({ code: 400 })
    expect(await api('login/set', { ...profile, phone, push_client_id: 'mine' })).toMatchObject({ code: 200, data: { username: '程晓', face: '' } })
  })

  it('can be corrected by the phone that has just sent it, as the answer may have got lost', async () => {
    const send = async (push_client_id: string, changed = {}) => (await api('login/set', { ...profile, ...changed, phone, push_client_id })).code
    await verify(phone, 'mine')
    // Now both phones have proved the number, so what tells them apart below is only who set the
    // password.
    await verify(phone, 'other')
    expect(await send('mine')).toBe(200)
    // `other` passes the check of the number, but the account is complete, and it has neither set
    // the current password nor sent the right one.
    expect(await send('other', { password: 'another' })).toBe(403)
    expect(await send('mine', { username: '程小晓', password: 'correct' })).toBe(200)
    expect(await api('login/inpass', { phone, password: 'correct' })).toMatchObject({ code: 200, data: { username: '程小晓' } })

    // Whoever has set a new password since keeps it.
    await api('center/sendSms', { phone, signature: sign(phone) })
    await api('center/setPass', { phone, vcode: '246810', password: 'changed' })
    // The right to correct is tied to the hash of the password that was set. `setPass` has
    // replaced that hash, so the earlier proof no longer fits.
    expect(await send('mine', { password: 'another' })).toBe(403)
  })

  it.each([
    [phone, `+86${phone}`, `86${phone}`, `0086${phone}`],
    ['0912345678', '+84 912 345 678', '84912345678', '+84 (0) 912 345 678'],
  ])('makes one account of a number, however it is written: %s', async (...spellings) => {
    const [phone] = spellings
    await verify(phone, 'mine')
    const { data: { id } } = await api('login/set', { ...profile, phone, push_client_id: 'mine' })
    for (const written of spellings) {
      // A new code is sent after a minute at the earliest, and all spellings count as one number,
      // so each round waits for its own.
      minutesPass(1)
      expect(await verify(written, 'mine')).toMatchObject({ code: 200, data: { id } })
      expect(await api('login/inpass', { phone: written, password: profile.password })).toMatchObject({ code: 200, data: { id } })
    }
  })

  it('needs a phone that can be told from others', async () => {
    // `prove` makes an entry even for an empty client id, but `proved` refuses one, or all phones
    // without an id would share their proofs.
    await verify(phone, '')
    expect(await api('login/set', { ...profile, phone, push_client_id: '' })).toMatchObject({ code: 403 })
  })

  it('never changes a complete account', async () => {
    // The code signs in to a complete account directly and leaves no proof of the number, so
    // `login/set` has nothing to go by.
    expect(await verify('13800000002', 'mine')).toMatchObject({ code: 200 })
    expect(await api('login/set', { ...profile, phone: '13800000002', push_client_id: 'mine' })).toMatchObject({ code: 403 })
  })
})

describe('an SMS code', () => {
  const phone = '13800000002'

  it.each([
    ['today', sign(phone), 200],
    ['yesterday', sign(phone, yesterday), 200],
    ['for another number', sign('13800000001'), 403],
    ['not at all', '', 403],
  ])('is sent to a request signed %s: %s → %i', async (_, signature, code) => {
    expect(await api('login/sendSms', { phone, signature })).toMatchObject({ code })
  })

  // Made once for the whole group; a fresh signature for each request isn't needed on the same
  // day.
  const signature = sign(phone)
  const send = () => api('login/sendSms', { phone, signature })
  const enter = (vcode: string) => api('login/checkVerifyCode', { phone, signature, vcode })

  it('is a new one after a minute at the earliest', async () => {
    const serves = async (code: string) => {
      // Changes what the next new code will be. Within the first minute `send` still answers 200,
      // but '111111' remains the valid code, so '222222' fails.
      platform.options.smsCode = code
      expect(await send()).toMatchObject({ code: 200 })
      return (await enter(code)).code === 200
    }
    platform.options.smsCode = '111111'
    await send()
    expect(await serves('222222')).toBe(false)
    minutesPass(1)
    expect(await serves('333333')).toBe(true)
  })

  it('can\'t be guessed, however many are asked for', async () => {
    const answers: string[] = []
    for (let guess = 0; guess < 12; guess++) {
      await send()
      answers.push((await enter('000000')).msg)
      minutesPass(1)
    }
    // Of twelve guesses, one a minute, only five are compared with the code; the others get a
    // different message.
    expect(answers.filter(answer => answer === '验证码错误')).toHaveLength(5)
    // At minute 12 even the right code is refused, and so is sending another. Four minutes later,
    // at minute 16, both work again.
    expect(await enter('246810')).toMatchObject({ code: 400 })
    expect(await send()).toMatchObject({ code: 400 })
    minutesPass(4)
    await send()
    expect(await enter('246810')).toMatchObject({ code: 200 })
  })

  it('proves a number only for what it was asked for', async () => {
    const { api: colleague } = await signIn(platform, 1)
    const asked = { phone, signature, vcode: '246810', password: 'stolen-1' }
    await colleague('auth.order/sendSms', asked)
    // The order matters: the path that the code was meant for comes last, which also shows that
    // the two refusals before it haven't used the code up.
    for (const [path, code] of [['login/checkVerifyCode', 400], ['center/setPass', 400], ['auth.order/checkVerifyCode', 200]] as const)
      expect([path, (await colleague(path, asked)).code]).toEqual([path, code])
  })
})

describe('a password', () => {
  const { phone, password } = accountOf(1)
  const enter = (password: string) => api('login/inpass', { phone, password })

  it('can\'t be guessed, and whoever tries holds up nobody', async () => {
    const answered: string[] = []
    // The guesses start together and aren't awaited yet, so the two requests below compete with
    // them. Both must be answered before any password has been found wrong, which fails if
    // checking blocks the server.
    const guesses = Promise.all(Array.from({ length: 12 }, async () => answered.push((await enter('a guess')).msg)))
    await api('center/invite')
    await api('center/invite')
    expect(answered).not.toContain('手机号或密码错误')
    await guesses
    // Guesses sent at the same moment are counted too: five are checked, and the other seven get
    // another message. After that even the right password has to wait 15 minutes.
    expect(answered.filter(answer => answer === '手机号或密码错误')).toHaveLength(5)
    expect(await enter(password)).toMatchObject({ code: 400 })
    minutesPass(15)
    expect(await enter(password)).toMatchObject({ code: 200 })
  })

  it('set anew holds at once, and ends every sign-in with the one before', async () => {
    const [one, other] = [await signIn(platform, 1), await signIn(platform, 1)]
    const signedIn = async () => [await one.api('auth.center/hasLogin'), await other.api('auth.center/hasLogin')].map(({ code }) => code === 200)
    await one.api('auth.center/setPassword', { oldpassword: password, newpassword: 'changed-1', repassword: 'changed-1' })
    // The session that changed the password goes on, and the other one of the same user ends.
    expect(await signedIn()).toEqual([true, false])

    // Six wrong guesses are one more than are checked, so signing in is now held up. The new
    // password set by SMS must lift that, as no time passes before the last line.
    for (let guess = 0; guess < 6; guess++)
      await enter('a guess')
    await api('center/sendSms', { phone, signature: sign(phone) })
    await api('center/setPass', { phone, vcode: '246810', password: 'changed-2' })
    expect(await signedIn()).toEqual([false, false])
    expect(await enter('changed-2')).toMatchObject({ code: 200 })
  })
})

describe('a WeChat user', () => {
  const signInWithWeChat = (push_client_id: string) =>
    api('login/getWxUnionid', { code: platform.use(wechat).issue('user', 'wx-ajie'), push_client_id })

  it.each([
    ['is bound by the phone that signed in with it', 'mine', 200],
    ['is not bound by a link to another phone', 'victim', 301],
  ])('%s', async (_, push_client_id, code) => {
    // Signing in on `mine` notes there that the WeChat user was proved, in both rows. When the
    // number is then verified on `victim`, the same `wxunionid` has no proof on that phone and
    // isn't bound.
    const { data: { wxunionid } } = await signInWithWeChat('mine')
    await verify('13800000002', push_client_id, { wxunionid })
    expect(await signInWithWeChat('mine')).toMatchObject({ code })
  })

  it('is proved by a code for one use', async () => {
    const code = platform.use(wechat).issue('user', 'wx-chen')
    expect(await api('login/getWxUnionid', { code })).toMatchObject({ code: 200, data: { id: 1 } })
    expect(await api('login/getWxUnionid', { code })).toMatchObject({ code: 400 })
    // A code issued for a phone number can't stand in for one that proves a user.
    expect(await api('login/getWxUnionid', { code: platform.use(wechat).issue('phone', '13800000001') })).toMatchObject({ code: 400 })
  })
})

it('credits the inviter at the first and third friend, each phone number once', async () => {
  const inviter = await signIn(platform, 1)
  const points = async () => (await inviter.api('auth.center/get')).data.user.jifen
  const before = await points()
  const earned: number[] = []
  const { byPhone, cancel } = platform.use(people)
  for (const phone of ['13900000001', '13900000001', '13900000002', '13900000003']) {
    const earlier = byPhone(phone)
    // The repeated number is cancelled first, so it signs up as a new account. It still earns
    // nothing, because the hash of the number stays among those counted.
    if (earlier)
      cancel(earlier)
    const { issue } = platform.use(wechat)
    const { code, data } = await api('login/invite', { uuid: inviter.id, jsCode: issue('user', `wx-${phone}`), code: issue('phone', phone) })
    expect(code).toBe(301)
    await api('login/setInvite', { ...profile, ...data })
    // Sends the same form again, as after a lost answer. It is accepted as a correction and runs
    // the reward a second time, which must not count the friend twice.
    await api('login/setInvite', { ...profile, ...data })
    earned.push(await points() - before)
  }
  // The first friend brings 20 points, the same number again nothing, the second friend nothing,
  // and the third another 50, which makes 70.
  expect(earned).toEqual([20, 20, 20, 70])
  expect((await inviter.api('auth.center/myInvite')).data.data).toHaveLength(3)
})

it('sends a phone\'s notifications to who signed in there last, and only of the kinds wanted', async () => {
  const { signIn, phonesOf } = platform.use(sessions)
  const [one, two] = [1, 2].map(platform.use(people).get)
  signIn(one, 'a phone')
  signIn(two, 'a phone')
  // A phone belongs to one user at a time: the second sign-in takes it from the first user.
  expect([one, two].map(({ id }) => phonesOf(id))).toEqual([[], ['a phone']])
  // The value 2 turns this kind off. Chat notifications have a switch of their own and still reach
  // the phone.
  two.is_receive_push = 2
  expect([phonesOf(2), phonesOf(2, 'is_chat_push')]).toEqual([[], ['a phone']])
})

it('takes as avatar only a picture of the user', async () => {
  const [user, other] = [await signIn(platform, 1), await signIn(platform, 2)]
  const { data: { url } } = await user.api('auth.center/upload', { image })
  // The address is valid and the picture exists; it is refused only because another user uploaded
  // it.
  expect(await other.api('auth.center/setFace', { face: url })).toMatchObject({ code: 400 })
  expect(await user.api('auth.center/setFace', { face: url })).toMatchObject({ code: 200 })
})
