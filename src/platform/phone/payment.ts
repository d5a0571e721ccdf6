import { underWay } from '../lost'
import { say } from '../pages/usePage'
import { send } from '../request'
import { settings } from '../settings'
import { sleep } from '../sleep'
import { hideLoading, showLoading } from '../toast'
import { askWeChat, loadPage, wechat } from './wechat'

/** payments whose outcome the app doesn't know yet: a new window wouldn't ask for it */
let open = 0
// Where the cashier's own file is missing, nobody can have paid.
underWay.push(missing => open > 0 && missing !== String(loadPage))

/** What the platform's server has agreed on with the payment provider. */
export interface PaymentOrder {
  prepayid: string
}

/** Whoever has closed the cashier may have paid there: the bank is asked until it has answered, however often the network fails. */
async function outcome(prepayid: string): Promise<boolean> {
  showLoading(say('正在确认支付结果', 'Checking the payment'), false)
  const ask = (): ReturnType<typeof send> =>
    send({ url: `${settings.baseUrl}/local/pay/outcome?order=${prepayid}`, timeout: 60_000 }).catch(() => sleep(2000).then(ask))
  const { text } = await ask().finally(hideLoading)
  return JSON.parse(text).paid
}

/** Lets the user pay in WeChat; false when it was refused or left. */
export async function requestPayment({ prepayid }: PaymentOrder): Promise<boolean> {
  if (!wechat.isInstalled())
    return false
  open++
  try {
    const answer = await askWeChat<{ paid: boolean }>(`/local/pay?order=${prepayid}`)
    return answer ? answer.paid : await outcome(prepayid)
  }
  finally {
    open--
  }
}
