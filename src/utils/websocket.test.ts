/*
 * Drives the app's connection through a fake WebSocket and fake timers. Each test begins with one
 * new connection, plays the server through the newest fake, and looks at what was sent, how many
 * sockets were made and which messages reached the callback. The connection belongs to the module
 * and outlives a test, so it is closed after each.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { session } from './script/session'
import { socket } from './websocket'

class FakeSocket {
  static OPEN = 1
  static all: FakeSocket[] = []
  readyState = 0
  sent: string[] = []
  onopen?: () => void
  onmessage?: (event: { data: string }) => void
  onclose?: () => void
  constructor() {
    FakeSocket.all.push(this)
  }

  open() {
    this.readyState = 1
    this.onopen?.()
  }

  says(message: object) {
    this.onmessage?.({ data: JSON.stringify(message) })
  }

  send(text: string) {
    this.sent.push(JSON.parse(text).type)
  }

  /** The browser reports the end later. */
  close() {
    this.readyState = 2
  }

  drop() {
    this.readyState = 3
    this.onclose?.()
  }
}

const all = FakeSocket.all
const last = () => all.at(-1)!
let received: string[]

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('WebSocket', FakeSocket)
  // Emptied in place, because this and `FakeSocket.all` are the same array.
  all.length = 0
  received = []
  socket.onSocketMessageCallback = text => received.push(JSON.parse(text).type)
  // Comes last, so that the socket is a fake one and its timers run on the fake clock.
  socket.connectSocket()
})

afterEach(() => {
  socket.closeSocket()
  vi.useRealTimers()
})

const say = (type: string) => socket.sendSocketMessage({ msg: JSON.stringify({ type }) })

it('sends what waited for the opening, then beats every five seconds', () => {
  say('get_room')
  say('send_message')
  last().open()
  // Nothing is sent before the opening; then the queue goes out in its order, and the first beat
  // follows at once.
  expect(last().sent).toEqual(['get_room', 'send_message', 'pong'])
  vi.advanceTimersByTime(10_000)
  expect(last().sent.slice(3)).toEqual(['pong', 'pong'])
})

it('signs in when the server is ready, and again when asked to', () => {
  // Without a user the id is undefined, and JSON leaves such a field out: the login below has no
  // `uuid`.
  session.end()
  last().open()
  const send = vi.spyOn(last(), 'send')
  last().says({ type: 'connect', status: 0 })
  expect(send).toHaveBeenCalledWith('{"type":"login","api-token":""}')

  last().says({ type: 'login', status: 1003 })
  // The first refusal is answered after 0 ms, which still takes a turn of the timers. The second
  // waits the full 1000 ms, here 900 and 100.
  vi.advanceTimersByTime(0)
  expect(send).toHaveBeenCalledTimes(2)
  last().says({ type: 'login', status: 1003 })
  vi.advanceTimersByTime(900)
  expect(send).toHaveBeenCalledTimes(2)
  vi.advanceTimersByTime(100)
  expect(send).toHaveBeenCalledTimes(3)
  last().says({ type: 'login', status: 0 })
  // The two refused logins are dealt with inside and never reach the callback.
  expect(received).toEqual(['connect', 'login'])
})

it('starts anew a second after a loss or a refused chat request', () => {
  last().open()
  last().says({ type: 'get_room', status: 1 })
  // The refusal has already planned a new connection. The loss plans the same step again, which
  // replaces the timer, so only one socket is added.
  last().drop()
  vi.advanceTimersByTime(999)
  expect(all).toHaveLength(1)
  vi.advanceTimersByTime(1)
  expect(all).toHaveLength(2)
  expect(received).toEqual([])
})

it('isn\'t disturbed by what becomes of an earlier connection', () => {
  const [old] = all
  old.open()
  socket.closeSocket()
  socket.connectSocket()
  last().open()
  old.drop()
  old.says({ type: 'push_message' })
  vi.advanceTimersByTime(5000)
  // Had the loss of the old connection counted, a third one would have been made after a second.
  expect(all).toHaveLength(2)
  expect(last().sent).toEqual(['pong', 'pong'])
  expect(received).toEqual([])
})

it('starts anew at the fourth beat that fails', () => {
  last().open()
  last().readyState = 2
  // The beat at the opening went through. Those at 5, 10 and 15 seconds fail and are only counted;
  // the one at 20 seconds is the fourth.
  vi.advanceTimersByTime(15_000)
  expect(all).toHaveLength(1)
  vi.advanceTimersByTime(5000)
  expect(all).toHaveLength(2)
})
