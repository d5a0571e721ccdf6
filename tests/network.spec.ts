/*
 * Takes the connection or single script files away from a running app and checks what is left on
 * the screen. After a cut made with setOffline, the same window has to recover once the network is
 * back, keeping typed text and a picture on its way. A file answered with 404 leads to one page
 * load instead, after which the app shows a message or, if the file is there again, goes on.
 * Listeners are set up before the step that triggers them and awaited after it, so a quick event
 * isn't missed.
 */
import process from 'node:process'
import { expect, test } from './app'

// As on most phones: what couldn't be imported once can't be any more, as long as the window lives.
test.use({ launchOptions: { executablePath: process.env.CHROMIUM || undefined, args: ['--disable-features=ModuleMapDoNotCacheFailedFetch'] } })

test('a sheet that was lost opens later; what is typed below it stays', async ({ phone }) => {
  const { browser } = phone
  const choice = browser.getByText('从相册中选择')
  await phone.signIn()
  await phone.open('/packageForm/supply/supplyForm')
  await phone.field('请输入产品名称').fill('泡棉')
  await browser.context().setOffline(true)
  const lost = browser.waitForEvent('requestfailed', request => request.url().includes('ActionSheet'))
  await phone.button('上传封面').click()
  // The import must have failed before the network returns, or the sheet would simply load late
  // and prove nothing.
  await lost
  await browser.context().setOffline(false)
  await expect(async () => {
    // An attempt can time out just before the sheet comes up, so the next one taps only if it is
    // still hidden.
    if (await choice.isHidden())
      await phone.button('上传封面').click()
    await expect(choice).toBeVisible({ timeout: 2000 })
  }).toPass()
  await expect(phone.field('请输入产品名称')).toHaveValue('泡棉')
})

test('a part of a screen that was lost comes later, once what is being sent has arrived', async ({ phone }) => {
  const { browser, screen } = phone
  const talk = phone.button('按住说话')
  await phone.signIn()
  await phone.open('/packageJichu/friends/chat?rid=1')
  await phone.button('更多').click()
  await browser.context().setOffline(true)
  await phone.button('语音').click()
  const arrive = await phone.hold(/uploadImg/)
  await phone.choosePictures(() => phone.button('相册').click())
  const sent = browser.waitForRequest(/uploadImg/)
  await browser.context().setOffline(false)
  await sent
  // The upload is still held back here. An app that reloaded for the lost part as soon as it was
  // online would drop the picture within these three seconds.
  await browser.waitForTimeout(3000)
  arrive()
  await expect(async () => {
    if (await phone.button('语音').isHidden())
      await phone.button('更多').click({ timeout: 2000 })
    await phone.button('语音').click({ timeout: 2000 })
    await expect(talk).toBeVisible({ timeout: 2000 })
  }).toPass()
  await expect(screen.getByRole('log').getByLabel('图片')).toBeVisible()
  await expect(screen.getByLabel('发送失败，重新发送')).toBeHidden()
})

test('a screen that has gone says so, after one look for a newer build', async ({ phone }) => {
  const { browser } = phone
  let loads = 0
  browser.on('load', () => loads++)
  await phone.open('/packageManage/setup/index')
  await browser.route('**/assets/yijianForm*.js', route => route.fulfill({ status: 404 }))
  const before = loads
  await phone.tap('意见反馈')
  await expect.poll(() => loads).toBe(before + 1)
  await expect(phone.screen).toContainText('页面没有加载成功')
  await phone.button('重新加载').click()
  // Nothing signals that a load did not happen, so an unwanted one gets a second to show up. With
  // before at 1, the count must reach 2 and still be 2 at the end.
  await browser.waitForTimeout(1000)
  await expect(phone.screen).toContainText('页面没有加载成功')
  expect(loads).toBe(before + 1)
})

test('a sheet that has gone says so, after one look for a newer build', async ({ phone }) => {
  const { browser } = phone
  await phone.signIn()
  await phone.open('/packageForm/supply/supplyForm')
  await browser.route('**/assets/ActionSheet*.js', route => route.fulfill({ status: 404 }))
  const reloaded = browser.waitForEvent('load')
  await phone.button('上传封面').click()
  await reloaded
  for (let time = 0; time < 2; time++) {
    await phone.button('上传封面').click()
    await expect(phone.toast).toHaveText('暂时无法打开，请稍后再试')
    // The first message has to go before the next tap, or it would pass for the second one.
    await expect(phone.toast).toBeHidden()
  }
})

test('a cashier that has gone comes with a newer build, and then somebody can pay', async ({ phone }) => {
  const { browser } = phone
  await phone.signIn(3)
  await phone.open('/packageManage/jifen/chongzhi')
  await browser.route('**/assets/WeChatPage*.js', route => route.fulfill({ status: 404 }))
  const reloaded = browser.waitForEvent('load')
  await phone.button('立即充值').click()
  await reloaded
  // With the route lifted the file can be had again. The first tap was used up by the reload,
  // hence another.
  await browser.unroute('**/assets/WeChatPage*.js')
  await phone.button('立即充值').click()
  await phone.weChat.getByText('立即支付', { exact: true }).first().click()
  await expect(phone.toast).toHaveText('支付成功！')
})

test('pictures that were lost come by themselves', async ({ phone }) => {
  const { browser, screen } = phone
  await phone.open('/pages/index/mine')
  await expect(screen).toContainText('我的订单')
  await browser.context().setOffline(true)
  await screen.getByRole('navigation').getByText('首页').click()
  const badge = screen.getByAltText('会员')
  const width = () => badge.evaluate((picture: HTMLImageElement) => picture.naturalWidth)
  await expect(badge).toBeAttached()
  // naturalWidth is 0 as long as an image has no data, so this proves the picture was really lost
  // before the network returns.
  expect(await width()).toBe(0)
  const tiles = browser.waitForResponse(/tiles\/home/)
  await browser.context().setOffline(false)
  await expect.poll(width).toBeGreaterThan(0)
  expect((await tiles).ok()).toBe(true)
})
