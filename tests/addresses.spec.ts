/*
 * Takes the address book through adding, editing and deleting in two languages, then checks where
 * a user ends up who leaves the form around the time of the server's answer. The last tests use a
 * new address in another form and open addresses that don't exist. Requests are changed, delayed
 * or held on their way, since taps alone can't bring about these replies and timings.
 */
import { expect, test } from './app'

// Both languages take the same steps; only the paths, the texts and the place chosen on the wheels
// differ.
for (const texts of [
  {
    list: '/packageManage/setup/address',
    add: '添加地址',
    save: '保存',
    noPlace: '请选择您所在城市',
    noStreet: '请输入详细地址',
    city: '请选择所在城市',
    street: '请填写您的详情地址，办公大楼/楼层/门牌号',
    turnTo: '深圳市',
    confirm: '确定',
    place: '深圳市罗湖区',
    manage: '管理',
    remove: '删除',
    agree: '确认',
    empty: '暂无收货地址',
  },
  {
    list: '/en_packageManage/setup/address',
    add: 'add address',
    save: 'save',
    noPlace: 'Please choose address',
    noStreet: 'Please fill in your detailed address',
    city: 'Please choose address',
    street: 'Please fill in your detailed address',
    turnTo: 'Hoan Kiem',
    confirm: 'Confirm',
    place: 'Hoan Kiem - Phuc Tan',
    manage: 'manage',
    remove: 'delete',
    agree: 'confirm',
    empty: 'Empty',
  },
]) {
  test(`${texts.list}: an address is added, edited and deleted`, async ({ phone }) => {
    const saved = phone.screen.getByRole('article')

    // This user has to start without addresses, as the empty list is checked first.
    await phone.signIn(3)
    await phone.open(texts.list)
    await expect(phone.screen).toContainText(texts.empty)
    await phone.button(texts.add).click()

    await phone.button(texts.save).click()
    await expect(phone.toast).toHaveText(texts.noPlace)
    await phone.field(texts.city).first().click()
    await phone.tap(texts.turnTo)
    await phone.button(texts.confirm).click()
    await phone.button(texts.save).click()
    await expect(phone.toast).toHaveText(texts.noStreet)
    // Spaces, `&`, `%` and `#` have a meaning in addresses and form bodies, so this text only
    // survives if it is encoded properly.
    await phone.field(texts.street).last().fill('A&B 5% #2')
    await phone.button(texts.save).click()
    await expect(saved).toHaveText([`${texts.place}A&B 5% #2`])

    // A platform writes down what comes back, also that something is empty.
    await phone.browser.route(/ddress\/get\?/, async (route) => {
      const response = await route.fetch()
      const reply = await response.json()
      // One field with a value and one that is null, neither of which the form shows.
      Object.assign(reply.data, { sort: 3, delete_time: null })
      await route.fulfill({ response, json: reply })
    })
    await saved.getByRole('button').click()
    await expect(phone.field(texts.street).last()).toHaveValue('A&B 5% #2')
    await phone.field(texts.street).last().fill('C 7')
    // The wait begins before the tap, or the request could be gone already. The pattern leaves out
    // the first letter because its case may differ between the languages.
    const sent = phone.browser.waitForRequest(/ddress\/set/)
    await phone.button(texts.save).click()
    // The lookahead rejects a body with `delete_time` anywhere in it, while `sort=3` has to be
    // sent back: an empty field is left out, a filled one is kept.
    expect((await sent).postData()).toMatch(/^(?!.*delete_time).*sort=3/)
    await expect(saved).toHaveText([`${texts.place}C 7`])

    await phone.button(texts.manage).click()
    await phone.button(texts.remove).click()
    const agree = phone.browser.getByRole('dialog').getByText(texts.agree)
    await expect(agree).toBeVisible()
    // A tap beside the dialog only closes it. The address must still be there for the second try.
    await phone.browser.mouse.click(20, 20)
    await expect(agree).toBeHidden()
    await phone.button(texts.remove).click()
    await agree.click()
    await expect(phone.screen).toContainText(texts.empty)
  })
}

test('an address is in the list below, whenever its form has been left', async ({ phone }) => {
  const saved = phone.screen.getByRole('article')
  // Returns right after the tap on save, without waiting for the answer, so each case below
  // decides what happens in between.
  async function save() {
    await phone.button('添加地址').click()
    await phone.field('请选择所在城市').click()
    await phone.button('确定').click()
    await phone.field('请填写您的详情地址，办公大楼/楼层/门牌号').fill('A 5')
    await phone.button('保存').click()
  }
  await phone.signIn(3)
  await phone.open('/packageManage/setup/address')

  await save()
  await expect(phone.toast).toBeVisible()
  // Left by hand once success is reported: the list must be on top, with the new address in it.
  await phone.browser.goBack()
  await expect(saved).toHaveCount(1)

  // The server saves at once, but the phone hears of it only when `answer` is called, after the
  // form has been left.
  const answer = await phone.delay(/address\/set/i)
  await save()
  await phone.browser.goBack()
  await answer()
  await expect(saved).toHaveCount(2)

  // Who has looked at something else and is on the form again is led on, too.
  const late = await phone.delay(/address\/set/i)
  await save()
  await phone.visit('/packageManage/setup/xieyi')
  await phone.browser.goBack()
  await expect(phone.field('请选择所在城市')).toBeVisible()
  // The form has been covered and uncovered while it waited; its answer must still lead to the
  // list.
  await late()
  await expect(saved).toHaveCount(3)

  // Here the request itself is held, so the list first loads without the fourth address and has to
  // take it in later. Playwright asks the route added last first, so the earlier delays no longer
  // apply.
  const send = await phone.hold(/address\/set/i)
  await save()
  await phone.browser.goBack()
  await expect(saved).toHaveCount(3)
  send()
  await expect(saved).toHaveCount(4)
})

test('an address added from a form is taken for it', async ({ phone }) => {
  await phone.signIn(3)
  await phone.open('/packageForm/enterpriseTransfer/transfer1')
  await phone.field('请选择厂房地址').click()
  await expect(phone.screen).toContainText('暂无地址信息')
  await phone.button('添加地址').click()
  await phone.field('请选择所在城市').click()
  await phone.button('确定').click()
  await phone.field('请填写您的详情地址，办公大楼/楼层/门牌号').fill('A 5')
  await phone.button('保存').click()
  await expect(phone.toast).toBeVisible()
  await phone.browser.goBack()
  // The address is filled in without being tapped in the list. Only the end is compared, as the
  // region stands before it.
  await expect(phone.field('请选择厂房地址')).toHaveValue(/A 5$/)
})

test('an address that cannot be loaded is not saved as a new one, however the server says so', async ({ phone }) => {
  await phone.signIn()
  // 997 and 998 get a reply with code 200 but null or an empty list as data; for 999, undefined
  // means that the server itself answers. The code alone therefore can't tell the form that an
  // address was found.
  const ways = { 997: null, 998: [], 999: undefined }
  for (const [id, data] of Object.entries(ways)) {
    if (data !== undefined)
      await phone.browser.route(`**/*ddress/get?id=${id}`, route => route.fulfill({ json: { code: 200, msg: '', data } }))
    await phone.open(`/packageManage/setup/add-address?id=${id}`)
    await expect(phone.toast).toHaveText('内容不存在或已删除')
    await expect(phone.screen).toContainText('内容不存在或已删除返回')
    // Without this button the empty form can't be sent, which would add a new address instead of
    // changing one.
    await expect(phone.button('保存')).toHaveCount(0)
  }
})
