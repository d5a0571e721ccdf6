// @vitest-environment node
import { expect, it } from 'vitest'
import { newPlatform, signIn } from '../../testing'

it('offers a user\'s one default address first, and shows nobody else\'s', async () => {
  const platform = newPlatform()
  const [owner, other] = [await signIn(platform, 3), await signIn(platform, 2)]
  const place = { username: '周子航', phone: '13800000003', s_province: '广东省', address: '科技路1号' }
  // Reduces the list to what the test compares: the address and whether it is the default.
  const addresses = async () => (await owner.api('auth.weminiaddress/getItem')).data.map(({ address, type }: any) => [address, type])

  expect(await owner.api('auth.weminiaddress/set', { ...place, phone: '123' })).toMatchObject({ code: 400 })
  for (const [address, type] of [['甲路', 1], ['乙路', 1], ['丙路', '']])
    await owner.api('auth.weminiaddress/set', { ...place, address: address!, type: type! })
  // 乙路 took the default from 甲路, and 丙路, saved with an empty type, left it there. Behind the
  // default the newest comes first.
  expect(await addresses()).toEqual([['乙路', 1], ['丙路', 0], ['甲路', 0]])

  const { id } = (await owner.api('auth.weminiaddress/getItem')).data[0]
  for (const action of ['get', 'remove', 'set'])
    expect(await other.api(`auth.weminiaddress/${action}`, { ...place, id })).toMatchObject({ code: 403 })
})
