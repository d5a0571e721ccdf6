/*
 * Fetches one advertisement to start with, a single record and not a list.
 */
import type { Advertisement } from '@/composables/advertisement'
import { getOnly } from '@/utils/script/table'

export const guide = {
  getStartads: getOnly<Advertisement>('/api/v3.common/getStartads', 'data'),
}
