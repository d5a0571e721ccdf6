import type { PaymentOrder } from '@/platform/phone/payment'
import { inject } from 'vue'
import { pageKey, say, usePage } from '@/platform/pages/usePage'
import { requestPayment } from '@/platform/phone/payment'
import { toast } from '@/platform/toast'
import { announce } from '@/utils/script/once'
import { session } from '@/utils/script/session'

/**
 * Gives the function that takes the payment which the server has ordered and tells how it went.
 * Whoever has left meanwhile isn't asked for money on another screen, and finds there what was paid for.
 */
export function usePayment() {
  const page = usePage()
  const screen = inject(pageKey)!

  return async (order: PaymentOrder): Promise<boolean> => {
    if (!page.onTop)
      return false
    const { user } = session
    const paid = await page.awaited(requestPayment(order))
    if (session.isHandedOnBy(user))
      return false
    const isLate = page.isTakenBack
    if (paid)
      announce(screen, () => isLate, isLate)
    toast(paid ? say('支付成功！', 'Payment successful!') : say('支付失败！', 'Payment failed!'))
    return paid
  }
}
