import type { Call, Platform } from '../../platform'
import type { Stored } from '../../records'
import { ago, contains, page, pick, Records } from '../../records'
import { ok } from '../../replies'
import { enterprise } from '../enterprise/enterprise'
import { mine } from '../mine/mine'
import { card, people } from '../people/people'
import { jobSeeds } from './seeds'

/** A job that an enterprise offers. */
export interface JobPost extends Stored {
  /** the enterprise */
  cid: number
  job_title: string
  /** 0 full-time, 1 part-time */
  job_type: number
  min_salary: string
  max_salary: string
  /** how many salaries a year has, such as "13薪", if more than twelve */
  months: string
  /** of a part-time job, such as "USD/day" */
  salary_unit: string
  /** the experience and the education asked for */
  job_suffer: string
  job_xueli: string
  job_welfare: string
  /** how lately the poster was there */
  activity: string
  /** 0 open, 1 closed */
  status: number
}

export function recruitment({ api, use }: Platform) {
  const { get } = use(people)
  const { companies } = use(enterprise)
  const jobs = new Records<JobPost>()
  const open = () => jobs.all.filter(({ status }) => status === 0)
  /** When what happened to a job last; the feature that knows sets its own. */
  const latest: Partial<Record<'hasAudition' | 'hasCallphone' | 'hasView', (job: JobPost) => { create_at: string } | undefined>> = {}

  /** A job as lists show it. */
  function row(job: JobPost) {
    const user = get(job.uuid)
    return {
      ...job,
      ...pick(user, 's_province', 's_city', 's_county'),
      c_id: job.cid,
      ...Object.fromEntries(Object.entries(latest).map(([name, of]) => [name, of(job)])),
      company: pick(companies.get(job.cid), 'alias', 'scale', 'rongzi', 'vip_code'),
      user: card(user),
    }
  }

  function search({ fields, edition }: Call) {
    return open().filter(job => job.edition === edition && contains(fields.keywords, job.job_title, job.job_welfare, companies.get(job.cid).name, get(job.uuid).s_city))
  }

  api(['joinus', 'Enjoinus'], { getItem: call => ok(page(search(call).map(row), call.fields)) })

  use(mine).counts.jobsTotal = ({ cid }) => open().filter(job => job.edition === 'en' && job.cid === cid).length

  for (const [index, [job_title, uuid, job_type, min, max, salary_unit, job_suffer, job_xueli, job_welfare, activity, months = '']] of jobSeeds.entries()) {
    jobs.add({
      uuid,
      edition: /^\w/.test(job_title) ? 'en' : 'zh',
      cid: get(uuid).cid,
      job_title,
      job_type,
      min_salary: String(min),
      max_salary: String(max),
      months,
      salary_unit,
      job_suffer,
      job_xueli,
      job_welfare,
      activity,
      status: 0,
      create_at: ago(5 + index * 20),
    })
  }

  return { jobs, open, latest, row, search }
}
