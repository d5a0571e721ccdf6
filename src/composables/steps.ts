import type { Ref } from 'vue'
import { ref } from 'vue'
import { usePage } from '@/platform/pages'
import { session } from '@/utils/script/session'

/**
 * A step of a longer form. It works on a copy of the record that the step before has handed over,
 * so that going back finds that step as it was.
 */
export function useStep<Form extends object>(initial = {} as Form) {
  const page = usePage()
  const { user, formData: record = '{}' } = page.query
  /** Another user has signed in since it was handed over. They begin with the first step. */
  const foreign = !!user && !!session.user && user !== String(session.user.id)
  const formData = ref({ ...initial, ...foreign ? {} : JSON.parse(record) }) as Ref<Form>
  page.onShow(() => foreign && page.back())

  return {
    formData,
    /** Opens the next step with the record. */
    handOver: (path: string, record: object = formData.value) => page.togo(path, { user: session.user?.id, formData: JSON.stringify(record) }),
  }
}
