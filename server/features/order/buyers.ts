/*
 * Ranks people by the number of orders they placed in the Chinese edition within a chosen period,
 * and serves the ranking together with its banner and rules. Nothing is stored: each request
 * counts the orders again.
 */
import type { Platform } from '../../platform'
import { banner } from '../../banners'
import { ago, contains, page } from '../../records'
import { ok } from '../../replies'
import { brief } from '../contacts/brief'
import { friends } from '../friends/friends'
import { people } from '../people/people'
import { order } from './order'

/** by the ranking's `time`: a week, one, three and six months, a year */
const days = [7, 7, 30, 90, 180, 365]

const rules = `<h3>采购达人榜规则</h3>
<p>榜单按所选时间内发布的有效订单数量排名，每天更新。</p>
<ol><li>只统计审核通过且未删除的采购订单。</li><li>重复或虚假的订单不计入排名，并可能被取消上榜资格。</li><li>每月前三名可获得平台颁发的<strong>采购达人</strong>标识。</li></ol>
<p>对排名有疑问，请联系平台客服。</p>`

/** The most active buyers. */
export function buyers({ api, use }: Platform) {
  const { all } = use(people)
  const { orders } = use(order)
  const { asked } = use(friends)
  const briefOf = use(brief)

  api('order', {
    getOrderPerson({ user: viewer, fields }) {
      // A missing or unknown time falls back to the first entry, 7 days; '3' gives 90.
      const since = ago(24 * (days[Number(fields.time)] ?? days[0]))
      // Stamps are compared as text, so they must share one format that sorts by time. Orders
      // count while is_delete is 1.
      const counted = orders.all.filter(({ edition, is_delete, create_at }) => edition === 'zh' && is_delete === 1 && create_at >= since)
      // People without a counted order drop out. The sort is stable, so equal counts keep the
      // order of all.
      const ranking = all
        .filter(person => contains(fields.keywords, person.username, person.company, person.position))
        .map(person => ({ person, count: counted.filter(({ uuid }) => uuid === person.id).length }))
        .filter(({ count }) => count)
        .sort((a, b) => b.count - a.count)
      return ok(page(ranking, fields, ({ person, count }) => ({
        dq_create_at: person.create_at,
        user: {
          user_id: person.id,
          ...briefOf(person),
          status: asked(viewer, person.id) ? 1 : 0,
          totalOrder: `发布${count}个订单`,
        },
      })))
    },
    getOrderPersonGZ: () => ok({ isuser: 1, pic: banner('ranking'), desc: rules }),
  })
}
