// @vitest-environment node
import type { Platform } from '../../platform'
import { expect, it } from 'vitest'
import { payments } from '../../payments'
import { newPlatform, signIn } from '../../testing'
import { enterprise } from '../enterprise/enterprise'
import { people } from '../people/people'

/**
 * Both variables are replaced by signedIn, and the helper below reads them at the time of the
 * call, so each test has to sign in before it buys.
 */
let platform: Platform
let user: Awaited<ReturnType<typeof signIn>>

/** Asks for a payment and pays it. */
async function buy(path: string, fee: number) {
  const { code, data } = await user.api(`auth.chongzhi/${path}`, { fee })
  // The result is mixed on purpose: the reply's code when the payment is refused, otherwise what
  // settling returns, which is true on success.
  return code === 200 ? platform.use(payments).settle(data.prepayid) : code
}

async function signedIn(id: number) {
  // Each call builds a new platform, so signing in a second time within a test drops earlier
  // purchases and changes.
  platform = newPlatform()
  user = await signIn(platform, id)
}

it('sells points: a small sum once, from 300 yuan on after that', async () => {
  await signedIn(3)
  const points = async () => (await user.api('auth.center/getMyJifen')).data.jifen
  const before = await points()
  // The order matters. 99 is too little and 100.5 isn't whole. The first 100 passes, which uses up
  // the small purchase, so the same sum and 299 then fail while 300 passes.
  const sums = [[99, 400], [100.5, 400], [100, true], [100, 400], [299, 400], [300, true]]
  for (const [fee, result] of sums as [number, number | boolean][])
    expect(await buy('payappTochongzhi', fee)).toBe(result)
  // The two paid sums, 100 and 300, add up to the 400 points gained; refused sums must add
  // nothing.
  expect(await points()).toBe(before + 400)
})

it('sells resumes to members of an enterprise', async () => {
  await signedIn(1)
  const resumes = async () => (await user.api('auth.center/get')).data.user.jobtotal
  const before = await resumes()
  // A refused sum comes first, so the gain of 200 below can stem from the 2000 alone.
  expect(await buy('payappToJobs', 1500)).toBe(400)
  expect(await buy('payappToJobs', 2000)).toBe(true)
  expect(await resumes()).toBe(before + 200)
  await signedIn(3)
  expect(await buy('payappToJobs', 1000)).toBe(400)
})

it('a gold membership counts at once where orders are taken', async () => {
  await signedIn(3)
  const terms = async () => (await user.api('auth.order/hasBuyOrder', { code: 1 })).data
  // Read before and after the purchase: the terms change from points to a daily count, with 10
  // left because no order has been taken today.
  expect(await terms()).toMatchObject({ showType: 'jifen' })
  expect(await buy('payappToshengjihy', 365)).toBe(true)
  expect(await terms()).toMatchObject({ type: 'goldmedalmember', showType: 'count', lavecount: 10 })
  expect((await user.api('auth.center/vipstate')).data.user).toMatchObject({ vip_type: 1, isGuoqi: 0 })
  // Buying the same level again is refused while it is still valid.
  expect(await buy('payappToshengjihy', 365)).toBe(400)
})

it('an enterprise membership brings free resumes, needs a certified enterprise, and lowers no better one', async () => {
  await signedIn(2)
  const state = async () => [(await user.api('auth.center/vipstate')).code, (await user.api('auth.center/get')).data.user.jobtotal]
  // Ends the company's membership by hand, so that the purchase starts from an expired one.
  platform.use(enterprise).companies.get(2).vip_end_datetime = '2020-01-01'
  const [, resumes] = await state()
  expect(await buy('payappToshengjihy', 688)).toBe(true)
  expect(await state()).toEqual([105, resumes + 50])

  // The money has come, though the buyer has left the enterprise meanwhile.
  const company = Object.assign(platform.use(enterprise).companies.get(2), { vip_code: 0 })
  // The payment is requested while the user still belongs to the company and settled after cid is
  // cleared. The upgrade must therefore reach the company known at the time of the request.
  // Clearing vip_code beforehand makes the change to 3 visible.
  const { data } = await user.api('auth.chongzhi/payappToshengjihy', { fee: 688 })
  platform.use(people).get(2).cid = 0
  platform.use(payments).settle(data.prepayid)
  expect(company.vip_code).toBe(3)

  await signedIn(3)
  expect(await buy('payappToshengjihy', 688)).toBe(202)
  // This company holds code 2, the diamond level, so the cheaper purchase is refused and the code
  // must still be 2 afterwards.
  await signedIn(1)
  expect(await buy('payappToshengjihy', 688)).toBe(400)
  expect(await user.api('auth.center/vipstate')).toMatchObject({ code: 102, data: { company: { vip_code: 2, isGuoqi: 0 } } })
})
