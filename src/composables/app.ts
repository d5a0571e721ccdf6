import { watch } from 'vue'
import { events } from '@/platform/events'
import { onForeground } from '@/platform/foreground'
import { changeUser, forgetHeld } from '@/platform/pages/pageStack'
import { tabBadge } from '@/platform/pages/tabBadge'
import { push } from '@/platform/phone/push'
import { closeSplash } from '@/platform/splash'
import { storage } from '@/platform/storage'
import { prepareQuestions } from '@/platform/toast'
import { reload } from '@/platform/update'
import { handlePushMessage } from '@/utils/push'
import { session } from '@/utils/script/session'
import { socket } from '@/utils/websocket'
import { receiveMessage, unread } from './socket'

/** What the application does as long as it runs, whatever screen is open. */
export function useAppLifeCycle() {
  setTimeout(closeSplash, 1500)
  prepareQuestions()
  push.listen(handlePushMessage)

  socket.onSocketMessageCallback = receiveMessage
  socket.connectSocket()
  onForeground(inFront => inFront ? socket.connectSocket() : socket.closeSocket())
  events.on('isLogin', (signedIn) => {
    // The socket asks who is signed in only on connecting.
    if (signedIn) {
      socket.connectSocket()
    }
    else {
      session.leave()
      forgetHeld()
    }
  })

  // Windows share one sign-in: what is open here must not be sent for another user.
  storage.onChange(() => session.outdated && reload())

  watch(() => session.user?.id, (id) => {
    unread.value = 0
    push.clear()
    changeUser(id)
  }, { immediate: true, flush: 'sync' })
  watch(unread, count => tabBadge.value = count ? String(count) : '')
}
