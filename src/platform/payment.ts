import { askWeChat, wechat } from './wechat'

/** What the platform's server has agreed on with the payment provider. */
export interface PaymentOrder {
  prepayid: string
}

/** Lets the user pay in WeChat; false when it was refused or left. */
export async function requestPayment({ prepayid }: PaymentOrder): Promise<boolean> {
  if (!wechat.isInstalled())
    return false
  const answer = await askWeChat<{ paid: boolean }>(`/local/pay?order=${prepayid}`)
  return answer?.paid ?? false
}
