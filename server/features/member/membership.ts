import type { Person } from '../../sessions'
import type { Company } from '../enterprise/enterprise'
import { ago } from '../../records'

/** Memberships in the order of their tabs on the upgrade page. */
const levels = [
  { type: 'goldmedalmember', name: '金牌会员' },
  { type: 'platinumemember', name: '铂金会员' },
  { type: 'exclusivemember', name: '尊享会员' },
  { type: 'diamondmember', name: '钻石会员' },
]
const [gold, platinum, exclusive, diamond] = [0, 1, 2, 3]
/** by the enterprise's `vip_code` */
const ofCompany = [undefined, exclusive, diamond, platinum]
/** from the best */
const forOrders = [diamond, gold, platinum, exclusive]
const forResumes = [diamond, exclusive, platinum, gold]

const freeQuotesPerDay = 10

/** A membership is valid on its last day too. */
export const isOver = (until: string): 0 | 1 => until < ago(0).slice(0, 10) ? 1 : 0

/** Sorts members before others, the dearest level first. */
export const membersFirst = (a: Company, b: Company) => (ofCompany[b.vip_code] ?? gold) - (ofCompany[a.vip_code] ?? gold)

function memberships(person: Person, company?: Company) {
  return [
    { tab: ofCompany[company?.vip_code ?? 0], until: company?.vip_end_datetime ?? '' },
    { tab: person.vip_type === 1 ? gold : undefined, until: person.dq_create_at },
  ].filter((held): held is { tab: number, until: string } => held.tab !== undefined)
}

function current(person: Person, company?: Company, preferred = forOrders) {
  const valid = memberships(person, company).filter(({ until }) => !isOver(until))
  return preferred.find(tab => valid.some(held => held.tab === tab))
}

/** The name of the membership that counts for a user, empty without one. */
export function membershipName(person: Person, company?: Company): string {
  const tab = current(person, company)
  return tab === undefined ? '' : levels[tab].name
}

/** The name of an enterprise's own membership, empty without one. */
export function levelOf({ vip_code, vip_end_datetime }: Company): string {
  const tab = ofCompany[vip_code]
  return tab === undefined || isOver(vip_end_datetime) ? '' : levels[tab].name
}

export const isDiamond = (company?: Company) => !!company && levelOf(company) === levels[diamond].name

/** The membership as the recharge center and the market know it: 1 gold, 2 diamond, 3 exclusive, 5 platinum, 0 none. */
export function membershipCode(person: Person, company?: Company): number {
  const tab = current(person, company, forResumes)
  return tab === undefined ? 0 : [1, 5, 3, 2][tab]
}

/** The terms on which a user takes an order; `showType` "jifen" costs points. */
export function quoteTerms(person: Person, company: Company | undefined, usedToday: number) {
  const tab = current(person, company)
  if (tab === undefined) {
    const [expired] = memberships(person, company)
    return { type: expired ? 'expiredmember' : 'registermember', showType: 'jifen', vippage: expired?.tab ?? gold }
  }
  const { type } = levels[tab]
  if (tab === diamond)
    return { type, showType: 'free', vippage: diamond }
  if (tab === gold) {
    const left = Math.max(0, freeQuotesPerDay - usedToday)
    return { type, showType: left ? 'count' : 'jifen', vippage: diamond, count: usedToday, totalcount: freeQuotesPerDay, lavecount: left }
  }
  return { type, showType: 'jifen', vippage: diamond }
}

/** The terms on which an employer gets a job seeker's contact; `showType` "count" takes one of the free chances. */
export function resumeTerms(person: Person, company: Company | undefined, totalcount: number) {
  const tab = current(person, company, forResumes)
  const type = tab === undefined ? memberships(person, company).length ? 'expiredmember' : 'registermember' : levels[tab].type
  const lavecount = tab === undefined || tab === gold ? 0 : person.jobtotal
  return { type, showType: lavecount ? 'count' : 'jifen', lavecount, totalcount }
}

/** How many reports each membership reads a month without points. */
const freeReports = [3, 5, 8, 20]

/** The terms on which a user opens a report: `model` 2 takes a free one of the month, 3 has had them all, 0 is no member. */
export function reportTerms(person: Person, company: Company | undefined, usedThisMonth: number) {
  const tab = current(person, company)
  if (tab === undefined)
    return { model: 0, text: '支付积分即可阅读本报告，会员每月可免费阅读多篇报告。' }
  const left = freeReports[tab] - usedThisMonth
  return left > 0
    ? { model: 2, text: `您是${levels[tab].name}，本月还可免费阅读${left}篇报告，确定阅读本报告吗？` }
    : { model: 3, text: `您本月的${freeReports[tab]}篇免费报告已读完，升级会员可获取更多。` }
}
