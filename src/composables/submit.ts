import type { Rule } from './rules'
import { ref } from 'vue'
import { usePage } from '@/platform/pages/usePage'
import { passes } from './rules'
import { useSending } from './sending'

/**
 * What a form's button does: it sends the form once its rules are satisfied. The form outlives a reload of the window: what was
 * typed is there again. `ready`: the form holds what is to be edited.
 */
export function useSubmit<Form extends object>(form: () => Form, rules: () => readonly Rule<Form>[], send: () => unknown, ready = ref(true)) {
  const page = usePage()
  const submit = useSending(async () => {
    if (passes(form(), rules()))
      await send()
  }, page.screen)

  const before = page.keep(() => ready.value ? form() : undefined, submit)
  if (before) {
    Object.assign(form(), before)
    ready.value = true
  }
  return submit
}
