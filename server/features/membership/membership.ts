import type { Person } from '../../sessions'
import type { Company } from '../enterprise/enterprise'
import { today } from '../../records'

/**
 * The memberships in the order of their tabs on the upgrade page, the dearest last. Enterprises hold theirs by `vip_code`; the
 * recharge center and the market know them by `vip_type`, the upgrade page adds 100 to that. A year brings resumes, each month free reports.
 */
export const [gold, platinum, exclusive, diamond] = [
  { tab: 0, type: 'goldmedalmember', name: '金牌会员', vip_code: 0, vip_type: 1, resumes: 0, reports: 3 },
  { tab: 1, type: 'platinumemember', name: '铂金会员', vip_code: 3, vip_type: 5, resumes: 50, reports: 5 },
  { tab: 2, type: 'exclusivemember', name: '尊享会员', vip_code: 1, vip_type: 3, resumes: 300, reports: 8 },
  { tab: 3, type: 'diamondmember', name: '钻石会员', vip_code: 2, vip_type: 2, resumes: 300, reports: Infinity },
]

const freeQuotesPerDay = 10

/** A membership is valid on its last day too. */
export const isOver = (until: string): 0 | 1 => until < today() ? 1 : 0

/** What an enterprise's `vip_code` stands for; nothing for 0. */
export const levelWith = (code?: number) => [platinum, exclusive, diamond].find(({ vip_code }) => vip_code === code)

/** The membership that an enterprise holds today. Nothing else tells what is shown, sorted or granted by it. */
export const levelOf = (company?: Company) => company && !isOver(company.vip_end_datetime) ? levelWith(company.vip_code) : undefined

/** Whether a user is a gold member today. */
export const isGold = ({ vip_type, dq_create_at }: Person): boolean => vip_type === 1 && !isOver(dq_create_at)

/** The membership that counts for a user: the dearest. */
export const membershipOf = (person: Person, company?: Company) => levelOf(company) ?? (isGold(person) ? gold : undefined)

/** Higher for a dearer level of an enterprise. */
export const rankOf = (company: Company) => levelOf(company)?.tab ?? 0

/** Sorts members before others, the dearest level first. */
export const membersFirst = (a: Company, b: Company) => rankOf(b) - rankOf(a)

/** The terms on which a user takes an order; `showType` "jifen" costs points. */
export function quoteTerms(person: Person, company: Company | undefined, usedToday: number) {
  const level = levelOf(company)
  // Only a diamond membership brings more here than gold.
  const membership = level !== diamond && isGold(person) ? gold : level
  if (!membership) {
    const former = levelWith(company?.vip_code) ?? (person.vip_type === 1 ? gold : undefined)
    return { type: former ? 'expiredmember' : 'registermember', showType: 'jifen', vippage: (former ?? gold).tab }
  }
  const { type } = membership
  const vippage = diamond.tab
  if (membership === diamond)
    return { type, showType: 'free', vippage }
  if (membership === gold) {
    const left = Math.max(0, freeQuotesPerDay - usedToday)
    return { type, showType: left ? 'count' : 'jifen', vippage, count: usedToday, totalcount: freeQuotesPerDay, lavecount: left }
  }
  return { type, showType: 'jifen', vippage }
}

/** The terms on which an employer gets a job seeker's contact; `showType` "count" takes one of the free chances, whatever the membership is now. */
export function resumeTerms(person: Person, company: Company | undefined, totalcount: number) {
  const { jobtotal: lavecount } = person
  return { type: employerType(person, company), showType: lavecount ? 'count' : 'jifen', lavecount, totalcount }
}

function employerType(person: Person, company?: Company): string {
  const level = levelOf(company)
  if (level)
    return level.type
  // Only an enterprise's members come by free chances: who has some left was one.
  if (person.jobtotal)
    return 'expiredmember'
  if (isGold(person))
    return gold.type
  return company?.vip_code ? 'expiredmember' : 'registermember'
}

/** The terms on which a user opens a report: `model` 2 takes a free one of the month, 3 has had them all, 0 is no member. */
export function reportTerms(person: Person, company: Company | undefined, usedThisMonth: number) {
  const membership = membershipOf(person, company)
  if (!membership)
    return { model: 0, text: '支付积分即可阅读本报告，会员每月可免费阅读多篇报告。' }
  const { name, reports } = membership
  const left = reports - usedThisMonth
  return left > 0
    ? { model: 2, text: `您是${name}，${membership === diamond ? '可免费阅读所有' : `本月还可免费阅读${left}篇`}报告，确定阅读本报告吗？` }
    : { model: 3, text: `您本月的${reports}篇免费报告已读完，升级会员可获取更多。` }
}
