/*
 * Fixes the random number that mixAd draws, then checks where the advertisement lands and that the
 * rows keep their order.
 */
import { expect, it } from 'vitest'
import { mixAd } from './mixAd'

const almostOne = 0.999

// With 3 rows and a tail of 8, 0.4 gives 0.4 * -5 = -2, and slice counts that from the end: place
// 1.
it.each([
  // rows, tail, random number, place of the advertisement
  [10, 8, 0, 0],
  [10, 8, 0.24, 0],
  [10, 8, 0.25, 1],
  [10, 8, almostOne, 2],
  [10, 0, almostOne, 10],
  [3, 8, 0.09, 0],
  [3, 8, 0.2, 2],
  [3, 8, 0.4, 1],
  [3, 8, almostOne, 0],
  [0, 8, almostOne, 0],
])('%i rows, the last %i kept free, %f drawn: place %i', (length, tail, random, place) => {
  const rows = Array.from({ length }, (_, index) => index)
  const { data: mixed } = mixAd({ data: rows, current_page: 1, last_page: 1 }, {}, tail, () => random)
  expect(mixed.findIndex(row => typeof row === 'object')).toBe(place)
  expect(mixed.filter(row => typeof row === 'number')).toEqual(rows)
})
