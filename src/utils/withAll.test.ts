/*
 * Whether a list lacks an entry for all, or marks it by id or by name, exactly one comes out in
 * front.
 */
import { expect, it } from 'vitest'
import { withAll } from './withAll'

it.each([
  [[[1, '胶带']]],
  [[['', '全部'], ['1', '胶带']]],
  [[[0, '所有'], [1, '胶带']]],
  [[[9, '全部'], [1, '胶带']]],
] as const)('offers all of %o once', (choices) => {
  expect(withAll(choices)).toEqual([['', '全部'], ['1', '胶带']])
})
