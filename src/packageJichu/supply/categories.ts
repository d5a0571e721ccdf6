import type { ProductCategory } from './supply'
import type { Advertisement } from '@/composables/advertisement'
import { withFullPicture } from '@/composables/advertisement'

/** A first-level category as it is browsed: its first section shows the advertisements and has only a title. */
export interface BrowsedCategory {
  id: number
  title: string
  ad: Advertisement[]
  children: (Partial<ProductCategory['children'][number]> & { title: string })[]
}

export function withAdSection({ ad, children, ...category }: ProductCategory, title: string): BrowsedCategory {
  return { ...category, ad: (ad || []).map(withFullPicture), children: [{ title }, ...children ?? []] }
}

/** What the product list is asked for. */
export interface CategoryQuery {
  cate_id_0: number
  cate_id_1?: number
  cate_id_2: number | ''
  cate_title: string
}
