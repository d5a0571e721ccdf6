import type { Server } from 'node:http'
import type { WebSocket } from 'ws'
import type { Platform } from './platform'
import type { Person } from './sessions'
import { WebSocketServer } from 'ws'
import { fieldsOf } from './createPlatform'
import { inEdition, refusalOf } from './replies'
import { sessions } from './sessions'

type Message = Record<string, string>

interface Connection {
  token: string
  /** requests that came before the sign-in was done */
  waiting: Message[]
  send: (message: object) => void
}

const pingEvery = 25_000
/** An app asks for a few things before its sign-in is done. */
const mostWaiting = 20

/** The one connection of each open app. Features answer the types of messages that they own. */
export function socket({ use }: Platform) {
  const { signedIn } = use(sessions)
  const connections = new Set<Connection>()
  const answers = new Map<string, (user: Person, message: Message) => unknown>()
  const greetings: ((user: Person) => void)[] = []

  /** A message that can't be answered harms nobody else. */
  function receive(connection: Connection, message: Message) {
    let type = ''
    try {
      type = message.type
      const user = signedIn(connection.token)
      if (type === 'login') {
        login(connection, message)
      }
      else if (type === 'logout') {
        connection.token = ''
      }
      else if (answers.has(type)) {
        if (user)
          connection.send({ type, status: 0, result: answers.get(type)!(user, message) })
        // What was meant for a sign-in that has ended isn't done for the next one.
        else if (connection.token || connection.waiting.length === mostWaiting)
          connection.send({ type, status: 1001 })
        else
          connection.waiting.push(message)
      }
    }
    catch (error) {
      const { code, msg } = refusalOf(error, type)
      connection.send({ type, status: code, msg: inEdition(msg, 'zh') })
    }
  }

  function login(connection: Connection, message: Message) {
    const user = signedIn(message['api-token'])
    if (user?.id !== Number(message.uuid)) {
      connection.send({ type: 'login', status: 1001 })
      return
    }
    connection.token = message['api-token']
    connection.send({ type: 'login', status: 0 })
    greetings.forEach(greet => greet(user!))
    connection.waiting.splice(0).forEach(waiting => receive(connection, waiting))
  }

  function connected(socket: WebSocket) {
    const connection: Connection = { token: '', waiting: [], send: message => socket.send(JSON.stringify(message)) }
    connections.add(connection)
    const pings = setInterval(() => connection.send({ type: 'ping' }), pingEvery)
    socket.on('message', text => receive(connection, parse(String(text))))
    // A message that is too large closes the connection; unheard, its error would end the platform.
    socket.on('error', () => {})
    socket.on('close', () => {
      clearInterval(pings)
      connections.delete(connection)
    })
    connection.send({ type: 'connect', status: 0 })
  }

  const connectionsOf = (id: number) => [...connections].filter(({ token }) => signedIn(token)?.id === id)

  return {
    /** Answers a type of message; what it returns is the reply's `result`. */
    on: (type: string, answer: (user: Person, message: Message) => unknown) => void answers.set(type, answer),
    /** Runs after each sign-in on the socket. */
    greet: (greeting: (user: Person) => void) => void greetings.push(greeting),
    send: (id: number, type: string, result: unknown) => connectionsOf(id).forEach(({ send }) => send({ type, status: 0, result })),
    open: (server: Server) => new WebSocketServer({ server, maxPayload: 64 * 1024, perMessageDeflate: true }).on('connection', connected),
  }
}

function parse(text: string): Message {
  try {
    return fieldsOf(JSON.parse(text))
  }
  catch {
    return fieldsOf({})
  }
}
