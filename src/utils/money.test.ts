import { expect, it } from 'vitest'
import { totalOf } from './money'

it.each([
  [12000, 1, '12000.00'],
  ['99.5', 3, '298.50'],
  [0.06, 24999, '1499.94'],
  [1.005, 1, '1.01'],
  [1.15, 3, '3.45'],
])('%s yuan times %i is %s', (price, number, total) => {
  expect(totalOf(price, number)).toBe(total)
})
