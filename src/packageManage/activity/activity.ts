import type { Activity, Participant } from '@/packageJichu/activity/activity'
import type { Paged } from '@/utils/script/table'
import { get, getOne } from '@/utils/script/table'

/** A sign-up of the user's, as lists show it. */
export interface Signup {
  id: number
  create_at: string
  status: number
  /** 0: still to be paid */
  is_pay?: number
  Activity?: Activity
}

export interface SignupDetail extends Participant {
  status: number
  /** 1: paid, or nothing was due */
  is_pay: number
  activity?: Activity
}

/** Nobody reviews it before it's paid for. */
export const isUnpaid = ({ status, is_pay }: Pick<Signup, 'status' | 'is_pay'>) => status === 0 && is_pay === 0

export const auth = {
  getCollect: get<Paged<{ id: number, Activity: Activity }>>('/api/v3.auth.activity/getCollect', 'data'),
  getMyActivity: get<Paged<Signup>>('/api/v3.auth.activity/getMyActivity', 'data'),
  getMyActivityDetail: getOne<SignupDetail>('/api/v3.auth.activity/getMyActivityDetail', 'data'),
}
