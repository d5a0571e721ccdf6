// @vitest-environment node
import type { Platform } from '../../platform'
import type { Company } from '../enterprise/enterprise'
import { beforeEach, describe, expect, it } from 'vitest'
import { payments } from '../../payments'
import { newPlatform, signIn } from '../../testing'
import { employees } from '../enterprise/employees'
import { enterprise } from '../enterprise/enterprise'
import { people } from '../people/people'

/**
 * Both are replaced by `signedIn`, and `buy` reads `user` only when it is called, so a test can
 * change accounts halfway and go on buying.
 */
let platform: Platform
let user: Awaited<ReturnType<typeof signIn>>

/** Asks for a payment and pays it. */
async function buy(path: string, fee: number) {
  // A number means that the request itself was refused. A boolean comes from `settle` and tells
  // whether the money took effect, so `false` is a bill that was issued but no longer held when
  // paid.
  const { code, data } = await user.api(`auth.chongzhi/${path}`, { fee })
  return code === 200 ? platform.use(payments).settle(data.prepayid) : code
}

/**
 * A new platform comes with the user, so balances, bills and memberships from before are gone.
 * Calling it twice in one test starts over.
 */
async function signedIn(id: number) {
  platform = newPlatform()
  user = await signIn(platform, id)
}

it('sells points: a small sum once, from 300 yuan on after that', async () => {
  await signedIn(3)
  // Asked for while the user has never recharged, when 100 is still enough, and left unpaid until
  // the table below has run.
  const { data: other } = await user.api('auth.chongzhi/payappTochongzhi', { fee: 100 })
  const points = async () => (await user.api('auth.center/getMyJifen')).data.jifen
  const before = await points()
  // The order matters: 100 passes once, and the entry it books lifts the least sum to 300, so the
  // same 100 and then 299 are refused. 100.5 fails for not being a whole number.
  const sums = [[99, 400], [100.5, 400], [100, true], [100, 400], [299, 400], [300, true]]
  for (const [fee, result] of sums as [number, number | boolean][])
    expect(await buy('payappTochongzhi', fee)).toBe(result)
  // A cashier that another phone had open all the time.
  expect(platform.use(payments).settle(other.prepayid)).toBe(false)
  // 100 and 300 yuan came through at one point each; the late bill added nothing.
  expect(await points()).toBe(before + 400)
})

it('sells resumes to members of an enterprise, who keep them when the membership ends', async () => {
  await signedIn(1)
  const resumes = async () => (await user.api('auth.center/get')).data.user.jobtotal
  const before = await resumes()
  // 1500 is none of the packs of 1000, 2000 and 3000; 2000 yuan bring 2000 / 10 = 200 resumes.
  expect(await buy('payappToJobs', 1500)).toBe(400)
  expect(await buy('payappToJobs', 2000)).toBe(true)
  expect(await resumes()).toBe(before + 200)

  // Only the end date changes. The chances lie in the user's own `jobtotal`, so the terms still
  // say "count", and opening one resume takes the balance from 200 more to 199 more than before.
  platform.use(enterprise).companies.get(1).vip_end_datetime = '2020-01-01'
  const code = (await user.api('jobs/getItem')).data.data[0].id
  const { data: { showType, lavecount } } = await user.api('auth.jobs/hasBuyJobs', { code })
  expect([showType, lavecount]).toEqual(['count', before + 200])
  expect((await user.api('auth.jobs/buyJianli', { code, showType })).code).toBe(200)
  expect(await resumes()).toBe(before + 199)

  await signedIn(3)
  expect(await resumes()).toBe(0)
  // The pack exists this time; what is lacking is an enterprise level that holds.
  expect(await buy('payappToJobs', 1000)).toBe(400)
})

it('a gold membership counts at once where orders are taken', async () => {
  await signedIn(3)
  const terms = async () => (await user.api('auth.order/hasBuyOrder', { code: 1 })).data
  expect(await terms()).toMatchObject({ showType: 'jifen' })
  expect(await buy('payappToshengjihy', 365)).toBe(true)
  // None of the ten free quotes of the day is used yet, hence 10 left.
  expect(await terms()).toMatchObject({ type: 'goldmedalmember', showType: 'count', lavecount: 10 })
  expect((await user.api('auth.center/vipstate')).data.user).toMatchObject({ vip_type: 1, isGuoqi: 0 })
  // The second purchase is refused by the request already, with a code and not with `false`,
  // because `isGold` now holds.
  expect(await buy('payappToshengjihy', 365)).toBe(400)
})

it('of two memberships each counts where it brings more, that of the enterprise for who may use it', async () => {
  await signedIn(2)
  // The user gets gold and the enterprise the exclusive level, both far from ending, so that only
  // the rules of precedence decide below.
  Object.assign(platform.use(people).get(2), { vip_type: 1, dq_create_at: '2099-01-01' })
  Object.assign(platform.use(enterprise).companies.get(2), { vip_code: 1, vip_end_datetime: '2099-01-01' })
  // Neither this order nor this resume is known to the user.
  const code = 4
  // The report text starts with two characters before the name of the membership, so characters 2
  // to 5 are that name.
  const counting = async () => [
    (await user.api('auth.order/hasBuyOrder', { code })).data.type,
    (await user.api('auth.jobs/hasBuyJobs', { code })).data.type,
    (await user.api('auth.reports/get', { id: 1 })).data.auth.text.slice(2, 6),
  ]
  // For orders gold wins over any level but diamond, as it brings free quotes. For resumes and
  // reports the level of the enterprise comes first.
  expect(await counting()).toEqual(['goldmedalmember', 'exclusivemember', '尊享会员'])
  // Without this power the enterprise's level no longer counts for the user: resumes answer
  // "nopermission" and reports fall back to gold, while orders stay as they were.
  platform.use(employees).employmentOf(platform.use(people).get(2))!.hasvippower = 0
  expect(await counting()).toEqual(['goldmedalmember', 'nopermission', '金牌会员'])
})

it('an enterprise membership brings free resumes, needs a certified enterprise, and lowers no better one', async () => {
  await signedIn(2)
  const state = async () => [(await user.api('auth.center/vipstate')).code, (await user.api('auth.center/get')).data.user.jobtotal]
  // A level that still holds would make the purchase fail, so it has to end first.
  platform.use(enterprise).companies.get(2).vip_end_datetime = '2020-01-01'
  const [, resumes] = await state()
  expect(await buy('payappToshengjihy', 688)).toBe(true)
  // 105 is 100 plus the platinum `vip_type` 5, and 50 is what a platinum year adds to the resumes.
  expect(await state()).toEqual([105, resumes + 50])

  await signedIn(3)
  expect(await buy('payappToshengjihy', 688)).toBe(202)
  await signedIn(1)
  expect(await buy('payappToshengjihy', 688)).toBe(400)
  // The diamond level is untouched by the refused purchase: 102 is 100 plus its `vip_type` 2.
  expect(await user.api('auth.center/vipstate')).toMatchObject({ code: 102, data: { company: { vip_code: 2, isGuoqi: 0 } } })
})

describe('the year of an enterprise', () => {
  const ended = { vip_code: 3, vip_end_datetime: '2020-01-01' }
  const diamond = { vip_code: 2, vip_end_datetime: '2099-01-01' }
  // Gives the bill without paying it, or undefined when the request is refused. The default `user`
  // is looked up at the call, after `beforeEach` has set it.
  const ask = async ({ api } = user) => (await api('auth.chongzhi/payappToshengjihy', { fee: 688 })).data?.prepayid
  let settle: (bill: string) => boolean
  let company: Company
  let colleague: typeof user

  // `signedIn` has to come first, since all the rest is taken from the platform it creates.
  // `Object.assign` returns the stored company itself, so `company` shows later changes and can be
  // used to make them.
  beforeEach(async () => {
    await signedIn(2)
    settle = platform.use(payments).settle
    company = Object.assign(platform.use(enterprise).companies.get(2), ended)
    colleague = await signIn(platform, 9)
  })

  it('is paid once, whoever asks', async () => {
    const [own, other] = [await ask(), await ask(colleague)]
    // Both bills were issued while the membership was over. The colleague's payment starts a new
    // year, and from then on the check refuses the user's own bill.
    expect([settle(other), settle(own)]).toEqual([true, false])
    // The 50 resumes go to the person who paid, not to the one who asked first.
    expect((await colleague.api('auth.center/get')).data.user.jobtotal).toBe(50)
  })

  it('never lowers what holds by then, paid late or by transfer', async () => {
    const bill = await ask()
    // The level rises between asking and paying, so the bill fails at `settle` although it was
    // fine when issued.
    Object.assign(company, diamond)
    expect(settle(bill)).toBe(false)
    await user.api('auth.center/openmember', { username: '林昱晴', phone: '1', company: '昱冲' })
    // The staff's way runs no payment check; there `raise` itself holds the line, as exclusive has
    // tab 2 and diamond tab 3.
    await platform.web.request('http://localhost/local/members', { method: 'POST', body: new URLSearchParams({ id: '1', vip_code: '1' }) })
    expect(company).toMatchObject(diamond)
  })

  it('isn\'t sold to who may not use it, and not taken from who has left', async () => {
    const bill = await ask(colleague)
    platform.use(employees).employmentOf(platform.use(people).get(colleague.id))!.hasvippower = 0
    // Losing the power stops a new request and also a bill issued before.
    expect([await ask(colleague), settle(bill)]).toEqual([undefined, false])
    const own = await ask()
    await user.api('auth.company/quit', { adminid: colleague.id })
    // The unchanged end date proves that the enterprise gained nothing from the refused payment.
    expect([settle(own), company.vip_end_datetime]).toEqual([false, ended.vip_end_datetime])
  })

  it('is sold again for the next enterprise', async () => {
    expect(settle(await ask())).toBe(true)
    await user.api('auth.company/quit', { adminid: colleague.id })
    const { add } = platform.use(employees)
    // Both enterprises have the same end date and the same buyer, so only the enterprise's id sets
    // the two order numbers apart.
    const next = Object.assign(platform.use(enterprise).companies.get(3), ended)
    add({ uuid: user.id, edition: 'zh', cid: next.id, username: '林昱晴', phone: '1', department: '采购部', position: '采购', status: 1 })
    expect(settle(await ask())).toBe(true)
  })
})

it('shows, sorts and frames nobody by a membership that has ended', async () => {
  await signedIn(2)
  const company = platform.use(enterprise).companies.get(2)
  Object.assign(platform.use(people).get(2), { vip_type: 1, dq_create_at: '2020-01-01' })
  const shown = async () => {
    const { data: { companys, member_type } } = await user.api('center/get', { id: 2 })
    // Searching by the company's own name gives a total of 1 while it is listed among the members
    // and 0 when it isn't.
    const listed = (await user.api('Company/getVipCompany', { keywords: company.name })).data.total
    return [companys.vip_code, member_type, listed, (await user.api('Company/getDetail', { id: 2 })).data.vip_code]
  }
  expect(await shown()).toEqual([3, 1, 1, 3])
  // The stored `vip_code` stays 3; the zeros below come from the date alone. The second figure is
  // 1 both times.
  company.vip_end_datetime = '2020-01-01'
  expect(await shown()).toEqual([0, 1, 0, 0])
})
