// @vitest-environment node
import type { Platform } from '../../platform'
import { beforeEach, expect, it, vi } from 'vitest'
import { push } from '../../push'
import { ago } from '../../records'
import { newPlatform, signIn } from '../../testing'
import { auditions } from './auditions'
import { recruitment } from './recruitment'

type User = Awaited<ReturnType<typeof signIn>>
let platform: Platform
let employer: User
let other: User
let seeker: User
/** the job seeker's application to the employer */
let id: number
let jobs_id: number
let joinus_id: number

// The order matters: the job's id is needed to apply, and the application's id to look up which
// resume was sent. The application is left without an interview, so each test decides for itself
// when to invite.
beforeEach(async () => {
  platform = newPlatform()
  ;[employer, other, seeker] = [await signIn(platform, 1), await signIn(platform, 2), await signIn(platform, 3)]
  joinus_id = (await employer.api('auth.joinus/getJoinusItem')).data[0].id
  id = (await seeker.api('auth.joinus/deliver', { id: joinus_id })).data
  jobs_id = (await seeker.api('auth.joinus/getAudition', { id })).data.jobs_id
})

/**
 * `ago` counts hours back, so -24 is this time tomorrow, well within the days that an invitation
 * allows. Resume and job are those of the application, so the invitation lands on that same record
 * and `id` stays valid throughout a test.
 */
const invite = () => employer.api('auth.joinus/audition', { id, jobs_id, joinus_id, ms_date: ago(-24).slice(0, 10), ms_datetime: '10:00' })
const answer = (ms_status: number, user = seeker) => user.api('auth.joinus/msStatus', { id, ms_status })
const record = (ms_opinion: string, user = employer) => user.api('auth.joinus/addAudOpinion', { id, ms_opinion, ms_opinion_remark: '' })
/**
 * The steps are kept as functions because the table below finds them by identity with `includes`;
 * a fresh arrow function there would not match.
 */
const [accept, decline, cancel] = [1, 2, 4].map(state => () => answer(state))
const end = () => record('通过')

it('takes an interview only along its steps', async () => {
  // `done` leads to a state and `possible` names the steps that may leave it. The row without an
  // invitation has to come first, since no later row brings the record back to a bare application.
  const ways = [
    { done: [], possible: [] },
    { done: [invite], possible: [accept, decline, end] },
    { done: [invite, accept], possible: [cancel, end] },
    { done: [invite, decline], possible: [] },
    { done: [invite, accept, cancel], possible: [] },
    { done: [invite, end], possible: [] },
    { done: [invite, accept, cancel, invite], possible: [accept, decline, end] },
  ]
  const state = async () => (await seeker.api('auth.joinus/getMyAuditionDetail', { id })).data
  for (const { done, possible } of ways) {
    for (const step of [accept, decline, cancel, end]) {
      // The way is walked again for each step, because a step that succeeds changes the state.
      // That works since inviting again resets the interview to waiting, whatever became of it.
      for (const before of done)
        expect((await before()).code).toBe(200)
      const unchanged = await state()
      // A refused step must answer 409 and also leave the record exactly as it was before.
      expect((await step()).code).toBe(possible.includes(step) ? 200 : 409)
      if (!possible.includes(step))
        expect(await state()).toEqual(unchanged)
    }
  }
})

it('can\'t be answered or cancelled after its day, nor waits for that any more', async () => {
  await invite()
  const waiting = async () => (await seeker.api('auth.center/getNewsMsg')).data.daimianshi
  const before = await waiting()
  // Written straight into the record, as the API refuses to invite for a past day. Two days back
  // is needed: the seeker's steps are measured 20 hours behind, where yesterday may still be
  // today.
  platform.use(auditions).auditions.get(id).ms_date = ago(48).slice(0, 10)
  expect(await waiting()).toBe(before - 1)
  expect(await accept()).toMatchObject({ code: 409, msg: '面试日期已过' })
  // Accepting was refused, so the interview is still waiting. It has to be accepted here, or
  // cancelling would fail for its state and not for its date.
  platform.use(auditions).auditions.get(id).ms_status = 1
  expect(await cancel()).toMatchObject({ code: 409, msg: '面试日期已过' })
})

// The interview is waiting, a state from which both sides have steps, so a 403 here shows that the
// person is checked before the step is.
it('lets each side take only its own steps, and nobody else see them', async () => {
  await invite()
  expect(await answer(1, employer)).toMatchObject({ code: 403 })
  expect(await record('通过', seeker)).toMatchObject({ code: 403 })
  expect(await record('通过', other)).toMatchObject({ code: 403 })
  expect(await other.api('auth.joinus/getAuditionStatus', { id })).toMatchObject({ code: 403 })
  expect(await other.api('auth.joinus/getJobs', { id: jobs_id, auditionId: id })).toMatchObject({ code: 403 })
})

it('tells only who works for the enterprise, and names nobody else', async () => {
  const [seventh, eighth] = [await signIn(platform, 7), await signIn(platform, 8)]
  const told = vi.spyOn(platform.use(push), 'send')
  // Clears the earlier calls first, so that only the messages of this one step count, and gives
  // the first argument of each: the receiver.
  const whoHears = async (step: () => Promise<unknown>) => {
    told.mockClear()
    await step()
    return told.mock.calls.map(([to]) => to)
  }
  const contact = async () => {
    const { joinus } = (await seeker.api('auth.joinus/getMyAuditionDetail', { id })).data
    return [joinus.user.id, joinus.linkman_phone]
  }
  await employer.api('auth.company/moveJoinus', { uuid: 7 })
  // User 7 sends this invitation and so becomes the host, besides being the contact for the job.
  expect(await seventh.api('auth.joinus/audition', { id, jobs_id, joinus_id, ms_date: ago(-24).slice(0, 10), ms_datetime: '10:00' })).toMatchObject({ code: 200 })
  expect(await contact()).toEqual([7, '13800000007'])

  // User 7 remains the host on the record but no longer shares the job's enterprise, so the answer
  // goes to the current contact alone.
  await seventh.api('auth.company/quit')
  expect(await contact()).toEqual([1, '13800000001'])
  expect(await whoHears(accept)).toEqual([1])

  await eighth.api('auth.joinus/openJoinus', { id: joinus_id })
  expect(await contact()).toEqual([8, '13800000008'])
  expect(await whoHears(cancel)).toEqual([8])

  // A job may name the number of a colleague, who leaves as well.
  platform.use(recruitment).jobs.get(joinus_id).linkman_phone = '13800000001'
  // The job now names the phone of user 1, who leaves here. The job seeker has to be shown user 8
  // and that user's own phone instead.
  await employer.api('auth.company/quit', { adminid: 8 })
  expect(await contact()).toEqual([8, '13800000008'])
})

it('tells the job seeker of an invitation once, and again when it has changed', async () => {
  const told = vi.spyOn(platform.use(push), 'send')
  // The spy isn't cleared between rounds, so the count adds up. Each invitation marks the record
  // as untold, the first push clears the mark, and the second push finds nothing to send.
  for (const count of [1, 2]) {
    await invite()
    await employer.api('auth.joinus/pushAuditionMsg', { id })
    await employer.api('auth.joinus/pushAuditionMsg', { id })
    expect(told).toHaveBeenCalledTimes(count)
  }
})

it('ends with the enterprise, as applications do, and tells the job seeker', async () => {
  await invite()
  // The second job gets an application that nobody opens or answers, to cover what happens to
  // those without an interview.
  const unread = (await seeker.api('auth.joinus/deliver', { id: (await employer.api('auth.joinus/getJoinusItem')).data[1].id })).data
  const { users } = (await employer.api('auth.company/myCompany')).data
  for (const { id } of users)
    await employer.api('auth.company/deluser', { id })
  const told = vi.spyOn(platform.use(push), 'send')
  expect(await employer.api('auth.company/quit')).toMatchObject({ code: 200 })
  expect(told.mock.calls.map(([to]) => to)).toContain(seeker.id)
  expect((await seeker.api('auth.joinus/getMyAuditionDetail', { id })).data).toMatchObject({ ms_status: 4, joinus: { status: 1 } })
  expect(await accept()).toMatchObject({ code: 409 })
  // An application that was still unread ends as unsuitable, whereas the interview above is
  // cancelled.
  expect((await seeker.api('auth.joinus/getAudition', { id: unread })).data).toMatchObject({ td_status: 3 })
  for (const shown of ['vnguan/getItem', 'auth.Pavilion/getItem'])
    expect((await seeker.api(shown, { keywords: '衡栎', cate_id_1: 12 })).data.total).toBe(0)
})

it('ends with the job seeker\'s account, and tells the employer', async () => {
  await invite()
  const told = vi.spyOn(platform.use(push), 'send')
  await seeker.api('auth.center/cancel')
  expect(told.mock.calls.map(([to]) => to)).toContain(employer.id)
  // `td_status` stays at invited, as only unread and read applications are turned into unsuitable;
  // the interview itself is cancelled.
  expect((await employer.api('auth.joinus/getAuditionStatus', { id })).data).toMatchObject({ td_status: 2, ms_status: 4, Jobs: { phone: '' } })
  // Without a phone on the resume the job seeker can't be reached, which is checked before the
  // date and the job.
  expect(await invite()).toMatchObject({ code: 403 })
})

it('marks an application as read once its resume is opened, and shows both sides how far it is', async () => {
  const received = async () => (await employer.api('auth.joinus/deliverLst', { joinus_id })).data.data[0].res[0]
  // A status without any applications has no day to show, hence the fallback to false.
  const sent = async (status: number) => (await seeker.api('auth.joinus/getDeliver', { status })).data.data[0]?.res.some((row: { id: number }) => row.id === id) ?? false
  expect(await received()).toMatchObject({ id, td_status: 0 })
  expect(await sent(0)).toBe(true)

  expect(await employer.api('auth.joinus/getJobs', { id: jobs_id, auditionId: id })).toMatchObject({ data: { audition: 0, auditionId: id, phone: '13800000003' } })
  expect(await received()).toMatchObject({ td_status: 1 })
  expect(await sent(1)).toBe(true)

  await invite()
  expect(await employer.api('auth.joinus/getJobs', { id: jobs_id, auditionId: id })).toMatchObject({ data: { audition: 1 } })
  // A result needs an interview, so the invitation has to come first. This particular result also
  // turns the application into unsuitable.
  await record('淘汰')
  expect(await sent(3)).toBe(true)
})
