import { post } from '@/composables/api'

export const auth = {
  erprequest: post('/api/v3.common/erprequest', 'toast', { adds: true }),
}
