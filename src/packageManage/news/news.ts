import type { Paged } from '@/composables/api'
import type { NewsArticle } from '@/packageJichu/news/news'
import { get } from '@/composables/api'

/** The articles that the user keeps. */
export const auth = {
  getCollect: get<Paged<{ id: number, News: NewsArticle }>>('/api/v3.auth.(En)news/getCollect', 'data'),
}
