import { usePage } from '@/platform/pages'
import { NoAnswer } from '@/platform/request'
import { socket } from '@/utils/websocket'
import { outgoing, post } from './outbox'
import { onSocket } from './socket'

interface Partner {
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

const PATIENCE = 6000

/** Gives the function that opens the chat with a person. It ends when the chat is open, or no answer came. */
export function useChat() {
  const page = usePage()
  let asked: { uuid: string, enter: (room: Room) => void } | undefined

  function ask() {
    if (asked)
      socket.sendSocketMessage({ msg: JSON.stringify({ type: 'get_room', uuid: asked.uuid }), fail: () => socket.connectSocket() })
  }

  // What a connection takes with it when it breaks is asked of the next.
  onSocket('login', ask)
  onSocket('get_room', ({ result }) => {
    if (String(result?.to_uid) === asked?.uuid) {
      asked?.enter(result)
      asked = undefined
    }
  })

  const roomWith = (uuid: Partner['uuid']) => new Promise<Room>((enter, reject) => {
    asked = { uuid: String(uuid), enter }
    setTimeout(() => reject(new NoAnswer()), PATIENCE)
    ask()
  })

  return async function openChat({ uuid, company, position, username, joinus_id }: Partner, card?: Card) {
    const { room_id, to_uid } = await page.answered(roomWith(uuid))
    if (!page.onTop)
      return
    if (card)
      post(outgoing(room_id, { type: card.message_type, attach_id: card.attach_id }))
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
