/*
 * Sells one book: shows it, takes orders, hands them to the payments and lists those that are
 * paid. An order is stored unpaid by submit, found again by its order_no in payapp, and turned to
 * paid by a callback that the payments keep. Prices are worked out here from the number of copies,
 * whatever the request says. Amounts stay whole hundredths inside and become yuan only in what
 * index and getItem reply.
 */
import type { Platform } from '../../platform'
import type { Stored } from '../../records'
import { payments } from '../../payments'
import { picture } from '../../pictures'
import { ago, matches, page, pick, Records } from '../../records'
import { needComplete, needFound, no, ok } from '../../replies'
import { people } from '../people/people'
import { chen } from '../people/seeds'

/**
 * as const keeps the names as literal types, from which BookOrder gets its fields; the same list
 * says what submit checks and copies.
 */
const consignee = ['username', 'phone', 's_province', 's_city', 's_county', 'address'] as const

/** An order of the book. Amounts are in hundredths of a yuan. */
interface BookOrder extends Stored, Record<typeof consignee[number], string> {
  order_no: string
  number: number
  price_total: number
  postage: number
  /** 0: paid and to be sent, 1: sent; -1: not paid yet */
  status: number
  company_name: string
  send_number: string
}

const price = 9980
const postage = 1250
/** From so many copies on the postage is free. */
const free = 3

/**
 * Two copies cost 19960 and 2500 for postage, three cost 29940 and nothing. Whole numbers keep the
 * sums exact.
 */
const costOf = (number: number) => ({ price_total: price * number, postage: number < free ? postage * number : 0 })
const totalOf = (order: BookOrder) => order.price_total + order.postage
const yuan = (hundredths: number) => hundredths / 100

/** The trade's book, sold by the platform itself. */
export function books({ api, use }: Platform) {
  const { get, withPhone } = use(people)
  const { request } = use(payments)
  // What has been sent keeps the number on its parcel.
  const orders = withPhone(new Records<BookOrder>(), ({ status }) => status < 1)
  const title = '模切工艺与材料手册'

  api('Book', {
    index({ origin }) {
      const pictures = Array.from({ length: 6 }, (_, i) => origin + picture('book', i))
      return ok({
        nameData: title,
        sliderData: pictures.slice(0, 3),
        markData: ['全彩精装', '附材料样片卡', '平台自营'],
        priceData: yuan(price),
        numberData: free,
        postageData: yuan(postage),
        contentData: pictures.slice(3),
        coverData: pictures[0],
        shareData: { title: `${title}，一本讲清从材料到出货`, summary: '六章三百二十页，附材料样片卡', img: pictures[2] },
      })
    },
  })

  api('auth.book', {
    submit({ user, fields }) {
      // A missing number becomes NaN and an empty one 0, and both fail the check below.
      const number = Number(fields.number)
      if (!fields.address)
        return no(400, '请选择收货地址')
      // The county alone may be empty.
      needComplete(Number.isInteger(number) && number >= 1 && number <= 999 && consignee.every(name => fields[name] || name === 's_county'))
      const order = orders.add({ ...pick(fields, ...consignee) as Record<typeof consignee[number], string>, ...costOf(number), uuid: user.id, edition: 'zh', order_no: '', number, status: -1, company_name: '', send_number: '' })
      // The number can be made only now, since create_at and id come from adding the record. The
      // id tells apart orders made at the same moment.
      order.order_no = `B${order.create_at.replace(/\D/g, '')}${order.id}`
      return ok({ order_no: order.order_no }, '下单成功')
    },

    payapp({ user, fields }) {
      // Looking only among the user's own orders makes the number of somebody else's count as not
      // found.
      const order = orders.of(user).find(({ order_no }) => order_no === fields.order_no)
      needFound(order)
      // The amount is in hundredths and comes from the stored order. The callback changes that
      // same record, which is how getItem comes to list it.
      return request({ payer: user, title, amount: totalOf(order), order_no: order.order_no, paid: () => order.status = 0 })
    },

    getItem({ user, fields }) {
      const paid = orders.of(user).filter(order => order.status >= 0 && matches(order, fields, ['status']))
      // The amounts in yuan replace those of the copy, so the stored order keeps its hundredths.
      return ok(page(paid, fields, order => ({
        ...order,
        price_total: yuan(order.price_total),
        postage: yuan(order.postage),
        payment_amount: yuan(totalOf(order)),
      })))
    },
  })

  const buyer = get(chen)
  // The first order is paid and waits to be sent; the other twelve are sent and have a carrier and
  // a parcel number, SJ1470302659 for index 1.
  for (let index = 0; index < 13; index++) {
    // The five numbers repeat, so orders with postage and without it both occur.
    const number = [1, 5, 2, 3, 20][index % 5]
    orders.add({
      ...pick(buyer, 'username', 'phone', 's_province', 's_city', 's_county'),
      address: '振安东路118号衡栎工业园A栋2楼',
      ...costOf(number),
      uuid: buyer.id,
      edition: 'zh',
      order_no: `B${index}`,
      number,
      status: index ? 1 : 0,
      company_name: index ? '顺捷快运' : '',
      send_number: index ? `SJ14${70_295_318 + index * 7_341}` : '',
      create_at: ago(20 + index * 700),
    })
  }
}
