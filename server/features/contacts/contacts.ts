/*
 * Serves the directory of people, the page of each person with what they have published, and phone
 * numbers for diamond members. Lists run from search through row, which puts the id in front of
 * the shared brief entry. A single page, its tabs and the phone number go through visible, which
 * refuses cancelled accounts. Page views and the log of numbers shown are kept in memory here, and
 * the log is returned together with row and search for other features.
 */
import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import { html } from 'hono/html'
import { banner } from '../../banners'
import { picture, subjectOf } from '../../pictures'
import { ago, contains, matches, now, page, pick } from '../../records'
import { no, ok } from '../../replies'
import { employees } from '../enterprise/employees'
import { enterprise, profile } from '../enterprise/enterprise'
import { friends } from '../friends/friends'
import { diamond, isGold, levelOf } from '../membership/membership'
import { order } from '../order/order'
import { people } from '../people/people'
import { chen, dong, huang, wu } from '../people/seeds'
import { recruitment } from '../recruitment/recruitment'
import { supply } from '../supply/supply'
import { brief } from './brief'

/** A number with its country's calling code, none of which begins another. */
const international = /^\+(1|7|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3})(\d+)$/

/**
 * Taken in turn by a tag's index, so the fifth tag has the first colour again.
 */
const tagColours = ['#fff0eb', '#eaf3ff', '#e9f8f0', '#f4eeff']

/** The public directory of people, and each person's page. */
export function contacts({ api, use }: Platform) {
  const { all, get } = use(people)
  const { companyOf, certified } = use(enterprise)
  const { sponsorOf } = use(employees)
  const { asked, friendsOf, received, waiting } = use(friends)
  const briefOf = use(brief)
  // Keyed by the person object, not the id, so it relies on get handing out the same object each
  // time.
  const views = new Map<Person, number>()
  /** whose phone number who has been shown, and in which enterprise, the newest first */
  const unlocked: { viewer: Person, cid: number, person: Person, create_at: string }[] = []

  const { offered, row: productRow } = use(supply)
  const { open, row: jobRow } = use(recruitment)
  const { orders, row: orderRow } = use(order)
  /** In both editions: a person has one page. */
  const published = {
    products: (person: Person) => offered().filter(({ uuid }) => uuid === person.id),
    jobs: (person: Person) => open().filter(({ uuid }) => uuid === person.id),
    // Despite the field's name, orders with is_delete 1 are the ones that are shown.
    orders: (person: Person) => orders.of(person).filter(({ is_delete }) => is_delete === 1),
  }

  /** The person, unless the account has been cancelled. */
  function visible(id: string): Person {
    const person = get(id)
    if (!person.complete)
      throw no(404, '该用户已注销')
    return person
  }

  /** Members come first, unless the newest are asked for. */
  function search({ user, fields }: Call) {
    // filter makes a new array, so the sorts below leave the shared list of people as it is. The
    // users themselves are left out of what they find.
    const found = all.filter(person => person.complete && person !== user
      && matches(person, fields, ['s_province', 's_city', 's_county'])
      && contains(fields.keywords, person.username, person.company, person.position))
    // Dates are compared as text, the newest first. Otherwise having a membership counts as 1 and
    // lacking one as 0; the sort is stable, so within each of the two groups people keep the order
    // they have in all.
    return fields.orderBy === 'create_at'
      ? found.sort((a, b) => b.create_at.localeCompare(a.create_at))
      : found.sort((a, b) => Number(!!briefOf(b).vipType) - Number(!!briefOf(a).vipType))
  }

  /** A person as lists show them. */
  const row = (person: Person) => ({ user_id: person.id, ...briefOf(person) })

  function analysis(person: Person) {
    const [orders, jobs] = [published.orders(person).length, published.jobs(person).length]
    // A count of 0 stands in for its paragraph and is filtered out, so somebody with no orders and
    // no jobs gets an empty list. The html tag escapes what is filled in, so a username with a <
    // in it stays text.
    return [
      orders && html`<p>${person.username}近期发布了<span>${orders}个采购订单</span>，有稳定的采购需求，适合材料商和模切厂主动联系。</p>`,
      jobs && html`<p>所在团队正在招聘<span>${jobs}个职位</span>，业务处于扩张阶段。</p>`,
    ].filter(Boolean)
  }

  function advertisement(origin: string) {
    const { username, position, company: name, face, phone } = get(dong)
    // The face and the banner are paths, so the call's origin is put in front of them.
    return {
      user: { logo: origin + face, username, position, name, slogan: '高速圆刀机、贴合机现货，免费打样试机，驻场培训包教会' },
      img: origin + banner('trial'),
      phone: { phone },
      url: { type: 'page', url: `/packageJichu/contacts/contactsDetails?id=${dong}` },
    }
  }

  api('center', {
    getLst: call => ok({
      ...page(search(call), call.fields, person => ({
        ...row(person),
        cvipType: '',
        status: asked(call.user, person.id) ? 1 : 0,
      })),
      ad: advertisement(call.origin),
    }),

    // The same search as getLst, without status and without the advertisement.
    getItem: call => ok(page(search(call), call.fields, row)),

    get({ user, fields }) {
      const person = visible(fields.id)
      // Counted before the answer is built, so seehim includes this very visit. Looking at one's
      // own page adds nothing.
      if (person !== user)
        views.set(person, (views.get(person) ?? 0) + 1)
      const company = companyOf(person)
      return ok({
        ...pick(person, 'id', 'username', 'face', 'position', 'company', 's_province', 's_city'),
        status: asked(user, person.id) ? 1 : 0,
        followhim: received(person).length,
        seehim: views.get(person) ?? 0,
        member_type: isGold(person) ? 2 : 1,
        companys: company?.status === 1 ? profile(company, 'id', 'logo', 'name', 'rongzi', 'scale', 'nature', 'cover') : null,
        tags: (company?.main ?? []).map((text, index) => ({ text, img: picture(subjectOf(text), index), bgcolor: tagColours[index % 4] })),
        fenxi: analysis(person),
        producttotal: published.products(person).length,
        joinustotal: published.jobs(person).length,
        ordertotal: published.orders(person).length,
      })
    },

    // Somebody who isn't signed in gets zeros, as there is no user to look friends up for.
    getHaoyou: ({ user }) => ok({ total: user ? friendsOf(user).length : 0, request: user ? waiting(user) : 0 }),
    // The id passes through visible here and in the next two, so the lists of a cancelled account
    // are refused like its page.
    getProductItem: ({ fields }) => ok(page(published.products(visible(fields.uuid)), fields, productRow)),
    getJoinusItem: ({ fields }) => ok(page(published.jobs(visible(fields.uuid)), fields, jobRow)),
    getOrderItem: ({ fields }) => ok(page(published.orders(visible(fields.uuid)), fields, orderRow)),
  })

  api('auth.center', {
    getUserPhone({ user, fields }) {
      const person = visible(fields.user_id)
      certified(user, 204)
      // The level that counts is that of what sponsorOf gives for the user. This comes before the
      // log, so a refused call leaves no entry.
      if (levelOf(sponsorOf(user)) !== diamond)
        return no(203, '升级钻石会员可查看联系方式')
      // One entry for each viewer, enterprise and person: looking again adds nothing, but the same
      // viewer in another enterprise gets a new entry.
      if (!unlocked.some(view => view.viewer === user && view.cid === user.cid && view.person === person))
        unlocked.unshift({ viewer: user, cid: user.cid, person, create_at: now() })
      // Whoever has signed up abroad may have left their country out.
      const [, code = /^1\d{10}$/.test(person.phone) ? '86' : '', phone = person.phone] = international.exec(person.phone) ?? []
      // +8613800000000 gives 86 and 13800000000, and +85291234567 gives 852 and 91234567. A plain
      // 13800000000 doesn't match the pattern, so the defaults step in: code 86 and the number
      // whole. Other numbers that don't match get an empty code.
      return ok({ ...pick(person, 'username', 'company'), code, phone })
    },
  })

  // Two of Chen's colleagues have been looking for suppliers.
  for (const [index, person] of all.slice(9, 21).entries())
    unlocked.push({ viewer: get(index % 2 ? huang : wu), cid: get(chen).cid, person, create_at: ago(2 + index * 9) })

  // unlocked is handed out as the array itself, so whoever holds it sees later entries too.
  return { unlocked, row, search }
}
