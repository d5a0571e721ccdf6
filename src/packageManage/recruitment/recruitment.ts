import type { EnterpriseBrief } from '@/packageJichu/enterprise/enterprise'
import type { MembershipAdvice, Resume, ResumeRecord } from '@/packageJichu/jianli/jianli'
import type { Interview, Invitation, JobDetail, JobPost, OfferedJob } from '@/packageJichu/recruitment/recruitment'
import type { Paged } from '@/utils/script/table'
import { ask, change, get, getAll, getOne, getOnly, post } from '@/utils/script/table'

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

/** A job as its employer manages it. */
export type MyJob = JobPost & Pick<JobDetail, 'status' | 'is_delete'>

/** With how many have applied, looked, been invited and called. */
export interface MyJobDetail extends JobDetail {
  deliverTotal: number
  viewTotal: number
  manshiTotal: number
  phoneTotal: number
}

/** 0 open, 1 closed, 2 deleted; -1 is none of them */
export function stateOf({ status, is_delete }: MyJob | MyJobDetail) {
  return is_delete === 1 ? 2 : [0, 1].indexOf(status)
}

/** The enterprise's own jobs. */
export const myJobs = {
  hasCompany: get('/api/v3.auth.center/hasCompany', 'toast'),
  /** what a better membership would bring; no `action` when there is nothing to offer */
  companyStatus: getOnly<MembershipAdvice>('/api/v3.auth.company/companyStatus', 'data'),
  getItem: get<Paged<MyJob>>('/api/v3.auth.(En)joinus/getItem', 'toast'),
  get: getOne<MyJobDetail>('/api/v3.auth.(En)joinus/get', 'data'),
  openJoinus: change<unknown, { id: string }>('/api/v3.auth.(En)joinus/openJoinus', 'toast'),
  closeJoinus: change<unknown, { id: string }>('/api/v3.auth.(En)joinus/closeJoinus', 'toast'),
}

export const auth = {
  getJoinusItem: getAll<OfferedJob[]>('/api/v3.auth.(En)joinus/getJoinusItem', 'reply'),
  getAudition: getOne<Invitation>('/api/v3.auth.(En)joinus/getAudition', 'reply'),
  audition: post<number>('/api/v3.auth.(En)joinus/audition', 'toast'),
  pushAuditionMsg: ask('/api/v3.auth.(En)joinus/pushAuditionMsg', 'always', { silent: true }),
  deliverLst: get<Paged<Application>>('/api/v3.auth.(En)joinus/deliverLst', 'data'),
  getJobs: getOne<Applicant, { id: string, auditionId: string, joinus_id: string }>('/api/v3.auth.(En)joinus/getJobs', 'data'),
  getAuditionByHr: get<Paged<SeekerRow>>('/api/v3.auth.(En)joinus/getAuditionByHr', 'data'),
  getAuditionStatus: getOne<InterviewDetail>('/api/v3.auth.(En)joinus/getAuditionStatus', 'data'),
  addAudOpinion: post<unknown, { id: string, ms_opinion: string, ms_opinion_remark: string }>('/api/v3.auth.(En)joinus/addAudOpinion', 'toast'),
  getBuyJobs: get<Paged<SeekerRow>>('/api/v3.auth.(En)joinus/getBuyJobs', 'data'),
  getHistoryById: get<Paged<SeekerRow>>('/api/v3.auth.(En)joinus/getHistoryById', 'data'),
  getCallPhoneById: get<Paged<SeekerRow>>('/api/v3.auth.(En)joinus/getCallPhoneById', 'data'),
  callphone: change<unknown, { id: number }>('/api/v3.auth.(En)jobs/callPhone', 'always', { silent: true }),
}
