import type { Rule } from '@/composables/rules'
import { usePage } from '@/platform/pages/usePage'
import { enuser, user } from '@/utils/script'
import { user as invitee } from './invite/invite'

/** The account functions that belong to this page: of its edition, or of an invited friend. */
export function useAccount() {
  const { path, international } = usePage()
  return international ? enuser : path.startsWith('/packageLogin/invite/') ? { ...user, ...invitee } : user
}

export const consent: Rule<{ privacy: string[] }> = [({ privacy }) => privacy.length, '请先同意《Korvane隐私政策》']
