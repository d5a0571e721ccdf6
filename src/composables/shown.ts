import { useEvent } from '@/platform/events'
import { usePage } from '@/platform/pages/usePage'
import { session } from '@/utils/script/session'

/**
 * Asks the server each time the screen is shown, the first time included, and when what was sent before has arrived late
 * or a notification tells of something new. A tab that is opened later asks then.
 * Who comes back from the sign-in screen without signing in isn't sent there again.
 */
export function useWhenShown(ask: () => unknown) {
  const page = usePage()
  let asked = false

  function show() {
    if (!asked || session.token)
      ask()
    asked = true
  }
  page.onShow(show)
  page.ready.then(() => asked || (page.onTop && show()))
  useEvent('sent', ({ left }) => left && page.onTop && ask())
  useEvent('notified', () => page.onTop && ask())
}

/** Asks again, once the screen is shown, when something was sent above it: a like, a comment or a quote shows on the record's card too. Gives the ids of the records whose screens sent it. */
export function useWhenChanged(ask: (ids: (string | undefined)[]) => unknown) {
  const page = usePage()
  const ids: (string | undefined)[] = []

  function renew() {
    if (page.onTop && ids.length)
      ask(ids.splice(0))
  }
  useEvent('sent', ({ id }) => ids.push(id) && renew())
  page.onShow(renew)
}
