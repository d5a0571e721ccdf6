import type { Ref } from 'vue'
import { inject, ref } from 'vue'
import { TakenBack } from '@/platform/pages/intent'
import { openAt } from '@/platform/pages/pageStack'
import { pageKey, usePage } from '@/platform/pages/usePage'
import { session } from '@/utils/script/session'

/** The fields that held something else before. */
function changesOf(record: object, before: Record<string, unknown> = {}) {
  return Object.fromEntries(Object.entries(record).filter(([name, value]) => JSON.stringify(value) !== JSON.stringify(before[name])))
}

/**
 * Whoever goes back from a step of a longer form and on again finds what they have written there. Gives the function that fills the
 * step in with the record it begins with; `isNewer`: what has changed in that meanwhile counts more. The first step `begins` the form.
 */
export function useWritten<Form extends object>(formData: Ref<Form>, begins = false) {
  const { path, onHide } = usePage()
  const page = inject(pageKey)!
  const below = openAt(page.position - 1)
  if (!begins && below && below.path in below.form.drafts)
    page.form = below.form
  const { form } = page
  // What is found again the form has taken by itself.
  let given = page.kept === undefined ? undefined : form.drafts[path]?.given

  onHide(() => {
    // What the server has accepted is no change any more.
    if (page.accepted)
      given = JSON.parse(JSON.stringify(formData.value))
    if (given)
      form.drafts[path] = { given, changed: changesOf(formData.value, given) }
  })

  return (record: object, isNewer = false) => {
    const { given: old, changed = {} } = form.drafts[path] ?? {}
    given = { ...formData.value, ...record } as Record<string, unknown>
    formData.value = JSON.parse(JSON.stringify({ ...given, ...changed, ...isNewer && changesOf(record, old) }))
    form.drafts[path] = { given, changed }
  }
}

/**
 * A step of a longer form. It works on a copy of the record that the step before has handed over,
 * so that going back finds that step as it was, and going on again this one.
 * One that begins a record gives the `initial` one; any other leads back when its form has handed nothing over to this user.
 */
export function useStep<Form extends object>(initial?: Form) {
  const page = usePage()
  const step = inject(pageKey)!
  const { user, formData: given } = page.query
  /** Another user has signed in since it was opened. */
  const isForeign = !!user && !!session.user && user !== String(session.user.id)
  /** One that comes by a link isn't the user's, who would send it unseen with the next button. */
  const isHandedOver = [openAt(step.position - 1), step].some(page => page?.form.handedOver.includes(given))
  const formData = ref(initial ?? {}) as Ref<Form>
  const fill = useWritten(formData, !isHandedOver)
  if (isForeign || !(isHandedOver || initial)) {
    page.onShow(() => page.back())
    throw new TakenBack()
  }
  fill(isHandedOver ? JSON.parse(given) : {}, true)

  return {
    formData,
    /** Opens the next step with the record, and with what else its address says. */
    handOver(path: string, record: object = formData.value, query = {}) {
      const given = JSON.stringify(record)
      step.form.handedOver.push(given)
      return page.nextStep(path, { ...query, user: session.user?.id, formData: given })
    },
  }
}
