import type { Paged } from '@/composables/api'
import type { RecordGroup } from '@/composables/dayGroups'
import type { EnterpriseBrief } from '@/packageJichu/enterprise/enterprise'
import type { Resume, ResumeRecord } from '@/packageJichu/jianli/jianli'
import type { Interview, Invitation, OfferedJob } from '@/packageJichu/recruitment/recruitment'
import { get, post } from '@/composables/api'

/** A job seeker who has had to do with the enterprise. */
export interface SeekerRow {
  id: number
  jobs: Omit<Resume, 'alias' | 'pay' | 'xueli'> & { edu?: { education: string } }
}

/** An application that has come in. */
export interface Application extends SeekerRow {
  joinus_id: number
  /** 0 unread */
  td_status: number
}

/** An applicant's resume, with the application and whether an interview has come of it. */
export interface Applicant extends ResumeRecord {
  user_id: number
  audition: number
  auditionId: number
}

/** An interview with whom, for what and where. */
export interface InterviewDetail extends Interview {
  Jobs?: SeekerRow['jobs'] & { phone: string }
  Joinus?: OfferedJob
  Company?: EnterpriseBrief & { cover?: string[] }
}

type Groups<Row> = Paged<RecordGroup<Row>>

export const auth = {
  getJoinusItem: get<OfferedJob[]>('/api/v3.auth.(En)joinus/getJoinusItem', 'reply'),
  getAudition: get<Invitation>('/api/v3.auth.(En)joinus/getAudition', 'data'),
  audition: post<number>('/api/v3.auth.(En)joinus/audition', 'toast'),
  pushAuditionMsg: post('/api/v3.auth.(En)joinus/pushAuditionMsg', 'always'),
  deliverLst: get<Groups<Application>>('/api/v3.auth.(En)joinus/deliverLst', 'data'),
  getJobs: get<Applicant>('/api/v3.auth.(En)joinus/getJobs', 'data'),
  getAuditionByHr: get<Groups<SeekerRow>>('/api/v3.auth.(En)joinus/getAuditionByHr', 'data'),
  getAuditionStatus: get<InterviewDetail>('/api/v3.auth.(En)joinus/getAuditionStatus', 'data'),
  addAudOpinion: post('/api/v3.auth.(En)joinus/addAudOpinion', 'toast'),
  getBuyJobs: get<Groups<SeekerRow>>('/api/v3.auth.(En)joinus/getBuyJobs', 'data'),
  getHistoryById: get<Groups<SeekerRow>>('/api/v3.auth.(En)joinus/getHistoryById', 'data'),
  getCallPhoneById: get<Groups<SeekerRow>>('/api/v3.auth.(En)joinus/getCallPhoneById', 'data'),
  callphone: get('/api/v3.auth.(En)jobs/callPhone', 'always'),
}
