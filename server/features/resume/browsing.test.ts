// @vitest-environment node
import { beforeEach, expect, it } from 'vitest'
import { client, newPlatform, signIn } from '../../testing'

type User = Awaited<ReturnType<typeof signIn>>
let visitor: User['api']
let employer: User
let other: User
let seeker: User
/** the job seeker's resume */
let id: number

// Each test gets its own platform, so a purchase or a closed resume doesn't reach the next.
beforeEach(async () => {
  const platform = newPlatform()
  visitor = client(platform)
  ;[employer, other, seeker] = [await signIn(platform, 1), await signIn(platform, 2), await signIn(platform, 3)]
  id = (await seeker.api('auth.jobs/get')).data.id
})

// fits states the filter's rule again, apart from the server's code. For pay 10-20 a range of
// 15-25 fits and one of 20-30 doesn't, as the bounds themselves don't count.
it.each([
  ['jobs', { pay: '10-20' }, ({ minsalary, maxsalary }: any) => maxsalary > 10 && minsalary < 20],
  ['jobs', { job_suffer: '1-3' }, ({ job_suffer }: any) => job_suffer === '1-3年'],
  ['jobs', { xueli: '本科', job_suffer: '3-5' }, ({ xueli, job_suffer }: any) => xueli === '本科' && job_suffer === '3-5年'],
  ['Enjobs', { job_suffer: '1-60', job_xueli: 'Diploma' }, ({ xueli }: any) => xueli === 'Diploma'],
])('%s finds those, and only those, whom %o leaves', async (controller, filters, fits) => {
  // Two unfiltered pages have to cover the resumes that fit; one beyond them would be found by the
  // filter yet missing from wanted.
  const all = [1, 2].map(page => visitor(`${controller}/getItem`, { page }))
  const ids = (rows: any[]) => rows.map(({ id }) => id).sort()
  const wanted = (await Promise.all(all)).flatMap(({ data }) => data.data).filter(fits)
  // Two empty lists would be equal and prove nothing.
  expect(wanted.length).toBeGreaterThan(0)
  expect(ids((await visitor(`${controller}/getItem`, filters)).data.data)).toEqual(ids(wanted))
})

it('tells visitors no more of a job seeker than the name that the resume shows', async () => {
  const { names, birth } = (await seeker.api('auth.jobs/get')).data
  const keywords = '周先生'
  const replies = [await visitor('jobs/getItem', { keywords }), await visitor('jobs/get', { id }), await visitor('common/search', { keywords })]
  for (const told of replies.map(reply => JSON.stringify(reply))) {
    // Proves that the reply is about this job seeker, without which the next check would pass for
    // an empty one.
    expect(told).toContain(keywords)
    expect([names, `"${birth}"`].filter(secret => told.includes(secret))).toEqual([])
  }
})

it('tells nobody a phone number before it is paid for, and hides a closed resume from all who haven\'t', async () => {
  const read = async ({ api }: Pick<User, 'api'>) => (await api('jobs/get', { id })).code
  // Looks for the beginning of a phone number, so another seeker's number that starts alike would
  // fail this too.
  expect(JSON.stringify([await visitor('jobs/get', { id }), await other.api('jobs/get', { id }), await visitor('jobs/getItem')])).not.toContain('1380000')

  const { api } = employer
  const { code, data } = await api('auth.jobs/hasBuyJobs', { code: id })
  expect([code, data.phone]).toEqual([202, undefined])
  // The resume is Chinese, which the international controller doesn't serve.
  expect(await api('auth.Enjobs/hasBuyJobs', { code: id })).toMatchObject({ code: 404 })
  expect((await api('auth.jobs/buyJianli', { code: id, showType: data.showType })).data).toEqual({ phone: '13800000003' })
  expect(await api('auth.jobs/hasBuyJobs', { code: id })).toMatchObject({ code: 200, data: { phone: '13800000003' } })

  await seeker.api('auth.jobs/setStatus', { status: 1 })
  expect([await read({ api: visitor }), await read(other), await read(employer), await read(seeker)]).toEqual([404, 404, 200, 200])
  expect((await other.api('auth.jobs/buyJianli', { code: id })).code).toBe(404)
  // This user viewed the resume above, so it has to drop from the list now that it is closed.
  expect((await other.api('auth.joinus/getBuyJobs')).data.data[0].res[0].jobs.id).not.toBe(id)
  expect((await visitor('jobs/getItem', { keywords: '周先生' })).data.total).toBe(0)
})

it('keeps an employer\'s memo to that employer', async () => {
  await employer.api('auth.jobs/setRemark', { id, remark: '有意向', content: '下周再谈薪资' })
  const memoFor = async ({ api }: User) => (await api('jobs/get', { id, uuid: employer.id })).data.remark
  // Both send the employer's id; the memo still follows who is signed in.
  expect([await memoFor(employer), await memoFor(other)]).toEqual([{ remark: '有意向', content: '下周再谈薪资' }, undefined])
})

it('opens an international contact to enterprises that have a job to offer', async () => {
  const code = (await visitor('Enjobs/getItem')).data.data[0].id
  const ask = async ({ api }: User) => (await api('auth.Enjobs/hasBuyJobs', { code })).code
  // The seeker has no certified enterprise, 203; the employer has one but no international job,
  // 204.
  expect([await ask(seeker), await ask(employer)]).toEqual([203, 204])
  // Both actions reach the same check through the Chinese controller.
  for (const action of ['isBuyJobs', 'buyJobs'])
    expect(await employer.api(`auth.jobs/${action}`, { code })).toMatchObject({ code: 204 })
})
