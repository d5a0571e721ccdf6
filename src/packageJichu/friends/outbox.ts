import type { ChatMessage } from './chat'
import { reactive } from 'vue'
import { onSocket } from '@/composables/socket'
import { isInFront, onForeground } from '@/platform/foreground'
import { underWay } from '@/platform/lost'
import { pageStack } from '@/platform/pages/pageStack'
import { NoAnswer } from '@/platform/request'
import { sleep } from '@/platform/sleep'
import { unsentFiles } from '@/platform/unsentFiles'
import { cache } from '@/utils/script/cache'
import { newSendId } from '@/utils/script/once'
import { session } from '@/utils/script/session'
import { socket } from '@/utils/websocket'

/** A message of the signed-in user on its way to a room. */
export interface Outgoing extends ChatMessage {
  send_id: string
  room_id: string
  /** the uploaded file or the record that it carries */
  attach_id?: string | number
  /** a picture or recording of this phone */
  file?: Blob
  /** `preparing` until it may be sent; `sent` until the room has it in its list */
  state: 'preparing' | 'ready' | 'sent' | 'failed'
  /** how often the server has been handed it */
  tries: number
  /** its upload takes so long that the next ones go first */
  overtaken?: boolean
  /** how many messages stood before it, if known */
  place?: number
  /** how many of the room's messages aren't this one, known once the server has been handed it */
  others?: number
}

const KEY = 'chat.outbox'
const PATIENCE = 10_000
const TRIES = 3
/** how long an open room may take to tell what it holds */
const LOOK = 3000

/** In the order of writing, which is each room's order of sending. It outlives the rooms and the app. */
const outbox: Outgoing[] = reactive((cache.get(KEY) || []).map((message: Outgoing) => ({ ...message, state: message.state === 'sent' ? 'sent' : 'failed' })))
outbox.filter(({ type }) => type === 'image' || type === 'voice').forEach(findFile)
underWay.push(() => outbox.some(({ state }) => state === 'preparing' || state === 'ready'))

/** the one message whose turn it is: the server hasn't answered it yet */
let current: Outgoing | undefined
/** Its room, which is being looked at, is about to tell whether an earlier connection has brought it. */
let unsure = false
let patience: ReturnType<typeof setTimeout>
/** how many messages the rooms have */
const lengths = new Map<string, number>()

function keep() {
  cache.set(KEY, outbox.map(({ file, ...message }) => message))
}

async function findFile(message: Outgoing) {
  const file = await unsentFiles.find(message.send_id)
  if (file)
    Object.assign(message, carrying(message.type, file))
  else
    withdraw(message)
}

function remove(gone: (message: Outgoing) => boolean) {
  const left = outbox.filter(message => !gone(message))
  if (left.length < outbox.length) {
    outbox.filter(message => message.file && gone(message)).forEach(({ send_id }) => unsentFiles.remove(send_id))
    outbox.splice(0, outbox.length, ...left)
    keep()
  }
}

/** Nothing written later in its room is sent before it. */
const holdsItsPlace = ({ state, overtaken }: Outgoing) => state === 'ready' || (state === 'preparing' && !overtaken)

/** The first message that waits has its turn once the one before is answered. */
function sendNext() {
  const waiting = outbox.filter(message => holdsItsPlace(message) && message.from_uid === session.user?.id)
  const next = waiting.find(message => message.state === 'ready' && message === waiting.find(({ room_id }) => room_id === message.room_id))
  if (current || !next)
    return
  if (next.tries === TRIES) {
    next.state = 'failed'
    return sendNext()
  }
  current = next
  clearTimeout(patience)
  patience = setTimeout(giveUp, PATIENCE)
  if (socket.signedIn)
    handOver(next)
}

function handOver(message: Outgoing) {
  const { send_id, room_id, type, content, attach_id, length } = message
  message.tries++
  message.others ??= lengths.get(room_id)
  keep()
  socket.sendSocketMessage({
    msg: JSON.stringify({ type: 'send_message', message_type: type, send_id, room_id, content, attach_id, length }),
    fail: () => socket.connectSocket(),
  })
}

/** Begins with the first one that waits, on this connection. The server drops what it has got before. */
function startAgain() {
  unsure = false
  current = undefined
  sendNext()
}

/** Nobody answers: whatever waits for the connection hasn't been sent. */
function giveUp() {
  current = undefined
  outbox.filter(({ state }) => state === 'ready').forEach(message => message.state = 'failed')
  socket.connectSocket()
}

// Nobody answers an app in the background; it goes on when it has come back.
onForeground(inFront => inFront || clearTimeout(patience))

onSocket('login', ({ status }) => {
  if (status !== 0)
    return
  unsure = !!current && isInFront() && pageStack.top?.query.rid === current.room_id
  clearTimeout(patience)
  patience = setTimeout(startAgain, unsure ? LOOK : 0)
})

onSocket('send_message', ({ result }) => {
  if (!current || (result?.send_id || current.send_id) !== current.send_id)
    return
  clearTimeout(patience)
  current.state = 'sent'
  current = undefined
  keep()
  sendNext()
})

export function outgoing(room_id: string | number, message: Pick<Outgoing, 'type'> & Partial<Outgoing>): Outgoing {
  const { id = '', username = '', face = '' } = session.user ?? {}
  return reactive({
    ...message,
    room_id: String(room_id),
    send_id: newSendId(),
    from_uid: id,
    from_uname: username,
    from_face: face,
    isMe: 1,
    state: 'preparing',
    tries: 0,
  })
}

/** Tries again while the connection is away. */
async function patiently(step: () => Promise<unknown>, goesOn: () => boolean) {
  const end = Date.now() + PATIENCE
  for (;;) {
    try {
      return await step()
    }
    catch (e) {
      if (!(e instanceof NoAnswer) || Date.now() > end || !goesOn())
        throw e
      await sleep(1000)
    }
  }
}

/** What a message with a file of this phone holds. */
export function carrying(type: Outgoing['type'], file: Blob): Partial<Outgoing> {
  return { file, [type === 'image' ? 'imgurl' : 'voiceurl']: URL.createObjectURL(file) }
}

/** Sends a message, for the first time or again, once it has been prepared. It is the latest now. */
export async function post(message: Outgoing, prepare?: (message: Outgoing) => Promise<unknown>) {
  Object.assign(message, { state: 'preparing', tries: 0, overtaken: false, place: lengths.get(message.room_id) })
  outbox.splice(0, outbox.length, ...outbox.filter(other => other !== message), message)
  if (message.file)
    unsentFiles.keep(message.send_id, message.file)
  keep()
  const timer = setTimeout(() => {
    message.overtaken = true
    sendNext()
  }, PATIENCE)
  try {
    await patiently(async () => prepare?.(message), () => message.from_uid === session.user?.id)
    message.state = 'ready'
  }
  catch (e) {
    message.state = 'failed'
    throw e
  }
  finally {
    clearTimeout(timer)
    sendNext()
  }
}

/** Takes a message back that hasn't been sent. */
export function withdraw(message: Outgoing) {
  remove(other => other === message)
}

/** The signed-in user's messages that the room's list doesn't hold yet. */
export function waitingFor(room_id: string): Outgoing[] {
  return outbox.filter(message => message.room_id === room_id && message.from_uid === session.user?.id)
}

/** The room's message at this place is the one that was sent. Where the platform keeps no `send_id`, it's a new one that says the same. */
function isStored({ send_id, others = Infinity, from_uid, type, content }: Outgoing, stored: ChatMessage, place: number) {
  if (stored.send_id)
    return stored.send_id === send_id
  return place >= others && String(stored.from_uid) === String(from_uid) && stored.type === type && (type !== 'text' || stored.content === content)
}

/** The room's list has come: what it holds needs no sending any more. */
export function dropDelivered(room_id: string, list: ChatMessage[]) {
  const waiting = outbox.filter(message => message.room_id === room_id)
  const delivered = new Set<Outgoing>()
  // The same words written twice are two messages: those that have been answered are there for certain.
  const answered = waiting.filter(({ state }) => state === 'sent')
  const candidates = [...answered, ...waiting]
  list.forEach((stored, place) => {
    const message = candidates.find(message => !delivered.has(message) && isStored(message, stored, place))
    if (!message)
      return
    delivered.add(message)
    // What was written after it stays after it.
    waiting.slice(waiting.indexOf(message)).forEach(later => later.place = Math.max(later.place ?? 0, place + 1))
  })
  // The list may be older than the answers, and than the list before.
  const length = Math.max(lengths.get(room_id) ?? 0, list.length + answered.filter(message => !delivered.has(message)).length)
  lengths.set(room_id, length)
  waiting.filter(({ others }) => others !== undefined).forEach(message => message.others = length)
  remove(message => delivered.has(message) || answered.includes(message))
  if (unsure && current?.room_id === room_id)
    startAgain()
}
