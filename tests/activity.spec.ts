/*
 * Follows a user through a paid sign-up, through keeping an activity while signed out, and through
 * booking a product at an exhibition booth. The first test also changes a price in the running
 * server's data, so that what the phone shows is out of date.
 */
import { activities } from '../server/features/activities/activities'
import { expect, test } from './app'

test('a sign-up is sent once and paid for at the price shown', async ({ phone, server }) => {
  // These are the server's own objects, not copies: a price changed here counts for the next
  // request.
  const [, , forum] = server.platform.use(activities).activities.all
  await phone.signIn()
  await phone.open('/packageJichu/activity/activityList')
  await phone.tap(forum.title)
  await phone.button('立即报名').click()
  await phone.tap('会员报名八折券')
  await expect(phone.screen).toContainText('￥544')

  // The second tap of a double one doesn't send the form that is filled in already.
  forum.tickets[1].price = 700
  await phone.tapFast(phone.button('下一步'))
  await expect(phone.field('请输入您的姓名')).toHaveValue('陈立衡')
  // `isVisible` looks once and doesn't wait, so a form sent by mistake gets this long to show its
  // message.
  await phone.browser.waitForTimeout(1500)
  expect(await phone.toast.isVisible()).toBe(false)
  await phone.button('立即提交').click()
  await expect(phone.toast).toContainText('价格已变动')
  // The ticket costs eight tenths of the price: 700 × 0.8 = 560. The refused sign-up shows the new
  // amount, and only the next tap leads to the cashier.
  await expect(phone.screen).toContainText('￥560')

  await phone.button('立即提交').click()
  await expect(phone.weChat.getByRole('heading')).toHaveText('¥560.00')
  await phone.weChat.getByRole('button', { name: '立即支付', exact: true }).click()
  await expect(phone.toast).toContainText('支付成功！')

  await phone.open('/packageManage/activity/wd-activity')
  await phone.tap(forum.title)
  await expect(phone.screen).toContainText('已支付')
})

test('who signs in on the way finds what they have kept', async ({ phone }) => {
  await phone.open('/packageJichu/activity/activityDetails?id=3')
  // Nobody is signed in yet, so this leads to the sign-in screen. The activity must be kept
  // afterwards without a second tap.
  await phone.button('收藏').click()
  await phone.signInHere()
  await expect(phone.button('收藏')).toHaveAttribute('aria-pressed', 'true')
})

test('a visitor of the exhibition books a product, and the booth begins anew', async ({ phone }) => {
  await phone.signIn(2)
  await phone.open('/packageJichu/zhanguan/zg-index')
  await phone.tap('模切馆')
  await phone.tap('衡栎模切')
  await phone.tap('特卖产品')
  await phone.button('购买预约').first().click()
  await phone.field('请输入您的姓名').fill('林昱晴')
  // Too short for a phone number; the form has to stay open, so that only this field needs
  // correcting.
  await phone.field('请输入联系电话').fill('1380000')
  await phone.button('立即提交').click()
  await expect(phone.toast).toContainText('手机号码不正确')
  await phone.field('请输入联系电话').fill('13800000002')
  await phone.field('请输入公司名称').fill('昱冲')
  await phone.field('请输入公司职位').fill('采购')
  await phone.button('立即提交').click()
  await expect(phone.toast).toContainText('提交成功')
  await expect(phone.screen).toContainText('在线客服')
  // One step back from customer service must show the booth with its count of offers, not the form
  // that was sent.
  await phone.browser.goBack()
  await expect(phone.screen).toContainText('个特卖产品')
})
