import type { Call, Platform } from '../../platform'
import type { Stored } from '../../records'
import type { Edition, Text } from '../../replies'
import type { Person } from '../../sessions'
import type { Resume } from '../resume/resume'
import type { JobPost } from './recruitment'
import { ago, now, page, pick, Records } from '../../records'
import { inEdition, needFound, no, ok } from '../../replies'
import { employees } from '../enterprise/employees'
import { enterprise } from '../enterprise/enterprise'
import { people } from '../people/people'
import { purchases } from '../resume/purchases'
import { resume } from '../resume/resume'
import { recruitment } from './recruitment'

/** An application for a job or an invitation to an interview, and what became of it; `uuid` is the job seeker. */
export interface Audition extends Stored {
  /** 1: the job seeker applied, 0: the employer invited */
  from: number
  joinus_uuid: number
  jobs_id: number
  joinus_id: number
  c_id: number
  /** `unread` to `unsuitable` */
  td_status: number
  /** `waiting` to `cancelled`, for the interview */
  ms_status: number
  ms_date: string
  ms_datetime: string
  ms_remark: string
  /** the result */
  ms_opinion: string
  ms_opinion_remark: string
  /** who sent the invitation: the publisher of the job or a colleague */
  host: number
  invited_at: string
}

export const [unread, read, invited, unsuitable] = [0, 1, 2, 3]
export const [waiting, accepted, declined, held, cancelled] = [0, 1, 2, 3, 4]

const noInterview = { host: 0, invited_at: '', ms_status: waiting, ms_date: '', ms_datetime: '', ms_remark: '', ms_opinion: '', ms_opinion_remark: '' }

/** What it keeps of the job that it is about. */
export const about = ({ id, uuid, cid, edition }: JobPost) => ({ joinus_id: id, joinus_uuid: uuid, c_id: cid, edition })
/** An application alone is no interview. */
export const isInvited = ({ ms_date }: Audition) => !!ms_date
/** The time in the farthest west: an interview isn't past as long as its day lasts somewhere. */
export const farWest = () => ago(20)

/** An interview that can still take place, whether it has been accepted or not. */
export const isAhead = ({ edition, ms_date, ms_status }: Audition) => ms_date >= (edition === 'en' ? farWest() : now()).slice(0, 10) && ms_status <= accepted
const closed = ['该职位已关闭', 'This position is no longer open'] as const
export const noResume: Text = ['请您先完善简历', 'Please complete your resume first']
export const seekerGone: Text = ['求职者已注销账号', 'The job seeker has closed their account']

/** Interviews are held within ten days of the phone's today, which may be China's yesterday or tomorrow. */
function isNear(date: string, time: string) {
  const days = Array.from({ length: 13 }, (_, day) => ago(24 - 24 * day).slice(0, 10))
  return days.includes(date) && /^(?:[01]\d|2[0-3]):[0-5]\d$/.test(time) && `${date} ${time}` > farWest()
}

/** Says of an interview that it won't take place, and why. */
export function callOff(interview: Audition, remark: Text) {
  Object.assign(interview, { ms_status: cancelled, ms_opinion: inEdition(['被取消', 'Cancelled'], interview.edition), ms_opinion_remark: inEdition(remark, interview.edition) })
}

export function auditions({ api, use }: Platform) {
  const { get } = use(people)
  const { companyOf } = use(enterprise)
  const { contactOf } = use(employees)
  const { resumes, row: resumeRow } = use(resume)
  const { has } = use(purchases)
  const { jobs, open, latest, row: jobRow } = use(recruitment)
  const auditions = new Records<Audition>()
  /** the invitations that their job seekers haven't been told of */
  const untold = new Set<Audition>()
  latest.hasAudition = ({ id }) => auditions.all.find(({ joinus_id, from }) => joinus_id === id && from === 1)

  const resumeOf = (person: Person, edition: Edition) => resumes.of(person).find(resume => resume.edition === edition)
  const applied = (person: Person | undefined, job: JobPost) => person && auditions.of(person).find(({ joinus_id, from }) => joinus_id === job.id && from === 1)

  /** The resume with which the user turns to an employer; nobody writes one in vain. */
  function needResume(user: Person, job: JobPost): Resume {
    if (job.cid === user.cid)
      throw no(400, ['这是您所在企业的职位', 'This job was posted by your own company'])
    if (!open().includes(job))
      throw no(400, closed)
    const resume = resumeOf(user, job.edition)
    if (!resume)
      throw no(203, noResume)
    return resume
  }

  /** What somebody offers to a job seeker, who may have a resume for the jobs of one edition alone. */
  function openTo(seeker: Person | undefined, publisher: Person): JobPost[] {
    const offered = open().filter(({ uuid }) => uuid === publisher.id)
    const fitting = offered.filter(({ edition }) => seeker && resumeOf(seeker, edition))
    return fitting.length ? fitting : offered
  }

  /** An employer acts for the whole enterprise. */
  const takesPart = (user: Person, { uuid, c_id }: Audition) => uuid === user.id || c_id === user.cid

  /**
   * A job seeker's contact is open to who has bought it and to enterprises that the two have dealt with. International employers pay nothing.
   * Who has cancelled their account has none.
   */
  const mayReach = (user: Person, resume: Resume) => !!resume.phone
    && ((resume.edition === 'en' && resume.status === 0) || has(user, resume) || auditions.all.some(({ jobs_id, c_id }) => jobs_id === resume.id && c_id === user.cid))

  /** A hidden resume is for its owner and those who may reach them. */
  const mayRead = (user: Person | undefined, resume: Resume) =>
    resume.status === 0 || (!!user && (user.id === resume.uuid || mayReach(user, resume)))

  /** A job as those see it who invite to interviews. */
  const offer = (job: JobPost) => ({ ...jobRow(job), user_id: contactOf(job).id, linkman_phone: job.linkman_phone })

  function own(user: Person, id: string): Audition {
    const audition = auditions.get(id)
    needFound(takesPart(user, audition), 403)
    return audition
  }

  /** What the user's enterprise has been sent or has sent. */
  function received(user: Person, id: string): Audition {
    const audition = auditions.get(id)
    needFound(audition.c_id === user.cid, 403)
    return audition
  }

  /**
   * Invites to an interview, or again. Only who may reach the job seeker can.
   * Application and interview for a job are one record: who is invited for another job keeps the application, not the interview that was corrected.
   */
  function invite(call: Call<Person>): Audition {
    const { user, fields } = call
    const sent = Number(fields.id) ? received(user, fields.id) : undefined
    const [job, resume] = [jobs.get(fields.joinus_id), resumes.get(fields.jobs_id)]
    const known = auditions.all.find(({ jobs_id, joinus_id }) => jobs_id === resume.id && joinus_id === job.id)
    if (companyOf(user)?.status !== 1 || resume.uuid === user.id || job.cid !== user.cid || job.edition !== resume.edition || !mayReach(user, resume))
      throw no(403, resume.phone ? ['您没有权限邀请该求职者', 'You can\'t invite this person'] : seekerGone)
    if (!isNear(fields.ms_date, fields.ms_datetime))
      throw no(400, ['请选择10天内的面试时间', 'Please choose a time within the next 10 days'])
    if (!open().includes(job) && !known)
      throw no(400, closed)
    const invitation = {
      ...noInterview,
      ...about(job),
      ...pick(fields, 'ms_date', 'ms_datetime', 'ms_remark'),
      td_status: invited,
      host: user.id,
      invited_at: now(),
    }
    const corrected = sent && isAhead(sent) && sent.jobs_id === resume.id ? sent : undefined
    const record = known ?? (corrected?.from === 0 ? corrected : auditions.add({ ...invitation, from: 0, uuid: resume.uuid, jobs_id: resume.id }))
    if (corrected && corrected !== record)
      callOff(corrected, ['已改为其他职位的面试', 'Replaced by an interview for another job'])
    call.added = record.id
    untold.add(record)
    return Object.assign(record, invitation)
  }

  api('joinus', {
    getJoinusByUuid: ({ user, fields }) => ok(page(openTo(user, get(fields.uuid)), fields, jobRow)),
  })

  api(['auth.joinus', 'auth.Enjoinus'], {
    /** The job decides which resume is sent, and where both sides find the application. */
    deliver({ user, fields }) {
      const job = jobs.get(fields.id)
      const resume = needResume(user, job)
      const before = applied(user, job)
      if (before)
        return no(201, ['您已投递过该职位', 'You have already applied for this job'], before.id)
      const interview = auditions.of(user).find(audition => audition.joinus_id === job.id && isAhead(audition))
      if (interview)
        return no(201, ['您已收到该职位的面试邀请', 'You have already been invited to an interview for this job'], interview.id)
      return ok(auditions.add({
        from: 1,
        td_status: unread,
        ...noInterview,
        ...about(job),
        uuid: user.id,
        jobs_id: resume.id,
      }).id, ['投递成功', 'Resume sent'])
    },
  })
  api('auth.joinus', { auditionByChat: call => ok(invite(call).id, '邀约成功') })

  api(['auth.joinus', 'auth.Enjoinus'], {
    getJoinusItem: ({ user, edition }) => ok(jobs.all.filter(job => user.cid && job.cid === user.cid && job.edition === edition && !job.is_delete).map(offer)),
    getAudition: ({ user, fields }) => ok(own(user, fields.id)),
    audition: call => ok(invite(call).id, ['邀约成功', 'Invitation sent']),
  })

  return {
    auditions,
    untold,
    own,
    received,
    offer,
    resumeOf,
    needResume,
    applied,
    openTo,
    takesPart,
    mayReach,
    mayRead,
    /** With the resume and the job. */
    show(audition: Audition) {
      return { ...audition, JobsData: resumeRow(resumes.get(audition.jobs_id)), JoinusData: jobRow(jobs.get(audition.joinus_id)) }
    },
  }
}
