import type { Invitation, OfferedJob } from '@/packageJichu/recruitment/recruitment'
import { get, post } from '@/composables/api'

export const auth = {
  getJoinusItem: get<OfferedJob[]>('/api/v3.auth.(En)joinus/getJoinusItem', 'reply'),
  getAudition: get<Invitation>('/api/v3.auth.(En)joinus/getAudition', 'data'),
  audition: post<number>('/api/v3.auth.(En)joinus/audition', 'toast'),
  pushAuditionMsg: post('/api/v3.auth.(En)joinus/pushAuditionMsg', 'always'),
}
