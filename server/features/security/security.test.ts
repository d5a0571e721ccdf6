// @vitest-environment node
import { expect, it } from 'vitest'
import { sign } from '../../signature'
import { client, newPlatform, signIn } from '../../testing'
import { enterprise } from '../enterprise/enterprise'
import { order } from '../order/order'

it('an account moves only to a free phone number whose owner has the code', async () => {
  const { api } = await signIn(newPlatform(), 3)
  // The second number is that of person 1, as the numbers of the first accounts end in their id.
  const [free, taken] = ['13900000033', '13800000001']
  // Somebody has tried to sign in with it, and left when a profile was asked for.
  await api('login/sendSms', { phone: free, signature: sign(free) })
  expect(await api('login/checkVerifyCode', { phone: free, signature: sign(free), vcode: '246810' })).toMatchObject({ code: 301 })
  // Both numbers get a code, so the refusal of the taken one can't be put down to a missing code.
  for (const phone of [free, taken])
    await api('auth.center/sendSms', { phone, signature: sign(phone) })
  // The tries are a taken number with the right code, a wrong code, a number that was never sent
  // one, and last the good pair. Success must come last because it changes the account the other
  // tries run on.
  for (const [phone, vcode, code] of [[taken, '246810', 400], [free, '111111', 400], ['13900000044', '246810', 400], [free, '246810', 200]] as const)
    expect([phone, (await api('auth.center/setPhone', { phone, vcode })).code]).toEqual([phone, code])
})

it('a cancelled account is signed out on every phone, and its resume is out of sight', async () => {
  const platform = newPlatform()
  // Two sign-ins of the same person give two sessions. Only the first cancels, so the 401 of the
  // second shows that the sign-out reaches further than the caller.
  const [one, other] = [await signIn(platform, 3), await signIn(platform, 3)]
  // Asks through a client that isn't signed in, so it sees what a stranger sees.
  const found = async () => (await client(platform)('jobs/getItem', { keywords: '周先生' })).data.data.length
  // Counted before cancelling, to show that the resume was there to be hidden.
  const before = await found()
  expect(await one.api('auth.center/cancel')).toMatchObject({ code: 200 })
  expect(await other.api('auth.center/hasLogin')).toMatchObject({ code: 401 })
  expect([before, await found()]).toEqual([1, 0])
})

// Each row names the person who leaves and the lists that the other side still reads. The first
// list of a row must be the one with the quotes, as the last check reads it again.
it.each([
  { who: 'who was asked', name: '周子航', lists: ['auth.order/getByOrderLst', 'auth.product/zixunMy', 'auth.weminiorder/getItemBySell', 'auth.deviceorder/getDetail', 'auth.joinus/deliverLst'] },
  { who: 'who has asked', name: '陈立衡', lists: ['auth.order/getOrderlstByMe', 'auth.product/myZixun', 'auth.weminiorder/getItemByBuy', 'auth.joinus/getDeliver'] },
])('a cancelled account leaves neither a name nor a phone number with $who, and no question open', async ({ name, lists }) => {
  const platform = newPlatform()
  const [owner, visitor] = [await signIn(platform, 1), await signIn(platform, 3)]
  // The number of lists tells the rows apart. With five, the visitor 周子航 leaves and the owner
  // reads; with four, the owner 陈立衡 leaves and the visitor reads. A fifth list in the second row
  // would swap the roles.
  const [left, leaving] = lists.length > 4 ? [owner, visitor] : [visitor, owner]
  async function firstOf(path: string, filters = {}) {
    const { data } = await owner.api(path, filters)
    // Some lists come in pages, with the records one level deeper, and others as a plain array.
    return (data.data ?? data)[0]
  }
  const { id: code } = await firstOf('auth.order/getOrder', { status: 0, is_delete: 1 })
  const { id: request } = await firstOf('auth.deviceorder/getitem')
  const { id: joinus_id } = await firstOf('auth.joinus/getJoinusItem')
  const device = await firstOf('auth.Device/getItem')
  const contact = { username: '周子航', company: '自由职业', phone: '13800000003' }
  // The visitor approaches the owner once in every way: a quote, a product question, a purchase,
  // an offer on a device request and a job application. The object is complete before the loop
  // starts, so all ids are read before anything is sent.
  for (const [path, fields] of Object.entries<Record<string, string | number>>({
    'auth.order/addOrder': { code, type: 'jifen' },
    'auth.product/setZixun': { code: (await firstOf('auth.product/getItem')).id, content: '有现货吗' },
    'auth.weminiorder/set': { ...contact, type: 1, code: device.id, number: 1, price_total: `${device.price}.00`, s_province: '广东省', address: '1号' },
    'auth.deviceorder/setTaking': { ...contact, id: request, type: 'jifen' },
    'auth.joinus/deliver': { id: joinus_id },
  }))
    expect(await visitor.api(path, fields), path).toMatchObject({ code: 200 })

  await leaving.api('auth.center/cancel')
  for (const path of lists) {
    // One set of ids goes to all the paths, though not every list needs each of them.
    const reply = await left.api(path, { code, joinus_id, id: request })
    expect(reply.code, path).toBe(200)
    // Searches the whole reply as text, so a name left in a nested record is found too. The number
    // is built from the id, which works for ids of one digit.
    expect(JSON.stringify(reply), path).not.toMatch(new RegExp(`${name}|1380000000${leaving.id}`))
  }
  // Quotes come either directly as a list or under res in the first entry of a page. Both shapes
  // are brought down to one quote, which must have left its open state.
  const quotes = (await left.api(lists[0], { code })).data
  expect((quotes.data?.[0].res ?? quotes)[0]).toMatchObject({ code, status: 2 })
})

it('a cancelled account leaves no phone number behind, and its enterprise to a colleague', async () => {
  const platform = newPlatform()
  const [leaving, other] = [await signIn(platform, 2), await signIn(platform, 3)]
  // Goes through the ids 1 to 40 instead of naming the records that hold the number.
  const ids = Array.from({ length: 40 }, (_, index) => index + 1)
  async function isTold(path: string) {
    const replies = await Promise.all(ids.map(id => other.api(path, { id })))
    return JSON.stringify(replies).includes('13800000002')
  }
  const places = ['auth.plant/getPhone', 'auth.joinus/callPhone']
  // The number must be given out at first, or its absence after cancelling would prove nothing.
  expect(await Promise.all(places.map(isTold))).toEqual([true, true])
  await leaving.api('auth.center/cancel')
  expect(await Promise.all(places.map(isTold))).toEqual([false, false])
  // Enterprise 2 now belongs to person 9, a colleague of the one who left.
  expect(platform.use(enterprise).companies.get(2).uuid).toBe(9)
})

it('a cancelled account has an English name in the international edition', async () => {
  const platform = newPlatform()
  const [buyer, leaving] = [await signIn(platform, 37), await signIn(platform, 40)]
  // Taken straight from the records: an order of the buyer in the international edition whose
  // status is still 0 or unset.
  const { id: code } = platform.use(order).orders.all.find(({ uuid, edition, status }) => uuid === buyer.id && edition === 'en' && !status)!
  // The comment and the quote are both written before cancelling, so each has a name that must be
  // replaced.
  await leaving.api('auth.Enorder/addComment', { code, content: 'Is a sample possible?' })
  await leaving.api('auth.Enorder/addOrder', { code })
  await leaving.api('auth.center/cancel')
  expect((await buyer.api('Enorder/getComment', { code })).data.data[0].username).toBe('Closed account')
  expect((await buyer.api('auth.Enorder/getByOrderLst', { code })).data[0].username).toBe('Closed account')
})
