/*
 * Checks what a ticket costs with each kind of coupon, and which message an e-mail address gets.
 */
import { expect, it } from 'vitest'
import { amountOf, emptyParticipant, rules } from './signup'

const voucher = { type: '活动报名现金抵用券', number: 30 }
const percentage = { type: '活动报名折扣券', number: '80' }

// 3.7 at 65 percent is 370 × 65 / 100 = 240.5 hundredths, rounded to 241; a voucher above the
// price stops at 0.
it.each([
  [200, undefined, 200],
  [200, voucher, 170],
  ['200', percentage, 160],
  [299.9, percentage, 239.92],
  [20, voucher, 0],
  [3.7, { ...percentage, number: 65 }, 2.41],
])('a ticket for %s with %o costs %s', (price, coupon, amount) => {
  expect(amountOf({ price }, coupon)).toBe(amount)
})

it.each([
  ['', '请输入您的邮箱'],
  ['li.lei-han_1@mail.korvane.example', undefined],
  ['li@korvane', '您的邮箱格式不正确'],
  ['li..lei@korvane.example', '您的邮箱格式不正确'],
])('an e-mail address of "%s": %s', (email, message) => {
  // All other fields are filled in, so only the address can fail a rule.
  const form = { ...emptyParticipant, username: '李', phone: '1', sex: '男', email, company: 'K', position: 'M', mainproducts: 'T' }
  expect(rules.find(([test]) => !test(form))?.[1]).toBe(message)
})
