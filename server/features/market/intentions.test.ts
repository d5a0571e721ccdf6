// @vitest-environment node
import { expect, it } from 'vitest'
import { newPlatform, signIn } from '../../testing'
import { listings } from './listings'

/**
 * All tests here share one platform and one listing, so they depend on their order: the price of 9
 * set in the second test still holds in the third.
 */
const platform = newPlatform()
const { listings: { stock } } = platform.use(listings)
const listing = stock.all.find(({ uuid }) => uuid === 1)!
Object.assign(listing, { price: 0.06, number: 30000 })

/**
 * 24999 × 0.06 is 1499.94, the amount the server must arrive at too.
 */
const wanted = { type: 2, code: listing.id, number: 24999, price_total: '1499.94', company: '昱冲', username: '林昱晴', phone: '13800000002', s_province: '广东省', address: '沙江路26号' }

// Each row spoils one field of an otherwise valid intention. The last one sends 24999 × 0.05, as
// if the price had been 0.05 when the buyer looked.
it.each([
  ['of a part', { number: 1.5 }],
  ['of none', { number: 0 }],
  ['of more than there is', { number: 30001 }],
  ['without a street', { address: ' ' }],
  ['of another kind', { type: 3 }],
  ['at another price than asked now', { price_total: '1249.95' }],
])('takes no intention %s', async (_, change) => {
  const buyer = await signIn(platform, 2)
  expect(await buyer.api('auth.weminiorder/set', { ...wanted, ...change })).toMatchObject({ code: 400 })
})

it('reckons the amount itself, and lets only the seller end the deal, once', async () => {
  const [seller, buyer, stranger] = [await signIn(platform, 1), await signIn(platform, 2), await signIn(platform, 3)]
  // Sellers can't buy their own goods.
  expect(await seller.api('auth.weminiorder/set', wanted)).toMatchObject({ code: 400 })
  const { data: { order_no } } = await buyer.api('auth.weminiorder/set', wanted)
  // The same buyer can't send a second intention while the first is waiting.
  expect(await buyer.api('auth.weminiorder/set', wanted)).toMatchObject({ code: 400 })

  // A later price doesn't count, a later phone does.
  Object.assign(listing, { price: 9, phone: '13900000001' })
  expect((await buyer.api('auth.weminiorder/getByBuy', { order_no })).data).toMatchObject({
    order: { price_total: '1499.94', status: 1 },
    data: { phone: '13900000001' },
  })
  // To the buyer, who may read the order, it is as little to be found for ending as to a stranger.
  for (const { api } of [buyer, stranger])
    expect(await api('auth.weminiorder/setStatus', { order_no, status: 2 })).toMatchObject({ code: 404 })
  expect(await stranger.api('auth.weminiorder/getByBuy', { order_no })).toMatchObject({ code: 404 })

  // 1 is no outcome and is refused. 3 ends the deal without a sale, after which 2 comes too late.
  expect(await seller.api('auth.weminiorder/setStatus', { order_no, status: 1 })).toMatchObject({ code: 400 })
  expect(await seller.api('auth.weminiorder/setStatus', { order_no, status: 3 })).toMatchObject({ code: 200 })
  expect(await seller.api('auth.weminiorder/setStatus', { order_no, status: 2 })).toMatchObject({ code: 400 })
  expect((await buyer.api('auth.weminiorder/getItemByBuy', { status: 3 })).data.data[0]).toMatchObject({ order_no })
})

it('goes down by what was sold, to the last half, and sells nothing twice', async () => {
  const [seller, ...buyers] = await Promise.all([1, 2, 3].map(user => signIn(platform, user)))
  const found = async () => (await seller.api('special/item', { keywords: listing.title })).data.data[0]?.number
  listing.number = 2.5
  // This intention for 1 is left waiting on purpose, to be overtaken by the sale of 2 below.
  const { data: second } = await buyers[1].api('auth.weminiorder/set', { ...wanted, number: 1, price_total: '9.00' })
  // Of 2.5, a part of 1.5 is refused, and selling 2 leaves 0.5. That is too little for the waiting
  // intention, which closes and lets its buyer ask again. A whole 1 is now too much, but the
  // remaining 0.5 can be bought at 4.50, and then the listing is gone from the search.
  for (const [buyer, refused, number, left] of [[buyers[0], 1.5, 2, 0.5], [buyers[1], 1, 0.5, undefined]] as const) {
    expect(await buyer.api('auth.weminiorder/set', { ...wanted, number: refused })).toMatchObject({ code: 400 })
    const { data: { order_no } } = await buyer.api('auth.weminiorder/set', { ...wanted, number, price_total: (9 * number).toFixed(2) })
    await seller.api('auth.weminiorder/setStatus', { order_no, status: 2 })
    expect(await found()).toBe(left)
  }
  // Being sold out is reported ahead of the wrong quantity and price.
  expect(await buyers[0].api('auth.weminiorder/set', wanted)).toMatchObject({ msg: '该商品已售完' })
  expect(await seller.api('auth.weminiorder/setStatus', { ...second, status: 2 })).toMatchObject({ code: 400 })
  // The seller never ended this one: the first sale did.
  expect((await buyers[1].api('auth.weminiorder/getByBuy', second)).data.order.status).toBe(3)
})
