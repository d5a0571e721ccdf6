/*
 * Checks that `amountOf` keeps whole amounts from the least upwards, and otherwise returns the
 * least with a problem.
 */
import { expect, it } from 'vitest'
import { amountOf } from './recharge'

const whole = '充值金额必须是整数'

// "-300" and the empty text fail as non-digits, before any comparison.
it.each([
  ['100', 100, { amount: 100 }],
  ['99', 100, { amount: 100, problem: '充值金额不能少于100' }],
  ['250', 300, { amount: 300, problem: '充值金额不能少于300' }],
  ['5000', 300, { amount: 5000 }],
  ['12.5', 300, { amount: 300, problem: whole }],
  ['-300', 300, { amount: 300, problem: whole }],
  ['', 100, { amount: 100, problem: whole }],
])('takes "%s" with at least %i', (text, least, result) => {
  expect(amountOf(text, least)).toEqual(result)
})
