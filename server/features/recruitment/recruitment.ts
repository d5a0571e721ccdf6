import type { Call, Platform } from '../../platform'
import type { Located, Stored } from '../../records'
import type { Person } from '../../sessions'
import { Marks } from '../../marks'
import { ago, contains, page, pick, places, plainPhone, Records } from '../../records'
import { inEdition, ok } from '../../replies'
import { employees } from '../enterprise/employees'
import { enterprise, profile } from '../enterprise/enterprise'
import { levelOf } from '../membership/membership'
import { mine } from '../mine/mine'
import { people, publicProfile } from '../people/people'
import { categoryOf, jobCategories, jobFunctions } from './categories'
import { isWanted } from './filters'
import { descriptionOf, jobSeeds } from './seeds'

/** A job that an enterprise offers. */
export interface JobPost extends Stored, Located {
  /** the enterprise */
  cid: number
  /** 0 full-time, 1 part-time */
  job_type: number
  job_title: string
  job_cate_id_1: number
  job_cate_id_2: number | ''
  job_addr: string
  /** the experience and the education asked for */
  job_suffer: string
  job_xueli: string
  /** names joined by commas */
  job_welfare: string
  jon_desc: string
  linkman_phone: string
  /** of an international full-time job: CNY, USD or VND */
  currency: string
  min_salary: string
  max_salary: string
  /** how many salaries a year has, such as "13薪", if more than twelve */
  months: string
  /** of a part-time job: how it is paid, such as "日结", by what, such as "元/时", and when one works */
  salary_type: string
  salary_unit: string
  work_day: string
  /** 0 the hours in `period`, 1 any */
  period_type: number | ''
  period: string
  /** 0 open, 1 closed */
  status: number
  /** 1: deleted */
  is_delete: number
  update_at: string
}

/** How lately somebody was there, as international lists say it. */
export function activityOf(time: string): string {
  if (time > ago(24))
    return 'Active today'
  return time > ago(7 * 24) ? 'Active this week' : 'Active this month'
}

/** The jobs on offer, as everybody sees them; `posts.ts` publishes them. */
export function recruitment({ api, use }: Platform) {
  const { get, withPhone } = use(people)
  const { companies } = use(enterprise)
  const { administratorOf, contactOf, onLeave } = use(employees)
  const jobs = withPhone(new Records<JobPost>())
  /** who has looked at a job, or asked for its phone number */
  const [views, calls] = [new Marks(jobs), new Marks(jobs)]
  const open = () => jobs.all.filter(({ status, is_delete }) => status === 0 && is_delete === 0)

  /** The open jobs that somebody looks after for their enterprise. */
  const entrustedTo = (user: Person) => open().filter(({ uuid, cid }) => uuid === user.id && cid && cid === user.cid)

  /** Whoever looks after a job is called about it, unless it names another number. */
  function changePhone(job: JobPost, before: Person, now: Person | undefined) {
    if (plainPhone(job.linkman_phone) === before.phone)
      job.linkman_phone = now?.phone ?? ''
  }

  /** All jobs of the user's there go to a colleague, or are closed. Nobody is sent to the user about those of others either. */
  function handOver(user: Person, colleague?: Person) {
    for (const job of jobs.all.filter(({ cid }) => cid === user.cid)) {
      changePhone(job, user, colleague ?? administratorOf(job))
      if (job.uuid === user.id)
        Object.assign(job, colleague ? { uuid: colleague.id } : { status: 1 })
    }
  }
  onLeave(handOver)

  /** Who opens a job whose publisher has left looks after it from then on. */
  function reopen(job: JobPost, user: Person) {
    if (get(job.uuid).cid !== job.cid) {
      changePhone(job, contactOf(job), user)
      job.uuid = user.id
    }
    Object.assign(job, { status: 0, is_delete: 0 })
  }

  /** When what happened to a job last; the feature that knows sets its own. */
  const latest: Partial<Record<'hasAudition' | 'hasCallphone' | 'hasView', (job: JobPost) => { create_at: string } | undefined>> = {
    hasCallphone: ({ id }) => calls.all.find(({ record }) => record === id),
    hasView: ({ id }) => views.all.find(({ record }) => record === id),
  }

  /** A job as lists show it. Its phone number is asked for apart. */
  function row(job: JobPost) {
    const { linkman_phone, jon_desc, ...shown } = job
    const events = Object.entries(latest).map(([name, of]) => [name, of(job)] as const)
    return {
      ...shown,
      c_id: job.cid,
      ...job.edition === 'en' && { activity: activityOf(job.update_at) },
      ...Object.fromEntries(events.map(([name, event]) => [name, event && pick(event, 'create_at')])),
      company: profile(companies.get(job.cid), 'alias', 'scale', 'rongzi'),
      user: publicProfile(contactOf(job)),
    }
  }

  function search({ fields, edition }: Call) {
    return open().filter((job) => {
      const company = companies.get(job.cid)
      return job.edition === edition && isWanted(job, company, fields) && contains(fields.keywords, job.job_title, job.job_welfare, company.name, job.s_city)
    })
  }

  api(['joinus', 'Enjoinus'], {
    /** Members' jobs that would be pages away are shown in front as well. */
    getItem(call) {
      const found = search(call)
      const promoted = found.slice(10).filter(({ cid }) => levelOf(companies.get(cid))).slice(0, 2)
      return ok({ ...page(found, call.fields, row), onTopData: promoted.map(row) })
    },
    getcategory: ({ edition }) => ok(jobCategories[edition]),
    getCategory: ({ edition }) => ok(jobCategories[edition]),
  })
  api('Enjoinus', { getCate: () => ok(jobFunctions) })

  use(mine).counts.jobsTotal = ({ cid }) => jobs.all.filter(job => job.edition === 'en' && job.cid === cid).length

  for (const edition of ['zh', 'en'] as const) {
    const { full, part } = jobSeeds[edition]
    for (const [index, seed] of [...full.slice(0, 3), ...part.slice(0, 1), ...full.slice(3), ...part.slice(1)].entries()) {
      const [category, job_title, uuid, min, max, job_suffer, job_xueli, job_welfare, months = ''] = seed
      const publisher = get(uuid)
      const partTime = part.includes(seed)
      const create_at = ago(5 + index * 17)
      jobs.add({
        uuid,
        edition,
        cid: publisher.cid,
        job_type: partTime ? 1 : 0,
        job_title,
        ...categoryOf(category)!,
        ...pick(publisher, ...places),
        job_addr: companies.get(publisher.cid).region_addr,
        job_suffer,
        job_xueli,
        job_welfare,
        jon_desc: descriptionOf(edition, category, job_title),
        linkman_phone: publisher.phone,
        currency: edition === 'en' && !partTime ? 'USD' : '',
        min_salary: String(min),
        max_salary: String(max),
        months,
        salary_type: partTime ? inEdition(['日结', 'Hourly'], edition) : '',
        salary_unit: partTime ? inEdition(['元/时', 'USD/hour'], edition) : '',
        work_day: partTime ? inEdition(['周六,周日', 'Saturday,Sunday'], edition) : '',
        period_type: partTime ? 0 : '',
        period: partTime ? '09:00-18:00' : '',
        status: 0,
        is_delete: 0,
        create_at,
        update_at: create_at,
      })
    }
  }

  return { jobs, open, entrustedTo, handOver, reopen, latest, views, calls, row, search }
}
