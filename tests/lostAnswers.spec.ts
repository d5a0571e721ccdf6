/*
 * Checks that something added during a loss of network ends up on the server once, and that its
 * sender hears of it afterwards. The table describes what differs between the kinds of additions,
 * and the loop at the end makes one test of each entry. The network is cut after the list has
 * opened and before `add` runs, and restored once the phone is back at the list.
 */
import type { Phone } from './app'
import { expect, test } from './app'

/**
 * Each key becomes part of a test's title. `endpoint` picks the request whose answer is lost,
 * `said` is the toast expected later, and `shown` the text that must then stand in `list` once.
 */
const additions = {
  'an order': {
    list: '/packageManage/order/gl-order',
    endpoint: /order\/set/,
    said: '发布成功',
    shown: '三层泡棉',
    // Must end on the list it started from, as the test compares the address. The form has two
    // screens, hence two steps back.
    async add(phone: Phone) {
      await phone.visit('/packageForm/order/orderForm1')
      await phone.field('请选择采购类别').click()
      await phone.tap('胶带背胶')
      await phone.field('请输入采购标题').fill('三层泡棉')
      await phone.tap('寻找样品')
      await phone.field('请输入采购数量').fill('5000套')
      await phone.field('请选择采购要求').click()
      await phone.screen.getByRole('textbox').fill('尽快')
      await phone.button('保存').click()
      await phone.button('下一步').click()
      await expect(phone.field('请输入联系姓名')).toHaveValue('陈立衡')
      await phone.button('立即提交').click()
      // The button can be pressed again once the failed attempt is over; leaving earlier would cut
      // it short.
      await expect(phone.button('立即提交')).toBeEnabled()
      await phone.browser.goBack()
      // The first screen has to be there before the second step back, or the two could run into
      // each other.
      await phone.button('下一步').waitFor()
      await phone.browser.goBack()
    },
  },
  'a gift of points': {
    list: '/packageManage/jifen/wd-jifen',
    endpoint: /fxjifen/,
    said: '分享成功',
    shown: '分享积分给林昱晴',
    // Starts on the list itself and opens one screen, so a single step back is enough.
    async add(phone: Phone) {
      await phone.tap('积分分享')
      await phone.field('请输入需分享的积分数量').fill('3')
      await phone.field('请输入您需要分享的手机号码').fill('13800000002')
      await phone.button('确认分享').click()
      await phone.agree('确认分享')
      await expect(phone.button('确认分享')).toBeEnabled()
      await phone.browser.goBack()
    },
  },
  'a comment': {
    list: '/packageJichu/order/orderDetails?id=1',
    endpoint: /addComment/,
    said: '评论成功',
    shown: '可以寄样吗？',
    async add(phone: Phone) {
      await phone.button('评论').click()
      await phone.field(/文明评论/).fill('可以寄样吗？')
      // A late answer would bring it along.
      await phone.answered()
      await phone.button('完成').click()
      await expect(phone.button('完成')).toBeEnabled()
      await phone.browser.goBack()
    },
  },
}

for (const [what, { list, endpoint, said, shown, add }] of Object.entries(additions)) {
  test(`${what} whose answer got lost stands once, and its sender reads so when the network is back`, async ({ phone }) => {
    await phone.signIn()
    await phone.open(list)
    const comeBack = await phone.loseNetwork(endpoint)
    await add(phone)
    await expect.poll(() => phone.address).toBe(list)
    // While the network is away the list must not claim the addition as done.
    await expect(phone.screen.getByText(shown)).toHaveCount(0)
    await comeBack()
    await expect(phone.toast).toHaveText(said)
    // Exactly one: the request may have been carried out although its answer was lost, so sending
    // it again must not add a second entry.
    await expect(phone.screen.getByText(shown)).toHaveCount(1)
  })
}
