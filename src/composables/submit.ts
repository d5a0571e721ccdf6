import type { Rule } from './rules'
import { ref } from 'vue'
import { usePage } from '@/platform/pages'
import { NoAnswer } from '@/platform/request'
import { confirm } from '@/platform/toast'
import { useEdition } from './edition'
import { passes } from './rules'
import { useSending } from './sending'

/** The screens whose last try got no answer, by path. A later step that is gone back from and come to again still asks. */
export const unanswered = new Set<string>()

/**
 * What a form's button does: it sends the form once its rules are satisfied. The form outlives a reload of the window: what was
 * typed is there again. What was sent without an answer may have arrived, and isn't sent anew unasked; `send` hears that it comes
 * `again`. `ready`: the form holds what is to be edited. `repeatable`: sent again, it changes what has arrived, as a record does
 * that has an `id` already.
 */
export function useSubmit<Form extends object>(
  form: () => Form,
  rules: () => readonly Rule<Form>[],
  send: (again: boolean) => unknown,
  { ready = ref(true), repeatable = false } = {},
) {
  const page = usePage()
  const { t } = useEdition()
  const question = t('刚才已经提交过一次，可能已经成功。确定再次提交吗？', 'This was sent once and may have arrived. Send it again?')
  const { path, query } = page
  if (!query.formData)
    unanswered.delete(path)

  const before = page.keep(() => ready.value ? { form: form(), unanswered: unanswered.has(path) } : undefined)
  if (before) {
    if (before.unanswered)
      unanswered.add(path)
    Object.assign(form(), before.form)
    ready.value = true
  }

  return useSending(async () => {
    const record = form()
    if (!passes(record, rules()))
      return
    const again = unanswered.has(path)
    const changes = repeatable || ('id' in record && !!record.id)
    if (again && !changes && !await confirm({ message: question }))
      return
    unanswered.add(path)
    try {
      await send(again)
      unanswered.delete(path)
    }
    catch (e) {
      if (!(e instanceof NoAnswer))
        unanswered.delete(path)
      throw e
    }
  }, page.screen)
}
