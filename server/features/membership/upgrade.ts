/*
 * Shows which memberships a user and the enterprise hold, and grants new ones by payment or by the
 * staff after a transfer. Gold is written to the person, the other levels to the company through
 * `raise`, which both ways share. Payments carry a `check` against the state at that time, while
 * the staff's form relies on `raise` alone to keep a dearer level. Buyers and requests are held in
 * memory for the life of the platform.
 */
import type { Platform } from '../../platform'
import type { Stored } from '../../records'
import type { Person } from '../../sessions'
import type { Company } from '../enterprise/enterprise'
import { staffPage } from '../../localPages'
import { payments } from '../../payments'
import { pick, Records, today } from '../../records'
import { isFilled, needComplete, no, ok, texts } from '../../replies'
import { employees } from '../enterprise/employees'
import { enterprise } from '../enterprise/enterprise'
import { people } from '../people/people'
import { gold, isGold, isOver, levelOf, levelWith, platinum, rankOf } from './membership'
import { points, recharged } from './points'

/** Asks the staff for a membership that was paid by transfer. */
type Request = Stored & Pick<Person, 'username' | 'phone' | 'company'>

/** A year more than what is left. */
function yearOn(until: string) {
  // Time left is kept, while a membership that is over starts again from today.
  const end = new Date(isOver(until) ? today() : until)
  // A plain date is parsed as UTC midnight, so the UTC methods keep the day the same in any time
  // zone. From 2028-02-29 the year leads to 2029-03-01.
  end.setUTCFullYear(end.getUTCFullYear() + 1)
  return end.toISOString().slice(0, 10)
}

/** Memberships: what a user and the enterprise hold, and how they come by it. */
export function upgrade({ api, use, web }: Platform) {
  const { request } = use(payments)
  const { get, personal } = use(people)
  const { companyOf, certified } = use(enterprise)
  const { sponsorOf } = use(employees)
  const { countOf } = use(points)
  const requests = personal(new Records<Request>())
  /** who has bought a membership, once for each */
  const buyers: Person[] = []

  /** A dearer level that holds stays as it is. */
  function raise(company: Company, user: Person, { tab, vip_code, resumes }: typeof platinum) {
    // An equal level passes and is prolonged. One that has ended ranks 0 and blocks nothing.
    if (rankOf(company) > tab)
      return
    // Only the same level carries its remaining time over; a change of level starts its year
    // today.
    const until = company.vip_code === vip_code ? company.vip_end_datetime : ''
    Object.assign(company, { vip_code, vip_end_datetime: yearOn(until) })
    user.jobtotal += resumes
    buyers.push(user)
  }

  api('auth.center', {
    vipstate({ user }) {
      const company = companyOf(user)
      const level = levelOf(company)
      const { vip_code, vip_end_datetime } = company ?? { vip_code: 0, vip_end_datetime: '' }
      return {
        code: level ? 100 + level.vip_type : 200,
        msg: texts.done,
        data: {
          user: { ...pick(user, 'face', 'username', 'vip_type', 'dq_create_at'), isGuoqi: isOver(user.dq_create_at) },
          company: { vip_code, vip_end_datetime, isGuoqi: isOver(vip_end_datetime) },
          dq_create_at: user.dq_create_at,
          vip_end_datetime,
          chongzhitotal: countOf(user, recharged),
          viptotal: buyers.filter(buyer => buyer === user).length,
        },
      }
    },

    openmember({ user, fields, edition }) {
      const contact = pick(fields, 'username', 'phone', 'company')
      needComplete(isFilled(contact))
      requests.add({ ...contact, uuid: user.id, edition })
      return ok('', '提交成功，我们会尽快与您联系')
    },
  })

  api('auth.chongzhi', {
    // The fee picks the membership and is compared as text, so only exactly "365" or "688" is
    // accepted.
    payappToshengjihy({ user, fields }) {
      if (fields.fee === '365') {
        return request({
          payer: user,
          title: gold.name,
          amount: 365_00,
          order_no: `JP${user.id}-${user.dq_create_at}`,
          check() {
            if (isGold(user))
              throw no(400, '您已是金牌会员')
          },
          paid() {
            Object.assign(user, { vip_type: 1, dq_create_at: yearOn(user.dq_create_at) })
            buyers.push(user)
          },
        })
      }
      if (fields.fee !== '688')
        return no(400, '请选择会员')
      // The company is fixed here for the whole bill; `check` and `paid` use this one even if the
      // user has since moved.
      const company = certified(user)
      return request({
        payer: user,
        title: platinum.name,
        amount: 688_00,
        order_no: `BJ${user.id}-${company.id}-${company.vip_end_datetime}`,
        // The first condition stops a payer who has left the enterprise or may not use its
        // membership, the second a year that a colleague has paid in the meantime.
        check() {
          if (sponsorOf(user) !== company)
            throw no(400, '您所在的企业管理员未授权您使用会员权益')
          const level = levelOf(company)
          if (level)
            throw no(400, `您的企业已是${level.name}`)
        },
        paid: () => raise(company, user, platinum),
      })
    },
  })

  web.get('/local/members', c => c.html(staffPage(requests.all.map((asked) => {
    const company = companyOf(get(asked.uuid))
    return { ...pick(asked, 'id', 'username', 'phone', 'company'), level: levelOf(company)?.name ?? '' }
  }))))
  web.post('/local/members', async (c) => {
    const { id, vip_code } = await c.req.parseBody<Record<string, string>>()
    const user = get(requests.get(id).uuid)
    // `levelWith` knows no gold, so this form grants only levels of an enterprise. Without a
    // company or a known level nothing changes, and the page is shown again.
    const [company, level] = [companyOf(user), levelWith(Number(vip_code))]
    if (company && level)
      raise(company, user, level)
    return c.redirect('/local/members')
  })
}
