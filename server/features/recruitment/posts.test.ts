// @vitest-environment node
import { beforeEach, expect, it } from 'vitest'
import { newPlatform, signIn } from '../../testing'

type User = Awaited<ReturnType<typeof signIn>>
let employer: User
let other: User
let seeker: User

/**
 * A complete full-time form with no field of a part-time job. Tests spread it and override single
 * fields, so a refusal comes from the field that was changed.
 */
const fullTime = {
  id: '',
  job_type: 0,
  job_title: '圆刀师傅',
  job_cate_id_1: 1,
  job_cate_id_2: 101,
  s_province: '广东省',
  s_city: '东莞市',
  s_county: '长安镇',
  job_addr: '振安东路1号',
  job_suffer: '经验不限',
  job_xueli: '学历不限',
  job_welfare: '双休,包吃',
  jon_desc: '操作圆刀机',
  linkman_phone: '13800000002',
  min_salary: 8,
  max_salary: 12,
  months: '13薪',
}
/**
 * Taking months out here means the blank months expected after a job turns part-time come from the
 * server, not from this form.
 */
const { months, ...written } = fullTime
const partTime = { ...written, job_type: 1, salary_type: '日结', salary_unit: '元/日', work_day: '周一,周三', period_type: 0, period: '09:00-18:00' }

/**
 * The answer's data is a page whose own data holds the rows, so callers read .data once more.
 */
const mine = async ({ api }: User, filters: object = {}) => (await api('auth.joinus/getItem', { ...filters })).data
/**
 * Searching by title keeps the list short, as some() sees just the page that is returned.
 */
const shown = async ({ api }: User, id: number) => (await api('joinus/getItem', { keywords: fullTime.job_title })).data.data.some((job: { id: number }) => job.id === id)

// A platform for each test, so that jobs published or closed in one don't alter the lists and
// figures of the next.
beforeEach(async () => {
  const platform = newPlatform()
  ;[employer, other, seeker] = [await signIn(platform, 2), await signIn(platform, 1), await signIn(platform, 3)]
})

it('publishes, closes, opens and changes a job; what its kind doesn\'t have is left out', async () => {
  // The two part-time fields are sent on purpose: form() ignores them for job_type 0, and the edit
  // form below must show them blank.
  const { data: { joinusId: id } } = await employer.api('auth.joinus/set', { ...fullTime, salary_type: '日结', work_day: '周一' })
  expect(await shown(seeker, id)).toBe(true)
  expect((await employer.api('auth.joinus/getDetailByEdit', { id })).data).toMatchObject({ catename1: '生产制造', catename2: '圆刀机调机师傅', max_salary: 12, months: '13薪', salary_type: '', work_day: '' })

  await employer.api('auth.joinus/closeJoinus', { id })
  expect(await shown(seeker, id)).toBe(false)
  expect((await mine(employer, { status: 1, is_delete: 0 })).data.map((job: { id: number }) => job.id)).toContain(id)
  await employer.api('auth.joinus/openJoinus', { id })
  expect(await shown(seeker, id)).toBe(true)

  await employer.api('auth.joinus/set', { ...partTime, id })
  expect((await employer.api('auth.joinus/get', { id })).data).toMatchObject({ job_type: 1, months: '', period: '09:00-18:00', job_welfare: ['双休', '包吃'] })
})

it('opens a deleted job that is written anew', async () => {
  const [{ id }] = (await mine(employer, { is_delete: 1 })).data
  await employer.api('auth.joinus/set', { ...fullTime, id })
  expect(await shown(seeker, id)).toBe(true)
})

it('counts who has applied, looked and called', async () => {
  const { data: { joinusId: id } } = await employer.api('auth.joinus/set', fullTime)
  const figures = async () => {
    const { deliverTotal, viewTotal, manshiTotal, phoneTotal } = (await employer.api('auth.joinus/get', { id })).data
    return [deliverTotal, viewTotal, manshiTotal, phoneTotal]
  }
  expect(await figures()).toEqual([0, 0, 0, 0])
  // Each step raises one figure from 0 to 1. manshiTotal stays 0 because nobody is invited.
  for (const step of ['auth.joinus/deliver', 'joinus/getDetail', 'auth.joinus/callPhone'])
    await seeker.api(step, { id })
  expect(await figures()).toEqual([1, 1, 0, 1])
})

it('lets only the enterprise change its jobs, and takes only whole ones', async () => {
  const { data: { joinusId: id } } = await employer.api('auth.joinus/set', fullTime)
  for (const action of ['get', 'getDetailByEdit', 'openJoinus', 'closeJoinus', 'set'])
    expect(await other.api(`auth.joinus/${action}`, { ...fullTime, id }), action).toMatchObject({ code: 403 })
  expect(await seeker.api('auth.joinus/set', fullTime)).toMatchObject({ code: 202 })
  // The enterprise matches, so own() lets it pass; the job's edition isn't that of this
  // controller, hence 404 and not 403.
  expect(await employer.api('auth.Enjoinus/set', { ...fullTime, id })).toMatchObject({ code: 404 })
  // In turn: a category that doesn't exist, no welfare, a minimum equal to the maximum of 12, a
  // salary that becomes NaN, and a part-time job without work days.
  for (const wrong of [{ job_cate_id_2: 9 }, { job_welfare: '' }, { min_salary: 12 }, { max_salary: '面议' }, { ...partTime, work_day: '' }])
    expect(await employer.api('auth.joinus/set', { ...fullTime, ...wrong })).toMatchObject({ code: 400 })
})
