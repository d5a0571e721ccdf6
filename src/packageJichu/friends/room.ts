import type { ChatMessage, ChatRoom, Member } from './chat'
import type { Outgoing } from './outbox'
import { computed, ref, shallowRef } from 'vue'
import { onSocket } from '@/composables/socket'
import { useEvent } from '@/platform/events'
import { usePage } from '@/platform/pages/usePage'
import { areNamesTrusted } from '@/utils/introduced'
import { socket } from '@/utils/websocket'
import { otherIn } from './chat'
import { useLive } from './live'
import { dropDelivered, waitingFor } from './outbox'

/** A message that the room holds, with its place there. */
interface Stored extends ChatMessage {
  state: 'stored'
  place: number
}

/** What the room holds, and what this phone still has to send. */
export type RoomMessage = Stored | Outgoing

/** The same for a message on its way and once it has arrived. */
export function keyOf({ send_id, place }: RoomMessage) {
  return send_id || place
}

/** The messages of a room, kept up to date while its screen is on top. */
export function useRoom(room_id: string) {
  const page = usePage()
  const stored = shallowRef<Stored[]>([])
  const known = ref(false)

  const { failed, reconnect } = useLive({ type: 'get_message_list', room_id }, ['push_message', 'send_message'])

  onSocket('get_message_list', ({ result }) => {
    // Some platforms don't say which room it is: only the one on top asks.
    if (String(result?.room_id || (page.onTop && room_id)) !== room_id)
      return
    // Only now can somebody read them, and those that have come meanwhile.
    if (!known.value || result?.list?.length > stored.value.length)
      socket.sendSocketMessage({ msg: JSON.stringify({ type: 'clear_message', clear_type: 'unread', room_id }) })
    known.value = true
    if (result?.list)
      stored.value = renew(stored.value, result.list)
    dropDelivered(room_id, stored.value)
  })

  // Another user may have signed in.
  useEvent('isLogin', () => {
    stored.value = []
    known.value = false
  })

  return {
    messages: computed(() => inOrder(stored.value, waitingFor(room_id).filter(isShown))),
    /** the server has told what the room holds */
    known,
    failed,
    reconnect,
  }
}

/** Who the other member is: as the screen before said, or else the server. A link could pass anybody off as the platform. */
export function usePartner(room_id: string, named: Partial<Member>) {
  const partner = shallowRef(named)
  if (areNamesTrusted(room_id, named.uname, named.company, named.position))
    return partner

  const { refresh } = useLive({ type: 'get_room_list', room_id: 'all' }, [])
  // The list has a room from its first message on.
  onSocket('push_message', () => partner.value === named && refresh())
  onSocket('get_room_list', ({ result }) => {
    const room = ((result?.list || []) as ChatRoom[]).find(room => String(room.room_id) === room_id)
    partner.value = (room && otherIn(room)) || partner.value
  })
  return partner
}

/** What is on its way comes last; what couldn't be sent stays where it was written. */
function inOrder(stored: Stored[], waiting: Outgoing[]): RoomMessage[] {
  const placeOf = ({ state, place = stored.length }: Outgoing) => state === 'failed' ? Math.min(place, stored.length) : stored.length
  const before = (place: number) => waiting.filter(message => placeOf(message) === place)
  return [...stored.flatMap((message, place) => [...before(place), message]), ...before(stored.length)]
}

/** The new list; what hasn't changed stays the same object, so that it isn't drawn again. */
function renew(before: Stored[], list: ChatMessage[]): Stored[] {
  return list.map((sent, place) => {
    const message: Stored = { ...sent, state: 'stored', place }
    const old = before[place]
    return JSON.stringify(old) === JSON.stringify(message) ? old : message
  })
}

/** Cards wait: only the server has their record. */
function isShown({ type, state }: Outgoing) {
  return state === 'failed' || ['text', 'image', 'voice'].includes(type)
}
