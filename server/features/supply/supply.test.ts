// @vitest-environment node
import { expect, it } from 'vitest'
import { client, image, newPlatform, signIn } from '../../testing'
import { productCategories } from './categories'

/**
 * One platform serves the whole file, so whatever a test publishes, refreshes or deletes is still
 * so in the tests after it. The searches come first and see the seeds alone.
 */
const platform = newPlatform()
const api = client(platform)
const machines = productCategories.zh.find(({ title }) => title === '设备')!.id

/**
 * The outer `data` is the answer's, the inner one holds the rows of the page.
 */
const names = async (path: string, filters = {}) => (await api(path, filters)).data.data.map(({ pro_name }: { pro_name: string }) => pro_name)
const ofUser = async (user: Awaited<ReturnType<typeof signIn>>) => (await user.api('auth.product/getItem')).data.data

/**
 * A form that passes every check for this user. The pictures are uploaded in the user's own
 * session, because the form refuses those that somebody else uploaded.
 */
async function written(user: Awaited<ReturnType<typeof signIn>>) {
  const [cover, photo] = [await user.api('auth.product/uploadcover', { image }), await user.api('auth.product/uploadpic', { image })]
  return {
    pro_name: '无尘布模切片',
    cate_id_0: 1,
    pro_price: '0.5',
    pro_unit: '元/片',
    pro_model: 'W-1',
    pro_specification: '100×100',
    pro_desc: '<p>现货</p>',
    s_province: '广东省',
    product_cover_photo_pic: cover.data.url,
    product_photo_pic: photo.data.url,
  }
}

// The filters run against seeded rows, which take their place from the seller. 致圆 is in none of
// the product's own texts, so it can only be found through the names of its company or categories.
// The lists are compared whole: another seed in 武汉市 would break the first case.
it.each([
  [{ s_city: '武汉市' }, ['车门减震阻尼片，自粘异形']],
  [{ cate_id_0: machines, s_city: '东莞市', keywords: '致圆 贴合' }, ['双工位自动贴合机 带纠偏']],
  [{ keywords: '没有的材料' }, []],
])('finds products by %o', async (filters, found) => {
  expect(await names('Product/getItem', filters)).toEqual(found)
})

it('lets certified enterprises publish, and only the owner change a product', async () => {
  const [owner, other, uncertified] = [await signIn(platform, 1), await signIn(platform, 2), await signIn(platform, 3)]
  const product = await written(owner)
  // The form is complete and has the user's own pictures, since `set` checks the form before it
  // asks for the certified enterprise. A bad form would end with 400 and never get as far as 202.
  expect(await uncertified.api('auth.product/set', await written(uncertified))).toMatchObject({ code: 202 })
  expect(await other.api('auth.product/set', product)).toMatchObject({ code: 400, msg: '图片无效，请重新上传' })
  // A name of nothing but a space counts as not filled in.
  expect(await owner.api('auth.product/set', { ...product, pro_name: ' ' })).toMatchObject({ code: 400, msg: '请填写完整信息' })
  expect(await owner.api('auth.product/set', product)).toMatchObject({ code: 200 })

  const [{ id }] = await ofUser(owner)
  // Even `set`, sent with the owner's pictures, gives 403 rather than 400: the form looks up the
  // stored product, and whose it is, before it checks the pictures.
  for (const [action, fields] of [['get', { id }], ['upt', { id }], ['del', { id }], ['set', { ...product, id }]] as const)
    expect(await other.api(`auth.product/${action}`, fields)).toMatchObject({ code: 403 })
  // The form picks the fields it knows, so the `uuid` sent along is dropped and the product stays
  // in the owner's list.
  await owner.api('auth.product/set', { ...product, id, pro_name: '无尘布模切片 加厚', uuid: other.id })
  expect((await ofUser(owner))[0]).toMatchObject({ id, pro_name: '无尘布模切片 加厚' })
})

it('shows a refreshed product first and a deleted one no more', async () => {
  const owner = await signIn(platform, 1)
  // Takes the last row of the list, so that it can only come first by being refreshed.
  const { id, pro_name } = (await ofUser(owner)).at(-1)
  await owner.api('auth.product/upt', { id })
  expect((await names('Product/getItem'))[0]).toBe(pro_name)
  await owner.api('auth.product/del', { id })
  expect(await api('Product/getDetail', { id })).toMatchObject({ code: 404 })
})

it('shows an inquiry to its two sides, and takes one answer from the supplier', async () => {
  const [supplier, asker, stranger] = [await signIn(platform, 1), await signIn(platform, 2), await signIn(platform, 3)]
  const [{ id: code }] = await ofUser(supplier)
  expect(await supplier.api('auth.product/setZixun', { code })).toMatchObject({ code: 400 })
  // `puuid` names the stranger, yet the answer has the contact of the product's supplier.
  // `toEqual` also makes sure that nothing else about that person is sent.
  expect((await asker.api('auth.product/setZixun', { code, puuid: stranger.id, content: '有现货吗？' })).data).toEqual({ username: '陈立衡', phone: '13800000001' })

  const [{ id }] = (await supplier.api('auth.product/zixunMy')).data.data
  // Both sides see the same record: the one the supplier received is the one the asker sent.
  expect((await asker.api('auth.product/myZixun')).data.data[0].id).toBe(id)
  expect(await stranger.api('auth.product/zixun', { id })).toMatchObject({ code: 403 })
  expect(await asker.api('auth.product/reply', { id, reply: '有' })).toMatchObject({ code: 403 })
  expect(await supplier.api('auth.product/reply', { id, reply: '有，三万片' })).toMatchObject({ code: 200 })
  expect(await supplier.api('auth.product/reply', { id, reply: '没有' })).toMatchObject({ code: 400 })
  // The second reply was refused, so the first must still stand.
  expect((await asker.api('auth.product/zixun', { id })).data).toMatchObject({ content: '有现货吗？', reply: '有，三万片' })
})

it('names no entry of the older directory as the enterprise asked about', async () => {
  const { api } = await signIn(platform, 1)
  const [{ id: code, c_id, company }] = (await api('Product/getItem', { keywords: '二手平刀模切机' })).data.data
  // Here `c_id` is 0, and the name comes from the older directory instead of an enterprise.
  expect([c_id, company.name]).toEqual([0, expect.any(String)])
  await api('auth.product/setZixun', { code })
  expect((await api('auth.product/myZixun')).data.data[0].product).not.toHaveProperty('company')
})
