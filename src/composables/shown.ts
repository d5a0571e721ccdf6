import { usePage } from '@/platform/pages'
import { session } from '@/utils/script/session'

/**
 * Asks the server each time the screen is shown, the first time included.
 * Who comes back from the sign-in screen without signing in isn't sent there again.
 */
export function useShown(ask: () => unknown) {
  let asked = false

  usePage().onShow(() => {
    if (!asked || session.token)
      ask()
    asked = true
  })
}
