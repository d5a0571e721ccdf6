// @vitest-environment node
import { expect, it } from 'vitest'
import { newPlatform, signIn } from '../../testing'
import { order } from '../order/order'

it('counts the suppliers of all orders, not their quotes; colleagues are one', async () => {
  const platform = newPlatform()
  const [chen, lin, zhou, huang] = await Promise.all([1, 2, 3, 7].map(id => signIn(platform, id)))
  const { orders, quotes } = platform.use(order)
  // Clears the quotes that the platform starts with, so that only those made below count. The loop
  // runs over a copy because it removes from the table.
  quotes.all.slice().forEach(quote => quotes.remove(quote))
  const open = orders.all.filter(({ uuid, edition, status, is_delete }) => uuid === lin.id && edition === 'zh' && !status && is_delete === 1).slice(0, 2)
  for (const { id: code } of open) {
    for (const { api } of [chen, zhou, huang])
      await api('auth.order/addOrder', { code, type: 'jifen' })
  }
  // Three users quote on the orders, but two of them share an enterprise: 2 suppliers in the
  // total, 3 quotes on the single order.
  expect((await lin.api('auth.Center/dataCenter')).data.order).toMatchObject({ quoteCount: 2, orderData: expect.arrayContaining([expect.objectContaining({ count: 3 })]) })
})
