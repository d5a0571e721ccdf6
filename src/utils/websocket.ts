import type { Connection } from '@/platform/socket'
import { settings } from '@/platform/settings'
import { openConnection } from '@/platform/socket'
import { readField } from './script/client'
import { session } from './script/session'

interface Outgoing {
  /** a message as JSON text */
  msg: string
  success?: () => void
  /** never called for a message that waits for the connection to open */
  fail?: (reason: unknown) => void
}

/** The app's one connection for chats and unread counts. */
export const socket = {
  connectSocket,
  closeSocket,
  sendSocketMessage,
  /** This connection's `login` has succeeded. */
  signedIn: false,
  /** Gets every message that isn't about the connection itself. */
  onSocketMessageCallback(_text: string) {},
}

/** When one of these is refused, the connection is of no use any more. */
const chatRequests = ['send_message', 'get_room', 'get_room_list', 'get_message_list']

let connection: Connection | undefined
let opened = false
let queue: string[] = []
let failedBeats = 0
let signInRefused = false

/** Steps to come, each at most once; all end with the connection. */
const waiting = new Map<() => void, ReturnType<typeof setTimeout>>()

function later(step: () => void, ms: number) {
  clearTimeout(waiting.get(step))
  waiting.set(step, setTimeout(step, ms))
}

function closeSocket() {
  waiting.forEach(clearTimeout)
  connection?.close()
}

function connectSocket() {
  closeSocket()
  opened = signInRefused = socket.signedIn = false
  queue = []
  connection = openConnection(settings.socketUrl, {
    open() {
      opened = true
      queue.forEach(msg => sendSocketMessage({ msg }))
      queue = []
      beat()
    },
    message: receive,
    lost: () => later(connectSocket, 1000),
  })
}

function sendSocketMessage({ msg, success, fail }: Outgoing) {
  if (!opened) {
    queue.push(msg)
    return
  }
  try {
    connection!.send(msg)
  }
  catch (e) {
    fail?.(e)
    return
  }
  success?.()
}

function send(message: object) {
  sendSocketMessage({ msg: JSON.stringify(message) })
}

function beat() {
  sendSocketMessage({
    msg: JSON.stringify({ type: 'pong' }),
    success: () => later(beat, 5000),
    fail() {
      failedBeats++
      if (failedBeats > 3)
        connectSocket()
      else
        later(beat, 5000)
    },
  })
}

function signIn() {
  send({ 'type': 'login', 'uuid': session.user?.id, 'api-token': session.token })
}

function receive(text: string) {
  let message: { type?: string, status?: number }
  try {
    message = JSON.parse(text, readField) || {}
  }
  catch {
    return
  }
  const { type = '', status } = message

  if (type === 'ping')
    send({ type: 'pong' })
  if (type === 'connect' && status === 0)
    signIn()
  if (type === 'login')
    socket.signedIn = status === 0

  if (type === 'login' && status === 1003) {
    // A server that refuses again and again is asked once a second.
    later(signIn, signInRefused ? 1000 : 0)
    signInRefused = true
  }
  else if (chatRequests.includes(type) && status !== 0) {
    later(connectSocket, 1000)
  }
  else {
    socket.onSocketMessageCallback(text)
  }
}
