/*
 * Tests the paged list component with lists from usePagedList that are loaded by hand before
 * mounting. A stub stands in for the browser's IntersectionObserver, so the tests decide when the
 * end of the list comes into view.
 */
import { expect, it, vi } from 'vitest'
import { h, nextTick, onErrorCaptured } from 'vue'
import { show } from '@/components/testing'
import { usePagedList } from '@/composables/pagedList'
import PagedList from './PagedList.vue'

let report: (entries: { isIntersecting: boolean }[]) => void
// Keeps the callback of the observer created last, so that a test can call report itself;
// observing does nothing.
vi.stubGlobal('IntersectionObserver', class {
  constructor(callback: typeof report) {
    report = callback
  }

  observe() {}
  disconnect() {}
})

it('asks for the next page when the last of several reports says that the end is near', async () => {
  const list = usePagedList(async ({ page }) => ({ data: [{ id: page }], current_page: page, last_page: 9 }), { later: true })
  await list.reload()
  await show(PagedList, { list, empty: '' })

  // Both entries arrive in one call, and the last one holds: ending in false keeps page 1, ending
  // in true loads page 2.
  report([{ isIntersecting: true }, { isIntersecting: false }])
  await nextTick()
  expect(list.page).toBe(1)
  report([{ isIntersecting: false }, { isIntersecting: true }])
  await vi.waitFor(() => expect(list.page).toBe(2))
})

it('leaves out a row that cannot be drawn, not the others', async () => {
  // The middle row has no job, so reading its title in the slot throws.
  const rows = [{ job: { title: '开机师傅' } }, {}, { job: { title: '跟单' } }] as { job: { title: string } }[]
  const list = usePagedList(async () => ({ data: rows, current_page: 1, last_page: 1 }), { later: true })
  await list.reload()
  await show({
    setup() {
      // Returning false stops the error from spreading further, where it could fail the test.
      onErrorCaptured(() => false)
      return () => h(PagedList as any, { list, empty: '' }, { default: ({ row }: { row: typeof rows[number] }) => h('li', row.job.title) })
    },
  }, {})
  expect([...document.querySelectorAll('li')].map(({ textContent }) => textContent)).toEqual(['开机师傅', '跟单'])
})

it('keeps a record\'s row when others come and go, also beside one with the same id or none', async () => {
  // Vue reports duplicate keys through console.warn, so the spy shows whether the two records with
  // id 1 clash.
  const warn = vi.spyOn(console, 'warn')
  const [order, sameId, ad] = [{ id: 1, name: 'order' }, { id: 1, name: 'same id' }, { name: 'ad' }]
  const list = usePagedList(async () => ({ data: [order, ad, sameId], current_page: 1, last_page: 1 }), { later: true })
  await list.reload()
  await show({ render: () => h(PagedList as any, { list, empty: '' }, { default: ({ row }: { row: typeof order }) => h('li', row.name) }) }, {})
  const rows = () => Object.fromEntries([...document.querySelectorAll('li')].map(row => [row.textContent, row]))
  const before = rows()
  list.edit(rows => [{ id: 2, name: 'new' }, ...rows])
  await nextTick()
  expect(Object.keys(rows())).toEqual(['new', 'order', 'ad', 'same id'])
  // Compares the elements themselves, not their texts: the new row in front shifts the others, and
  // rows keyed by index would be reused for different records.
  for (const [name, row] of Object.entries(before))
    expect(rows()[name]).toBe(row)
  expect(warn).not.toHaveBeenCalled()
})
