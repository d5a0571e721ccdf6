/*
 * Describes the sections of a resume, the blank values that their forms start from, and the
 * requests that read and store them. A section is mostly read by a `get` and stored by the `set`
 * of the same name, with the same type on both sides. Entries of work and education can also be
 * read and deleted by their id. `asksMajor` decides from the chosen education whether the fields
 * of `newStudies` apply.
 */
import type { EduEntry, ResumeRecord, WorkEntry } from '@/packageJichu/jianli/jianli'
import type { UserData } from '@/utils/script/session'
import { educations } from '@/packageJichu/jianli/jianli'
import { ask, change, getAll, getOne, getOnly, post } from '@/utils/script/table'

export interface Contact extends Pick<ResumeRecord, 'names' | 'sex' | 'birth'> {
  phone: string
}

/**
 * `job_first` belongs to `SeekingState` as well, so `setBaseAtEdit` and `setJobstatus` both send
 * it.
 */
export interface Details extends Contact, Pick<ResumeRecord, 'avatar' | 'job_first'> {
  alias: string
}

export interface SeekingState extends Pick<ResumeRecord, 'job_first'> {
  job_status?: number
  /** only the international edition asks */
  earliest?: number
}

export interface Expectations extends Pick<ResumeRecord, 's_province' | 's_city' | 's_county' | 'jobs_name'> {
  /**
   * An empty text means that nothing is chosen yet. It differs from 0, so test for it before
   * calculating with any of these four fields.
   */
  job_cate_id_1: number | ''
  job_cate_id_2: number | ''
  minsalary: number | ''
  maxsalary: number | ''
}

/** How others have put it. */
export interface ExampleText {
  img: string
  position: string
  text: string
}

/**
 * Both lists have the same order, so an index means the same in either language.
 */
export const sexes = { zh: ['男', '女'], en: ['man', 'woman'] }

/**
 * Makes a new object each time, with '' in the number fields too, so that an untouched form
 * doesn't pass for a salary of 0.
 */
export function newExpectations(): Expectations {
  return { s_province: '', s_city: '', s_county: '', job_cate_id_1: '', job_cate_id_2: '', jobs_name: '', minsalary: '', maxsalary: '' }
}

export function newWork(): WorkEntry {
  return { id: '', company: '', position: '', sector: '', workcontent: '', entrytime: '', lizhitime: '' }
}

/** What only the higher levels of education ask for. */
export const newStudies = (en: boolean) => ({ ...!en && { type: '' }, major: '' })

/**
 * The blank studies come from `newStudies`. With `en` set, `!en && …` is false, and spreading
 * false adds nothing, so the entry has `major` but no `type` key at all. Without it, both are
 * there and empty.
 */
export function newEducation(en: boolean): EduEntry {
  return { id: '', school: '', education: '', ...newStudies(en), start_time: '', end_time: '' }
}

/** The higher levels of education have a field of study. */
export function asksMajor({ education }: EduEntry) {
  // The position in the list decides: from the fourth Chinese level or the second English one
  // onwards. Both lists are searched, whatever the edition. An empty or unknown education gives -1
  // in both and so asks for no major. A level inserted into either list shifts these limits.
  return educations.zh.indexOf(education) > 2 || educations.en.indexOf(education) > 0
}

export const base = {
  getSector: getAll<{ name: string }[]>('/api/v3.(En)jobs/getSector', 'data'),
}

/** A resume is stored section by section. A section that isn't there yet is refused. */
export const auth = {
  getUserData: getOnly<UserData>('/api/v3.auth.jobs/getUserData', 'always'),
  getBase: getOnly<Contact>('/api/v3.auth.(En)jobs/getBase', 'data'),
  setBase: post<unknown, Contact>('/api/v3.auth.(En)jobs/setBase', 'toast'),
  getJobstatus: getOnly<SeekingState>('/api/v3.auth.(En)jobs/getJobstatus', 'data'),
  setJobstatus: post<unknown, SeekingState>('/api/v3.auth.(En)jobs/setJobstatus', 'toast'),
  getJobexp: getOnly<Expectations>('/api/v3.auth.(En)jobs/getJobexp', 'data'),
  setJobexp: post<unknown, Expectations>('/api/v3.auth.(En)jobs/setJobexp', 'toast'),
  getJobWork: getOnly<WorkEntry>('/api/v3.auth.(En)jobs/getJobWork', 'data'),
  setJobWork: post<unknown, WorkEntry>('/api/v3.auth.(En)jobs/setJobWork', 'toast'),
  getJobEdu: getOnly<EduEntry>('/api/v3.auth.(En)jobs/getJobEdu', 'data'),
  setJobEdu: post<unknown, EduEntry>('/api/v3.auth.(En)jobs/setJobEdu', 'toast'),
  getSkills: getOnly<{ skills?: string }>('/api/v3.auth.(En)jobs/getSkills', 'data'),
  setSkills: post<unknown, { skills: string }>('/api/v3.auth.(En)jobs/setSkills', 'toast'),
  getSkillTemplate: getAll<ExampleText[]>('/api/v3.auth.jobs/getSkillTemplate', 'data'),
  getWorkTemplate: getAll<ExampleText[]>('/api/v3.auth.jobs/getWorkTemplate', 'data'),
  getAvatar: getOnly<{ avatar: string }>('/api/v3.auth.(En)jobs/getAvatar', 'data'),
  setAvatar: post<unknown, { avatar: string }>('/api/v3.auth.(En)jobs/setAvatar', 'toast'),
  getBaseAtEdit: getOnly<Details>('/api/v3.auth.(En)jobs/getBaseAtEdit', 'toast'),
  setBaseAtEdit: post<unknown, Details>('/api/v3.auth.(En)jobs/setBaseAtEdit', 'toast'),
  getJobWorkById: getOne<WorkEntry>('/api/v3.auth.(En)jobs/getJobWorkById', 'toast'),
  getJobEduById: getOne<EduEntry>('/api/v3.auth.(En)jobs/getJobEduById', 'toast'),
  delJobWork: change<unknown, { id: WorkEntry['id'] }>('/api/v3.auth.(En)jobs/delJobWork', 'toast'),
  delJobEdu: change<unknown, { id: EduEntry['id'] }>('/api/v3.auth.(En)jobs/delJobEdu', 'toast'),
  pushJobsMsg: ask('/api/v3.auth.jobs/pushJobsMsg', 'always', { silent: true }),
}
