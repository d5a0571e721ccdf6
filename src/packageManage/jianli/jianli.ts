import type { EnterpriseBrief } from '@/packageJichu/enterprise/enterprise'
import type { Resume, ResumeRecord } from '@/packageJichu/jianli/jianli'
import type { Interview, JobPost, OfferedJob } from '@/packageJichu/recruitment/recruitment'
import type { Person } from '@/utils/script/session'
import type { Paged } from '@/utils/script/table'
import { change, get, getOne, getOnly, post } from '@/utils/script/table'

/** A job that the user has had to do with; it may be gone. */
export interface JobRecord {
  id: number
  joinus?: JobPost
}

/** An interview that the user has been invited to. */
export interface InterviewRecord extends JobRecord {
  ms_date: string
  ms_datetime: string
  ms_status: number
}

export interface MyInterview extends Interview {
  joinus?: Omit<OfferedJob, 'company' | 'user'> & {
    user?: Person
    company?: EnterpriseBrief & { cover?: string[] }
  }
}

/** The user's own resume, and what came of it. */
export const auth = {
  get: getOnly<ResumeRecord>('/api/v3.auth.(En)jobs/get', 'data'),
  setStatus: change('/api/v3.auth.(En)jobs/setStatus', 'reply'),
  aloneSetJobstatus: post('/api/v3.auth.(En)jobs/aloneSetJobstatus', 'toast'),

  getHistory: get<Paged<JobRecord>>('/api/v3.auth.(En)joinus/getHistory', 'data'),
  getCallPhone: get<Paged<JobRecord>>('/api/v3.auth.(En)joinus/getCallPhone', 'data'),
  getDeliver: get<Paged<JobRecord>>('/api/v3.auth.(En)joinus/getDeliver', 'data'),
  getMyAudition: get<Paged<InterviewRecord>>('/api/v3.auth.(En)joinus/getMyAudition', 'data'),
  getCollect: get<Paged<JobRecord>>('/api/v3.auth.(En)joinus/getCollect', 'data'),
  getMyAuditionDetail: getOne<MyInterview>('/api/v3.auth.(En)joinus/getMyAuditionDetail', 'data'),
  msStatus: post<unknown, { id: number, ms_status: number, ms_opinion: string, ms_opinion_remark: string }>('/api/v3.auth.(En)joinus/msStatus', 'toast'),

  /** resumes that an employer has kept */
  getCollectJobs: get<Paged<{ id: number, jobs: Resume & { edu?: { education: string } } }>>('/api/v3.auth.(En)jobs/getCollect', 'data'),
}
