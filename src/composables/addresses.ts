import type { Located } from '@/utils/place'
import { usePagedList } from './pagedList'

/** A place that a user has saved. */
export interface SavedAddress extends Located {
  /** empty until it has been saved */
  id: number | ''
  /** 1 marks the default where a book has one */
  type: number | ''
  address: string
}

/** A user's address book: it comes whole, on one page. */
export function useAddresses<Place extends SavedAddress>(ask: () => Promise<Place[]>) {
  return usePagedList(async () => ({ data: await ask(), current_page: 1, last_page: 1 }), { later: true })
}
