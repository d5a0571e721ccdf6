/*
 * Shows employers which job seekers have viewed or called about their jobs, and users which jobs
 * they have viewed or called about themselves. visitorsIn joins the views or calls with the
 * visitors' resumes, and mayRead decides which of those are shown. At start, views and calls are
 * derived from the applications.
 */
import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import { ago, hoursSince, pageByDay, pick } from '../../records'
import { ok } from '../../replies'
import { purchases } from '../resume/purchases'
import { resume } from '../resume/resume'
import { auditions } from './auditions'
import { interviews } from './interviews'
import { recruitment } from './recruitment'

/** Who has looked at whom: job seekers at jobs, employers at resumes. */
export function visitors({ api, use }: Platform) {
  const { resumes, row: resumeRow } = use(resume)
  const { seen } = use(purchases)
  const { jobs, views, calls, row: jobRow } = use(recruitment)
  const { applications } = use(interviews)
  const { mayRead } = use(auditions)

  /** The job seekers among the visitors of the user's jobs, or of one of them. */
  function visitorsIn(visits: typeof views, { user, fields, edition }: Call<Person>) {
    // A joinus_id of 0 takes all the user's jobs of this edition, another number that job alone,
    // and then only if it has the user's cid.
    const own = jobs.all.filter(job => job.cid === user.cid && job.edition === edition && [0, job.id].includes(Number(fields.joinus_id)))
    // A visitor without a resume in this edition, or with one that the user may not read, drops
    // out here.
    const found = visits.all.filter(({ record }) => own.some(({ id }) => id === record)).flatMap((visit) => {
      const resume = resumes.all.find(resume => resume.uuid === visit.uuid && resume.edition === edition)
      return resume && mayRead(user, resume) ? [{ visit, resume }] : []
    })
    return ok(pageByDay(found, fields, ({ visit, resume }) => ({ ...pick(visit, 'id', 'create_at'), jobs: resumeRow(resume) }), 6))
  }

  api(['auth.joinus', 'auth.Enjoinus'], {
    getHistoryById: call => visitorsIn(views, call),
    getCallPhoneById: call => visitorsIn(calls, call),
    getBuyJobs: seen.list('jobs', resumeRow, (resume, user) => mayRead(user, resume)),
    getHistory: views.list('joinus', jobRow),
    getCallPhone: calls.list('joinus', jobRow),
  })

  // Who has applied has read the job before, and many have called.
  for (const [index, { uuid, joinus_id, create_at }] of applications.toReversed().entries()) {
    // One hour earlier than the application: one made 5 hours ago gives a view 6 hours old.
    const before = ago(hoursSince(create_at) + 1)
    views.set({ id: uuid }, jobs.get(joinus_id), before)
    // Those at index 0, 3, 6 and so on have viewed the job without calling.
    if (index % 3)
      calls.set({ id: uuid }, jobs.get(joinus_id), before)
  }
}
