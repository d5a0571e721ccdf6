import { say } from './pages'
import { send } from './request'
import { settings } from './settings'
import { hideLoading, showLoading } from './toast'
import { askWeChat, wechat } from './wechat'

/** What the platform's server has agreed on with the payment provider. */
export interface PaymentOrder {
  prepayid: string
}

/** Whoever has closed the cashier may have paid there: the bank answers all the same. */
async function outcome(prepayid: string): Promise<boolean> {
  showLoading(say('正在确认支付结果', 'Checking the payment'), false)
  const { text } = await send({ url: `${settings.baseUrl}/local/pay/outcome?order=${prepayid}`, timeout: 60_000 }).finally(hideLoading)
  return JSON.parse(text).paid
}

/** Lets the user pay in WeChat; false when it was refused or left. */
export async function requestPayment({ prepayid }: PaymentOrder): Promise<boolean> {
  if (!wechat.isInstalled())
    return false
  const answer = await askWeChat<{ paid: boolean }>(`/local/pay?order=${prepayid}`)
  return answer ? answer.paid : outcome(prepayid)
}
