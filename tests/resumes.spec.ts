/*
 * Two signed-in browsers, phone and friend, play the two sides of hiring and see each other's
 * steps through the one server behind them. In the first test an employer goes from the resume
 * list to an invitation, which the job seeker then accepts from the other browser. In the second
 * the owner hides and publishes a resume while another user looks at it. A step on one side is
 * waited for on its own screen before the other side looks.
 */
import { expect, test } from './app'

test('an employer finds a job seeker, notes, buys the contact once and invites; the job seeker answers', async ({ phone, friend }) => {
  await phone.signIn(1)
  await friend.signIn(3)
  await phone.open('/packageJichu/jianli/jianliList')
  await phone.tap('筛选')
  await phone.tap('5-10年')
  await phone.tap('10-20K')
  await phone.button('确定').click()
  await phone.tap('周先生')

  await phone.tap('添加备忘录')
  await phone.button('确定').click()
  await expect(phone.toast).toContainText('请输入备注信息')
  await phone.screen.getByRole('radio', { name: '有意向' }).click()
  await phone.field('请补充其它说明').fill('下周来厂里看看')
  await phone.button('确定').click()
  await expect(phone.screen.getByText('下周来厂里看看')).toBeVisible()

  const contact = phone.button('获取电话&邀约面试')
  await contact.click()
  await expect(phone.screen.getByText('12次')).toBeVisible()
  // The double tap stands for an impatient buyer, who still has to end at the offer to invite.
  await phone.button('立即购买').dblclick()
  await expect(phone.button('邀约面试')).toBeVisible()
  // textContent is read once and does not retry, so this has to follow the wait for 邀约面试; sooner
  // it would pass on a screen that is still loading.
  expect(await phone.screen.textContent()).not.toContain('13800000003')
  await phone.browser.goBack()
  // The second visit goes straight to 邀约面试 with no 立即购买 between, so the purchase has to be
  // remembered.
  await contact.click()
  await phone.button('邀约面试').click()

  await phone.field('请选择面试职位').first().click()
  await phone.screen.getByRole('radio').first().click()
  await phone.chooseDay()
  await phone.button('立即邀约面试').click()
  await expect.poll(() => phone.address).toContain('mianshiState')

  await friend.open('/packageManage/jianli/wd-record?status=3')
  const invitation = friend.screen.getByRole('article').first()
  await expect(invitation).toContainText('待处理')
  await invitation.click()
  await friend.button('接受').click()
  // Set up ahead of the confirmation, because that is what sends the request it concerns.
  await friend.loseAnswer(/msStatus/)
  await friend.agree('接受')
  await expect(friend.screen.getByText('面试已接受')).toBeVisible()
  await friend.browser.goBack()
  // A locator is looked up anew at each use, so the same constant now reads the list's entry after
  // the change.
  await expect(invitation).toContainText('待面试')

  // What was applied for is listed as jobs, also once an interview has come of it.
  await friend.tap('我投递过')
  await friend.screen.getByRole('article').first().click()
  await expect.poll(() => friend.address).toContain('/packageJichu/recruitment/recruitmentDetails')
})

test('a job seeker decides who reads the resume', async ({ phone, friend }) => {
  await phone.signIn(3)
  await phone.open('/packageManage/jianli/wd-jianli')
  await phone.tap('隐藏简历')
  await expect(phone.screen.getByText('简历已隐藏')).toBeVisible()
  await friend.signIn(2)
  await friend.open('/packageJichu/jianli/jianliDetails?id=4')
  await expect(friend.screen.getByText('该简历已隐藏')).toBeVisible()
  await phone.button('公开简历').first().click()
  await expect(phone.screen.getByText('简历已隐藏')).toBeHidden()
  // The friend's screen was loaded while the resume was hidden, so it has to ask again; the
  // owner's screen has confirmed the change by then.
  await friend.browser.reload()
  await expect(friend.screen.getByText('周先生')).toBeVisible()

  // A chat begins with the resume, which opens from there.
  await friend.button('在线沟通').click()
  await expect.poll(() => friend.address).toContain('/packageJichu/friends/chat')
  await friend.screen.getByRole('article').filter({ hasText: '周先生' }).click()
  await expect.poll(() => friend.address).toBe('/packageJichu/jianli/jianliDetails?id=4')

  // Somebody without a resume is led to write one.
  await friend.open('/packageManage/jianli/wd-jianli')
  await friend.button('完善简历').click()
  await expect.poll(() => friend.address).toBe('/packageForm/jianli/fb-jichu')
})
