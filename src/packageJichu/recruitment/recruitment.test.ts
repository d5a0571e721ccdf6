import { expect, it, vi } from 'vitest'
import { isMissed } from './recruitment'

it('an international invitation isn\'t missed before its day is over everywhere', () => {
  vi.stubEnv('TZ', 'Asia/Ho_Chi_Minh')
  const tonightInNewYork = { ms_status: 0, ms_date: '2026-01-01' }
  vi.useFakeTimers({ now: new Date('2026-01-02T00:30:00Z') })
  expect([isMissed(tonightInNewYork, true), isMissed(tonightInNewYork, false)]).toEqual([false, true])
  vi.setSystemTime(new Date('2026-01-02T12:30:00Z'))
  expect(isMissed(tonightInNewYork, true)).toBe(true)
})
