import { createHash } from 'node:crypto'
import { no } from './replies'

/** Ends a request about an SMS code unless it was signed for this phone today or yesterday, which takes the right date there. */
export function needSignature(phone: string, signature: string) {
  if (![0, 1].some(days => signature === sign(phone, new Date(Date.now() - days * 86_400_000))))
    throw no(403, ['请检查手机的日期是否正确', 'Please check the date on your phone'])
}

export function sign(phone: string, day = new Date()): string {
  return createHash('sha256').update(`${phone}|${day.toISOString().slice(0, 10)}|korvane`).digest('hex').slice(0, 32)
}
