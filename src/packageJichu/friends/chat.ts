import type { EnterpriseDetail } from '../enterprise/enterprise'
import type { Resume } from '../jianli/jianli'
import type { ContactTerms } from '../jianli/terms'
import type { Audition, Invitation, JobPost, OfferedJob } from '../recruitment/recruitment'
import type { PricedProduct, Product } from '../supply/supply'
import type { Paged } from '@/utils/script/table'
import { ask, change, get, getAll, getOne, getOnly, post } from '@/utils/script/table'

/** What a message is: a text, a file or the card of a record. */
export type MessageType = 'text' | 'image' | 'voice' | 'product' | 'company' | 'audition' | 'jobs' | 'joinus'

export interface Member {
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
    mtime: string | number
  }
}

/** The member who isn't the signed-in user; missing when that account is gone. */
export function otherIn({ member_list, self_index }: ChatRoom): Member | undefined {
  return member_list[self_index === 1 ? 0 : 1]
}

export interface ChatMessage {
  /** given by the sender's phone; not every platform keeps it */
  send_id?: string
  from_uid: number | string
  from_uname: string
  from_face: string
  /** 1: the signed-in user has sent it */
  isMe: 0 | 1
  type: MessageType
  content?: string
  imgurl?: string
  voiceurl?: string
  /** seconds */
  length?: number
  /** the record that a card shows, if there still is one */
  company?: Pick<EnterpriseDetail, 'id' | 'logo' | 'alias' | 'vip_code' | 'type' | 'main' | 'region_province' | 'region_city' | 'region_area' | 'region_addr'>
  product?: Product
  audition?: Audition & { JobsData?: Resume & { age: string }, JoinusData?: JobPost }
  /** both, on messages about a job and about a resume */
  jobs?: Resume
  joinus?: JobPost
}

/** What both sides have to offer each other; what there is nothing of may be missing. */
export interface ChatCenterData {
  /** the user's resume, the other's job posts and, where the platform tells, whose edition they are */
  JobsData?: { Jobs?: number, Joinus?: number, edition?: 'zh' | 'en' }
  /** the user's certified enterprise and products */
  CompanyData?: { Company?: number, Product?: number }
  /** the user's open job posts, the other's resume */
  JoinusData?: { Joinus?: number, Jobs?: { id: number, edition?: 'zh' | 'en' } }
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

/** On which terms a job seeker's phone number can be had. */
export interface ResumeTerms extends ContactTerms {
  /** free chances taken this year */
  totalcount: number
}

export const base = {
  getJoinusByUuid: get<Paged<JobPost>>('/api/v3.joinus/getJoinusByUuid', 'data'),
  /** refused, a text may not be sent */
  getCheckWord: get('/api/v3.common/checkWord', 'reply'),
}

export const auth = {
  getCenterData: get<ChatCenterData>('/api/v3.auth.center/getCenterData', 'always'),
  /** reports the other user */
  jubao: post('/api/v3.auth.center/jubao', 'toast', { adds: true }),
  myCompany: getOnly<{ cid: number }>('/api/v3.auth.company/myCompany', 'data'),
  getProduct: ask<Paged<PricedProduct>>('/api/v3.auth.product/getItem', 'data'),
  /** 200 or 201: applied, `data` is the application's id */
  deliver: change<number, { id: number | string }>('/api/v3.auth.joinus/deliver', 'always'),
  /** 200: bought before, 202: on these terms, 204: not without an enterprise */
  isBuyJobs: get<{ phone: string } | ResumeTerms>('/api/v3.auth.jobs/isBuyJobs', 'always'),
  /** 203: not enough points */
  buyJobs: change<{ phone: string }>('/api/v3.auth.jobs/buyJobs', 'always'),
  /** notes that the job seeker has been called */
  callphone: change<unknown, { id: number }>('/api/v3.auth.jobs/callPhone', 'always', { silent: true }),
  getAudition: getOne<Invitation>('/api/v3.auth.joinus/getAudition', 'reply'),
  getJoinusItem: getAll<OfferedJob[]>('/api/v3.auth.(En)joinus/getJoinusItem', 'reply'),
  auditionByChat: post<number, Omit<Invitation, 'id'>>('/api/v3.auth.joinus/auditionByChat', 'toast', { adds: true }),
  pushAuditionMsg: ask('/api/v3.auth.joinus/pushAuditionMsg', 'always', { silent: true }),
}
