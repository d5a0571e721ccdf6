// @vitest-environment node
import { expect, it } from 'vitest'
import { newPlatform, signIn } from '../../testing'

it('gives points to another user, never more than there are', async () => {
  const platform = newPlatform()
  const [giver, receiver] = [await signIn(platform, 1), await signIn(platform, 2)]
  const account = async ({ api }: typeof giver) => {
    const { jifen, list } = (await api('auth.center/getMyJifen')).data
    return { jifen, last: list.data[0].jifen }
  }
  // Both balances are read before anything is given, as the expected sums build on them.
  const [before, others] = [(await account(giver)).jifen, (await account(receiver)).jifen]
  const give = (jifen: number | string, phone = '13800000002') => giver.api('auth.center/fxjifen', { jifen, phone })

  // One point more than there is, then three amounts that aren't positive whole numbers, then two
  // phone numbers that can't receive.
  for (const [jifen, phone] of [[before + 1], [-5], [1.5], ['x'], [5, '13800000001'], [5, '13999999999']] as [number, string?][])
    expect(await give(jifen, phone)).toMatchObject({ code: 400 })
  // Giving the entire balance succeeds only if the refused attempts took nothing.
  expect(await give(before)).toMatchObject({ code: 200 })

  expect(await account(giver)).toEqual({ jifen: 0, last: `-${before}` })
  expect(await account(receiver)).toEqual({ jifen: others + before, last: `+${before}` })
})
