/*
 * Keeps the purchase orders of both editions, serves the public board, and lets signed-in people
 * publish, edit, like, save and comment on them. Readers pass through `search`, which filters, and
 * `row`, which leaves the contact data out; a publisher's input passes through `form` before `set`
 * stores it. The quotes store is created here because `row` shows the quoters' avatars, and it is
 * handed back with the orders for `quotes.ts` to fill. Seeding has to wait until the stores it
 * fills exist.
 */
import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import type { Order, Quote } from './types'
import { Comments } from '../../comments'
import { files } from '../../files'
import { Marks } from '../../marks'
import { contains, listOf, matches, page, pick, Records } from '../../records'
import { isFilled, needComplete, needFound, ok, texts } from '../../replies'
import { sms } from '../../sms'
import { ads } from '../ads/ads'
import { enterprise } from '../enterprise/enterprise'
import { points } from '../membership/points'
import { mine } from '../mine/mine'
import { nobody, ownData, people, refusePlatformName } from '../people/people'
import { categories, seedOrders } from './seeds'

/** Purchase demands: the public board, and publishing them. Who takes one is in `quotes.ts`. */
export function order({ api, use }: Platform) {
  const { get, personal } = use(people)
  const { earn } = use(points)
  const { certified } = use(enterprise)
  const places = use(ads)
  const { needOwn, upload } = use(files)
  const { send, verify, needProof } = use(sms)
  const orders = personal(new Records<Order>(), { is_delete: 2, lx_company: '', lx_xingming: nobody.username, lx_phone: '' })
  const quotes = personal(new Records<Quote>(), { ...nobody, avatar: '' })
  const likes = new Marks(orders)
  const favourites = new Marks(orders)
  const comments = new Comments(orders, get)

  /** An order as lists show it: its contact data are for those who took it. */
  function row(order: Order) {
    // Here `order` holds the avatars of those who have quoted; a quote points to its order by
    // `code`.
    return {
      ...pick(order, 'id', 'uuid', 'title', 'content', 'number', 'xingshi', 'order_cate_id', 'order_cate_name', 's_province', 's_city', 's_county', 'read', 'status', 'create_at'),
      order: quotes.all.filter(quote => quote.code === order.id).map(({ avatar }) => avatar),
      likes: likes.count(order),
      pinluns: comments.count(order),
    }
  }

  function search({ fields, edition }: Call) {
    return orders.all.filter(order =>
      order.edition === edition
      && order.is_delete === 1
      && matches(order, fields, ['status', 'order_cate_id', 's_province', 's_city', 's_county'])
      && contains(fields.keywords || fields.keywork, order.title, order.content, order.order_cate_name))
  }

  api(['order', 'Enorder'], {
    getItem(call) {
      // The page number picks the ad: with three ads, page 4 shows index 1. A missing page or an
      // empty list gives NaN, which falls back to index 0.
      const { inList } = places[call.edition]
      return ok({
        ...page(search(call), call.fields, row),
        ad: { data: [inList[Number(call.fields.page) % inList.length || 0]] },
      })
    },
    getDetail({ user, fields }) {
      const order = orders.get(fields.id)
      needFound(order.is_delete === 1)
      // Raised before `row` copies it, so the reply already counts this visit.
      order.read++
      return ok({ ...row(order), ...pick(order, 'edition', 'photo_pic'), like: likes.has(user, order), collect: favourites.has(user, order) })
    },
    getCategory: ({ edition }) => ok(categories[edition]),
    Slider: ({ edition }) => ok(places[edition].orders),
    getComment: comments.get,
  })

  /** What a form sent, checked. */
  function form({ user, fields, edition }: Call<Person>) {
    // Looked up in the edition's own list, so id 21 fits an English order but not a Chinese one; a
    // missing id becomes NaN and matches nothing.
    const category = categories[edition].find(({ id }) => id === Number(fields.order_cate_id))
    const { photo_pic, ...values } = pick(fields, 'title', 'xingshi', 'number', 'content', 's_province', 's_city', 's_county', 'lx_company', 'lx_xingming', 'lx_phone', 'photo_pic')
    const required = [values.title, values.content, values.s_province, values.lx_company, values.lx_xingming, values.lx_phone]
    const photos = listOf(photo_pic)
    // An edit starts from the user's own stored order, whose photos and phone the checks below
    // also receive; a new order has none.
    const kept = fields.id ? orders.own(user, fields.id) : undefined
    needComplete(isFilled(required) && category && photos.length <= 10)
    refusePlatformName(user, pick(fields, 'lx_company', 'lx_xingming'))
    needOwn(user, photos, kept?.photo_pic)
    if (edition === 'zh')
      needProof(user, values.lx_phone, kept?.lx_phone)
    // The category name comes from the table, not the form, and `lx_company_show` ends as 0 or 1:
    // empty input or text that isn't a number gives 0.
    return {
      ...values,
      photo_pic: photos,
      order_cate_id: category.id,
      order_cate_name: category.name,
      lx_company_show: Number(fields.lx_company_show) ? 1 : 0,
    }
  }

  api(['auth.order', 'auth.Enorder'], {
    addLike: likes.add,
    delLike: likes.remove,
    ...favourites.endpoints('order', (record) => {
      const { order: jiedian, ...order } = row(record)
      return { ...order, jiedian }
    }, ({ is_delete }) => is_delete === 1),
    addComment: comments.add,
    delComment: comments.remove,

    getUserData: ({ user }) => ok(ownData(user)),
    sendSms: send('contact'),
    checkVerifyCode: verify,
    upload,

    getOrder: ({ user, fields, edition }) =>
      ok(page(orders.of(user).filter(order => order.edition === edition && matches(order, fields, ['status', 'is_delete'])), fields)),
    get: ({ user, fields }) => ok(orders.own(user, fields.id)),
    set(call) {
      const values = form(call)
      // Only a new order asks for certification; an edit goes straight to saving.
      if (!call.fields.id)
        certified(call.user)
      orders.save<typeof values>(call, values, { status: 0, is_delete: 1, read: 0 })
      if (call.fields.id)
        return ok('', texts.saved)
      // Points come with publishing only, so saving the same order again earns nothing.
      return ok({ jifen: earn(call.user, 'publishOrder', call.edition) }, ['发布成功', 'Published'])
    },
  })

  use(mine).counts.orderTotal = user => orders.of(user).filter(({ edition }) => edition === 'en').length

  // Must happen before `quotes.ts` loops over the orders to make its seed quotes.
  seedOrders({ people: use(people), orders, likes, favourites, comments })

  return { orders, quotes, comments, search, row }
}
