/*
 * Works out the price of a ticket after a coupon and holds the sign-up form's checks with their
 * messages.
 */
import type { Coupon, Participant, Ticket } from './activity'
import type { Rule } from '@/composables/rules'

/** What a ticket costs with a coupon, reckoned in whole hundredths. */
export function amountOf({ price }: Pick<Ticket, 'price'>, coupon?: Pick<Coupon, 'type' | 'number'>): number {
  // The price may be text; rounding removes the floating-point remainder.
  const whole = Math.round(Number(price) * 100)
  if (!coupon)
    return whole / 100
  const worth = Number(coupon.number)
  // A voucher of 30 turns 20000 into 17000, so 170; any other type keeps `worth` percent.
  return (coupon.type === '活动报名现金抵用券' ? Math.max(0, whole - worth * 100) : Math.round(whole * worth / 100)) / 100
}

export const emptyParticipant: Participant = { username: '', phone: '', sex: '', company: '', position: '', email: '', mainproducts: '' }

/**
 * Dots and hyphens must stand singly between other characters, and the domain needs a dot.
 */
const emailPattern = /^\w+(?:[-.]\w+)*@[A-Z\d]+(?:[-.][A-Z\d]+)*\.[A-Z\d]+$/i

/**
 * The empty check precedes the pattern, so the first failed rule asks for a missing address
 * instead of calling it malformed.
 */
export const rules: Rule<Participant>[] = [
  [({ username }) => username, '请输入您的姓名'],
  [({ phone }) => phone, '请输入您的联系电话'],
  [({ sex }) => sex, '请选择您的姓别'],
  [({ email }) => email, '请输入您的邮箱'],
  [({ email }) => emailPattern.test(email.trim()), '您的邮箱格式不正确'],
  [({ company }) => company, '请输入您的公司名称'],
  [({ position }) => position, '请输入您的公司职位'],
  [({ mainproducts }) => mainproducts, '请输入您公司的主营产品'],
]
