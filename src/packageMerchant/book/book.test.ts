/*
 * Checks that postage is charged for each copy below numberData and dropped from there on: two
 * copies cost 0.2 plus 21.1, three just 0.3.
 */
import { expect, it } from 'vitest'
import { costOf } from './book'

/**
 * In plain floating point 0.1 times 3 is 0.30000000000000004, so missing rounding would fail here.
 */
const offer = { nameData: '', coverData: '', priceData: 0.1, postageData: 10.55, numberData: 3 }

it.each([
  [1, offer, { price_total: 0.1, postage: 10.55, payment_amount: 10.65 }],
  [2, offer, { price_total: 0.2, postage: 21.1, payment_amount: 21.3 }],
  [3, offer, { price_total: 0.3, postage: 0, payment_amount: 0.3 }],
  [1, { ...offer, numberData: 1 }, { price_total: 0.1, postage: 0, payment_amount: 0.1 }],
])('counts the postage of %i copies', (number, offer, cost) => {
  expect(costOf(offer, number)).toEqual(cost)
})
