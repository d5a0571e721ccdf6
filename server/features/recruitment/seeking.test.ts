// @vitest-environment node
import { expect, it } from 'vitest'
import { client, image, newPlatform, signIn } from '../../testing'

/**
 * One platform serves every test here, so marks and applications last from one test to the next.
 * The tests below therefore use different jobs where they expect a fresh state.
 */
const platform = newPlatform()
/**
 * This client isn't signed in; it sees what a visitor sees.
 */
const api = client(platform)
const titles = async (filters: object, controller = 'joinus') => (await api(`${controller}/getItem`, { ...filters })).data.data.map(({ job_title }: { job_title: string }) => job_title)

// The lists must match exactly, so they also show what is left out. Pay of '20-30' finds the job
// at 15 to 22, as overlapping is enough, but not the one at 10 to 20, which merely touches. '硕士'
// finds a job that asks for 本科以上.
it.each([
  ['joinus', { job_cate_id_1: 1, job_cate_id_2: 105 }, ['模切学徒，师傅带教']],
  ['joinus', { job_xueli: '硕士' }, ['新能源绝缘件模切工程师']],
  ['joinus', { job_suffer: '1年以下', pay: '3-5' }, ['模切学徒，师傅带教']],
  ['joinus', { pay: '20-30' }, ['新能源绝缘件模切工程师']],
  ['joinus', { job_type: 1, s_city: '深圳市' }, ['周末包装临时工']],
  ['joinus', { keywords: '平刀机', nature: '国企', s_province: '西藏自治区' }, []],
  ['Enjoinus', { job_suffer: '0-1' }, ['Office administrator']],
  ['Enjoinus', { job_suffer: '5-10', pay: '0-3', job_cate_id_1: 2 }, ['Process engineer for battery parts']],
])('finds jobs of %s by %o', async (controller, filters, found) => {
  expect(await titles(filters, controller)).toEqual(found)
})

it('tells a job\'s phone number to nobody but job seekers, who count as callers', async () => {
  const [employer, seeker] = [await signIn(platform, 1), await signIn(platform, 3)]
  const { id } = (await api('joinus/getItem', { keywords: '采购跟单' })).data.data[0]
  // The whole answer is searched as text, so the number may not appear in the nested user or
  // company either.
  expect(JSON.stringify(await api('joinus/getDetail', { id }))).not.toContain('13800000002')
  expect(await api('auth.joinus/callPhone', { id })).toMatchObject({ code: 401 })
  expect(await employer.api('auth.joinus/callPhone', { id })).toMatchObject({ code: 203 })
  expect(await seeker.api('auth.joinus/callPhone', { id })).toMatchObject({ code: 200, data: '13800000002' })
  // This relies on the seeker's call just above, which left the mark that the list reports.
  expect((await api('joinus/getItem', { keywords: '采购跟单' })).data.data[0].hasCallphone).toHaveProperty('create_at')
})

it('remembers what a job seeker has done with a job', async () => {
  const seeker = await signIn(platform, 3)
  const { id } = (await api('joinus/getItem', { keywords: '圆刀机调机' })).data.data[0]
  expect(await seeker.api('joinus/getDetail', { id })).toMatchObject({ data: { audition: 0, collect: 0 } })
  // deliver answers with the application's id, which pushDeliverMsg needs below.
  const { data: auditionId } = await seeker.api('auth.joinus/deliver', { id })
  await seeker.api('auth.joinus/addCollect', { code: id })
  expect(await seeker.api('joinus/getDetail', { id })).toMatchObject({ data: { audition: 1, collect: 1 } })
  expect(await seeker.api('auth.joinus/pushDeliverMsg', { id, auditionId })).toMatchObject({ code: 200 })
  // The enterprise's side is refused too: the notice is for the applicant to send.
  expect(await (await signIn(platform, 2)).api('auth.joinus/pushDeliverMsg', { id, auditionId })).toMatchObject({ code: 403 })
})

it('takes a report with its words and the reporter\'s own pictures', async () => {
  const [reporter, other] = [await signIn(platform, 3), await signIn(platform, 2)]
  // The upload comes first because a report may name just pictures of its own reporter; the same
  // url sent by the other user gives 400.
  const { data: { url } } = await reporter.api('auth.joinus/upload', { image })
  const report = { code: 1, reason: '收取费用', content: '要求先交押金', images: url }
  expect(await reporter.api('auth.joinus/addReport', { ...report, content: ' ' })).toMatchObject({ code: 400 })
  expect(await reporter.api('auth.joinus/addReport', { ...report, code: 999 })).toMatchObject({ code: 404 })
  expect(await other.api('auth.joinus/addReport', report)).toMatchObject({ code: 400 })
  expect(await reporter.api('auth.joinus/addReport', report)).toMatchObject({ code: 200 })
})
