/*
 * Checks that the app's stack of screens and the browser's history stay in step, whichever of them
 * moves first. `open` starts at an address, `visit` puts another on top, and going back is tried
 * through the arrow, the browser and the keyboard. The app numbers its screens in
 * `history.state.position`, from 0 for the lowest, which tells how deep the user is. Sheets,
 * forms, slow answers and reloads are added to these moves, as each could leave the screen and the
 * address apart. Addresses are mostly polled, because the history changes a moment after the call
 * that moves it.
 */
import { expect, test } from './app'

test('the page stack follows the browser, through a reload too', async ({ phone }) => {
  await phone.open('/pages/index/index')
  // A sheet covers the home screen when it opens and has to go before anything below can be
  // tapped.
  await phone.screen.getByLabel('关闭').click()
  await phone.tap('搜索姓名')
  await expect.poll(() => phone.address).toBe('/packageJichu/search/search')

  await phone.browser.goBack()
  await expect(phone.screen).toContainText('增值服务')
  await phone.browser.goForward()
  await expect.poll(() => phone.address).toBe('/packageJichu/search/search')

  await phone.browser.reload()
  // After the reload nothing of the app is left in memory, so the screen below has to be found
  // again from what the browser kept.
  await phone.screen.getByLabel('返回').click()
  await expect(phone.screen).toContainText('增值服务')
  expect(phone.address).toBe('/pages/index/index')
})

test('a tab closes what lies above it and keeps its state', async ({ phone }) => {
  await phone.open('/pages/index/index')
  await phone.screen.getByLabel('关闭').click()
  await phone.screen.getByRole('navigation').getByText('发布').click()
  await phone.screen.getByRole('navigation').getByText('首页').click()
  await expect(phone.screen).toContainText('增值服务')
  // If the home screen had been built anew, its sheet would be open again. That it isn't shows
  // that the screen was kept.
  await expect(phone.screen.getByLabel('关闭')).toBeHidden()
  // Position 0 means that the tab went down to the lowest entry and didn't put a second home
  // screen on top.
  expect(await phone.browser.evaluate(() => history.state.position)).toBe(0)
})

// The first address belongs to no screen and ends at the home screen. The second has to stay as it
// is, prefix included.
for (const [address, lands] of [
  ['/packageManage/setup/nowhere', '/pages/index/index'],
  ['/en_packageJichu/language/language', '/en_packageJichu/language/language'],
]) {
  test(`the address ${address} opens ${lands}`, async ({ phone }) => {
    await phone.open(address)
    await expect(phone.screen).toBeVisible()
    await expect.poll(() => phone.address).toBe(lands)
  })
}

test('with nothing below, back leads to the home of the edition', async ({ phone }) => {
  for (const [address, back, home] of [
    ['/packageJichu/search/search', '返回', '/pages/index/index'],
    ['/en_packageJichu/search/search', 'Back', '/en_pages/en_app'],
  ]) {
    // Opened afresh for each way of going back, since the first attempt already uses up the stack.
    // The browser's own back must lead home as well and not out of the app.
    for (const goBack of [() => phone.screen.getByLabel(back).click(), () => phone.browser.goBack()]) {
      await phone.open(address)
      await expect(phone.screen.getByLabel(back)).toBeVisible()
      await goBack()
      await expect.poll(() => phone.address).toBe(home)
    }
  }
})

test('an address typed into the browser opens on top', async ({ phone }) => {
  await phone.open('/packageJichu/search/search')
  await phone.visit('/packageManage/setup/index')
  await expect(phone.screen).toContainText('设置中心')
  await phone.screen.getByLabel('返回').click()
  await expect(phone.screen).toContainText('搜一搜')
})

test('an update leads back to the screen that it was offered on', async ({ phone }) => {
  await phone.open('/packageJichu/search/search')
  await phone.visit('/pages/update/update')
  // Listened for before the tap, as the page could have loaded again before the test began to
  // wait.
  const reloaded = phone.browser.waitForEvent('load')
  await phone.tap('立即更新')
  await reloaded
  await expect(phone.screen).toContainText('搜一搜')
})

test('back closes an open sheet first, then the page', async ({ phone }) => {
  await phone.signIn()
  await phone.open('/packageManage/setup/address')
  await phone.tap('长安镇')
  await phone.tap('所在城市')
  const confirm = phone.screen.getByText('确定', { exact: true })
  await expect(confirm).toBeVisible()

  await phone.browser.goBack()
  await expect(confirm).toBeHidden()
  // The address is still that of the form: the first step back was spent on the sheet, and only
  // the second leaves the page.
  await expect.poll(() => phone.address).toContain('add-address')
  await phone.browser.goBack()
  await expect.poll(() => phone.address).toBe('/packageManage/setup/address')
})

test('on the first page too, back closes a sheet before it leaves the app', async ({ phone }) => {
  const { browser, screen } = phone
  await phone.open('/pages/index/order')
  const cities = screen.getByRole('heading', { name: '城市筛选' })
  // Escape stands between two steps back on purpose. If closing by key left the sheet's entry in
  // the history, the next step back would be used up by it, or the last one below wouldn't reach
  // the blank page.
  for (const close of [() => browser.goBack(), () => browser.keyboard.press('Escape'), () => browser.goBack()]) {
    await phone.tap('城市')
    await expect(cities).toBeVisible()
    await close()
    await expect(cities).toBeHidden()
  }
  await browser.goBack()
  await expect(browser).toHaveURL('about:blank')
})

test('a form that was swiped away by mistake is found as it was, until it has been sent', async ({ phone }) => {
  const { browser } = phone
  const text = phone.field('请简要描述问题，帮助工作人员更快处理')
  // Waits until the form is gone before going forward, or the two moves could cancel out without
  // the form ever having been left.
  const swipeAwayAndBack = async () => {
    await browser.goBack()
    await expect(text).toBeHidden()
    await browser.goForward()
  }
  await phone.signIn()
  await phone.open('/packageManage/setup/yijian/wd-yijian')
  await phone.visit('/packageManage/setup/yijian/yijianForm')
  await phone.tap('企业相关')
  await text.fill('建议')
  await swipeAwayAndBack()
  await expect(text).toHaveValue('建议')
  await browser.reload()
  await expect(text).toHaveValue('建议')
  await swipeAwayAndBack()
  await expect(text).toHaveValue('建议')
  const answer = await phone.delay(/say\/set/)
  await phone.button('保存').click()
  // The suggestion is on its way but not confirmed, so the text must still be there in case the
  // sending fails.
  await swipeAwayAndBack()
  await expect(text).toHaveValue('建议')
  await answer()
  // Once the answer is in, the list stands there with the new entry, a single time. Going forward
  // then opens an empty form, since what was sent needs no keeping.
  await expect(phone.screen.getByText('建议')).toHaveCount(1)
  await browser.goForward()
  await expect(text).toHaveValue('')
})

test('quick taps are lost on what the first has opened', async ({ phone }) => {
  await phone.signIn()
  await phone.open('/pages/index/mine')
  // The name shows that the account has loaded; before that, the taps could meet a screen that is
  // still changing.
  await expect(phone.screen).toContainText('陈立衡')
  await phone.tapFast(phone.screen.getByText('我的订单').first())
  await expect(phone.screen).toContainText('发布新订单')
  // A later tap that reached the list would have opened something from it, and the address would
  // be another.
  expect(phone.address).toBe('/packageManage/order/gl-order')
})

test('quick taps on the arrow back are all meant', async ({ phone }) => {
  // Four screens on one another, each with the arrow in the same place. Here, unlike with other
  // buttons, a quick tap on the screen that has just appeared must count, down to the lowest.
  const addresses = ['/packageManage/setup/index', '/packageManage/setup/address', '/packageJichu/news/newsDetails?id=1', '/packageJichu/supply/supplyDetails?id=1']
  await phone.signIn()
  await phone.open(addresses[0])
  for (const address of addresses.slice(1))
    await phone.visit(address)
  await phone.tapFast(phone.button('返回'))
  await expect.poll(() => phone.address).toBe(addresses[0])
})

test('back also closes a sheet that has opened under another page', async ({ phone }) => {
  // The answer that brings the sheet is held until another page covers the home screen. The sheet
  // then opens out of sight, at a moment when the newest history entry isn't that of its own page.
  const answer = await phone.delay(/getHomeads/)
  await phone.open('/pages/index/index')
  await phone.tap('搜索姓名')
  await expect(phone.screen).toContainText('搜一搜')
  await answer()
  await phone.browser.goBack()
  const close = phone.screen.getByLabel('关闭')
  await expect(close).toBeVisible()
  // The first step back uncovered the sheet, this one closes it. The address must stay, although
  // the sheet opened when its page wasn't on top.
  await phone.browser.goBack()
  await expect(close).toBeHidden()
  expect(phone.address).toBe('/pages/index/index')
})

test('a notification closes what lies over the screen before it opens another', async ({ phone, server }) => {
  await phone.open('/packageLogin/login/avatar')
  // The phone's own id for notifications, by which the server addresses it.
  const clientId = await phone.stored('phone.pushClientId')
  await phone.screen.getByLabel('选择头像').click()
  const sheet = phone.browser.getByText('从相册中选择')
  await expect(sheet).toBeVisible()
  // `msgType` and `paramsId` decide where a tap leads: here to the details of an order, with
  // `id=1` in the address.
  server.platform.push(clientId, { title: '新订单', content: '', payload: { msgType: 'Order', paramsId: 1 } })
  await phone.tapNotification('新订单')
  await expect.poll(() => phone.address).toBe('/packageJichu/order/orderDetails?id=1')
  await expect(sheet).toBeHidden()
})

test('the list of notifications closes each time, also while the newest still stands over the pages', async ({ phone, server }) => {
  await phone.open('/pages/index/order')
  const clientId = await phone.stored('phone.pushClientId')
  // The newer message is the one that stands over the pages. The older is then to be seen only in
  // the list, so it tells whether the list is open.
  for (const title of ['新订单', '新报价'])
    server.platform.push(clientId, { title, content: '', payload: { msgType: 'Order' } })
  const older = phone.browser.getByRole('button', { name: '新订单' })
  // Twice, because a first closing that leaves something behind would show only when the list is
  // opened again.
  for (let i = 0; i < 2; i++) {
    await phone.notifications.click()
    await expect(older).toBeVisible()
    await phone.browser.keyboard.press('Escape')
    await expect(older).toBeHidden()
  }
})

test('a tap leads nowhere once its screen has been left', async ({ phone }) => {
  await phone.signIn()
  await phone.open('/pages/index/order')
  // A tap on an order waits for this answer before it opens the details. Meanwhile the user goes
  // to another list and comes back, so the tap belongs to a visit that is over.
  const answer = await phone.delay(/hasLogin/)
  await phone.screen.locator('article time').first().click()
  await phone.tap('采购达人榜')
  await expect.poll(() => phone.address).toBe('/packageJichu/order/orderTalentList')
  await phone.browser.goBack()
  await expect.poll(() => phone.address).toBe('/pages/index/order')
  // On a busy phone the next tap comes before anything that waits.
  await phone.browser.evaluate(() => {
    const { setTimeout } = window
    // Timers without a delay, or with 0, now take a second; others keep theirs. The original is
    // taken out first, or the new function would call itself without end.
    Object.assign(window, { setTimeout: (run: () => void, ms?: number) => setTimeout(run, ms || 1000) })
  })
  await answer()
  expect(phone.address).toBe('/pages/index/order')
  // The outdated tap is dropped, but it must not block the list: the next one has to work.
  await phone.screen.locator('article time').first().click()
  await expect.poll(() => phone.address).toContain('orderDetails')
})

test('a text that the browser has translated still changes', async ({ phone }) => {
  await phone.open('/pages/index/order')
  // As browsers do it: the app's own text is no longer there.
  await phone.button('筛选').evaluate((button) => {
    // Walks to the first text in the button that isn't empty. Empty text nodes are passed over, as
    // replacing one would change nothing that can be seen.
    const text = document.createTreeWalker(button, NodeFilter.SHOW_TEXT, ({ textContent }) => textContent ? NodeFilter.FILTER_ACCEPT : NodeFilter.FILTER_SKIP).nextNode() as Text
    // The new element goes in while the old text is still in its place; once removed, it has no
    // place to insert beside.
    text.before(Object.assign(document.createElement('font'), { textContent: 'Filters' }))
    text.remove()
  })
  await phone.button('Filters').click()
  await phone.screen.getByRole('radio', { name: '其他' }).click()
  await phone.button('确定').click()
  // The app has to show the new choice although the text node it wrote to is no longer in the
  // page. Otherwise the button would go on reading Filters.
  await expect(phone.button('其他')).toBeVisible()
})

test('a list is reached and opened with the keyboard', async ({ phone }) => {
  await phone.signIn()
  await phone.open('/packageManage/order/gl-order')
  const order = phone.screen.getByRole('article').first()
  await expect(order).toBeVisible()
  // Goes on until the first order has the focus. If the keyboard can't reach it, the loop ends
  // only with the test's time limit.
  while (!await order.evaluate(element => element === document.activeElement))
    await phone.browser.keyboard.press('Tab')
  await phone.browser.keyboard.press('Enter')
  await expect.poll(() => phone.address).toContain('/packageManage/order/order-state')
})

test('a sheet has a name and holds the focus until it gives it back', async ({ phone }) => {
  const { screen, browser } = phone
  await phone.open('/pages/index/order')
  await phone.button('筛选').focus()
  await browser.keyboard.press('Enter')

  const sheet = screen.getByRole('dialog', { name: '订单类别' })
  await expect(sheet).toBeFocused()
  const confirm = phone.button('确定')
  await confirm.focus()
  await browser.keyboard.press('Tab')
  // From the last button Tab leads round to the sheet itself and not to the board behind it. After
  // Escape the focus is back on the button that opened it, so that a keyboard user doesn't start
  // over at the top.
  await expect(sheet).toBeFocused()
  await browser.keyboard.press('Escape')
  await expect(phone.button('筛选')).toBeFocused()
})

test('a tab is reached from any depth, also after a reload and beyond what the browser remembers', async ({ phone }) => {
  const { browser } = phone
  // `history.state` can be null while an entry is new; the question mark turns that into
  // undefined, and the poll goes on.
  const position = () => browser.evaluate(() => history.state?.position)
  await phone.open('/pages/index/mine')
  await browser.evaluate(async () => {
    // Sixty screens are more than the fifty entries that Chromium keeps. The loop runs in the page
    // and waits for each position, since addresses set faster than the app follows would leave
    // gaps in the count.
    for (let depth = 1; depth <= 60; depth++) {
      location.hash = `/packageManage/setup/xieyi?depth=${depth}`
      while (history.state?.position !== depth)
        await new Promise(requestAnimationFrame)
    }
  })
  await browser.reload()
  await phone.screen.getByLabel('返回').click()
  await expect.poll(() => phone.address).toContain('depth=59')

  await phone.visit('/pages/index/order')
  // The browser no longer has the entry the stack began with, yet the tab must count as the
  // lowest. The next screen then gets 1, not 61, and back from it leads to the tab.
  await expect.poll(position).toBe(0)
  await phone.visit('/packageManage/setup/yinsi')
  await expect.poll(position).toBe(1)
  await phone.screen.getByLabel('返回').click()
  await expect.poll(() => phone.address).toBe('/pages/index/order')
})

test('what could not be loaded comes by itself once the network is back', async ({ phone }) => {
  // Only the first request for the categories fails, with a page of HTML in place of data. The
  // orders must appear all the same, and a later request is let through.
  await phone.browser.route(/order\/getCategory/, route => route.fulfill({ status: 502, body: '<html>' }), { times: 1 })
  await phone.open('/pages/index/order')
  await expect(phone.screen).toContainText('高回弹泡棉')
  await phone.browser.context().setOffline(true)
  await phone.tap('进行中')
  await expect(phone.button('重新加载')).toBeVisible()
  await phone.browser.context().setOffline(false)
  // Nobody taps the button: the return of the network alone has to load the orders. The categories
  // that failed at first must be there by then too, as the radios in the sheet show.
  await expect(phone.button('重新加载')).toBeHidden()
  await expect(phone.screen).toContainText('高回弹泡棉')
  await phone.tap('筛选')
  await expect(phone.screen.getByRole('radio').first()).toBeVisible()
})

test('a screen that could not be loaded doesn\'t hold the button that led there', async ({ phone }) => {
  // Blocks the script of the next screen, whatever stands between its name and the ending. The
  // address can be opened, but there is nothing to show for it.
  await phone.browser.route('**/assets/verify*.js', route => route.abort())
  await phone.open('/packageLogin/login/register')
  await phone.field('请输入手机号').fill('13800000001')
  await phone.screen.getByRole('checkbox').click()
  await phone.button('下一步').click()
  await expect(phone.screen).toContainText('页面没有加载成功')
  await phone.browser.goBack()
  // The button waited for a screen that never came. It must be back under its label, ready for
  // another attempt.
  await expect(phone.button('下一步')).toBeVisible()
})

test('the way back is as long as the way there, also past what a browser remembers', async ({ phone }) => {
  await phone.open('/pages/index/index')
  await expect(phone.screen).toContainText('首页')
  // Numbered 0 to 54, so each screen has its own address and a skipped or repeated one is noticed.
  // With the home screen that makes 56, more than Chromium's fifty entries.
  const numbers = Array.from({ length: 55 }, (_, i) => `/packageJichu/order/orderDesc?n=${i}`)
  for (const address of numbers)
    await phone.visit(address)
  await phone.browser.reload()
  // Begins with `n=54`, which the reload has left on top, and ends with `n=0`. Each address is
  // checked before the next step back, so the home screen has to come after exactly 55 steps.
  for (const address of numbers.reverse()) {
    // Asks every 20 milliseconds, as the usual growing pauses would add up over so many screens.
    await expect.poll(() => phone.address, { intervals: [20] }).toBe(address)
    await phone.browser.evaluate(() => history.back())
  }
  await expect.poll(() => phone.address).toBe('/pages/index/index')
})
