/*
 * Covers the way from the search field to the results, with answers that arrive in the wrong
 * order. Both tests hold back the answer for one word, move on, and release it when something
 * newer is on the screen. The first also follows a search into a resume and back to the history.
 */
import type { Phone } from './app'
import { expect, test } from './app'

const chips = ({ screen }: Phone, title: string) => screen.locator('section').filter({ hasText: title }).getByRole('listitem')

test('suggests while somebody types, finds all kinds and remembers what was searched for', async ({ phone }) => {
  const { screen } = phone
  await phone.open('/packageJichu/search/search')
  const field = phone.field('请输入搜索关键词')
  await expect(phone.button('采购跟单')).toBeVisible()

  // The pattern is 石墨 percent-encoded, and the $ keeps it from matching a longer keyword.
  const release = await phone.delay(/getSearchForKey\?keywords=%E7%9F%B3%E5%A2%A8$/)
  // What is typed over at once is never asked for.
  const asked = phone.browser.waitForRequest(/getSearchForKey/)
  await field.fill('石墨')
  // Without this wait 胶带 could replace 石墨 before its request has left, and there would be no late
  // answer to release.
  await asked
  await field.fill('胶带')
  await expect(phone.button('广博胶带')).toBeVisible()
  await release()
  await expect(screen.getByRole('listitem').filter({ hasText: '石墨' })).toHaveCount(0)
  await expect(phone.button('广博胶带')).toBeVisible()

  await field.fill('胶')
  await expect(phone.button('采购跟单')).toBeVisible()
  // In an address & starts the next parameter and # the fragment, so the word arrives whole only
  // if it is encoded.
  await field.fill('模切&#')
  await phone.button('搜索').click()
  await expect(phone.field('搜索职位/企业/简历')).toHaveValue('模切&#')
  await expect(phone.screen.getByText('搜索暂无数据')).toBeVisible()

  await phone.field('搜索职位/企业/简历').fill('模切')
  await phone.button('搜索').click()
  await phone.button('查看更多人才').click()
  await expect(phone.button('人才')).toHaveAttribute('aria-pressed', 'true')
  await phone.tap('周先生')
  await expect.poll(() => phone.address).toBe('/packageJichu/jianli/jianliDetails?id=4')

  // Two steps back lead from the resume over the results to the search screen. Its field still
  // holds its own word, and the history has that one entry, without the 模切 searched for on the
  // results screen.
  await phone.browser.goBack()
  await phone.browser.goBack()
  await expect(field).toHaveValue('模切&#')
  await field.fill('')
  await expect(chips(phone, '搜索历史')).toHaveText(['模切&#'])
})

test('a word searched for later never shows what an earlier one found', async ({ phone }) => {
  await phone.open('/packageJichu/search/list?name=石墨&index=4')
  const { screen } = phone
  await expect(screen.getByText('苏州澜箔新材料有限公司')).toBeVisible()

  // Holds the companies found for 胶带 until products are on the screen; released then, they must
  // not appear among them.
  const release = await phone.delay(/getCompany.*%E8%83%B6%E5%B8%A6/)
  await phone.field('搜索职位').fill('胶带')
  await phone.button('搜索').click()
  await expect(screen.getByText('苏州澜箔新材料有限公司')).toBeHidden()
  await phone.button('产品').click()
  await expect(screen.getByText('镍铜导电布胶带')).toBeVisible()
  await release()
  await expect(screen.getByRole('heading', { name: '中山市广博胶带有限公司' })).toHaveCount(0)

  // Pulling down drops the word as well: the field is empty, and a product without 胶带 in its name
  // is listed.
  await phone.pullDown()
  await expect(phone.field('搜索职位')).toHaveValue('')
  await expect(screen.getByText('十二工位高速圆刀模切机')).toBeVisible()
})
