import { expect, it, vi } from 'vitest'
import { timeAgo } from './time'

it('tells how long ago a time of the server\'s was, wherever the phone is', () => {
  vi.stubEnv('TZ', 'America/New_York')
  vi.useFakeTimers({ now: new Date('2026-01-01T04:00:00Z') })
  expect(timeAgo('2026-01-01 10:00:00')).toBe('2小时前')
})
