/*
 * Plays the two-step order form on a phone driven through Playwright, while the test reads the
 * server's own order store to see what really arrived. Most tests take the same path: sign in,
 * fill in the first step, go on to the second, send, then look at the newest order, which stands
 * first in `orders.all`, and at the number of orders. In between they go back, reload, hold
 * answers back or open other screens, since a form must neither lose what was typed nor publish
 * twice. Whatever delays or blocks a request has to be set up before the tap that sends it.
 */
import type { Phone } from './app'
import { order } from '../server/features/order/order'
import { sessions } from '../server/sessions'
import { sharp } from '../server/sharp'
import { expect, test } from './app'

/**
 * Without a prefix this is the Chinese edition. The English address is made from it by cutting the
 * slash: `/en_` and `packageForm/order/orderForm1`.
 */
const form = '/packageForm/order/orderForm1'
/**
 * Each sign in it can break a text that travels in an address or in JSON: `&` and `=` split a
 * query, `#` ends it, `+` may turn into a space, `% ` is no valid escape, and quotes and the
 * backslash need escaping. If one step encodes once too often or too seldom, the comparison with
 * the stored order fails.
 */
const odd = 'A&B 100% #1 "双面" \'x\'=?+/\\'

/**
 * The name matches in both editions. It is a function because `screen` has to be taken from the
 * phone of the running test.
 */
const photos = ({ screen }: Phone) => screen.getByRole('img', { name: /图片|Image/ })

/** An order of the first user, with two pictures. */
function illustrated({ all }: ReturnType<typeof order>['orders']) {
  // The first match counts. Without a Chinese order of user 1, `mine` is undefined and
  // `Object.assign` throws.
  const [mine] = all.filter(({ uuid, edition }) => uuid === 1 && edition === 'zh')
  // Writes into the order that was found and returns that same object, so its other fields stay.
  // The pictures are borrowed from an order that has exactly two, and one must exist. The upload
  // test counts on that number.
  return Object.assign(mine, { photo_pic: all.find(({ photo_pic }) => photo_pic.length === 2)!.photo_pic })
}

/** Opens the second step, or `above` what is open. */
async function begin(phone: Phone, title: string, above = false) {
  // With `above` the caller has signed in as user 2 already and has a screen open, which stays
  // below the form in the history. Otherwise the form is the first screen.
  if (above) {
    await phone.visit(form)
  }
  else {
    await phone.signIn(2)
    await phone.open(form)
  }
  await phone.field('请选择采购类别').click()
  await phone.tap('胶带背胶')
  await phone.field('请输入采购标题').fill(title)
  await phone.tap('寻找样品')
  await phone.field('请输入采购数量').fill('5000套')
  // The content is written in an editor of its own. Its text box is then the only one on the
  // screen, so it can be found by its role alone, and saving leads back to the form.
  await phone.field('请选择采购要求').click()
  await phone.screen.getByRole('textbox').fill(title)
  await phone.button('保存').click()
  await phone.button('下一步').click()
  // The name comes from the account of user 2. Waiting for it makes sure that the second step is
  // there and filled before the caller goes on; typing earlier could be overwritten.
  await expect(phone.field('请输入联系姓名')).toHaveValue('林昱晴')
}

test('an order is published in two steps, once, just as it was written', async ({ phone, server }) => {
  const { orders } = server.platform.use(order)
  // The store isn't empty at the start, so tests compare with this number instead of a fixed one.
  const before = orders.all.length
  await phone.signIn(2)
  await phone.open(form)

  // Nothing is filled in yet: the form must stay and name the first thing it lacks, the category.
  await phone.button('下一步').click()
  await expect(phone.toast).toHaveText('请选择采购类别')
  await phone.field('请选择采购类别').click()
  await phone.tap('胶带背胶')
  await phone.field('请输入采购标题').fill(odd)
  await phone.tap('寻找样品')
  await phone.field('请输入采购数量').fill('5000套')
  await phone.field('请选择采购要求').click()
  // The line break has to survive the way from the editor to the form and on to the server, like
  // the odd signs before it.
  await phone.screen.getByRole('textbox').fill(`${odd}\n两行`)
  await phone.button('保存').click()
  await expect(phone.field('请选择采购要求')).toHaveValue(`${odd}\n两行`)
  await phone.addPictures(2)
  await expect(photos(phone)).toHaveCount(2)
  await phone.button('下一步').click()
  await expect(phone.field('请输入联系姓名')).toHaveValue('林昱晴')

  // The first step is found as it was, and what is changed there counts.
  await phone.button('返回').click()
  // Of two pictures one is left. The stored order must have exactly one, as `toMatchObject`
  // compares the length of arrays too.
  await phone.screen.getByLabel('删除').first().click()
  await phone.button('下一步').click()

  await phone.button('修改手机号').click()
  await phone.field('请输入手机号').fill('13900000009')
  // The new number takes effect only after a code has proved it. Then it stands in the form and
  // goes along with the order, which is checked at the end.
  await phone.typeCode()
  await phone.button('确定修改').click()
  await expect(phone.field('请输入联系电话')).toHaveValue('13900000009')
  // Two taps in a row must make one order: the store may grow from `before` to `before + 1`, not
  // to `before + 2`.
  await phone.button('立即提交').dblclick()
  // Going back doesn't leave a form open that could publish again.
  await expect(phone.toast).toHaveText('发布成功')
  await phone.browser.goBack()

  // Polled, because the address may still be changing when `goBack` returns.
  await expect.poll(() => phone.address).toBe('/packageManage/wx-news/wx-news?state=order')
  await phone.browser.goBack()
  await expect(phone.screen.getByText(odd)).toHaveCount(1)
  expect(orders.all).toHaveLength(before + 1)
  expect(orders.all[0]).toMatchObject({ edition: 'zh', title: odd, content: `${odd}\n两行`, xingshi: '寻找样品', lx_phone: '13900000009', photo_pic: [expect.stringContaining('/upload/')] })
})

test('an international order asks for what its category needs and is reached through the enterprise', async ({ phone, server }) => {
  await phone.signIn()
  // Gives `/en_packageForm/order/orderForm1`.
  await phone.open(`/en_${form.slice(1)}`)
  await phone.field('Please choose category').click()
  await phone.tap('Foam')
  // The quantity depends on the category: it is asked for with Foam and goes away again with
  // Others, so the order can be sent without it below.
  await expect(phone.field('Please enter procurement quantity')).toBeVisible()
  await phone.field('Please choose category').click()
  await phone.tap('Others')
  await expect(phone.field('Please enter procurement quantity')).toBeHidden()
  await phone.field('Please enter procurement name').fill(odd)
  await phone.field('Please enter procurement content').click()
  await phone.screen.getByRole('textbox').fill(odd)
  await phone.button('Save').click()
  await phone.button('Next').click()
  await expect(phone.field('Please enter full name')).toHaveValue('陈立衡')
  // The spaces and the country code must reach the store unchanged. Here the number is typed
  // straight into the form, with no code to prove it.
  await phone.field('Please enter phone number').fill('+86 138 0013 8000')
  await phone.button('Save').click()
  // A reload finds the order, not the form.
  await expect(phone.toast).toHaveText('Published')
  await phone.browser.reload()

  // The address is polled because the reload may be followed by another change of screen. No
  // picture was added, so the order is stored with an empty list and not with a missing one.
  await expect.poll(() => phone.address).toBe('/en_packageManage/order/gl-order')
  await expect(phone.screen.getByText(odd)).toHaveCount(1)
  expect(server.platform.use(order).orders.all[0]).toMatchObject({ edition: 'en', title: odd, content: odd, lx_phone: '+86 138 0013 8000', photo_pic: [] })
})

test('an order on its way is not published again by who goes back and on', async ({ phone, server }) => {
  const { orders } = server.platform.use(order)
  const before = orders.all.length
  await begin(phone, odd)
  // The number that the form has already can be proved too.
  await phone.button('修改手机号').click()
  await phone.field('请输入手机号').fill('13800000002')
  await phone.typeCode()
  // Enter in the code field does the same as the button that confirms the change.
  await phone.field('请输入手机验证码').press('Enter')
  await expect(phone.toast).toHaveText('手机号修改成功')

  // Only the answer is held back, not the request: the store has the new order before `answer()`
  // is called. In that gap the form can't know yet whether it was published.
  const answer = await phone.delay(/order\/set/)
  await phone.button('立即提交').click()
  await expect.poll(() => orders.all.length).toBe(before + 1)
  // In none of its steps it can be changed now.
  const change = async (place: string) => {
    await phone.field(place).focus()
    await phone.browser.keyboard.type('改')
  }
  await change('请输入联系姓名')
  await expect(phone.field('请输入联系姓名')).toHaveValue('林昱晴')
  await phone.browser.goBack()
  // Waits for the first step to be on the screen; otherwise the keys could still go to the step
  // that is being left.
  await phone.button('下一步').waitFor()
  await change('请输入采购标题')
  await expect(phone.field('请输入采购标题')).toHaveValue(odd)
  await phone.button('下一步').click()
  await expect(phone.field('请输入联系姓名')).toHaveValue('林昱晴')
  // After going back and on again the button must still show that it is busy, or a second tap
  // would send the order again. It is found by its place in the footer and not by its label.
  await expect(phone.screen.locator('footer').getByRole('button')).toHaveClass(/loading/)
  await answer()
  await expect.poll(() => phone.address).toContain('/packageManage/')
  expect(orders.all).toHaveLength(before + 1)
})

// `as const` keeps each pair a tuple, so `back` is 0 or 1 and not possibly a string. With 1 the
// user returns to the first step before leaving for the other screen.
for (const [from, back] of [['its last step', 0], ['the step before', 1]] as const) {
  test(`who has gone on from ${from} to something else while an order was on its way reads of it, and stays`, async ({ phone }) => {
    await phone.signIn(2)
    await phone.open('/packageManage/setup/index')
    // The history now holds the settings, the first step and the second step, in this order.
    await begin(phone, odd, true)
    const answer = await phone.delay(/order\/set/)
    await phone.button('立即提交').click()
    if (back)
      await phone.browser.goBack()
    await phone.visit('/packageManage/setup/yijian/yijianForm')
    await phone.field('请简要描述问题，帮助工作人员更快处理').fill('建议')
    await answer()
    await expect(phone.toast).toHaveText('发布成功')
    // That nothing happens can't be polled for: the check below would pass at once. The pause
    // gives a belated change of screen time to show.
    await phone.browser.waitForTimeout(2500)
    await expect(phone.field('请简要描述问题，帮助工作人员更快处理')).toHaveValue('建议')
    // The form, which lay below, could publish it again. A reload finds the same.
    await phone.browser.reload()
    // Going back twice from the suggestion meets the list of orders and then the settings. The
    // steps of the form are gone from between them, whether the user left from the first or the
    // second.
    for (const address of ['/packageManage/order/gl-order', '/packageManage/setup/index']) {
      await phone.browser.goBack()
      await expect.poll(() => phone.address).toBe(address)
    }
  })
}

/**
 * Takes the phone as an argument because the table below is built before any test has one.
 */
const suggestion = (phone: Phone) => phone.field('请简要描述问题，帮助工作人员更快处理')
/**
 * Each entry says where to start, what to begin there once the order is on its way, and how to
 * tell that it was left alone. One loses typed text if the screen changes, the other an open
 * question.
 */
const elsewhere = [
  { left: 'an earlier form', address: '/packageManage/setup/yijian/yijianForm', begin: (phone: Phone) => suggestion(phone).fill('建议'), stays: (phone: Phone) => expect(suggestion(phone)).toHaveValue('建议') },
  { left: 'a question', address: '/packageManage/setup/index', begin: (phone: Phone) => phone.tap('退出登陆'), stays: (phone: Phone) => expect(phone.browser.getByText('您确定要退出登录么？')).toBeVisible() },
]
// Renamed, as the plain name would hide the helper `begin` that the test needs as well.
for (const { left, address, begin: beginElsewhere, stays } of elsewhere) {
  test(`who has gone back to ${left} while an order was on its way stays there, and finds no step of it filled in by going forward`, async ({ phone }) => {
    await phone.signIn(2)
    await phone.open(address)
    await begin(phone, odd, true)
    const answer = await phone.delay(/order\/set/)
    await phone.button('立即提交').click()
    await phone.browser.goBack()
    // Waits for the first step before going back again, so that the two moves don't run into one
    // another. The positions are 2 for the second step, 1 for the first and 0 for the screen
    // below.
    await phone.button('下一步').waitFor()
    await phone.browser.goBack()
    await beginElsewhere(phone)
    await answer()
    await expect(phone.toast).toHaveText('发布成功')
    await phone.browser.waitForTimeout(2500)
    await stays(phone)
    await phone.browser.goForward()
    await expect(phone.field('请输入采购标题')).toHaveValue('')
    // The step after it has nothing to begin with.
    await phone.browser.goForward()
    // Going forward from 1 would reach 2, the second step. As that has no data of a first step,
    // the user must end up at 1 again, in front of an empty form.
    await expect.poll(() => phone.browser.evaluate(() => history.state.position)).toBe(1)
    await expect(phone.field('请输入采购标题')).toHaveValue('')
  })
}

test('a reload loses nothing that was typed, and what was sent before it is corrected', async ({ phone, server }) => {
  const { orders } = server.platform.use(order)
  const before = orders.all.length
  await phone.signIn(2)
  await phone.open('/packageManage/setup/index')
  await begin(phone, odd, true)
  // Replaces the name from the account, so that after the reload it can be told whether the typed
  // one was kept or the account's was filled in anew.
  await phone.field('请输入联系姓名').fill('联系人')
  await phone.browser.reload()
  await expect(phone.field('请输入联系姓名')).toHaveValue('联系人')
  await phone.field('请输入联系姓名').fill('新联系人')
  await phone.browser.goBack()
  await phone.button('下一步').waitFor()
  // Here the second step is reached through the browser's history, not the button, and must show
  // the latest name, not the one that was there at the reload.
  await phone.browser.goForward()
  await expect(phone.field('请输入联系姓名')).toHaveValue('新联系人')
  await phone.browser.goBack()
  await expect(phone.field('请输入采购标题')).toHaveValue(odd)

  await phone.browser.reload()
  await phone.button('下一步').click()
  await expect(phone.field('请输入联系姓名')).toHaveValue('新联系人')
  // The function that would let the answer through is dropped on purpose: the app never hears that
  // this order has arrived.
  await phone.delay(/order\/set/)
  await phone.button('立即提交').click()
  // The reload must wait for the store, or it could cut off the request itself and there would be
  // nothing to correct.
  await expect.poll(() => orders.all.length).toBe(before + 1)
  await phone.browser.reload()
  await phone.button('返回').click()
  await phone.field('请输入采购标题').fill(`${odd}改`)
  await phone.button('下一步').click()
  // The second sending has to change the order that the first one made. The count stays at `before
  // + 1` and the title gains its last character.
  await phone.button('立即提交').click()
  // Who goes back by now is led on, too.
  await expect(phone.toast).toHaveText(/成功/)
  await phone.browser.goBack()
  await expect.poll(() => phone.address).toMatch(/order/)
  expect(orders.all).toHaveLength(before + 1)
  expect(orders.all[0].title).toBe(`${odd}改`)
})

test('who corrects the first step and swipes forward takes the correction along, once it can be sent', async ({ phone, server }) => {
  // Locators look the field up anew at each use, so these two hold through all the changes of
  // screen and the reload.
  const title = phone.field('请输入采购标题')
  const name = phone.field('请输入联系姓名')
  await phone.signIn(2)
  await phone.open('/packageManage/setup/index')
  await begin(phone, odd, true)
  await name.fill('联系人')
  await phone.browser.goBack()
  // The second step was opened with a valid title. Going forward must check the first step as it
  // is now, so an empty title is refused and the user stays.
  await title.fill('')
  await phone.browser.goForward()
  await expect(phone.toast).toHaveText('请输入采购需求')
  await title.fill('改过的标题')
  await phone.browser.goBack()
  await expect(title).toBeHidden()
  // Browsers also go forward over several screens at once.
  await phone.browser.evaluate(() => history.go(2))
  await expect(name).toHaveValue('联系人')
  // The browser's history follows the screens.
  await phone.browser.waitForTimeout(500)
  await phone.browser.goBack()
  await title.fill('再改')
  await phone.browser.reload()
  await expect(title).toHaveValue('再改')
  await phone.browser.goForward()
  await expect(name).toHaveValue('联系人')
  await phone.button('立即提交').click()
  // Polled until the order has arrived; before that, the first in the store is an older one. The
  // title is from the last correction, the name from before all the moves.
  await expect.poll(() => server.platform.use(order).orders.all[0]).toMatchObject({ title: '再改', lx_xingming: '联系人' })
})

test('another user who goes back into an order finds none of it', async ({ phone, server }) => {
  await phone.signIn(2)
  await phone.open('/packageManage/setup/index')
  await begin(phone, odd, true)
  // Ends the sessions on the server only. The app learns of it when the next screen asks for
  // something, and then user 1 signs in on the same phone with the form of user 2 still in the
  // history.
  server.platform.use(sessions).signOutEverywhere(2)
  await phone.visit('/packageManage/order/gl-order')
  await phone.signInHere(1)
  await expect(phone.screen).toContainText('发布新订单')
  await phone.browser.goBack()
  await expect(phone.field('请输入采购标题')).toHaveValue('')
})

test('an edit stays an edit, also when the order cannot be loaded at first', async ({ phone, server }) => {
  const { orders } = server.platform.use(order)
  const before = orders.all.length
  const mine = illustrated(orders)
  // Taken before the edit, to compare with afterwards: what the user didn't touch must be sent
  // back unchanged.
  const { photo_pic, lx_phone, create_at } = mine
  await phone.signIn()
  await phone.browser.route(/order\/get\?/, route => route.abort())
  await phone.open(`${form}?id=${mine.id}`)
  await expect(phone.screen).toContainText('加载失败')
  // As long as the order isn't loaded the form is empty. If it could be sent, it would overwrite
  // the order with nothing or be taken for a new one.
  await expect(phone.button('下一步')).toBeDisabled()

  await phone.browser.unroute(/order\/get\?/)
  await phone.tap('重新加载')
  await phone.field('请输入采购标题').fill('改过的标题')
  // The second tap isn't meant for the button that comes up in the same place.
  await phone.tapFast(phone.button('下一步'))
  await phone.field('请输入联系姓名').fill('新联系人')
  await phone.button('立即提交').click()
  await expect.poll(() => phone.address).toBe('/packageManage/order/gl-order')
  // An edit that had lost its id on the way through both steps would show here as one order more.
  expect(orders.all).toHaveLength(before)
  expect(orders.get(mine.id)).toMatchObject({ title: '改过的标题', lx_xingming: '新联系人', photo_pic, lx_phone, create_at })
})

test('pictures on their way count towards the limit and hold the form', async ({ phone, server }) => {
  const mine = illustrated(server.platform.use(order).orders)
  // Set up before any picture is chosen. Until `upload()` is called, the chosen pictures are on
  // their way but not yet there.
  const upload = await phone.hold(/order\/upload/)
  await phone.signIn()
  await phone.open(`${form}?id=${mine.id}`)
  // Two pictures are there and nine are added, which makes eleven, one more than the form takes.
  // The button for adding must go while they are still being uploaded.
  await phone.addPictures(9)
  await expect(phone.screen.getByLabel('添加图片')).toBeHidden()
  const next = phone.screen.locator('footer').getByRole('button')
  await expect(next).toHaveClass(/loading/)
  upload()
  await expect(phone.toast).toHaveText('最多上传10张图片')
  await expect(photos(phone)).toHaveCount(10)
  await next.click()
  // The pictures go to the second step in the address, joined by commas within JSON. Until that
  // step is open there is no `formData=`; `{}` is parsed instead, the length check fails, and the
  // poll tries again.
  await expect.poll(() => JSON.parse(phone.address.split('formData=')[1] ?? '{}').photo_pic?.split(',')).toHaveLength(10)
})

test('what a camera takes lying on its side arrives upright, and smaller', async ({ phone, server }) => {
  // Orientation 6 means that the pixels lie on their side: stored as 4000 by 3000, the picture is
  // to be seen as 3000 by 4000.
  const buffer = await sharp({ create: { width: 4000, height: 3000, channels: 3, background: 'red' } }).withMetadata({ orientation: 6 }).jpeg().toBuffer()
  await phone.signIn()
  await phone.open(form)
  // Begins to wait before the picture is chosen, as a quick answer would otherwise be missed.
  const answer = phone.browser.waitForResponse(/order\/upload/)
  await phone.choosePhoto(() => phone.screen.getByLabel('添加图片').click(), buffer)
  const [path] = /\/upload\/image\/[\w-]+/.exec(await (await answer).text())!
  const picture = await phone.browser.request.get(server.origin + path)
  // `autoOrient` gives the size as it is seen, with a remaining orientation applied. The sides
  // keep their ratio of 3 to 4, while twelve million pixels have become just under eight.
  expect((await sharp(await picture.body()).metadata()).autoOrient).toEqual({ width: 2449, height: 3265 })
})

// The text serves as the end of the test's name and as the switch: the empty one means no reload.
for (const reloaded of ['', ', also after a reload']) {
  test(`a text goes back only to the form that has opened its editor${reloaded}`, async ({ phone }) => {
    await phone.signIn()
    await phone.open(form)
    await expect(phone.field('请输入采购标题')).toBeVisible()
    // The query makes it another address, so a second form opens above the first. Both have the
    // same fields, and only the upper one may receive the text.
    await phone.visit(`${form}?other`)
    await phone.field('请选择采购要求').click()
    await phone.screen.getByRole('textbox').fill('第二个')
    if (reloaded) {
      await phone.browser.reload()
      // The editor must have its text back before it is saved, or an empty one could be handed
      // over.
      await expect(phone.screen.getByRole('textbox')).toHaveValue('第二个')
    }
    await phone.button('保存').click()
    await expect(phone.field('请选择采购要求')).toHaveValue('第二个')
    await phone.browser.goBack()
    // Equal to `form` without the query, so this is the lower form, which must have stayed empty.
    await expect.poll(() => phone.address).toBe(form)
    await expect(phone.field('请选择采购要求')).toHaveValue('')
  })
}
