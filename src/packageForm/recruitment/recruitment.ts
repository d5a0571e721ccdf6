import type { Pair } from '@/composables/edition'
import type { Published } from '@/composables/publishing'
import type { JobCategory, JobDetail, JobFunction } from '@/packageJichu/recruitment/recruitment'
import type { Located } from '@/utils/place'
import { ask, getAll, getOne, post } from '@/utils/script/table'

/** A job as its employer writes it. An edited one goes back with whatever else the server has sent. */
export interface JobForm extends Located, Partial<Pick<JobDetail, 'status' | 'is_delete'>> {
  /** empty until it has been published */
  id: number | ''
  /** who has written it; the international edition calls it `uuid` */
  user_id?: number | ''
  uuid?: number | ''
  /** 0 full-time, 1 part-time */
  job_type: number
  job_title: string
  job_cate_id_1: number | ''
  /** empty in the international edition, which has one level */
  job_cate_id_2: number | ''
  /** the names of both levels, or of the one, as a stored job brings them */
  catename1?: string
  catename2?: string
  catename?: string
  job_addr: string
  /** the experience and the education asked for */
  job_suffer: string
  job_xueli: string
  /** names joined by commas */
  job_welfare: string
  jon_desc: string
  linkman_phone: string
  /** of an international full-time job: CNY, USD or VND */
  currency?: string
  min_salary: number | ''
  max_salary: number | ''
  /** how many salaries a year has; empty for twelve */
  months: string
  /** of a part-time job: how it is paid, by what, and when one works */
  salary_type: string
  salary_unit: string
  work_day: string
  /** 0 the hours in `period`, 1 any */
  period_type: number | ''
  period: string
}

/** What only one kind of job has, or each in its own way. */
function ofItsKind(en: boolean) {
  return {
    ...en && { currency: '' },
    min_salary: '',
    max_salary: '',
    months: '',
    salary_type: '',
    salary_unit: '',
    work_day: '',
    period_type: '',
    period: '',
  } as const
}

export function newJob(en: boolean): JobForm {
  return {
    id: '',
    [en ? 'uuid' : 'user_id']: '',
    job_type: 0,
    job_title: '',
    job_cate_id_1: '',
    job_cate_id_2: '',
    s_province: '',
    s_city: '',
    s_county: '',
    job_addr: '',
    job_suffer: '',
    job_xueli: '',
    job_welfare: '',
    jon_desc: '',
    linkman_phone: '',
    ...ofItsKind(en),
  }
}

/** A full-time job that has been made a part-time one, or the other way round, is paid anew. */
export function asItsKind(form: JobForm, en: boolean): JobForm {
  const partTime = form.job_type === 1
  return form.max_salary && partTime !== !!form.salary_unit ? { ...form, ...ofItsKind(en) } : form
}

export const steps: Pair[] = [['填写基本信息', 'Job Basic Information'], ['选择职位要求', 'Job Requirements']]

export const experiences = {
  zh: ['经验不限', '经验1年以下', '经验1年以上', '经验1-3年', '经验3-5年', '经验5-10年'],
  en: ['No Exp Required', 'Fresh Graduate/Student', '<1 Yr Exp', '1-3 Yrs Exp', '3-5 Yrs Exp', '5-10 Yrs Exp', '>10 Yrs Exp'],
}
export const askedEducations = {
  zh: ['学历不限', '初中', '高中', '大专', '本科', '本科以上'],
  en: ['Edu not required', 'High/Senior High School', 'Diploma', 'Bachelor', 'Master', 'Doctor'],
}
export const benefits = {
  zh: ['五险一金', '全勤奖', '社保', '五险', '双休', '加班补助', '绩效奖', '包吃', '包住'],
  en: ['13th Month Pay', 'Employee Loan', 'Pag-Ibig Fund', 'Paid Holidays', 'Philhealth', 'SSS/GSIS', 'Free Meals', 'Housing Allowance', 'Medical Reimbursement', 'Meal Allowance', 'Performance Bonus'],
}

export const base = {
  category: getAll<JobCategory[]>('/api/v3.joinus/getCategory', 'data'),
  getCate: getAll<JobFunction[]>('/api/v3.Enjoinus/getCate', 'data'),
}

export const auth = {
  getDetailByEdit: getOne<JobForm>('/api/v3.auth.(En)joinus/getDetailByEdit', 'toast'),
  set: post<Published & { joinusId: number, c_id: number | '' }, JobForm>('/api/v3.auth.(En)joinus/set', 'toast'),
  /** announces a job to who may want it */
  pushJoinusMsg: ask('/api/v3.auth.joinus/pushJoinusMsg', 'always', { silent: true }),
}
