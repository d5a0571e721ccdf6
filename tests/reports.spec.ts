/*
 * Pays for reports, reads them and checks what the user learns when a step fails. Requests for PDF
 * files are recorded or answered by the test itself, which shows when a document is fetched and
 * what happens if it isn't there. All tests use account 3, whose points pay for single reports and
 * who reads whole reports only up to a limit.
 */
import { people } from '../server/features/people/people'
import { expect, test } from './app'

const loaded = /\.pdf$/

test('a report is paid for once, then read and found again', async ({ phone, server }) => {
  const documents: string[] = []
  // Listens from the start, so that a document fetched before payment would be noticed.
  phone.browser.on('request', request => loaded.test(request.url()) && documents.push(request.url()))
  const pages = phone.screen.locator('canvas')
  // An empty canvas is 300 wide.
  const drawn = () => expect.poll(() => pages.first().evaluate((page: HTMLCanvasElement) => page.width)).toBeGreaterThan(300)
  const reader = server.platform.use(people).get(3)
  const before = reader.jifen

  await phone.signIn(3)
  await phone.open('/packageJichu/baogao/baogaoIndex')
  await phone.field('请输入搜索关键词').fill('圆刀机')
  await phone.field('请输入搜索关键词').press('Enter')
  await expect(phone.screen.getByRole('article')).toHaveCount(1)
  await phone.screen.getByRole('article').click()

  const pay = phone.button('支付9积分阅读')
  await expect(pay).toBeVisible()
  expect(documents).toEqual([])
  // Two taps may cost 9 points only once, as the balance shows at the end.
  await pay.dblclick()
  await expect(phone.toast).toHaveText('已支付9积分')
  await expect(phone.screen).toContainText('1/')
  await drawn()
  await pages.first().dblclick()
  // A double tap on the page enlarges it; the width is polled because it takes a moment to grow.
  await expect.poll(async () => (await pages.first().boundingBox())!.width).toBeGreaterThan(900)
  expect(documents).not.toEqual([])
  expect(reader.jifen).toBe(before - 9)

  // An iPhone before iOS 16.4 hasn't got it.
  await phone.browser.addInitScript(() => Reflect.deleteProperty(window, 'OffscreenCanvas'))
  // The first attempt to read fails for want of the worker script and must end in an offer to load
  // again. Once the route is removed, that button has to succeed without a new page.
  await phone.browser.route(/pdf\.worker/, route => route.abort())
  // Opened anew, since an init script takes effect only in documents loaded after it was added.
  await phone.open('/packageManage/baogao/ck-baogao')
  await phone.screen.getByRole('article').click()
  await phone.button('重新加载').waitFor()
  await phone.browser.unroute(/pdf\.worker/)
  await phone.button('重新加载').click()
  await drawn()
})

test('a report that can\'t be had says why', async ({ phone }) => {
  await phone.signIn(3)
  await phone.open('/packageJichu/baogao/baogaoPDF2?id=1')
  const pay = phone.button('支付12积分阅读')
  // Refused a single time; the user must see the server's own words.
  await phone.browser.route(/setOrder/, route => route.fulfill({ json: { code: 400, msg: '今天不能支付' } }), { times: 1 })
  await pay.click()
  // The report is asked for again: it may have changed.
  await expect(phone.toast).toHaveText('今天不能支付')
  // Waits for that inquiry to finish, so that going offline hits the payment and not the inquiry.
  await phone.answered()
  await phone.browser.context().setOffline(true)
  await pay.click()
  await expect(phone.toast).toHaveText('网络不给力，请重试')
  await phone.browser.context().setOffline(false)

  // The payment will go through but the document won't be found.
  await phone.browser.route(loaded, route => route.fulfill({ status: 404 }))
  await expect(pay).toBeEnabled()
  await pay.click()
  await expect(phone.screen).toContainText('内容不存在或已删除')
})

test('a membership bought on the way opens the report', async ({ phone }) => {
  await phone.signIn(3)
  await phone.open('/packageJichu/baogao/baogaoPDF2?id=1')
  await phone.button('升级会员免费阅读').click()
  await phone.button('立即开通').last().click()
  await phone.weChat.getByText('立即支付').first().click()
  await expect(phone.toast).toHaveText('支付成功！')
  await phone.browser.goBack()
  // Back on the report, the button no longer names a price.
  await phone.button('确定阅读').click()
  await expect(phone.screen).toContainText('1/')
})

test('a whole report is read on from chapter to chapter, as far as the user may', async ({ phone }) => {
  await phone.signIn(3)
  await phone.open('/packageJichu/baogao/baogaoIndex')
  await phone.screen.getByRole('tab', { name: '整本报告' }).click()
  await phone.card('行业白皮书').click()
  await phone.button('产业链结构').click()
  await expect(phone.screen).toContainText('上游：原材料供应')

  await phone.button('下一篇').click()
  await expect(phone.screen).toContainText('中游：加工制造')
  await phone.button('下一篇').click()
  await expect(phone.screen).toContainText('下游：终端客户')
  await phone.button('下一篇').click()
  // The third chapter is the last this user may read. The refusal must not move the reader on,
  // which the reload confirms.
  await expect(phone.toast).toHaveText('开通会员后可阅读全部章节')
  await phone.browser.reload()
  await expect(phone.screen).toContainText('下游：终端客户')
  await phone.button('上一篇').click()
  await expect(phone.screen).toContainText('中游：加工制造')
  // One step back leaves for the table of contents although several chapters were read, so moving
  // between chapters adds nothing to the history.
  await phone.browser.goBack()
  await expect(phone.screen).toContainText('报告目录')
})
