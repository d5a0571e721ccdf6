/*
 * Checks how plainMobile strips numbers: a bare 86 goes only before an eleven-digit number
 * starting with 1, so 8605550199 keeps it.
 */
import { expect, it } from 'vitest'
import { plainMobile } from './rules'

it.each([
  ['139 1234 5678', '13912345678'],
  ['+86 139-1234-5678', '13912345678'],
  ['0086 13912345678', '13912345678'],
  ['86 13912345678', '13912345678'],
  ['\u202D139 1234 5678\u202C', '13912345678'],
  ['(860) 555-0199', '8605550199'],
  ['+84 912 345 678', '+84912345678'],
])('a number written %s is %s', (written, plain) => {
  expect(plainMobile(written)).toBe(plain)
})
