/*
 * Plays an application for a job from delivery to the interview's result, with two phones and an
 * API session working on one server. `phone` is the employer, `friend` the job seeker in the app,
 * and `seeker` the same job seeker outside it, who changes the state behind an open screen. The
 * first test depends on its order of steps, as each one moves the same invitation on: sent,
 * accepted, cancelled.
 */
import { auditions } from '../server/features/recruitment/auditions'
import { recruitment } from '../server/features/recruitment/recruitment'
import { signIn } from '../server/testing'
import { expect, test } from './app'

test('an application is read, answered by an invitation, and both sides see each step at once', async ({ phone, friend, server }) => {
  const seeker = await signIn(server.platform, 3)
  const job = server.platform.use(recruitment).jobs.all.find(({ cid }) => cid === 1)!
  const { data: id } = await seeker.api('auth.joinus/deliver', { id: job.id })
  await friend.signIn(3)
  await friend.open('/pages/index/index')

  await phone.signIn(1)
  await phone.open(`/packageManage/recruitment/deliverList?joinus_id=${job.id}`)
  await expect(phone.button(job.job_title)).toBeVisible()
  const application = phone.screen.locator('article', { hasText: '周子航' })
  await expect(application).toContainText('未读')
  await application.click()
  await phone.button('邀约面试').click()
  await phone.chooseDay()
  await phone.button('立即邀约面试').click()
  await expect(phone.screen.getByRole('heading', { name: '待求职者回复' })).toBeVisible()

  // The id that came back from the delivery is also the invitation's, so the notification's
  // address can be checked against it.
  await friend.tapNotification(`邀请您面试${job.job_title}`)
  await expect.poll(() => friend.address).toBe(`/packageManage/jianli/wd-mianshi?id=${id}`)
  await expect(friend.button('拒绝')).toBeVisible()
  // Moved meanwhile, it isn't agreed to before the new time has been seen.
  server.platform.use(auditions).auditions.get(id).ms_datetime = '15:30'
  await friend.button('接受').click()
  await friend.agree('接受')
  await expect(friend.screen).toContainText('15:30')
  await expect(friend.button('接受')).toBeVisible()

  await phone.browser.bringToFront()
  // Accepting goes through the API, so the employer's screen has to follow without a reload while
  // the job seeker's own window still offers both answers.
  await seeker.api('auth.joinus/msStatus', { id, ms_status: 1 })
  await expect(phone.screen.getByRole('heading', { name: '面试待记录' })).toBeVisible()

  // The job seeker's own window doesn't know yet what was answered in another.
  await friend.browser.bringToFront()
  // Declining from the outdated window must not undo the acceptance; the screen shows the state
  // the server holds instead.
  await friend.button('拒绝').click()
  await friend.agree('拒绝')
  await expect(friend.screen.getByRole('heading', { name: '面试已接受' })).toBeVisible()
  await phone.browser.bringToFront()

  await phone.button('标记面试信息').click()
  await phone.tap('待定')
  // Meanwhile the job seeker has cancelled: the result is refused, and nothing changes.
  await seeker.api('auth.joinus/msStatus', { id, ms_status: 4 })
  await phone.button('确定').click()
  await expect(phone.toast).toHaveText('面试状态已变化，无法操作')
  await expect(phone.screen.getByText('面试结果：被取消')).toBeVisible()

  await phone.browser.goBack()
  await expect(phone.screen.getByText('面试记录')).toBeHidden()
  // Three further steps back, each with its own text: a step that had left a second history entry
  // would show the wrong one here.
  for (const below of ['邀请周子航参加面试', '已邀约,查看详情', job.job_title]) {
    await phone.browser.goBack()
    await expect(phone.screen).toContainText(below)
  }
  await expect(application).not.toContainText('未读')
})

test('an invitation that is no longer there keeps nobody from a new one', async ({ phone }) => {
  await phone.signIn(1)
  // The number 99999 is meant to match no invitation, and the job picker must still fill with jobs
  // to choose from.
  await phone.open('/packageManage/recruitment/mianshi?id=3&uuid=3&auditionId=99999')
  await phone.field('请选择面试职位').first().click()
  await expect(phone.screen.getByRole('radio').first()).toBeVisible()
})
