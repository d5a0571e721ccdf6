import type { Ref } from 'vue'
import { ref } from 'vue'
import { usePage } from '@/platform/pages'
import { session } from '@/utils/script/session'

/** What steps added that were left by going back, by path. It lasts until a form is begun anew. */
const added = new Map<string, object>()

/**
 * A step of a longer form. It works on a copy of the record that the step before has handed over,
 * so that going back finds that step as it was, and going on again this one.
 */
export function useStep<Form extends object>(initial = {} as Form) {
  const page = usePage()
  const { user, formData: record } = page.query
  /** Another user has signed in since it was handed over. They begin with the first step. */
  const foreign = !!user && !!session.user && user !== String(session.user.id)
  const handed = foreign || !record ? {} : JSON.parse(record)
  if ((!record || foreign) && !page.restored)
    added.clear()
  const formData = ref({ ...initial, ...handed, ...added.get(page.path) }) as Ref<Form>
  page.onShow(() => foreign && page.back())
  page.onHide(() => added.set(page.path, Object.fromEntries(Object.entries(formData.value)
    .filter(([name, value]) => JSON.stringify(value) !== JSON.stringify(handed[name])))))

  return {
    formData,
    /** Opens the next step with the record, and with what else its address says. */
    handOver: (path: string, record: object = formData.value, query = {}) =>
      page.togo(path, { ...query, user: session.user?.id, formData: JSON.stringify(record) }),
  }
}
