import { ref } from 'vue'
import { system } from '@/platform/system'
import { get, refusal } from '@/utils/script/table'

/** Refused while a version is under store review; `data` is that version. */
export const shenheStatus = get<string>('/api/v3.center/shenheStatus', 'reply')

/** Whether the store still reviews this version. Only an iPhone asks, and takes it for so until the answer comes. */
export function useReview(getStatus: () => Promise<unknown>) {
  const reviewing = ref(system.name === 'ios')

  async function ask() {
    try {
      await getStatus()
      reviewing.value = false
    }
    catch (e) {
      reviewing.value = refusal(e).data === system.version
    }
  }
  if (reviewing.value)
    ask()

  return reviewing
}
