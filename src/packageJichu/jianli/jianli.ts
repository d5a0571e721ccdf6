import type { JobCategory } from '../recruitment/recruitment'
import type { ContactTerms } from './terms'
import type { Pair } from '@/composables/edition'
import type { Located } from '@/utils/place'
import type { Paged } from '@/utils/script/table'
import { ask, change, get, getAll, getOne, getOnly, post } from '@/utils/script/table'
import { timeAgo } from '@/utils/time'

export interface Resume {
  id: number
  names: string
  /** the name to show, where it isn't the full one */
  alias?: string
  /** how lately the person was there: ready-made, or the time */
  activity?: string
  update_at?: string
  job_suffer: string
  education?: string
  xueli?: string
  /** the salary wished for: ready-made, or its ends */
  pay?: string
  minsalary: number
  maxsalary: number
  avatar: string
  jobs_name: string
  skills: string
}

/** The monthly pay wished for, in thousands: of dollars in the international edition. */
export function rangeOf({ minsalary, maxsalary }: Record<'minsalary' | 'maxsalary', number | ''>, en: boolean): string {
  return minsalary ? `${en ? '$' : ''}${minsalary}-${maxsalary}K` : ''
}

/** The same as others read it: in the server's own words, which may be Chinese and so come second in the international edition. */
export function payOf({ pay = '', ...ends }: Pick<Resume, 'pay' | 'minsalary' | 'maxsalary'>, en: boolean): string {
  const range = rangeOf(ends, en)
  return en ? range || pay : pay || range
}

/** Months are texts such as 2019/7, in some 2019/07. */
export interface WorkEntry {
  /** empty until it has been stored */
  id: number | ''
  company: string
  sector: string
  position: string
  entrytime: string
  lizhitime: string
  workcontent: string
  /** how many there are, with a single one */
  count?: number
}

export interface EduEntry {
  /** empty until it has been stored */
  id: number | ''
  school: string
  education: string
  /** 全日制 or 非全日制, in the Chinese edition */
  type?: string
  major: string
  start_time: string
  end_time: string
  /** how many there are, with a single one */
  count?: number
}

/** A whole resume. */
export interface ResumeRecord extends Resume, Located {
  /** `ownerOf` tells the owner */
  user_id?: number
  uuid?: number
  /** 男 or 女, man or woman */
  sex: string
  birth: string
  job_first: string
  /** 0 to 3, 0 to 2 in the international edition */
  job_status: number
  /** how soon the person would come, in the international edition */
  earliest?: number
  job_cate_id_1: number
  job_cate_id_2: number
  /** 0 public, 1 hidden */
  status: number
  age?: string
  /** only for the owner and those who may call */
  phone?: string
  work: WorkEntry[]
  edu: EduEntry[]
}

/** The owner, whose field each edition names in its own way. */
export const ownerOf = ({ user_id, uuid }: Pick<ResumeRecord, 'user_id' | 'uuid'>) => (user_id || uuid)!

/** The states of looking for a job, by their value. */
export const jobStatusList = {
  zh: ['离职-随时到岗', '在职-月内到岗', '在职-考虑机会', '在职-暂不考虑'],
  en: ['Actively looking for jobs', 'Passively looking for jobs', 'Not looking for jobs'],
}
/** How soon somebody would come, by its value; only the international edition asks. */
export const earliestList = ['Immediate', 'Within one month', 'More than one month']

/** The levels of education, from the lowest. */
export const educations = {
  zh: ['初中及以下', '中专/中技', '高中', '大专', '本科', '硕士', '博士'],
  en: ['High/Senior High School', 'Diploma', 'Bachelor', 'Master', 'Doctor'],
}

/** What an employer has noted on a job seeker: a tag and a text. */
export interface Memo {
  remark: string
  content: string
}

/** A resume with what the employer who reads it has had to do with the job seeker. */
export interface ReadResume extends ResumeRecord {
  collect: number
  /** 0 until an interview has been offered, which `auditionId` names */
  audition: number
  auditionId: number | ''
  /** 1: called, looked at within a month */
  isCallPhone?: number
  isHistory?: number
  remark?: Memo
}

/** How to reach a job seeker. */
export interface Contact {
  phone: string
}

/** A job of the user's own, for which somebody is looked for. */
export type OfferedPost = Pick<ResumeRecord, 'id' | 'job_cate_id_1' | 'job_cate_id_2'> & { job_title: string }

/** What waits in the user's own hiring. */
export interface HiringCounts {
  /** 0: the user has no enterprise */
  hasCompany: number
  /** open jobs, and applications that are new */
  totalJoinus: number
  newsJobs: number
}

/** What a better membership would bring for hiring. */
export interface MembershipAdvice {
  /** empty when there is none */
  action: string
  /** the membership there is */
  member_status: string
  positiontips: string
}

export const base = {
  getcategory: getAll<JobCategory[]>('/api/v3.joinus/getcategory', 'data'),
  /** that of the international edition */
  getCategory: getAll<JobCategory[]>('/api/v3.Enjoinus/getCategory', 'data'),
  getJoinus: getAll<OfferedPost[]>('/api/v3.jobs/getJoinus', 'reply'),
  getItem: get<Paged<Resume>>('/api/v3.(En)jobs/getItem', 'data'),
  get: getOne<ReadResume>('/api/v3.(En)jobs/get', 'reply'),
}

/** What an employer does with a resume; `id` and `code` are the resume's. */
export const auth = {
  /** the user's own resume */
  get: getOnly<ResumeRecord>('/api/v3.auth.(En)jobs/get', 'data'),
  getJoinusCount: getOnly<HiringCounts>('/api/v3.auth.joinus/getJoinusCount', 'reply'),
  companyStatus: getOnly<MembershipAdvice>('/api/v3.auth.company/companyStatus', 'reply'),
  withRemark: ask<string[]>('/api/v3.jobs/withRemark', 'toast'),
  setRemark: post<unknown, { id: number } & Memo>('/api/v3.auth.jobs/setRemark', 'toast'),
  addCollect: post('/api/v3.auth.(En)jobs/addCollect', 'always'),
  delCollect: post('/api/v3.auth.(En)jobs/delCollect', 'always'),
  hasBuyJobs: get<Contact | ContactTerms>('/api/v3.auth.(En)jobs/hasBuyJobs', 'always'),
  buyJianli: change<Contact>('/api/v3.auth.jobs/buyJianli', 'always'),
  callphone: change<unknown, { id: number }>('/api/v3.auth.(En)jobs/callPhone', 'always', { silent: true }),
  getUserData: get('/api/v3.auth.product/getUserData', 'toast'),
  addReport: post('/api/v3.auth.jobs/addReport', 'toast', { loading: true, adds: true }),
}

/** How lately somebody was there. The international server has it in words. */
export function activityOf({ update_at, activity }: Pick<Resume, 'update_at' | 'activity'>, en: boolean) {
  return update_at && !(en && activity) ? `${timeAgo(update_at, en)}活跃` : activity
}

/** A beginning and an end as 2019.7-2021.6. */
export const periodOf = (from: string, to: string) => [from, to].filter(Boolean).map(month => month.replace('/', '.')).join('-')

/** Whether somebody looks for a job, in both editions. */
export const jobStatusOf = ({ job_status }: Pick<ResumeRecord, 'job_status'>): Pair => [jobStatusList.zh[job_status] ?? '', jobStatusList.en[job_status] ?? '']
