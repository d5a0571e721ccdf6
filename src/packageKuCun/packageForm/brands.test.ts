/*
 * Checks that a retyped brand keeps its place, while empty and repeated names drop out.
 */
import { expect, it } from 'vitest'
import { retyped } from './brands'

it.each([
  [['致圆'], '', '自造', ['致圆', '自造']],
  [['致圆', '自造', '锐轮'], '自造', '老牌', ['致圆', '老牌', '锐轮']],
  [['致圆', '自造'], '自造', '', ['致圆']],
  [['致圆'], '', '', ['致圆']],
  [['致圆'], '', '致圆', ['致圆']],
])('%j with %j retyped to %j', (chosen, before, now, left) => {
  expect(retyped(chosen, before, now)).toEqual(left)
})
