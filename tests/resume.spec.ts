/*
 * Writes resumes as a user would, step by step, and reads the result back through the server's
 * interface. `signIn` from the server's testing code gives a second way in for the same user, used
 * to check what was stored and to change it behind the app's back. Steps are repeated, reloaded
 * and left without answers, and each entry must still exist only once. The international edition
 * is filled in separately and keeps its own records.
 */
import type { Phone } from './app'
import { signIn } from '../server/testing'
import { expect, test } from './app'

/**
 * Characters with a meaning in addresses and HTML, which have to arrive unchanged.
 */
const odd = 'A&B 50% #1 "模切"=?+'
const text = `${odd}\n负责圆刀机的调机和首件确认`

/**
 * Matches the whole name, so that an option whose name merely contains it isn't taken.
 */
const choose = ({ screen }: Phone, name: string) => screen.getByRole('radio', { name, exact: true }).click()

test('a resume is written in seven steps, and leads back to the job that asked for it', async ({ phone, server }) => {
  await phone.signIn()
  // Starts at a job, because applying without a resume leads into the form and finishing it must
  // lead back here.
  await phone.open('/packageJichu/recruitment/recruitmentDetails?id=1')
  await phone.button('投递简历').click()
  await expect(phone.field('请输入您的联系电话')).toHaveValue('13800000001')
  await phone.button('下一步').click()
  await expect(phone.toast).toHaveText('请输入您的姓名')
  await phone.field('请输入您的姓名').fill(odd)
  await choose(phone, '女')
  // The key that ends a field taps none of the form's buttons.
  await phone.field('请输入您的姓名').press('Enter')
  await expect(phone.screen.getByRole('radio', { name: '女' })).toBeChecked()
  // The second tap mustn't fall on the following step, which is checked next.
  await phone.button('下一步').dblclick()

  await expect(phone.screen.getByText('约4年工作经验')).toBeVisible()
  // Takes the next row of the first wheel: a start one year later makes four years of experience
  // three.
  await phone.screen.locator('.van-picker-column__item--selected + *').first().click()
  await expect(phone.screen.getByText('约3年工作经验')).toBeVisible()
  await phone.button('下一步').click()
  await expect(phone.toast).toHaveText('请选择求职状态')
  await choose(phone, '在职-考虑机会')
  await phone.button('下一步').click()

  await phone.field('请输入您理想的工作城市是').click()
  await phone.button('确定').click()
  await phone.field('请输入您期望的职位是').click()
  await phone.takeWheels()
  await phone.tap('3K')
  await phone.button('下一步').click()

  await phone.field('请输入您最近就职的公司名称').fill(odd)
  // The second time the choice stays as it is.
  for (let time = 0; time < 2; time++) {
    await phone.button('选择职位').click()
    await choose(phone, '平刀机操作员')
  }
  await phone.button('选择部门').click()
  await choose(phone, '生产部')
  await phone.field('请输入您最近就职公司的工作内容').click()
  // An example by others fills the text box and may be overwritten freely.
  await phone.button('看看别人怎么写').click()
  await phone.tap('模切工程师')
  await expect(phone.screen.getByRole('textbox')).toHaveValue(/良率从92%提高到98%/)
  await phone.screen.getByRole('textbox').fill(text)
  await phone.button('保存').click()
  await expect(phone.field('请输入您最近就职公司的工作内容')).toHaveValue(text)

  // The server has the entry but the app hears nothing of it. With the two repetitions below the
  // step is taken three times, and the count of 1 at the end shows that they all wrote the same
  // entry.
  await phone.loseAnswer(/setJobWork/)
  await phone.button('下一步').click()
  // The step is taken once more after going back, and again after a reload.
  for (const reload of [false, true]) {
    await expect(phone.screen.getByText('5/7')).toBeVisible()
    if (reload)
      await phone.browser.reload()
    await phone.button('返回').click()
    await phone.button('下一步').click()
  }

  await choose(phone, '本科')
  await phone.field('请输入学校名称').fill(odd)
  await phone.button('下一步').click()
  // A bachelor's degree needs a category as well; the secondary school chosen next doesn't.
  await expect(phone.toast).toHaveText('请选择学历类别')
  await choose(phone, '高中')
  await phone.button('下一步').click()

  // 19 characters, one fewer than required.
  await phone.field('用1-2句话HR快速介绍自己').fill(text.slice(0, 19))
  await phone.button('下一步').click()
  await expect(phone.toast).toHaveText('个人优势不能少于20字')
  await phone.screen.getByRole('textbox').fill(text)
  await phone.button('返回').click()
  await phone.button('下一步').click()
  await expect(phone.screen.getByRole('textbox')).toHaveValue(text)
  await phone.button('下一步').click()

  // What has been changed elsewhere since counts.
  await expect(phone.button('开启求职之旅')).toBeVisible()
  const { api } = await signIn(server.platform, 1)
  // Changes the text on the server while the app still holds its own. Going back two steps and on
  // again enters the step anew, where the server's version must win.
  await api('auth.jobs/setSkills', { skills: `${text}\n改` })
  await phone.button('返回').click()
  await phone.button('返回').click()
  await phone.button('下一步').click()
  await expect(phone.screen.getByRole('textbox')).toHaveValue(`${text}\n改`)
  await phone.button('下一步').click()

  await phone.button('开启求职之旅').click()
  await expect(phone.toast).toHaveText('请上传头像！')
  await phone.screen.locator('img[src*=avatar3]').click()
  await phone.button('开启求职之旅').dblclick()
  await expect.poll(() => phone.address).toBe('/packageManage/jianli/wd-jianli')
  // One step back leads to the job and not into the seven steps, which have left the history.
  await phone.button('返回').click()
  await expect.poll(() => phone.address).toBe('/packageJichu/recruitment/recruitmentDetails?id=1')
  await phone.button('投递简历').click()
  await expect(phone.button('已投简历')).toBeVisible()

  const { data: { id } } = await api('auth.jobs/getJobWork')
  expect((await api('auth.jobs/getJobWorkById', { id })).data).toMatchObject({ company: odd, position: '平刀机操作员', workcontent: text, count: 1 })
  // The tap on 3K sets the lower end of the salary; the upper end is 4.
  expect((await api('auth.jobs/getJobexp')).data).toMatchObject({ s_province: '广东省', jobs_name: '圆刀机调机师傅', minsalary: 3, maxsalary: 4 })
})

test('entries are changed and deleted, down to the last', async ({ phone, server }) => {
  const { api } = await signIn(server.platform, 3)
  await phone.signIn(3)
  await phone.open('/packageForm/jianli/xg-jingli?id=2')
  await phone.field('请输入公司名称').fill(odd)
  await phone.field('入职时间').click()
  await phone.button('确定').click()
  await phone.button('保存').click()
  // The starting date alone isn't enough.
  await expect(phone.toast).toHaveText('请选择离职时间！')
  await phone.field('离职时间').click()
  await phone.button('确定').click()
  await phone.button('保存').click()
  // Polls the server, because the tap returns before the entry is stored.
  await expect.poll(async () => (await api('auth.jobs/getJobWorkById', { id: 2 })).data.company).toBe(odd)

  await phone.open('/packageForm/jianli/xg-jingli?id=1')
  await phone.button('删除').click()
  await phone.agree()
  await expect(phone.toast).toHaveText('删除成功')
  await phone.open('/packageForm/jianli/xg-jingli?id=2')
  await expect(phone.field('请输入公司名称')).toHaveValue(odd)
  // With entry 1 gone, this is the last one left, and it can't be deleted.
  await expect(phone.button('删除')).toHaveCount(0)
  await phone.open('/packageForm/jianli/xg-jingli?id=1')
  // The message is followed directly by the word of the button that leads back, and no form is
  // shown.
  await expect(phone.screen).toContainText('内容不存在或已删除返回')
  await expect(phone.button('保存')).toHaveCount(0)

  // The list before the changes: one entry is added, then an old one deleted, so it must end at
  // its first length.
  const { data: { edu } } = await api('auth.jobs/get')
  await phone.open('/packageForm/jianli/xg-xueli')
  await phone.field('请输入学校名称').fill(odd)
  for (const field of ['请选择学历', '毕业时间']) {
    await phone.field(field).click()
    await phone.button('确定').click()
  }
  await phone.loseAnswer(/setJobEdu/)
  await phone.button('保存').click()
  // Leaving the form without having heard an answer means the app found out that the entry was
  // saved. The length then rules out a second copy.
  await expect.poll(() => phone.address).not.toContain('xg-xueli')
  expect((await api('auth.jobs/get')).data.edu).toHaveLength(edu.length + 1)

  await phone.open(`/packageForm/jianli/xg-xueli?id=${edu[0].id}`)
  await phone.loseAnswer(/delJobEdu/)
  await phone.button('删除').click()
  await phone.agree()
  await expect.poll(() => phone.address).not.toContain('xg-xueli')
  expect((await api('auth.jobs/get')).data.edu).toHaveLength(edu.length)
})

test('the international edition writes a resume of its own', async ({ phone, server }) => {
  await phone.signIn(2)
  await phone.open('/en_packageForm/jianli/fb-jichu')
  await phone.field('enter your full name').fill(odd)
  await choose(phone, 'woman')
  await phone.button('Next').click()
  await phone.field('Select Job Seeking Status').click()
  await phone.tap('Not looking for jobs')
  await phone.button('Confirm').click()
  await phone.button('Next').click()
  for (const field of ['Your preferred work location', 'Job type']) {
    await phone.field(field).click()
    // Confirms the wheels by the English name of their button.
    await phone.takeWheels('Confirm')
  }
  await phone.button('Next').click()
  await phone.field('Most recent company name').fill(odd)
  for (const button of [0, 1]) {
    // Both buttons bear the same name, so they are told apart by position.
    await phone.button('Choose').nth(button).click()
    await phone.takeWheels('Confirm')
  }
  await phone.field('Work experience description').click()
  await phone.field('Please enter').fill(text)
  await phone.button('Save').click()
  await phone.button('Next').click()
  await choose(phone, 'High/Senior High School')
  await phone.field(/Guangdong/).fill(odd)
  await phone.button('Next').click()
  await phone.field('Please enter your key skills').fill(text)
  await phone.button('Next').click()
  await phone.screen.locator('img[src*=avatar2]').click()
  await phone.button('Now, start looking for a job').click()
  await expect.poll(() => phone.address).toBe('/en_packageManage/jianli/wd-jianli')
  const { api } = await signIn(server.platform, 2)
  // Read from the interface of the international edition: the status chosen by its words is stored
  // as the number 2.
  expect((await api('auth.Enjobs/getJobstatus')).data).toMatchObject({ job_status: 2, earliest: 0 })
  expect((await api('auth.Enjobs/getJobexp')).data).toMatchObject({ s_province: 'Ha Noi', minsalary: 1, maxsalary: 2 })
})
