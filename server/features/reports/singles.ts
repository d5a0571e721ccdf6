/*
 * Sells single reports and keeps who has opened which. An opening ties a user to a report, and
 * mayRead looks for it both here and when documents serves the PDF. setOrder checks for an
 * opening, then for a free turn, then charges points, and open records the result. Reports and
 * some openings are seeded at start.
 */
import type { Call, Platform } from '../../platform'
import type { Stored } from '../../records'
import type { Person } from '../../sessions'
import { picture } from '../../pictures'
import { ago, contains, matches, now, page, pick, Records } from '../../records'
import { no, ok } from '../../replies'
import { employees } from '../enterprise/employees'
import { reportTerms } from '../membership/membership'
import { points } from '../membership/points'
import { people } from '../people/people'
import { chen, lin, su } from '../people/seeds'
import { directory, report as study } from './content'
import { documents } from './documents'
import { marks, singleSeeds } from './seeds'

export interface Report extends Stored {
  /**
   * Counts from 1: its index in marks, plus one.
   */
  mark: number
  title: string
  desc: string
  photo_pic: string
  /** in points */
  price: number
  /** readers that it began with, and those who have opened it here */
  start_read: number
  true_read: number
}

interface Opening extends Stored {
  /** the report */
  code: number
  /** it took one of the month's free ones */
  free: boolean
}

/** Single reports: each is opened once, for points or with a membership, and can be read from then on. */
export function singles({ api, use }: Platform) {
  const { get } = use(people)
  const { charge } = use(points)
  const { sponsorOf } = use(employees)
  const reports = new Records<Report>()
  const openings = new Records<Opening>()

  const markOf = ({ mark }: Report) => ({ name: marks[mark - 1][0], color: marks[mark - 1][1] })
  const row = (report: Report) => ({
    ...pick(report, 'id', 'photo_pic', 'title', 'desc', 'price', 'create_at'),
    ...markOf(report),
    read: report.start_read + report.true_read,
  })

  function search({ fields }: Call) {
    return reports.all.filter(report => matches(report, fields, ['mark']) && contains(fields.keywords, report.title, report.desc, markOf(report).name))
  }

  const mayRead = (user: Person, report: Report) => openings.of(user).some(({ code }) => code === report.id)

  function terms(user: Person) {
    // Year and month, the first seven characters of the time; openings that were paid for don't
    // use up the month's free ones.
    const month = now().slice(0, 7)
    return reportTerms(user, sponsorOf(user), openings.of(user).filter(({ free, create_at }) => free && create_at.startsWith(month)).length)
  }

  function open(user: Person, report: Report, free: boolean, create_at = now()) {
    openings.add({ uuid: user.id, edition: 'zh', code: report.id, free, create_at })
    // Counts openings, not visits: setOrder returns before this when the user already has the
    // report.
    report.true_read++
  }

  use(documents)('report', (id, user) => {
    // find gives nothing for an unknown id, and documents then answers 403 as for an unpaid
    // report.
    const report = reports.find(id)
    return report && mayRead(user, report)
      ? { title: report.title, blocks: () => report.title.includes('名录') ? directory(report.title, report.desc, 12_985) : study(report.title, report.desc, report.id) }
      : undefined
  })

  api('Reports', {
    getmark: () => ok(marks.map(([name], index) => ({ id: index + 1, name }))),
    getlst: call => ok(page(search(call), call.fields, row)),
  })

  api('auth.reports', {
    get({ user, fields }) {
      const report = reports.get(fields.id)
      return ok({
        auth: mayRead(user, report) ? { isread: 1, text: '', model: 0 } : { isread: 0, ...terms(user) },
        reports: { ...pick(report, 'id', 'title', 'photo_pic', 'price'), local_url: `/upload/report/${report.id}.pdf` },
      })
    },

    /** Nobody pays twice for the same report. */
    setOrder({ user, fields }) {
      // There is no await from here to open, so a second order sent at the same moment already
      // finds the opening. One put in between could let both pay.
      const report = reports.get(fields.id)
      if (mayRead(user, report))
        return ok('', '您可以阅读该报告')
      // Whoever was asked for points and has become a member since reads it free.
      const free = terms(user).model === 2
      // A price of 12.5 costs 12 points.
      const price = Math.floor(report.price)
      // type 2 is the user's consent to pay points.
      if (!free && fields.type !== '2')
        return no(202, '您没有免费阅读次数')
      // Charged after the checks and before open, so that an order that fails leaves no opening.
      if (!free && !charge(user, price, '阅读行业报告'))
        return no(202, '您的积分不足，请先充值或升级会员')
      open(user, report, free)
      return ok('', free ? '已为您打开报告' : `已支付${price}积分`)
    },

    getOrder: ({ user, fields }) => ok(page(openings.of(user), fields, ({ id, code, create_at }) => {
      // In the reply id is the opening's and code the report's.
      const report = reports.get(code)
      const { name: markname, color } = markOf(report)
      return { id, code, create_at, order: { ...pick(report, 'photo_pic', 'title', 'start_read', 'true_read'), markname, color } }
    })),
  })

  // An index of 7 gives 145 readers to begin with, 86 + 959 % 900, and each report is dated 13
  // days before the one ahead of it in the seeds.
  for (const [index, [mark, title, price, desc]] of singleSeeds.entries()) {
    reports.add({
      uuid: su,
      edition: 'zh',
      mark: mark + 1,
      title,
      desc,
      price,
      photo_pic: picture('report', mark),
      start_read: 86 + index * 137 % 900,
      true_read: 0,
      create_at: ago(30 + index * 24 * 13),
    })
  }

  for (const [index, report] of reports.all.entries()) {
    // false marks these openings as paid, so they take none of the month's free ones.
    if (index % 2)
      open(get(chen), report, false, ago(20 + index * 24 * 14))
    if (index % 9 === 4)
      open(get(lin), report, false, ago(50 + index * 24 * 15))
  }

  return { row, search }
}
