import type { BrowserContext, Locator, Page } from '@playwright/test'
import process from 'node:process'
import { test as base, expect } from '@playwright/test'
import { serve } from '../server/start'
import { accountOf } from '../server/testing'

type Server = Awaited<ReturnType<typeof serve>>

/** A phone with the app: what is on top of its page stack, and how a user gets about. */
export class Phone {
  constructor(readonly browser: Page, private readonly origin: string) {}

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

  tap(text: string | RegExp) {
    return this.screen.getByText(text).first().click()
  }

  button(name: string) {
    return this.screen.getByRole('button', { name, exact: true })
  }

  field(placeholder: string | RegExp) {
    return this.screen.getByPlaceholder(placeholder)
  }

  /** Says yes to a question. */
  agree(text = '确认') {
    return this.browser.getByRole('dialog').getByText(text, { exact: true }).click()
  }

  /** Chooses a day for an interview, and the time that is asked for then. The calendar may still be on its way to today. */
  async chooseDay() {
    const confirm = this.button('确定')
    await expect(async () => {
      if (await confirm.isHidden())
        await this.screen.locator('.van-calendar__day:not(.van-calendar__day--disabled)').nth(1).click()
      await expect(confirm).toBeVisible({ timeout: 2000 })
    }).toPass()
    await confirm.click()
  }

  /** With a finger: a mouse would leave the field that is being written in. */
  async pullDown() {
    const finger = await this.browser.context().newCDPSession(this.browser)
    await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 200, y: 300 }] })
    for (const y of [350, 450, 600])
      await finger.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: 200, y }] })
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  }

  /** What the app says in passing. */
  get toast() {
    return this.browser.locator('.van-toast')
  }

  /** What WeChat shows when something is to be paid. */
  get cashier() {
    return this.browser.frameLocator('iframe[title="微信"]')
  }

  /** The address of the screen on top. */
  get address() {
    return decodeURIComponent(new URL(this.browser.url()).hash.slice(1))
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
  /** a second person, reached at the other address */
  friend: Phone
}

async function phoneOf(context: BrowserContext, origin: string) {
  return new Phone(await context.newPage(), origin)
}

export const test = base.extend<Fixtures>({
  // eslint-disable-next-line no-empty-pattern
  server: async ({}, use) => {
    const server = await serve({ port: 0, socketPort: 0, dist: process.env.DIST ?? 'dist' })
    await use(server)
    await server.close()
  },
  phone: async ({ context, server }, use) => use(await phoneOf(context, server.origin)),
  friend: async ({ context, server }, use) => use(await phoneOf(context, server.origin.replace('localhost', '127.0.0.1'))),
})

export { expect }
