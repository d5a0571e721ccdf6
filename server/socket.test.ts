// @vitest-environment node
import { once } from 'node:events'
import { mkdtemp, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { WebSocket } from 'ws'
import { serve } from './start'
import { signIn } from './testing'

/**
 * The tests talk over real sockets to one server, started once on free ports and shared by them
 * all, so what one test stores is still there for the next. Signing in yields a token, and a
 * socket acts for a user only after its own login message with that token.
 */
let server: Awaited<ReturnType<typeof serve>>

beforeAll(async () => {
  const dist = await mkdtemp(join(tmpdir(), 'korvane-'))
  // The server puts its real socket port in place of 8282, which the last test looks for.
  await writeFile(join(dist, 'index.html'), '<meta name="socket-port" content="8282">')
  server = await serve({ port: 0, socketPort: 0, dist })
})
// This also terminates the sockets that the tests leave open.
afterAll(() => server.close())

/** Connects as the app does; `next` waits for a message of a type. */
async function connect(user: { id: number, token: string }) {
  const socket = new WebSocket(`ws://127.0.0.1:${server.socketPort}`)
  const received: any[] = []
  const send = (message: object) => socket.send(JSON.stringify(message))
  socket.on('message', text => received.push(JSON.parse(String(text))))
  // Retries until such a message is there, then takes it out, so that the next call waits for a
  // later one; messages of other types stay for their own calls.
  const next = (type: string) => vi.waitFor(() => {
    const place = received.findIndex(message => message.type === type)
    expect(place, type).not.toBe(-1)
    return received.splice(place, 1)[0]
  })
  // Sending on a socket that is still connecting throws, so the server's greeting comes first.
  await next('connect')
  return { send, next, closed: once(socket, 'close'), login: () => send({ 'type': 'login', 'uuid': user.id, 'api-token': user.token }) }
}

it('carries messages between two people', async () => {
  const [one, two] = [await signIn(server.platform, 1), await signIn(server.platform, 2)]
  const [first, second] = [await connect(one), await connect(two)]
  second.login()
  expect((await second.next('push_message')).result).toHaveLength(0)

  // Asked before the sign-in: answered after it.
  first.send({ type: 'get_room', uuid: two.id })
  first.login()
  const { result: { room_id, to_uid } } = await first.next('get_room')
  expect(to_uid).toBe(two.id)

  first.send({ type: 'send_message', message_type: 'text', room_id, content: '报价已发' })
  expect(await first.next('send_message')).toMatchObject({ status: 0 })
  expect((await second.next('push_message')).result).toHaveLength(1)
  second.send({ type: 'get_message_list', room_id })
  // `isMe` is 0 because the one who reads isn't the one who wrote.
  expect((await second.next('get_message_list')).result.list.at(-1)).toMatchObject({ content: '报价已发', from_uid: one.id, isMe: 0 })
  second.send({ type: 'clear_message', room_id, clear_type: 'unread' })
  expect((await second.next('push_message')).result).toHaveLength(0)
})

it('refuses an ended token and shows nobody another\'s room', async () => {
  const [ended, stranger] = [await signIn(server.platform, 1), await signIn(server.platform, 3)]
  // Ends the session over HTTP; `ended` keeps its token, which the login below still sends.
  await ended.api('auth.center/logout')
  const [first, second] = [await connect(ended), await connect(stranger)]
  first.login()
  const { status } = await first.next('login')
  expect([0, 1003]).not.toContain(status)

  second.login()
  second.send({ type: 'get_message_list', room_id: 1 })
  // Reading gives an empty result with status 0, while sending is refused.
  expect(await second.next('get_message_list')).toMatchObject({ status: 0, result: { length: 0 } })
  second.send({ type: 'send_message', message_type: 'text', room_id: 1, content: '你好' })
  expect((await second.next('send_message')).status).not.toBe(0)
})

it('outlives what it can\'t read, and does nothing in another\'s name', async () => {
  const [one, three] = [await signIn(server.platform, 1), await signIn(server.platform, 3)]
  const { send, next, login } = await connect(three)
  send({ type: 'x'.repeat(1000) })
  // Turning such an object into a string or number throws, and a reply must come all the same.
  send({ type: 'login', uuid: { toString: 1, valueOf: 1 } })
  expect((await next('login')).status).not.toBe(0)
  login()
  send({ type: 'get_room', uuid: one.id })
  const { result: { room_id } } = await next('get_room')
  const said = { type: 'send_message', message_type: 'text', room_id }
  const careless = await connect(three)
  // 30,000 characters of 3 bytes each make 90,000 bytes, over the limit of 65,536, so the server
  // closes this connection; `three` goes on with the other.
  careless.send({ ...said, content: '长'.repeat(30_000) })
  await careless.closed
  // 400 means refused on purpose; an unexpected exception would give 500. Plain objects inherit
  // `constructor`, so a careless lookup by type would find something.
  for (const wrong of [{ content: [[]] }, { message_type: 'constructor' }, { message_type: 'company', attach_id: '' }]) {
    send({ ...said, ...wrong })
    expect((await next('send_message')).status, JSON.stringify(wrong)).toBe(400)
  }

  await three.api('auth.center/logout')
  // The connection still holds the ended token, so this is refused at once instead of waiting for
  // the next login.
  send({ ...said, content: '你好' })
  expect((await next('send_message')).status).not.toBe(0)
  send({ 'type': 'login', 'uuid': one.id, 'api-token': one.token })
  send({ type: 'get_message_list', room_id })
  // Still empty after another user's login: nothing refused above was stored or sent later in that
  // name.
  expect((await next('get_message_list')).result.length).toBe(0)
})

it('tells the app where the socket listens', async () => {
  // `localhost` may lead to the IPv6 address, where a second listener hands its connections to the
  // same server.
  for (const origin of [server.origin, server.origin.replace('localhost', '127.0.0.1')])
    expect(await (await fetch(origin)).text()).toContain(`<meta name="socket-port" content="${server.socketPort}">`)
})
