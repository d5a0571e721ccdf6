import { get, post } from '@/composables/api'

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

export interface ChatMessage {
  /** given by the server; a message still on its way has none */
  message_id?: number
  /** given by the sender's phone */
  send_id?: string
  from_uid: number | string
  from_uname: string
  from_face: string
  /** 1: the signed-in user has sent it */
  isMe: 0 | 1
  type: MessageType
  content?: string
  imgurl?: string
  /** of the picture, where the server knows them */
  width?: number
  height?: number
  voiceurl?: string
  /** seconds */
  length?: number
}

/** What both sides have to offer each other; 0 where there is nothing. */
export interface ChatCenterData {
  /** the user's resume, the other's job posts */
  JobsData: { Jobs: number, Joinus: number }
  /** the user's certified enterprise and products */
  CompanyData: { Company: number, Product: number }
  /** the user's open job posts, the other's resume */
  JoinusData: { Joinus: number, Jobs?: { id: number } }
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

export const base = {
  getCheckWord: get('/api/v3.common/checkWord', 'reply'),
}

export const auth = {
  getCenterData: get<ChatCenterData>('/api/v3.auth.center/getCenterData', 'always'),
  jubao: post('/api/v3.auth.center/jubao', 'toast'),
}
