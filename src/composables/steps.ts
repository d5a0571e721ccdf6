import type { Ref } from 'vue'
import { inject, ref } from 'vue'
import { longForms } from '@/platform/pages/kept'
import { openAt } from '@/platform/pages/pageStack'
import { pageKey, usePage } from '@/platform/pages/usePage'
import { NoAnswer } from '@/platform/request'
import { session } from '@/utils/script/session'

/** The records that steps have handed over. One that comes by a link isn't the user's, who would send it unseen with the next button. */
const handedOver = new Set<string>()

/** The fields that held something else before. */
function changesOf(record: object, before: Record<string, unknown> = {}) {
  return Object.fromEntries(Object.entries(record).filter(([name, value]) => JSON.stringify(value) !== JSON.stringify(before[name])))
}

/**
 * Whoever goes back from a step of a longer form and on again finds what they have written there. Gives the function that fills the
 * step in with the record it begins with; `isNewer`: what has changed in that meanwhile counts more. The first step `begins` the form.
 */
export function useWritten<Form extends object>(formData: Ref<Form>, begins = false) {
  const { path, restored, onHide } = usePage()
  const page = inject(pageKey)!
  page.form ??= (!begins && openAt(page.position - 1)?.form) || String(Date.now())
  const form = longForms[page.form] ??= { sent: {}, left: {} }
  page.sent = form.sent
  let given = restored ? form.left[path]?.given : undefined

  onHide(() => {
    // What the server has taken is no change any more.
    if (page.taken)
      given = JSON.parse(JSON.stringify(formData.value))
    if (given)
      form.left[path] = { given, changed: changesOf(formData.value, given) }
  })

  return (record: object, isNewer = false) => {
    const { given: old, changed = {} } = form.left[path] ?? {}
    given = { ...formData.value, ...record } as Record<string, unknown>
    formData.value = JSON.parse(JSON.stringify({ ...given, ...changed, ...isNewer && changesOf(record, old) }))
    form.left[path] = { given, changed }
  }
}

/**
 * A step of a longer form. It works on a copy of the record that the step before has handed over,
 * so that going back finds that step as it was, and going on again this one.
 * One that begins a record gives the `initial` one; any other leads back when nothing was handed over to this user.
 */
export function useStep<Form extends object>(initial?: Form) {
  const page = usePage()
  const { user, formData: given } = page.query
  const record = page.restored || handedOver.has(given) ? given : undefined
  /** Another user has signed in since it was handed over. */
  const foreign = !!user && !!session.user && user !== String(session.user.id)
  const formData = ref(initial ?? {}) as Ref<Form>
  const fill = useWritten(formData, !record || foreign)
  if (foreign || !(record || initial)) {
    page.onShow(() => page.back())
    throw new NoAnswer()
  }
  fill(record ? JSON.parse(record) : {}, true)

  return {
    formData,
    /** Opens the next step with the record, and with what else its address says. */
    handOver(path: string, record: object = formData.value, query = {}) {
      const given = JSON.stringify(record)
      handedOver.add(given)
      return page.togo(path, { ...query, user: session.user?.id, formData: given })
    },
  }
}
