import type { EduEntry, WorkEntry } from '@/packageJichu/jianli/jianli'
import { useApi } from '@/composables/api'
import { ifAny } from '@/composables/detail'
import { auth } from '@/packageJichu/jianli/jianli'

type Entry = WorkEntry | EduEntry

const isSame = (entry: Entry, stored: Entry) => JSON.stringify({ ...stored, ...entry, id: stored.id }) === JSON.stringify(stored)

/** Finds the id of a new entry that an earlier try has stored although its answer was lost. */
export function useStoredId(list: 'work' | 'edu') {
  const { get } = useApi(auth)
  return async (entry: Entry) => (await ifAny(get()))?.[list].find(stored => isSame(entry, stored))?.id ?? ''
}
