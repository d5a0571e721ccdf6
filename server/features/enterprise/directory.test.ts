// @vitest-environment node
import { expect, it } from 'vitest'
import { client, newPlatform, signIn } from '../../testing'

const platform = newPlatform()
const api = client(platform)
const names = async (path: string, fields = {}) => (await api(path, fields)).data.data.map(({ alias }: { alias: string }) => alias)

// Keywords are looked for in the kinds, goods and text too. The second case leaves out the tool
// maker in 东莞市 that also offers 圆刀, because its scale is 20-50人. The members come in the order of
// vip_code 2, 1, 1, 3, which isn't numeric. A Chinese keyword finds nothing in EnCompany, since
// each edition searches its own enterprises.
it.each([
  ['Company/getCompany', { type: '刀模厂' }, ['启刃模具']],
  ['Company/getCompany', { region_city: '东莞市', scale: '50-100人', keywords: '圆刀' }, ['衡栎模切', '致圆机械']],
  ['Company/getVipCompany', {}, ['衡栎模切', '澜箔新材', '泓粘新材', '昱冲电子']],
  ['Company/getCompanyPost', { keywords: '石墨' }, ['昱冲电子', '澜箔新材', '沐石热管理']],
  ['EnCompany/getCompany', { type: 'Tooling' }, ['Dai Phat Tooling']],
  ['EnCompany/getCompany', { keywords: '模切' }, []],
])('finds enterprises by %s %o', async (path, fields, found) => {
  expect(await names(path, fields)).toEqual(found)
})

it('shows on a business card who still works there, and on no page an enterprise that isn\'t certified', async () => {
  expect((await api('company/getShareCompany', { id: 1, uuid: 7 })).data.user).toMatchObject({ username: '黄海涛', phone: '138****0007' })
  expect((await (await signIn(platform, 1)).api('company/getShareCompany', { id: 1, uuid: 7 })).data.user.phone).toBe('13800000007')
  // User 2 isn't in enterprise 1, so only the card's user is missing; the enterprise itself is
  // still shown.
  expect((await api('company/getShareCompany', { id: 1, uuid: 2 })).data.user).toBeUndefined()
  expect(await api('Company/getDetail', { id: 999 })).toMatchObject({ code: 404 })
})

it('keeps favourites for each user', async () => {
  const [user, other] = [await signIn(platform, 1), await signIn(platform, 3)]
  const favourites = async ({ api }: typeof user) => (await api('auth.company/getCollect')).data.data.map(({ company }: any) => company.id)
  await other.api('auth.company/addCollect', { code: 4 })
  await other.api('auth.company/addCollect', { code: 4 })
  expect(await favourites(other)).toEqual([4])
  await user.api('auth.company/delCollect', { code: 4 })
  expect(await favourites(user)).not.toContain(4)
  // The same enterprise was added twice above and listed once. Checked after the first user's
  // removal, this proves that it took away only that user's own mark.
  expect((await other.api('Company/getDetail', { id: 4 })).data).toMatchObject({ collect: 1 })
})
