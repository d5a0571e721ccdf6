// @vitest-environment node
import { expect, it } from 'vitest'
import { newPlatform, signIn } from '../../testing'

const address = { username: '林昱晴', phone: '13800000002', s_province: '广东省', s_city: '深圳市', s_county: '宝安区', address: '沙江路26号' }

// Postage grows by 12.5 with each copy and falls away at the third, so two copies and three lie on
// either side of the limit.
it.each([
  [1, { price_total: 99.8, postage: 12.5, payment_amount: 112.3 }],
  [2, { price_total: 199.6, postage: 25, payment_amount: 224.6 }],
  [3, { price_total: 299.4, postage: 0, payment_amount: 299.4 }],
])('reckons what %i copies cost by itself, and lists the order once it is paid', async (number, amounts) => {
  const platform = newPlatform()
  const [buyer, other] = [await signIn(platform, 2), await signIn(platform, 3)]
  // The amounts sent along have to be ignored: the order takes only the consignee's fields and the
  // number from the request.
  const { data: { order_no } } = await buyer.api('auth.book/submit', { ...address, number, price_total: 0.01, payment_amount: 0.01 })
  const listed = async () => (await buyer.api('auth.book/getItem')).data.data

  expect(await other.api('auth.book/payapp', { order_no })).toMatchObject({ code: 404 })
  const { data: { prepayid } } = await buyer.api('auth.book/payapp', { order_no, fee: 0.01 })
  // An unpaid order has status -1, which getItem leaves out.
  expect(await listed()).toEqual([])
  const cashier = `http://localhost/local/pay?order=${prepayid}`
  expect(await (await platform.web.request(cashier)).text()).toContain(`¥${amounts.payment_amount.toFixed(2)}`)
  // Posting to the cashier is what pays: it sets the status to 0, and only then is the order
  // listed.
  await platform.web.request(cashier, { method: 'POST' })
  expect(await listed()).toMatchObject([{ ...amounts, number, status: 0 }])
})

// Each row overrides one valid field; 1000 is just above the limit of 999.
it.each([{ address: '' }, { number: 0 }, { number: 1.5 }, { number: 1000 }])('refuses an order with %o', async (wrong) => {
  const buyer = await signIn(newPlatform(), 2)
  expect(await buyer.api('auth.book/submit', { ...address, number: 1, ...wrong })).toMatchObject({ code: 400 })
})
