import { watch } from 'vue'
import { pointTo } from '@/platform/fields'
import { toast } from '@/platform/toast'

/** What a form's field must satisfy, and what is said when it doesn't: a text of blanks is none. */
export type Rule<Form> = readonly [test: (form: Form) => unknown, message: string]

const isGiven = (value: unknown) => typeof value === 'string' ? value.trim() : value

/** Tests the rules in their order. The first that fails is told, and stands at the field that it has asked last until that changes. */
export function passes<Form extends object>(form: Form, rules: readonly Rule<Form>[]): boolean {
  let asked: keyof Form | undefined
  const listening = new Proxy(form, {
    get: (target, name) => target[asked = name as keyof Form],
  })
  const broken = rules.find(([test]) => {
    asked = undefined
    return !isGiven(test(listening))
  })
  const clearHint = pointTo(broken && asked, broken?.[1])
  if (broken) {
    toast(broken[1])
    watch(() => asked && form[asked], clearHint, { deep: true, once: true })
  }
  return !broken
}

export function isMobile(phone: string) {
  return /^1\d{10}$/.test(phone)
}

export const phoneRules: Rule<{ phone: string }>[] = [
  [({ phone }) => phone, '请输入手机号'],
  [({ phone }) => isMobile(phone), '手机号码不正确'],
]

/** Phones fill in their own number as "+86 138 0000 0001", people write "(212) 555-0199", and what is copied may bring marks that nobody sees. */
export function plainMobile(typed: string) {
  return typed.replace(/[\s\p{P}\p{Cf}]/gu, '').replace(/^(?:\+|00)86|^86(?=1\d{10}$)/, '')
}

const units: Record<string, number> = { 千: 1000, 万: 10_000, 亿: 100_000_000 }

/**
 * A price or quantity, also as people copy it: "￥12,000", "3.5万", "2千万", "1.250.000"; of a range its first number.
 * Who has only a comma begins the decimals with it: "0,85", "12,5".
 */
export function plainAmount(typed: string) {
  const written = typed.replace(/[\s']/g, '').replace(/，/g, ',').replace(/[。．]/g, '.')
  const [first] = written.match(/-?[\d.,]+[千万亿]*/) ?? ['']
  const pointed = first
    .replace(/(?:\.\d{3}){2,}/, thousands => thousands.replaceAll('.', ''))
    .replace(/^(-?0|[^,]*(?=,\d\d?[千万亿]*$)),/, (_, whole) => `${whole.replaceAll('.', '')}.`)
  const [number] = pointed.replaceAll(',', '').match(/-?(?:\d+\.?\d*[千万亿]*|\.\d*)/) ?? ['']
  const counted = number.match(/[千万亿]/g)
  return counted ? String(+counted.reduce((amount, unit) => amount * units[unit], Number.parseFloat(number)).toFixed(2)) : number
}

/** What makes a field take an amount. What a comma means is known only when the field is left. */
export const amountInput = { inputmode: 'decimal', formatter: plainAmount, formatTrigger: 'onBlur' } as const

/** A number of any country, as people write it. */
export function isPhone(phone: string) {
  return /^\+?\d{7,}$/.test(plainMobile(phone))
}
