/*
 * Pins down which days stay marked after a series of taps, and how days and hours become one text.
 */
import { expect, it } from 'vitest'
import { anyDay, markDay, workingTimeOf } from './workingTime'

/**
 * Where there is a tag for any day, the taps start with it marked, so the first tap on a single
 * day must also clear it.
 */
const marked = (taps: number[], any?: number) => taps.reduce((days, day) => markDay(days, day, any), any ? [any] : [])

it.each([
  [[3, 1], [1, 3]],
  [[3, 1, 1], [3]],
  [[3, 3], []],
  [[5, anyDay], [anyDay]],
  [[anyDay], [anyDay]],
  [[7, 6, 5, 4, 3, 2, 1], [anyDay]],
])('tapping the days %o marks %o', (taps, days) => {
  expect(marked(taps, anyDay)).toEqual(days)
})

it('knows no whole week where there is no tag for it', () => {
  expect(marked([6, 5, 4, 3, 2, 1, 0])).toEqual([0, 1, 2, 3, 4, 5, 6])
})

// An empty `period_type` counts like 0: days and hours are simply joined, which gives an empty
// text when both are empty.
it.each([
  ['周一,周三', 0, '09:00-18:00', '周一,周三09:00-18:00'],
  ['周一,周三', 1, '', '周一,周三/不限'],
  ['不限', 1, '', '不限'],
  ['', '', '', ''],
] as const)('says when one works: %s %s %s', (work_day, period_type, period, text) => {
  expect(workingTimeOf({ work_day, period_type, period }, '不限')).toBe(text)
})
