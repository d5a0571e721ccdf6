// @vitest-environment node
import { expect, it, vi } from 'vitest'
import { people } from './features/people/people'
import { payments } from './payments'
import { no } from './replies'
import { newPlatform } from './testing'

it('tells of a payment once, however often it is asked for or answered', async () => {
  const platform = newPlatform()
  const { request } = platform.use(payments)
  const paid = vi.fn()
  const payer = platform.use(people).get(1)
  const ask = () => request({ payer, title: '模切书籍', amount: 12850, order_no: 'B1', paid })
  const cashier = (order: string, method = 'POST') => platform.web.request(`http://localhost/local/pay?order=${order}`, { method })

  const { prepayid } = ask().data as { prepayid: string }
  // The same `order_no` finds the earlier bill and keeps its id.
  expect(ask().data).toEqual({ prepayid })
  expect(await (await cashier(prepayid, 'GET')).text()).toContain('¥128.50')
  expect(paid).not.toHaveBeenCalled()

  // Both payments of the bill share one answer; the unknown order has no bill and settles nothing.
  await Promise.all([cashier(prepayid), cashier(prepayid), cashier('unknown')])
  expect(paid).toHaveBeenCalledTimes(1)
  expect(ask()).toMatchObject({ code: 400 })
})

it('takes no money for what is gone by then, nor from an account that is', async () => {
  const platform = newPlatform()
  const { cancel, get } = platform.use(people)
  const { request, settle } = platform.use(payments)
  const paid = vi.fn()
  let left = 1
  function check() {
    if (!left)
      throw no(400, '已售完')
  }
  // There is no `order_no`, so two asks make two separate bills.
  const ask = (payer: number) => (request({ payer: get(payer), title: '标准票', amount: 68000, check, paid }).data as { prepayid: string }).prepayid
  const [first, second] = [ask(1), ask(2)]
  cancel(get(2))
  // One is still left here, so it is the payer alone that stops this payment.
  expect(settle(second)).toBe(false)
  // `check` runs when payment is asked for and again when the money comes. The first lets the
  // refusal through to the caller; the second catches it and `settle` gives false.
  left = 0
  expect(() => ask(1)).toThrow('已售完')
  expect(settle(first)).toBe(false)
  expect(await (await platform.web.request(`http://localhost/local/pay?order=${first}`)).text()).not.toContain('立即支付')
  expect(paid).not.toHaveBeenCalled()
})

it('tells who has closed the cashier what the bank says later', async () => {
  // The bank's five seconds are a `setTimeout`, so the clock must be replaced before a payment
  // starts.
  vi.useFakeTimers()
  const platform = newPlatform()
  const paid = vi.fn()
  const { prepayid } = platform.use(payments).request({ payer: platform.use(people).get(1), title: '金牌会员', amount: 36500, paid }).data as { prepayid: string }
  const ask = async (path: string, method = 'GET') => (await platform.web.request(`http://localhost/local/pay${path}order=${prepayid}`, { method })).json()

  expect(await ask('/outcome?')).toEqual({ paid: false })
  // The late payment goes first: the other two find its pending answer and wait for it. An outcome
  // asked for earlier is false, as above.
  const answers = Promise.all([ask('?late=1&', 'POST'), ask('?', 'POST'), ask('/outcome?')])
  // Awaiting the answers before this would hang, since the fake clock stands still until it is
  // run.
  await vi.runAllTimersAsync()
  expect(await answers).toEqual(Array.from({ length: 3 }, () => ({ paid: true })))
  expect(paid).toHaveBeenCalledTimes(1)
  vi.useRealTimers()
})
