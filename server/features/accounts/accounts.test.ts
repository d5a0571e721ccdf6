// @vitest-environment node
import type { Platform } from '../../platform'
import { beforeEach, describe, expect, it } from 'vitest'
import { sessions } from '../../sessions'
import { sign } from '../../signature'
import { client, newPlatform, signIn } from '../../testing'
import { wechat } from '../../wechat'
import { people } from '../people/people'

const profile = { username: '程晓', password: 'secret6', company: '晓切工作室', position: '负责人', s_province: '广东省', s_city: '东莞市', s_county: '长安镇' }
const yesterday = new Date(Date.now() - 86_400_000)

let platform: Platform
let api: ReturnType<typeof client>
beforeEach(() => {
  platform = newPlatform()
  api = client(platform)
})

/** Proves a phone number by SMS code on the phone `push_client_id`. */
async function verify(phone: string, push_client_id: string, more = {}) {
  const signature = sign(phone)
  await api('login/sendSms', { phone, signature })
  return api('login/checkVerifyCode', { phone, signature, vcode: '246810', push_client_id, ...more })
}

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

  it('serves the phone that proved the number, once', async () => {
    expect(await verify(phone, 'mine')).toMatchObject({ code: 301, data: { phone } })
    expect(await api('login/set', { ...profile, phone, push_client_id: 'other' })).toMatchObject({ code: 403 })
    expect(await api('login/set', { ...profile, phone, push_client_id: 'mine' })).toMatchObject({ code: 200, data: { username: '程晓', face: '' } })
    // The answer may have got lost.
    expect(await api('login/set', { ...profile, phone, push_client_id: 'mine' })).toMatchObject({ code: 200 })
    expect(await api('login/set', { ...profile, password: 'another', phone, push_client_id: 'mine' })).toMatchObject({ code: 403 })
    expect(await api('login/inpass', { phone, password: profile.password })).toMatchObject({ code: 200 })
  })

  it('never changes a complete account', async () => {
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

  it('allows few tries', async () => {
    const signature = sign(phone)
    await api('login/sendSms', { phone, signature })
    for (let tries = 0; tries < 5; tries++)
      await api('login/checkVerifyCode', { phone, signature, vcode: '000000' })
    expect(await api('login/checkVerifyCode', { phone, signature, vcode: '246810' })).toMatchObject({ code: 400 })
  })
})

describe('a WeChat user', () => {
  const signInWithWeChat = (push_client_id: string) =>
    api('login/getWxUnionid', { code: platform.use(wechat).issue('user', 'wx-ajie'), push_client_id })

  it.each([
    ['is bound by the phone that signed in with it', 'mine', 200],
    ['is not bound by a link to another phone', 'victim', 301],
  ])('%s', async (_, push_client_id, code) => {
    const { data: { wxunionid } } = await signInWithWeChat('mine')
    await verify('13800000002', push_client_id, { wxunionid })
    expect(await signInWithWeChat('mine')).toMatchObject({ code })
  })

  it('is proved by a code for one use', async () => {
    const code = platform.use(wechat).issue('user', 'wx-chen')
    expect(await api('login/getWxUnionid', { code })).toMatchObject({ code: 200, data: { id: 1 } })
    expect(await api('login/getWxUnionid', { code })).toMatchObject({ code: 400 })
    expect(await api('login/getWxUnionid', { code: platform.use(wechat).issue('phone', '13800000001') })).toMatchObject({ code: 400 })
  })
})

it('credits the inviter at the first and third friend', async () => {
  const inviter = await signIn(platform, 1)
  const points = async () => (await inviter.api('auth.center/get')).data.user.jifen
  const before = await points()
  const earned: number[] = []
  for (const phone of ['13900000001', '13900000002', '13900000003']) {
    const { issue } = platform.use(wechat)
    const { code, data } = await api('login/invite', { uuid: inviter.id, jsCode: issue('user', `wx-${phone}`), code: issue('phone', phone) })
    expect(code).toBe(301)
    await api('login/setInvite', { ...profile, ...data })
    await api('login/setInvite', { ...profile, ...data })
    earned.push(await points() - before)
  }
  expect(earned).toEqual([20, 20, 70])
  expect((await inviter.api('auth.center/myInvite')).data.data).toHaveLength(3)
})

it('sends a phone\'s notifications to who signed in there last, and only of the kinds wanted', async () => {
  const { signIn, phonesOf } = platform.use(sessions)
  const [one, two] = [1, 2].map(platform.use(people).get)
  signIn(one, 'a phone')
  signIn(two, 'a phone')
  expect([one, two].map(({ id }) => phonesOf(id))).toEqual([[], ['a phone']])
  two.is_receive_push = 2
  expect([phonesOf(2), phonesOf(2, 'is_chat_push')]).toEqual([[], ['a phone']])
})

it('takes as avatar only a picture of the user', async () => {
  const [user, other] = [await signIn(platform, 1), await signIn(platform, 2)]
  const image = new File(['picture'], 'face.png', { type: 'image/png' })
  const { data: { url } } = await user.api('auth.center/upload', { image })
  expect(await other.api('auth.center/setFace', { face: url })).toMatchObject({ code: 400 })
  expect(await user.api('auth.center/setFace', { face: url })).toMatchObject({ code: 200 })
})
