/*
 * Serves people who look for a job: they read its details, keep it, ask for its phone number and
 * tell the enterprise that they have applied. Jobs and the marks for views and calls belong to
 * recruitment; what is set here shows up in its lists and in the figures that posts computes.
 * Favourites are kept here, and applications come from auditions.
 */
import type { Platform } from '../../platform'
import { Marks } from '../../marks'
import { isNews } from '../../push'
import { ago, pick } from '../../records'
import { needFound, no, ok, texts } from '../../replies'
import { employees } from '../enterprise/employees'
import { enterprise } from '../enterprise/enterprise'
import { zhou } from '../people/seeds'
import { auditions, noResume } from './auditions'
import { jobCategories } from './categories'
import { recruitment } from './recruitment'

/** What people do who look for a job. */
export function seeking({ api, use, push }: Platform) {
  const { companies, row: companyRow } = use(enterprise)
  const { jobs, calls, views, row } = use(recruitment)
  const { applied, auditions: applications, needResume, resumeOf } = use(auditions)
  const { contactOf } = use(employees)
  const favourites = new Marks(jobs)

  api(['joinus', 'Enjoinus'], {
    getDetail({ user, fields }) {
      const job = jobs.get(fields.id)
      const company = companies.get(job.cid)
      // Visitors and the job's own publisher leave no mark. It is set before row runs, so the
      // answer can already include this view.
      if (user && user.id !== job.uuid)
        views.set(user, job)
      // The later keys replace those of row: a fuller company, and welfare as a list. The phone
      // number stays out; callPhone gives it.
      return ok({
        ...row(job),
        jon_desc: job.jon_desc,
        job_welfare: job.job_welfare.split(','),
        company: { ...companyRow(company), cover: company.cover },
        collect: favourites.has(user, job),
        audition: applied(user, job) ? 1 : 0,
      })
    },

    /** The kind of job that the user looks for. */
    getJobs({ user, edition }) {
      const resume = user && resumeOf(user, edition)
      return resume?.job_cate_id_2
        ? ok({ name: jobCategories[edition].flatMap(({ children }) => children).find(({ id }) => id === resume.job_cate_id_2)!.title, ...pick(resume, 'job_cate_id_1', 'job_cate_id_2') })
        : no(201, texts.missing)
    },
  })

  api(['auth.joinus', 'auth.Enjoinus'], {
    ...favourites.endpoints('joinus', row, ({ is_delete }) => !is_delete),

    getUserJobs: ({ user, edition }) => resumeOf(user, edition) ? ok() : no(202, noResume),

    callPhone({ user, fields }) {
      const job = jobs.get(fields.id)
      // This must come before the mark and the answer, or users without a resume would get the
      // number and count as callers.
      needResume(user, job)
      calls.set(user, job)
      return ok(job.linkman_phone)
    },

    pushDeliverMsg({ user, fields }) {
      const audition = applications.find(fields.auditionId)
      // An unknown id gives undefined here, so it is refused with 403 like somebody else's
      // application, and the code below can rely on a record.
      needFound(audition?.uuid === user.id, 403)
      if (!isNews(audition))
        return ok()
      const job = jobs.get(audition.joinus_id)
      // The contact is asked for instead of using job.uuid, since the publisher may have left the
      // enterprise.
      push(contactOf(job).id, {
        title: ['收到新简历', 'New resume'],
        content: [`${user.username}投递了${job.job_title}`, `${user.username} applied for ${job.job_title}`],
        payload: { msgType: 'jianli', paramsId: audition.jobs_id, paramsAuditionId: audition.id, paramsJoinusId: audition.joinus_id },
      }, job.edition)
      return ok()
    },
  })

  api('auth.Center', {
    /** Whether the user can be offered notices by WeChat. */
    isBindwx: ({ user }) => user.openid1 ? no(201, '') : ok(),
  })

  // Zhou has kept every second job.
  for (const [index, job] of jobs.all.entries())
    index % 2 === 0 && favourites.set({ id: zhou }, job, ago((jobs.all.length - index) * 6))
}
