/*
 * Checks `chatPriceLines` by membership and free chances; a type without a reason of its own, such
 * as platinumemember, gets the question without a price.
 */
import { expect, it } from 'vitest'
import { chatPriceLines } from './terms'

const points = '此次购买简历将扣取*15*积分'

it.each([
  ['diamondmember', 3, ['您确定要购买此简历吗?', '您当前账号还剩*3次*免费机会', '此次购买简历将扣取*1次*免费机会']],
  ['exclusivemember', 0, ['您今年已免费获取*7*次简历', points]],
  ['expiredmember', 3, ['您的会员已过期', points]],
  ['platinumemember', 3, ['您确定要购买此简历吗?']],
])('says in a chat what a resume costs: %s with %i free chances', (type, lavecount, lines) => {
  expect(chatPriceLines({ type, lavecount, totalcount: 7, showType: '' })).toEqual(lines)
})
