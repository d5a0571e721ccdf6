/*
 * Checks the conversion between wheel rows and months, and the wording of work experience, against
 * a fixed day so that the results don't depend on the clock.
 */
import { describe, expect, it } from 'vitest'
import { experienceSince, monthWheels, rowsOf } from './months'

/**
 * Months count from 0 here, so 5 is June.
 */
const june = new Date(2025, 5, 15)

describe('month wheels', () => {
  // Without a first month, row 0 is 1960: row 65 is 2025, where only six months are left and row 8
  // falls back to June.
  it.each([
    ['end with this month', [65, 8], '', '2025/6', 6],
    ['offer whole years before', [64, 8], '', '2024/9', 12],
    ['begin with the first month, also in this year', [0, 0], '2025/3', '2025/3', 4],
    ['of an end that was never turned stand at this year', [Infinity, 5], '2015/9', '2025/6', 6],
    ['keep their rows when the first year moves', [3, 5], '2016/9', '2019/6', 12],
  ] as const)('%s', (_, rows, first, month, months) => {
    const wheels = monthWheels(rows, first, june)
    expect([wheels.month, wheels.months.length]).toEqual([month, months])
  })

  // Rows count from the first month: 2016/09 is six after 2016/3. A year before the first takes
  // row 0.
  it.each([
    ['1985/11', '', [25, 10]],
    ['2016/09', '2016/3', [0, 6]],
    ['1950/5', '', [0, 4]],
  ])('find %s from %s', (stored, first, rows) => expect(rowsOf(stored, first, june)).toEqual(rows))
})

// Whole years are rounded down: 2020/8 to 2025/6 is 58 months, told as 4 years.
it.each([
  ['2020/8', '约4年工作经验'],
  ['2024/6', '约1年工作经验'],
  ['2024/8', '约10月工作经验'],
  ['2025/3', '约3月工作经验'],
  ['2025/6', '暂无工作经历'],
])('who has worked since %s has: %s', (first, text) => expect(experienceSince(first, false, june)).toBe(text))
