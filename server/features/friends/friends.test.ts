// @vitest-environment node
import { beforeEach, expect, it } from 'vitest'
import { newPlatform, signIn } from '../../testing'

let asking: Awaited<ReturnType<typeof signIn>>
let asked: typeof asking

beforeEach(async () => {
  const platform = newPlatform()
  ;[asking, asked] = [await signIn(platform, 3), await signIn(platform, 1)]
})

/**
 * The status is seen from one side: 1 once this user has asked the other or is friends with them,
 * 0 otherwise.
 */
const statusOf = async ({ api }: typeof asking, id: number) => (await api('center/get', { id })).data.status
const friendsOf = async ({ api }: typeof asking) => (await api('auth.center/friends', { keywords: '' })).data.haoyou.total

it('makes friends of two people when one asks and the other agrees', async () => {
  // The asked user may have friends from the seeds, so the result is compared with this count and
  // not with a fixed number.
  const before = await friendsOf(asked)
  await asking.api('auth.center/addFriends', { friend_id: asked.id })
  // While the request waits, it shows for the asker alone.
  expect([await statusOf(asking, asked.id), await statusOf(asked, asking.id)]).toEqual([1, 0])
  // Nobody agrees in another's place.
  expect(await asking.api('auth.center/agree', { friend_id: asking.id })).toMatchObject({ code: 400 })
  expect(await friendsOf(asking)).toBe(0)

  expect(await asked.api('auth.center/agree', { friend_id: asking.id })).toMatchObject({ code: 200 })
  // A request is answered once: after agreeing, a refusal finds nothing waiting and changes
  // nothing, as the counts below confirm.
  expect(await asked.api('auth.center/refuse', { friend_id: asking.id })).toMatchObject({ code: 400 })
  expect([await friendsOf(asking), await friendsOf(asked)]).toEqual([1, before + 1])
  expect(await statusOf(asked, asking.id)).toBe(1)
})

it('lets who was refused ask again, and takes a request back as an answer', async () => {
  await asking.api('auth.center/addFriends', { friend_id: asked.id })
  await asked.api('auth.center/refuse', { friend_id: asking.id })
  expect(await statusOf(asking, asked.id)).toBe(0)
  // Asking again reopens the refused request, which must then come first in the list of the person
  // asked, waiting with status 0.
  await asking.api('auth.center/addFriends', { friend_id: asked.id })
  const [newest] = (await asked.api('auth.center/request')).data
  expect(newest).toMatchObject({ user_id: asking.id, status: 0 })

  // The other's request is still waiting, so asking back accepts it and no second request is
  // needed.
  await asked.api('auth.center/addFriends', { friend_id: asking.id })
  expect(await friendsOf(asking)).toBe(1)
})

// The columns are the user who signs in, the expected code and the expected phone number. Where
// the code isn't 200, no number may come along.
it.each([
  [1, 200, '13800000010'],
  [2, 203, undefined],
  [3, 204, undefined],
])('answers user %i, who wants a phone number, with %i', async (user, code, phone) => {
  const { api } = await signIn(newPlatform(), user)
  const reply = await api('auth.center/getUserPhone', { user_id: 10 })
  expect([reply.code, reply.data?.phone]).toEqual([code, phone])
})
