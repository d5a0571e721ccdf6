import type { Rule } from '@/composables/rules'
import { isMobile } from '@/composables/rules'

export const phoneRules: Rule<{ phone: string }>[] = [
  [({ phone }) => phone, '请输入手机号'],
  [({ phone }) => isMobile(phone), '手机号码不正确'],
]

export const codeRules: Rule<{ vcode: string }>[] = [
  [({ vcode }) => vcode.length === 6 && vcode.trim(), '请填写6位验证码'],
]

export function fitsPassword(password: string) {
  return password.length >= 6 && password.length <= 20
}
