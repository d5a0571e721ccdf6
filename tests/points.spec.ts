/*
 * Spends and buys in the app and compares what the screen says with the accounts the server holds.
 * The records fetched through `server.platform` are live: the app changes them while a test runs,
 * so starting balances are copied into numbers first. Double taps, lost connections and leaving a
 * page early are mixed in, because none of them may move money or points twice or leave the user
 * uninformed.
 */
import { people } from '../server/features/people/people'
import { expect, test } from './app'

test('points go to another user once, however often the button is tapped', async ({ phone, server }) => {
  const [giver, receiver] = [1, 2].map(server.platform.use(people).get)
  // A plain number, because `receiver` itself changes with the gift.
  const before = receiver.jifen
  await phone.signIn()
  await phone.open('/packageManage/jifen/wd-jifen')
  await expect(phone.screen).toContainText('680')
  await phone.tap('积分分享')

  // The balance is 680, so 681 is one too many. The first two rows leave the phone number empty
  // and still get a message about the amount, so the amount is checked first. The last number has
  // ten digits instead of eleven.
  for (const [amount, number, problem] of [['681', '', '分享的积分不能小于1大于680'], ['2.5', '', '分享的积分必须是整数'], ['80', '1380000000', '手机号码不正确']]) {
    await phone.field('请输入需分享的积分数量').fill(amount)
    await phone.field('请输入您需要分享的手机号码').fill(number)
    await phone.button('确认分享').click()
    await expect(phone.toast).toContainText(problem)
  }
  await phone.field('请输入您需要分享的手机号码').fill('13800000002')
  // The amount 80 is still there from the last row. A double tap must raise a single question:
  // with two dialogs the locator below would match both, and Playwright's strict mode would fail.
  await phone.button('确认分享').dblclick()
  const question = phone.browser.getByRole('dialog').filter({ hasText: '分享80积分' })
  await expect(question).toContainText('分享80积分接收号码：138 0000 0002')
  await phone.agree('取消')
  expect(giver.jifen).toBe(680)
  await phone.button('确认分享').click()
  // Taken once, the gift leaves 680 - 80 = 600; taken twice, it would leave 520.
  await question.getByText('确认分享').dblclick()
  await expect(phone.screen).toContainText('分享积分给林昱晴')
  expect([giver.jifen, receiver.jifen]).toEqual([600, before + 80])
})

test('who has left a gift on its way doesn\'t find it filled in by going forward', async ({ phone }) => {
  await phone.signIn()
  await phone.open('/packageManage/setup/index')
  await phone.visit('/packageManage/jifen/wd-jifen')
  await phone.tap('积分分享')
  await phone.field('请输入需分享的积分数量').fill('80')
  await phone.field('请输入您需要分享的手机号码').fill('13800000002')
  // Nothing is typed after the reload, so the gift can only be sent if the draft has survived it.
  // That same draft has to be gone at the end.
  await phone.browser.reload()
  const answer = await phone.delay(/fxjifen/)
  await phone.button('确认分享').click()
  await phone.agree('确认分享')
  // The user leaves while the answer is still held back; `answer` then lets it arrive on another
  // page, where the toast must still appear.
  await phone.browser.goBack()
  await answer()
  await expect(phone.toast).toHaveText('分享成功')
  await phone.browser.goForward()
  await expect(phone.field('请输入需分享的积分数量')).toHaveValue('')
})

test('a membership is bought in the app or by transfer, and stands on its card', async ({ phone, server }) => {
  await phone.signIn(2)
  await phone.open('/packageManage/vipUpgrade/vipUpgrade?type=0')
  await expect(phone.screen).toContainText('您不是金牌会员')
  // A locator is looked up anew at each use, so this one also serves after the switch to the other
  // kind of membership.
  const buy = phone.button('立即开通').last()
  await buy.click()
  await expect(phone.weChat.getByRole('heading')).toHaveText('¥365.00')
  await phone.weChat.getByText('立即支付').first().click()
  await expect(buy).toBeDisabled()
  await expect(phone.screen).not.toContainText('您不是金牌会员')

  await phone.tap('尊享会员')
  await buy.click()
  // This kind is paid by transfer: the page names the sum and takes the payer's details, and no
  // cashier opens.
  await expect(phone.screen).toContainText('付款2800元')
  for (const [name, value] of [['请输入您的名字', '林昱晴'], ['请输入联系电话', '13800000002'], ['请输入您所在的企业名称', '昱冲电子']])
    await phone.field(name).fill(value)
  await phone.button('立即提交').dblclick()
  await expect.poll(() => phone.address).toContain('/vipUpgrade?type=0')

  // Membership is granted from outside the app by a form post to the server; only afterwards can
  // the card show a date of expiry.
  await phone.browser.request.post(`${server.origin}/local/members`, { form: { id: 1, vip_code: 1 } })
  await phone.open('/packageManage/vipUpgrade/vipUpgrade?type=4')
  await expect(phone.screen).toContainText('你所在企业为尊享会员，有效期至')
})

test('resumes are paid for at the price of their number', async ({ phone, server }) => {
  const buyer = server.platform.use(people).get(1)
  // Copied before the purchase; `buyer` is read again at the end and must have grown by exactly
  // 200.
  const { jobtotal } = buyer
  await phone.signIn()
  await phone.open('/packageManage/jifen/chongzhi')
  await phone.tap('充值简历')
  await phone.tap('200份简历')
  await phone.button('立即充值').click()
  await expect(phone.weChat.getByRole('heading')).toHaveText('¥2000.00')
  await phone.weChat.getByRole('button', { name: '立即支付', exact: true }).click()
  await expect.poll(() => buyer.jobtotal).toBe(jobtotal + 200)
})

// Registers one test for each page that shows the balance.
for (const balance of ['/packageManage/jifen/wd-jifen', '/pages/index/mine']) {
  test(`who closes the cashier while the bank is at it learns how it went, also after a moment offline, and finds the new balance on ${balance}`, async ({ phone, server }) => {
    const { jifen } = server.platform.use(people).get(3)
    await phone.signIn(3)
    await phone.open(balance)
    // Reached from the balance page, which stays behind it in the history: the first step back
    // only closes the cashier, the second returns to the balance.
    await phone.visit('/packageManage/jifen/chongzhi')
    await phone.field('请输入充值金额').fill('100')
    await phone.button('立即充值').click()
    await phone.weChat.getByText('银行稍后到账').click()
    await expect(phone.weChat.getByText('正在支付…')).toBeVisible()

    // Offline before the cashier is closed, so that the question of how the payment went can't be
    // answered at first.
    await phone.browser.context().setOffline(true)
    await phone.browser.goBack()
    await expect(phone.toast).toContainText('正在确认支付结果')
    await expect.poll(() => phone.address).toBe('/packageManage/jifen/chongzhi')
    await phone.browser.goBack()
    await phone.browser.context().setOffline(false)
    await expect(phone.toast).toContainText('支付成功！')
    // 100 yuan bring 100 points. The page isn't reloaded, so it has to take up the new balance by
    // itself.
    await expect(phone.screen).toContainText(String(jifen + 100))
  })
}
