/*
 * Shows an enterprise what its staff have quoted for, bought and looked up, as totals and as three
 * logs paged by day. The endpoints all go through logs, which first settles whether the user may
 * see an enterprise at all and then narrows the lists of other features to its staff. The three
 * logs also pass through asked, which checks the enterprise named in the call. Nothing is stored
 * here.
 */
import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import { pageByDay, pick } from '../../records'
import { no, ok } from '../../replies'
import { contacts } from '../contacts/contacts'
import { jianli } from '../jianli/jianli'
import { purchases } from '../jianli/purchases'
import { order } from '../order/order'
import { people } from '../people/people'
import { members } from './members'

/** What an enterprise's staff took, bought and looked up, for those who may use its membership. */
export function activity({ api, use }: Platform) {
  const { get } = use(people)
  const { memberCompanyOf, memberOf, staffOf } = use(members)
  const { orders, quotes } = use(order)
  const { row: resumeRow } = use(jianli)
  const { bought } = use(purchases)
  const { unlocked } = use(contacts)

  function logs(user: Person) {
    const company = memberCompanyOf(user)
    if (!company)
      throw no(403, '您没有权限查看企业动态')
    // Turned into people because employer and viewer are person objects and includes compares by
    // identity. Quotes hold only an id, so they go through get as well, and must also have been
    // made for this enterprise.
    const staff = staffOf(company).map(({ uuid }) => get(uuid))
    return {
      company,
      orders: quotes.all.filter(({ cid, uuid }) => cid === company.id && staff.includes(get(uuid))),
      resumes: bought.filter(({ employer }) => staff.includes(employer)),
      contacts: unlocked.filter(({ viewer }) => staff.includes(viewer)),
    }
  }

  /** The logs of the enterprise that was asked for, if it is the user's own. */
  function asked({ user, fields }: Call<Person>) {
    const found = logs(user)
    // The cid doesn't choose the data, which are already those of the user's own enterprise. A
    // missing or unreadable one becomes NaN, equals nothing and is refused.
    if (found.company.id !== Number(fields.cid))
      throw no(403, '您没有权限查看企业动态')
    return found
  }

  // Counts on memberOf finding somebody, which is why it is only given people that logs has
  // matched with the staff.
  const by = (user: Person) => pick(memberOf(user)!, 'department', 'position', 'username')

  api('auth.company', {
    // Needs no cid: its answer carries the id that the three logs ask for.
    total({ user }) {
      const { company, orders, resumes, contacts } = logs(user)
      return ok({ ...pick(company, 'id', 'name'), total: { buyOrder: orders.length, buyJobs: resumes.length, buyRenmai: contacts.length } })
    },

    getOrder: call => ok(pageByDay(asked(call).orders.map(quote => ({
      ...pick(quote, 'id', 'type', 'username', 'position', 'company', 'content', 'create_at'),
      user: by(get(quote.uuid)),
      order: pick(orders.get(quote.code), 'id', 'title', 'number', 's_province', 's_city'),
    })), call.fields, 6)),

    getJobs: call => ok(pageByDay(asked(call).resumes.map(({ employer, resume, type, create_at }) => ({
      type,
      create_at,
      user: by(employer),
      jobs: resumeRow(resume),
    })), call.fields, 6)),

    // Entries of unlocked have no type of their own, so each is given the same one.
    getRenmai: call => ok(pageByDay(asked(call).contacts.map(({ viewer, person, create_at }) => ({
      type: 'vip',
      create_at,
      user: by(viewer),
      renmai: pick(person, 'id', 'face', 'username', 'position', 'company'),
    })), call.fields, 6)),
  })
}
