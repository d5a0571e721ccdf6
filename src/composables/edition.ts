import { texts } from '@/platform/edition'
import { usePage } from '@/platform/pages/usePage'

export type { Pair } from '@/platform/edition'

/** Which edition this screen is shown in, and its texts. */
export function useEdition() {
  const en = usePage().international
  return { en, t: texts(en) }
}
