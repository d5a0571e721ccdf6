// @vitest-environment node
import { expect, it } from 'vitest'
import { sign } from '../../signature'
import { client, newPlatform, signIn } from '../../testing'

it('an account moves only to a free phone number whose owner has the code', async () => {
  const { api } = await signIn(newPlatform(), 3)
  const [free, taken] = ['13900000033', '13800000001']
  for (const phone of [free, taken])
    await api('auth.center/sendSms', { phone, signature: sign(phone) })
  for (const [phone, vcode, code] of [[taken, '246810', 400], [free, '111111', 400], ['13900000044', '246810', 400], [free, '246810', 200]] as const)
    expect([phone, (await api('auth.center/setPhone', { phone, vcode })).code]).toEqual([phone, code])
})

it('a cancelled account is signed out on every phone, and its resume is out of sight', async () => {
  const platform = newPlatform()
  const [one, other] = [await signIn(platform, 3), await signIn(platform, 3)]
  const found = async () => (await client(platform)('jobs/getItem', { keywords: '周先生' })).data.data.length
  const before = await found()
  expect(await one.api('auth.center/cancel')).toMatchObject({ code: 200 })
  expect(await other.api('auth.center/hasLogin')).toMatchObject({ code: 401 })
  expect([before, await found()]).toEqual([1, 0])
})
