/*
 * Lets the staff of an enterprise publish, change, open and close its jobs and see what came of
 * them. Requests about one given job go through own, which compares enterprises and returns the
 * stored record, so writes to it change the records shared with recruitment. Saving takes the
 * longest path: form checks the request and builds values of the job's kind, certified checks the
 * user, then the job is updated or added. Views and calls are read here, not written. At start,
 * closed former jobs are copied from existing ones, so those of recruitment must be there first.
 */
import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import type { JobPost } from './recruitment'
import { isNews } from '../../push'
import { ago, matches, now, page, pick } from '../../records'
import { isFilled, needComplete, needFound, ok, texts } from '../../replies'
import { enterprise, profile } from '../enterprise/enterprise'
import { levelOf } from '../membership/membership'
import { points } from '../membership/points'
import { resume } from '../resume/resume'
import { auditions, isInvited } from './auditions'
import { categoryOf, jobCategories, jobFunctions } from './categories'
import { formerJobs } from './formerJobs'
import { recruitment } from './recruitment'
import { descriptionOf } from './seeds'

/**
 * Used twice in form: to copy these fields from the request, and to require them, except s_county
 * and job_addr. A name added here becomes mandatory as well.
 */
const written = ['job_title', 's_province', 's_city', 's_county', 'job_addr', 'job_suffer', 'job_xueli', 'job_welfare', 'jon_desc', 'linkman_phone', 'min_salary', 'max_salary'] as const
/** What a job of the other kind doesn't have. */
const blank = { currency: '', months: '', salary_type: '', salary_unit: '', work_day: '', period_type: '' as const, period: '' }

/** An enterprise's own jobs: whoever works there takes care of them. */
export function posts({ api, use, push }: Platform) {
  const { earn } = use(points)
  const { companies, companyOf, certified } = use(enterprise)
  const { jobs, reopen, views, calls, row } = use(recruitment)
  const { auditions: records, mayRead } = use(auditions)
  const { resumes } = use(resume)

  // Without the test of user.cid, somebody with no enterprise could match a job with an equally
  // empty cid. The caller gets the record itself, not a copy made here.
  function own({ user, fields }: Call<Person>): JobPost {
    const job = jobs.get(fields.id)
    needFound(user.cid && job.cid === user.cid, 403)
    return job
  }

  const partOf = (id: string | number) => jobCategories.zh.flatMap(({ children }) => children).find(child => child.id === Number(id))

  /** What a form sent, checked. */
  function form({ fields, edition }: Call<Person>) {
    // Fields are compared as text; whatever isn't '1' makes a full-time job.
    const partTime = fields.job_type === '1'
    // In the Chinese edition the second-level category decides, and its parent is taken from pid
    // below, so a job_cate_id_1 that was sent has no effect there.
    const category = edition === 'zh' ? partOf(fields.job_cate_id_2) : jobFunctions.find(({ job_cate_id_1 }) => job_cate_id_1 === Number(fields.job_cate_id_1))
    const ofItsKind = partTime
      ? { ...pick(fields, 'salary_type', 'salary_unit', 'work_day', 'period'), period_type: Number(fields.period_type) }
      : pick(fields, 'currency', 'months')
    const [lowest, highest] = [fields.min_salary, fields.max_salary].map(Number)
    const needed = [...written.filter(name => !['s_county', 'job_addr'].includes(name)).map(name => fields[name]), ...partTime ? [fields.salary_type, fields.salary_unit, fields.work_day] : []]
    // A salary of 8 to 12 passes; 12 to 12 fails. Text that is no number becomes NaN, for which
    // these comparisons are false.
    needComplete(isFilled(needed) && category && lowest >= 0 && highest > lowest && highest < Infinity)
    // The blanks come before the fields of the job's kind, which therefore win. As the other
    // kind's fields are present but blank, saving over a stored job also clears what it had as the
    // other kind.
    return {
      ...pick(fields, ...written),
      ...blank,
      ...ofItsKind,
      job_type: partTime ? 1 : 0,
      ...'pid' in category ? { job_cate_id_1: category.pid, job_cate_id_2: category.id } : { job_cate_id_1: category.job_cate_id_1, job_cate_id_2: '' as const },
    }
  }

  /** The names of a job's categories, as the form shows them. */
  function categoriesOf({ job_cate_id_1, job_cate_id_2, edition }: JobPost) {
    return edition === 'en'
      ? { catename: jobFunctions.find(category => category.job_cate_id_1 === job_cate_id_1)?.val }
      : { catename1: jobCategories.zh.find(({ id }) => id === job_cate_id_1)?.title, catename2: partOf(job_cate_id_2)?.title }
  }

  /** Those whom the lists behind the figures show. */
  function figuresOf({ id, edition }: JobPost, user: Person) {
    const about = records.all.filter(({ joinus_id }) => joinus_id === id)
    // A mark counts if its user has a resume of the job's edition that this user may read. The
    // figure can thus be lower than the number of marks.
    const seekers = (visits: typeof views) => visits.all.filter(({ record, uuid }) => record === id && resumes.all.some(resume => resume.uuid === uuid && resume.edition === edition && mayRead(user, resume))).length
    return {
      deliverTotal: about.filter(({ from }) => from === 1).length,
      viewTotal: seekers(views),
      manshiTotal: about.filter(isInvited).length,
      phoneTotal: seekers(calls),
    }
  }

  api(['auth.joinus', 'auth.Enjoinus'], {
    getItem: ({ user, fields, edition }) =>
      ok(page(jobs.all.filter(job => user.cid && job.cid === user.cid && job.edition === edition && matches(job, fields, ['status', 'is_delete'])), fields, row)),

    // A row leaves out the description and the phone number, so they are put back for the
    // enterprise.
    get(call) {
      const job = own(call)
      return ok({
        ...row(job),
        ...pick(job, 'jon_desc', 'linkman_phone'),
        ...figuresOf(job, call.user),
        job_welfare: job.job_welfare.split(','),
        company: profile(companies.get(job.cid), 'id', 'name', 'alias', 'logo', 'cover', 'scale', 'rongzi', 'nature'),
      })
    },

    // Salaries are stored as text and become numbers for the form.
    getDetailByEdit(call) {
      const job = own(call)
      return ok({ ...job, ...categoriesOf(job), min_salary: Number(job.min_salary), max_salary: Number(job.max_salary) })
    },

    /** A deleted job that is written anew is like a new one; a closed one waits until it is opened. */
    set(call) {
      const { user, fields, edition } = call
      // Ownership is checked before the form, so a foreign job gives 403 even if the form is
      // incomplete.
      const stored = fields.id && own(call)
      needFound(!stored || stored.edition === edition)
      // Both checks precede the first write, so a refused request leaves the job as it was.
      const values = { ...form(call), update_at: now() }
      certified(user)
      // reopen comes before the new values because it may replace the stored phone number when the
      // publisher has left; the number from the form then has the last word.
      if (stored) {
        if (stored.is_delete) {
          reopen(stored, user)
          jobs.renew(stored)
        }
        Object.assign(stored, values)
        return ok({ joinusId: stored.id, c_id: stored.cid }, texts.saved)
      }
      const job = jobs.add({ ...values, status: 0, is_delete: 0, uuid: user.id, cid: user.cid, edition })
      call.added = job.id
      return ok({ jifen: earn(user, 'publishJob', edition), joinusId: job.id, c_id: job.cid }, ['发布成功', 'Published'])
    },

    // reopen clears is_delete too, so a deleted job comes back this way without a new form.
    openJoinus(call) {
      reopen(own(call), call.user)
      return ok('', ['职位已打开', 'The job is open'])
    },
    closeJoinus(call) {
      own(call).status = 1
      return ok('', ['职位已关闭', 'The job is closed'])
    },
  })
  api('auth.joinus', {
    /** Tells those who look for such a job. */
    pushJoinusMsg(call) {
      const job = own(call)
      if (job.status !== 0 || !isNews(job))
        return ok()
      const { id, edition, job_title, job_cate_id_2 } = job
      // Resumes are matched by the category's title, not by its id, so the two texts must be
      // equal.
      const kind = partOf(job_cate_id_2)?.title
      for (const { uuid } of resumes.all.filter(resume => resume.edition === edition && resume.jobs_name === kind))
        push(uuid, { title: '新职位', content: `${call.user.company}正在招聘${job_title}`, payload: { msgType: 'Joinus', paramsId: id } })
      return ok()
    },
  })

  api('auth.company', {
    /** What a better membership would bring for hiring. */
    companyStatus({ user }) {
      const level = levelOf(companyOf(user))
      return ok({ action: level ? null : 'upgrade', member_status: level?.name ?? '普通企业', positiontips: '升级会员，职位优先展示，并进入企业会员榜' })
    },
  })

  for (const [index, [uuid, category, job_title, min, max, job_suffer, deleted]] of formerJobs.entries()) {
    // The publisher must already have a job to serve as template, or this throws. Its id is
    // dropped so that the copy doesn't carry it.
    const { id, ...job } = jobs.all.find(job => job.uuid === uuid)!
    // In hours: the first entry is 40 days old, which is 960, the third 58 days, which is 1392.
    const create_at = ago(24 * (40 + index * 9))
    jobs.add({ ...job, ...categoryOf(category), job_title, job_suffer, jon_desc: descriptionOf(job.edition, category, job_title), min_salary: String(min), max_salary: String(max), status: 1, is_delete: deleted ? 1 : 0, create_at, update_at: create_at })
  }
}
