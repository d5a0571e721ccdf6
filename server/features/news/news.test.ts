// @vitest-environment node
import { expect, it } from 'vitest'
import { client, newPlatform, signIn } from '../../testing'

const platform = newPlatform()
const api = client(platform)

it('lists the news of each edition in its own form', async () => {
  const { data: zh } = await api('news/getItem', { cat_id: 99 })
  // Two Chinese seeds have category 99. They are 50 and 126 hours old, so they fall on different
  // days and the day groups must be flattened first.
  expect(zh.list.flatMap(({ res }: any) => res).map((row: any) => row.cat_name)).toEqual(['招商动态', '招商动态'])
  expect(zh.list[0].res[0].create_at).toContain(zh.list[0].name)

  const titles = async (fields = {}) => (await api('Ennews/getItem', fields)).data.data.map(({ title }: any) => title)
  const [newest] = await titles()
  // The twenty English seeds make two pages of ten. With news set to 1 the list is reversed, so
  // the newest title has to close page 2.
  expect((await titles({ news: 1, page: 2 })).at(-1)).toBe(newest)
  expect(await titles({ keywords: 'bubbles copper' })).toHaveLength(1)
})

it('keeps an article for the user who asked for it', async () => {
  const [reader, other] = [await signIn(platform, 3), await signIn(platform, 2)]
  const id = 20
  await reader.api('auth.news/addCollect', { code: id })
  expect((await reader.api('auth.news/getCollect')).data.data[0].res).toMatchObject([{ News: { id } }])
  expect((await reader.api('news/getDetail', { id })).data.collect).toBe(1)
  // A mark belongs to one user, so another reader of the same article gets 0.
  expect((await other.api('news/getDetail', { id })).data.collect).toBe(0)
})
