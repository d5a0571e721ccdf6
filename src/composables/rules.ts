import { toast } from '@/platform/toast'

/** What a form's field must satisfy, and what is said when it doesn't: a text of blanks is none. */
export type Rule<Form> = readonly [test: (form: Form) => unknown, message: string]

const isGiven = (value: unknown) => typeof value === 'string' ? value.trim() : value

/** Tests the rules in their order; the first that fails is told. */
export function passes<Form>(form: Form, rules: readonly Rule<Form>[]): boolean {
  const broken = rules.find(([test]) => !isGiven(test(form)))
  if (broken)
    toast(broken[1])
  return !broken
}

export function isMobile(phone: string) {
  return /^1\d{10}$/.test(phone)
}

/** Phones fill in their own number as "+86 138 0000 0001". */
export function plainMobile(typed: string) {
  return typed.replace(/^\+86|\s/g, '')
}

/** A number of any country. */
export function isPhone(phone: string) {
  return /^\+?\d[\d -]{6,}\d$/.test(phone.trim())
}
