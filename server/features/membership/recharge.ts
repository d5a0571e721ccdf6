/*
 * Sells points and resume packs. Both handlers hand a payment request to `payments`, with a
 * `check` that may refuse it and a `paid` step that credits the user. Recharges are booked under
 * the text `recharged`, and counting these entries decides the least sum for the next one.
 */
import type { Platform } from '../../platform'
import { payments } from '../../payments'
import { no, ok } from '../../replies'
import { employees } from '../enterprise/employees'
import { mine } from '../mine/mine'
import { levelOf, membershipOf } from './membership'
import { points, recharged } from './points'

/** Points and resumes for money. */
export function recharge({ api, use, options }: Platform) {
  const { request } = use(payments)
  const { book, countOf } = use(points)
  const { sponsorOf } = use(employees)

  api('auth.Chongzhi', {
    hasChongzhi: ({ user }) => ok({
      integral: options.pointsPerYuan,
      user: { vip_type: membershipOf(user, sponsorOf(user))?.vip_type ?? 0 },
      hasChongzhi: countOf(user, recharged),
    }),
  })

  api('auth.chongzhi', {
    payappTochongzhi({ user, fields }) {
      const fee = Number(fields.fee)
      // Rounding to cents first removes binary remnants: at 1.15 points per yuan, 350 yuan give
      // 402.49999999999994, which becomes 402.5 and then 403 instead of 402.
      const jifen = Math.round(Number((fee * options.pointsPerYuan).toFixed(2)))
      return request({
        payer: user,
        title: `${jifen}积分`,
        amount: fee * 100,
        // Counts the recharges when it runs, not when the request was made, so a bill for 100
        // fails once another recharge is booked. NaN and fractions fail as well.
        check() {
          const least = countOf(user, recharged) ? 300 : 100
          if (!Number.isSafeInteger(fee) || fee < least)
            throw no(400, `充值金额不能少于${least}`)
        },
        paid: () => book(user, jifen, recharged),
      })
    },

    payappToJobs({ user, fields }) {
      const fee = Number(fields.fee)
      if (![1000, 2000, 3000].includes(fee))
        return no(400, '请选择简历包')
      function check() {
        if (!levelOf(sponsorOf(user)))
          throw no(400, '请先开通企业会员，再充值简历')
      }
      return request({ payer: user, title: `${fee / 10}份简历`, amount: fee * 100, check, paid: () => user.jobtotal += fee / 10 })
    },
  })

  use(mine).counts.isyouhui = () => options.pointsPerYuan > 1 ? 1 : 0
}
