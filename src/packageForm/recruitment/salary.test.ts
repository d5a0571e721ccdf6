/*
 * Checks the amounts on the salary wheels by the first, the last and the length of each list, for
 * monthly pay by currency and part-time pay by unit.
 */
import { expect, it } from 'vitest'
import { monthlyScale, partTimeAmounts, partTimeScales } from './salary'

const ends = (amounts: number[]) => [amounts[0], amounts.at(-1), amounts.length]

it.each([
  ['CNY', [1, 24, 24], [2, 30, 29], [25, 31, 7]],
  ['USD', [100, 1000, 19], [200, 2000, 37], [1050, 2050, 21]],
  ['VND', [300, 5000, 48], [400, 6000, 57], [5100, 6100, 11]],
])('offers a monthly pay in %s; the upper bounds follow the lower one', (currency, lowest, highest, above) => {
  const scale = monthlyScale(currency)
  // For CNY the highest lower bound is 24, so `above` gives 25 to 31, one step past the 30 that
  // ends the upper list.
  expect([scale.lower, scale.upper, scale.above(scale.lower.at(-1)!)].map(ends)).toEqual([lowest, highest, above])
})

it.each([
  ['元/时', 0, [5, 120, 24], [10, 150, 29]],
  ['元/时', 23, [5, 120, 24], [125, 150, 6]],
  ['元/日', 5, [50, 350, 31], [110, 400, 30]],
  ['元/周', 0, [100, 3500, 35], [200, 4000, 39]],
  ['元/月', 0, [500, 14000, 28], [1000, 16000, 31]],
] as const)('pays a part-time job %s from a step above the lower bound in row %i', (unit, row, lowest, highest) => {
  // Row 23 of 元/时 is 5 + 23 × 5 = 120; dropping 23 amounts from 10 to 150 leaves the six from 125.
  const { lower, upper } = partTimeAmounts(partTimeScales.zh[unit], row)
  expect([ends(lower), ends(upper)]).toEqual([lowest, highest])
})
