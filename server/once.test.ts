/*
 * Checks through real endpoints that a repeated `send_id` gets the stored reply instead of a
 * second run, and that `common/settle` can read or take that place.
 */
import { expect, it } from 'vitest'
import { order } from './features/order/order'
import { client, newPlatform, signIn } from './testing'

it('runs a send_id once for its user, also while it is being run and when it has ended the sign-in', async () => {
  const platform = newPlatform()
  const [one, two] = [await signIn(platform, 1), await signIn(platform, 2)]
  const { comments } = platform.use(order)
  const { id } = platform.use(order).orders.all[0]
  const comment = { code: id, content: '可以', send_id: 'a' }
  const before = comments.count(platform.use(order).orders.get(id))
  // Both leave before a reply exists, so the second has to wait for the promise of the first.
  const [first, second] = await Promise.all([1, 2].map(() => one.api('auth.order/addComment', comment)))
  expect(second).toEqual(first)
  expect(first).toMatchObject({ code: 200, send_id: 'a' })
  expect(await one.api('common/settle', { send_id: 'a' })).toEqual(first)
  // The same `send_id` from another user is another key, hence two comments more, not one.
  await two.api('auth.order/addComment', comment)
  expect(comments.count(platform.use(order).orders.get(id))).toBe(before + 2)

  // What hasn't arrived by then never counts.
  expect(await one.api('common/settle', { send_id: 'b' })).toMatchObject({ code: 408 })
  expect(await one.api('auth.order/addComment', { ...comment, send_id: 'b' })).toMatchObject({ code: 408 })

  for (const _ of ['first', 'again'])
    expect(await one.api('auth.center/logout', { send_id: 'c' })).toMatchObject({ code: 200 })
  // Without a sign-in the key is made from the phone, so the reply kept for the user isn't found.
  expect(await client(platform)('common/settle', { send_id: 'c' })).toMatchObject({ code: 408 })
})
