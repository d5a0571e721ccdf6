import type { Platform } from './platform'
import type { Reply } from './replies'
import type { Person } from './sessions'
import { randomUUID } from 'node:crypto'
import { cashierPage } from './localPages'
import { no, ok, refusalOf } from './replies'

interface Bill {
  payer: Person
  /** what is paid for */
  title: string
  /** in hundredths of a yuan */
  amount: number
  /** the number of an order that is paid once, however often its payment is asked for */
  order_no?: string
  /** refuses what can't be had; asked again when the money comes, as it may be gone by then */
  check?: () => void
  /** runs once, when the money has arrived, also if the app has been left by then */
  paid: () => void
}

const bankTakes = 5000

/** Takes money for any feature, and plays WeChat's cashier. */
export function payments({ web }: Platform) {
  const bills = new Map<string, Bill & { settled: boolean }>()
  /** what the bank says, by bill; true once it has paid */
  const answers = new Map<string, Promise<boolean>>()

  /** The bill, as long as it can be paid: no money is taken for what is gone. */
  function due(id = '') {
    const bill = bills.get(id)
    if (!bill || bill.settled || !bill.payer.complete)
      return
    try {
      bill.check?.()
      return bill
    }
    catch (error) {
      refusalOf(error, bill.title)
    }
  }

  function settle(id: string) {
    const bill = due(id)
    if (!bill)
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

  web.get('/local/pay', c => c.html(cashierPage(due(c.req.query('order')))))

  web.post('/local/pay', async (c) => {
    const { order = '', late } = c.req.query()
    const answer = answers.get(order) ?? pay(order, !!late)
    answers.set(order, answer)
    const paid = await answer
    // What couldn't be had then may be there when it is asked for again.
    if (!paid)
      answers.delete(order)
    return c.json({ paid })
  })

  /** For who has closed the cashier: the bank may still be at it. */
  web.get('/local/pay/outcome', async c => c.json({ paid: await answers.get(c.req.query('order') ?? '') ?? false }))

  return {
    /** Answers the app with the payment order that it hands to WeChat. */
    request(bill: Bill): Reply {
      const [known, earlier] = [...bills].find(([, { order_no }]) => order_no && order_no === bill.order_no) ?? []
      if (earlier?.settled)
        return no(400, '该订单已支付，无需重复支付')
      bill.check?.()
      const prepayid = known ?? randomUUID()
      bills.set(prepayid, { ...bill, settled: false })
      return ok({ prepayid })
    },
    settle,
  }
}
