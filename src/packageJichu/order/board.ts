import type { BoardAd, Order, OrderPage } from './order'
import type { OfKind, Paged } from '@/utils/script/table'
import { watch } from 'vue'
import { useSlides } from '@/composables/advertisement'
import { useApi } from '@/composables/api'
import { useEventually } from '@/composables/eventually'
import { usePagedList } from '@/composables/pagedList'
import { personalize } from '@/composables/personalize'
import { mixAd } from '@/utils/mixAd'
import { ofKind } from '@/utils/script/table'
import { base } from './order'

/** What the public board lists; an advertisement of `size` 0 shows a large picture. */
export type BoardEntry = OfKind<'order', Order> | { kind: 'ad', ad: BoardAd, size: number }

/** A page with the first of its advertisements among the orders; behind the last `tail` orders there is none. */
function withAd(page: OrderPage, tail: number): Paged<BoardEntry> {
  const ad = personalize.value && page.ad?.data?.[0]
  return mixAd(ofKind('order', page), ad && { ad, size: Math.round(Math.random()) }, tail)
}

const query = { status: '', order_cate_id: '', keywords: '', s_province: '', s_city: '', s_county: '' }

/** An edition's public board, shown as last time until the server has answered. */
export function useBoard({ cache, tail = 0 }: {
  /** begins the names under which it is kept */
  cache: string
  /** the last orders of the first page, behind which no advertisement stands */
  tail?: number
}) {
  const api = useApi(base)

  const categories = useEventually(api.getCategory, `${cache}.categoryData`)
  const slider = useSlides(api.getSlider, `${cache}.SliderData`)

  const list = usePagedList(async fields => withAd(await api.getItem(fields), fields.page === 1 ? tail : 0), { query, cache: `${cache}.listData`, later: true })
  // The cached page may still hold an advertisement.
  watch(personalize, on => on || list.edit(entries => entries.filter(({ kind }) => kind !== 'ad')), { immediate: true })

  list.reload()

  return { list, slider, categories }
}
