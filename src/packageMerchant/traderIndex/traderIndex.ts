import type { ParkBrief } from '../traderDetails/traderDetails'
import type { Advertisement } from '@/composables/advertisement'
import type { NewsArticle } from '@/packageJichu/news/news'
import { get } from '@/utils/script/table'

export const base = {
  getSlider: get<Advertisement[]>('/api/v3.Investment/getSlider', 'data'),
  getInvestment: get<ParkBrief[]>('/api/v3.Investment/getInvestment', 'data'),
  getNews: get<NewsArticle[]>('/api/v3.Investment/getNews', 'data'),
}
