/*
 * Looks for enterprises through filters and tabs, then opens their pages and follows what they
 * offer: products, jobs and a chat. Cards are picked by a piece of their text. Signed-in, visiting
 * and international use have a test each, and the last two start directly at an address, without a
 * sign-in.
 */
import type { Phone } from './app'
import { expect, test } from './app'

/**
 * Several cards can contain the text, and the first one is taken. When none does, the locator
 * counts 0, which the tests use to show that a card is gone.
 */
const card = (phone: Phone, name: string) => phone.screen.getByRole('article').filter({ hasText: name }).first()

test('an enterprise is found by what it offers, asked and kept no more', async ({ phone }) => {
  await phone.signIn(1)
  await phone.open('/packageJichu/enterprise/enterpriseIndex')
  await phone.tap('看在招职位的企业')
  await expect(card(phone, '深圳市昱冲')).toContainText('圆刀机调机师傅')
  await phone.tap('筛选')
  await phone.screen.getByRole('radio', { name: '设备商' }).click()
  await phone.button('确定').click()
  await expect(phone.screen.getByText('筛选1')).toBeVisible()
  await expect(card(phone, '深圳市昱冲')).toHaveCount(0)
  await phone.tap('看产品')
  await card(phone, '个热门产品正在售卖中').click()
  await expect.poll(() => phone.address).toBe('/packageJichu/enterprise/enterpriseDetails?id=10')

  await phone.tap('AI帮我分析')
  await expect(phone.screen.getByText(/东莞市致圆自动化设备有限公司位于东莞市.*已通过认证/s)).toBeVisible()
  // The enterprise starts out as a favourite of user 1, so the click takes it off the list instead
  // of adding it.
  await expect(phone.button('收藏')).toHaveAttribute('aria-pressed', 'true')
  await phone.button('收藏').click()
  await expect(phone.button('收藏')).toHaveAttribute('aria-pressed', 'false')
  await phone.open('/packageManage/enterprise/sc-qiye')
  // Waiting for a favourite that remains shows that the list has loaded. Without it, a count of 0
  // below would also hold for a page that is still empty.
  await expect(card(phone, '昱冲')).toBeVisible()
  await expect(card(phone, '致圆')).toHaveCount(0)

  await phone.open('/packageJichu/enterprise/enterpriseDetails?id=2')
  await phone.tap('招聘职位')
  await phone.field('请输入搜索关键词').fill('采购')
  await phone.browser.keyboard.press('Enter')
  // The search has to remove this job before the next card is clicked, so the click falls on the
  // filtered list.
  await expect(card(phone, '圆刀机调机师傅')).toHaveCount(0)
  await card(phone, '采购跟单').click()
  await expect.poll(() => phone.address).toContain('/packageJichu/recruitment/recruitmentDetails?id=')
  await phone.browser.goBack()
  await phone.browser.goBack()
  await phone.button('与TA沟通').first().click()
  await expect.poll(() => phone.address).toContain('/packageJichu/friends/chat?rid=1&company=深圳市昱冲电子材料有限公司')
})

test('a business card asks a visitor to sign in before it calls or chats', async ({ phone }) => {
  await phone.open('/packageJichu/enterprise/enterpriseDetails3?id=2&uuid=2')
  // A visitor sees the number with its middle digits masked, and calling leads to the login page.
  await expect(phone.screen.getByText('138****0002')).toBeVisible()
  await phone.button('拨打电话').click()
  await expect.poll(() => phone.address).toContain('/packageLogin/login/login')
})

test('international enterprises offer jobs in their currency', async ({ phone }) => {
  await phone.open('/en_packageJichu/enterprise/enterpriseList')
  await phone.tap('default')
  await phone.browser.getByText('Look at the jobs').click()
  await expect(card(phone, 'Sao Kim')).toContainText('3 job openings')
  await card(phone, 'Sao Kim').click()
  await expect.poll(() => phone.address).toBe('/en_packageJichu/enterprise/enterpriseDetails?id=17')
  await phone.tap('Position')
  await expect(card(phone, 'Rotary press operator')).toContainText('$1000-2000')
})
