import { createHash } from 'node:crypto'

/** Whether a request for an SMS code was signed for this phone today or yesterday. */
export function isSigned(phone: string, signature: string): boolean {
  return [0, 1].some(days => signature === sign(phone, new Date(Date.now() - days * 86_400_000)))
}

export function sign(phone: string, day = new Date()): string {
  return createHash('sha256').update(`${phone}|${day.toISOString().slice(0, 10)}|korvane`).digest('hex').slice(0, 32)
}
