import { usePage } from '@/platform/pages'
import { socket } from '@/utils/websocket'
import { onSocket } from './socket'

/**
 * Asks the socket for what the screen shows: at the start, whenever it is shown again, and at news of these types.
 * Returns the function that asks.
 */
export function useLive(request: object, news: readonly string[]) {
  const page = usePage()

  /** News come in bundles. */
  let soon: ReturnType<typeof setTimeout>
  function refresh() {
    clearTimeout(soon)
    soon = setTimeout(() => page.onTop && socket.sendSocketMessage({ msg: JSON.stringify(request), fail: () => socket.connectSocket() }), 20)
  }

  refresh()
  page.onShow(refresh)
  for (const type of ['login', ...news])
    onSocket(type, refresh)
  return refresh
}
