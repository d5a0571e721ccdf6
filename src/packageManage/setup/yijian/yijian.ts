/*
 * Sends a user's feedback and reads it back, in pages or one by one. Pictures go out as one string
 * but come back as a list.
 */
import type { Answered } from '../answers'
import type { Paged } from '@/utils/script/table'
import { ask, getOne, post } from '@/utils/script/table'

export interface FeedbackRecord extends Answered {
  type: string
}

export const auth = {
  set: post<unknown, Pick<FeedbackRecord, 'type' | 'content'> & { images: string }>('/api/v3.auth.say/set', 'toast', { adds: true }),
  getItem: ask<Paged<FeedbackRecord>>('/api/v3.auth.say/getItem', 'data'),
  get: getOne<FeedbackRecord>('/api/v3.auth.say/get', 'data'),
}
