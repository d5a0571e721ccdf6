// @vitest-environment node
import type { Platform } from '../../platform'
import { beforeEach, expect, it } from 'vitest'
import { ago } from '../../records'
import { newPlatform, signIn } from '../../testing'
import { cards } from '../chat/cards'
import { people } from '../people/people'
import { recruitment } from './recruitment'

type User = Awaited<ReturnType<typeof signIn>>
let platform: Platform
let employer: User
let other: User
let seeker: User
/** the job seeker's resume, and a job of the employer's */
let resume: number
let job: number

// Every test gets a new platform, so chances spent, numbers bought and jobs closed in one don't
// reach the next. The ids are looked up after signing in, as the employer sees them.
beforeEach(async () => {
  platform = newPlatform()
  ;[employer, other, seeker] = [await signIn(platform, 1), await signIn(platform, 2), await signIn(platform, 3)]
  resume = (await employer.api('auth.center/getCenterData', { uuid: seeker.id })).data.JoinusData.Jobs.id
  job = (await employer.api('auth.joinus/getJoinusItem')).data[0].id
})

it('sells a job seeker\'s phone number to each employer once, for a free chance or for points', async () => {
  // What an employer can pay with: free chances first, then points.
  const means = async ({ api }: User) => {
    const { jobtotal, jifen } = (await api('auth.center/get')).data.user
    return [jobtotal, jifen]
  }
  // The employer starts with 12 chances and 680 points. After buying the same number twice it must
  // have 11 and 680: the second call costs nothing.
  const [chances, points] = await means(employer)
  expect(await employer.api('auth.jobs/isBuyJobs', { code: resume })).toMatchObject({ code: 202, data: { lavecount: chances } })
  expect(await employer.api('auth.jobs/buyJobs', { code: resume })).toMatchObject({ code: 200, data: { phone: '13800000003' } })
  await employer.api('auth.jobs/buyJobs', { code: resume })
  expect(await means(employer)).toEqual([chances - 1, points])
  // The purchase counts for its buyer; another employer is still told to buy.
  expect(await other.api('auth.jobs/isBuyJobs', { code: resume })).toMatchObject({ code: 202 })
  expect(await seeker.api('auth.jobs/buyJobs', { code: resume })).toMatchObject({ code: 400, msg: '这是您自己的简历' })
})

/**
 * Without an `id` the invitation starts from a chat, otherwise from an existing application or
 * interview. A negative number of hours makes `ago` look ahead, so `days` = 1 is this time
 * tomorrow; the first 16 characters are the date and the time to the minute, split at the space.
 */
function invite({ api }: User, days = 1, joinus_id = job, id = 0) {
  const [ms_date, ms_datetime] = ago(-24 * days).slice(0, 16).split(' ')
  return api(id ? 'auth.joinus/audition' : 'auth.joinus/auditionByChat', { id, jobs_id: resume, joinus_id, ms_date, ms_datetime })
}

it('lets only an employer who can reach the job seeker invite, for an open job of its own and a time to come', async () => {
  // The job and the time are fine here; what is missing is access to the job seeker, which the
  // purchase then gives.
  expect(await invite(employer)).toMatchObject({ code: 403 })
  await employer.api('auth.jobs/buyJobs', { code: resume })
  // One day back is over, and twelve days ahead is too far.
  for (const days of [-1, 12])
    expect(await invite(employer, days)).toMatchObject({ code: 400 })
  await employer.api('auth.joinus/closeJoinus', { id: job })
  expect(await invite(employer)).toMatchObject({ code: 400, msg: '该职位已关闭' })
  // The job is opened again so that the next refusal is about who invites, not about a closed job.
  await employer.api('auth.joinus/openJoinus', { id: job })
  expect(await invite(other)).toMatchObject({ code: 403 })

  const { code, data: id } = await invite(employer)
  expect(code).toBe(200)
  // A second invitation for the same job moves the interview instead of adding one: the id stays,
  // and the date becomes the one two days ahead.
  expect(await invite(employer, 2)).toMatchObject({ code: 200, data: id })
  expect(await seeker.api('auth.joinus/getAudition', { id })).toMatchObject({ code: 200, data: { ms_status: 0, ms_date: ago(-48).slice(0, 10) } })
  expect(await other.api('auth.joinus/getAudition', { id })).toMatchObject({ code: 403 })
})

it('keeps an application whose applicant is invited for another job, and holds one interview for each', async () => {
  // Open jobs have a status of 0. The first is skipped because it is `job`, and this test needs a
  // different one.
  const [, another] = (await employer.api('auth.joinus/getJoinusItem')).data.filter(({ status }: { status: number }) => !status)
  const { data: application } = await seeker.api('auth.joinus/deliver', { id: job })
  // The invitation starts from the application but names the other job, so it must become a record
  // of its own. The application stays as it was, still without a date.
  const { data: invitation } = await invite(employer, 1, another.id, application)
  expect(invitation).not.toBe(application)
  expect(await seeker.api('auth.joinus/getAudition', { id: application })).toMatchObject({ data: { from: 1, joinus_id: job, ms_date: '' } })

  await seeker.api('auth.joinus/msStatus', { id: invitation, ms_status: 1 })
  // Applying for a job that already has an interview returns that interview with 201.
  expect(await seeker.api('auth.joinus/deliver', { id: another.id })).toMatchObject({ code: 201, data: invitation })
  // Whether it starts from the chat, the application or the invitation, the other job leads to the
  // same interview.
  for (const id of [0, application, invitation])
    expect(await invite(employer, 2, another.id, id)).toMatchObject({ code: 200, data: invitation })
  // It was the wrong job: corrected, the interview is the one applied for, and that alone.
  expect(await invite(employer, 2, job, invitation)).toMatchObject({ code: 200, data: application })
  // The interview for the wrong job isn't deleted; it remains readable with status 4.
  expect(await seeker.api('auth.joinus/getAudition', { id: invitation })).toMatchObject({ data: { ms_status: 4 } })

  // In a chat each side speaks for itself.
  const shownBy = ({ id }: User) => platform.use(cards).audition.show(application, platform.use(people).get(id))
  // `from` depends on who shows the card, not on who began: the same application gives 1 for the
  // seeker and 0 for the employer.
  expect([seeker, employer].map(shownBy)).toMatchObject([{ audition: { from: 1 } }, { audition: { from: 0 } }])
})

it('files an application where the job is, whichever edition it is sent from, and a chat knows of it', async () => {
  const platform = newPlatform()
  const [employer, seeker] = [await signIn(platform, 37), await signIn(platform, 51)]
  const { jobs } = platform.use(recruitment)
  // The new job is a copy of one that the employer has, so it belongs to the same owner and
  // edition.
  const { id } = jobs.add({ ...jobs.all.find(({ uuid }) => uuid === 37)!, create_at: undefined })
  expect((await seeker.api('auth.center/getCenterData', { uuid: employer.id })).data.JobsData.Jobs).toBe(1)
  expect((await employer.api('auth.center/getCenterData', { uuid: seeker.id })).data).toMatchObject({ JoinusData: { Jobs: { edition: 'en' } } })
  const { code, data } = await seeker.api('auth.joinus/deliver', { id })
  expect(code).toBe(200)
  // The application was sent through `auth.joinus`, yet both sides must find it in the lists of
  // `auth.Enjoinus`, because the job's edition decides where it is kept.
  for (const [{ api }, list] of [[employer, 'deliverLst'], [seeker, 'getDeliver']] as const)
    expect((await api(`auth.Enjoinus/${list}`)).data.data[0].res[0]).toMatchObject({ id: data, joinus_id: id, edition: 'en' })
  // Person 3 can apply for `job` in the other tests, but is turned away with 203 for this one.
  expect(await (await signIn(platform, 3)).api('auth.joinus/deliver', { id })).toMatchObject({ code: 203 })
})

it('charges no points for what was free when it was agreed to, and nothing for what has become free', async () => {
  // This is the stored person itself, so the change takes effect at once and the points can be
  // read from it below.
  const account = platform.use(people).get(employer.id)
  account.jobtotal = 0
  // With no free chance left, a request that agreed to `count` is refused; it must not fall back
  // on points.
  expect(await employer.api('auth.jobs/buyJobs', { code: resume, showType: 'count' })).toMatchObject({ code: 400 })
  await seeker.api('auth.joinus/deliver', { id: job })
  // The application has made the number free meanwhile, so agreeing to pay points costs none: the
  // balance is still the 680 of the seed.
  expect(await employer.api('auth.jobs/buyJobs', { code: resume, showType: 'jifen' })).toMatchObject({ code: 200, data: { phone: '13800000003' } })
  expect(account.jifen).toBe(680)
})

it('takes one application for each job, and who has one pays nothing to reach the applicant', async () => {
  // The codes tell the outcomes apart: 200 for a new application, 201 with the same id for a
  // repeated one, 203 for the user who can't apply yet, and 400 for a job of one's own enterprise.
  const { code, data: id } = await seeker.api('auth.joinus/deliver', { id: job })
  expect(code).toBe(200)
  expect(await seeker.api('auth.joinus/deliver', { id: job })).toMatchObject({ code: 201, data: id })
  expect(await other.api('auth.joinus/deliver', { id: job })).toMatchObject({ code: 203 })
  expect(await employer.api('auth.joinus/deliver', { id: job })).toMatchObject({ code: 400, msg: '这是您所在企业的职位' })
  expect(await employer.api('auth.jobs/isBuyJobs', { code: resume })).toMatchObject({ code: 200, data: { phone: '13800000003' } })
  // Enough have applied: the job is closed, and they are invited.
  await employer.api('auth.joinus/closeJoinus', { id: job })
  // A closed job stops invitations to others, as tested above, but not to somebody who has
  // applied. The interview takes over the application's id.
  expect(await invite(employer)).toMatchObject({ code: 200, data: id })
})
