import type { Person } from '../../sessions'
import type { Company } from '../enterprise/enterprise'
import { today } from '../../records'

/** Memberships in the order of their tabs on the upgrade page. */
const levels = [
  { type: 'goldmedalmember', name: '金牌会员' },
  { type: 'platinumemember', name: '铂金会员' },
  { type: 'exclusivemember', name: '尊享会员' },
  { type: 'diamondmember', name: '钻石会员' },
]
const [gold, platinum, exclusive, diamond] = [0, 1, 2, 3]
/** what each `vip_code` of an enterprise stands for, as a place in `levels` */
const ofCompany = [undefined, exclusive, diamond, platinum]
/** from the best */
const byPrice = [diamond, exclusive, platinum, gold]
const forOrders = [diamond, gold, platinum, exclusive]

const freeQuotesPerDay = 10

/** A membership is valid on its last day too. */
export const isOver = (until: string): 0 | 1 => until < today() ? 1 : 0

/** The level that an enterprise holds today, as its `vip_code`; 0 for none. Nothing else tells what is shown, sorted or granted by it. */
export const levelOf = (company?: Company): number => company && !isOver(company.vip_end_datetime) ? company.vip_code : 0

/** Whether a user is a gold member today. */
export const isGold = ({ vip_type, dq_create_at }: Person): boolean => vip_type === 1 && !isOver(dq_create_at)

/** Above 0 when the first enterprise level is dearer than the second. */
export const compareLevels = (a: number, b: number) => (ofCompany[a] ?? gold) - (ofCompany[b] ?? gold)

/** Sorts members before others, the dearest level first. */
export const membersFirst = (a: Company, b: Company) => compareLevels(levelOf(b), levelOf(a))

const nameOf = (tab?: number) => tab === undefined ? '' : levels[tab].name

/** The name of an enterprise's own membership, empty without one. */
export const levelName = (company?: Company) => nameOf(ofCompany[levelOf(company)])

export const isDiamond = (company?: Company) => ofCompany[levelOf(company)] === diamond

function current(person: Person, company?: Company, preferred = byPrice) {
  const held = [ofCompany[levelOf(company)], isGold(person) ? gold : undefined]
  return preferred.find(tab => held.includes(tab))
}

/** What a user without a membership had before. */
const former = (person: Person, company?: Company) => ofCompany[company?.vip_code ?? 0] ?? (person.vip_type === 1 ? gold : undefined)

/** The name of the membership that counts for a user, empty without one. */
export const membershipName = (person: Person, company?: Company) => nameOf(current(person, company))

/** The membership as the recharge center and the market know it: 1 gold, 2 diamond, 3 exclusive, 5 platinum, 0 none. */
export function membershipCode(person: Person, company?: Company): number {
  const tab = current(person, company)
  return tab === undefined ? 0 : [1, 5, 3, 2][tab]
}

/** The terms on which a user takes an order; `showType` "jifen" costs points. */
export function quoteTerms(person: Person, company: Company | undefined, usedToday: number) {
  const tab = current(person, company, forOrders)
  if (tab === undefined) {
    const before = former(person, company)
    return { type: before === undefined ? 'registermember' : 'expiredmember', showType: 'jifen', vippage: before ?? gold }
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

/** The terms on which an employer gets a job seeker's contact; `showType` "count" takes one of the free chances, whatever the membership is now. */
export function resumeTerms(person: Person, company: Company | undefined, totalcount: number) {
  const { jobtotal: lavecount } = person
  return { type: employerType(person, company), showType: lavecount ? 'count' : 'jifen', lavecount, totalcount }
}

function employerType(person: Person, company?: Company): string {
  const tab = ofCompany[levelOf(company)]
  if (tab !== undefined)
    return levels[tab].type
  // Only an enterprise's members come by free chances: who has some left was one.
  if (person.jobtotal)
    return 'expiredmember'
  if (isGold(person))
    return levels[gold].type
  return company?.vip_code ? 'expiredmember' : 'registermember'
}

/** How many reports each membership reads a month without points; the best one all. */
const freeReports = [3, 5, 8, Infinity]

/** The terms on which a user opens a report: `model` 2 takes a free one of the month, 3 has had them all, 0 is no member. */
export function reportTerms(person: Person, company: Company | undefined, usedThisMonth: number) {
  const tab = current(person, company)
  if (tab === undefined)
    return { model: 0, text: '支付积分即可阅读本报告，会员每月可免费阅读多篇报告。' }
  const left = freeReports[tab] - usedThisMonth
  return left > 0
    ? { model: 2, text: `您是${levels[tab].name}，${tab === diamond ? '可免费阅读所有' : `本月还可免费阅读${left}篇`}报告，确定阅读本报告吗？` }
    : { model: 3, text: `您本月的${freeReports[tab]}篇免费报告已读完，升级会员可获取更多。` }
}
