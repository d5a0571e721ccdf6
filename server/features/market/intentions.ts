/*
 * Handles purchase intentions from the buyer's form to the seller's verdict, and keeps them in
 * step with the listings. Sending one checks the form, the stock and the price, then stores a copy
 * of the listing, so that later edits don't alter what was agreed. Both parties read it through
 * the same list and detail functions, told apart by a predicate. A sale lowers the stock, and
 * `market.changed` then closes waiting intentions that can't be met any more. Status 1 is the only
 * one that `setStatus` lets change.
 */
import type { Call, Platform } from '../../platform'
import type { Stored } from '../../records'
import type { Person } from '../../sessions'
import type { Goods, Listing } from './types'
import { ago, page, pick, Records } from '../../records'
import { isFilled, needComplete, needFound, no, ok } from '../../replies'
import { nobody, people, refusePlatformName } from '../people/people'
import { chen, lin } from '../people/seeds'
import { listings, needStock } from './listings'

/**
 * These names shape the type, the fields taken from the form and those copied from a person for
 * the seeds, so a name added here has to exist in all three.
 */
const receiver = ['company', 'username', 'phone', 's_province', 's_city', 's_county'] as const

/** What a buyer wants to buy; it belongs to the buyer. */
interface Intention extends Stored, Record<typeof receiver[number], string> {
  order_no: string
  goods: Goods
  /** what was offered then */
  listing: Listing
  /** 1 until the seller has told how the deal ended: 2 well, 3 not */
  status: number
  number: number
  number_unit: string
  price_total: string
  remark: string
  address: string
}

/**
 * This and `typeOf` must stay the inverse of each other, since the type sent in by a client is
 * given back in the rows.
 */
const goodsOf: Record<string, Goods> = { 1: 'device', 2: 'stock' }
const typeOf = { device: 1, stock: 2 }
/** A correction changes one of these; goods that differ in more are others. */
const identity = ['title', 'cate_id', 'brand', 'specification', 'time', 'unit'] as const

/** Purchase intentions: the deal itself is made by buyer and seller. */
export function intentions({ api, use }: Platform) {
  const { get, onCancel, personal } = use(people)
  const market = use(listings)
  const intentions = personal(new Records<Intention>(), { ...pick(nobody, 'username', 'company', 'phone'), address: '' })

  // `more` is spread last so that the seeds can replace the status and set a date. The listing is
  // copied, because the live object goes on changing. With no intentions yet, the number is
  // KC000001.
  function send(buyer: Person, goods: Goods, listing: Listing, number: number, values: Pick<Intention, typeof receiver[number] | 'address' | 'remark'>, more: Partial<Intention> = {}) {
    return intentions.add({
      ...values,
      uuid: buyer.id,
      edition: 'zh',
      order_no: `KC${String(intentions.all.length + 1).padStart(6, '0')}`,
      goods,
      listing: { ...listing },
      status: 1,
      number,
      number_unit: listing.unit,
      price_total: total(listing.price, number),
      ...more,
    })
  }

  // An order of other people ends in the same refusal as one that doesn't exist, so the answer
  // doesn't reveal which it was.
  function find({ fields }: Call<Person>, isParty: (intention: Intention) => boolean) {
    const found = intentions.all.find(({ order_no }) => order_no === fields.order_no)
    needFound(found && isParty(found))
    return found
  }

  // The stored listing isn't passed on whole; a few of its fields go into `item`, with the price
  // as it was when the intention was sent. For stock with id 12 the key is type 2, code 12.
  function row({ goods, listing, ...intention }: Intention) {
    const key = { type: typeOf[goods], code: listing.id }
    return {
      ...intention,
      ...key,
      item: {
        ...pick(listing, 'title', 'time', 'brand', 'specification', 'price', 'pri_unit'),
        ...key,
        buyuuid: intention.uuid,
        selluuid: listing.uuid,
      },
    }
  }

  /** The goods as they are offered now, or were last. */
  const offered = ({ goods, listing }: Intention) => market.listings[goods].find(listing.id) ?? listing

  // Without a status in the fields, intentions of all three are listed.
  function list({ fields }: Call<Person>, isParty: (intention: Intention) => boolean) {
    return ok(page(intentions.all.filter(intention => isParty(intention) && (!fields.status || intention.status === Number(fields.status))), fields, row))
  }

  // The order shows the terms of that time, but the contact is today's: after the seller changes
  // price and phone, the buyer sees the old price and the new phone.
  function detail(intention: Intention) {
    const { item, ...order } = row(intention)
    return ok({ order, item, data: pick(offered(intention), 'company', 'contact', 'phone') })
  }

  const boughtBy = (user: Person) => ({ uuid }: Intention) => uuid === user.id
  const soldBy = (user: Person) => ({ listing }: Intention) => listing.uuid === user.id

  // Cancelling an account ends what was waiting on either side. The seller's details are also
  // blanked in the copies, finished deals included, since `detail` falls back on a copy once the
  // listing is gone.
  onCancel((user) => {
    const sold = intentions.all.filter(soldBy(user))
    for (const intention of [...intentions.of(user), ...sold].filter(({ status }) => status === 1))
      intention.status = 3
    sold.forEach(({ listing }) => Object.assign(listing, { company: '', contact: nobody.username, phone: '', address: '' }))
  })

  api('auth.weminiorder', {
    set({ user, fields }) {
      const goods = goodsOf[fields.type]
      // An unknown type gives no goods and hence no listing, which `needComplete` refuses together
      // with an unfilled form. City, county and remark may stay empty.
      const listing = market.listings[goods]?.get(fields.code)
      const values = pick(fields, ...receiver, 'address', 'remark')
      const number = Number(fields.number)
      needComplete(isFilled([values.company, values.username, values.phone, values.s_province, values.address]) && listing)
      refusePlatformName(user, pick(fields, 'company', 'username'))
      if (listing.uuid === user.id)
        return no(400, '不能购买自己发布的商品')
      needStock(listing)
      // What is left may be less than one, or end in a fraction.
      if (number !== listing.number && (!Number.isInteger(number) || number < 1 || number > listing.number))
        return no(400, `购买数量应为${Math.min(1, listing.number)}至${listing.number}${listing.unit}`)
      // Both sides are text with two decimals, so 9.00 fits where 9 doesn't. A mismatch means that
      // the buyer agreed to another amount than the present one.
      if (total(listing.price, number) !== fields.price_total)
        return no(400, '价格已变动，请重新确认')
      // One waiting intention per buyer and listing; once it has ended, the buyer may send
      // another.
      if (market.intentionOn(user, goods, listing))
        return no(400, '您已提交过采购意向，请等待卖家处理')
      const intention = send(user, goods, listing, number, values)
      return ok(pick(intention, 'order_no'), '提交成功')
    },

    getItemByBuy: call => list(call, boughtBy(call.user)),
    getByBuy: call => detail(find(call, boughtBy(call.user))),
    getItemBySell: call => list(call, soldBy(call.user)),
    getBySell: call => detail(find(call, soldBy(call.user))),

    setStatus(call) {
      const intention = find(call, soldBy(call.user))
      const status = Number(call.fields.status)
      if (intention.status !== 1 || ![2, 3].includes(status))
        return no(400, '该意向订单已处理')
      // This has to come before `market.changed`, which looks at waiting intentions: the one just
      // sold might otherwise be closed as failed for want of stock.
      intention.status = status
      if (status === 2) {
        const sold = offered(intention)
        // Subtraction leaves binary residue, such as 0.3 - 0.1 = 0.19999999999999998. Rounding to
        // six decimals gives 0.2, so that buying exactly the rest still passes the equality check
        // in `set`.
        sold.number = Number((sold.number - intention.number).toFixed(6))
        market.changed(intention.goods, sold.id)
      }
      return ok()
    },
  })

  const waitingFor = (goods: Goods, id: number) => intentions.all.filter(intention => intention.status === 1 && intention.goods === goods && intention.listing.id === id)

  // Set on the shared listings object, like `changed` below, so whoever uses that object gets
  // these functions.
  market.intentionOn = (viewer, goods, { id }) => waitingFor(goods, id).find(boughtBy(viewer))?.order_no

  /** Nobody goes on waiting for what they can't get any more. */
  market.changed = (goods, id) => {
    // An intention survives if the listing still exists, has enough left, and differs from the
    // copy in at most one identifying field. A new brand alone keeps it; a new brand and unit
    // close it. With 0.5 left, one for 1 is closed.
    const now = market.listings[goods].find(id)
    const canBeHad = ({ number, listing }: Intention) => now && now.number >= number && identity.filter(name => now[name] !== listing[name]).length < 2
    for (const intention of waitingFor(goods, id).filter(intention => !canBeHad(intention)))
      intention.status = 3
  }

  // The newest goods are left for whoever tries the market.
  const older = (['device', 'stock'] as const).flatMap(goods => market.listings[goods].all.slice(8).map(listing => ({ goods, listing })))
  for (const [index, { goods, listing }] of older.entries()) {
    // Goods of `chen` get `lin` and someone from 10 to 29 as buyers, for index 25 number 15. Other
    // goods get `chen` and `lin`, less the seller, so nobody buys from themselves.
    const buyers = listing.uuid === chen ? [lin, 10 + index % 20] : [chen, lin]
    for (const buyer of buyers.filter(id => id !== listing.uuid).map(get)) {
      // The status runs through 1, 2 and 3 with index and buyer: index 4 and buyer 1 give 1 + 5 %
      // 3 = 3. These seeds don't lower the stock, not even those marked as sold.
      send(buyer, goods, listing, Math.ceil(listing.number / 4), {
        ...pick(buyer, ...receiver),
        address: '工业园1号仓库',
        remark: index % 3 ? '' : '请先发现场视频，合适就来看货',
      }, { status: 1 + (index + buyer.id) % 3, create_at: ago(5 + index * 11 + buyer.id % 7) })
    }
  }
}

/** In yuan, counted in hundredths: a product of fractions is inexact. */
function total(price: number, number: number): string {
  // 1.005 × 100 comes out as 100.49999999999999 and would round down to 1.00. Cut to 15 digits it
  // is 100.5 again, which rounds to 101 hundredths, or 1.01.
  return (Math.round(Number((price * number * 100).toPrecision(15))) / 100).toFixed(2)
}
