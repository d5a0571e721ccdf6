import { shallowReactive, shallowRef } from 'vue'
import { settings } from '../settings'
import { storage } from '../storage'

export interface PushMessage {
  title: string
  content: string
  payload?: Record<string, unknown>
}

export interface PushEvent {
  /** arrived while the app runs, or tapped in the notification area */
  type: 'receive' | 'click'
  data: PushMessage
}

export interface Notification extends PushMessage {
  id: number
  /** stands over the pages; later it only waits in the notification area */
  shown: boolean
}

const KEY = 'phone.pushClientId'

/** The newest comes first. */
export const notifications = shallowRef<Notification[]>([])

let lastId = 0
let handler: (event: PushEvent) => void = () => {}

export const push = {
  /** Names this phone to the push service. */
  async clientId(): Promise<string> {
    if (!storage.get(KEY)) {
      const random = crypto.getRandomValues(new Uint8Array(16))
      storage.set(KEY, Array.from(random, byte => byte.toString(16).padStart(2, '0')).join(''))
    }
    return storage.get(KEY)
  },

  async listen(run: (event: PushEvent) => void) {
    handler = run
    const source = new EventSource(`${settings.baseUrl}/local/push?client_id=${await this.clientId()}`)
    let connected = false
    source.onopen = () => connected = true
    source.onmessage = ({ data }) => handler({ type: 'receive', data: JSON.parse(data) })
    // A lost connection is restored by the browser; where there is no push service, nobody knocks again.
    source.onerror = () => connected || source.close()
  },

  /** Adds an entry of its own to the notification area, with the system's sound. */
  notify(message: PushMessage) {
    const notification = shallowReactive({ ...message, id: ++lastId, shown: true })
    notifications.value = [notification, ...notifications.value]
    setTimeout(() => notification.shown = false, 5000)
  },

  clear() {
    notifications.value = []
  },
}

export function dismiss(notification: Notification) {
  notifications.value = notifications.value.filter(other => other !== notification)
}

export function tap(notification: Notification) {
  dismiss(notification)
  const { title, content, payload } = notification
  handler({ type: 'click', data: { title, content, payload } })
}
