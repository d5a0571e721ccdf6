/*
 * Checks when an unanswered invitation counts as missed, with clock and time zone set by hand, and
 * how `salaryOf` words a job's pay.
 */
import { expect, it, vi } from 'vitest'
import { isMissed, salaryOf } from './recruitment'

it('an international invitation isn\'t missed before its day is over everywhere', () => {
  vi.stubEnv('TZ', 'Asia/Ho_Chi_Minh')
  const tonightInNewYork = { ms_status: 0, ms_date: '2026-01-01' }
  // 19:30 on 1 January in New York, but already 2 January in China.
  vi.useFakeTimers({ now: new Date('2026-01-02T00:30:00Z') })
  expect([isMissed(tonightInNewYork, true), isMissed(tonightInNewYork, false)]).toEqual([false, true])
  // Now even UTC-12 has reached 2 January, at 00:30.
  vi.setSystemTime(new Date('2026-01-02T12:30:00Z'))
  expect(isMissed(tonightInNewYork, true)).toBe(true)
})

it.each([
  ['8-12K·13薪', { job_type: 0, months: '13薪' }],
  ['8-12K', {}],
  ['8-12元/时', { job_type: 1, salary_unit: '元/时' }],
  ['$8-12', { currency: 'USD' }],
])('a job pays %s, also in a list that doesn\'t say of which kind it is', (salary, job) => {
  expect(salaryOf({ min_salary: '8', max_salary: '12', ...job })).toBe(salary)
})
