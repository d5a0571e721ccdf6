import { expect, it, vi } from 'vitest'
import { nextTick } from 'vue'
import { show } from '@/components/testing'
import { usePagedList } from '@/composables/pagedList'
import PagedList from './PagedList.vue'

it('asks for the next page when the last of several reports says that the end is near', async () => {
  let report: (entries: { isIntersecting: boolean }[]) => void
  vi.stubGlobal('IntersectionObserver', class {
    constructor(callback: typeof report) {
      report = callback
    }

    observe() {}
    disconnect() {}
  })
  const list = usePagedList(async ({ page }) => ({ data: [{ id: page }], current_page: page, last_page: 9 }), { later: true })
  await list.reload()
  await show(PagedList, { list, empty: '' })

  report!([{ isIntersecting: true }, { isIntersecting: false }])
  await nextTick()
  expect(list.page).toBe(1)
  report!([{ isIntersecting: false }, { isIntersecting: true }])
  await vi.waitFor(() => expect(list.page).toBe(2))
})
