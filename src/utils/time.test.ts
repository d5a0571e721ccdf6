/*
 * Checks that the forms in which the server writes times are read as China's time, and that
 * missing or zero times give empty texts.
 */
import { expect, it, vi } from 'vitest'
import { dayInChina, timeAgo } from './time'

it.each([
  ['2026-01-01 10:00:00', '2小时前', '2026-01-01'],
  ['2026/1/1 0:30', '11小时前', '2026-01-01'],
  ['2025年12月31日', '1天前', '2025-12-31'],
  ['2026-01-01T10:00:00+08:00', '2小时前', '2026-01-01'],
  ['2025-12-31T18:00:00.000000Z', '10小时前', '2026-01-01'],
  [1767232800, '2小时前', '2026-01-01'],
  ['1767232800000', '2小时前', '2026-01-01'],
  ['0000-00-00 00:00:00', '', ''],
  [undefined, '', ''],
])('reads a time of the server\'s, wherever the phone is: %s', (time, ago, day) => {
  // New York lies behind China, so reading in the phone's own zone would give other hours and
  // days.
  vi.stubEnv('TZ', 'America/New_York')
  // Noon in China: 18:00Z of the day before is 02:00 there, ten hours ago and already January 1.
  vi.useFakeTimers({ now: new Date('2026-01-01T04:00:00Z') })
  expect([timeAgo(time), dayInChina(time)]).toEqual([ago, day])
})
