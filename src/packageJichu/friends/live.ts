import { ref } from 'vue'
import { useGates } from '@/composables/gates'
import { onSocket, PATIENCE } from '@/composables/socket'
import { useEvent } from '@/platform/events'
import { isInFront } from '@/platform/foreground'
import { usePage } from '@/platform/pages/usePage'
import { session } from '@/utils/script/session'
import { socket } from '@/utils/websocket'

/**
 * Asks the socket for what the screen shows: at the start, whenever it is shown again, at news of these types and at notifications.
 * Gives the function that asks, whether nothing has come in time, and what a tap does about that.
 */
export function useLive(request: { type: string, room_id: string }, news: readonly string[]) {
  const page = usePage()
  const { hasLogin } = useGates()
  /** Some platforms take what is asked for as read. */
  const ask = () => isInFront() && socket.sendSocketMessage({ msg: JSON.stringify(request), fail: () => socket.connectSocket() })

  /** News come in bundles. */
  let soon: ReturnType<typeof setTimeout>
  function refresh() {
    clearTimeout(soon)
    soon = setTimeout(() => page.onTop && ask(), 20)
  }

  let answered = false
  const failed = ref(false)
  function wait() {
    failed.value = false
    setTimeout(() => failed.value = !answered, PATIENCE)
  }
  function reconnect() {
    wait()
    socket.connectSocket()
  }

  ask()
  wait()
  onSocket(request.type, () => answered = true)
  page.onShow(() => answered && refresh())
  for (const type of ['login', ...news])
    onSocket(type, refresh)
  // The socket knows before any request does that the sign-in has ended.
  onSocket('login', ({ status }) => status !== 0 && page.onTop && session.signedIn && hasLogin())
  useEvent('notified', refresh)
  return { refresh, failed, reconnect }
}
