/*
 * Takes the job form through publishing, converting and displaying, in the Chinese and the
 * international edition. The tests fill the form on the phone and then compare the record in the
 * server's own collection, so both the screen and what was stored are checked. Refusals are
 * provoked on the way by going on too early, and each is read from the toast before the missing
 * entry is made.
 */
import { recruitment } from '../server/features/recruitment/recruitment'
import { expect, test } from './app'

/**
 * Both addresses are the Chinese ones; the international tests build theirs by putting `/en_` in
 * place of the leading slash.
 */
const form = '/packageForm/recruitment/recruitmentFoem'
const list = '/packageManage/recruitment/gl-recruitment-list'
/**
 * Characters with a meaning in addresses, markup, quoted strings and escapes. The title is later
 * compared exactly and tapped in the list, so encoding it once too often or too seldom would show.
 */
const odd = 'A&B 100% #1 "双面" \'x\'=?+/\\'

test('a job is written with the assistant, published once, and closed', async ({ phone, server }) => {
  const { jobs } = server.platform.use(recruitment)
  // The number is taken before anything is published, to tell one new job from two after the
  // double click.
  const before = jobs.all.length
  await phone.signIn(2)
  await phone.open(list)
  await phone.button('发布新职位').click()
  await phone.button('下一步').click()
  await expect(phone.toast).toHaveText('请选择职位类别')
  await phone.button('AI帮写').click()
  await expect(phone.toast).toHaveText('请先输入职位名称')

  await phone.field('请选择职位类别').click()
  await phone.tap('工艺技术')
  await phone.tap('刀模设计师')
  // Choosing a category also fills in the job title; typing afterwards must replace that
  // suggestion.
  await expect(phone.field('请输入职位名称')).toHaveValue('刀模设计师')
  await phone.field('请输入职位名称').fill(odd)
  await phone.button('AI帮写').click()
  await expect(phone.screen.getByText('正在生成')).toBeVisible()
  await expect(phone.screen.getByText('重新生成')).toBeVisible()
  await phone.button('填到内容区').click()
  await phone.button('保存').click()
  await expect(phone.field('介绍工作内容、职位要求、加分项')).toHaveValue(/岗位职责/)
  await expect(phone.field('请输入联系电话')).toHaveValue('13800000002')
  await phone.button('下一步').click()

  // The wheels are confirmed without being turned, so their starting entries are taken: for the
  // pay that gives `1-2K·12薪`.
  for (const choice of ['请选择经验要求', '请选择学历', '请选择合理的薪资范围']) {
    await phone.field(choice).click()
    await phone.button('确定').click()
  }
  await expect(phone.field('请选择合理的薪资范围')).toHaveValue('1-2K·12薪')
  await phone.field('请选择工作地点').click()
  await phone.tap('松岗街道沙江路26号昱冲工业园3栋')
  await phone.button('发布').click()
  await expect(phone.toast).toHaveText('最少选择一个薪资福利')
  // The mark names the part that is missing, and it has to vanish as soon as one benefit is
  // chosen, before publishing is tried again.
  const lacking = phone.screen.locator('[data-lacks]')
  await expect(lacking).toContainText('薪资福利')
  await phone.tap('包吃')
  await expect(lacking).toHaveCount(0)
  await phone.tap('五险一金')
  // Two quick clicks may create just one job, which the length `before + 1` confirms.
  await phone.button('发布').dblclick()

  await expect.poll(() => phone.address).toBe('/packageManage/wx-news/wx-news?state=joinus')
  await phone.browser.goBack()
  expect(jobs.all).toHaveLength(before + 1)
  // New jobs stand first in the collection. The benefits are stored in another order than they
  // were tapped, the pay as the strings "1" and "2", and `months` stays empty although the field
  // reads 12薪.
  expect(jobs.all[0]).toMatchObject({ job_title: odd, job_cate_id_1: 2, job_type: 0, min_salary: '1', max_salary: '2', months: '', job_welfare: '五险一金,包吃', salary_type: '' })

  await phone.tap(odd)
  // The answer to closing is lost on purpose; the screen must nevertheless come to show the job as
  // closed.
  await phone.loseAnswer(/closeJoinus/)
  await phone.button('关闭职位').click()
  await phone.agree()
  await expect(phone.screen.getByText('此职位已关闭')).toBeVisible()
  await phone.button('返回').click()
  await phone.screen.getByRole('tab', { name: '待开放' }).click()
  await expect(phone.screen.getByText(odd)).toBeVisible()
})

test('an international full-time job becomes a part-time one, with a pay and hours of its own', async ({ phone, server }) => {
  const { jobs } = server.platform.use(recruitment)
  await phone.signIn(2)
  // Some platforms write the benefits as a list.
  const job_welfare: any = ['Free Meals', 'Paid Holidays']
  // A copy of an international full-time job, handed to user 2 so that this user can edit it.
  // `job` is compared again after saving, so it has to be the stored record itself, changed in
  // place.
  const job = jobs.add({ ...jobs.all.find(({ edition, job_type }) => edition === 'en' && job_type === 0)!, cid: 2, uuid: 2, job_welfare })
  await phone.open(`/en_${form.slice(1)}?id=${job.id}`)
  await expect(phone.field('Please enter job title')).toHaveValue(job.job_title)
  await phone.button('Part-time').click()
  await phone.button('Next').click()

  // The words also begin "Please select salary type", so `last()` is there to reach the pay and
  // not its type.
  await phone.field('Please select salary').last().click()
  await expect(phone.toast).toHaveText('Please select salary type')
  await phone.field('Please select salary type').click()
  await phone.button('Confirm').click()
  await phone.field('Please select salary').last().click()
  await phone.button('Confirm').click()
  await phone.field('Please enter part-time hours').click()
  // Friday is tapped before Monday, yet the field and the record read "Monday,Friday": the days
  // follow the week, not the taps.
  await phone.tap('Friday')
  await phone.tap('Monday')
  await phone.tap('Custom time')
  // Confirming the untouched wheels means equal start and end times, which are refused; cancelling
  // leaves the choice open for "No time limit".
  await phone.button('Confirm').click()
  await expect(phone.toast).toHaveText('The start and end times cannot be the same')
  await phone.button('Cancel').click()
  await phone.tap('No time limit')
  await phone.button('Save').click()
  await expect(phone.field('Please enter part-time hours')).toHaveValue('Monday,Friday/No time limit')
  await phone.button('Post Job').click()

  await expect(phone.button('Create Job')).toBeVisible()
  // Checked without polling, since the button of the list is already visible by now.
  expect(phone.address).toBe(`/en_${list.slice(1)}`)
  // Turning part-time clears `currency` and `months`, which belonged to the full-time pay, and the
  // benefits given as a list come back as one string joined by commas.
  expect(job).toMatchObject({ job_type: 1, currency: '', months: '', salary_type: 'Hourly', salary_unit: 'USD/hour', min_salary: '5', max_salary: '10', work_day: 'Monday,Friday', period_type: 1, job_welfare: 'Free Meals,Paid Holidays' })
  await phone.browser.goBack()
  await expect.poll(() => phone.address).toContain('/en_pages/en_app')
})

test('a long entry of a wheel stays in its row, however large its text', async ({ phone, server }) => {
  const job = server.platform.use(recruitment).jobs.all.find(({ edition, job_type, uuid }) => edition === 'en' && job_type === 0 && uuid === 37)!
  await phone.browser.setViewportSize({ width: 1280, height: 800 })
  await phone.signIn(37)
  await phone.open(`/en_${form.slice(1)}?id=${job.id}`)
  await expect(phone.field('Please enter job title')).toHaveValue(job.job_title)
  await phone.button('Next').click()
  await phone.field('Please select salary').click()
  // The difference is 0 as long as the content fits its row; a text that wrapped or grew beyond it
  // would make it positive.
  expect(await phone.button('13th Month Pay').evaluate(row => row.scrollHeight - row.clientHeight)).toBe(0)
})
