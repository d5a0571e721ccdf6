// @vitest-environment node
import { expect, it } from 'vitest'
import { client, image, newPlatform, signIn } from '../../testing'
import { people } from '../people/people'

/**
 * One platform serves the whole file, so whatever a test stores is visible to the next. The tests
 * that add a listing or a request remove it again at their end.
 */
const platform = newPlatform()
const api = client(platform)
/**
 * Keeps the titles in the order of the reply, so the comparison below checks the order as well as
 * the matches.
 */
const titles = async (path: string, filters: Record<string, string | number>) => (await api(path, filters)).data.data.map(({ title }: { title: string }) => title)

const contact = { company: '个体', contact: '周子航', phone: '13800000003', s_province: '广东省', s_city: '东莞市', s_county: '长安镇' }
/**
 * Complete except for photos, which the tests add where they need them. The request below
 * overrides the phone because a different user sends it.
 */
const machine = { ...contact, cate_id: 1, title: '试机圆刀机', number: 2, unit: '台', brand: '致圆', specification: 'R3', desc: '可试机', time: '2020年', original_price: 9, ori_pri_unit: '元/台', price: 5, pri_unit: '元/台' }
const wish = { ...contact, phone: '13800000002', cate_id: 1, title: '收双面胶', brand: '不限', number: '50卷', budget: '900', desc: '未拆封' }

it.each([
  ['device/getItem', { brand: '瑞索', cate_id: 5, s_province: '广东省' }, ['二次元影像测量仪']],
  ['special/item', { time: '2023年', keywords: '胶' }, ['无基材胶，库存清仓', '橡胶密封垫圈，三元乙丙']],
  ['deviceorder/getItem', { brand: '致圆', s_city: '深圳市' }, ['求购九成新圆刀机八工位以上']],
])('finds by %s %o', async (path, filters, found) => {
  expect(await titles(path, filters)).toEqual(found)
})

it('lets only the owner change goods on offer, and keeps their photos theirs', async () => {
  const [owner, other] = [await signIn(platform, 3), await signIn(platform, 2)]
  const { data } = await owner.api('auth.order/upload', { image })
  // A machine without a photo is refused, though stock would pass. The next attempt names a photo
  // that another user uploaded and is refused as well.
  expect((await owner.api('auth.device/set', machine)).code).toBe(400)
  expect((await other.api('auth.device/set', { ...machine, photo_pic: data.url })).code).toBe(400)
  expect((await owner.api('auth.device/set', { ...machine, photo_pic: data.url })).code).toBe(200)

  // Saving replies with an empty string and no id, so the id has to come from the owner's list.
  const [{ id }] = (await owner.api('auth.Device/getItem')).data.data
  // The ownership lookup precedes the photo check in the form, hence 403 here and not the 400 that
  // the foreign photo gave above.
  expect((await other.api('auth.device/set', { ...machine, id, photo_pic: data.url })).code).toBe(403)
  expect((await other.api('auth.device/remove', { id })).code).toBe(403)
  expect((await owner.api('auth.device/set', { ...machine, id, price: 4, photo_pic: data.url })).code).toBe(200)
  const seen = (await api('device/get', { id })).data
  expect(seen).toMatchObject({ price: 4, photo_pic: [data.url], user_id: owner.id })
  expect(seen.phone).toBeUndefined()
  expect((await owner.api('auth.device/remove', { id })).code).toBe(200)
  expect((await api('device/get', { id })).code).toBe(404)
})

it('reveals a buyer to members, and once for 15 points', async () => {
  const [buyer, member, supplier] = await Promise.all([2, 1, 3].map(user => signIn(platform, user)))
  // This is the live account, not a copy: points set on it below count in the next call, and what
  // a call spends shows up in it.
  const account = platform.use(people).get(supplier.id)
  await buyer.api('auth.specialorder/set', wish)
  const [{ id }] = (await buyer.api('auth.specialorder/getitem')).data.data
  const taker = { id, username: '周先生', company: '新厂', phone: '13800000003', type: 'jifen' }
  expect((await api('specialorder/get', { id })).data.phone).toBeUndefined()
  // The three answers before anyone has taken the request: 202 for its own buyer, 205 for a
  // member, 206 for a user without membership.
  expect((await buyer.api('auth.specialorder/isBuy', { id })).code).toBe(202)
  expect((await member.api('auth.specialorder/isBuy', { id })).code).toBe(205)

  account.jifen = 14
  expect((await supplier.api('auth.specialorder/isBuy', { id })).code).toBe(206)
  // 14 points are one short of the price, so nothing is taken and the buyer stays hidden.
  expect((await supplier.api('auth.specialorder/setTaking', taker)).code).toBe(400)
  account.jifen = 40
  // Enough points don't help when the payment type isn't accepted. The balance must still be 40
  // afterwards for the sum below to work out.
  expect((await supplier.api('auth.specialorder/setTaking', { ...taker, type: 'member' })).code).toBe(400)
  // The first round takes the request and pays, 40 - 15 = 25. The second finds the earlier taking
  // and just updates the name, so the balance stays at 25 and the buyer sees one taker with the
  // later name.
  for (const username of ['周', '周先生'])
    expect((await supplier.api('auth.specialorder/setTaking', { ...taker, username })).data).toEqual({ contact: '周子航', company: '个体', phone: '13800000002' })
  expect(account.jifen).toBe(25)
  expect((await buyer.api('auth.specialorder/getDetail', { id })).data.taking).toMatchObject([{ username: '周先生', phone: '13800000003' }])

  // Deleted, it is gone for all but those who have paid.
  await buyer.api('auth.specialorder/remove', { id })
  // The supplier who paid still reaches the deleted request and its contact, while the member, who
  // never took it, gets 404 from both actions.
  expect([await supplier.api('specialorder/get', { id }), await supplier.api('auth.specialorder/isBuy', { id })]).toMatchObject([{ code: 200 }, { data: { phone: '13800000002' } }])
  expect([await member.api('specialorder/get', { id }), await member.api('auth.specialorder/isBuy', { id })]).toMatchObject([{ code: 404 }, { code: 404 }])
})
