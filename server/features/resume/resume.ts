import type { Call, Platform } from '../../platform'
import type { Located, Stored } from '../../records'
import type { Edition } from '../../replies'
import { ago, contains, pick, places, Records } from '../../records'
import { inEdition, no } from '../../replies'
import { nobody, people } from '../people/people'
import { categoryOf } from '../recruitment/categories'
import { activityOf } from '../recruitment/recruitment'
import { yearsSince } from './months'
import { careerOf, resumeSeeds } from './seeds'
import { experience } from './terms'

export interface WorkEntry {
  id: number
  company: string
  sector: string
  position: string
  /** months, such as 2019/7 */
  entrytime: string
  lizhitime: string
  workcontent: string
}

export interface EduEntry {
  id: number
  school: string
  education: string
  /** 全日制 or 非全日制, of the higher levels in the Chinese edition */
  type: string
  major: string
  start_time: string
  end_time: string
}

export interface Resume extends Stored, Located {
  names: string
  /** 男 or 女, man or woman */
  sex: string
  /** the name shown, such as 周先生; the full one when empty */
  alias: string
  /** months, such as 1998/3 */
  birth: string
  job_first: string
  /** only for the owner and those who may call */
  phone: string
  avatar: string
  /** how soon the person would come: 0 at once */
  job_status: number
  earliest: number
  /** 0 public, 1 hidden */
  status: number
  /** in thousands a month */
  minsalary: number
  maxsalary: number
  job_cate_id_1: number
  job_cate_id_2: number | ''
  /** the jobs looked for */
  jobs_name: string
  skills: string
  /** the latest first */
  work: WorkEntry[]
  /** the highest first */
  edu: EduEntry[]
}

/** How long somebody has worked, in words. */
export const experienceOf = ({ job_first, edition }: Resume) => experience[edition][[1, 3, 5, 10].filter(limit => yearsSince(job_first) >= limit).length]

/** Answers whoever asks for a resume that its owner has taken out of sight. */
export const hidden = no(404, ['该简历已隐藏', 'This resume is closed'])

export function resume({ use }: Platform) {
  const { get, personal } = use(people)
  const resumes = personal(new Records<Resume>(), { status: 1, names: nobody.username, alias: '', phone: '', avatar: '', birth: '', skills: '', work: [], edu: [] })

  /** A resume as lists show it, with the name that the job seeker shows. The international edition knows only roughly when the person was there. */
  const row = (resume: Resume) => ({
    ...pick(resume, 'id', 'alias', 'avatar', 'minsalary', 'maxsalary', 'jobs_name', 'skills'),
    names: resume.alias || resume.names,
    age: resume.birth && yearsSince(resume.birth) + inEdition(['岁', ''], resume.edition),
    job_suffer: experienceOf(resume),
    education: resume.edu[0]?.education,
    xueli: resume.edu[0]?.education,
    edu: resume.edu[0] && pick(resume.edu[0], 'education'),
    pay: `${inEdition(['', '$'], resume.edition)}${resume.minsalary}-${resume.maxsalary}K`,
    ...resume.edition === 'en' ? { activity: activityOf(resume.create_at) } : { update_at: resume.create_at },
  })

  /** A resume as everybody may read it. */
  const detail = (resume: Resume) => ({
    ...row(resume),
    ...pick(resume, 'uuid', 'edition', 'sex', 's_city', 'job_status', 'work', 'edu'),
    user_id: resume.uuid,
  })

  const open = (edition: Edition) => resumes.all.filter(resume => resume.edition === edition && resume.status === 0)

  function search({ fields, edition }: Call) {
    return open(edition).filter(resume => contains(fields.keywords, resume.alias || resume.names, resume.jobs_name, resume.skills))
  }

  for (const [index, [uuid, age, education, minsalary, maxsalary, jobs_name, skills, alias = '']] of resumeSeeds.entries()) {
    const person = get(uuid)
    const edition = alias ? 'zh' : 'en'
    resumes.add({
      uuid,
      edition,
      names: person.username,
      // Men and women take turns among the seeded people.
      sex: inEdition(uuid % 2 ? ['男', 'man'] : ['女', 'woman'], edition),
      alias,
      avatar: person.face,
      job_status: person.cid && 1,
      earliest: person.cid && 1,
      status: 0,
      ...pick(person, 'phone', ...places),
      minsalary,
      maxsalary,
      ...categoryOf(jobs_name.split(/, ?/)[0])!,
      jobs_name,
      skills,
      ...careerOf(edition, { age, education, jobs_name, skills }, index, person.cid ? person.company : ''),
      create_at: ago(4 + index * 30),
    })
  }

  return { resumes, open, row, detail, search }
}
