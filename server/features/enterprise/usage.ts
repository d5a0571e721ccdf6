/*
 * Reports what an enterprise's staff did under its membership: quotes for orders, résumés bought
 * and contacts unlocked. Every endpoint goes through logs, which settles whose records may be read
 * and filters the three collections by enterprise. The lists are then paged by day, and by adds
 * the person behind each entry.
 */
import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import { pageByDay, pick } from '../../records'
import { no, ok } from '../../replies'
import { contacts } from '../contacts/contacts'
import { order } from '../order/order'
import { people } from '../people/people'
import { purchases } from '../resume/purchases'
import { resume } from '../resume/resume'
import { employees } from './employees'

/** What an enterprise's staff took, bought and looked up, for those who may use its membership. */
export function usage({ api, use }: Platform) {
  const { get } = use(people)
  const { sponsorOf, employmentOf } = use(employees)
  const { orders, quotes } = use(order)
  const { row: resumeRow } = use(resume)
  const { bought } = use(purchases)
  const { unlocked } = use(contacts)

  /** The logs of the user's enterprise; no other may be asked for. */
  function logs({ user, fields }: Call<Person>) {
    const company = sponsorOf(user)
    // An empty cid becomes 0 and stands for the user's own enterprise. Another number is accepted
    // only if it is that enterprise's id: staff of 1 asking for 2 get 403.
    if (!company || ![0, company.id].includes(Number(fields.cid)))
      throw no(403, '您没有权限查看企业动态，请联系企业管理员')
    // Entries are matched by the cid they carry, not by where their author works now, so they stay
    // when the author leaves.
    const isOurs = ({ cid }: { cid: number }) => cid === company.id
    return { company, orders: quotes.all.filter(isOurs), resumes: bought.filter(isOurs), contacts: unlocked.filter(isOurs) }
  }

  /** Who made an entry: the place of somebody who has left is another enterprise's business. */
  function by(person: Person, cid: number) {
    // The non-null assertion relies on a person with a cid also having an employment.
    return person.cid === cid
      ? pick(employmentOf(person)!, 'department', 'position', 'username')
      : { department: '', position: '已离职', username: person.username }
  }

  api('auth.company', {
    total(call) {
      const { company, orders, resumes, contacts } = logs(call)
      return ok({ ...pick(company, 'id', 'name'), total: { buyOrder: orders.length, buyJobs: resumes.length, buyRenmai: contacts.length } })
    },

    // The entry's own cid goes to by, so an author who has since moved is shown as departed.
    getOrder: call => ok(pageByDay(logs(call).orders, call.fields, quote => ({
      ...pick(quote, 'id', 'type', 'username', 'position', 'company', 'content', 'create_at'),
      user: by(get(quote.uuid), quote.cid),
      order: pick(orders.get(quote.code), 'id', 'title', 'number', 's_province', 's_city'),
    }), 6)),

    getJobs: call => ok(pageByDay(logs(call).resumes, call.fields, ({ cid, employer, resume, type, create_at }) => ({
      type,
      create_at,
      user: by(employer, cid),
      jobs: resumeRow(resume),
    }), 6)),

    getRenmai: call => ok(pageByDay(logs(call).contacts, call.fields, ({ cid, viewer, person, create_at }) => ({
      type: 'vip',
      create_at,
      user: by(viewer, cid),
      renmai: pick(person, 'id', 'face', 'username', 'position', 'company'),
    }), 6)),
  })
}
