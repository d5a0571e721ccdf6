import { expect, it, vi } from 'vitest'
import { createApp, h, nextTick, reactive } from 'vue'
import WheelSheet from '@/components/form/WheelSheet.vue'
import { pageKey } from '@/platform/pages'

it('a wheel whose column gets shorter stands on its last row; an empty one reports nothing', async () => {
  const onConfirm = vi.fn()
  const props = reactive({ show: true, modelValue: [1, 0, 14], columns: [[2024, 2025], '/', Array.from({ length: 12 }, (_, i) => i + 1)] })
  const app = createApp(() => h(WheelSheet, {
    ...props,
    onConfirm,
    'onUpdate:modelValue': (positions: number[]) => props.modelValue = positions,
  }))
  app.provide(pageKey, { path: '/pages/index/mine', query: {}, events: { hide: new Set() } } as any)
  app.mount(document.body)
  await nextTick()
  const confirm = async () => {
    [...document.querySelectorAll('button')].at(-1)!.click()
    await nextTick()
    await nextTick()
  }

  await confirm()
  props.columns = [[2024, 2025], '/', [1, 2, 3]]
  await nextTick()
  await confirm()
  expect(onConfirm.mock.calls).toEqual([[[1, 0, 11]], [[1, 0, 2]]])

  props.columns = [[]]
  await nextTick()
  await confirm()
  expect(onConfirm).toHaveBeenCalledTimes(2)
})
