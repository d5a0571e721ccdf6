import type { Call, Platform } from '../../platform'
import type { Stored } from '../../records'
import { ago, contains, page, Records } from '../../records'
import { ok } from '../../replies'
import { people } from '../people/people'
import { resumeSeeds } from './seeds'

export interface Resume extends Stored {
  names: string
  /** the name shown, such as 周先生; the full one when empty */
  alias: string
  age: string
  avatar: string
  /** how lately the person was there */
  activity: string
  job_suffer: string
  education: string
  minsalary: string
  maxsalary: string
  /** the jobs looked for */
  jobs_name: string
  skills: string
}

export function jianli({ api, use }: Platform) {
  const { get } = use(people)
  const resumes = new Records<Resume>()

  /** A resume as lists show it, without the phone number. The international edition knows only roughly when the person was there. */
  const row = (resume: Resume) => ({
    ...resume,
    user_id: resume.uuid,
    xueli: resume.education,
    pay: `${resume.minsalary}-${resume.maxsalary}K`,
    ...resume.edition === 'zh' && { update_at: resume.create_at },
  })

  function search({ fields, edition }: Call) {
    return resumes.all.filter(resume => resume.edition === edition && contains(fields.keywords, resume.alias || resume.names, resume.jobs_name, resume.skills))
  }

  api(['jobs', 'Enjobs'], { getItem: call => ok(page(search(call).map(row), call.fields)) })

  for (const [index, [uuid, activity, job_suffer, education, min, max, jobs_name, skills, alias = '', age = '']] of resumeSeeds.entries()) {
    const { username: names, face: avatar } = get(uuid)
    resumes.add({
      uuid,
      edition: alias ? 'zh' : 'en',
      names,
      alias,
      age,
      avatar,
      activity,
      job_suffer,
      education,
      minsalary: String(min),
      maxsalary: String(max),
      jobs_name,
      skills,
      create_at: ago(4 + index * 30),
    })
  }

  return { resumes, row, search }
}
