/*
 * Goes through what a user can change about an account: signing out, notices, name, phone and
 * picture, cancelling, and feedback. Refusals are played by a route that answers one request and
 * then lets the real server answer. Several tests compare the screen with the server's own
 * records, which they reach directly through server.platform.
 */
import { people } from '../server/features/people/people'
import { sessions } from '../server/sessions'
import { expect, test } from './app'

test('who signs out leaves nothing behind: no screen, no message, no valid token', async ({ phone, server }) => {
  await phone.signIn()
  await phone.open('/pages/index/mine')
  await expect(phone.screen).toContainText('陈立衡')
  // The token is read while the phone still has it, so that the server can be asked about it after
  // the sign-out.
  const token = await phone.stored('AuthRequestToken')
  await phone.screen.getByLabel('设置').click()
  await expect(phone.screen).toContainText('当前版本V')

  // The refusal comes with HTTP status 200 and code 500 in its body, so the app has to read the
  // code. With times: 1 the second attempt reaches the server.
  await phone.browser.route(/center\/logout/, route => route.fulfill({ json: { code: 500, msg: '请稍后再试' } }), { times: 1 })
  // It is asked once, also when the network has gone.
  await phone.browser.context().setOffline(true)
  await phone.button('退出登陆').dblclick()
  await expect(phone.browser.getByRole('dialog')).toHaveCount(1)
  // The network returns before the first agree, which therefore meets the refusal above. The
  // second agree follows without another tap on 退出登陆, so the question has to outlast the refusal.
  await phone.browser.context().setOffline(false)
  await phone.agree()
  await expect(phone.toast).toContainText('请稍后再试')
  await phone.agree()
  await expect(phone.toast).toContainText('退出成功')
  await expect.poll(() => phone.address).toBe('/pages/index/index')
  expect(server.platform.use(sessions).signedIn(token)).toBeUndefined()

  for (const again of [() => phone.visit('/pages/index/mine'), () => phone.browser.reload()]) {
    await again()
    await expect(phone.screen).toContainText('Hi，您好')
    // A late redirect or message needs time to show itself; checked at once, its absence would
    // prove little.
    await phone.browser.waitForTimeout(700)
    expect(phone.address).toBe('/pages/index/mine')
    await expect(phone.screen).not.toContainText('陈立衡')
  }
})

test('notices are what the server holds; WeChat\'s are begun by its code and ended again', async ({ phone, server }) => {
  const { get } = server.platform.use(people)
  await phone.signIn(3)
  await phone.open('/packageManage/setup/sz-xiaoxi')
  const sms = phone.screen.getByRole('switch', { name: '短信通知' })
  await expect(sms).toBeChecked()

  await phone.browser.route(/setReceiveSms/, route => route.fulfill({ json: { code: 500, msg: '请稍后再试' } }), { times: 1 })
  await sms.click()
  await expect(phone.toast).toContainText('请稍后再试')
  await expect(sms).toBeChecked()

  // Holds the settings as they were before the switch was turned. Released after the click, this
  // older answer must not turn the switch on again.
  const earlier = await phone.delay(/getpushAndsms/)
  await phone.tap('推荐开启')
  await phone.browser.goBack()
  await sms.click()
  await expect(sms).not.toBeChecked()
  expect(get(3).is_receive_sms).toBe(2)
  await earlier()
  await expect(sms).not.toBeChecked()

  await phone.tap('推荐开启')
  // Listening starts before the tap, or the new page could open unnoticed.
  const opened = phone.browser.context().waitForEvent('page')
  await phone.tap('立即开启')
  const weChat = await opened
  const code = weChat.getByAltText('二维码')
  // Holding the button for 600 ms makes this a long press instead of a tap.
  await code.click({ delay: 600 })
  await weChat.frameLocator('iframe').getByText('关注公众号').click()
  await expect.poll(() => weChat.url()).toContain('/pages/index/index')
  await weChat.close()

  await phone.browser.goBack()
  await phone.tap('点击关闭')
  await phone.agree()
  await expect(phone.screen).toContainText('推荐开启')
  expect(get(3).openid1).toBe('')
})

test('the account is changed row by row; the phone number with a code sent to the new one', async ({ phone, server }) => {
  const { get } = server.platform.use(people)
  const CENTER = '/packageManage/setup/secure/index'
  await phone.signIn(3)
  await phone.open('/packageManage/setup/index')
  await phone.tap('账号与安全中心')

  await phone.tap('修改我的姓名')
  await expect(phone.field('请输入您的姓名')).toHaveValue('周子航')
  await phone.field('请输入您的姓名').fill('周航')
  // The name has not been saved yet, so the reload shows that the draft is kept: 周航 stays, and the
  // stored 周子航 does not come back.
  await phone.browser.reload()
  await expect(phone.field('请输入您的姓名')).toHaveValue('周航')
  await phone.tap('保存')
  await expect.poll(() => phone.address).toBe(CENTER)
  await expect(phone.screen).toContainText('周航')

  await phone.tap('修改手机号')
  await phone.field('请输入新手机号').fill('13900000033')
  await phone.typeCode()
  await phone.tap('保存')
  await expect.poll(() => phone.address).toBe(CENTER)
  // The first three and last four digits stay and the middle four are masked: 13900000033 becomes
  // 139****0033.
  await expect(phone.screen).toContainText('139****0033')
  // Name and number are checked together, so saving the number must not have undone the name.
  expect(get(3)).toMatchObject({ phone: '13900000033', username: '周航' })

  const drawn = get(3).face
  await phone.tap('修改我的头像')
  await phone.choosePictures(() => phone.browser.getByText('从相册中选择').click())
  await phone.browser.getByText('完成').click()
  // The upload goes on after the tap, so the record is polled until its picture differs from the
  // one noted before.
  await expect.poll(() => get(3).face).not.toBe(drawn)
  await expect(phone.screen.locator('img').first()).toHaveAttribute('src', new RegExp(encodeURIComponent(get(3).face)))

  // One step back reaches the settings screen, so the saved forms must not have left further
  // copies of the account screen in the history.
  await phone.browser.goBack()
  await expect(phone.screen).toContainText('版本信息')
})

test('an account is cancelled unless the server refuses', async ({ phone }) => {
  await phone.signIn(3)
  await phone.open('/packageManage/setup/secure/index')
  await phone.browser.route(/center\/cancel/, route => route.fulfill({ json: { code: 400, msg: '稍后再试' } }), { times: 1 })
  await phone.tap('申请注销账号')
  await phone.button('确认注销').click()
  await expect(phone.toast).toHaveText('稍后再试')
  // Tapped again without reopening the question, which has to stay after the refusal.
  await phone.button('确认注销').click()
  await expect.poll(() => phone.address).toBe('/pages/index/index')
  await phone.open('/packageLogin/login/login')
  // A cancelled account gets the same answer as a wrong password.
  await phone.signInHere(3)
  await expect(phone.toast).toHaveText('手机号或密码错误')
})

test('feedback with a picture is listed with its answer', async ({ phone, server }) => {
  // Set before the feedback is sent, so that its answer can be seen without a long wait.
  server.platform.options.answersAfter = 0
  await phone.signIn(3)
  await phone.open('/packageManage/setup/help')
  await phone.tap('意见反馈')
  await phone.tap('保存')
  await expect(phone.toast).toContainText('请选择反馈类型')
  await phone.tap('订单相关')
  await phone.field('请简要描述问题').fill('希望能按交期排序')
  await phone.addPictures()
  await expect(phone.screen.getByLabel('图片1')).toBeVisible()
  await phone.tap('保存')

  await phone.tap('希望能按交期排序')
  await expect(phone.screen).toContainText('反馈问题：订单相关')
  await expect(phone.screen).toContainText('处理结果')
  await expect(phone.screen.locator('section img')).toHaveCount(1)
})
