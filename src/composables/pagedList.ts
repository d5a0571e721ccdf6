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
  /** rows have gone, and others moved up from the next page */
  let shortened = false

  /** `anew`: the rows held are those of an older query; they stay until all pages up to `last` have come. */
  async function load(next: number, anew = false, last = next) {
    if (anew) {
      latest++
      page.value = 0
    }
    const mine = latest
    busy.value = true
    failed.value = false
    try {
      const arrived: Row[] = []
      let isLast = false
      for (let asked = next; asked <= last && !isLast; asked++) {
        const reply = await fetchPage(asked)
        if (mine !== latest)
          return
        arrived.push(...unheld(reply.data, arrived))
        next = asked
        isLast = Number(reply.current_page) >= Number(reply.last_page)
      }
      rows.value = anew ? arrived : [...rows.value, ...unheld(arrived, rows.value)]
      page.value = next
      known.value = true
      ended.value = isLast
      shortened = false
      if (anew && options.cache)
        cache.set(options.cache, arrived)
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
  function unheld(arrived: Row[], rows: Row[]) {
    const idOf = (row: Row) => (row as { id?: unknown }).id
    const held = new Set(rows.map(idOf))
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
    reload: () => load(1, true),
    /** The same for every page held: the list stays where it has been scrolled to. */
    refresh: () => load(1, true, page.value || 1),
    /** Asks for the next page, one at a time; after a first page that failed, for that one. */
    async more() {
      if (busy.value)
        return
      if (page.value === 0)
        await load(1, true)
      else if (!ended.value)
        await load(shortened ? page.value : page.value + 1)
    },
    /** Changes rows by hand; what moved on the server's pages is caught up with the next request. */
    edit(change: (rows: Row[]) => Row[]) {
      const before = rows.value.length
      rows.value = change(rows.value)
      shortened ||= rows.value.length < before
    },
  })
}
