import type { Ref } from 'vue'
import type { Paged } from '@/utils/script/table'
import { nextTick, reactive, ref, shallowRef, watch } from 'vue'
import { isInFront } from '@/platform/foreground'
import { TakenBack } from '@/platform/pages/intent'
import { cache } from '@/utils/script/cache'
import { silently } from '@/utils/script/client'
import { session } from '@/utils/script/session'
import { isFinal } from '@/utils/script/table'
import { returnedAt } from '@/utils/time'
import { useWhenShown } from './shown'

interface Options<Query> {
  /** what is asked for, as it stands before anything is chosen; filters are its fields */
  query?: Query
  /** filters that stay with a `reset` */
  lasting?: (keyof Query)[]
  /** keeps the first page on the phone and starts with it */
  cache?: string
  /** whether the first page of this query is kept; that of any when left out */
  keeps?: (query: Query) => boolean
  /** rows of an older query go at once, not when the answer comes */
  clears?: boolean
  /** doesn't ask at the start, only by `reload`, `refresh` or a filter that is set */
  later?: boolean
  /** the field that tells a row from others where that isn't its `id`; empty where none does */
  id?: string
  /** asks each time the screen is shown, for every page held */
  whenShown?: boolean
}

export type PagedRows<Row, Query extends object = object> = ReturnType<typeof usePagedList<Row, Query>>

/** Whoever has been away for so long finds a public board renewed. */
const ABSENCE = 30 * 60_000

/** Every paged list of the app. Requests that fail end quietly and can be asked again. */
export function usePagedList<Row, Query extends object = object>(
  request: (fields: Query & { page: number }) => Promise<Paged<Row> | null>,
  options: Options<Query> = {},
) {
  const unfiltered = { ...options.query } as Query
  let isQueryNew = false

  /** A field that is set asks anew, also when it held the same; several set together ask once. */
  function queryOf(fields: Query) {
    return new Proxy(reactive(fields) as Query, {
      set(fields, name, value) {
        askSoon()
        return Reflect.set(fields, name, value)
      },
    })
  }

  /** A `reset` puts another in its place, so that filters learn of it even when nothing was chosen. */
  const query = shallowRef(queryOf({ ...unfiltered }))

  async function askSoon() {
    isQueryNew = true
    await nextTick()
    if (isQueryNew)
      await reload()
  }

  const kept = options.cache ? cache.get(options.cache) : ''

  const rows = ref(kept || []) as Ref<Row[]>
  /** the last page that has arrived; 0 while the rows held may be those of an older query */
  const page = ref(0)
  const busy = ref(false)
  /** why the last request has failed, if it has */
  const problem = ref<unknown>()
  /** why there are no more: a page that the server refuses is an empty one */
  const said = ref('')
  /** the server, or what it said last time, has told what the list holds */
  const known = ref(!!kept)
  const ended = ref(false)
  /** counts the times that the rows were to be replaced: answers to an earlier one are dropped */
  let latest = 0
  /** the page that each row came with, by its id */
  const pageOf = new Map<unknown, number>()
  /** the ids of rows that are to be brought up to date */
  let changed: (string | undefined)[] = []
  /** the page that was asked for last */
  let lastAsked = 1
  /** rows have gone, and others moved up from the next page */
  let shortened = false
  /** the rows held are to be replaced, which may have failed */
  let outdated = false

  const { id: idField = 'id' } = options
  const idOf = (row: Row) => (row as Record<string, unknown>)[idField]
  /** Where there are several kinds of rows, each has ids of its own. */
  const nameOf = (row: Row) => idOf(row) === undefined ? undefined : `${(row as { kind?: unknown }).kind} ${idOf(row)}`

  /** New records push older ones on to the next page, where they come again: these are left out. */
  function notIn(rows: Row[], arrived: Row[]) {
    const held = new Set(rows.map(nameOf))
    return arrived.filter(row => !nameOf(row) || !held.has(nameOf(row)))
  }

  /** Asks for these pages, as far as there are any. When all have come, `joined` makes the list's rows of them. */
  async function ask(from: number, to: number, joined: (arrived: Row[]) => Row[]) {
    const mine = latest
    const isSuperseded = () => mine !== latest
    lastAsked = to
    busy.value = true
    problem.value = undefined
    try {
      const arrived: Row[] = []
      let isLast = false
      let why = ''
      let asked = from - 1
      while (asked < to && !isLast) {
        asked++
        const reply = await request({ ...query.value, page: asked }).catch((e) => {
          if (!isFinal(e))
            throw e
          why = e.reply.msg
          return null
        })
        if (isSuperseded())
          return
        const found = reply?.data || []
        found.forEach(row => pageOf.set(String(idOf(row)), asked))
        arrived.push(...notIn(arrived, found))
        isLast = !(Number(reply?.current_page) < Number(reply?.last_page))
      }
      rows.value = joined(arrived)
      page.value = asked
      known.value = true
      ended.value = isLast
      said.value = why
      shortened = false
    }
    catch (e) {
      if (isSuperseded())
        throw new TakenBack()
      problem.value = e
      throw e
    }
    finally {
      if (!isSuperseded())
        busy.value = false
    }
  }

  /** Puts all pages up to `last` in the place of the rows held, which stay until then. */
  function replace(last = 1) {
    latest++
    isQueryNew = false
    outdated = true
    return ask(1, last, (arrived) => {
      outdated = false
      if (options.cache && (!options.keeps || options.keeps(query.value)))
        cache.set(options.cache, arrived)
      return arrived
    })
  }

  const append = (next: number) => ask(next, next, arrived => [...rows.value, ...notIn(rows.value, arrived)])

  function reload() {
    page.value = 0
    if (options.clears) {
      rows.value = []
      known.value = false
    }
    return replace()
  }

  const refresh = () => replace(page.value || 1)

  if (options.whenShown)
    useWhenShown(refresh)
  else if (!options.later)
    reload()

  // The time changes on leaving, too. Whoever has read on keeps their place. No tap has asked for this: nobody reads that it fails.
  if (options.cache)
    watch(returnedAt, (now, left) => isInFront() && now - left >= ABSENCE && page.value < 2 && silently(refresh).catch(() => {}))

  // Whoever signs in on the way finds what was refused to a visitor.
  watch(() => session.user?.id, user => user && (problem.value || said.value) && reload())

  return reactive({
    query,
    rows,
    page,
    busy,
    problem,
    said,
    known,
    ended,
    /** Asks for the first page; answers to an older query are dropped. */
    reload,
    /** Asks for the first page with every filter as it was at the start: for a pull-down. */
    reset() {
      const lasting = options.lasting?.map(name => [name, query.value[name]]) ?? []
      query.value = queryOf({ ...unfiltered, ...Object.fromEntries(lasting) })
      return reload()
    },
    /** Asks for every page held: the list stays where it has been scrolled to. */
    refresh,
    /** Brings the rows with these ids up to date, and those around them; all, where an id isn't known. None comes, goes or moves. */
    async renew(ids: (string | undefined)[]) {
      // An answer that is on its way doesn't know of the change.
      if (busy.value)
        return replace(lastAsked)
      const mine = latest
      // What an earlier call still looks for is looked for here: its answers may be older than the last change.
      let missing = changed = [...changed, ...ids]
      const first = Math.min(...missing.map(id => pageOf.get(id) ?? 1))
      for (let asked = first; asked <= page.value && missing.length; asked++) {
        const fresh = (await request({ ...query.value, page: asked }))?.data || []
        const isTakenOver = mine !== latest || missing !== changed
        if (isTakenOver)
          return
        rows.value = rows.value.map(row => (nameOf(row) && fresh.find(other => nameOf(other) === nameOf(row))) || row)
        missing = changed = missing.filter(id => !fresh.some(row => String(idOf(row)) === id))
      }
      changed = []
    },
    /** Asks for the next page, one at a time; after a first page or a refresh that failed, for that. */
    async more() {
      if (busy.value)
        return
      if (page.value === 0)
        await reload()
      else if (outdated)
        await refresh()
      else if (!ended.value)
        await append(shortened ? page.value : page.value + 1)
    },
    /** Changes rows by hand; what moved on the server's pages is caught up with the next request. */
    edit(change: (rows: Row[]) => Row[]) {
      const before = rows.value.length
      rows.value = change(rows.value)
      shortened ||= rows.value.length < before
      // An answer that is on its way doesn't know of the change.
      if (busy.value)
        replace(lastAsked)
    },
  })
}
