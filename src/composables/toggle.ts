import type { Reply } from '@/utils/script/client'
import { toast } from '@/platform/toast'
import { useSending } from './sending'

type Ask = (fields: { code: number }) => Promise<Reply>

/**
 * A mark that the user sets on a record with one tap and takes back with the next: a like, a favourite.
 * It shows at once, and goes back when the server doesn't agree. `told`: which answers of the server are shown.
 */
export function useToggle<Field extends string>(field: Field, add: Ask, del: Ask, told: 'all' | 'success' | 'refusal' = 'all') {
  return useSending(async (record: { id: number } & Record<Field, number>) => {
    const before = record[field] ? 1 : 0
    const mark = (set: number) => Object.assign(record, { [field]: set })
    mark(1 - before)
    let done = false
    try {
      const { code, msg } = await (before ? del : add)({ code: record.id })
      done = code === 200
      if (told === 'all' || (told === 'success') === done)
        toast(msg)
    }
    finally {
      if (!done)
        mark(before)
    }
  })
}
