import type { Ref } from 'vue'
import { ref, watch } from 'vue'

/** Whether a sheet has ever been open: before, nothing of it is there. */
export function useOpened(show: Ref<boolean>) {
  const opened = ref(show.value)
  watch(show, () => opened.value = true, { flush: 'sync', once: true })
  return opened
}
