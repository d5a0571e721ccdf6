// @vitest-environment node
import { beforeEach, expect, it } from 'vitest'
import { sign } from '../../signature'
import { newPlatform, signIn } from '../../testing'

type User = Awaited<ReturnType<typeof signIn>>
let seeker: User
let other: User

/**
 * Also serves as the skills text, for which `setSkills` wants at least 20 characters; this has 25.
 */
const text = '负责圆刀机的调机、首件确认和新员工培训，良率稳定。'
/**
 * This phone passes without an SMS code, unlike 13900000000 in the tests below.
 */
const base = { names: '林一', sex: '女', birth: '1995/4', phone: '13800000002' }
const work = { company: '东莞模切厂', sector: '生产部', position: '调机师傅', entrytime: '2018/3', lizhitime: '2021/3', workcontent: text }
const edu = { school: '东莞理工学校', education: '高中', type: '', major: '', start_time: '2010/9', end_time: '2013/6' }
/**
 * Keyed by action, so that a test can send them in turn. The picture is left out because it is
 * what finishes the resume.
 */
const sections = {
  setBase: base,
  setJobstatus: { job_status: 0, job_first: '2014/7' },
  setJobexp: { s_province: '广东省', s_city: '东莞市', s_county: '', job_cate_id_1: 1, job_cate_id_2: 101, jobs_name: '林一想做的职位', minsalary: 6, maxsalary: 9 },
  setJobWork: work,
  setJobEdu: edu,
  setSkills: { skills: text },
}

// Drafts and entry ids belong to a platform, so a new one keeps the tests apart.
beforeEach(async () => {
  const platform = newPlatform()
  ;[other, seeker] = [await signIn(platform, 1), await signIn(platform, 2)]
})

const finish = ({ api }: User) => api('auth.jobs/setAvatar', { avatar: '/static/Member/face/avatar2.png' })
/**
 * Counts with the other user's eyes; the odd job name keeps seeded resumes out of the result.
 */
const listed = async () => (await other.api('jobs/getItem', { keywords: '林一想做的职位' })).data.total

it('shows a resume to others once its last section is there, and keeps it one', async () => {
  expect(await seeker.api('auth.jobs/getBase')).toMatchObject({ code: 201 })
  for (const [action, values] of Object.entries(sections)) {
    // Tried before each section, so finishing is refused with none to five of the six present.
    expect(await finish(seeker)).toMatchObject({ code: 400 })
    expect(await seeker.api(`auth.jobs/${action}`, values)).toMatchObject({ code: 200 })
  }
  expect(await listed()).toBe(0)
  await finish(seeker)
  // The second picture must change the stored resume, not add another, so the total stays 1.
  await finish(seeker)
  expect(await listed()).toBe(1)
  expect((await other.api('jobs/getItem', { keywords: '林一想做的职位' })).data.data[0]).not.toHaveProperty('phone')
  // Each edition has its own resume; finishing the Chinese one begins no English one.
  expect(await seeker.api('auth.Enjobs/getBase')).toMatchObject({ code: 201 })
})

it('changes only the user\'s own entries, and keeps the last one', async () => {
  // An entry may be the first thing sent: it begins the draft by itself.
  const { data: { id } } = await seeker.api('auth.jobs/setJobWork', work)
  expect(await seeker.api('auth.jobs/delJobWork', { id })).toMatchObject({ code: 400 })
  // With an `id` the entry is changed in place, hence the count of 1 below.
  await seeker.api('auth.jobs/setJobWork', { ...work, id, company: '改过的模切厂' })
  expect(await seeker.api('auth.jobs/getJobWorkById', { id })).toMatchObject({ data: { company: '改过的模切厂', count: 1 } })
  // Ids are looked up among the caller's own entries, so another user's id finds nothing.
  for (const action of ['setJobWork', 'getJobWorkById', 'delJobWork'])
    expect((await other.api(`auth.jobs/${action}`, { ...work, id })).code).not.toBe(200)

  // Ending in 2022/1 it ranks before the entry that ended in 2021/3; deleting it brings the older
  // one back to the front.
  const { data: latest } = await seeker.api('auth.jobs/setJobWork', { ...work, lizhitime: '2022/1' })
  expect(await seeker.api('auth.jobs/getJobWork')).toMatchObject({ data: { id: latest.id } })
  expect(await seeker.api('auth.jobs/delJobWork', { id: latest.id })).toMatchObject({ code: 200 })
  expect(await seeker.api('auth.jobs/getJobWork')).toMatchObject({ data: { id } })
})

// In turn: an end before the start, an end in the future, an unknown level, a maximum equal to the
// minimum, a second category outside the first, and a phone without proof.
it.each([
  ['setJobWork', { ...work, lizhitime: '2018/2' }],
  ['setJobWork', { ...work, lizhitime: '2100/1' }],
  ['setJobEdu', { ...edu, education: '小学' }],
  ['setJobexp', { ...sections.setJobexp, maxsalary: 6 }],
  ['setJobexp', { ...sections.setJobexp, job_cate_id_2: 201 }],
  ['setBase', { ...base, phone: '13900000000' }],
])('%s refuses what can\'t be: %o', async (action, values) => {
  expect(await seeker.api(`auth.jobs/${action}`, values)).toMatchObject({ code: 400 })
})

it('takes another contact phone once an SMS code has proved it', async () => {
  const phone = '13900000000'
  await seeker.api('auth.jobs/sendSms', { phone, signature: sign(phone) })
  await seeker.api('auth.jobs/checkVerifyCode', { phone, vcode: '246810', signature: sign(phone) })
  expect(await seeker.api('auth.jobs/setBase', { ...base, phone })).toMatchObject({ code: 200 })
  // The proof counts only for the user who entered the code.
  expect(await other.api('auth.jobs/setBase', { ...base, phone })).toMatchObject({ code: 400 })
})
