/*
 * Carries applications and interviews from the first reading to the result, on the records shared
 * with the module that creates them. Requests first establish whose record it is; changes of an
 * interview's state by either side then pass through one table of steps, and the other side is
 * told only after the change has succeeded. When an enterprise dissolves or a job seeker cancels
 * their account, open interviews are called off and pending applications closed. The lists for
 * both sides and the counters are worked out from the same records on request. Last, the store is
 * seeded with applications at various stages.
 */
import type { Call, Platform } from '../../platform'
import type { Text } from '../../replies'
import type { Person } from '../../sessions'
import type { Audition } from './auditions'
import { ago, matches, pageByDay, pick } from '../../records'
import { inEdition, no, ok } from '../../replies'
import { employees } from '../enterprise/employees'
import { enterprise, profile } from '../enterprise/enterprise'
import { mine } from '../mine/mine'
import { people } from '../people/people'
import { chen, lin, thinh, zhou } from '../people/seeds'
import { purchases } from '../resume/purchases'
import { resume } from '../resume/resume'
import { about, accepted, callOff, cancelled, declined, farWest, held, invited, isAhead, isInvited, read, auditions as records, seekerGone, unread, unsuitable, waiting } from './auditions'
import { recruitment } from './recruitment'

/** Who can take an interview from which state to which. */
const steps: Record<'seeker' | 'employer', Record<number, number[]>> = {
  seeker: { [waiting]: [accepted, declined], [accepted]: [cancelled] },
  employer: { [waiting]: [held], [accepted]: [held] },
}

/**
 * Needs an entry for each state that the seeker's steps can lead to: `msStatus` reads it after the
 * record has changed, and a gap would make it throw there, before anybody is told.
 */
const answers: Record<number, Text> = {
  [accepted]: ['接受了', 'has accepted'],
  [declined]: ['拒绝了', 'has declined'],
  [cancelled]: ['取消了', 'has cancelled'],
}

/** Applications and interviews as the employer and the job seeker see them, and their steps. */
export function interviews({ api, use, push }: Platform) {
  const { get, onCancel } = use(people)
  const { companies } = use(enterprise)
  const { contactOf, onDissolve } = use(employees)
  const { resumes, row: resumeRow, detail } = use(resume)
  const { seen } = use(purchases)
  const { jobs, row: jobRow } = use(recruitment)
  const { auditions, offer, own, received, untold } = use(records)

  // The checks come before the assignment, so a refusal changes nothing. `isInvited` is needed
  // because a bare application also has the state waiting. A seeker may go from accepted (1) to
  // cancelled (4) but not to declined (2); declined, held and cancelled have no entry and are
  // final. Opinion and remark are overwritten too, with empty text unless they are given.
  function move(audition: Audition, by: keyof typeof steps, ms_status: number, ms_opinion = '', ms_opinion_remark = '') {
    if (!isInvited(audition) || !steps[by][audition.ms_status]?.includes(ms_status))
      throw no(409, ['面试状态已变化，无法操作', 'The interview has changed. Please check it again'])
    // What came of it is the employer's to say.
    if (by === 'seeker' && audition.ms_date < farWest().slice(0, 10))
      throw no(409, ['面试日期已过', 'The interview date has passed'])
    Object.assign(audition, { ms_status, ms_opinion, ms_opinion_remark })
  }

  // The edition of the record, not that of whoever acts, decides the language and the kind of
  // message.
  function tell(to: number, { id, edition }: Audition, title: Text, content: Text) {
    push(to, { title, content, payload: { msgType: edition === 'en' ? 'enMianshi' : 'mianshi', paramsId: id } }, edition)
  }

  /** Who looks after the job, and who has invited, unless they have left since. */
  function employersOf({ joinus_id, host }: Audition) {
    // The set keeps a contact who also sent the invitation from being told twice. If user 7
    // invited and left, and user 8 is now the contact, only 8 is told. Callers ask this about
    // interviews alone, since a bare application has 0 as its host.
    const job = jobs.get(joinus_id)
    return new Set([contactOf(job).id, ...get(host).cid === job.cid ? [host] : []])
  }

  /** One side is gone: what was still to come is cancelled, and the other side hears of it. No application waits any more. */
  function cancel(of: Audition[], remark: Text, othersOf: (audition: Audition) => Iterable<number>) {
    // Interviews that are waiting or accepted are called off whatever their date; declined, held
    // and already cancelled ones keep their outcome and cause no message.
    for (const audition of of.filter(audition => isInvited(audition) && audition.ms_status <= accepted)) {
      callOff(audition, remark)
      for (const other of othersOf(audition))
        tell(other, audition, ['面试已取消', 'Interview cancelled'], remark)
    }
    // Catches unread (0) and read (1). Invited (2) stays, so the record still shows that the
    // application had led to an interview.
    of.filter(({ td_status }) => td_status <= read).forEach(application => application.td_status = unsuitable)
  }
  // Applicants without an invitation are told before `cancel` runs, because it turns their status
  // into unsuitable and the filter would then find nobody. Those with an interview have moved past
  // read, so they hear from `cancel` alone and not twice.
  onDissolve(({ id, name }) => {
    const received = auditions.all.filter(({ c_id }) => c_id === id)
    const remark: Text = [`${name}已注销`, `${name} has closed`]
    for (const { uuid, joinus_id, edition } of received.filter(({ td_status }) => td_status <= read))
      push(uuid, { title: ['您投递的职位已关闭', 'A job you applied for is closed'], content: remark, payload: { msgType: 'Joinus', paramsId: joinus_id } }, edition)
    cancel(received, remark, ({ uuid }) => [uuid])
  })
  // Employers hear only of interviews that are called off; applications without one are closed
  // silently.
  onCancel(user => cancel(auditions.of(user), seekerGone, employersOf))

  const company = ({ c_id }: Audition) => profile(companies.get(c_id), 'id', 'alias', 'logo', 'name', 'scale', 'rongzi', 'nature', 'cover')
  // Goes by enterprise and not by person, so colleagues share the same applications and
  // interviews.
  const ofEmployer = ({ user, edition }: Call<Person>) => auditions.all.filter(({ c_id, edition: its }) => c_id === user.cid && its === edition)
  const ofSeeker = ({ user, edition }: Call<Person>) => auditions.of(user).filter(({ edition: its }) => its === edition)
  function withResume(audition: Audition) {
    const resume = resumes.get(audition.jobs_id)
    // An employer learns the whole name of whom they deal with.
    return { ...audition, jobs: { ...resumeRow(resume), names: resume.names } }
  }
  /** The latest first, under the day of the invitation: the application may be much older. */
  const invitationsIn = (all: Audition[]) => all
    .filter(isInvited)
    .map(audition => ({ ...audition, create_at: audition.invited_at }))
    .sort((a, b) => b.create_at.localeCompare(a.create_at))
  // The naming crosses over: `joinus` holds the job and `jobs`, in `withResume`, the resume.
  const withJob = (audition: Audition) => ({ ...audition, joinus: { ...jobRow(jobs.get(audition.joinus_id)), company: company(audition) } })

  api(['auth.joinus', 'auth.Enjoinus'], {
    deliverLst(call) {
      // Records that began with an invitation are left out here. An application that led to an
      // interview appears both here and among the interviews.
      const applications = ofEmployer(call).filter(audition => audition.from === 1 && matches(audition, call.fields, ['joinus_id']))
      return ok(pageByDay(applications, call.fields, withResume, 6))
    },

    getAuditionByHr(call) {
      // Works on copies whose `create_at` is the time of the invitation; the stored record keeps
      // the time of the application.
      const invitations = invitationsIn(ofEmployer(call)).filter(audition => matches(audition, call.fields, ['joinus_id', 'ms_status']))
      return ok(pageByDay(invitations, call.fields, withResume, 6))
    },

    /** An applicant's resume: opening it is reading the application. */
    getJobs({ user, fields }) {
      const audition = received(user, fields.auditionId)
      const resume = resumes.get(audition.jobs_id)
      // Unread is 0, so only that becomes read; invited and unsuitable stay when the resume is
      // opened again.
      audition.td_status ||= read
      seen.set(user, resume)
      return ok({ ...detail(resume), ...pick(resume, 'names', 'phone'), audition: isInvited(audition) ? 1 : 0, auditionId: audition.id })
    },

    getAuditionStatus({ user, fields }) {
      // Both sides may ask: `own` admits the job seeker as well as the enterprise, whereas
      // `received` admits the enterprise alone.
      const audition = own(user, fields.id)
      const resume = resumes.get(audition.jobs_id)
      return ok({ ...audition, Jobs: { ...resumeRow(resume), ...pick(resume, 'names', 'phone') }, Joinus: offer(jobs.get(audition.joinus_id)), Company: company(audition) })
    },

    pushAuditionMsg({ user, fields }) {
      const audition = received(user, fields.id)
      // `delete` says whether the record was still in the set, so checking and clearing are one
      // step. A repeated call succeeds without a second message, until a new invitation adds the
      // record again.
      if (!untold.delete(audition))
        return ok()
      const { job_title } = jobs.get(audition.joinus_id)
      tell(audition.uuid, audition, ['面试邀请', 'Interview invitation'], [`${user.company}邀请您面试${job_title}`, `${user.company} invites you to an interview: ${job_title}`])
      return ok()
    },

    // The date isn't checked for employers, so a result can be recorded after the day has passed.
    // A user who is the job seeker of the record is moved as one, and as no seeker's step leads to
    // held, the call ends with 409.
    addAudOpinion({ user, fields }) {
      const audition = received(user, fields.id)
      // Who has joined the enterprise since doesn't judge themselves.
      move(audition, audition.uuid === user.id ? 'seeker' : 'employer', held, fields.ms_opinion, fields.ms_opinion_remark)
      // The words for a rejection in either edition. Another result, such as 通过, leaves the
      // application at its status.
      if (['淘汰', 'knock out'].includes(fields.ms_opinion))
        audition.td_status = unsuitable
      const { job_title } = jobs.get(audition.joinus_id)
      tell(audition.uuid, audition, ['面试结果', 'Interview result'], [`${user.company}记录了您面试${job_title}的结果`, `${user.company} has recorded the result of your interview: ${job_title}`])
      return ok()
    },

    getDeliver(call) {
      // The request calls it `status`, which here means the application's `td_status` but in
      // `getMyAudition` the interview's `ms_status`.
      const applications = ofSeeker(call).filter(audition => audition.from === 1 && matches(audition, { td_status: call.fields.status }, ['td_status']))
      return ok(pageByDay(applications, call.fields, withJob, 6))
    },

    getMyAudition(call) {
      const invitations = invitationsIn(ofSeeker(call)).filter(audition => matches(audition, { ms_status: call.fields.status }, ['ms_status']))
      return ok(pageByDay(invitations, call.fields, withJob, 6))
    },

    // `isAhead` also lets waiting interviews through, so accepted has to be asked for separately.
    getDaiMianshi: call => ok(ofSeeker(call).filter(audition => isAhead(audition) && audition.ms_status === accepted).length),

    getMyAuditionDetail({ user, fields }) {
      const audition = auditions.own(user, fields.id)
      return ok({ ...audition, joinus: { ...offer(jobs.get(audition.joinus_id)), company: company(audition) } })
    },

    msStatus({ user, fields }) {
      const audition = auditions.own(user, fields.id)
      // An empty field becomes 0, the state waiting, and other text NaN; no step leads to either,
      // so `move` refuses both.
      const answer = Number(fields.ms_status)
      move(audition, 'seeker', answer)
      // Has to follow `move`, which checks the step and empties the opinion that is filled in
      // here.
      if (answer === cancelled)
        callOff(audition, ['求职者取消面试', 'Job seeker cancels interview'])
      const { job_title } = jobs.get(audition.joinus_id)
      const [zh, en] = answers[answer]
      for (const employer of employersOf(audition))
        tell(employer, audition, ['面试回复', 'Interview reply'], [`${user.username}${zh}${job_title}的面试`, `${user.username} ${en} the interview: ${job_title}`])
      return ok()
    },
  })

  // A function rather than a fixed list, so the counters below see records that are added or
  // changed later.
  const invitations = (edition: Call['edition']) => auditions.all.filter(audition => audition.edition === edition && isInvited(audition))
  Object.assign(use(mine).counts, {
    mianshi: ({ id }: Person) => invitations('zh').filter(({ uuid }) => uuid === id).length,
    // Counts invitations that still need an answer, unlike `getDaiMianshi`, which counts the
    // accepted ones.
    daimianshi: ({ id }: Person) => invitations('zh').filter(audition => audition.uuid === id && isAhead(audition) && audition.ms_status === waiting).length,
    newsjianli: ({ cid }: Person) => auditions.all.filter(({ edition, c_id, td_status }) => edition === 'zh' && c_id === cid && td_status === unread).length,
    mianshiTotal: ({ cid }: Person) => invitations('en').filter(({ c_id }) => c_id === cid).length,
  })

  /** How far the seeded applications have come, and on which day from today the interview is. */
  const stages: [td_status: number, ms_status: number, day?: number, result?: Text][] = [
    [unread, waiting],
    [unread, waiting],
    [read, waiting],
    [invited, waiting, 3],
    [invited, accepted, 2],
    [invited, held, -1, ['通过', 'pass through']],
    [read, waiting],
    [invited, declined, 1],
    [unsuitable, held, -1, ['淘汰', 'knock out']],
    [invited, cancelled, 1, ['被取消', 'Cancelled']],
  ]
  let count = 0
  for (const [place, job] of jobs.all.entries()) {
    // Chen's and Lin's enterprises get applications from everybody but Zhou, who applies to the others.
    const played = job.edition === 'en' || [chen, lin].some(id => get(id).cid === job.cid)
    // The comparison works both ways: where `played` is true it admits everybody but Zhou, where
    // it is false only Zhou. Nobody applies to their own enterprise.
    const applicants = resumes.all.filter(({ edition, uuid }) => edition === job.edition && get(uuid).cid !== job.cid && played === (uuid !== zhou)).slice(0, 11)
    for (const [index, resume] of applicants.entries()) {
      // Thinh has written about every third job.
      if (resume.uuid === thinh && place % 6 !== 2)
        continue
      // A few applicants are at another stage with each job.
      const [td_status, ms_status, day, result = ''] = stages[(applicants.length > 6 ? index : index + place) % stages.length]
      // Spaces the applications three hours apart across all jobs: 26 hours ago, then 29, then 32.
      // Skipped applicants don't use up a place, as the count rises only here.
      const create_at = ago(26 + count++ * 3)
      // Added directly, so no step is checked, nobody is told and `untold` doesn't contain them. A
      // stage's day counts forward: 3 becomes `ago(-72)`, three days ahead, and -1 becomes
      // `ago(24)`, yesterday. Without a day the date stays empty, which makes the record an
      // application alone.
      auditions.add({
        from: 1,
        td_status,
        ms_status,
        ms_date: day === undefined ? '' : ago(-24 * day).slice(0, 10),
        ms_datetime: day === undefined ? '' : '10:00',
        ms_remark: day === undefined ? '' : inEdition(['请带上身份证，到前台找人事。', 'Please bring your ID and ask for HR at the front desk.'], job.edition),
        ms_opinion: inEdition(result, job.edition),
        ms_opinion_remark: ms_status === cancelled ? inEdition(['求职者取消面试', 'Job seeker cancels interview'], job.edition) : '',
        host: job.uuid,
        ...about(job),
        uuid: resume.uuid,
        jobs_id: resume.id,
        create_at,
        invited_at: create_at,
      })
    }
  }

  return { applications: auditions.all }
}
