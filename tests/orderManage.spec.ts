/*
 * Plays both sides of an order that collects quotes: the buyer who chooses, rejects and completes,
 * and the suppliers who hear of it. openOrder clears an order's quotes, quote then adds new ones
 * through the API, and the screen takes over from there. What another window or a lost answer
 * would cause is produced by writing to the server's records or by intercepting requests. Two of
 * the tests run once per edition, with the labels, folder and controller taken from zh or en.
 */
import type { Platform } from '../server/platform'
import { order } from '../server/features/order/order'
import { accountOf, signIn } from '../server/testing'
import { expect, test } from './app'

/**
 * The labels are matched against the screen, so a change of wording in the app has to be made here
 * as well. The entries of sent are read by position: 0 while a quote waits, 1 once it is chosen, 2
 * once it is rejected.
 */
const zh = {
  edition: 'zh',
  controller: 'auth.order',
  folder: '/packageManage/order',
  told: '您的订单有新报价',
  answered: '您的报价被选中',
  choose: '选择TA',
  reject: '拒绝TA',
  confirm: '确定',
  save: '确定',
  reason: '价格过高',
  remarks: '请填写备注内容',
  chosen: '被选中',
  rejected: '已拒绝',
  complete: '完成订单',
  finish: '确定完成',
  rejectOthers: '全部拒绝',
  agree: '确认',
  completed: '已完成',
  publish: '发布新订单',
  sent: ['进行中', '已中标', '被拒绝'],
}
/**
 * The type makes a checker ask for a key here as soon as zh has it, since the shared tests read
 * the same keys from both.
 */
const en: typeof zh = {
  edition: 'en',
  controller: 'auth.Enorder',
  folder: '/en_packageManage/order',
  told: 'New quotation',
  answered: 'Your quotation was chosen',
  choose: 'Choose TA',
  reject: 'Reject TA',
  confirm: 'Confirm',
  save: 'Save',
  reason: 'Prices are too high',
  remarks: 'Please enter the remarks content',
  chosen: 'Chooseed',
  rejected: 'Rejected',
  complete: 'Close',
  finish: 'Confirm',
  rejectOthers: 'Reject all',
  agree: 'confirm',
  completed: 'closed',
  publish: 'Publish a new order',
  sent: ['Ongoing', 'Checked', 'Rejected'],
}

/** An open order of the first user's that nobody has quoted for. */
function openOrder(platform: Platform, edition = 'zh') {
  const { orders, quotes } = platform.use(order)
  // The order's edition is read through rest, because destructuring it by name would hide the
  // parameter it is compared with. Here is_delete has to be 1, not 0.
  const own = orders.all.find(({ uuid, status, is_delete, ...rest }) => uuid === 1 && !status && is_delete === 1 && rest.edition === edition)!
  // With the old quotes gone, a test knows that what it finds for this order is what it has sent
  // itself.
  quotes.all.filter(({ code }) => code === own.id).forEach(quote => quotes.remove(quote))
  return own
}

/**
 * Sends a quote for the order code as the given user, without a window. The result is checked at
 * once, so a refused quote fails here and not later as a card that never appears.
 */
async function quote(platform: Platform, user: number, code: number, controller = 'auth.order') {
  const { api } = await signIn(platform, user)
  expect(await api(`${controller}/addOrder`, { code, content: '两天出样 & 免费', type: 'jifen' })).toMatchObject({ code: 200 })
}

for (const texts of [zh, en]) {
  test(`${texts.edition}: quotes are compared and answered, and their senders see it`, async ({ phone, friend, server }) => {
    const { id, title } = openOrder(server.platform, texts.edition)
    const quoteOf = (name: string) => phone.screen.getByRole('article').filter({ hasText: name })
    // The supplier's list can hold several cards with the same title; the first is taken.
    const sent = friend.screen.getByRole('article').filter({ hasText: title }).first()
    await phone.signIn()
    await phone.open(`${texts.folder}/gl-order`)
    await expect(phone.screen).toContainText(title)

    // The buyer is on the list of orders by now, so word of the quotes has to reach a window that
    // is already open.
    await quote(server.platform, 2, id, texts.controller)
    await quote(server.platform, 3, id, texts.controller)
    await phone.tapNotification(texts.told)
    await expect.poll(() => phone.address).toBe(`${texts.folder}/order-state?id=${id}`)

    await friend.signIn(2)
    await friend.open(`${texts.folder}/wd-jiedan`)
    await expect(sent).toContainText(texts.sent[0])
    await phone.browser.bringToFront()
    await quoteOf('林昱晴').getByText(texts.choose).click()
    await phone.button(texts.confirm).click()
    await expect(quoteOf('林昱晴')).toContainText(texts.chosen)
    await friend.tapNotification(texts.answered)
    await expect.poll(() => friend.address).toBe(`${texts.folder}/wd-jiedan`)
    // The supplier was on this very screen before tapping, so the card has to change from waiting
    // to chosen without being opened again.
    await expect(sent).toContainText(texts.sent[1])

    await phone.browser.bringToFront()
    await quoteOf('周子航').getByText(texts.reject).click()
    await phone.tap(texts.reason)
    await phone.field(texts.remarks).fill('最高 5% & 含税')
    await phone.button(texts.save).click()
    await expect(quoteOf('周子航')).toContainText(texts.rejected)
    await phone.button(texts.complete).click()
    await phone.agree(texts.agree)
    await expect(phone.button(texts.publish)).toBeVisible()
    await expect(phone.screen.getByText(texts.completed, { exact: true })).toBeVisible()

    // The friend's window changes from the chosen supplier to the rejected one, who must see the
    // reason and the remark joined by a space.
    await friend.signIn(3)
    await friend.open(`${texts.folder}/wd-jiedan`)
    await expect(sent).toContainText(texts.sent[2])
    await expect(sent).toContainText(`${texts.reason} 最高 5% & 含税`)
  })
}

test('an order is completed with the suppliers that are ticked, and all hear of it', async ({ phone, friend, server }) => {
  const { id } = openOrder(server.platform)
  await friend.signIn(2)
  await friend.open('/packageManage/order/wd-jiedan')
  await phone.signIn()
  await phone.open(`/packageManage/order/order-state?id=${id}`)
  const supplier = phone.screen.getByRole('checkbox').filter({ hasText: '周子航' })
  // Without quotes the order can just be closed; once two have come in, the same screen has to
  // offer completing it instead.
  await expect(phone.button('关闭订单')).toBeVisible()
  await quote(server.platform, 2, id)
  await quote(server.platform, 3, id)
  // Supplier 3 has no window, so the test listens to that account's push stream directly, and does
  // so before anything is decided.
  const { body } = await fetch(`${server.origin}/local/push?client_id=${accountOf(3).push_client_id}`)
  // Left unread, it might be collected.
  const heard = body!.getReader().read()

  // A broken server hasn't said that every quote is answered.
  await phone.browser.route(/getByOrderLstToUntreated/, route => route.fulfill({ status: 500, body: 'error' }), { times: 1 })
  await phone.tap('完成订单')
  await expect(phone.toast).toHaveText('接口返回错误500')
  await expect(phone.browser.getByRole('dialog')).toBeHidden()

  await phone.tap('完成订单')
  await supplier.click()
  // A tap near the top of the window, outside the sheet, closes it.
  await phone.browser.mouse.click(200, 60)
  await expect(supplier).toBeHidden()
  await phone.tap('完成订单')
  await phone.tap('确定完成')
  // The supplier was ticked before the sheet was closed. The tick must not survive that, so
  // confirming right after reopening finds nobody chosen.
  await expect(phone.toast).toHaveText('至少选择一个供应商')

  await supplier.click()
  await phone.browser.route(/resumes/, route => route.fulfill({ json: { code: 400, msg: '稍后再试' } }), { times: 1 })
  await phone.tap('确定完成')
  // After a refusal the sheet and its tick stay, which lets the next tap go through without
  // choosing again.
  await expect(phone.toast).toHaveText('稍后再试')
  await phone.button('确定完成').dblclick()
  await expect(phone.button('发布新订单')).toBeVisible()
  // Status 1 is chosen and 2 is rejected. The ticked supplier 3 gets 1, supplier 2 gets 2 without
  // being named, and the double tap must not alter that.
  expect(server.platform.use(order).quotes.all.filter(({ code }) => code === id).map(({ uuid, status }) => [uuid, status])).toEqual([[3, 1], [2, 2]])
  await expect(friend.browser.getByText('您的报价未被选中')).toBeVisible()
  expect(new TextDecoder().decode((await heard).value)).toContain('您的报价被选中')
})

for (const texts of [zh, en]) {
  test(`${texts.edition}: an order with a chosen supplier is completed without another, who isn't rejected before the buyer has agreed`, async ({ phone, server }) => {
    const { id } = openOrder(server.platform, texts.edition)
    await quote(server.platform, 2, id, texts.controller)
    await quote(server.platform, 3, id, texts.controller)
    await phone.signIn()
    await phone.open(`${texts.folder}/order-state?id=${id}`)
    await phone.card('林昱晴').getByText(texts.choose).click()
    await phone.button(texts.confirm).click()
    await expect(phone.card('林昱晴')).toContainText(texts.chosen)
    await phone.button(texts.complete).click()
    // Nobody is ticked here. That is enough because one supplier has been chosen before, but the
    // remaining one is rejected only after the dialog that follows.
    await phone.button(texts.finish).click()
    await phone.agree(texts.rejectOthers)
    await expect(phone.button(texts.publish)).toBeVisible()
    await expect(phone.card('林昱晴')).toContainText(texts.chosen)
    await expect(phone.card('周子航')).toContainText(texts.rejected)
  })
}

test('a late answer closes no other supplier\'s sheet, and what another window has decided is seen', async ({ phone, server }) => {
  const { id } = openOrder(server.platform)
  await quote(server.platform, 2, id)
  await quote(server.platform, 3, id)
  await phone.signIn()
  await phone.open(`/packageManage/order/order-state?id=${id}`)
  const quoteOf = (name: string) => phone.screen.getByRole('article').filter({ hasText: name })
  const answer = await phone.delay(/order\/resume/)
  await quoteOf('林昱晴').getByText('选择TA').click()
  await phone.button('确定').click()
  // The first supplier's sheet is closed while its answer is still on the way, so that the answer
  // arrives when the second supplier's sheet is open.
  await phone.browser.mouse.click(200, 60)
  await expect(phone.button('确定')).toBeHidden()
  await quoteOf('周子航').getByText('选择TA').click()
  await answer()
  // The late answer must mark the first supplier and leave the open sheet alone; the tap on its
  // button further down needs it to be still there.
  await expect(quoteOf('林昱晴')).toContainText('被选中')

  // Writing to the record stands for a decision made in another window. The screen still offers
  // the choice and learns better from the server's reply.
  server.platform.use(order).quotes.all.find(({ code, uuid }) => code === id && uuid === 3)!.status = 2
  await phone.button('确定').click()
  await expect(phone.toast).toHaveText('该报价已处理')
  await expect(quoteOf('周子航')).toContainText('已拒绝')

  // The order itself is now completed elsewhere, so the tap must lead to the finished state and
  // not to the list of suppliers.
  server.platform.use(order).orders.get(id).status = 1
  await phone.browser.mouse.click(200, 60)
  await phone.tap('完成订单')
  await expect(phone.button('发布新订单')).toBeVisible()
})

test('what a buyer decides counts also when the answer gets lost', async ({ phone, server }) => {
  const { id } = openOrder(server.platform)
  await quote(server.platform, 2, id)
  await quote(server.platform, 3, id)
  await phone.signIn()
  await phone.open(`/packageManage/order/order-state?id=${id}`)
  const chosen = phone.card('林昱晴')
  await chosen.getByText('选择TA').click()
  // The $ keeps this from matching resumes, the request that completes the order and gets its own
  // lost answer later.
  await phone.loseAnswer(/order\/resume$/)
  await phone.button('确定').click()
  await expect(phone.button('确定')).toBeHidden()
  await expect(chosen).toContainText('被选中')

  await phone.tap('完成订单')
  // The click needs exactly one match, so the supplier chosen above must no longer be among those
  // to tick.
  await phone.screen.getByRole('checkbox').click()
  await phone.loseAnswer(/order\/resumes$/)
  await phone.tap('确定完成')
  await expect(phone.button('发布新订单')).toBeVisible()
})

test('an order without quotes is closed for a reason', async ({ phone, server }) => {
  const { id } = openOrder(server.platform)
  await phone.signIn()
  // Only the first request for the quotes fails; the one made by the reload button gets its
  // answer.
  await phone.browser.route(/getByOrderLst/, route => route.abort(), { times: 1 })
  await phone.open(`/packageManage/order/order-state?id=${id}`)
  // As long as nobody knows whether there are quotes, none are passed over.
  await expect(phone.button('编辑')).toBeVisible()
  await expect(phone.button('关闭订单')).toBeHidden()

  await phone.tap('重新加载')
  await phone.tap('关闭订单')
  await phone.button('确定').click()
  // Closing needs a reason, and a confirmation without one must leave the sheet open for the
  // choice that follows.
  await expect(phone.toast).toHaveText('请选择原因')
  await phone.tap('没有合适的服务商')
  await phone.button('确定').click()
  await expect(phone.button('发布新订单')).toBeVisible()
  expect(server.platform.use(order).orders.get(id).status).toBe(1)
})

test('who has left the enterprise still corrects their orders and decides on the quotes; who never had one is asked to certify', async ({ phone, server }) => {
  const { id, title } = openOrder(server.platform)
  await quote(server.platform, 3, id)
  const { api } = await signIn(server.platform, 1)
  const [{ uuid }] = (await api('auth.company/companyUser')).data
  // The member's uuid goes in as adminid. The result is checked, as the rest would prove nothing
  // if the user were still in the enterprise.
  expect(await api('auth.company/quit', { adminid: uuid })).toMatchObject({ code: 200 })
  await phone.signIn()
  await phone.open('/packageManage/order/gl-order')
  await phone.card(title).click()
  await phone.tap('选择TA')
  await phone.button('确定').click()
  // The form is opened only after the server has the decision, so editing can't overtake it.
  await expect.poll(() => server.platform.use(order).quotes.all.find(({ code }) => code === id)?.status).toBe(1)
  await phone.button('编辑').click()
  await phone.field('请输入采购标题').fill('急用泡棉')
  await phone.button('下一步').click()
  await phone.button('立即提交').click()
  // The form ends on the list.
  await expect(phone.card('急用泡棉')).toBeVisible()

  await phone.signIn(3)
  await phone.open('/packageManage/order/gl-order')
  await expect(phone.screen).toContainText('发布订单需要先认证企业')
})

test('a day that goes on on the next page keeps its heading', async ({ phone }) => {
  await phone.signIn()
  await phone.open('/packageManage/order/sc-order')
  await expect(phone.screen.getByRole('article')).toHaveCount(10)
  await phone.screen.getByRole('article').last().scrollIntoViewIfNeeded()
  // The second page brings 4 more articles to the first 10. If the border falls within a day, a
  // repeated heading would make the Set smaller than the list.
  await expect(phone.screen.getByRole('article')).toHaveCount(14)
  const days = await phone.screen.getByRole('heading', { level: 2 }).allTextContents()
  expect(new Set(days).size).toBe(days.length)
})

test('who comes back from the sign-in screen is not sent there again, nor after a reload', async ({ phone }) => {
  await phone.open('/packageManage/order/gl-order')
  // The two ways of leaving are functions, so that each runs once the sign-in screen is there. A
  // reload would wipe what the page holds in memory, which is why the second way includes one.
  for (const leave of [() => phone.browser.goBack(), () => phone.browser.reload().then(() => phone.browser.goBack())]) {
    await expect.poll(() => phone.address).toBe('/packageLogin/login/login')
    await leave()
    await expect(phone.screen).toContainText('请先登录')
    // The return of the network may make the app ask again, and that must not send the visitor
    // back to sign in. The half second gives such a move time to happen.
    await phone.browser.evaluate(() => dispatchEvent(new Event('online')))
    await phone.browser.waitForTimeout(500)
    expect(phone.address).toBe('/packageManage/order/gl-order')
    // This puts the next round on the sign-in screen again; after the last round the line below
    // the loop checks the same.
    await phone.tap('去登录')
  }
  await expect.poll(() => phone.address).toBe('/packageLogin/login/login')
})
