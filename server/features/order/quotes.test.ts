// @vitest-environment node
import type { Platform } from '../../platform'
import { beforeEach, expect, it } from 'vitest'
import { newPlatform, signIn } from '../../testing'
import { people } from '../people/people'

let platform: Platform
let buyer: Awaited<ReturnType<typeof signIn>>
let supplier: typeof buyer
/**
 * Id of the order that each test quotes on; quotes refer to it as `code`.
 */
let code: number

const order = { order_cate_id: 1, title: '泡棉', xingshi: '实单采购', number: '5万片', content: '单面背胶', s_province: '广东省', s_city: '东莞市', lx_company: '衡栎', lx_xingming: '陈立衡', lx_phone: '13800000001', lx_company_show: 1 }

beforeEach(async () => {
  // A new platform each time keeps the points and quotes of one test out of the next.
  platform = newPlatform()
  ;[buyer, supplier] = [await signIn(platform, 1), await signIn(platform, 3)]
  await buyer.api('auth.order/set', order)
  // Relies on the buyer's list starting with the order just published.
  code = (await buyer.api('auth.order/getOrder')).data.data[0].id
})

// Each row gives the supplier's state, the `type` the app sends, the expected reply and the points
// left. A quote costs 10 points: 10 leave 0, while 9 are too few unless a membership still runs.
// The last row goes through the English controller and still has to pay, since the terms follow
// the order's edition.
it.each([
  [{ jifen: 10 }, 'jifen', { code: 200, data: { lx_phone: '13800000001' } }, 0],
  [{ jifen: 9 }, 'jifen', { code: 400 }, 9],
  [{ jifen: 9, vip_type: 1, dq_create_at: '2099-01-01' }, 'jifen', { code: 200 }, 9],
  // Told that it's free, nobody pays: the last free one has gone to another phone, or the membership has ended.
  [{ jifen: 10, vip_type: 1, dq_create_at: '2020-01-01' }, 'count', { code: 400 }, 10],
  // Only orders of the international edition are free.
  [{ jifen: 9 }, 'jifen', { code: 400 }, 9, 'auth.Enorder'],
])('charges a quote by points and membership, as agreed: %o, %s', async (state, type, reply, left, controller = 'auth.order') => {
  const user = platform.use(people).get(supplier.id)
  Object.assign(user, state)
  expect(await supplier.api(`${controller}/addOrder`, { code, type })).toMatchObject(reply)
  expect(user.jifen).toBe(left)
  // A second one corrects the first, and neither costs nor counts again.
  await supplier.api('auth.order/addOrder', { code, content: '含税' })
  // In the refused rows this call is a first quote without a `type`, so even the 10 points of the
  // fourth row stay unspent.
  expect(user.jifen).toBe(left)
  expect((await buyer.api('auth.order/getByOrderLst', { code })).data).toMatchObject(reply.code === 200 ? [{ content: '含税' }] : [])
})

it('refuses the others when an order is completed with one supplier', async () => {
  for (const { api } of [supplier, await signIn(platform, 2)])
    await api('auth.order/addOrder', { code, type: 'jifen' })
  const [{ id }] = (await buyer.api('auth.order/getByOrderLst', { code })).data
  expect((await buyer.api('auth.order/resumes', { code, ids: id })).code).toBe(200)
  // The first quote was chosen, and completing the order turned the second, still pending, into a
  // refusal.
  expect((await buyer.api('auth.order/getByOrderLst', { code })).data.map(({ status }: { status: number }) => status)).toEqual([1, 2])
})

it('takes another\'s phone neither from the buyer nor from a supplier', async () => {
  const phone = '13800000002'
  expect(await buyer.api('auth.order/set', { ...order, lx_phone: phone })).toMatchObject({ code: 400 })
  expect(await supplier.api('auth.order/addOrder', { code, phone })).toMatchObject({ code: 400 })
  // The international edition proves no numbers.
  expect(await buyer.api('auth.Enorder/set', { ...order, id: code, order_cate_id: 21, lx_phone: phone })).toMatchObject({ code: 404 })
})

it('lets only the buyer decide, once for each quote', async () => {
  await supplier.api('auth.order/addOrder', { code, type: 'jifen' })
  const [{ id }] = (await buyer.api('auth.order/getByOrderLstToUntreated', { code })).data
  expect(await supplier.api('auth.order/resume', { code, id })).toMatchObject({ code: 403 })
  expect(await buyer.api('auth.order/forbid', { code, id, status_reason: '价格过高' })).toMatchObject({ code: 200 })
  // The quote is no longer pending after `forbid`, so it can't be chosen any more.
  expect(await buyer.api('auth.order/resume', { code, id })).toMatchObject({ code: 400 })
  expect(await buyer.api('auth.order/getByOrderLstToUntreated', { code })).toMatchObject({ code: 202 })
  expect((await supplier.api('auth.order/getOrderlstByMe', { status: 2 })).data.data[0].res[0]).toMatchObject({ status_reason: '价格过高', order: { id: code } })
})
