/*
 * Checks which quote sentences `reportOf` picks and how many parts its blocks hold, with plain
 * objects in place of a server's answer.
 */
import { expect, it } from 'vitest'
import { reportOf } from './report'

const order = { totalCount: 0, quoteCount: 0, optionCount: 0, orderData: [] }

it.each([
  [3, 0, 3, ['提交了', '均还在筛选']],
  [5, 0, 2, ['提交了', '但很遗憾', '其中还有*2条报价*']],
  [5, 0, 0, ['提交了', '但很遗憾']],
  [5, 1, 2, ['提交了', '恭喜您成为了 *1* 订单的供应商', '其中还有*2条报价*']],
  [0, 0, 0, ['还没有订单接单记录']],
])('tells of %i quotes, %i of them chosen and %i still open', (quoteCount, optionCount, siftCount, parts) => {
  // Quotes are the second block; the comparison also fixes the number of lines, so a surplus
  // sentence fails.
  const [, { parts: [{ lines }] }] = reportOf({ order, option: { quoteCount, optionCount, siftCount, orderData: [] } })
  expect(lines).toEqual(parts.map(part => expect.stringContaining(part)))
})

it('stays whole when the server leaves groups out', () => {
  expect(reportOf({})).toEqual([])
  expect(reportOf({ order }).map(({ parts }) => parts.length)).toEqual([1, 1, 2, 2, 1])
})
