// @vitest-environment node
import { expect, it } from 'vitest'
import { sign } from '../../signature'
import { client, newPlatform, signIn } from '../../testing'
import { enterprise } from '../enterprise/enterprise'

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

it('a cancelled account leaves no phone number behind, and its enterprise to a colleague', async () => {
  const platform = newPlatform()
  const [leaving, other] = [await signIn(platform, 2), await signIn(platform, 3)]
  const ids = Array.from({ length: 40 }, (_, index) => index + 1)
  async function isTold(path: string) {
    const replies = await Promise.all(ids.map(id => other.api(path, { id })))
    return JSON.stringify(replies).includes('13800000002')
  }
  const places = ['auth.plant/getPhone', 'auth.joinus/callPhone']
  expect(await Promise.all(places.map(isTold))).toEqual([true, true])
  await leaving.api('auth.center/cancel')
  expect(await Promise.all(places.map(isTold))).toEqual([false, false])
  expect(platform.use(enterprise).companies.get(2).uuid).toBe(9)
})
