import type { Advertisement } from '@/composables/advertisement'
import { get } from '@/composables/api'

export const guide = {
  getStartads: get<Advertisement>('/api/v3.common/getStartads', 'data'),
}
