/*
 * Lets employers search resumes, read them and get at phone numbers. A request for a number goes
 * through wanted, which refuses with a throw, and then certified; for auth.jobs, mayReach then
 * tells whether the contact is open already or has to be bought. Reading goes through readable,
 * and dealings adds what the viewer has done with the resume so far. Favourites and memos are kept
 * here, while seen and called are shared through purchases.
 */
import type { Call, Platform } from '../../platform'
import type { Stored } from '../../records'
import type { Person } from '../../sessions'
import type { Resume } from './resume'
import { files } from '../../files'
import { Marks } from '../../marks'
import { listOf, page, pick, Records } from '../../records'
import { needComplete, needFound, no, ok, texts } from '../../replies'
import { employees } from '../enterprise/employees'
import { enterprise } from '../enterprise/enterprise'
import { levelOf } from '../membership/membership'
import { auditions, isInvited, unread } from '../recruitment/auditions'
import { recruitment } from '../recruitment/recruitment'
import { purchases } from './purchases'
import { hidden, resume } from './resume'
import { isWanted } from './wanted'

/** What an employer has noted on a job seeker; nobody else reads it. */
interface Memo extends Stored {
  /**
   * the resume's id
   */
  jobs_id: number
  remark: string
  content: string
}

/**
 * setRemark accepts these tags and no others.
 */
const memoTags = ['有意向', '待沟通', '已约面试', '薪资不合适', '距离较远', '暂不考虑']

/** Employers look for staff among the resumes. */
export function browsing({ api, use }: Platform) {
  const { companyOf, certified } = use(enterprise)
  const { sponsorOf } = use(employees)
  const { resumes, row, detail, search } = use(resume)
  const { buy, called, seen, terms } = use(purchases)
  const { open: openJobs } = use(recruitment)
  const { auditions: invitations, mayReach, mayRead } = use(auditions)
  const { needOwn } = use(files)
  const favourites = new Marks(resumes)
  const memos = new Records<Memo>()

  const memoOn = (user: Person, { id }: Resume) => memos.of(user).find(({ jobs_id }) => jobs_id === id)

  /** What the viewer has had to do with a job seeker. */
  function dealings(user: Person, resume: Resume) {
    const records = invitations.all.filter(({ jobs_id, c_id }) => jobs_id === resume.id && c_id === user.cid)
    // Records that aren't invitations leave audition at 0, but auditionId still gives the first
    // one's id; with no record it is 0 too.
    const interview = records.find(isInvited)
    const memo = memoOn(user, resume)
    return {
      collect: favourites.has(user, resume),
      isCallPhone: called.has(user, resume),
      isHistory: seen.has(user, resume),
      audition: interview ? 1 : 0,
      // Who has applied is invited by that application.
      auditionId: (interview ?? records[0])?.id ?? 0,
      remark: memo && pick(memo, 'remark', 'content'),
    }
  }

  function readable(user: Person | undefined, id: string): Resume {
    const resume = resumes.get(id)
    // user may be undefined, for a visitor who isn't signed in.
    if (!mayRead(user, resume))
      throw hidden
    return resume
  }

  /** The resume whose phone number is asked for. A chat may ask for one of either edition, which has terms of its own. */
  function wanted({ user, fields, edition }: Call<Person>): Resume {
    const resume = readable(user, fields.code)
    // The international controller serves international resumes alone; the Chinese one serves
    // both.
    needFound(edition === 'zh' || resume.edition === 'en')
    // International employers pay nothing, but they must have work to offer.
    if (resume.edition === 'en' && companyOf(user)?.status === 1 && !openJobs().some(({ cid, edition }) => cid === user.cid && edition === 'en'))
      throw no(204, ['请先发布职位', 'Please publish a job first'])
    if (resume.uuid === user.id)
      throw no(400, ['这是您自己的简历', 'This is your own resume'])
    return resume
  }

  /** Nobody pays for a contact that is open. */
  function purchase(call: Call<Person>) {
    const { user, fields } = call
    const resume = wanted(call)
    certified(user, 204)
    // buy's result isn't used, so whatever stops a purchase has to throw before the phone is sent.
    if (!mayReach(user, resume))
      buy(user, resume, fields.showType)
    return ok(pick(resume, 'phone'), '购买成功')
  }

  api(['jobs', 'Enjobs'], {
    getItem(call) {
      const { fields, edition } = call
      const found = search(call).filter(resume => isWanted(resume, fields))
      const latestFirst = fields.job_type === (edition === 'en' ? '1' : '0')
      // sort changes the array in place, but found is a new one from filter, so the stored order
      // stays. Resumes of equal job_status keep the order that search gave them.
      const ordered = latestFirst ? found : found.sort((a, b) => a.job_status - b.job_status)
      // Few look for a job abroad; they fill more than one page all the same.
      return ok(page(ordered, fields, row, edition === 'en' ? 5 : 10))
    },

    get({ user, fields }) {
      const resume = readable(user, fields.id)
      // Taken before seen.set, so on a first reading isHistory is still false.
      const viewer = user && dealings(user, resume)
      if (user && user.id !== resume.uuid)
        seen.set(user, resume)
      // viewer comes last to replace the zeros; for visitors it is undefined and adds nothing.
      return ok({ collect: 0, audition: 0, auditionId: 0, ...detail(resume), ...viewer })
    },
  })

  api('jobs', {
    getJoinus: ({ fields }) => ok(openJobs().filter(({ uuid, edition }) => uuid === Number(fields.uuid) && edition === 'zh').map(job => pick(job, 'id', 'job_title', 'job_cate_id_1', 'job_cate_id_2'))),
    withRemark: () => ok(memoTags),
  })

  api(['auth.jobs', 'auth.Enjobs'], {
    ...favourites.endpoints('jobs', row, (resume, user) => mayRead(user, resume)),

    callPhone({ user, fields }) {
      called.set(user, resumes.get(fields.id))
      return ok()
    },
  })

  api('auth.Enjobs', {
    hasBuyJobs(call) {
      const resume = wanted(call)
      // wanted leaves users without a company of status 1 to this check, which refuses with 203
      // here and with 204 in auth.jobs.
      certified(call.user, 203)
      return ok(pick(resume, 'phone'))
    },
  })

  api('auth.jobs', {
    hasBuyJobs(call) {
      const { user } = call
      // Evaluated from left to right, so a hidden resume or the user's own is refused before a
      // missing certificate.
      const [resume, company] = [wanted(call), certified(user, 204)]
      if (mayReach(user, resume))
        return ok(pick(resume, 'phone'))
      // A company with a level, asked for by someone without a sponsor, puts type nopermission
      // over the terms. If barred is falsy, the spread adds nothing.
      const barred = levelOf(company) && !sponsorOf(user)
      return no(202, '', { ...terms(user), ...barred && { type: 'nopermission' } })
    },

    /** The same, asked in a chat. */
    isBuyJobs(call) {
      const { user } = call
      const resume = wanted(call)
      certified(user, 204)
      // Differs from hasBuyJobs in leaving out nopermission.
      return mayReach(user, resume) ? ok(pick(resume, 'phone')) : no(202, '', terms(user))
    },

    buyJobs: purchase,
    buyJianli: purchase,

    setRemark({ user, fields, edition }) {
      const resume = resumes.get(fields.id)
      const { remark, content } = fields
      // Blank content or an unknown tag is refused before a memo is made.
      needComplete(content.trim() && memoTags.includes(remark))
      // A second remark finds the first memo, which the next line overwrites, so a user has one
      // memo per resume.
      const memo = memoOn(user, resume) ?? memos.add({ uuid: user.id, edition, jobs_id: resume.id, remark, content })
      Object.assign(memo, { remark, content })
      return ok('', texts.saved)
    },

    /** For the platform's staff alone: nobody is answered. */
    addReport({ user, fields }) {
      resumes.get(fields.code)
      needOwn(user, listOf(fields.images))
      return fields.reason ? ok('', '反馈成功，我们会尽快核实') : no(400, '请选择反馈类型')
    },
  })

  api('auth.joinus', {
    // Both counts leave out the international edition.
    getJoinusCount: ({ user }) => ok({
      hasCompany: user.cid ? 1 : 0,
      totalJoinus: openJobs().filter(({ cid, edition }) => cid === user.cid && edition === 'zh').length,
      newsJobs: invitations.all.filter(({ c_id, edition, td_status }) => c_id === user.cid && edition === 'zh' && td_status === unread).length,
    }),
  })
  favourites.seed()
}
