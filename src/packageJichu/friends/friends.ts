import type { PersonBrief } from '../contacts/contacts'
import type { Paged } from '@/utils/script/table'
import { change, get, getAll } from '@/utils/script/table'

export interface Friend {
  id: number
  /** missing when the account is gone */
  userData?: PersonBrief & { id: number }
}

export interface FriendRequest {
  id: number
  /** who asked */
  user_id: number
  /** 0: waits for an answer */
  status: number
  user: PersonBrief
}

/** `friend_id` is whoever asked. */
export const auth = {
  /** a page of friends, and how many requests wait for an answer */
  haoyou: get<{ haoyou: Paged<Friend>, request: number }>('/api/v3.auth.center/friends', 'data'),
  getRequest: getAll<FriendRequest[]>('/api/v3.auth.center/request', 'data'),
  agree: change('/api/v3.auth.center/agree', 'toast'),
  refuse: change('/api/v3.auth.center/refuse', 'toast'),
}
