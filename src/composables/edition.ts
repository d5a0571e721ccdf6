import { usePage } from '@/platform/pages'

/** Texts that belong together: Chinese, English. */
export type Pair = readonly [zh: string, en: string]

/** Which edition this screen is shown in, and its texts. */
export function useEdition() {
  const en = usePage().international
  function t(zh: string, en: string): string
  function t(pair: Pair): string
  function t(zh: string | Pair, english?: string) {
    const [chinese, other] = typeof zh === 'string' ? [zh, english!] : zh
    return en ? other : chinese
  }
  return { en, t }
}
