import type { BrowserContext, FileChooser, Locator, Page, Request } from '@playwright/test'
import type { Buffer } from 'node:buffer'
import process from 'node:process'
import { test as base, expect } from '@playwright/test'
import { serve } from '../server/start'
import { accountOf } from '../server/testing'

type Server = Awaited<ReturnType<typeof serve>>

const picture = 'public/static/image/avatar1.png'

/** A phone with the app: what is on top of its page stack, and how a user gets about. */
export class Phone {
  /** what the server has been asked and hasn't answered yet */
  private readonly asked = new Set<Request>()

  constructor(readonly browser: Page, private readonly origin: string) {
    browser.on('request', request => request.url().includes('/api/') && this.asked.add(request))
    browser.on('requestfinished', request => this.asked.delete(request))
    browser.on('requestfailed', request => this.asked.delete(request))
  }

  /** the screen on top */
  get screen(): Locator {
    return this.browser.locator('.page-top')
  }

  /** Opens a screen by its address, as a link would; `system` says what the app runs on. */
  async open(address: string, system = '') {
    // Of two phones only the one in front draws at full speed.
    await this.browser.bringToFront()
    await this.browser.goto('about:blank')
    await this.browser.goto(`${this.origin}/${system && `?system=${system}`}#${address}`)
  }

  /** Opens a screen over the others, as an address typed into the browser does. */
  visit(address: string) {
    return this.browser.evaluate(async (address) => {
      location.hash = address
      // The app marks what it has opened.
      while (!history.state)
        await new Promise(requestAnimationFrame)
    }, address)
  }

  tap(text: string | RegExp) {
    return this.screen.getByText(text).first().click()
  }

  /** Taps a button three times near its left end, as impatient people do. The app, busy with each tap, hears late of the next. */
  async tapFast(button: Locator) {
    const { x, y, height } = (await button.boundingBox())!
    await this.browser.evaluate(async (place) => {
      const begun = performance.now()
      for (const passed of [0, 230, 460]) {
        const target = document.elementFromPoint(place.clientX, place.clientY)!
        const finger = new PointerEvent('pointerdown', { bubbles: true, ...place })
        Object.defineProperty(finger, 'timeStamp', { value: begun + passed })
        target.dispatchEvent(finger)
        target.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true, detail: 1, ...place }))
        await new Promise(resolve => setTimeout(resolve, 450))
      }
    }, { clientX: x + 10, clientY: y + height / 2 })
  }

  button(name: string) {
    return this.screen.getByRole('button', { name, exact: true })
  }

  /** The first record with this text. */
  card(text: string | RegExp) {
    return this.screen.getByRole('article').filter({ hasText: text }).first()
  }

  field(placeholder: string | RegExp) {
    return this.screen.getByPlaceholder(placeholder)
  }

  /** Says yes to a question. */
  agree(text = '确认') {
    return this.browser.getByRole('dialog').getByText(text, { exact: true }).click()
  }

  /** What notifications wait behind once they no longer stand over the pages. */
  get notifications() {
    return this.browser.getByLabel(/^(?:通知|Notifications) \d/)
  }

  async tapNotification(text: string) {
    await this.browser.bringToFront()
    await this.notifications.click()
    await this.browser.getByRole('button', { name: text }).first().click()
  }

  /** Has a code sent by SMS, and types it once it is there. */
  async typeCode() {
    await this.tap('获取验证码')
    await expect(this.toast).toHaveText('验证码已发送')
    await this.field(/^请输入(?:手机|短信)验证码/).fill('246810')
  }

  /** Takes what the wheels of a sheet stand at, once they have come. */
  async takeWheels(confirm = '确定') {
    await expect(this.screen.getByRole('dialog').locator('.van-picker-column__item--selected').first()).toBeVisible()
    await this.button(confirm).click()
  }

  /** Chooses tomorrow for an interview, and the time that is asked for then. The calendar may still be on its way to today, its days unwritten. */
  async chooseDay() {
    const confirm = this.button('确定')
    await expect(async () => {
      if (await confirm.isHidden())
        await this.screen.locator('.van-calendar__day:not(.van-calendar__day--disabled)', { hasText: /\d/ }).nth(1).click()
      await expect(confirm).toBeVisible({ timeout: 2000 })
    }).toPass()
    await confirm.click()
  }

  /** Chooses pictures where a tap opens the phone's chooser. */
  async choosePictures(tap: () => Promise<void>, count = 1) {
    await this.choose(tap, Array.from<string>({ length: count }).fill(picture))
  }

  /** Chooses a picture that the flow has made. */
  choosePhoto(tap: () => Promise<void>, buffer: Buffer) {
    return this.choose(tap, { name: 'photo.jpg', mimeType: 'image/jpeg', buffer })
  }

  private async choose(tap: () => Promise<void>, files: Parameters<FileChooser['setFiles']>[0]) {
    const chooser = this.browser.waitForEvent('filechooser')
    await tap()
    await (await chooser).setFiles(files)
  }

  /** Adds pictures to those of a form. */
  addPictures(count = 1) {
    return this.choosePictures(() => this.screen.getByLabel(/^(?:添加图片|Add images)/).click(), count)
  }

  /** Fills the place for a single picture. The phone may ask where it comes from; a square one is cropped. */
  async setPicture(place: string, { asked = true, square = true } = {}) {
    const button = this.button(place)
    if (asked)
      await button.click()
    await this.choosePictures(() => asked ? this.browser.getByText('从相册中选择').click() : button.click())
    if (square)
      await this.browser.getByRole('button', { name: '完成' }).click()
    await expect(button.locator('img')).toBeVisible()
  }

  /** Draws a finger up or down: a mouse would leave the field that is being written in. */
  async swipe(from: number, to: number) {
    const finger = await this.browser.context().newCDPSession(this.browser)
    await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 200, y: from }] })
    for (const y of [(from + to) / 2, to])
      await finger.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: 200, y }] })
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  }

  /** What came meanwhile would take the row away that the finger is on. */
  async pullDown() {
    await this.answered()
    await this.swipe(300, 600)
  }

  /** Leaves the app for another. */
  putAway() {
    return this.browser.evaluate(() => {
      Object.defineProperty(document, 'hidden', { value: true, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    })
  }

  /** Comes back to the app after it has been put away. */
  comeBack() {
    return this.browser.evaluate(() => {
      Reflect.deleteProperty(document, 'hidden')
      document.dispatchEvent(new Event('visibilitychange'))
    })
  }

  /** What the app says in passing. */
  get toast() {
    return this.browser.locator('.van-toast')
  }

  /** What WeChat shows over the app: its cashier, or who signs in. */
  get weChat() {
    return this.browser.frameLocator('iframe[title="微信"]')
  }

  /** The address of the screen on top. */
  get address() {
    return decodeURIComponent(new URL(this.browser.url()).hash.slice(1))
  }

  /** What the app keeps under this name. */
  stored(name: 'AuthRequestToken' | 'phone.pushClientId'): Promise<string> {
    return this.browser.evaluate(name => JSON.parse(localStorage[name]), name)
  }

  /** The server takes the next request to this path, but its answer gets lost. */
  loseAnswer(path: RegExp) {
    return this.browser.route(({ pathname }) => path.test(pathname), async (route) => {
      await route.fetch()
      await route.abort()
    }, { times: 1 })
  }

  /** The server takes the next request, and then the network is away. Gives the function that brings it back. */
  async loseNetwork(endpoint: RegExp) {
    const away = /\/api\//
    await this.browser.route(endpoint, async (route) => {
      await route.fetch()
      await this.browser.route(away, route => route.abort())
      await route.abort()
    }, { times: 1 })
    return () => this.browser.unroute(away)
  }

  /** Waits until the server has answered all that it was asked: not every request shows that it is on its way. */
  answered() {
    return expect.poll(() => this.asked.size).toBe(0)
  }

  /** Holds requests to an endpoint back; gives the function that lets them go. */
  async hold(endpoint: RegExp) {
    let release!: () => void
    const released = new Promise<void>(resolve => release = resolve)
    await this.browser.route(endpoint, async (route) => {
      await released
      await route.continue()
    })
    return release
  }

  /** Holds an endpoint's answers back; gives the function that lets them come. */
  async delay(endpoint: RegExp) {
    let release!: () => void
    const released = new Promise<void>(resolve => release = resolve)
    await this.browser.route(endpoint, async (route) => {
      const response = await route.fetch()
      await released
      await route.fulfill({ response })
    })
    return async () => {
      const answered = this.browser.waitForResponse(endpoint)
      release()
      await answered
      await this.browser.waitForTimeout(300)
    }
  }

  /** Signs in on the sign-in screen. */
  async signInHere(user = 1, password = accountOf(user).password) {
    await this.field('请输入手机号').fill(accountOf(user).phone)
    await this.field('请输入密码').fill(password)
    await this.screen.getByRole('checkbox').click()
    await this.tap('立即登陆')
  }

  /** Signs in the seeded user with this number, without the screens. */
  async signIn(user = 1) {
    await this.browser.goto(`${this.origin}/static/image/logo.png`)
    await this.browser.evaluate(async (form) => {
      const reply = await fetch('/api/v3.login/inpass', { method: 'POST', body: new URLSearchParams(form) })
      const { data } = await reply.json()
      localStorage.setItem('AuthUserInfo', JSON.stringify(data))
      localStorage.setItem('AuthRequestToken', JSON.stringify(data.token.token))
      localStorage.setItem('phone.pushClientId', JSON.stringify(form.push_client_id))
    }, accountOf(user))
  }
}

interface Fixtures {
  server: Server
  phone: Phone
  /** a second person, whose address gives the app no more than a phone in the same network has without https */
  friend: Phone
}

async function lendPhone(context: BrowserContext, origin: string, use: (phone: Phone) => Promise<void>) {
  const phone = new Phone(await context.newPage(), origin)
  await use(phone)
  // What is still held back then would look for a server that has gone.
  await phone.browser.unrouteAll({ behavior: 'ignoreErrors' })
}

export const test = base.extend<Fixtures>({
  // eslint-disable-next-line no-empty-pattern
  server: async ({}, use) => {
    const server = await serve({ port: 0, socketPort: 0, dist: process.env.DIST ?? 'dist' })
    await use(server)
    await server.close()
  },
  phone: async ({ context, server }, use) => lendPhone(context, server.origin, use),
  friend: async ({ context, server }, use) => lendPhone(context, server.origin.replace('localhost', '0.0.0.0'), use),
})

export { expect }
