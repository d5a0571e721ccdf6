/*
 * Checks `contactPriceLines`, where a count above 0 outweighs the reason for a type: nopermission
 * with 2 is still offered a free chance.
 */
import { expect, it } from 'vitest'
import { contactPriceLines } from './terms'

const free = '此次购买简历将扣取*1次*免费机会'
const points = '此次购买简历将扣取*15*积分'

// A missing or empty count becomes 0; -1 gives the non-member lines even to diamondmember.
it.each([
  ['diamondmember', 3, ['您确定要购买此简历吗?', '您所在企业账号还剩*3次*免费机会', free]],
  ['platinumemember', 0, ['您当前账号已无免费次数', points]],
  ['exclusivemember', undefined, ['您当前账号已无免费次数', points]],
  ['nopermission', 2, ['您确定要购买此简历吗?', '您当前账号还剩*2次*免费机会', free]],
  ['nopermission', '', ['您所在的企业管理员未授权您使用会员权益', points]],
  ['expiredmember', 0, ['您所在企业的会员已过期', points]],
  ['goldmedalmember', 5, ['您所在企业的还不是平台会员', points]],
  ['diamondmember', -1, ['您所在企业的还不是平台会员', points]],
])('says what a contact costs: %s with %s free chances', (type, lavecount, lines) => {
  expect(contactPriceLines({ type, lavecount, showType: '' })).toEqual(lines)
})
