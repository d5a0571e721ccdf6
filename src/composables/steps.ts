import type { Ref } from 'vue'
import { ref } from 'vue'
import { usePage } from '@/platform/pages'

/**
 * A step of a longer form. It works on a copy of the record that the step before has handed over,
 * so that going back finds that step as it was.
 */
export function useStep<Form extends object>(initial = {} as Form) {
  const page = usePage()
  const formData = ref({ ...initial, ...JSON.parse(page.query.formData || '{}') }) as Ref<Form>

  return {
    formData,
    /** Opens the next step with the record. */
    handOver: (path: string, record: object = formData.value) => page.togo(path, { formData: JSON.stringify(record) }),
  }
}
