/*
 * Walks through what can be done with one order: commenting, liking, taking it for points,
 * recharging, sharing it and reading the rules. Most steps go through the phone's screen, while
 * the server's own records are used to set a starting state, such as a supplier's points, and to
 * check what was stored. Those records are live objects, so a value read after a step shows what
 * that step did. Routes replace, delay or drop single answers to show that the screen keeps to
 * what the server really holds.
 */
import type { Phone } from './app'
import { friends } from '../server/features/friends/friends'
import { order } from '../server/features/order/order'
import { people } from '../server/features/people/people'
import { expect, test } from './app'

const ORDER = '/packageJichu/order/orderDetails?id=1'

/**
 * Serves comments and replies alike, since the pattern fits the prompt of either. It returns once
 * the text is on the screen, so the next step can rely on it. The text must be one the page shows
 * just once, because a locator that matches two elements fails here.
 */
async function write(phone: Phone, text: string) {
  await phone.field(/文明评论|回复/).fill(text)
  await phone.button('完成').click()
  await expect(phone.screen.getByText(text)).toBeVisible()
}

/** With a finger, on the text's lower edge: when it lets go, that is a tap on whatever has come up under it. */
async function hold(phone: Phone, text: string) {
  // Hovering scrolls the text into view first; a box measured before that would give coordinates
  // that no longer hold.
  await phone.screen.getByText(text).hover()
  const { x, y, height } = (await phone.screen.getByText(text).boundingBox())!
  const finger = await phone.browser.context().newCDPSession(phone.browser)
  // The touch lands 4 pixels above the lower edge: a box at x 20, y 300 with height 24 is touched
  // at 25, 320. This goes through the DevTools protocol, so it needs Chromium.
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: x + 5, y: y + height - 4 }] })
  await phone.browser.waitForTimeout(900)
  // An empty list of points means that no finger is left on the glass.
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

test('a supplier asks, the buyer answers, and each can delete only what is theirs', async ({ phone, friend }) => {
  await phone.signIn(3)
  await friend.signIn(2)
  await phone.open(ORDER)
  await phone.button('评论').click()
  await write(phone, '可以先寄 2 片 & 报告吗？100%')

  await friend.open(ORDER)
  await friend.screen.getByRole('tab', { name: '评论' }).click()
  await friend.tap('回复')
  await write(friend, '可以，地址发我')

  const tab = phone.screen.getByRole('tab', { name: '评论' })
  await tab.click()
  // Answers count like comments. In the next test one comment brings the number to 20; here a
  // comment and its answer bring it to 21.
  await expect(tab).toHaveText('评论21')
  // The buyer's next answer is written while the order is out of sight, so coming back has to
  // bring it in.
  await phone.visit('/packageJichu/order/orderDesc')
  await friend.tap('回复')
  await write(friend, '两片够吗？')
  await phone.browser.goBack()
  await expect(phone.screen.getByText('两片够吗？')).toBeVisible()
  await phone.tap('可以，地址发我')
  await write(phone, '已发')
  await expect(phone.screen.getByText('周子航回复林昱晴：已发')).toBeVisible()

  await hold(phone, '可以，地址发我')
  // The long press on the buyer's answer must offer no deletion; the same gesture on the
  // supplier's own comment does so next.
  await expect(phone.browser.getByText('删除', { exact: true })).toBeHidden()
  await hold(phone, '可以先寄 2 片')
  await phone.browser.getByText('删除', { exact: true }).click()
  // Deleting a comment takes the answers below it along, including the buyer's.
  await expect(phone.screen.getByText('可以，地址发我')).toBeHidden()
})

test('a comment stays and counts, whichever older answer comes after it', async ({ phone }) => {
  await phone.signIn(3)
  // The list of comments is kept waiting until the new comment has been written. When it arrives
  // late, it must neither wipe that comment out nor make it appear twice.
  const answer = await phone.delay(/getComment/)
  await phone.open(ORDER)
  await phone.button('评论').click()
  await write(phone, '刚写的')
  await answer()
  await expect(phone.screen.getByRole('tab', { name: '评论 20' })).toBeVisible()
  await expect(phone.screen.getByText('刚写的')).toHaveCount(1)
})

test('likes and favourites are kept; a refused one stays as it was', async ({ phone }) => {
  await phone.signIn(3)
  await phone.open(ORDER)
  await phone.button('点赞').click()
  await phone.button('收藏').click()
  await expect(phone.button('收藏')).toHaveAttribute('aria-pressed', 'true')
  await expect(phone.button('点赞')).toBeEnabled()
  await phone.open(ORDER)
  await expect(phone.button('点赞')).toHaveAttribute('aria-pressed', 'true')

  // The refusal comes with HTTP status 200 and says no in its body, so the app has to look at code
  // and not just at the status.
  await phone.browser.route(/delLike/, route => route.fulfill({ json: { code: 400, msg: '稍后再试' } }))
  await phone.button('点赞').click()
  // Waiting for the message first matters: the button is pressed already, so the check below would
  // pass even before the refusal had arrived.
  await expect(phone.browser.getByText('稍后再试')).toBeVisible()
  await expect(phone.button('点赞')).toHaveAttribute('aria-pressed', 'true')
})

test('what was done to an order shows on its card, which is where it was', async ({ phone }) => {
  const card = phone.screen.getByRole('article').filter({ hasText: 'PE保护膜分切' })
  await phone.signIn(3)
  await phone.open('/pages/index/order')
  // The footer holds three numbers with other text or nothing in between. After the visit 1, 65, 4
  // must have become 2, 66, 5, without the list being opened anew.
  await expect(card.locator('footer')).toContainText(/^1\D*65\D*4/)
  await card.click()
  await phone.button('点赞').click()
  await phone.button('评论').click()
  // Its answer is lost on the way.
  await phone.browser.route(/addComment/, async (route) => {
    // The request does reach the server and the comment is stored; the abort then hides the answer
    // from the app. With times at 1, later requests pass untouched.
    await route.fetch()
    await route.abort()
  }, { times: 1 })
  await write(phone, '可以寄样吗？')
  await expect(phone.button('完成')).toBeHidden()
  await phone.browser.goBack()
  await expect(card.locator('footer')).toContainText(/^2\D*66\D*5/)
  // Going back must also restore the scroll position, not just the numbers.
  await expect(card).toBeInViewport()
})

test('ten points take an order once, with a phone proved by SMS', async ({ phone, server }) => {
  const supplier = server.platform.use(people).get(3)
  // This changes the server's own record, so the same object shows the new balance further down.
  supplier.jifen = 10
  await phone.signIn(3)
  await phone.open(ORDER)
  await phone.tap('我要接单')
  await expect(phone.screen.getByText('此次接单将要扣除10积分')).toBeVisible()
  await phone.tap('继续积分接单')

  await phone.tap('修改')
  await phone.field('请输入手机号').fill('1390000')
  await phone.tap('获取验证码')
  await expect(phone.toast).toHaveText('手机号码不正确')
  await phone.field('请输入手机号').fill('13900000009')
  await phone.typeCode()
  // The code was requested for the number ending in 9. Typing another number afterwards must make
  // it worthless, and going back to the first number makes it count again.
  await phone.field('请输入手机号').fill('13900000008')
  await phone.tap('确定修改')
  await expect(phone.toast).toContainText('请重新获取')
  await phone.field('请输入手机号').fill('13900000009')
  await phone.tap('确定修改')
  await expect(phone.screen.getByText('13900000009')).toBeVisible()

  await phone.field('1.产品优势').fill('两天出样 & 免费')
  // Two quick taps must send one quote. A second one would show up in the list below, as
  // toMatchObject also compares the length of an array.
  await phone.button('立即接单').dblclick()
  await expect(phone.screen.getByText('13800000002')).toBeVisible()
  await expect(phone.screen.getByRole('tab', { name: '接单 1' })).toBeVisible()
  expect(supplier.jifen).toBe(0)
  const sent = server.platform.use(order).quotes.of(supplier)
  expect(sent).toMatchObject([{ code: 1, phone: '13900000009', content: '两天出样 & 免费' }])

  // Who has taken it sees the contact again, without points, and isn't congratulated once more.
  await phone.open(ORDER)
  await phone.tap('我要接单')
  await expect(phone.screen.getByText('采购商联系方式', { exact: true })).toBeVisible()
  await expect(phone.screen.getByText('13800000002')).toBeVisible()
  expect(server.platform.use(order).quotes.of(supplier)).toHaveLength(1)
})

test('nine points lead to the recharge, and a payment leads on to the order', async ({ phone, server }) => {
  const supplier = server.platform.use(people).get(3)
  supplier.jifen = 9
  await phone.signIn(3)
  await phone.open(ORDER)
  await phone.tap('我要接单')
  await phone.tap('继续积分接单')
  await expect(phone.browser.getByText('您的积分不足，请先充值或升级会员')).toBeVisible()
  await expect.poll(() => phone.address).toBe('/packageManage/jifen/chongzhi')

  await phone.field('请输入充值金额').fill('99')
  // The first tap finds 99 too little and raises the field to 100. The second must not go on to
  // pay that corrected amount, which is why the payment heading has to stay hidden.
  await phone.button('立即充值').dblclick()
  await expect(phone.toast).toContainText('充值金额不能少于100')
  await expect(phone.field('请输入充值金额')).toHaveValue('100')
  await expect(phone.button('立即充值')).toBeVisible()
  await expect(phone.weChat.getByRole('heading')).toBeHidden()
  await phone.button('立即充值').click()
  await phone.weChat.getByText('银行拒绝').click()
  await expect(phone.toast).toContainText('支付失败！')
  // A refused payment leaves the 9 points alone; the paid 100 then adds 100 points, which makes
  // 109.
  expect(supplier.jifen).toBe(9)

  await phone.button('立即充值').click()
  await expect(phone.weChat.getByRole('heading')).toHaveText('¥100.00')
  await phone.weChat.getByText('立即支付').first().click()
  await expect(phone.toast).toContainText('支付成功！')
  expect(supplier.jifen).toBe(109)
  await expect(phone.field('请输入充值金额')).toHaveValue('300')

  // One step back has to reach the order itself, with the new balance already counting.
  await phone.browser.goBack()
  await phone.tap('我要接单')
  await phone.tap('继续积分接单')
  await expect(phone.button('立即接单')).toBeVisible()
})

test('an international order is taken without a price, under a typed phone', async ({ phone, server }) => {
  const { orders, quotes } = server.platform.use(order)
  // User 37 is the one who quotes, so an order of their own is left out.
  const [newest] = orders.all.filter(({ edition, uuid }) => edition === 'en' && uuid !== 37)
  await phone.signIn(37)
  await phone.open(`/en_packageJichu/order/orderDetails?id=${newest.id}`)
  await phone.tap('Submit a quotation')
  await phone.tap('Edit')
  await phone.field('Enter phone number').fill('+84 912 345')
  await phone.button('Submit').click()
  await phone.tap('Submit Now')
  await expect(phone.screen.getByText(newest.lx_phone)).toBeVisible()
  expect(quotes.all.find(({ code, uuid }) => code === newest.id && uuid === 37)).toMatchObject({ phone: '+84 912 345' })
  // The range covers the common Chinese characters. textContent includes hidden text too, so an
  // untranslated label is found even when it can't be seen.
  expect(await phone.screen.textContent()).not.toMatch(/[\u4E00-\u9FFF]/)

  // The contact stays with who has taken it; nobody else can take it any more.
  newest.status = 1
  await phone.open(`/en_packageJichu/order/orderDetails?id=${newest.id}`)
  await phone.tap('View contact')
  await expect(phone.screen.getByText(newest.lx_phone)).toBeVisible()
  // Without their quote, user 37 stands where anybody else does. filter makes a new array, so
  // removing quotes doesn't disturb the loop.
  quotes.all.filter(({ uuid }) => uuid === 37).forEach(quote => quotes.remove(quote))
  await phone.open(`/en_packageJichu/order/orderDetails?id=${newest.id}`)
  await phone.tap('Submit a quotation')
  await expect(phone.browser.getByText('This order has been completed')).toBeVisible()
  await phone.tap('View other orders')
  await expect.poll(() => phone.address).toBe('/en_pages/en_app?index=1')
})

test('the ranking numbers its buyers alone, page after page, and takes friend requests', async ({ phone, server }) => {
  await phone.signIn(3)
  await phone.open('/packageJichu/order/orderTalentList')
  await phone.tap('近一年')
  const buyers = phone.screen.getByRole('article')
  // Another period begins at the top again.
  await expect(async () => {
    await buyers.nth(9).scrollIntoViewIfNeeded()
    // Scrolling to the tenth buyer must bring an eleventh. If the list jumps back to the top while
    // the period changes, the whole attempt is repeated.
    await expect(buyers.nth(10)).toBeAttached({ timeout: 2000 })
  }).toPass()
  const places = await buyers.locator('> :first-child').allTextContents()
  // The numbers must run 1, 2, 3 and so on across the page border. The image that follows the
  // fifth buyer takes no number, so the sixth is still 6.
  expect(places.map(Number)).toEqual(places.map((_, index) => index + 1))
  await expect(buyers.nth(4).locator('+ img')).toBeVisible()

  await buyers.nth(5).getByRole('button', { name: '添加' }).click()
  await expect(buyers.nth(5)).toContainText('已申请')
  // The button sits on the buyer's card, and tapping it must not open anything else.
  expect(phone.address).toBe('/packageJichu/order/orderTalentList')
  await expect.poll(() => server.platform.use(friends).requests.all[0].uuid).toBe(3)
})

test('a poster whose code could not be had is drawn anew', async ({ phone }) => {
  const { browser, screen } = phone
  let away = true
  // Once the code can be had it comes a second late, so a poster shown without waiting for it
  // would be caught.
  await browser.route(/qrcodes/, route => away ? route.abort() : setTimeout(() => route.continue(), 1000))
  await phone.open(ORDER)
  const pictures: (string | null)[] = []
  for (const _ of ['without', 'with']) {
    await screen.getByLabel('分享').click()
    await screen.getByText('生成海报').click()
    await expect(screen.getByAltText('海报')).toBeVisible()
    pictures.push(await screen.getByAltText('海报').getAttribute('src'))
    await browser.goBack()
    // The old poster has to be gone, or the next round could read its picture again.
    await expect(screen.getByAltText('海报')).toBeHidden()
    away = false
  }
  // The src carries the picture itself, so the poster with the code drawn in is the longer string.
  expect(pictures[1]!.length).toBeGreaterThan(pictures[0]!.length)
})

test('the link of a shared order opens it', async ({ phone, context, server }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await phone.open(ORDER)
  await phone.screen.getByLabel('分享').click()
  await phone.tap('微信')
  await phone.browser.getByRole('button', { name: '发送' }).click()
  await expect(phone.toast).toContainText('链接已复制')
  const link = await phone.browser.evaluate(() => navigator.clipboard.readText())
  // If the link differed from the current address only after the #, the browser wouldn't load the
  // page again. The blank page in between forces a real start.
  await phone.browser.goto('about:blank')
  await phone.browser.goto(link)
  await expect(phone.screen).toContainText(server.platform.use(order).orders.get(1).title)
})

test('rules written elsewhere run nothing', async ({ phone }) => {
  // One piece of each kind: a style with an allowed and a disallowed property, an event handler, a
  // script link and a frame.
  const desc = '<p style="text-align:center;position:fixed">规则一</p><img src="x" onerror="document.title=\'hacked\'"><a href="javascript:alert(1)">二</a><iframe srcdoc="三"></iframe>'
  await phone.browser.route(/getOrderPersonGZ/, route => route.fulfill({ json: { code: 200, data: { desc } } }))
  await phone.open('/packageJichu/order/orderDesc')
  const rule = phone.screen.getByText('规则一')
  await expect(rule).toHaveAttribute('style', 'text-align: center;')
  // The parent's HTML is examined, because the other pieces are siblings of the paragraph.
  expect(await rule.locator('..').innerHTML()).not.toMatch(/onerror|javascript|iframe/)
})
