import { ref } from 'vue'
import { usePage } from '@/platform/pages'

/** The function of a button that sends, and whether it is at it. */
export type Sending = ReturnType<typeof useSending<[]>>

/**
 * What a button sends: locked from the tap until the exchange has ended.
 * When it has led to another screen it stays locked until its own screen is shown again.
 */
export function useSending<Args extends unknown[]>(send: (...args: Args) => Promise<unknown>) {
  const page = usePage()
  const busy = ref(false)
  let running = false

  page.onShow(() => {
    if (!running)
      busy.value = false
  })

  async function run(...args: Args) {
    if (busy.value)
      return
    busy.value = running = true
    try {
      await send(...args)
    }
    finally {
      running = false
      busy.value = !page.onTop && !page.late
    }
  }

  return Object.defineProperty(run, 'busy', { get: () => busy.value }) as typeof run & { readonly busy: boolean }
}
