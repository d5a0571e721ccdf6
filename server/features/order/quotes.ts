/*
 * Lets suppliers quote on orders and buyers choose or refuse, and sends push messages to the other
 * side. A new quote goes through `takeable`, then `termsFor` and payment, and only then is it
 * stored and the contact data returned. A buyer's answer to particular quotes goes through
 * `undecided`, which admits pending ones only. Orders and quotes live in the stores created by
 * `order`, and the helpers change the stored objects in place. Once the routes are set up, the
 * seeded orders get their quotes.
 */
import type { Platform } from '../../platform'
import type { Edition, Text } from '../../replies'
import type { Person } from '../../sessions'
import type { Order, Quote } from './types'
import { maskCompany, maskName } from '../../../src/utils/mask'
import { isNews } from '../../push'
import { ago, cut, hoursSince, matches, pageByDay, pick, today } from '../../records'
import { inEdition, no, ok } from '../../replies'
import { sms } from '../../sms'
import { employees } from '../enterprise/employees'
import { enterprise } from '../enterprise/enterprise'
import { quoteTerms } from '../membership/membership'
import { points } from '../membership/points'
import { nobody, people, writesIn } from '../people/people'
import { order } from './order'

const [pending, chosen, refused] = [0, 1, 2]
const [open, completed] = [0, 1]

const offers = {
  zh: ['价格可谈，详细报价单今天发您。', '可以先看实物，满意再下单。', '交期按您的要求，含税送到厂。'],
  en: ['The price is negotiable. I\'ll send you a full quotation today.', 'See a sample first and order only if you are satisfied.', 'Delivered by the date you need, freight included.'],
}
const reason = { zh: '价格过高', en: 'Prices are too high' }

/** Taking orders, and what their buyers decide. */
export function quotes({ api, use, push }: Platform) {
  const { get, onCancel } = use(people)
  const { spend } = use(points)
  const { suppliersOf } = use(enterprise)
  const { sponsorOf } = use(employees)
  const { needProof } = use(sms)
  const { orders, quotes } = use(order)

  const of = ({ id }: Order) => quotes.all.filter(({ code }) => code === id)
  const contact = (order: Order) => pick(order, 'lx_company_show', 'lx_company', 'lx_xingming', 'lx_phone')

  // Copies the person's details as they are at this moment and takes the edition from the order.
  // `values` comes last, so it can replace a default such as `status`, or the account's phone.
  function quote(user: Person, order: Order, values: Partial<Quote>) {
    return quotes.add({
      ...pick(user, 'cid', 'username', 'position', 'company', 'phone'),
      avatar: user.face,
      uuid: user.id,
      edition: order.edition,
      code: order.id,
      content: '',
      type: '',
      status: pending,
      status_reason: '',
      status_remark: '',
      ...values,
    })
  }

  function tellBuyer({ id, uuid, edition }: Order, title: Text, content: Text) {
    push(uuid, { title, content, payload: { msgType: edition === 'en' ? 'EnbaojiaOrder' : 'baojiaOrder', paramsId: id } }, edition)
  }

  /** Tells what the buyer has decided, or else what has happened. */
  function tellSupplier({ uuid, edition, code, status }: Quote, event?: Text) {
    push(uuid, {
      title: event ?? (status === chosen ? ['您的报价被选中', 'Your quotation was chosen'] : ['您的报价未被选中', 'Your quotation was not chosen']),
      content: orders.get(code).title,
      payload: { msgType: edition === 'en' ? 'EnrfOrder' : 'rfOrder' },
    }, edition)
  }

  function refuse(quote: Quote, status_reason = '', status_remark = '') {
    Object.assign(quote, { status: refused, status_reason, status_remark })
    tellSupplier(quote)
  }

  // Closing an account touches the quotes not yet refused: pending ones become refused, chosen
  // ones stay chosen, and both record the reason. `refuse` isn't used, as its message would speak
  // of a rejection, not of the closed account.
  onCancel((user) => {
    for (const quote of quotes.all.filter(({ status }) => status !== refused)) {
      const order = orders.get(quote.code)
      const byBuyer = order.uuid === user.id
      if (!byBuyer && quote.uuid !== user.id)
        continue
      const event: Text = byBuyer ? ['采购方已注销账号', 'The buyer has closed their account'] : ['报价方已注销账号', 'The supplier has closed their account']
      quote.status_reason = inEdition(event, quote.edition)
      if (quote.status === pending)
        quote.status = refused
      if (byBuyer)
        tellSupplier(quote, event)
      else
        tellBuyer(order, event, order.title)
    }
  })

  /** Quoting for an order of the international edition is free. */
  function termsFor(user: Person, edition: Edition) {
    if (edition === 'en')
      return { showType: '' }
    // The stored `type` is the tally of free quotes: three of type `count` today give 3, while
    // paid ones and those of earlier days don't matter.
    const used = quotes.of(user).filter(({ type, create_at }) => type === 'count' && create_at.startsWith(today())).length
    return quoteTerms(user, sponsorOf(user), used)
  }

  /** The order that a user wants to take, and the user's earlier quote; the request ends here when it can't be taken. */
  function takeable(user: Person, code: string) {
    const order = orders.get(code)
    const taken = of(order).find(({ uuid }) => uuid === user.id)
    if (order.uuid === user.id)
      throw no(400, ['不能接自己发布的订单', 'You can\'t quote on your own order'])
    // Someone who has already quoted passes even when the order is completed, and so can still
    // read the contact data.
    if (!taken && (order.status === completed || order.is_delete === 2))
      throw no(400, ['此需求已完成，无法接单', 'This order has been completed'])
    return { order, taken }
  }

  api(['order', 'Enorder'], {
    getOrder: ({ fields }) => ok(of(orders.get(fields.code)).map((quote) => {
      const taker = pick(quote, 'avatar', 'company', 'username', 'status', 'create_at')
      return quote.edition === 'en' ? taker : { ...taker, ...masked(taker) }
    })),
  })

  api(['auth.order', 'auth.Enorder'], {
    hasBuyOrder({ user, fields }) {
      const { order, taken } = takeable(user, fields.code)
      return taken ? ok(contact(order)) : no(202, '', termsFor(user, order.edition))
    },

    addOrder({ user, fields }) {
      const { order, taken } = takeable(user, fields.code)
      const { edition } = order
      if (edition === 'zh')
        needProof(user, fields.phone, taken?.phone)
      const words = { phone: fields.phone || user.phone, content: cut(fields.content, 200) }
      // Handled before the terms, so a correction is never charged and adds no second quote.
      if (taken) {
        // What the buyer has answered stays as it was.
        if (taken.status === pending)
          Object.assign(taken, words)
        return ok(contact(order))
      }
      // The terms are worked out afresh, whatever the app was told earlier. If it sends `count`
      // but the free quotes are gone, `spend` refuses and the points stay. Paying comes before
      // storing, so a refusal leaves no quote.
      const { showType } = termsFor(user, edition)
      if (showType === 'jifen' && !spend(user, 'takeOrder', fields.type))
        return no(400, '您的积分不足，请先充值或升级会员')
      // Stores the type that was applied, not the one sent, because `termsFor` counts by it.
      quote(user, order, { ...words, type: showType })
      tellBuyer(order, ['您的订单有新报价', 'New quotation'], [`${user.username}接了您的订单“${order.title}”`, `${user.username} sent a quotation for "${order.title}"`])
      return ok(contact(order), ['接单成功', 'Quotation sent'])
    },

    getOrderlstByMe({ user, fields, edition }) {
      const found = quotes.of(user).filter(quote => quote.edition === edition && matches(quote, fields, ['status']))
      return ok(pageByDay(found, fields, quote => ({ ...quote, order: pick(orders.get(quote.code), 'id', 'title', 'number', 's_province', 's_city') })))
    },
  })

  /** Nobody goes on waiting for an order that is completed. */
  function complete(order: Order) {
    // Chosen and refused quotes keep their answer; the rest are refused without a reason, and
    // their suppliers told.
    of(order).filter(({ status }) => status === pending).forEach(quote => refuse(quote))
    order.status = completed
  }

  /** The pending quotes with these ids on the user's own order. */
  function undecided(user: Person, code: string, ids: string) {
    const order = orders.own(user, code)
    // Compares whole ids: `1,12` finds quotes 1 and 12 but not 2. Ids already answered drop out
    // silently as long as one pending quote remains.
    const found = of(order).filter(({ id, status }) => status === pending && ids.split(',').includes(String(id)))
    if (!found.length)
      throw no(400, ['该报价已处理', 'You have already answered this quotation'])
    return { order, found }
  }

  api(['auth.order', 'auth.Enorder'], {
    getByOrderLst: ({ user, fields }) => ok(of(orders.own(user, fields.code))),
    getByOrderLstToUntreated({ user, fields }) {
      const left = of(orders.own(user, fields.code)).filter(({ status }) => status === pending)
      return left.length ? ok(left) : no(202, ['暂无待处理的报价', 'No quotations are waiting'])
    },
    resume({ user, fields: { code, id } }) {
      // The order stays open, so more quotes can be chosen; the supplier is told of the choice
      // only by `pushResumeOrForbidMsg`.
      undecided(user, code, id).found[0].status = chosen
      return ok()
    },
    forbid({ user, fields: { code, id, status_reason, status_remark } }) {
      refuse(undecided(user, code, id).found[0], status_reason, cut(status_remark, 200))
      return ok()
    },
    resumes({ user, fields: { code, ids } }) {
      const { order, found } = undecided(user, code, ids)
      // Must come before `complete`, which would refuse these quotes as pending.
      found.forEach(quote => quote.status = chosen)
      complete(order)
      return ok()
    },
    forbidAll({ user, fields }) {
      complete(orders.own(user, fields.code))
      return ok()
    },
    wancheng({ user, fields }) {
      const order = orders.own(user, fields.code)
      if (of(order).some(({ status }) => status === pending))
        return no(400, ['还有报价待处理，请先选择或拒绝', 'Please choose or reject the remaining quotations first'])
      order.status = completed
      return ok('', ['订单已完成', 'Order completed'])
    },
    /** Whoever was refused knows already. */
    pushResumeOrForbidMsg({ user, fields }) {
      const order = orders.own(user, fields.code)
      const quote = of(order).find(({ id, status }) => id === Number(fields.id) && status === chosen)
      if (quote && isNews(quote))
        tellSupplier(quote)
      return ok()
    },
  })

  /** The people who can be signed in have quoted for everything that they make and that isn't quite new. */
  for (const order of orders.all) {
    if (order.is_delete === 2)
      continue
    const suppliers = suppliersOf(order.title, get(order.uuid)).filter(person => writesIn(person, order.edition) || (person.password && order.edition === 'en'))
    // People with a password take orders older than 48 hours. Others depend on their place in the
    // list: order 10 gives (10 - 1) % 7 = 2, so places 0 and 1 quote, while order 8 gives 0 and
    // gets none of them.
    const takers = suppliers.filter(({ password }, place) => password ? order.create_at < ago(48) : place < (order.id - 1) % 7)
    for (const [place, taker] of takers.entries()) {
      // Open orders get a mix: order 10 starts at 10 % 4 = 2, pending, then 3, refused. A
      // completed order has its first taker chosen and the rest refused, so nothing is left
      // pending.
      const status = order.status === open ? [pending, chosen, pending, refused][(order.id + place) % 4] : place ? refused : chosen
      // The factor for `create_at` lies between 0.45 and 0.9, which puts the quote after its
      // order: for an order 100 hours old, taker 3 gets 0.9 - 0.15 = 0.75, so 75 hours ago.
      quote(taker, order, {
        content: offers[order.edition][(order.id + taker.id) % 3],
        status,
        status_reason: status === refused ? reason[order.edition] : '',
        type: (order.id + taker.id) % 3 ? '' : 'jifen',
        create_at: ago(hoursSince(order.create_at) * (0.9 - taker.id % 10 / 20)),
      })
    }
  }
}

/** Who has taken an order, for everybody; a closed account has no name. The app masks it once more, which changes nothing. */
export function masked({ company, username }: Pick<Person, 'company' | 'username'>) {
  // The name is compared before masking, since a masked one might no longer equal
  // `nobody.username`.
  return { company: maskCompany(company), username: username === nobody.username ? '' : maskName(username) }
}
