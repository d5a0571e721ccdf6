/*
 * Checks how the end of a period follows its start, beginning with 2024/7 to 2025/1. A start of
 * 2023/3 leaves the end alone; 2025/4 lies after it and pulls it along to 2025/4.
 */
import { expect, it } from 'vitest'
import { nextTick, reactive } from 'vue'
import { show } from '@/components/testing'
import PeriodWheels from './PeriodWheels.vue'

it.each([
  ['stays while it can be chosen', '2023/3', '2025/1'],
  ['is never before the start', '2025/4', '2025/4'],
])('the end of a period %s', async (_, start, end) => {
  const period = reactive({
    'label': '',
    'names': ['', ''],
    'start': '2024/7',
    'end': '2025/1',
    'onUpdate:end': (month: string): void => void (period.end = month),
  })
  await show(PeriodWheels, period)
  period.start = start
  await nextTick()
  expect(period.end).toBe(end)
})
