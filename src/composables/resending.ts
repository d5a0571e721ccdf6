import { ref } from 'vue'
import { useEdition } from '@/composables/edition'
import { usePage } from '@/platform/pages'
import { NoAnswer } from '@/platform/request'
import { confirm } from '@/platform/toast'

/**
 * Sends a form that outlives a reload of the window: what was typed is there again. What was sent without an answer
 * may have arrived, and isn't sent anew unasked. `ready`: the form holds what is to be edited.
 * `repeatable`: sent again, it changes what has arrived.
 */
export function useResending<Form extends object>(form: () => Form, send: () => unknown, { ready = ref(true), repeatable = false } = {}) {
  const page = usePage()
  const { t } = useEdition()
  const question = t('刚才已经提交过一次，可能已经成功。确定再次提交吗？', 'This was sent once and may have arrived. Send it again?')
  let unanswered = false

  const before = page.keep(() => ready.value ? { form: form(), unanswered } : undefined)
  if (before) {
    unanswered = before.unanswered
    Object.assign(form(), before.form)
    ready.value = true
  }

  return async () => {
    if (unanswered && !repeatable && !await confirm({ message: question }))
      return
    unanswered = true
    try {
      await send()
      unanswered = false
    }
    catch (e) {
      unanswered = e instanceof NoAnswer
      throw e
    }
  }
}
