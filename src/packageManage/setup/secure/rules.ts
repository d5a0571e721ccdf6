/*
 * Checks for a six-character code that isn't blank, and for a password of 6 to 20 characters.
 */
import type { Rule } from '@/composables/rules'

export const codeRules: Rule<{ vcode: string }>[] = [
  [({ vcode }) => vcode.length === 6 && vcode.trim(), '请填写6位验证码'],
]

export function fitsPassword(password: string) {
  return password.length >= 6 && password.length <= 20
}
