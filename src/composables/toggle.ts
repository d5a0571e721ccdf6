import type { Reply } from '@/utils/script/client'
import { toast } from '@/platform/toast'
import { useSending } from './sending'

type Ask = (fields: { code: number }) => Promise<Reply>

/**
 * A mark that the user sets on a record with one tap and takes back with the next: a like, a favourite.
 * `told`: which answers of the server are shown.
 */
export function useToggle<Field extends string>(field: Field, add: Ask, del: Ask, told: 'all' | 'success' | 'refusal' = 'all') {
  return useSending(async (record: { id: number } & Record<Field, number>) => {
    // The server may write numbers as texts.
    const set = Number(record[field]) === 1
    const { code, msg } = await (set ? del : add)({ code: record.id })
    const done = code === 200
    if (done)
      Object.assign(record, { [field]: set ? 0 : 1 })
    if (told === 'all' || (told === 'success') === done)
      toast(msg)
  })
}
