import { bring } from '@/platform/lost'
import { usePage } from '@/platform/pages/usePage'
import { NoAnswer } from '@/platform/request'
import { toast } from '@/platform/toast'
import { introduce } from '@/utils/introduced'
import { session } from '@/utils/script/session'
import { socket } from '@/utils/websocket'
import { orSay } from './detail'
import { useEdition } from './edition'
import { onSocket, PATIENCE } from './socket'

/** Whom a chat opens with. */
export interface Partner {
  /** the user's id */
  uuid: number | string
  username: string
  company?: string
  position?: string
  /** the job post that the chat is about */
  joinus_id?: number | string
}

/** A record that is shown in the room first. */
interface Card {
  message_type: 'joinus' | 'jobs'
  attach_id: number | string
}

interface Room {
  room_id: number
  /** the other user's id */
  to_uid: number
}

/** Gives the function that opens the chat with a person. It ends when the chat is open, or no answer came. */
export function useChat() {
  const page = usePage()
  const { t } = useEdition()
  /** with whom somebody waits to chat */
  let asked: { uuid: Partner['uuid'], enter: (room: Room) => void } | undefined

  function ask() {
    if (asked && socket.signedIn)
      socket.sendSocketMessage({ msg: JSON.stringify({ type: 'get_room', uuid: asked.uuid }), fail: () => socket.connectSocket() })
  }

  onSocket('login', ask)
  onSocket('get_room', ({ result }) => {
    if (!asked || String(result?.to_uid) !== String(asked.uuid))
      return
    asked.enter(result)
    asked = undefined
  })

  const roomWith = (uuid: Partner['uuid']) => new Promise<Room>((enter, reject) => {
    const mine = asked = { uuid, enter }
    // It remembers when the tap has asked.
    const silence = new NoAnswer()
    ask()
    setTimeout(() => {
      reject(silence)
      if (asked !== mine)
        return
      asked = undefined
      // The next tap finds a new connection.
      socket.connectSocket()
    }, PATIENCE)
  })

  return async function openChat({ uuid, company, position, username, joinus_id }: Partner, card?: Card) {
    if (session.isMe(uuid))
      return toast(t('不能与自己聊天', 'You can\'t chat with yourself'))
    const [{ room_id, to_uid }, { outgoing, post }] = await page.awaited(orSay(Promise.all([roomWith(uuid), bring(() => import('@/packageJichu/friends/outbox'))])))
    if (!page.onTop)
      return
    if (card)
      post(outgoing(room_id, { type: card.message_type, attach_id: card.attach_id }))
    introduce(room_id, username, company, position)
    await page.togo('/packageJichu/friends/chat', {
      rid: room_id,
      company,
      position,
      uname: username,
      uuid: to_uid,
      ...joinus_id !== undefined && { joinus_id },
    })
  }
}
