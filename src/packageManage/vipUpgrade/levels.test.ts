/*
 * Checks statusLine on all five tabs for a row of membership states. A made-up reply carries the
 * personal state and the enterprise's, and the lines expected of it stand in the order of the
 * tabs, as their index is the tab that is asked for.
 */
import { expect, it } from 'vitest'
import { statusLine } from './levels'

/** a gold membership, an enterprise's, and whether each has expired */
function reply([vip_type, goldOver]: number[], [vip_code, over]: number[], code = 200) {
  // The two dates differ, so that a line shows which of the two memberships it was taken from.
  const [gold, company] = ['2027-01-09', '2027-12-31']
  return { code, msg: '', data: {
    user: { face: '', username: '', vip_type, isGuoqi: goldOver, dq_create_at: gold },
    company: { vip_code, isGuoqi: over, vip_end_datetime: company },
    dq_create_at: gold,
    vip_end_datetime: company,
    chongzhitotal: 0,
    viptotal: 0,
  } }
}
/**
 * Neither level is held, so the 1 for expired never comes to matter.
 */
const none = [0, 1]

it.each([
  ['nobody', reply(none, none), ['您不是金牌会员', '您不是铂金会员', '您不是尊享会员', '您不是钻石会员', '您目前还不是会员']],
  ['a gold member', reply([1, 0], none), ['有效期至2027年01月09日', '您不是铂金会员', '您不是尊享会员', '您不是钻石会员', '你是个人金牌会员，有效期至2027年01月09日']],
  ['an expired gold member', reply([1, 1], none), ['', '您不是铂金会员', '您不是尊享会员', '您不是钻石会员', '']],
  ['a diamond enterprise with a gold member', reply([1, 0], [2, 0], 102), ['有效期至2027年01月09日', '您不是铂金会员', '您不是尊享会员', '有效期至2027年12月31日', '你所在企业为钻石会员，有效期至2027年12月31日']],
  ['a platinum enterprise that has expired', reply(none, [3, 1], 105), ['您不是金牌会员', '', '您不是尊享会员', '您不是钻石会员', '']],
])('tells %s on each tab', (_, state, lines) => {
  expect(lines.map((_, tab) => statusLine(tab, state))).toEqual(lines)
})
