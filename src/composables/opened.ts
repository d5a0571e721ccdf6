import type { Ref } from 'vue'
import { ref, watch } from 'vue'

/** Whether a sheet has ever been open: before, nothing of it is there. */
export function useOpened(show: Ref<boolean>) {
  const opened = ref(show.value)
  watch(show, () => opened.value = true, { flush: 'sync', once: true })
  return opened
}

/** Gives the function with which an answer closes the sheet that asked, unless that has been closed and opened for something else. */
export function closing(show: Ref<boolean>) {
  let same = true
  watch(show, () => same = false, { flush: 'sync', once: true })
  return () => {
    if (same)
      show.value = false
  }
}
