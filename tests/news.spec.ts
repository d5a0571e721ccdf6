/*
 * Follows a visitor from the news list into an article, through a sign-in halfway, and on to the
 * list of kept articles. A separate test covers the list itself: its day headings across two
 * pages, and what it shows when its request fails.
 */
import { expect, test } from './app'

test('a visitor reads the beginning of an article, signs in, reads on and keeps it', async ({ phone }) => {
  await phone.open('/packageJichu/news/news')
  await phone.button('行业动态').click()
  await expect(phone.screen.getByRole('article')).toHaveCount(3)
  await phone.tap('上季度模切订单同比增长')
  await expect(phone.screen).not.toContainText('全部评论')

  await phone.tap('登陆查看全文')
  await phone.signInHere(3)
  await expect(phone.screen).toContainText('全部评论')
  await phone.button('收藏').click()
  await expect(phone.button('收藏')).toHaveAttribute('aria-pressed', 'true')
  // The pressed state might show ahead of the server's answer, so the button must also be usable
  // again before the test leaves the page.
  await expect(phone.button('收藏')).toBeEnabled()

  await phone.open('/packageManage/news/sc-news')
  await phone.tap('上季度模切订单同比增长')
  await phone.button('收藏').click()
  await expect(phone.button('收藏')).toHaveAttribute('aria-pressed', 'false')
  await phone.browser.goBack()
  await expect(phone.screen).toContainText('暂无收藏的资讯')
})

test('news stay under their day on the next page, and the newest are there without an answer', async ({ phone }) => {
  await phone.open('/packageJichu/news/news')
  const articles = phone.screen.getByRole('article')
  await expect(articles).toHaveCount(10)
  await articles.last().scrollIntoViewIfNeeded()
  await expect(articles).toHaveCount(20)
  const days = await phone.screen.getByRole('heading', { level: 2 }).allTextContents()
  // A Set drops repeats: headings A, B, B would be compared with A, B and fail.
  expect(days).toEqual([...new Set(days)])

  await phone.browser.route(/news\/getItem/, route => route.abort())
  await phone.open('/packageJichu/news/news')
  await expect(articles).toHaveCount(10)
})
