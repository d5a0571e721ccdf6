import { expect, it } from 'vitest'
import { costOf } from './book'

const offer = { nameData: '', coverData: '', priceData: 0.1, postageData: 10.55, numberData: 3 }

it.each([
  [1, offer, { price_total: '0.10', postage: '10.55', payment_amount: '10.65' }],
  [2, offer, { price_total: '0.20', postage: '21.10', payment_amount: '21.30' }],
  [3, offer, { price_total: '0.30', postage: '0.00', payment_amount: '0.30' }],
  [1, { ...offer, numberData: 1 }, { price_total: '0.10', postage: '0.00', payment_amount: '0.10' }],
])('counts the postage of %i copies', (number, offer, cost) => {
  expect(costOf(offer, number)).toEqual(cost)
})
