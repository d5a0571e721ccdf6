/*
 * Checks totals and the grouping of digits.
 */
import { expect, it } from 'vitest'
import { grouped, totalOf } from './money'

// 1.005 * 100 comes out just below 100.5; toPrecision(15) restores it, so it rounds up to 101
// hundredths.
it.each([
  [12000, 1, '12000.00'],
  ['99.5', 3, '298.50'],
  [0.06, 24999, '1499.94'],
  [1.005, 1, '1.01'],
  [1.15, 3, '3.45'],
])('%s yuan times %i is %s', (price, number, total) => {
  expect(totalOf(price, number)).toBe(total)
})

// Fewer than five digits in a row stay ungrouped, as in 4500.5.
it.each([[5800000, '5,800,000'], ['680000.50', '680,000.50'], [4500.5, '4500.5'], ['12000元左右', '12,000元左右'], ['100000-200000', '100,000-200,000'], ['面议', '面议']])('%s reads %s', (amount, text) => {
  expect(grouped(amount)).toBe(text)
})
