/*
 * Checks which salary the wheels hold right after mounting, before anybody turns them. Empty
 * values become 1 and 2, zeros become 2 and 4, and stored values stay, even 30 and 40, which the
 * wheels don't offer.
 */
import { expect, it } from 'vitest'
import { createApp, h, reactive } from 'vue'
import SalaryWheels from './SalaryWheels.vue'

it.each([
  ['none chosen yet', '', '', [1, 2]],
  ['none stored yet', 0, 0, [2, 4]],
  ['a stored one', 5, 8, [5, 8]],
  ['one that the wheels don\'t offer', 30, 40, [30, 40]],
] as const)('a salary that nobody has turned: %s', (_, min, max, held) => {
  const salary = reactive<{ min: number | '', max: number | '' }>({ min, max })
  createApp(() => h(SalaryWheels, {
    ...salary,
    'onUpdate:min': value => salary.min = value,
    'onUpdate:max': value => salary.max = value,
  })).mount(document.createElement('div'))
  expect([salary.min, salary.max]).toEqual(held)
})
