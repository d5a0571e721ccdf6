import { ref } from 'vue'
import { system } from '@/platform/system'
import { refusal } from '@/utils/script/table'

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
