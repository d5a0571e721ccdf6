/*
 * Offers one post request, `erprequest`, sent with the `adds` option.
 */
import { post } from '@/utils/script/table'

export const auth = {
  erprequest: post('/api/v3.common/erprequest', 'toast', { adds: true }),
}
