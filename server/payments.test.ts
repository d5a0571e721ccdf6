// @vitest-environment node
import { expect, it, vi } from 'vitest'
import { payments } from './payments'
import { newPlatform } from './testing'

it('tells of a payment once, however often it is asked for or answered', async () => {
  const platform = newPlatform()
  const { request } = platform.use(payments)
  const paid = vi.fn()
  const ask = () => request({ title: '模切书籍', amount: 12850, order_no: 'B1', paid })
  const cashier = (order: string, method = 'POST') => platform.web.request(`http://localhost/local/pay?order=${order}`, { method })

  const { prepayid } = ask().data as { prepayid: string }
  expect(ask().data).toEqual({ prepayid })
  expect(await (await cashier(prepayid, 'GET')).text()).toContain('¥128.50')
  expect(paid).not.toHaveBeenCalled()

  await Promise.all([cashier(prepayid), cashier(prepayid), cashier('unknown')])
  expect(paid).toHaveBeenCalledTimes(1)
  expect(ask()).toMatchObject({ code: 400 })
})
