/*
 * Mounts the wheel sheet on reactive props and confirms it three times while its last column
 * shrinks and then all rows go. Updated positions flow back into the props.
 */
import { expect, it, vi } from 'vitest'
import { nextTick, reactive } from 'vue'
import WheelSheet from '@/components/form/WheelSheet.vue'
import { show, tap } from '@/components/testing'

it('a wheel whose column gets shorter stands on its last row; an empty one reports nothing', async () => {
  const onConfirm = vi.fn()
  const props = reactive({
    'show': true,
    'modelValue': [1, 0, 14],
    'columns': [[2024, 2025], '/', Array.from({ length: 12 }, (_, i) => i + 1)] as unknown[],
    onConfirm,
    'onUpdate:modelValue': (positions: number[]): void => void (props.modelValue = positions),
  })
  await show(WheelSheet, props)
  await tap('确定')
  props.columns = [[2024, 2025], '/', [1, 2, 3]]
  await nextTick()
  await tap('确定')
  // Position 14 of twelve rows becomes 11, and with three rows left it becomes 2.
  expect(onConfirm.mock.calls).toEqual([[[1, 0, 11]], [[1, 0, 2]]])

  props.columns = [[]]
  await nextTick()
  await tap('确定')
  // Still two calls: the third confirmation added none.
  expect(onConfirm).toHaveBeenCalledTimes(2)
})
