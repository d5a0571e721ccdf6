import type { Enterprise, EnterpriseBrief } from '../enterprise/enterprise'
import type { Pair } from '@/composables/edition'
import type { Paged } from '@/utils/script/table'
import { joinPlace, placesIn } from '@/utils/place'
import { ask, change, get, getAll, getOne, getOnly, post } from '@/utils/script/table'
import { dayInChina, timeAgo, today, todayFarWest } from '@/utils/time'

interface PostEvent { create_at: string }

export interface JobPost {
  id: number
  job_title: string
  /** 0 full-time, 1 part-time */
  job_type: number
  /** of an international full-time job: CNY, USD or VND */
  currency?: string
  min_salary: string
  max_salary: string
  /** how many salaries a year has, such as "13薪", if more than twelve */
  months?: string
  /** of a part-time post, such as "USD/day" */
  salary_unit: string
  /** the certified enterprise; the international edition calls it `cid` */
  c_id?: number | ''
  cid?: number | ''
  company?: { alias: string, scale: string, rongzi: string, vip_code?: number }
  s_city: string
  s_county: string
  /** the experience and the education asked for */
  job_suffer: string
  job_xueli: string
  job_welfare: string
  user?: { face: string, username: string, position: string }
  /** how lately the poster was there: ready-made, or the time */
  activity?: string
  update_at?: string
  /** when somebody last applied, called, looked at it */
  hasAudition?: PostEvent
  hasCallphone?: PostEvent
  hasView?: PostEvent
}

/** A job as its own page shows it. */
export interface JobDetail extends Omit<JobPost, 'job_welfare' | 'company' | 'user'> {
  s_province: string
  job_addr: string
  job_welfare: string[]
  /** what there is to do */
  jon_desc: string
  /** 0 open, 1 closed */
  status: number
  /** 1: deleted */
  is_delete: number
  /** 1: among the user's favourites */
  collect: number
  /** 0 until the user has applied */
  audition: number
  user?: { id: number, face: string, username: string, company: string, position: string }
  company?: EnterpriseBrief & { alias: string, cover?: string[] }
  /** the entry of the older directory, where there is no certified enterprise */
  oldcompany?: { id: number, Name: string, ImageUrl: string, address: string }
}

/** An application for a job or an invitation to an interview, with the interview that follows. */
export interface Audition {
  id: number
  /** 1: the job seeker applied, 0: the employer invited */
  from: number
  /** `unread` to `hired` */
  td_status: number
  /** `waiting` to `cancelled`, for the interview */
  ms_status: number
  joinus_id: number
  jobs_id: number
  create_at: string
}

export const [unread, read, invited, unsuitable, hired] = [0, 1, 2, 3, 4]
export const [waiting, accepted, declined, held, cancelled] = [0, 1, 2, 3, 4]

/** The interview that an invitation or an application has led to. */
export interface Interview extends Audition {
  /** the job seeker */
  uuid: number
  ms_date: string
  ms_datetime: string
  ms_remark: string
  /** its result */
  ms_opinion: string
  ms_opinion_remark: string
}

/** What an employer sends to invite a job seeker to an interview. */
export interface Invitation extends Pick<Interview, 'from' | 'ms_date' | 'ms_datetime' | 'ms_remark'> {
  /** empty for a new one */
  id: number | ''
  /** the job seeker and the resume */
  uuid: number | string
  jobs_id: number | string
  /** the job with its publisher and enterprise */
  joinus_id: number | ''
  joinus_uuid: number | ''
  /** the international edition calls it `cid` */
  c_id?: number | ''
  cid?: number | ''
}

/** A job of the user's enterprise, as an interview is offered for it. */
export interface OfferedJob extends JobPost, Pick<JobDetail, 's_province' | 'job_addr' | 'status'> {
  /** its publisher; the international edition calls it `uuid` */
  user_id?: number
  uuid?: number
  linkman_phone: string
}

/** A kind of job, with what belongs to it. */
export interface JobCategory {
  id: number
  title: string
  children?: JobCategory[]
}

/** The same in the international edition, which has a single list. */
export interface JobFunction {
  val: string
  job_cate_id_1: number
}

/** The kind of job that the user looks for. */
export interface JobIntention {
  name: string
  job_cate_id_1: number
  job_cate_id_2: number
}

export const base = {
  getcategory: getAll<JobCategory[]>('/api/v3.(En)joinus/getcategory', 'data'),
  getCate: getAll<JobFunction[]>('/api/v3.(En)joinus/getCate', 'data'),
  getJobs: getOnly<JobIntention>('/api/v3.(En)joinus/getJobs', 'data'),
  getItem: get<Paged<JobPost> & { onTopData?: JobPost[] }>('/api/v3.(En)joinus/getItem', 'data'),
  getDetail: getOne<JobDetail>('/api/v3.(En)joinus/getDetail', 'data'),
  getVipCompany: get<Paged<Enterprise>>('/api/v3.(En)company/getVipCompany', 'toast'),
}

/** What a job seeker does; `id` and `code` are a job's. */
export const auth = {
  getDaiMianshi: get<number>('/api/v3.auth.(En)joinus/getDaiMianshi', 'data'),
  getUserJobs: get('/api/v3.auth.(En)joinus/getUserJobs', 'always'),
  deliver: change<number, { id: number | string }>('/api/v3.auth.(En)joinus/deliver', 'always', { adds: true }),
  pushDeliverMsg: ask('/api/v3.auth.(En)joinus/pushDeliverMsg', 'always', { silent: true }),
  callPhone: change<string, { id: string }>('/api/v3.auth.(En)joinus/callPhone', 'toast'),
  addCollect: post('/api/v3.auth.(En)joinus/addCollect', 'always'),
  delCollect: post('/api/v3.auth.(En)joinus/delCollect', 'always'),
  /** marks the user's resume as active now */
  setJobsUpdateAt: ask('/api/v3.auth.(En)jobs/setUpdateAt', 'always', { silent: true }),
}

export interface ReportCategory {
  id: number
  name: string
  remark: string
}

/** Reports of jobs, and of orders. */
export const reports = {
  getReportCate: getAll<ReportCategory[]>('/api/v3.auth.(En)joinus/getReportCate', 'toast'),
  orderGetReportCate: getAll<ReportCategory[]>('/api/v3.auth.order/getReportCate', 'toast'),
  getReportCateByPid: getAll<{ name: string }[]>('/api/v3.auth.(En)joinus/getReportCateByPid', 'data'),
  orderGetReportCateByPid: getAll<{ name: string }[]>('/api/v3.auth.order/getReportCateByPid', 'data'),
  addReport: post('/api/v3.auth.(En)joinus/addReport', 'toast', { loading: true, adds: true }),
  orderAddReport: post('/api/v3.auth.order/addReport', 'toast', { loading: true, adds: true }),
}

const currencies: Record<string, [sign: string, unit: string]> = { CNY: ['￥', 'K'], USD: ['$', ''], VND: ['₫', 'W'] }

type Salary = Pick<JobPost, 'currency' | 'min_salary' | 'max_salary' | 'months'> & Partial<Pick<JobPost, 'job_type' | 'salary_unit'>>

/** What a job pays: in thousands of yuan a month, unless it names a currency or a unit. Some lists don't say of which kind it is. */
export function salaryOf({ currency = '', job_type, min_salary, max_salary, months, salary_unit = '' }: Salary): string {
  if (!max_salary)
    return ''
  const fullTime = job_type === 0 || !(job_type || salary_unit)
  const range = `${min_salary}-${max_salary}`
  if (currency in currencies) {
    const [sign, unit] = currencies[currency]
    return sign + range + (fullTime ? unit : salary_unit)
  }
  return fullTime ? [`${range}K`, months].filter(Boolean).join('·') : range + salary_unit
}

/** Its day is over; that of an international interview lasts as long as it does anywhere. */
export function isPast({ ms_date }: Pick<Interview, 'ms_date'>, international: boolean): boolean {
  return dayInChina(ms_date) < (international ? todayFarWest() : today())
}

/** Nobody has answered the invitation in time. */
export function isMissed(interview: Pick<Interview, 'ms_status' | 'ms_date'>, international: boolean): boolean {
  return interview.ms_status === waiting && !!interview.ms_date && isPast(interview, international)
}

/** Where one would work, in both editions. */
export function workplaceOf({ s_province, s_city, s_county, job_addr }: Pick<OfferedJob, 's_province' | 's_city' | 's_county' | 'job_addr'>): Pair {
  const parts = placesIn(s_province, s_city, s_county, job_addr)
  return [joinPlace(...parts), parts.reverse().join(',')]
}

/** The weightiest of what happened to a job lately; `called` says that somebody asked for its phone number. */
export function newsOf({ hasAudition, hasCallphone, hasView }: JobPost, called: string): string {
  const events = [[hasAudition, '有人投递简历'], [hasCallphone, called], [hasView, '有求职者查看']] as const
  const [event, what] = events.find(([event]) => event?.create_at) ?? []
  return event ? timeAgo(event.create_at) + what : ''
}
