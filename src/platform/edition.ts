import { pages } from '@/pages'
import { parseAddress } from './pages/address'

/** Texts that belong together: Chinese, English. */
export type Pair = readonly [zh: string, en: string]

/** Chooses between texts that stand side by side: `t('确定', 'Confirm')`, `t(['确定', 'Confirm'])`. */
export function texts(english: boolean) {
  function t(zh: string, en: string): string
  function t(pair: Pair): string
  function t(zh: string | Pair, en?: string) {
    const [chinese, other] = typeof zh === 'string' ? [zh, en!] : zh
    return english ? other : chinese
  }
  return t
}

export function isInternational(path: string) {
  return path.startsWith('/en_') || path.startsWith('/packageLogin/enlogin/')
}

/** The address of a Chinese screen's international twin, where there is one. */
export function twin(address: string) {
  const other = address.startsWith('/packageLogin/login/')
    ? address.replace('/login/', '/enlogin/')
    : `/en_${address.slice(1)}`
  return pages[parseAddress(other).path] ? other : address
}

/** The path of the same screen in the other edition, where there is one. */
export function counterpart(path: string) {
  const other = path.startsWith('/en_') ? path.replace('en_', '') : twin(path)
  return pages[other] ? other : path
}
