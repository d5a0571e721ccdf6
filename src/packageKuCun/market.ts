import type { Category } from '@/packageJichu/order/order'
import { computed } from 'vue'
import { useApi } from '@/composables/api'
import { useEventually } from '@/composables/eventually'
import { usePage } from '@/platform/pages/usePage'
import { getAll } from '@/utils/script/table'

/** What the market trades: used machines and surplus stock. */
export type Goods = 'device' | 'stock'

/** A unit of quantity, and the unit of the price that goes with it. */
export interface UnitPair {
  key: string
  val: string
}

const lookups = {
  device: {
    getCategory: getAll<Category[]>('/api/v3.device/getCategory', 'data'),
    getUnit: getAll<UnitPair[]>('/api/v3.device/getUnit', 'data'),
  },
  stock: {
    getCategory: getAll<Category[]>('/api/v3.special/getCategory', 'data'),
    getUnit: getAll<UnitPair[]>('/api/v3.special/getUnit', 'data'),
  },
}
const getBrand = getAll<{ name: string }[]>('/api/v3.device/getBrand', 'data')

/** Screens for machines and for stock differ by their paths. */
export function useGoods(): Goods {
  return /device/i.test(usePage().path) ? 'device' : 'stock'
}

/** What there is to choose from when goods are described or looked for; only machines have known brands. */
export function useChoices(goods: Goods) {
  const api = useApi({ ...lookups[goods], getBrand })
  return {
    categories: useEventually(api.getCategory),
    brands: useEventually(async () => goods === 'device' ? (await api.getBrand()).map(({ name }) => name) : []),
  }
}

/** In what goods are counted and priced. */
export function useUnits(goods: Goods) {
  return useEventually(useApi(lookups[goods]).getUnit)
}

/** Filters for goods by category and brand. */
export function useGroups(goods: Goods) {
  const { categories, brands } = useChoices(goods)
  return computed(() => {
    const options = categories.value.map(({ id, name }) => [String(id), name])
    return goods === 'stock'
      ? [{ name: '库存类别', field: 'cate_id', options }]
      : [{ name: '设备类别', field: 'cate_id', options }, { name: '设备品牌', field: 'brand', options: brands.value }]
  })
}

/** The row on which a wheel of years begins: 2023. */
export const yearRow = 29

/** The years in which goods may have been made. */
export function yearsUntil(today: Date): string[] {
  return Array.from({ length: today.getFullYear() - 1993 }, (_, i) => `${1994 + i}年`)
}
