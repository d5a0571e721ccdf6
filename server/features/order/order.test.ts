// @vitest-environment node
import { expect, it } from 'vitest'
import { client, newPlatform, signIn } from '../../testing'

/**
 * Shared by all tests here, so comments and favourites added by one are still there for the next.
 */
const platform = newPlatform()
const api = client(platform)

it('lists an edition page by page', async () => {
  const pages = await Promise.all([1, 6].map(async page => (await api('order/getItem', { page })).data))
  // Five full pages of ten and a sixth with two make 52 orders in this edition.
  expect(pages.map(({ data, current_page, last_page }) => [data.length, current_page, last_page])).toEqual([[10, 1, 6], [2, 6, 6]])
  const english = (await api('Enorder/getItem')).data
  // Allows only printable ASCII, so a single Chinese character in the title fails the test.
  expect(english.data[0].title).toMatch(/^[\x20-\x7E]+$/)
})

it.each([
  [{ s_city: '佛山市' }, ['铝箔胶带冲圆片，封口用']],
  [{ order_cate_id: 7, status: 0, keywords: '滚筒' }, ['磁性滚筒和配套圆刀']],
  [{ keywords: '没有的材料' }, []],
])('finds orders by %o', async (filters, titles) => {
  const { data } = (await api('order/getItem', filters)).data
  expect(data.map((order: { title: string }) => order.title)).toEqual(titles)
})

it('answers in the edition of the controller', async () => {
  const answers = await Promise.all(['order', 'Enorder'].map(controller => api(`${controller}/getDetail`, { id: 9999 })))
  // The same missing id is asked for twice; only the controller's name decides the language of the
  // message.
  expect(answers.map(({ msg }) => msg)).toEqual(['内容不存在或已删除', 'This no longer exists'])
})

it('lets only its author delete a comment', async () => {
  const [author, other] = [await signIn(platform, 1), await signIn(platform, 2)]
  const count = async () => (await api('order/getComment', { code: 5 })).data.total
  // Taken first because the order may already have comments; the checks below compare against this
  // number.
  const before = await count()
  const { data: { id } } = await author.api('auth.order/addComment', { code: 5, pid: 0, reply_id: 0, content: '还需要样品吗？' })
  await other.api('auth.order/addComment', { code: 5, pid: id, reply_id: id, content: '需要' })
  expect(await other.api('auth.order/delComment', { code: 5, id })).toMatchObject({ code: 403 })
  // The refused deletion changed nothing, and the total includes replies: one comment and one
  // answer make two.
  expect(await count()).toBe(before + 2)
  await author.api('auth.order/delComment', { code: 5, id })
  // Deleting the comment takes the other user's answer with it, so both are gone.
  expect(await count()).toBe(before)
})

it('still shows who was answered when the answered reply is gone', async () => {
  const [author, other] = [await signIn(platform, 1), await signIn(platform, 2)]
  const { data: { id: pid } } = await author.api('auth.order/addComment', { code: 6, content: '有图纸吗？' })
  const { data: { id } } = await other.api('auth.order/addComment', { code: 6, reply_id: pid, content: '有' })
  await author.api('auth.order/addComment', { code: 6, reply_id: id, content: '谢谢' })
  // Removes the middle of a chain of three: the comment stays, and so does the reply to the
  // deleted reply.
  await other.api('auth.order/delComment', { code: 6, id })
  const [comment] = (await api('order/getComment', { code: 6 })).data.data
  // The remaining reply hangs under the first comment and still carries the name of the person it
  // answered.
  expect(comment.reply).toMatchObject([{ content: '谢谢', reusername: '林昱晴' }])
})

it('keeps favourites under the day they were added, which may continue on the next page', async () => {
  const user = await signIn(platform, 3)
  for (let code = 1; code <= 12; code++)
    await user.api('auth.order/addCollect', { code })
  // Twelve added and one removed leave eleven, which is ten on the first page and one on the
  // second.
  await user.api('auth.order/delCollect', { code: 12 })
  const [first, second] = [(await user.api('auth.order/getCollect')).data, (await user.api('auth.order/getCollect', { page: 2 })).data]
  expect([first.data[0].res.length, second.data[0].res.length, second.last_page]).toEqual([10, 1, 2])
  // Both pages carry the same day as their group name, because the page limit counts entries and
  // may cut through a day.
  expect(second.data[0].name).toBe(first.data[0].name)
  // The latest addition comes first, and after the removal of 12 that is 11.
  expect(first.data[0].res[0].order.id).toBe(11)
})
