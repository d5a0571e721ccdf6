import { reactive, ref } from 'vue'
import { usePage } from '@/platform/pages/usePage'

/** The function of a button that sends, and whether it is at it. */
export type Sending = ReturnType<typeof useSending<[]>>

/** What is on its way. */
const underWay = reactive(new Set<string | symbol>())

/**
 * What a button sends: locked from the tap until the exchange has ended.
 * When it has led to another screen it stays locked until its own screen is shown again.
 * With a `name` the lock outlives the screen: opened again, it finds what is still on its way.
 */
export function useSending<Args extends unknown[]>(send: (...args: Args) => Promise<unknown>, name: string | symbol = Symbol('sending')) {
  const page = usePage()
  const ledOn = ref(false)
  const busy = () => ledOn.value || underWay.has(name)

  page.onShow(() => ledOn.value = false)

  async function run(...args: Args) {
    if (busy())
      return
    underWay.add(name)
    try {
      await send(...args)
    }
    finally {
      underWay.delete(name)
      ledOn.value = !page.onTop && !page.isTakenBack
    }
  }

  return Object.defineProperty(run, 'busy', { get: busy }) as typeof run & { readonly busy: boolean }
}
