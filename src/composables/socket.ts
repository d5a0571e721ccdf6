import { onScopeDispose, ref } from 'vue'
import { readField } from '@/utils/script/client'

interface SocketMessage {
  type: string
  /** 0 is success */
  status: number
  result: any
  msg?: string
}

type Handler = (message: SocketMessage) => void

/** How long an answer is waited for, as to any other request. */
export const PATIENCE = 6000

/** How many messages the user hasn't read. */
export const unread = ref(0)

const listeners = new Map<string, Set<Handler>>()

/** Hears the socket's messages of one type, on a screen as long as it is open. Returns the function that ends it earlier. */
export function onSocket(type: string, handler: Handler) {
  const handlers = listeners.get(type) ?? new Set()
  listeners.set(type, handlers.add(handler))
  const stop = () => handlers.delete(handler)
  onScopeDispose(stop, true)
  return stop
}

/** Takes what the socket brings to the unread count and to the open screens. */
export function receiveMessage(text: string) {
  const message: SocketMessage = JSON.parse(text, readField)
  const { type, status, result } = message
  if (type === 'push_message' && status === 0)
    unread.value = result?.length ?? 0
  if (type === 'get_room_list' && status === 0)
    unread.value = Number(result?.newMsg ?? 0)
  listeners.get(type)?.forEach(handler => handler(message))
}
