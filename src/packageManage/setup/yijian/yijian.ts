import type { Answered } from '../answers'
import type { Paged } from '@/composables/api'
import { ask, get, post } from '@/composables/api'

export interface FeedbackRecord extends Answered {
  type: string
}

export const auth = {
  set: post('/api/v3.auth.say/set', 'toast', { adds: true }),
  getItem: ask<Paged<FeedbackRecord>>('/api/v3.auth.say/getItem', 'data'),
  get: get<FeedbackRecord>('/api/v3.auth.say/get', 'data'),
}
