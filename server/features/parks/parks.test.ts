// @vitest-environment node
import { expect, it } from 'vitest'
import { client, newPlatform } from '../../testing'

const api = client(newPlatform())

// The title found in the last row has no 东莞 in it, so that keyword has to match through another
// field of the park.
it.each([
  [{ investtype: '园区招商', leading: '新型显示' }, ['厦门集美光学膜产业园']],
  [{ parklevel: '国家级', s_province: '安徽省', leading: '新能源' }, ['芜湖新能源汽车零部件园']],
  [{ keywords: '东莞 加速器' }, ['松山湖精密制造加速器']],
])('finds parks by %o', async (filters, found) => {
  const { data } = await api('Investment/getItem', filters)
  expect(data.data.map(({ title }: { title: string }) => title)).toEqual(found)
})
