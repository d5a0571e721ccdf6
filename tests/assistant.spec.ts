/*
 * Drives the AI assistant page through its question field and reads the replies from the log
 * region. The server's platform options decide how the assistant behaves, and the tests change
 * them between questions while the page stays open. The first test follows one growing answer into
 * a waiting question and the records it recommends; the second goes through broken answers,
 * repeats them, and finally leaves in mid-answer.
 */
import { expect, test } from './app'

test('an answer grows as it is written, brings records that open, and leads on', async ({ phone, server }) => {
  const { options } = server.platform
  options.assistant = 'slowly'
  await phone.signIn()
  await phone.open('/packageAI/index/index')
  const answers = phone.screen.getByRole('log')

  // It has several lines, so that a busy machine, too, sees it while it grows.
  await phone.field(/^我是AI助手/).fill('昱冲电子有哪些产品')
  await phone.field(/^我是AI助手/).press('Enter')
  await expect(answers).toContainText('按“')
  await expect(answers).not.toContainText('折弯成型：')

  // One question at a time: the next one waits in the field.
  await phone.tap('查看更多产品>')
  await phone.field(/^我是AI助手/).fill('深圳有哪些订单')
  await phone.field(/^我是AI助手/).press('Enter')
  await expect(phone.toast).toHaveText('Tessi正在回答您的问题...')
  await expect(answers).not.toContainText('深圳有哪些订单')
  // The question left in the field is sent by the click on 发送 below, after this switch, so it is
  // asked with the new setting.
  options.assistant = 'well'
  await expect(answers).toContainText('折弯成型：')
  await expect(answers).toContainText('您可能还想问：')
  await phone.button('发送').click()
  await expect(answers).toContainText('为您推荐如下订单')

  await phone.button('发送').waitFor()
  await phone.tap('查看更多订单>')
  const all = phone.screen.getByRole('dialog')
  // Index 9 is the tenth article. It is brought into view before 15 are expected, and the one
  // opened next, index 10, is the eleventh.
  await all.getByRole('article').nth(9).scrollIntoViewIfNeeded()
  await expect(all.getByRole('article')).toHaveCount(15)
  await all.getByRole('article').nth(10).click()
  await expect.poll(() => phone.address).toContain('/packageJichu/order/orderDetails?id=')
  await phone.browser.goBack()
  // The list has to be open still after going back, since its own close icon is clicked here.
  await all.locator('.van-popup__close-icon').click()

  await phone.tap(/^订单“.*怎么样？/)
  await phone.button('发送').waitFor()
  await phone.tap(/^订单“.*怎么报价？/)
  await expect(answers).toContainText('操作步骤')
})

test('an answer that breaks off is seen as such and can be asked for again; leaving ends it', async ({ phone, server }) => {
  const { options } = server.platform
  await phone.signIn()
  await phone.open('/pages/index/mine')
  await phone.open('/packageAI/index/index')
  const answers = phone.screen.getByRole('log')

  // The mode is set before the request it is meant for: every 重新加载 below repeats the same question
  // under the mode chosen just above it.
  options.assistant = 'half'
  await phone.tap('如何注册账号？')
  await expect(answers).toContainText('回答中断了')
  options.assistant = 'mute'
  await phone.button('重新加载').click()
  await expect(answers).toContainText('没有收到回答')
  options.assistant = 'error'
  await phone.button('重新加载').click()
  await expect(answers).toContainText('服务繁忙')
  options.assistant = 'well'
  await phone.button('重新加载').click()
  await expect(answers).toContainText('就可以开始使用了')
  await phone.button('发送').waitFor()
  await expect(phone.button('重新加载')).toBeHidden()

  options.assistant = 'slowly'
  await phone.field(/^我是AI助手/).fill('昱冲电子这家公司怎么样')
  await phone.field(/^我是AI助手/).press('Enter')
  await expect(answers).toContainText('深圳市昱冲')
  // Listening starts before the click, because the request can fail while the click is still being
  // carried out. The promise is awaited afterwards.
  const ended = phone.browser.waitForEvent('requestfailed', request => request.url().includes('aichat'))
  await phone.button('返回').click()
  await ended
})
