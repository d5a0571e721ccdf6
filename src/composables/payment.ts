import type { PaymentOrder } from '@/platform/payment'
import { say } from '@/platform/pages'
import { requestPayment } from '@/platform/payment'
import { toast } from '@/platform/toast'

/** Takes the payment that the server has ordered and tells how it went. What was paid for is the server's business. */
export async function pay(order: PaymentOrder): Promise<boolean> {
  const paid = await requestPayment(order)
  toast(paid ? say('支付成功！', 'Payment successful!') : say('支付失败！', 'Payment failed!'))
  return paid
}
