// @vitest-environment node
import { expect, it } from 'vitest'
import { client, image, newPlatform, signIn } from '../../testing'
import { modes } from './seeds'

/**
 * One platform serves all tests here, so what one of them stores is still there for the next.
 */
const platform = newPlatform()
const api = client(platform)
const titles = async (filters: Record<string, string | number>) => (await api('plant/getItem', filters)).data.data.map(({ title }: { title: string }) => title)

type User = Awaited<ReturnType<typeof signIn>>
const photo = async ({ api }: User) => (await api('auth.company/uploadCover', { image })).data.url as string

/**
 * Every call uploads two new pictures as this user, because `set` refuses those of somebody else.
 * `modes[2]` is the mode that needs no machines, and the device text `""` parses to an empty
 * string, which counts as none.
 */
async function written(user: User) {
  return {
    title: '试产车间',
    mode: modes[2],
    price: 500000,
    line: 0,
    type: '标准厂房',
    floor: '一楼',
    area: 300,
    s_province: '广东省',
    content: '随时可看',
    device: '""',
    images: `${await photo(user)},${await photo(user)}`,
    company: '个体',
    username: '周子航',
    phone: '13800000003',
  }
}

it.each([
  [{ mode: modes[0], type: '园区厂房', floor: '一楼', s_city: '武汉市' }, ['沌口汽车辅料厂，整车厂二十分钟车程']],
  [{ keywords: '石墨 常熟', status: 1 }, ['石墨片烧结车间，三相电八百千伏安']],
  [{ keywords: '上沙', status: 1 }, []],
])('finds premises by %o', async (filters, found) => {
  expect(await titles(filters)).toEqual(found)
})

it('lets anybody who is signed in offer premises, and only the owner change and close them', async () => {
  const [owner, other] = [await signIn(platform, 3), await signIn(platform, 2)]
  const premises = await written(owner)
  // Each change breaks one rule on its own. 面议 becomes NaN, which isn't >= 0; `modes[0]` demands
  // machines, and 圆刀机 isn't JSON, so it yields none; a machine without a year is incomplete.
  for (const wrong of [{ price: '面议' }, { price: -1 }, { area: -1 }, { type: '别墅' }, { mode: modes[0] }, { mode: modes[0], device: '圆刀机' }, { images: premises.images.split(',')[0] }, { device: '[{"name":"圆刀机","year":"","number":"1"}]' }])
    expect(await owner.api('auth.plant/set', { ...premises, ...wrong })).toMatchObject({ code: 400 })
  // The form itself is valid; it fails because the pictures were uploaded by the owner.
  expect(await other.api('auth.plant/set', premises)).toMatchObject({ code: 400, msg: '图片无效，请重新上传' })
  expect(await owner.api('auth.plant/set', premises)).toMatchObject({ code: 200 })

  const [{ id }] = (await owner.api('auth.plant/getPlant', { status: 1 })).data.data
  // `set` gives 403 here and not the 400 for pictures, because ownership of the record is checked
  // first.
  for (const [action, fields] of [['get', { id }], ['set', { ...premises, id }], ['setStatus', { id, status: 2 }]] as const)
    expect(await other.api(`auth.plant/${action}`, fields)).toMatchObject({ code: 403 })

  expect((await api('plant/getDetail', { id })).data).not.toHaveProperty('phone')
  expect(await api('auth.plant/getPhone', { id })).toMatchObject({ code: 401 })
  expect(await other.api('auth.plant/getPhone', { id })).toMatchObject({ data: { username: '周子航', phone: '13800000003' } })

  // Closing hides the phone number, and the later edit must not open the offer again: it is still
  // found under status 2.
  await owner.api('auth.plant/setStatus', { id, status: 2 })
  expect(await other.api('auth.plant/getPhone', { id })).toMatchObject({ code: 400 })
  await owner.api('auth.plant/set', { ...premises, id, title: '试产车间 降价' })
  expect((await owner.api('auth.plant/getPlant', { status: 2 })).data.data).toMatchObject([{ id, title: '试产车间 降价' }])
})
