import type { Advertisement } from '@/composables/advertisement'
import { get } from '@/utils/script/table'

export const guide = {
  getStartads: get<Advertisement>('/api/v3.common/getStartads', 'data'),
}
