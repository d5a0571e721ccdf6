/*
 * Takes in a resume section by section and publishes it once a picture completes it. Each setter
 * checks its form first, then writes through `save` or `saveEntry` into the caller's stored resume
 * or, failing that, a draft. Drafts are kept in a list of their own, so searches don't meet them
 * until `setAvatar` moves them over. Getters go through `existing`, which refuses with 201 when
 * the caller has nothing in that edition. A separate action tells employers with fitting open jobs
 * about the new job seeker.
 */
import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import type { EduEntry, Resume, WorkEntry } from './resume'
import { files } from '../../files'
import { isNews } from '../../push'
import { lengthOf, pick } from '../../records'
import { isFilled, needComplete, needFound, no, ok, texts } from '../../replies'
import { sms } from '../../sms'
import { ownData, people, refusePlatformName } from '../people/people'
import { jobCategories } from '../recruitment/categories'
import { recruitment } from '../recruitment/recruitment'
import { isPast, monthOf } from './months'
import { seekingState } from './owning'
import { resume } from './resume'
import { levels, sectors, skillExamples, workExamples } from './terms'

/**
 * Owner, edition and both lists are there from the start; everything else may still be undefined.
 */
type Draft = Partial<Resume> & Pick<Resume, 'uuid' | 'edition' | 'work' | 'edu'>
type Section = (keyof Resume)[]

const base: Section = ['names', 'sex', 'birth', 'phone']
const state: Section = ['job_status', 'job_first', 'earliest']
const expectations: Section = ['s_province', 's_city', 's_county', 'job_cate_id_1', 'job_cate_id_2', 'jobs_name', 'minsalary', 'maxsalary']
const details: Section = ['avatar', 'names', 'sex', 'alias', 'job_first', 'phone', 'birth']

const missing = ['您还没有在线简历', 'You have no online resume yet'] as const

/** Job seekers write their resume section by section. */
export function writing({ api, use, push }: Platform) {
  const { resumes, row } = use(resume)
  const { open: openJobs } = use(recruitment)
  const { needOwn, upload } = use(files)
  const { send, verify, needProof } = use(sms)
  /** begun, but without a picture yet: nobody else sees them */
  const drafts: Draft[] = []
  // Shared by work and education entries of all users. Starting at 100 keeps new ids clear of the
  // seeded 1 and 2.
  let lastEntry = 100
  // Emptied and refilled in place, because the other functions hold on to this same array.
  use(people).onCancel(user => drafts.splice(0, drafts.length, ...drafts.filter(({ uuid }) => uuid !== user.id)))

  // One user can have a resume in each edition, so both must match. The result is the kept object
  // itself, not a copy: changing it changes the resume.
  function find({ user, edition }: Call<Person>): Draft | undefined {
    const isTheirs = (resume: Draft) => resume.uuid === user.id && resume.edition === edition
    return resumes.all.find(isTheirs) ?? drafts.find(isTheirs)
  }

  function existing(call: Call<Person>): Draft {
    const resume = find(call)
    if (!resume)
      throw no(201, missing)
    return resume
  }

  function begun(call: Call<Person>): Draft {
    const draft = { uuid: call.user.id, edition: call.edition, work: [], edu: [] }
    // `push` returns the new length, so the index is that of the draft just added. `??` skips the
    // push when a resume is found, which prevents a second one.
    return find(call) ?? drafts[drafts.push(draft) - 1]
  }

  // Goes by identity, so it is right only for objects that came from `find` or `begun`; a copy of
  // a draft would count as finished.
  const isFinished = (resume: Draft): resume is Resume => !drafts.includes(resume)

  /** Stores what a section's form has sent. Readers find a finished resume in front again. */
  function save(call: Call<Person>, values: Partial<Resume> = {}) {
    const resume = Object.assign(begun(call), values)
    // Drafts aren't among `resumes`, so there is nothing to renew for them.
    if (isFinished(resume))
      resumes.renew(resume)
    return ok('', texts.saved)
  }

  function person(call: Call<Person>) {
    const { user, fields, edition } = call
    // `isPast` also refuses an empty or malformed month: `monthOf` gives NaN, and no comparison
    // with NaN holds.
    needComplete(isFilled([fields.names, fields.phone]) && isPast(fields.birth))
    // The phone already in the resume is passed along with the new one. The English edition asks
    // only that the field is filled.
    if (edition === 'zh')
      needProof(user, fields.phone, find(call)?.phone)
    refusePlatformName(user, pick(fields, 'names', 'alias'))
    // Naming the fields keeps anything else in the form, such as a `status`, from being written.
    return pick(fields, 'names', 'sex', 'birth', 'phone')
  }

  function picture(call: Call<Person>) {
    const { user, fields: { avatar } } = call
    needOwn(user, [avatar], [find(call)?.avatar])
    return { avatar }
  }

  /** Changes the entry that the field `id` names, or adds one. The first is the one that counts most. */
  function saveEntry<Entry extends { id: number }>(entries: Entry[], call: Call<Person>, values: Omit<Entry, 'id'>, rank: (entry: Entry) => number) {
    const { id } = call.fields
    const stored = entries.find(entry => entry.id === Number(id))
    // An empty `id` means a new entry; one that is given but not among these entries is refused
    // rather than added.
    needFound(!id || stored)
    // `values` carries no id, so a changed entry keeps its own.
    const entry = Object.assign(stored ?? { id: ++lastEntry }, values) as Entry
    if (!stored) {
      entries.push(entry)
      call.added = entry.id
    }
    // `first` and the resume rows read index 0, so the order must be restored after each change.
    // `entries` is the resume's own array, so nothing has to be written back.
    entries.sort((a, b) => rank(b) - rank(a))
    // No values are left to store; this only renews a finished resume.
    save(call)
    return ok({ id: entry.id }, texts.saved)
  }

  /** What hasn't been written yet is null. */
  const section = (fields: Section) => (call: Call<Person>) => {
    const resume = existing(call)
    // `undefined` would drop out of a JSON answer, while null keeps the key. 0 and empty texts
    // pass unchanged.
    return ok(Object.fromEntries(fields.map(name => [name, resume[name] ?? null])))
  }
  const first = (list: 'work' | 'edu') => (call: Call<Person>) => {
    const [entry] = existing(call)[list]
    // An empty list gets the same 201 as having no resume at all.
    return entry ? ok(entry) : no(201, missing)
  }
  const entry = (list: 'work' | 'edu') => (call: Call<Person>) => {
    const entries: { id: number }[] = existing(call)[list]
    const found = entries.find(({ id }) => id === Number(call.fields.id))
    return found ? ok({ ...found, count: entries.length }) : no(404, texts.missing)
  }
  const remove = (list: 'work' | 'edu') => (call: Call<Person>) => {
    const entries: { id: number }[] = existing(call)[list]
    const place = entries.findIndex(({ id }) => id === Number(call.fields.id))
    // Has to come before `splice`, which would take -1 as the last entry and delete that.
    needFound(place >= 0)
    // `setAvatar` asks for one entry of each kind, and `isWanted` reads `edu[0]` unchecked when
    // filtering by education, so a finished resume must not lose its last.
    if (entries.length === 1)
      return no(400, ['请至少保留一条经历', 'Please keep at least one entry'])
    entries.splice(place, 1)
    save(call)
    return ok('', texts.deleted)
  }

  api(['jobs', 'Enjobs'], { getSector: ({ edition }) => ok(sectors[edition].map(name => ({ name }))) })

  api(['auth.jobs', 'auth.Enjobs'], {
    getBase: section(base),
    getJobstatus: section(state),
    getJobexp: section(expectations),
    getSkills: section(['skills']),
    getAvatar: section(['avatar']),
    getBaseAtEdit: section(details),
    getJobWork: first('work'),
    getJobEdu: first('edu'),
    getJobWorkById: entry('work'),
    getJobEduById: entry('edu'),
    delJobWork: remove('work'),
    delJobEdu: remove('edu'),

    setBase(call) {
      // `person` doesn't check the sex, so it is done here.
      needComplete(call.fields.sex)
      return save(call, person(call))
    },

    setBaseAtEdit(call) {
      needComplete(isPast(call.fields.job_first))
      // All checks run while the values are built, before `save` touches the resume, so a refused
      // form changes nothing. On a draft this stores the picture without finishing it; only
      // `setAvatar` does that.
      return save(call, { ...person(call), ...picture(call), ...pick(call.fields, 'job_first', 'alias') })
    },

    setJobstatus(call) {
      const { job_first } = call.fields
      needComplete(isPast(job_first))
      return save(call, { ...seekingState(call), job_first })
    },

    setJobexp(call) {
      const { fields } = call
      // Empty text becomes 0, which as a second category means none chosen.
      const [job_cate_id_1, job_cate_id_2, minsalary, maxsalary] = [fields.job_cate_id_1, fields.job_cate_id_2, fields.minsalary, fields.maxsalary].map(Number)
      const category = jobCategories[call.edition].find(({ id }) => id === job_cate_id_1)
      // The second category must be a child of the first: the tests send 101 under 1, which
      // passes, and 201, which doesn't.
      needComplete(isFilled([fields.s_province, fields.jobs_name]) && category && [0, ...category.children.map(({ id }) => id)].includes(job_cate_id_2))
      // 6 and 9 pass, 6 and 6 don't. Text that is no number becomes NaN and fails too, and the
      // last test stops input such as 1e999.
      needComplete(minsalary > 0 && maxsalary > minsalary && maxsalary < Infinity)
      return save(call, { ...pick(fields, 's_province', 's_city', 's_county', 'jobs_name'), job_cate_id_1, job_cate_id_2, minsalary, maxsalary })
    },

    setJobWork(call) {
      const values = pick(call.fields, 'company', 'sector', 'position', 'entrytime', 'lizhitime', 'workcontent')
      const { entrytime, lizhitime } = values
      // Starting and ending in the same month is allowed. The end can't lie in the future, so a
      // job still held ends with the current month at the latest.
      needComplete(isFilled(values) && isPast(entrytime) && isPast(lizhitime) && monthOf(lizhitime) >= monthOf(entrytime))
      // The end month decides and the start month breaks ties: 2018/3 to 2021/3 gives 24254 * 1e5
      // + 24218. Months up to today stay far below 1e5, so the start can't outweigh the end.
      return saveEntry<WorkEntry>(begun(call).work, call, values, ({ lizhitime, entrytime }) => monthOf(lizhitime) * 1e5 + monthOf(entrytime))
    },

    setJobEdu(call) {
      const values = pick(call.fields, 'school', 'education', 'type', 'major', 'start_time', 'end_time')
      const { school, education, start_time, end_time } = values
      const order = levels[call.edition]
      // Type, major and start may be empty, but a start that is given must be readable and not
      // after the end.
      needComplete(school.trim() && order.includes(education) && isPast(end_time) && (!start_time || monthOf(end_time) >= monthOf(start_time)))
      // The level outweighs any date: 高中 ended in 2013/6 gives 224161, 大专 ended in 2000/6 gives
      // 324005 and stands first.
      return saveEntry<EduEntry>(begun(call).edu, call, values, ({ education, end_time }) => order.indexOf(education) * 1e5 + monthOf(end_time))
    },

    setSkills(call) {
      needComplete(call.fields.skills.length >= 20 && lengthOf(call.fields.skills) <= 500)
      return save(call, pick(call.fields, 'skills'))
    },

    /** The last step: with a picture the resume is finished. */
    setAvatar(call) {
      // `begun` runs first, so even a first call has a draft to check.
      const [resume, chosen] = [begun(call), picture(call)]
      // A finished resume only changes its picture; going on would add it a second time.
      if (isFinished(resume))
        return save(call, chosen)
      // `job_first` is asked for rather than `job_status`, which may rightly be 0.
      needComplete(resume.names && resume.job_first && resume.jobs_name && resume.skills && resume.work.length && resume.edu.length)
      drafts.splice(drafts.indexOf(resume), 1)
      // The defaults come first, so whatever the draft holds replaces them. Status 0 makes the
      // resume public at once.
      resumes.add({ alias: '', status: 0, earliest: 0, ...resume, ...chosen } as Resume)
      return ok('', texts.saved)
    },
  })

  // Registered under this one name only, yet `pushJobsMsg` goes through the user's resumes of both
  // editions.
  api('auth.jobs', {
    getUserData: ({ user }) => ok(ownData(user)),
    getSkillTemplate: () => ok(skillExamples),
    getWorkTemplate: () => ok(workExamples),
    upload,
    sendSms: send('contact'),
    checkVerifyCode: verify,

    /** Tells those who look for somebody like this. */
    pushJobsMsg({ user }) {
      for (const resume of resumes.of(user).filter(isNews)) {
        const { id, edition, jobs_name, job_cate_id_1 } = resume
        // Taken from `row`, so the message shows the alias where there is one, not the full name.
        const { names } = row(resume)
        const wanted = openJobs().filter(job => job.edition === edition && job.uuid !== user.id && job.job_cate_id_1 === job_cate_id_1)
        // An employer with several fitting jobs is told once per resume: three jobs of two
        // employers make two messages.
        for (const uuid of new Set(wanted.map(({ uuid }) => uuid))) {
          push(uuid, {
            title: ['有新的求职者', 'New job seeker'],
            content: [`${names}正在找${jobs_name}的工作`, `${names} is looking for a job: ${jobs_name}`],
            payload: { msgType: edition === 'en' ? 'EnJobs' : 'Jobs', paramsId: id },
          }, edition)
        }
      }
      return ok()
    },
  })
}
