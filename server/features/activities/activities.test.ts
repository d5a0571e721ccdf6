// @vitest-environment node
import { expect, it, vi } from 'vitest'
import { ago } from '../../records'
import { client, newPlatform, signIn } from '../../testing'
import { activities } from './activities'

const platform = newPlatform()
// With no delay the approval that `settle` schedules comes on a timer right after payment, so the
// test below polls for it.
platform.options.answersAfter = 0
const api = client(platform)

const person = { username: '陈立衡', phone: '13800000001', sex: '男', email: 'chen@korvane.example', company: '启衡', position: '总经理', mainproducts: '双面胶' }

/** The forum costs 680; the fair and the course have free tickets. */
const [course, , forum] = (await api('activity/getItem')).data.data
const ticket = { activity_id: forum.id, costname: '标准票', money: 680 }
const cashier = (order: string) => platform.web.request(`http://localhost/local/pay?order=${order}`, { method: 'POST' })

it('finds activities by category and words', async () => {
  const category_id = (await api('activity/category')).data.find(({ name }: { name: string }) => name === '沙龙').id
  const titles = async (filters: object) => (await api('activity/getItem', { ...filters })).data.data.map(({ title }: { title: string }) => title)
  // The second of these ended two weeks ago: a search also finds activities that are over. The
  // word is in their addresses, not their titles.
  expect(await titles({ category_id, keywords: '东莞' })).toEqual(['刀模设计师下午茶', '设备选型沙龙：十二工位还是十六工位'])
})

// Each case changes one thing in a form that would pass. Coupon 3 would bring 680 down to exactly
// 180, so its owner is the reason for refusal, not the sum.
it.each([
  ['a ticket that is sold out', { costname: '早鸟票', money: 480 }],
  ['less money', { money: 1 }],
  ['another user\'s coupon', { coupon_id: 3, money: 180 }],
  ['a form with a gap', { company: ' ' }],
  ['an activity that is over', { activity_id: 15 }],
])('refuses %s', async (_, changed) => {
  const { api } = await signIn(platform, 1)
  expect(await api('auth.activity/baoming', { ...person, ...ticket, ...changed })).toMatchObject({ code: 400 })
})

it('takes the money for a sign-up once and spends the coupon with it', async () => {
  const [user, other] = [await signIn(platform, 1), await signIn(platform, 2)]
  // A refused sign-up has no `data`, so this gives undefined instead of throwing.
  const sign = async (fields: object) => (await user.api('auth.activity/baoming', { ...person, ...ticket, ...fields })).data?.order_no
  const ask = (order_no: string, fee: number, by = user) => by.api('auth.activity/payapp', { order_no, fee })

  const whole = await sign({})
  const { prepayid } = (await ask(whole, 680)).data
  expect(await ask(whole, 1)).toMatchObject({ code: 400 })
  expect(await ask(whole, 680, other)).toMatchObject({ code: 400 })

  // While the cashier is open, no ticket is left, or the activity ends.
  const activity = platform.use(activities).activities.get(forum.id)
  const { until, tickets: [, standard] } = activity
  // The first round sells the ticket out on a day that is still open; the second restores the
  // ticket and moves the last day to yesterday. Thus one cause is tested at a time.
  for (const [status, day] of [[1, until], [0, ago(24).slice(0, 10)]] as const) {
    standard.status = status
    activity.until = day
    expect(await (await cashier(prepayid)).json()).toEqual({ paid: false })
  }
  // The loop leaves the ticket on sale but the activity over, and the sign-ups below need it open.
  activity.until = until

  // Signed up again with a coupon: what was asked for before can't be paid any more.
  const reduced = await sign({ coupon_id: 2, money: 544 })
  // 80% of 680 is 544. The same phone number reuses the sign-up, whose order number ends in the
  // amount, so the old number no longer finds it.
  expect(await (await cashier(prepayid)).json()).toEqual({ paid: false })
  // Another phone number makes a second, unpaid sign-up for the same activity, which the payment
  // below has to clear away.
  await sign({ phone: '13800000009' })
  expect((await user.api('auth.activity/getMyActivity')).data.data.slice(0, 2)).toMatchObject([{ Activity: { id: forum.id } }, { Activity: { id: forum.id } }])
  const { data } = await ask(reduced, 544)
  // One payment is confirmed twice at the same moment; the sign-up must still be settled as one.
  await Promise.all([cashier(data.prepayid), cashier(data.prepayid)])
  for (const phone of ['13800000001', '+86 138 0000 0001'])
    expect(await sign({ phone })).toBeUndefined()
  // Coupon 2 is spent by the paid sign-up, which leaves this user only the first.
  expect((await user.api('auth.activity/getCoupon', { id: forum.id })).data).toMatchObject([{ id: 1 }])

  const [{ id, Activity }] = (await user.api('auth.activity/getMyActivity')).data.data
  expect(Activity.id).toBe(forum.id)
  // The unpaid attempt with the other phone number is gone.
  expect((await user.api('auth.activity/getMyActivity')).data.data[1].Activity.id).not.toBe(forum.id)
  await vi.waitFor(async () => expect((await user.api('auth.activity/getMyActivityDetail', { id })).data).toMatchObject({ ...person, is_pay: 1, status: 1 }))
  expect(await other.api('auth.activity/getMyActivityDetail', { id })).toMatchObject({ code: 403 })
})

it('signs up for a free activity without a payment', async () => {
  const { api } = await signIn(platform, 3)
  const free = { ...person, activity_id: course.id, costname: '现场参会', money: 0 }
  expect(await api('auth.activity/baoming', free)).toMatchObject({ code: 200, data: { order_no: '' } })
  expect(await api('auth.activity/baoming', free)).toMatchObject({ code: 400, msg: '该手机号已报名本活动' })
})
