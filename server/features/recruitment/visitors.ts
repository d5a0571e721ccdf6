import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import { ago, matches, pageByDay, pick } from '../../records'
import { ok } from '../../replies'
import { jianli } from '../jianli/jianli'
import { purchases } from '../jianli/purchases'
import { auditions } from './auditions'
import { interviews } from './interviews'
import { recruitment } from './recruitment'

/** Who has looked at whom: job seekers at jobs, employers at resumes. */
export function visitors({ api, use }: Platform) {
  const { resumes, row: resumeRow } = use(jianli)
  const { seen } = use(purchases)
  const { jobs, views, calls, row: jobRow } = use(recruitment)
  const { applications } = use(interviews)
  const { mayRead } = use(auditions)

  const resumeFor = (id: number, edition: string) => resumes.all.find(resume => resume.uuid === id && resume.edition === edition)

  /** The job seekers among the visitors of the user's jobs, or of one of them. */
  function visitorsIn(visits: typeof views, { user, fields, edition }: Call<Person>) {
    const rows = visits.all
      .filter(visit => visit.edition === edition && jobs.get(visit.joinus_id).cid === user.cid && matches(visit, fields, ['joinus_id']))
      .flatMap((visit) => {
        const resume = resumeFor(visit.uuid, edition)
        return resume && mayRead(user, resume) ? [{ ...pick(visit, 'id', 'create_at'), jobs: resumeRow(resume) }] : []
      })
    return ok(pageByDay(rows, fields, 6))
  }

  function visitedIn(visits: typeof views, { user, fields, edition }: Call<Person>) {
    const rows = visits.of(user).filter(visit => visit.edition === edition)
    return ok(pageByDay(rows.map(visit => ({ ...pick(visit, 'id', 'create_at'), joinus: jobRow(jobs.get(visit.joinus_id)) })), fields, 6))
  }

  api(['auth.joinus', 'auth.Enjoinus'], {
    getHistoryById: call => visitorsIn(views, call),
    getCallPhoneById: call => visitorsIn(calls, call),
    getBuyJobs: seen.list('jobs', resumeRow, (resume, user) => mayRead(user, resume)),
    getHistory: call => visitedIn(views, call),
    getCallPhone: call => visitedIn(calls, call),
  })

  // Who has applied has read the job before, and many have called.
  for (const [index, { uuid, edition, joinus_id, create_at }] of applications.entries()) {
    const before = ago((Date.now() - new Date(create_at.replace(' ', 'T')).getTime()) / 3_600_000 + 1)
    views.add({ uuid, edition, joinus_id, create_at: before })
    if (index % 3)
      calls.add({ uuid, edition, joinus_id, create_at: before })
  }
}
