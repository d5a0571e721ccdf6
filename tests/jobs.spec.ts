/*
 * Follows jobs from the job seeker's side: finding, keeping, applying, chatting and reporting,
 * plus the cases in which no resume can be sent. Where it matters that something arrived, a second
 * phone signs in as the employer and looks at the applications received. Employers also act
 * through the API, to create or close a job without passing through its form. Double clicks stand
 * where a repeated request would do harm.
 */
import type { Phone } from './app'
import { recruitment } from '../server/features/recruitment/recruitment'
import { signIn } from '../server/testing'
import { expect, test } from './app'

/**
 * Gives a locator and not a fixed list, so it counts and reads whatever jobs are shown when an
 * expectation runs.
 */
const jobs = ({ screen }: Phone) => screen.getByRole('article')

test('a job is found by what the user looks for, by category and filters, kept, applied for and chatted about', async ({ phone, friend }) => {
  await phone.signIn(3)
  await phone.open('/packageJichu/recruitment/recruitmentList')
  // With an array, `toContainText` asks for these jobs in this order but tolerates others among
  // them. `toHaveText` further down is stricter: its array of one allows exactly one job.
  await expect(jobs(phone)).toContainText(['模切工艺工程师', '新能源绝缘件模切工程师'])
  await phone.tap('全部职位')
  await expect(jobs(phone).first()).toContainText('圆刀机调机师傅')

  await phone.tap('筛选')
  await phone.screen.getByRole('radio', { name: '兼职' }).click()
  await phone.screen.getByRole('radio', { name: '200-250人' }).click()
  await phone.button('确定').click()
  // Two filters were set, one for the kind of job and one for the company's size, and the label
  // counts them.
  await expect(phone.screen.getByText('筛选·2').first()).toBeVisible()
  await expect(jobs(phone)).toContainText(['周末包装临时工'])
  await phone.tap('筛选·2')
  await phone.button('取消').click()
  await expect(jobs(phone).filter({ hasText: '推荐' })).toHaveCount(0)

  await phone.button('职位').click()
  await phone.tap('采购仓储')
  await phone.screen.getByRole('radio', { name: '采购跟单' }).click()
  await phone.button('确定').click()
  await expect(jobs(phone)).toHaveText([/采购跟单/])
  await jobs(phone).click()

  await phone.button('收藏').click()
  await expect(phone.button('收藏')).toHaveAttribute('aria-pressed', 'true')
  // The button shows the job as kept before it can be pressed again, so both states are awaited
  // before going on.
  await expect(phone.button('收藏')).toBeEnabled()
  await phone.button('投递简历').dblclick()
  await expect(phone.toast).toHaveText('投递成功')
  await expect(phone.button('已投简历')).toBeVisible()
  await phone.button('在线沟通').click()
  await expect.poll(() => phone.address).toContain('/packageJichu/friends/chat?')
  await expect(phone.screen.getByText('采购跟单').first()).toBeVisible()

  // User 2 is the employer of this job and must find the applicant by name.
  await friend.signIn(2)
  await friend.open('/packageManage/recruitment/deliverList')
  await expect(friend.screen.getByText('周子航').first()).toBeVisible()
})

test('an international job that is shared as a Chinese one is applied for in its own edition', async ({ phone, friend, server }) => {
  const employer = await signIn(server.platform, 37)
  // The empty id makes this a new job, although the other fields are copied from an existing one.
  const { data: { joinusId: id } } = await employer.api('auth.Enjoinus/set', {
    ...server.platform.use(recruitment).jobs.all.find(({ edition, uuid }) => edition === 'en' && uuid === 37) as object,
    id: '',
    job_title: 'Night shift lead',
  })
  await phone.signIn(51)
  const answer = await phone.delay(/joinus\/getDetail/)
  await phone.open('/pages/index/index')
  // Listening starts before the visit, as the request could otherwise be gone by the time it is
  // waited for.
  const asked = phone.browser.waitForRequest(/joinus\/getDetail/)
  await phone.visit(`/packageJichu/recruitment/recruitmentDetails?id=${id}`)
  await asked
  // The user leaves while the job is still being asked for, so its answer arrives over the help
  // screen. Going back must then show the job in the international edition, recognizable by "Send
  // resume".
  await phone.visit('/packageManage/setup/help')
  await answer()
  await phone.browser.goBack()
  await phone.button('Send resume').click()
  await expect(phone.button('Sent resume')).toBeVisible()

  await friend.signIn(37)
  await friend.open(`/en_packageManage/recruitment/deliverList?joinus_id=${id}`)
  await expect(friend.screen.locator('article')).toHaveCount(1)
})

test('who has no resume is led to write one', async ({ phone }) => {
  await phone.signIn(37)
  await phone.open('/en_packageJichu/recruitment/recruitmentList')
  await phone.tap('Die designer')
  await phone.button('Send resume').click()
  // User 37 has no resume, so the same button that would send one opens the first form for writing
  // it.
  await expect.poll(() => phone.address).toBe('/en_packageForm/jianli/fb-jichu')
})

test('neither one\'s own job nor a closed one takes a resume', async ({ phone, server }) => {
  await phone.signIn(2)
  await phone.open('/packageJichu/recruitment/recruitmentDetails?id=1')
  // On one's own job the buttons remain visible but disabled; on the closed job below they are
  // gone altogether.
  for (const name of ['打电话', '在线沟通', '投递简历'])
    await expect(phone.button(name)).toBeDisabled()
  const { api } = await signIn(server.platform, 2)
  await api('auth.joinus/closeJoinus', { id: 1 })
  // The job was closed through the API, so the open screen is loaded again to learn of it.
  await phone.browser.reload()
  await expect(phone.screen).toContainText('该职位已关闭')
  for (const name of ['分享', '投递简历'])
    await expect(phone.button(name)).toHaveCount(0)
})

test('a job is reported with a picture, once', async ({ phone }) => {
  await phone.signIn(3)
  await phone.open('/packageJichu/recruitment/recruitmentDetails?id=2')
  await phone.button('请立即举报').click()
  await phone.tap('收取费用')
  await phone.button('提交').click()
  await expect(phone.toast).toHaveText('请输入具体情况说明')
  // The reason tapped before was enough to get past the first check, as the refusal asked for the
  // description; the choice is now made more precise.
  await phone.screen.getByRole('radio', { name: '收押金' }).click()
  await phone.screen.getByRole('textbox').fill('面试后要求先交押金')
  await phone.addPictures()
  await expect(phone.screen.getByLabel(/^图片/)).toBeVisible()
  await phone.button('提交').dblclick()
  await expect.poll(() => phone.address).toBe('/packageManage/setup/report/reportList?state=0')
  await phone.browser.goBack()
  // Going back finds an empty form, so the report just sent can't simply be submitted again.
  await expect(phone.screen.getByRole('textbox')).toHaveValue('')
})
