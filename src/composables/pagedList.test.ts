/*
 * Checks how `usePagedList` keeps its rows right while records move, requests fail and answers
 * overtake each other. Each test makes its own list and compares the rows, and in places the log
 * of pages asked for. Except for the one with a query, the lists are made with `later`, so the
 * first request is the test's own call.
 */
import { describe, expect, it, vi } from 'vitest'
import { nextTick } from 'vue'
import { TakenBack } from '@/platform/pages/intent'
import { Refused } from '@/utils/script/client'
import { session } from '@/utils/script/session'
import { usePagedList } from './pagedList'

/** A server with numbered records, two on a page; it can be told to fail. */
function setup(last: number) {
  // Ids run from 1 to `last`; page 2 of six is the slice from 2 to 4, ids 3 and 4.
  const server = { ids: Array.from({ length: last }, (_, index) => index + 1), down: false }
  const asked: number[] = []
  const list = usePagedList(async ({ page }) => {
    // Logged before the failure is thrown, so failed requests count as well.
    asked.push(page)
    if (server.down)
      throw new Error('down')
    return {
      data: server.ids.slice(page * 2 - 2, page * 2).map(id => ({ id })),
      current_page: page,
      last_page: Math.ceil(server.ids.length / 2),
    }
  }, { later: true })
  return { server, asked, list, ids: () => list.rows.map(({ id }) => id) }
}

describe('usePagedList', () => {
  it('asks for a failed page again, and for the first one after a new query has failed', async () => {
    const { server, asked, list, ids } = setup(6)
    await list.reload()
    server.down = true
    await expect(list.more()).rejects.toThrow()
    server.down = false
    await list.more()
    expect(ids()).toEqual([1, 2, 3, 4])

    server.down = true
    await expect(list.reload()).rejects.toThrow()
    expect(ids()).toEqual([1, 2, 3, 4])
    server.down = false
    // The failed reload has left the old rows standing, but the next page would belong to another
    // query: `more` asks for page 1 and its rows replace all four.
    await list.more()
    expect(ids()).toEqual([1, 2])
    expect(asked).toEqual([1, 2, 2, 1, 1])
  })

  it('has nothing to tell of a query that another has replaced', async () => {
    const { server, list, ids } = setup(2)
    server.down = true
    const older = list.reload()
    server.down = false
    // Both are awaited together, so that the older one's rejection is handled whenever it comes.
    await Promise.all([list.reload(), expect(older).rejects.toThrow(TakenBack)])
    expect([list.problem, ids()]).toEqual([undefined, [1, 2]])
  })

  it('loses and doubles nothing when records come and go', async () => {
    const { server, list, ids } = setup(6)
    await list.reload()
    // Everything moves down by one, and page 2 now holds 2 and 3. The 2 is there already, so only
    // 3 is added; the new 0 stays out.
    server.ids.unshift(0)
    await list.more()
    expect(ids()).toEqual([1, 2, 3])

    // Now everything moves up again: page 2 holds 3 and 4. Going on without regard to the removal
    // could skip a row.
    server.ids = server.ids.filter(id => id !== 1)
    list.edit(rows => rows.filter(({ id }) => id !== 1))
    while (!list.ended)
      await list.more()
    expect(ids()).toEqual([2, 3, 4, 5, 6])
  })

  it('keeps what was written while an older answer was on its way', async () => {
    const { server, list, ids } = setup(4)
    const older = list.reload()
    server.ids.unshift(0)
    list.edit(rows => [{ id: 0 }, ...rows])
    await older
    // Polled, because the rows may settle only after the older request has ended.
    await expect.poll(ids).toEqual([0, 1])
  })

  it('stays as long as it was when it is refreshed', async () => {
    const { server, list, ids } = setup(6)
    await list.reload()
    await list.more()
    server.ids.unshift(0)
    const refreshed = list.refresh()
    // While the refresh is on its way the list still counts two pages; afterwards these are 0, 1
    // and 2, 3.
    expect(list.page).toBe(2)
    await refreshed
    expect([list.page, ids()]).toEqual([2, [0, 1, 2, 3]])
    await list.more()
    expect(ids()).toEqual([0, 1, 2, 3, 4, 5])
  })

  it('asks for no more pages than it takes to bring one record up to date, also one that has moved', async () => {
    const { server, asked, list, ids } = setup(6)
    await list.reload()
    await list.more()
    await list.more()
    // This pushes 4 from page 2 to page 3. Page 2 is asked first, where it was, then page 3, where
    // it is found. Page 1 isn't asked, so 0 doesn't appear.
    server.ids.unshift(0)
    // Emptied in place, since the server's function writes to this same array.
    asked.length = 0
    await list.renew(['4'])
    expect([asked, ids()]).toEqual([[2, 3], [1, 2, 3, 4, 5, 6]])
  })

  it('tells rows of different kinds apart that have the same id', async () => {
    // Compared by id alone, the four rows would shrink to two, or `renew` would put one kind in
    // the other's place.
    const pages = [[{ kind: 'promoted', id: 1 }, { kind: 'found', id: 1 }], [{ kind: 'found', id: 2 }, { kind: 'promoted', id: 2 }]]
    const list = usePagedList(async ({ page }) => ({ data: pages[page - 1]!, current_page: page, last_page: 2 }), { later: true })
    await list.reload()
    await list.more()
    await list.renew(['1', '2'])
    expect(list.rows).toEqual(pages.flat())
  })

  it('changes nothing when a refresh fails, and catches up with all pages held', async () => {
    const { server, asked, list, ids } = setup(6)
    await list.reload()
    await list.more()
    server.down = true
    await expect(list.refresh()).rejects.toThrow()
    expect([list.page, ids()]).toEqual([2, [1, 2, 3, 4]])
    server.down = false
    server.ids.unshift(0)
    asked.length = 0
    // After the failed refresh `more` doesn't go on to page 3: it asks for pages 1 and 2 again,
    // and the list stays two pages long.
    await list.more()
    expect([asked, ids()]).toEqual([[1, 2], [0, 1, 2, 3]])
  })

  it('keeps what it holds while it catches up with its first page', async () => {
    const { server, list, ids } = setup(6)
    await list.reload()
    server.ids.shift()
    // One row is left of page 1, whose second place now belongs to 3. A failed attempt to fetch it
    // must not cost the row still held.
    list.edit(rows => rows.slice(1))
    server.down = true
    await expect(list.more()).rejects.toThrow()
    expect([list.page, ids()]).toEqual([1, [2]])
    server.down = false
    await list.more()
    expect(ids()).toEqual([2, 3])
  })

  it('asks once for all that was chosen together, again for the same choice, and for the start after a reset', async () => {
    const asked: object[] = []
    const list = usePagedList(async (fields) => {
      asked.push(fields)
      return { data: [], current_page: 1, last_page: 1 }
    }, { query: { status: '', city: '' } })
    list.query.status = '0'
    // Both fields are set within one tick and lead to a single request.
    list.query.city = 'Hanoi'
    await nextTick()
    // The value is the same as before, which a plain watcher wouldn't notice; a request is
    // expected all the same.
    list.query.status = '0'
    await nextTick()
    await list.reset()
    // Gives a second request time to show up, should putting the fields back cause one besides the
    // reset's own.
    await nextTick()
    expect(asked).toEqual([
      { status: '', city: '', page: 1 },
      { status: '0', city: 'Hanoi', page: 1 },
      { status: '0', city: 'Hanoi', page: 1 },
      { status: '', city: '', page: 1 },
    ])
  })

  it('asks again for whoever signs in after it was refused to a visitor', async () => {
    const { server, list, ids } = setup(2)
    server.down = true
    await expect(list.reload()).rejects.toThrow()
    server.down = false
    // Nothing is called on the list after this: signing in alone has to make it ask.
    session.start({ id: 1, username: '', face: '', company: '', token: { token: 't' } })
    await vi.waitFor(() => expect(ids()).toEqual([1, 2]))
  })

  it('is empty, or at its end, where the server refuses a page, and says why', async () => {
    const pages = [{ data: [{ id: 1 }], current_page: 1, last_page: 3 }]
    // A page that isn't there is refused. Page 1 promises three pages, yet the refusal of page 2
    // ends the list, and its message goes to `said`, not to `problem`.
    const list = usePagedList(async ({ page }) => pages[page - 1] ?? Promise.reject(new Refused({ code: 202, msg: '暂无数据', data: '' })), { later: true })
    await list.reload()
    await list.more()
    expect(list).toMatchObject({ rows: [{ id: 1 }], ended: true, said: '暂无数据', problem: undefined })
    // Now page 1 is refused too, which empties the list but still counts as an answer: `known` is
    // true.
    pages.pop()
    await list.reload()
    expect(list).toMatchObject({ rows: [], known: true, said: '暂无数据', problem: undefined })
  })

  it('loses no row to an `id` that isn\'t its own', async () => {
    // Both pages bring id 1, but their `order_no` is 1 and 2, and that is what tells the rows
    // apart here.
    const list = usePagedList(async ({ page }) => ({ data: [{ id: 1, order_no: `${page}` }], current_page: page, last_page: 3 }), { later: true, id: 'order_no' })
    await list.reload()
    await list.more()
    expect(list.rows).toHaveLength(2)
  })

  it('takes a reply without rows as an empty list', async () => {
    const list = usePagedList(async () => null, { later: true })
    await list.reload()
    expect([list.known, list.ended, list.rows]).toEqual([true, true, []])
  })
})
