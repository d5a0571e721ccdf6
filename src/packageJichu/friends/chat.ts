/** What a message is: a text, a file or the card of a record. */
export type MessageType = 'text' | 'image' | 'voice' | 'product' | 'company' | 'audition' | 'jobs' | 'joinus'

interface Member {
  uid: number
  uname: string
  position: string
  company: string
  face: string
  /** how many messages this member hasn't read */
  message_new: number
}

/** A room as the list of chats shows it, on the socket's `get_room_list`. */
export interface ChatRoom {
  room_id: number
  member_list: Member[]
  /** the place of the signed-in user among the two members */
  self_index: number
  last_message: {
    message_id: number
    type: MessageType
    content: string
    mtime: string
  }
}

/** One line that stands for a message where it isn't shown whole. */
export function previewOf({ type, content }: { type: MessageType, content?: string }): string {
  const names: Record<MessageType, string | undefined> = {
    text: content,
    image: '[图片]',
    voice: '[语音消息]',
    company: '[企业]',
    product: '[产品]',
    audition: '[招聘消息]',
    jobs: '[简历消息]',
    joinus: '[职位消息]',
  }
  return names[type] ?? ''
}
