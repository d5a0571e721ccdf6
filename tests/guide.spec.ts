/*
 * Follows the start of the app from consent and slides to the advertisement and the home tab. The
 * browser's clock is replaced in the tests of the advertisement, so the countdown moves only when
 * a test moves it. Failures are prepared before the app opens, and each of them has to end at home
 * with no other page above it. Consent is tried on both platforms, since Android asks for it
 * before the app itself is there.
 */
import type { Page } from '@playwright/test'
import type { Phone } from './app'
import { expect, test } from './app'

const splashPicture = '**/upload/banner-splash.webp'

/** The home tab alone is open, now and after whatever might come late. */
async function expectHome(phone: Phone) {
  await expect.poll(() => phone.address).toBe('/pages/index/index')
  await expect(phone.screen).toContainText('增值服务')
  // Moving the clock 20 seconds on fires timers that are still pending, so a late advertisement or
  // redirect would show up in the checks that follow.
  await phone.browser.clock.fastForward(20_000)
  await expect(phone.browser.locator('.page')).toHaveCount(1)
  expect(phone.address).toBe('/pages/index/index')
}

/** Starts the app as somebody who has used it before; time stands still until a test moves it. */
async function startAgain(phone: Phone) {
  await phone.browser.clock.install({ time: 0 })
  // The clock is installed first and then stopped at one second. Both happen before the app loads,
  // so its timers belong to the stopped clock from the beginning.
  await phone.browser.clock.pauseAt(1000)
  // Init scripts run before the page's own, so the app finds the flag at its first look and skips
  // consent and slides.
  await phone.browser.addInitScript(() => localStorage.setItem('launchFlag', 'true'))
  await phone.open('')
}

/** The countdown begins with the picture. */
async function seeSplash({ screen }: Phone) {
  await expect(screen.getByRole('timer')).toBeAttached()
  // The picture has to be loaded before a test moves the clock; otherwise the time would pass
  // before the countdown has begun.
  await expect(screen.locator('img').first()).toHaveJSProperty('complete', true)
}

test('the first start asks for consent, shows the slides and leads home', async ({ phone }) => {
  const { screen } = phone
  await phone.open('', 'ios')
  await screen.getByText('《隐私政策》', { exact: true }).click()
  await expect(screen).toContainText('目录')
  await phone.browser.goBack()

  await screen.getByRole('button', { name: '拒绝' }).click()
  // Refusing isn't remembered: after the reload the same question has to appear again.
  await phone.browser.reload()
  await screen.getByRole('button', { name: '拒绝' }).click()
  await screen.getByRole('button', { name: '同意并继续' }).click()

  for (const title of ['订单对接', '招聘求职', '企业服务']) {
    // The button must not show before the last slide. It is checked before each of the three taps,
    // and used after the third.
    await expect(screen.getByText('立即体验')).toBeHidden()
    await phone.tap(title)
  }
  await phone.tap('立即体验')
  await expect.poll(() => phone.address).toBe('/pages/index/index')

  await phone.open('')
  // The second start goes straight to the advertisement, which shows that consent and the slides
  // have been remembered.
  await seeSplash(phone)
})

test('without consent the app ends and asks again', async ({ phone }) => {
  await phone.open('', 'ios')
  await phone.screen.getByRole('button', { name: '拒绝' }).click()
  await phone.tap('退出应用')
  await expect(phone.browser).toHaveURL('about:blank')
  await phone.open('')
  await expect(phone.screen).toContainText('欢迎使用Korvane')
})

const failures: [what: string, prepare: (browser: Page) => Promise<unknown>][] = [
  ['no network', browser => browser.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }))],
  ['no answer', browser => browser.route('**/*getStartads*', route => route.abort())],
  ['a refusal', browser => browser.route('**/*getStartads*', route => route.fulfill({ json: { code: 201, msg: '' } }))],
  ['a missing picture', browser => browser.route(splashPicture, route => route.abort())],
]

// Makes one test for every entry, so a failure is reported under its own name. The preparation
// comes before the start, because routes and init scripts don't affect what has loaded already.
for (const [what, prepare] of failures) {
  test(`${what} leads home`, async ({ phone }) => {
    await prepare(phone.browser)
    await startAgain(phone)
    await expectHome(phone)
  })
}

test('a picture that never comes is not waited for', async ({ phone }) => {
  // The handler neither answers nor aborts, so the request stays open for good. This differs from
  // the missing picture above, which fails at once.
  await phone.browser.route(splashPicture, () => {})
  await startAgain(phone)
  await expect(phone.screen.getByRole('timer')).toBeAttached()
  await phone.browser.clock.fastForward(6000)
  await expectHome(phone)
})

test('the advertisement can be skipped, and ends by itself', async ({ phone }) => {
  await startAgain(phone)
  await seeSplash(phone)
  await expect(phone.screen.getByRole('button')).toBeHidden()
  await phone.browser.clock.fastForward(2500)
  // The button is hidden at first; with 2.5 seconds gone it reads 3. A non-breaking space stands
  // between the number and its unit.
  await phone.tap('跳过3\u00A0秒')
  await expectHome(phone)

  await phone.open('')
  await seeSplash(phone)
  await phone.browser.clock.fastForward(6000)
  await expectHome(phone)
})

test('a tap in the last second opens the advertisement over the home tab', async ({ phone }) => {
  await startAgain(phone)
  await seeSplash(phone)
  // The advertisement ends by itself within 6 seconds, so at 5.5 the tap falls just before the
  // end. The 5 seconds after it take the clock past that end, which must not close what the tap
  // has opened.
  await phone.browser.clock.fastForward(5500)
  await phone.screen.locator('img').first().click()
  await phone.browser.clock.fastForward(5000)
  await expect.poll(() => phone.address).toBe('/packageJichu/order/orderDetails?id=3')
  await phone.browser.goBack()
  await expectHome(phone)
})

test('an ended sign-in is asked for before home', async ({ phone }) => {
  await phone.browser.route('**/*getStartads*', route => route.fulfill({ status: 401 }))
  await startAgain(phone)
  await expect.poll(() => phone.address).toBe('/packageLogin/login/login')
  // Signing in isn't forced: going back from the login page leads home.
  await phone.browser.goBack()
  await expectHome(phone)
})

test('Android asks for consent before the app starts, once', async ({ phone, context }) => {
  const { browser, screen } = phone
  await phone.open('', 'android')
  // The policy opens in a page of its own here. The wait for it is registered before the click, so
  // that it can't be missed.
  const policy = context.waitForEvent('page')
  await browser.getByText('《隐私政策》', { exact: true }).click()
  await expect((await policy).locator('.page-top')).toContainText('目录')
  // No app screen exists yet: the question is shown before the app starts and is therefore looked
  // up in the browser page, not in the screen.
  await expect(screen).toHaveCount(0)

  await browser.getByRole('button', { name: '拒绝' }).click()
  await expect(browser.getByText('确认提示')).toBeVisible()
  await browser.getByRole('button', { name: '同意并继续' }).click()
  await expect(screen).toContainText('订单对接')
  await expect(browser.getByText('欢迎使用Korvane')).toHaveCount(0)

  await browser.reload()
  // After the reload the advertisement comes at once, so the consent given before has been kept.
  await expect(screen.getByRole('timer')).toBeAttached()
})
