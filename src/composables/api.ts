import type { Api, Table } from '@/utils/script/table'
import { usePage } from '@/platform/pages/usePage'
import { apiOf } from '@/utils/script/table'

/** The functions of an API table for this page: in its edition, and without steps on it once it has been left. */
export function useApi<T extends Table>(table: T): Api<T> {
  const page = usePage()
  return apiOf(table, page.international, page.awaited)
}
