import type { NewsArticle } from '@/packageJichu/news/news'
import type { Paged } from '@/utils/script/table'
import { get } from '@/utils/script/table'

/** The articles that the user keeps. */
export const auth = {
  getCollect: get<Paged<{ News: NewsArticle }>>('/api/v3.auth.(En)news/getCollect', 'data'),
}
