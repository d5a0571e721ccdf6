import type { Advertisement } from '@/composables/advertisement'
import { getOne } from '@/utils/script/table'

export const guide = {
  getStartads: getOne<Advertisement>('/api/v3.common/getStartads', 'data'),
}
