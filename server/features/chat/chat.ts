/*
 * Keeps two-person chats in memory and serves them over the socket, with a few api endpoints for
 * checking words, reporting and uploading. A client first gets a room id, then lists and sends
 * messages with it; the handlers look that id up among the user's own rooms. Sending stores the
 * message, reports the unread messages to both members and, after a delay, notifies the receiver
 * if they haven't looked. Unread is worked out from one rising message counter shared by all
 * rooms, compared with a mark for each room and member.
 */
import type { Platform } from '../../platform'
import type { Text } from '../../replies'
import type { Person } from '../../sessions'
import type { Attachment } from './cards'
import { files } from '../../files'
import { ago, now, pick } from '../../records'
import { inEdition, nameIn, no, ok } from '../../replies'
import { sessions } from '../../sessions'
import { socket } from '../../socket'
import { people, writesIn } from '../people/people'
import { chen, lin, platformName } from '../people/seeds'
import { cards } from './cards'
import { conversations } from './seeds'

interface Message {
  /**
   * Rises over all rooms together, so it also orders messages of different rooms.
   */
  message_id: number
  from_uid: number
  type: string
  content: string
  /** the file or record that it carries */
  attach_id: string
  length: string
  mtime: string
  /** the sender's own mark: what comes a second time isn't kept twice */
  send_id: string
}

interface Room {
  room_id: number
  /**
   * The order is settled when the room is made; the room list sends the user's place in it as
   * self_index.
   */
  members: [number, number]
  messages: Message[]
  /** the last message that each member has read */
  read: Record<number, number>
}

/** What nobody may write. */
const forbidden = /赌博|代开发票|刷单/
/** How long a phone may take to ask for a new message. */
const patience = 2000

/** Chats between two people. */
export function chat({ api, use, options, push }: Platform) {
  const { get } = use(people)
  const { isSignedIn } = use(sessions)
  const { on, greet, send } = use(socket)
  const { save, mayUse } = use(files)
  const rooms: Room[] = []
  // Plain text has no entry here, so send_message checks it apart and lookups by type allow for
  // nothing being found.
  const attachments: Record<string, Attachment> = {
    image: { accepts: (sender, path) => mayUse(path, sender), show: path => ({ imgurl: path }) },
    voice: { accepts: (sender, path) => mayUse(path, sender), show: path => ({ voiceurl: path }) },
    ...use(cards),
  }
  // Shared by all rooms, so that a single number in listed covers all chats of a user.
  let lastId = 0
  /** the last message that there was when each user looked at the list of chats */
  const listed: Record<number, number> = {}

  /** The same two people always meet in the same room. */
  function roomOf(one: number, other: number): Room {
    // The order of the two doesn't matter: a room made with members [3, 7] is found for 7 and 3 as
    // well.
    let room = rooms.find(({ members }) => members.includes(one) && members.includes(other))
    if (!room) {
      room = { room_id: rooms.length + 1, members: [one, other], messages: [], read: {} }
      rooms.push(room)
    }
    return room
  }

  // Membership is part of the lookup, so the id of a room between two other people gives
  // undefined, just like an id that doesn't exist.
  const ownRoom = (user: Person, id: string) => rooms.find(room => room.room_id === Number(id) && room.members.includes(user.id))
  const otherIn = (room: Room, id: number) => room.members[0] === id ? room.members[1] : room.members[0]
  // Without a mark the limit is 0, below the first id, which is 1. With the mark at 5, messages 4,
  // 6 and 7 from the other member leave 6 and 7 unread.
  const unreadIn = (room: Room, id: number) => room.messages.filter(message => message.from_uid !== id && message.message_id > (room.read[id] ?? 0))
  const unread = (id: number) => rooms.filter(({ members }) => members.includes(id)).flatMap(room => unreadIn(room, id))
  const languageOf = (reader: number) => writesIn(get(reader), 'en') ? 'en' : 'zh'
  /** Phones only count what is unread. */
  const report = (id: number) => send(id, 'push_message', unread(id).map(message => pick(message, 'message_id')))

  function add(room: Room, from: Person, message: Partial<Message>): Message {
    // The message is spread after the defaults but before from_uid and message_id, so it can set
    // its own mtime, as the seeds do, but not its sender or id.
    const added = { type: 'text', content: '', attach_id: '', length: '', mtime: now(), send_id: '', ...message, from_uid: from.id, message_id: ++lastId }
    room.messages.push(added)
    return added
  }

  /** Whoever has the room or the list of chats open asks for the message at once, and needs no notification. */
  function write(room: Room, from: Person, message: Partial<Message>) {
    const written = add(room, from, message)
    const to = otherIn(room, from.id)
    // The sender gets a report too, though their own messages don't count as unread for them.
    room.members.forEach(report)
    if (attachments[written.type]?.isTold?.(written.attach_id, from))
      return
    // Both conditions are tested after the wait, not before: reading the room moves the read mark,
    // and opening the list raises listed to this id or beyond, and either one stops the
    // notification. unref keeps a waiting timer from holding the process open.
    setTimeout(() => {
      if (unreadIn(room, to).includes(written) && written.message_id > (listed[to] ?? 0)) {
        push(to, {
          title: from.username,
          content: written.content || ['发来一条新消息', 'Sent you a message'],
          payload: { msgType: 'chat', rid: room.room_id, uid: from.id, ...pick(from, 'username', 'company', 'position') },
        }, languageOf(to))
      }
    }, patience).unref()
  }

  /** Seeded people answer by themselves, unless somebody is signed in as them. For a closed account the platform does. */
  function answerLater(room: Room, person: Person) {
    if (isSignedIn(person.id))
      return
    // The order of the cases matters: a closed account gets the platform's notice whatever company
    // it names.
    const answer: Text = !person.complete
      ? ['该用户已注销账号，收不到您的消息。', 'This account has been closed. Your message can\'t be delivered.']
      : person.company === platformName
        ? ['您好，这里是Korvane客服，请问有什么可以帮您？', 'Hello, this is Korvane\'s support. How can I help you?']
        : ['您好，消息收到了，我看一下稍后回复您。', 'Hello, I have your message and will get back to you soon.']
    // The language is that of the member who will read the answer, not of the person who gives it.
    const content = inEdition(answer, languageOf(otherIn(room, person.id)))
    // Goes through write, so the answer is reported and notified like any other message. write
    // doesn't call answerLater, so answers don't set off further answers.
    setTimeout(() => write(room, person, { content }), options.answersAfter).unref()
  }

  on('get_room', (user, { uuid }) => {
    const other = get(uuid)
    // Has to come before roomOf, which only tests that both ids are members: the same id twice
    // would match any room this user is in.
    if (other === user)
      throw no(400, '不能与自己聊天')
    return { room_id: roomOf(user.id, other.id).room_id, to_uid: other.id }
  })

  on('get_room_list', (user) => {
    // Covers everything sent so far, which stops notifications still waiting in write. The rooms
    // themselves stay unread.
    listed[user.id] = lastId
    // Rooms without messages are dropped first, so the sort and last_message can rely on there
    // being a last one. The room with the newest message comes first.
    const list = rooms
      .filter(({ members, messages }) => members.includes(user.id) && messages.length)
      .sort((a, b) => b.messages.at(-1)!.message_id - a.messages.at(-1)!.message_id)
      .map(room => ({
        room_id: room.room_id,
        self_index: room.members.indexOf(user.id),
        member_list: room.members.map((id) => {
          const { username, position, company, face } = get(id)
          // Each member's entry carries that member's own count, so the other's entry tells how
          // many of the user's messages they haven't read.
          return { uid: id, uname: nameIn(username, languageOf(user.id)), position, company, face, message_new: unreadIn(room, id).length }
        }),
        last_message: pick(room.messages.at(-1)!, 'message_id', 'type', 'content', 'mtime'),
      }))
    return { length: list.length, list, newMsg: unread(user.id).length }
  })

  /** Reports only what was unread: told of anything, phones ask for the room again. */
  function markRead(room: Room | undefined, user: Person) {
    // unreadIn only looks above the old mark, so the mark can only move forward. A missing room
    // ends here quietly.
    const last = room && unreadIn(room, user.id).at(-1)
    if (last) {
      room.read[user.id] = last.message_id
      report(user.id)
    }
  }

  on('get_message_list', (user, { room_id }) => {
    const room = ownRoom(user, room_id)
    // A room that isn't the user's gives an empty list instead of an error.
    const list = (room?.messages ?? []).map((message) => {
      const sender = get(message.from_uid)
      return {
        ...pick(message, 'from_uid', 'type', 'content', 'length', 'mtime', 'send_id'),
        from_face: sender.face,
        from_uname: nameIn(sender.username, languageOf(user.id)),
        isMe: sender === user ? 1 : 0,
        ...attachments[message.type]?.show(message.attach_id, sender),
      }
    })
    return { length: list.length, list, room_id }
  })

  on('clear_message', (user, { room_id }) => markRead(ownRoom(user, room_id), user))

  on('send_message', (user, { room_id, message_type, content, attach_id, length, send_id }) => {
    const room = ownRoom(user, room_id)
    // Comes before the checks and before write: a repeat with the same mark gets the same answer
    // as the first, and nobody is reported to or notified again. An empty mark is not compared.
    if (send_id && room?.messages.some(message => message.send_id === send_id && message.from_uid === user.id))
      return { send_id }
    // Text needs more than blanks; for other types accepts decides whether this user may send that
    // record. Object.hasOwn keeps inherited names such as toString from counting as types.
    const sendable = message_type === 'text' ? content.trim() : Object.hasOwn(attachments, message_type) && attachments[message_type].accepts(user, attach_id)
    if (!room || !sendable)
      throw no(400, '消息发送失败')
    write(room, user, { type: message_type, content, attach_id, length, send_id })
    answerLater(room, get(otherIn(room, user.id)))
    return { send_id }
  })

  greet(user => report(user.id))

  api('common', {
    checkWord: ({ fields }) => forbidden.test(fields.message) ? no(400, '内容含有敏感词，请修改后再发送') : ok(),
  })

  api('auth.center', {
    jubao({ fields }) {
      get(fields.jubao_id)
      return ok('', '举报成功，我们会尽快核实')
    },
  })

  api('auth.Workerman', {
    uploadImg: async ({ file, user }) => ok(await save(file, user)),
    uploadVoice: async ({ file, user }) => ok(await save(file, user, 'audio/mpeg')),
  })

  // Made ahead of the loop, so this pair has room 1 although their conversation is the last; the
  // loop then finds the same room.
  roomOf(chen, lin)
  for (const lines of conversations) {
    // A Set keeps the order of first appearance, so one is whoever speaks first. A seeded
    // conversation therefore needs lines from both sides.
    const [one, other] = new Set(lines.map(([from]) => from))
    const room = roomOf(one, other)
    for (const [from, hours, content] of lines)
      add(room, get(from), { content, mtime: ago(hours) })
    // Both members have read everything, except in the last conversation, where the mark stops one
    // short: its last line is message 14, the mark is 13, and that line is unread for its
    // receiver.
    const read = lines === conversations.at(-1) ? lastId - 1 : lastId
    room.read = { [one]: read, [other]: read }
  }

  return { roomOf, write }
}
