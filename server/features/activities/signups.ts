/*
 * Takes sign-ups for activities from the form through payment to approval. `baoming` checks the
 * form against `priceFor` and stores an unpaid sign-up with an order number; `payapp` opens a
 * payment for that number, and the payment calls back to check once more and then to settle. A
 * free sign-up skips the payment and settles at once. Both ways end in `settle`, which marks the
 * sign-up as paid and approves it after a delay. Whether a coupon is spent is read from the paid
 * sign-ups and stored nowhere else.
 */
import type { Platform } from '../../platform'
import type { Stored } from '../../records'
import type { Person } from '../../sessions'
import { payments } from '../../payments'
import { ago, page, pick, plainPhone, Records } from '../../records'
import { isFilled, needComplete, needFound, no, ok } from '../../replies'
import { people } from '../people/people'
import { chen, lin } from '../people/seeds'
import { activities, isOpen } from './activities'
import { coupons, priceOf, states } from './seeds'

/**
 * Drives the type, the completeness check, the prefilled form and the detail reply, so a name
 * added here becomes a required field.
 */
const asked = ['username', 'phone', 'sex', 'email', 'company', 'position', 'mainproducts'] as const

/** One person at one activity. */
interface Signup extends Stored, Record<typeof asked[number], string> {
  activity_id: number
  costname: string
  /**
   * In hundredths of a yuan, while the `money` and `fee` that callers send are in yuan.
   */
  money: number
  coupon_id: number
  /** empty when there is nothing to pay, or no more */
  order_no: string
  is_pay: 0 | 1
  /** 0: to be reviewed, 1: passed, 2: rejected */
  status: 0 | 1 | 2
}

/** Who takes part in activities. */
export function signups({ api, use, options, push }: Platform) {
  const { get, withPhone } = use(people)
  const { activities: offered, row } = use(activities)
  const { request } = use(payments)
  const signups = withPhone(new Records<Signup>())

  // A coupon is spent only by a paid sign-up, so one chosen in an abandoned attempt stays usable.
  const couponsOf = (user: Person) => coupons.filter(({ id, uuid }) =>
    uuid === user.id && !signups.all.some(({ coupon_id, is_pay }) => coupon_id === id && is_pay))

  /** What is due for a sign-up, in hundredths; it ends here when that can't be had, or no more. */
  function priceFor(user: Person, { activity_id, costname, coupon_id }: Pick<Signup, 'activity_id' | 'costname' | 'coupon_id'>): number {
    const activity = offered.get(activity_id)
    const ticket = activity.tickets.find(({ name, status }) => name === costname && !status)
    // A free ticket takes no coupon, so sending one with it is refused below like a spent one. A
    // coupon of 0 means none was chosen.
    const coupon = ticket?.price ? couponsOf(user).find(({ id }) => id === coupon_id) : undefined
    if (!isOpen(activity))
      throw no(400, '报名已结束')
    if (!ticket)
      throw no(400, '该票种已售完，请重新选择')
    if (coupon_id && !coupon)
      throw no(400, '该优惠券已使用，请重新选择')
    return priceOf(ticket, coupon)
  }

  /** The platform's staff look at each one that is settled. */
  function settle(signup: Signup) {
    // Must come before the clean-up, which removes unpaid sign-ups and would otherwise remove this
    // one too.
    signup.is_pay = 1
    // Whoever has paid has tried before, maybe with another phone number.
    signups.all.filter(({ uuid, activity_id, is_pay }) => uuid === signup.uuid && activity_id === signup.activity_id && !is_pay).forEach(tried => signups.remove(tried))
    // The timer is detached with `unref`, so a pending approval doesn't keep the process running.
    setTimeout(() => {
      signup.status = 1
      push(signup.uuid, { title: '报名已通过审核', content: offered.get(signup.activity_id).title, payload: { msgType: 'ActivitySignup' } })
    }, options.answersAfter).unref()
  }

  api('auth.activity', {
    getCoupon: ({ user, fields }) => ok(offered.get(fields.id).tickets.some(({ price }) => price) ? couponsOf(user) : []),

    getbaoming({ user }) {
      const [last] = signups.of(user)
      return ok(last ? pick(last, ...asked) : {})
    },

    baoming({ user, fields }) {
      // Callers send ids as text, while `priceFor` compares coupon ids strictly, as numbers.
      const values = { ...pick(fields, ...asked, 'costname'), activity_id: Number(fields.activity_id), coupon_id: Number(fields.coupon_id) }
      const money = priceFor(user, values)
      needComplete(isFilled(pick(fields, ...asked)))
      // The sum is worked out here, and the caller's is only compared with it: 544 becomes 54400.
      // A mismatch means the user agreed to another price.
      if (money !== Math.round(Number(fields.money) * 100))
        return no(400, '价格已变动，请重新确认')

      // Phone numbers are compared in their plain form, so a country code or spaces don't make a
      // new person. A rejected sign-up is passed over, which lets that person try again.
      const earlier = signups.of(user).find(({ activity_id, phone, status }) => activity_id === values.activity_id && plainPhone(phone) === plainPhone(fields.phone) && status < 2)
      if (earlier?.is_pay)
        return no(400, '该手机号已报名本活动')
      const signup = earlier ?? signups.add({ ...values, money, uuid: user.id, edition: 'zh', order_no: '', is_pay: 0, status: 0 })
      // The amount is part of the number: sign-up 7 goes from HD7-68000 to HD7-54400 when a coupon
      // is added, and a payment opened for the first number lapses. At an unchanged price the
      // number stays valid.
      const order_no = money ? `HD${signup.id}-${money}` : ''
      Object.assign(signup, values, { money, order_no })
      if (!money)
        settle(signup)
      return ok({ order_no }, money ? '报名信息已提交，请完成支付' : '报名成功')
    },

    payapp({ user, fields: { order_no, fee } }) {
      // Settled free sign-ups have an empty order number, so an empty one must match nothing.
      const find = () => signups.of(user).find(signup => order_no && signup.order_no === order_no)
      const signup = find()
      const lapsed = no(400, '订单已失效，请重新报名')
      if (!signup || signup.money !== Math.round(Number(fee) * 100))
        return lapsed
      return request({
        payer: user,
        title: offered.get(signup.activity_id).title,
        amount: signup.money,
        order_no,
        // Runs when the money is about to be taken, perhaps long after the request. The order
        // number must still lead to this same sign-up, and `priceFor` also throws if the ticket
        // has sold out, the activity is over or the coupon is spent.
        check() {
          if (find() !== signup || priceFor(user, signup) !== signup.money)
            throw lapsed
        },
        paid: () => settle(signup),
      })
    },

    /** Tells who organises the activity. */
    pushMsg({ user, fields }) {
      // The caller sends no id, so the sign-up is found by phone number and title, both exactly as
      // stored.
      const signup = signups.of(user).find(({ phone, activity_id }) => phone === fields.phone && offered.get(activity_id).title === fields.title)
      needFound(signup)
      const { id, uuid, title } = offered.get(signup.activity_id)
      push(uuid, { title: '收到新的报名', content: `${signup.username} ${signup.phone} · ${title}`, payload: { msgType: 'Activity', paramsId: id } })
      return ok()
    },

    getMyActivity: ({ user, fields }) => ok(page(signups.of(user), fields, signup => ({
      ...pick(signup, 'id', 'create_at', 'status'),
      Activity: row(offered.get(signup.activity_id)),
    }))),

    getMyActivityDetail({ user, fields }) {
      const signup = signups.own(user, fields.id)
      return ok({ ...pick(signup, 'id', 'status', 'is_pay', ...asked), activity: row(offered.get(signup.activity_id)) })
    },
  })

  // The people who can be signed in take part in more than a page of them.
  for (const uuid of [chen, lin]) {
    // The index picks the state: the first is unpaid, the next three are pending, passed and
    // rejected, and the rest have passed. Each is 205 hours older than the one before.
    for (const [index, activity] of offered.all.slice(-12).entries()) {
      const [ticket] = activity.tickets.filter(({ status }) => !status)
      signups.add({
        ...pick(get(uuid), 'username', 'phone', 'company', 'position'),
        uuid,
        edition: 'zh',
        activity_id: activity.id,
        sex: uuid === chen ? '男' : '女',
        email: `user${uuid}@korvane.example`,
        mainproducts: '双面胶、泡棉模切件',
        costname: ticket.name,
        money: priceOf(ticket),
        coupon_id: 0,
        order_no: '',
        is_pay: index ? 1 : 0,
        status: states[index] ?? 1,
        create_at: ago(30 + index * 205),
      })
    }
  }
}
