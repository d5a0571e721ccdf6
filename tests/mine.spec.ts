/*
 * Checks the tab of the signed-in user: what a visitor, an employer, a job seeker or an iPhone
 * user gets to see, and how the tab follows changes on the server. The tab asks `auth.center/get`
 * about the user after a short delay, so many steps here are about the timing of that request.
 * Sign-ins are ended in the server's own sessions while the phone keeps its token, which lets the
 * tests see how the phone finds out.
 */
import type { Phone } from './app'
import app from '../package.json' with { type: 'json' }
import { chat } from '../server/features/chat/chat'
import { people } from '../server/features/people/people'
import { sessions } from '../server/sessions'
import { expect, test } from './app'

const MINE = '/pages/index/mine'
const SIGN_IN = '/packageLogin/login/login'

/**
 * Signs in before opening, so the tab starts with a user. A second call with another number
 * changes the user, which the test about enterprises relies on.
 */
async function openMine(phone: Phone, user?: number) {
  await phone.signIn(user)
  await phone.open(MINE)
}

/** Leaves the tab and comes back: after a moment it asks the server who is signed in. */
async function revisit(phone: Phone) {
  await phone.tap('营业执照')
  await expect.poll(() => phone.address).not.toBe(MINE)
  // Earlier requests must be answered first, or one of them could be taken for the request that
  // coming back sets off.
  await phone.answered()
  // Set up before going back, so that a quick answer isn't missed.
  const asked = phone.browser.waitForResponse(/auth\.center\/get\?/)
  await phone.browser.goBack()
  await asked
}

test('a visitor sees the tab; only what needs an account leads to the sign-in', async ({ phone }) => {
  await phone.open(MINE)
  // A visitor sees placeholders in four places instead of counts.
  await expect(phone.screen.getByText('**')).toHaveCount(4)

  for (const entry of ['欢迎您来到Korvane平台', '开通会员', '我的订单']) {
    await phone.tap(entry)
    await expect.poll(() => phone.address).toBe(SIGN_IN)
    await phone.browser.goBack()
    await expect.poll(() => phone.address).toBe(MINE)
  }
  // Longer than the half second after which the tab asks the server, so a late answer leading to
  // the sign-in again would be noticed.
  await phone.browser.waitForTimeout(700)
  expect(phone.address).toBe(MINE)
})

test('a failing server signs nobody out; an ended sign-in is told once', async ({ phone, server }) => {
  await openMine(phone)
  await expect(phone.screen).toContainText('陈立衡')

  // The failure is in the body's `code`, while the HTTP status is an ordinary 200, and it happens
  // once. The name must remain.
  await phone.browser.route(/auth\.center\/get\?/, route => route.fulfill({ json: { code: 500 } }), { times: 1 })
  await revisit(phone)
  await expect(phone.screen).toContainText('陈立衡')

  await phone.answered()
  // The token is read from the phone itself, so exactly the sign-in in use ends.
  server.platform.use(sessions).signOut(await phone.stored('AuthRequestToken'))
  await revisit(phone)
  await expect.poll(() => phone.address).toBe(SIGN_IN)
  await phone.browser.goBack()
  // Back on the tab, the pause gives a second redirect time to happen; the user must stay there as
  // a visitor.
  await phone.browser.waitForTimeout(700)
  expect(phone.address).toBe(MINE)
  await expect(phone.screen).toContainText('Hi，您好')
})

test('what hangs on an enterprise is never shown for the user before', async ({ phone }) => {
  const { screen } = phone
  await openMine(phone)
  await expect(screen).toContainText('企业服务')

  // With the profile held back, the tab must not fall back on what it knew of the previous user's
  // enterprise. Once the answer is let through, the part that depended on it appears.
  const profile = await phone.delay(/auth\.center\/get\?/)
  await openMine(phone, 3)
  await expect(screen).toContainText('求职服务')
  await expect(screen).not.toContainText(/企业服务|曝光提升/)
  await profile()
  await expect(screen).toContainText('曝光提升')
})

test('a message raises the count in the header, on its entry and on the tab', async ({ phone, server }) => {
  const { roomOf, write } = server.platform.use(chat)
  await openMine(phone)
  const counts = [
    phone.screen.getByLabel('消息'),
    phone.screen.getByRole('button', { name: '我的消息' }),
    phone.screen.getByRole('navigation').getByRole('button', { name: '我的' }),
  ]
  for (const count of counts)
    await expect(count).toContainText('1')
  // User 3 writes to user 1 directly on the server, and the three counts go from 1 to 2 without
  // any action on the phone.
  write(roomOf(1, 3), server.platform.use(people).get(3), { content: '在吗？' })
  for (const count of counts)
    await expect(count).toContainText('2')
})

test('the service desk opens a chat with the person in charge', async ({ phone }) => {
  await openMine(phone)
  await expect(phone.screen).toContainText('陈立衡')
  // One failed request for the service desk's data must not keep it from opening with its contact
  // details.
  await phone.browser.route(/kefuData/, route => route.abort(), { times: 1 })
  await phone.screen.getByLabel('平台客服').click()
  await expect(phone.screen).toContainText('400-800-5757')
  await phone.tap('产品使用问题找技术')
  // The room's number is given by the server, so any digits are accepted; the rest of the address
  // is fixed.
  await expect.poll(() => phone.address).toMatch(/^\/packageJichu\/friends\/chat\?rid=\d+&company=Korvane平台&position=技术支持&uname=方晓敏&uuid=6$/)
})

test('personal details are confirmed with an SMS code, then notices are offered', async ({ phone, server }) => {
  let asked = 0
  // Adds 1 for a request to that endpoint and 0 for others, so the test can tell when the tab has
  // asked again.
  phone.browser.on('request', request => asked += Number(request.url().includes('auth.center/get?')))
  await openMine(phone, 3)
  const form = phone.screen.locator('form')
  const says = (text: string) => expect(phone.toast).toContainText(text)
  await expect(form.getByLabel('您的姓名')).toHaveValue('周子航')

  await form.getByLabel('联系电话').fill('1380000')
  await form.getByLabel('验证码').fill('246810')
  await form.getByText('确认').click()
  await says('手机号码不正确')

  await form.getByLabel('联系电话').fill('13900000003')
  await form.getByLabel('公司职位').fill('模切主管 & 培训')
  // What was typed outlives the end of the sign-in. The tab, which asks again after half a second, doesn't notice it first.
  await expect.poll(() => asked).toBe(2)
  await phone.answered()
  server.platform.use(sessions).signOut(await phone.stored('AuthRequestToken'))
  await form.getByText('获取验证码').click()
  await phone.signInHere(3)
  // The first press ended in the sign-in and sent no code, so it is pressed once more; the number
  // typed before must still be there.
  await form.getByText('获取验证码').click()
  await says('验证码已发送')
  // Pressing during the countdown gives a hint and no second code.
  await form.getByText('秒重新获取').click()
  await says('倒计时结束后再发送')
  await form.getByText('确认').click()

  await expect(phone.screen).toContainText('自由职业·模切主管 & 培训')
  await expect(form).toBeHidden()
  await expect(phone.screen.getByText('立即开通')).toBeVisible()
})

test('while the store reviews this version, an iPhone offers nothing to buy', async ({ phone, server }) => {
  // Taken from the package itself, so the version under review equals the app's own whatever its
  // number.
  server.platform.options.reviewing = app.version
  await phone.signIn()
  await phone.open(MINE, 'ios')
  await expect(phone.screen).toContainText('会员有效期至')
  await expect(phone.screen).not.toContainText('充值中心')
  await phone.tap('免费简历')
  await phone.tap('会员有效期至')
  // Neither tap may lead away: the address is still that of the tab.
  expect(phone.address).toBe(MINE)
})
