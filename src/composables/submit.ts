import type { Rule } from './rules'
import type { SharedForm } from '@/platform/pages/page'
import { computed, inject, ref, shallowReactive } from 'vue'
import { pageKey, usePage } from '@/platform/pages/usePage'
import { passes } from './rules'
import { useSending } from './sending'
import { useUploading } from './upload'

/** For each step that is being sent, its form. */
const underWay = shallowReactive<SharedForm[]>([])

/** The form is being sent, from whichever of its steps: what it holds can't be changed. */
export function useUnderWay() {
  const page = inject(pageKey)!
  return computed(() => underWay.includes(page.form))
}

/**
 * What a form's button does: it sends the form once its rules are satisfied. The form outlives a reload of the window: what was
 * typed is there again. `ready`: the form holds what is to be edited.
 */
export function useSubmit<Form extends object>(form: () => Form, rules: () => readonly Rule<Form>[], send: () => Promise<unknown>, ready = ref(true)) {
  const page = usePage()
  const step = inject(pageKey)!
  const { form: shared } = step
  const uploading = useUploading()
  const submit = useSending(async () => {
    // Who goes forward taps no button that could be locked.
    if (!ready.value || uploading.value || !passes(form(), rules()))
      return
    underWay.push(shared)
    try {
      await send()
    }
    finally {
      underWay.splice(underWay.indexOf(shared), 1)
    }
  }, page.screen)

  const before = page.keep(() => ready.value ? form() : undefined, submit)
  if (before) {
    const isCorrected = step.passedOn !== JSON.stringify(before)
    Object.assign(form(), before)
    ready.value = true
    // What is found again stands in another order.
    if (!isCorrected)
      step.passedOn = JSON.stringify(form())
  }
  return submit
}
