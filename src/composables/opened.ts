import type { Ref } from 'vue'
import { inject, ref, watch } from 'vue'
import { pageKey } from '@/platform/pages/usePage'

/** Whether a sheet has ever been open: before, nothing of it is there. */
export function useOpened(show: Ref<boolean>) {
  const opened = ref(show.value)
  watch(show, () => opened.value = true, { flush: 'sync', once: true })
  return opened
}

/**
 * Whether a sheet is seen. Whoever closes it takes back what it was about to do:
 * an answer that comes later opens no sheet, nor does it close one that has been opened since.
 */
export function useSheet(show: Ref<boolean>) {
  const intent = inject(pageKey, undefined)?.intent
  const seen = ref(false)
  let opened = 0

  watch(show, (wanted) => {
    if (intent?.isTakenBack && (wanted || intent.since < opened)) {
      show.value = seen.value
    }
    else {
      seen.value = wanted
      if (intent && wanted)
        opened = intent.begin()
    }
  }, { immediate: true, flush: 'sync' })

  function close() {
    intent?.takeBack(opened)
    show.value = false
  }

  return { seen, close }
}
