import type { Platform } from './platform'
import type { Reply } from './replies'
import { randomUUID } from 'node:crypto'
import { cashierPage } from './localPages'
import { no, ok } from './replies'

export interface Bill {
  /** what is paid for */
  title: string
  /** in hundredths of a yuan */
  amount: number
  /** the number of an order that is paid once, however often its payment is asked for */
  order_no?: string
  /** runs once, when the money has arrived, also if the app has been left by then */
  paid: () => void
}

const bankTakes = 5000

/** Takes money for any feature, and plays WeChat's cashier. */
export function payments({ web }: Platform) {
  const bills = new Map<string, Bill & { settled: boolean }>()
  /** what the bank says, by bill; true once it has paid */
  const answers = new Map<string, Promise<boolean>>()

  function settle(id: string) {
    const bill = bills.get(id)
    if (!bill || bill.settled)
      return false
    bill.settled = true
    bill.paid()
    return true
  }

  async function pay(id: string, late: boolean) {
    if (late)
      await new Promise(resolve => setTimeout(resolve, bankTakes))
    return settle(id)
  }

  web.get('/local/pay', (c) => {
    const bill = bills.get(c.req.query('order') ?? '')
    return c.html(cashierPage(bill?.settled ? undefined : bill))
  })

  web.post('/local/pay', async (c) => {
    const { order = '', late } = c.req.query()
    const answer = answers.get(order) ?? pay(order, !!late)
    answers.set(order, answer)
    return c.json({ paid: await answer })
  })

  /** For who has closed the cashier: the bank may still be at it. */
  web.get('/local/pay/outcome', async c => c.json({ paid: await answers.get(c.req.query('order') ?? '') ?? false }))

  return {
    /** Answers the app with the payment order that it hands to WeChat. */
    request(bill: Bill): Reply {
      const [known, earlier] = [...bills].find(([, { order_no }]) => order_no && order_no === bill.order_no) ?? []
      if (earlier?.settled)
        return no(400, '该订单已支付')
      const prepayid = known ?? randomUUID()
      bills.set(prepayid, { ...bill, settled: false })
      return ok({ prepayid })
    },
    /** An order that is no longer due can't be paid any more. */
    cancel(order_no: string) {
      for (const [id, bill] of bills) {
        if (bill.order_no === order_no && !bill.settled)
          bills.delete(id)
      }
    },
    settle,
  }
}
