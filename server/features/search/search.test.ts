// @vitest-environment node
import { expect, it } from 'vitest'
import { client, newPlatform } from '../../testing'

const api = client(newPlatform())

it('finds two records of each kind, and no deleted, foreign or private ones', async () => {
  const { data } = await api('common/search', { keywords: '' })
  // The six lists are joinus, jobs, order, company, product and center; two() cuts each at two, so
  // longer results don't show here.
  expect(Object.values<unknown[]>(data).map(({ length }) => length)).toEqual([2, 2, 2, 2, 2, 2])
  // The first alternative catches a string value under any key that ends in phone.
  expect(JSON.stringify(data)).not.toMatch(/phone":"|password|wxunionid/)
  expect((await api('Enindex/search', { keywords: '模切' })).data).toMatchObject({ joinus: [], jobs: [], order: [], company: [], product: [] })
})

it('suggests words that hold what is typed, none twice', async () => {
  const { company, order, center } = (await api('common/getSearchForKey', { keywords: '昱冲' })).data
  expect(company).toEqual([{ alias: '昱冲电子', name: '深圳市昱冲电子材料有限公司' }])
  expect(order).toEqual([])
  // 赵启明 shares no character with the keyword, so only the company text that suggest joins to the
  // username can bring him up.
  expect(center.map(({ username }: { username: string }) => username)).toEqual(['林昱晴', '赵启明'])
  // A closed job isn't suggested beside the open one.
  expect((await api('common/getSearchForKey', { keywords: '会计' })).data.jobcate).toEqual([{ title: '工厂成本会计' }])
})
