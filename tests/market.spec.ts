/*
 * Plays a sale between two phones: `friend` asks for the machine that `phone` offers, and the
 * seller records how it ended. The buyer's address is written halfway through the purchase, so the
 * unfinished order has to survive the detour.
 */
import { expect, test } from './app'

test('a machine finds its buyer, and the buyer learns how the deal ended', async ({ phone, friend }) => {
  // Triples the time allowed, since both phones go through many screens.
  test.slow()
  await phone.signIn()
  await phone.open('/packageKuCun/app-kc?index=4')
  await expect(phone.screen).toContainText('陈立衡')

  await friend.signIn(3)
  await friend.open('/packageKuCun/app-kc?index=3')
  await friend.tap('平刀模切机400×350')
  await friend.button('提交采购意向,获取手机号码').click()

  // Where it is to be sent is written down on the way.
  await friend.tap('您还没有收货地址')
  await friend.button('添加收货地址').click()
  await friend.button('保存').click()
  await expect(friend.toast).toHaveText('请输入联系姓名')
  await friend.field('请输入联系姓名').fill('周子航')
  await friend.field('请输入联系电话').fill('13800000003')
  await friend.field('请选择所在城市').click()
  // The untouched wheel gives its starting place, which the seller later reads in front of the
  // typed address.
  await friend.button('确定').click()
  await friend.field(/详情地址/).fill('A&B 5% #2')
  await friend.button('保存').click()
  await expect(friend.screen.getByRole('article')).toContainText('A&B 5% #2')
  await friend.browser.goBack()

  await expect(friend.screen).toContainText('A&B 5% #2')
  // Two clicks raise the quantity by two, and the total has to follow.
  await friend.screen.locator('.van-stepper__plus').click({ clickCount: 2 })
  await expect(friend.screen).toContainText('￥70500.00')
  await friend.button('立即提交，获取电话号码').click()
  // Looked up again at each use, so it later shows the outcome as well.
  const bought = friend.screen.getByRole('article').first()
  await expect(bought).toContainText('等待处理')

  await phone.browser.bringToFront()
  await phone.browser.getByText('您有新的采购意向').first().click()
  await expect(phone.screen).toContainText('广东省广州市荔湾区A&B 5% #2')
  await phone.button('处理订单').click()
  await phone.tap('此单没有和对方达成交易')
  await phone.button('立即提交').click()
  await expect(phone.screen).toContainText('订单交易失败')
  // The outcome is final: its button can no longer be pressed.
  await expect(phone.button('交易失败')).toBeDisabled()

  await friend.browser.bringToFront()
  await expect(bought).toContainText('交易失败')
  await bought.click()
  await expect(friend.screen).toContainText('13800000001')
})
