/*
 * Checks on a fresh platform that a single report is charged once, that its PDF opens to whoever
 * has paid, and that membership is looked at when ordering.
 */
import { expect, it } from 'vitest'
import { newPlatform, signIn } from '../../testing'
import { people } from '../people/people'

it('a report is paid for once, with the points of whoever has no membership', async () => {
  const platform = newPlatform()
  const { api, token } = await signIn(platform, 3)
  const points = async () => (await api('auth.center/get')).data.user.jifen
  const before = await points()
  // A price with a fraction shows that the points taken are rounded down.
  const { id, price } = (await api('Reports/getlst')).data.data.find((report: any) => report.price % 1)
  const ask = (headers: Record<string, string>) => platform.web.request(`/upload/report/${id}.pdf`, { headers })
  const access = async () => (await api('auth.reports/get', { id })).data.auth

  expect(await access()).toMatchObject({ isread: 0, model: 0 })
  expect((await ask({ 'Api-Token': token })).status).toBe(403)
  expect(await api('auth.reports/setOrder', { id, type: 1 })).toMatchObject({ code: 202 })
  // Two orders at once, of which one may cost points.
  await Promise.all([1, 2].map(() => api('auth.reports/setOrder', { id, type: 2 })))
  expect(await points()).toBe(before - Math.floor(price))
  expect(await access()).toMatchObject({ isread: 1 })
  // A PDF begins with %PDF, and the range counts from 0, so bytes 1 to 3 are these letters.
  expect(await (await ask({ 'Api-Token': token, 'Range': 'bytes=1-3' })).text()).toBe('PDF')
  expect((await ask({})).status).toBe(403)
  expect((await api('auth.reports/getOrder')).data.data).toMatchObject([{ code: id }])
})

it('who has become a member since being asked for points reads free', async () => {
  const platform = newPlatform()
  const { api } = await signIn(platform, 3)
  const user = platform.use(people).get(3)
  const before = user.jifen
  Object.assign(user, { vip_type: 1, dq_create_at: '2999-01-01' })
  // type 2 agrees to pay points, yet none may be taken.
  expect(await api('auth.reports/setOrder', { id: 1, type: 2 })).toMatchObject({ code: 200 })
  expect(user.jifen).toBe(before)
})
