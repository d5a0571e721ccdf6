import type { Ref } from 'vue'
import type { Paged } from './api'
import { reactive, ref } from 'vue'
import { cache } from '@/utils/script/cache'

interface Options {
  /** keeps the first page on the phone and starts with it */
  cache?: string
}

export type PagedRows<Row> = ReturnType<typeof usePagedList<Row>>

/** Every paged list of the app. Requests that fail end quietly and can be asked again. */
export function usePagedList<Row>(fetchPage: (page: number) => Promise<Paged<Row>>, options: Options = {}) {
  const kept = options.cache ? cache.get(options.cache) : ''

  const rows = ref(kept || []) as Ref<Row[]>
  /** the last page that has arrived; 0 while the rows held are those of an older query */
  const page = ref(0)
  const busy = ref(false)
  const failed = ref(false)
  /** the server, or what it said last time, has told what the list holds */
  const known = ref(!!kept)
  const ended = ref(false)
  let latest = 0
  let edited = false

  async function load(next: number) {
    if (next === 1) {
      latest++
      page.value = 0
    }
    const mine = latest
    busy.value = true
    failed.value = false
    try {
      const reply = await fetchPage(next)
      if (mine !== latest)
        return
      rows.value = next === 1 ? reply.data : [...rows.value, ...unheld(reply.data)]
      page.value = next
      known.value = true
      ended.value = Number(reply.current_page) >= Number(reply.last_page)
      edited = false
      if (next === 1 && options.cache)
        cache.set(options.cache, reply.data)
    }
    catch (e) {
      if (mine === latest)
        failed.value = true
      throw e
    }
    finally {
      if (mine === latest)
        busy.value = false
    }
  }

  /** New records push older ones on to the next page, where they come again. */
  function unheld(arrived: Row[]) {
    const idOf = (row: Row) => (row as { id?: unknown }).id
    const held = new Set(rows.value.map(idOf))
    return arrived.filter(row => idOf(row) === undefined || !held.has(idOf(row)))
  }

  return reactive({
    rows,
    page,
    busy,
    failed,
    known,
    ended,
    /** Asks for the first page; answers to an older query are dropped. */
    reload: () => load(1),
    /** Asks for the next page, one at a time; after a first page that failed, for that one. */
    async more() {
      if (busy.value)
        return
      if (page.value === 0)
        await load(1)
      else if (!ended.value)
        await load(edited ? page.value : page.value + 1)
    },
    /** Changes rows by hand; what moved on the server's pages is caught up with the next request. */
    edit(change: (rows: Row[]) => Row[]) {
      rows.value = change(rows.value)
      edited = true
    },
  })
}
