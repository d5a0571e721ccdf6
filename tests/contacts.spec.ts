/*
 * Checks the directory, friend requests, the list of chats and a person's page, mostly with two
 * users acting on each other in separate browsers. What one of them does is expected to change
 * what the other sees: a request sent on one phone is accepted on the other, and a message written
 * on one raises the unread number in two windows of the other. Addresses are compared after taps
 * to show which page, with which parameters, a card leads to.
 */
import { expect, Phone, test } from './app'

test('people find each other in the directory and become friends', async ({ phone, friend }) => {
  await phone.signIn(3)
  await friend.signIn(1)
  await phone.open('/packageJichu/contacts/contactsList')
  await phone.tap('最新')
  await phone.tap('城市')
  await phone.tap('广东省')
  await phone.tap('东莞市')
  await phone.button('确定').click()
  await phone.field('搜索姓名/公司/职位').fill('衡栎 总经理')
  await phone.browser.keyboard.press('Enter')
  await expect(phone.card('黄海涛')).toHaveCount(0)
  await phone.card('陈立衡').getByRole('button', { name: '添加' }).click()
  await expect(phone.card('陈立衡')).toContainText('已申请')
  // The button lies inside the card, which itself opens the person's page when tapped. The address
  // shows that adding somebody doesn't do that as well.
  expect(phone.address).toBe('/packageJichu/contacts/contactsList')

  // "全部" leaves the search as it is, and takes back the place.
  await phone.tap('全部')
  await expect(phone.screen.getByText('城市', { exact: true })).toBeVisible()
  await expect(phone.card('陈立衡')).toContainText('已申请')

  await friend.open('/packageJichu/contacts/contactsList')
  await expect(friend.button('全部好友 13个好友')).toBeVisible()
  await friend.button('待处理请求 4个待处理').click()
  const requests = friend.screen.getByRole('listitem')
  await requests.filter({ hasText: '周子航' }).getByRole('button', { name: '通过' }).click()
  await expect(friend.toast).toContainText('通过成功')
  await requests.filter({ hasText: '赵启明' }).getByRole('button', { name: '拒绝' }).click()
  // Of 4 requests one was accepted and one refused, which leaves 2 to decide. Only the accepted
  // one adds a friend, so 13 become 14 below.
  await expect(friend.screen.getByRole('button', { name: '通过' })).toHaveCount(2)
  await friend.browser.goBack()
  await expect(friend.button('待处理请求 2个待处理')).toBeVisible()
  await friend.button('全部好友 14个好友').click()
  await expect(friend.card('周子航')).toBeVisible()

  await phone.open('/packageJichu/friends/index?tabsIndex=1')
  await phone.card('陈立衡').click()
  await expect.poll(() => phone.address).toBe('/packageJichu/contacts/contactsDetails?id=1')
})

test('chats show their last message and what is unread alike in every window', async ({ phone, friend, server }) => {
  await phone.signIn(1)
  await friend.signIn(2)
  // A second window in the same browser context shares its cookies and storage, so user 1 is
  // signed in there without a further sign-in.
  const second = new Phone(await phone.browser.context().newPage(), server.origin)
  await second.open('/pages/index/mine')
  await phone.open('/packageJichu/friends/index')
  const chat = phone.screen.getByRole('button', { name: '林昱晴' })
  // The row's text begins with the unread number directly followed by the name. One more message
  // makes it 2, and reading the chat removes the number altogether.
  await expect(chat).toHaveText(/^1林昱晴2小时前深圳市昱冲电子材料有限公司·\u200B商务经理样品测试通过了/)

  await friend.open('/packageJichu/friends/index')
  await friend.tap('陈立衡')
  await friend.screen.getByRole('textbox').fill('明天到厂里来看看？')
  await friend.button('发送').click()
  await expect(chat).toHaveText(/^2林昱晴1分钟前.*明天到厂里来看看？$/)
  await expect(second.screen.getByRole('button', { name: '我的消息' })).toContainText('2')

  await chat.click()
  // The message id differs from run to run, so it is matched as digits; the other parameters have
  // to be there in exactly this order.
  await expect.poll(() => phone.address).toMatch(/^\/packageJichu\/friends\/chat\?rid=1&company=深圳市昱冲电子材料有限公司&position=商务经理&uname=林昱晴&mid=\d+&uuid=2&limit=20$/)
  // The second window isn't touched or reloaded: its number has to go when the chat is read in the
  // first.
  await expect(second.screen.getByRole('button', { name: '我的消息' })).not.toContainText(/\d/)
  await phone.browser.goBack()
  await expect(chat).toHaveText(/^林昱晴/)
})

test('a person\'s page tells the phone number to diamond members alone', async ({ phone, friend }) => {
  await phone.signIn(1)
  await phone.open('/packageJichu/contacts/contactsDetails?id=2')
  await phone.button('电话').click()
  await expect(phone.screen.getByText('(+86)13800000002')).toBeVisible()

  // User 1 saw the number above. These two meet a prompt instead, and it leads user 2 to the
  // upgrade and user 3 to having a company certified.
  for (const [user, prompt, leadsTo] of [[2, '立即升级', '/packageManage/vipUpgrade/vipUpgrade?type=3'], [3, '去认证企业', '/packageManage/enterprise/wd-qiye']] as const) {
    await friend.signIn(user)
    await friend.open('/packageJichu/contacts/contactsDetails?id=1')
    await friend.button('电话').click()
    await friend.button(prompt).click()
    await expect.poll(() => friend.address).toBe(leadsTo)
  }
})

test('what a person has published is pulled up over the page', async ({ phone }) => {
  await phone.signIn(3)
  await phone.open('/packageJichu/contacts/contactsDetails?id=2')
  const tab = phone.screen.getByRole('tab', { name: '他的采购' })
  // The tab's distance from the top of the window tells where the panel stands: above 700 it is
  // down, below 100 it is pulled up.
  const top = async () => Math.round((await tab.boundingBox())!.y)
  await expect(tab).toHaveText('他的采购19')
  await expect.poll(top).toBeGreaterThan(700)

  // The swipe starts at the place where the tab is now, so the panel has to have come to rest,
  // which the poll before it waits for.
  await phone.swipe(await top(), 740)
  await expect.poll(top).toBeLessThan(100)
  await tab.click()
  const cards = phone.screen.getByRole('article').filter({ hasText: '采购' })
  await cards.nth(9).scrollIntoViewIfNeeded()
  await expect(phone.screen.getByText('已经没有更多内容啦')).toBeVisible()
  await cards.last().click()
  await expect.poll(() => phone.address).toMatch(/^\/packageJichu\/order\/orderDetails\?id=\d+$/)

  // It stays as it was left, and back closes it before the page.
  await phone.browser.goBack()
  await expect.poll(top).toBeLessThan(100)
  await phone.browser.goBack()
  await expect.poll(top).toBeGreaterThan(700)
  expect(phone.address).toBe('/packageJichu/contacts/contactsDetails?id=2')
})
