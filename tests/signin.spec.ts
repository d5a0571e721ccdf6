/*
 * Tests the ways to sign in and sign up: password, SMS code, WeChat, invitation and the
 * international edition. The helpers at the top each play one step and are put together
 * differently by the tests. A recurring question is what survives a reload, an ended token or a
 * change of user, and what must not pass to the next person. Tests end a sign-in on the server or
 * clear localStorage on the phone, depending on which side has to forget.
 */
import { order } from '../server/features/order/order'
import { people } from '../server/features/people/people'
import { sessions } from '../server/sessions'
import { client } from '../server/testing'
import { wechat } from '../server/wechat'
import { expect, Phone, test } from './app'

/** From the phone step on; the code is typed without a tap on its field. */
async function proveNumber({ screen, browser }: Phone, number: string, next = '下一步', code = '246810') {
  await screen.locator('[type=tel]').fill(number)
  await screen.getByRole('checkbox').click()
  await screen.getByText(next).click()
  // Keys go to whatever has the focus, so a code typed before the field has it would be lost.
  await expect(screen.locator('[maxlength="6"]')).toBeFocused()
  await browser.keyboard.type(code)
}

/**
 * Ends in the middle of the flow on purpose: a WeChat user known to the server gets signed in, an
 * unknown one is asked for a phone number next. The caller checks which it is.
 */
async function signInByWeChat(phone: Phone) {
  await phone.open('/packageLogin/login/login')
  await phone.screen.getByRole('checkbox').click()
  await phone.screen.getByLabel('微信').click()
  await phone.weChat.getByText('小满').click()
}

/**
 * The labels are taken by position, so both lists below must keep this order. The values typed are
 * the same in both languages.
 */
async function completeProfile(phone: Phone, [name, password, company, position, city, confirm, next]: string[]) {
  await phone.field(name).fill('程晓')
  await phone.field(password).fill('secret6')
  // 请填写任职公司 is also how the label of the position begins, so a search for it can find both fields;
  // the company's comes first.
  await phone.field(company).first().fill('晓切工作室')
  await phone.field(position).fill('负责人')
  await phone.field(city).click()
  // Nothing is picked in between, so the city is the one the picker opens with.
  await phone.button(confirm).click()
  await phone.tap(next)
}
const profile = ['请填写您的姓名', '请设置登录密码', '请填写任职公司', '请填写任职公司职位', '请选择您所在城市', '确定', '下一步']
const englishProfile = ['Please enter full name', 'Please set a login password', 'Please enter the company name', 'Please enter your position', 'Please select your city', 'Confirm', 'Continue']

async function chooseAvatar({ screen }: Phone, next = '开启美好之旅') {
  await screen.locator('[src*="avatar3.png"]').click()
  await screen.getByText(next).click()
}

test('a new user signs up by SMS code and stays signed in', async ({ phone }) => {
  await phone.open('/packageLogin/login/login')
  await phone.tap('验证码登录/注册')
  await proveNumber(phone, '13900000077')
  await phone.field(profile[0]).fill('程晓')
  await phone.field(profile[1]).fill('secret6')
  // A reload halfway keeps the name but not the password, which must be typed again.
  await phone.browser.reload()
  await expect(phone.field(profile[0])).toHaveValue('程晓')
  await expect(phone.field(profile[1])).toHaveValue('')
  await completeProfile(phone, profile)
  await chooseAvatar(phone)
  await expect(phone.screen).toContainText('恭喜您，注册成功！')

  await phone.open('/packageLogin/invite/record')
  await expect(phone.screen).toContainText('暂无邀请记录')
})

test('the code step says that a code was sent only when one was', async ({ phone }) => {
  await phone.open('/packageLogin/login/register')
  await phone.screen.locator('[type=tel]').fill('13900000077')
  await phone.screen.getByRole('checkbox').click()
  await phone.tap('下一步')
  await expect(phone.toast).toHaveText('验证码已发送')
  await phone.browser.reload()
  await expect(phone.screen).toContainText('点我获取验证码')
  // isVisible answers at once, so it is asked after the text above has appeared. The reload has
  // sent no code, and the earlier message must not be repeated.
  expect(await phone.toast.isVisible()).toBe(false)
})

test('what was typed stays when the server refuses', async ({ phone }) => {
  const { browser, screen } = phone
  await phone.open('/packageLogin/login/login')
  await phone.field('请输入手机号').fill('13800000002')
  await phone.field('请输入密码').fill('wrong-one')
  // The first attempt lacks the consent and stops there. The second, sent with Enter, gets as far
  // as the wrong password.
  await phone.tap('立即登陆')
  await expect(browser.getByText('请先同意《Korvane隐私政策》')).toBeVisible()
  await screen.getByRole('checkbox').click()
  await phone.field('请输入密码').press('Enter')
  await expect(browser.getByText('手机号或密码错误')).toBeVisible()
  await expect(phone.field('请输入手机号')).toHaveValue('13800000002')
  await expect(phone.field('请输入密码')).toHaveValue('wrong-one')

  await phone.tap('验证码登录/注册')
  await proveNumber(phone, '13800000002', '下一步', '111111')
  await expect(browser.getByText('验证码错误')).toBeVisible()
  await expect(screen.locator('[maxlength="6"]')).toHaveValue('111111')
  // A tap on the first place edits from the end, too.
  await screen.locator('[maxlength="6"]').click({ position: { x: 5, y: 20 } })
  // Six presses empty the field only if the caret is at the end. At the first place Backspace
  // would delete nothing, and the maxlength of 6 would leave no room for 246810.
  for (let i = 0; i < 6; i++)
    await browser.keyboard.press('Backspace')
  await browser.keyboard.type('246810')
  await expect.poll(() => phone.address).toBe('/pages/index/index')
})

test('who is signed in behind another screen comes back to where the sign-in was needed', async ({ phone }) => {
  await phone.open('/pages/index/mine')
  await phone.screen.getByLabel('设置').click()
  // Holds the answer to the sign-in until the user has moved on to the password screen, so that it
  // arrives while another screen is in front.
  const answer = await phone.delay(/login\/inpass/)
  await phone.signInHere()
  await phone.tap('忘记密码？')
  await expect(phone.screen).toContainText('设置新密码')
  await answer()
  // One step back has to reach the screen that needed the sign-in, so the sign-in screen must have
  // gone from between the two.
  await phone.browser.goBack()
  await expect.poll(() => phone.address).toBe('/pages/index/mine')
  await expect(phone.screen).toContainText('陈立衡')
})

test('a WeChat user without an account is bound to the number proved next', async ({ phone }) => {
  const { browser, screen } = phone
  await signInByWeChat(phone)
  await expect(screen).toContainText('手机号登录/注册')
  // The phone loads the app anew, and fills in its own number.
  await browser.reload()
  // Written with country code and spaces, the number still has to lead to the existing account of
  // 周子航, whose name is looked for below.
  await proveNumber(phone, '+86 138 0000 0003')
  await expect.poll(() => phone.address).toBe('/pages/index/index')

  // The phone forgets who was signed in, so the name can come back only through what the server
  // has kept about this WeChat user.
  await browser.evaluate(() => localStorage.clear())
  await signInByWeChat(phone)
  await expect.poll(() => browser.evaluate(() => localStorage.AuthUserInfo)).toContain('周子航')
})

test('who signs up with WeChat is known by it from then on', async ({ phone }) => {
  await signInByWeChat(phone)
  await expect(phone.screen).toContainText('手机号登录/注册')
  await proveNumber(phone, '13900000077')
  await completeProfile(phone, profile)
  // Waits for the avatar step, which shows that the profile was accepted. No avatar is chosen, and
  // the account has to be known by WeChat all the same.
  await expect(phone.screen).toContainText('开启美好之旅')
  await phone.browser.evaluate(() => localStorage.clear())
  await signInByWeChat(phone)
  await expect.poll(() => phone.browser.evaluate(() => localStorage.AuthUserInfo)).toContain('程晓')
})

test('an ended sign-in is renewed where it was needed', async ({ phone, server }) => {
  const { browser, screen } = phone
  await phone.signIn()
  const { signOut } = server.platform.use(sessions)
  // The token ends on the server alone. The phone still holds it and learns of the end when it
  // needs the server.
  signOut(await phone.stored('AuthRequestToken'))
  await phone.open('/packageLogin/invite/inviteLi')
  await screen.getByAltText('邀请微信好友').click()
  await phone.signInHere()
  await expect(screen).toContainText('查看我的邀请记录')
  // After the sign-in the user is back on the same screen and taps again to get the sharing
  // choice.
  await screen.getByAltText('邀请微信好友').click()
  await expect(browser.getByText('发送给朋友')).toBeVisible()
})

test('another user finds nothing of the one before', async ({ phone, server }) => {
  const { browser, screen } = phone
  // An order of user 1, whose contact number serves as the mark to look for once user 2 has signed
  // in.
  const own = server.platform.use(order).orders.all.find(({ uuid, edition }) => uuid === 1 && edition === 'zh')!
  await phone.signIn()
  await phone.open('/packageJichu/search/search')
  await phone.field('请输入搜索关键词').fill('换一份工作')
  await phone.button('搜索').click()
  await phone.open(`/packageManage/order/order-state?id=${own.id}`)
  await expect(screen).toContainText(own.lx_phone)
  await phone.answered()
  server.platform.use(sessions).signOut(await phone.stored('AuthRequestToken'))
  await phone.tap('报价管理')
  await phone.signInHere(2)
  await expect(screen).toContainText('您没有权限操作该内容')
  // toContainText reads hidden elements too, so the number must also be gone from screens that lie
  // behind the one in front.
  await expect(browser.locator('#app')).not.toContainText(own.lx_phone)

  await phone.open('/packageJichu/search/search')
  await expect(screen).toContainText('热门职位')
  await expect(screen).not.toContainText('换一份工作')

  const record = encodeURIComponent(JSON.stringify({ lx_company: '别人的公司' }))
  // These addresses open a later form step directly: with another user's number, with the
  // signed-in user's own, and with none. Each has to end on the home screen.
  for (const step of ['enterprise/enterpriseForm2?user=1&name=别人的公司', `order/orderForm2?user=1&formData=${record}`, `order/orderForm2?user=2&formData=${record}`, 'order/orderForm2']) {
    await phone.open(`/packageForm/${step}`)
    await expect.poll(() => phone.address).toBe('/pages/index/index')
  }
})

test('a text stays with who has written it, however often somebody else signs in at its form', async ({ phone, server }) => {
  const text = phone.screen.locator('textarea')
  await phone.signIn(1)
  await phone.open('/packageManage/setup/yijian/yijianForm')
  // User 1 writes and user 2 signs in at the form, then the other way round. Both times the
  // newcomer has to find it empty, so in the second round user 1 must not see what user 2 wrote.
  for (const [user, next] of [[1, 2], [2, 1]] as const) {
    await phone.tap('企业相关')
    await text.fill(`${user}号写的`)
    // The window keeps what it holds.
    if (user === 1)
      await phone.browser.reload()
    server.platform.use(sessions).signOutEverywhere(user)
    await phone.button('保存').click()
    await phone.signInHere(next)
    await expect(text).toHaveValue('')
  }
})

test('what was typed is not sent for a user who has signed in in another window', async ({ phone, server }) => {
  const { browser, screen } = phone
  await phone.signIn(1)
  await phone.open('/packageManage/setup/yijian/yijianForm')
  await screen.locator('textarea').fill('工资还没有发')

  const other = new Phone(await browser.context().newPage(), server.origin)
  // A picture from the same origin gives access to the shared localStorage without starting the
  // app in the second window.
  await other.browser.goto(`${server.origin}/static/image/logo.png`)
  const signedOut = browser.waitForEvent('load')
  // A storage event reaches the other windows of an origin, not the one that writes. The first
  // window is expected to load anew because of it, and the wait for that load was set up
  // beforehand.
  await other.browser.evaluate(() => localStorage.AuthUserInfo = localStorage.AuthRequestToken = '""')
  await signedOut
  await expect(screen.locator('textarea')).toHaveValue('工资还没有发')
  await other.signIn(2)
  // The text outlasted being signed out, but it must go as soon as a different user is known.
  await expect(screen.locator('textarea')).toHaveValue('')
})

test('an invited friend signs up and is credited to the inviter', async ({ phone, friend, server }) => {
  const inviter = server.platform.use(people).get(1)
  // jifen is copied as a number now, because the record itself is read again at the end, where the
  // difference has to be 20.
  const before = inviter.jifen
  await friend.open('/packageLogin/invite/registerYouli?uuid=1', 'weixin')
  await friend.screen.getByAltText('手机号一键注册').click()
  // Refusing comes first, to show that the user is told and can still try again from the same
  // button.
  await friend.weChat.getByText('拒绝').click()
  await expect(friend.browser.getByText('用户拒绝授权')).toBeVisible()
  // The sign-in holds although no further code comes.
  await friend.browser.route('**/local/wechat/code', route => route.abort())
  await friend.screen.getByAltText('手机号一键注册').click()
  await friend.weChat.getByText('13900000001').click()
  await expect(friend.screen).toContainText('一分钟完善信息')
  await expect(friend.screen).not.toContainText('取消登录')
  // The half-finished sign-up has to go on after a reload, still tied to the inviter.
  await friend.browser.reload()
  await completeProfile(friend, profile)
  await chooseAvatar(friend)
  await expect(friend.screen).toContainText('恭喜您，注册成功！')

  await phone.signIn()
  await phone.open('/packageLogin/invite/record')
  await expect(phone.screen).toContainText('程晓')
  expect(inviter.jifen - before).toBe(20)
})

test('an invitation that somebody else has begun registers nobody for them', async ({ phone, server }) => {
  const { issue } = server.platform.use(wechat)
  // Begins the invitation by calling the server directly, with codes issued for a WeChat user and
  // a number. The phone below then opens the address made from the answer without having taken
  // part.
  const { data } = await client(server.platform)('login/invite', { jsCode: issue('user', 'wx-ajie'), code: issue('phone', '13900000002') })
  await phone.open(`/packageLogin/invite/complete?${new URLSearchParams(data)}`)
  const answered = phone.browser.waitForResponse(/setInvite/)
  await completeProfile(phone, profile)
  // byPhone finds nothing before the request either, so the check means something only once
  // setInvite has been answered. The wait is created before the form is filled in, or a quick
  // answer could be missed.
  await answered
  expect(server.platform.use(people).byPhone('13900000002')).toBeUndefined()
})

test('the international sign-up ends in the international app', async ({ phone }) => {
  await phone.open('/packageLogin/enlogin/login')
  await phone.tap('Verification code login/registration')
  await proveNumber(phone, '84900000077', 'Continue')
  await completeProfile(phone, englishProfile)
  await chooseAvatar(phone, 'Embark on a wonderful journey')
  // The Chinese sign-in ends at /pages/index/index; this one has to stay in the international
  // edition.
  await expect.poll(() => phone.address).toBe('/en_pages/en_app?index=4')
})
