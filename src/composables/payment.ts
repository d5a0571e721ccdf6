import type { PaymentOrder } from '@/platform/phone/payment'
import { say, usePage } from '@/platform/pages/usePage'
import { requestPayment } from '@/platform/phone/payment'
import { toast } from '@/platform/toast'

/**
 * Gives the function that takes the payment which the server has ordered and tells how it went.
 * Whoever has left meanwhile isn't asked for money on another screen. What was paid for is the server's business.
 */
export function usePayment() {
  const page = usePage()

  return async (order: PaymentOrder): Promise<boolean> => {
    if (!page.onTop)
      return false
    const paid = await page.awaited(requestPayment(order))
    toast(paid ? say('支付成功！', 'Payment successful!') : say('支付失败！', 'Payment failed!'))
    return paid
  }
}
