/*
 * Opens foreign pages in the app's frame and checks what they receive, how the user gets back, and
 * what they are kept from. All sites are answered by the tests themselves, so no network is
 * needed.
 */
import { expect, test } from './app'

test('an advertiser\'s site opens whole and doesn\'t get in the way back', async ({ phone }) => {
  const { browser, screen } = phone
  // The address has a query of its own, and `&hall=3` would be lost if it were passed on
  // unencoded. The replaced site writes the address it was asked for into its link, which shows
  // what arrived.
  const ad = { local_url: '/static/image/logo.png', static_url: 'https://site.example/expo?from=app&hall=3' }
  await browser.route('**/*getHomeads*', route => route.fulfill({ json: { code: 200, msg: '', data: [ad] } }))
  await browser.route('https://site.example/**', route => route.fulfill({
    contentType: 'text/html',
    body: `<a href="/booths">${route.request().url()}</a>`,
  }))

  await phone.open('/pages/index/index')
  await phone.tap('去看看')
  const link = browser.frameLocator('iframe').getByRole('link')
  await expect(link).toHaveText(ad.static_url)
  await expect(screen.getByText('拨打电话')).toBeHidden()
  await expect(screen).toContainText('网页由 site.example 提供')
  await link.click()
  await expect(link).toHaveText('https://site.example/booths')

  // The link added a step within the frame. After going back and closing, one `goBack` from the
  // job list must reach the home tab, not the advertisement.
  await screen.getByLabel('返回').click()
  await screen.getByLabel('关闭').click()
  await phone.tap('找工作')
  await expect.poll(() => phone.address).toBe('/packageJichu/recruitment/recruitmentList')
  await browser.goBack()
  await expect.poll(() => phone.address).toBe('/pages/index/index')
})

test('only web addresses open', async ({ phone }) => {
  await phone.open(`/packageJichu/webView/webView?url=${encodeURIComponent('javascript:parent.document.title="hacked"')}&phone=1`)
  await expect(phone.screen).toContainText('无法打开这个网址')
  await expect(phone.screen.locator('iframe')).toHaveCount(0)
})

test('a page at the app\'s own address can\'t read who is signed in', async ({ phone }) => {
  const { browser } = phone
  await phone.signIn()
  // Being of the same origin, this page could normally read the app's `localStorage`. The frame
  // must deny that: the access throws, and `read` stays "nothing".
  const url = new URL('/static/page.html', browser.url()).href
  await browser.route(url, route => route.fulfill({
    contentType: 'text/html',
    body: '<script>let read = "nothing"; try { read = localStorage.AuthRequestToken } catch {} document.write(read)</script>',
  }))
  await phone.open(`/packageJichu/webView/webView?url=${encodeURIComponent(url)}`)
  await expect(browser.frameLocator('iframe').getByText('nothing')).toBeVisible()
})
