import { computed, ref } from 'vue'
import { system } from '@/platform/system'
import { refusal } from '@/utils/script/table'
import { useEventually } from './eventually'

/** Whether the store still reviews this version. Only an iPhone asks, and takes it for so until the answer comes. */
export function useReview(getStatus: () => Promise<unknown>) {
  if (system.name !== 'ios')
    return ref(false)
  const answer = useEventually(async () => [await getStatus().then(() => false, e => refusal(e).data === system.version)])
  return computed(() => answer.value[0] ?? true)
}
