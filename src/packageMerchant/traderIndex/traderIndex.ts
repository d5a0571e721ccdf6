/*
 * Fetches advertisements, industrial parks in brief and news, each list by a request of its own,
 * so that one can be loaded without the others.
 */
import type { ParkBrief } from '../traderDetails/traderDetails'
import type { Advertisement } from '@/composables/advertisement'
import type { NewsBrief } from '@/packageJichu/news/news'
import { getAll } from '@/utils/script/table'

export const base = {
  getSlider: getAll<Advertisement[]>('/api/v3.Investment/getSlider', 'data'),
  getInvestment: getAll<ParkBrief[]>('/api/v3.Investment/getInvestment', 'data'),
  getNews: getAll<NewsBrief[]>('/api/v3.Investment/getNews', 'data'),
}
