import type { Activity, Participant } from '@/packageJichu/activity/activity'
import type { Paged } from '@/utils/script/table'
import { get, getOne } from '@/utils/script/table'

/** A sign-up of the user's, as lists show it. */
export interface Signup {
  id: number
  create_at: string
  /** 0: to be reviewed, 1: passed, 2: rejected */
  status: number
  Activity?: Activity
}

export interface SignupDetail extends Participant {
  status: number
  /** 1: paid */
  is_pay: number
  activity?: Activity
}

export const auth = {
  getCollect: get<Paged<{ Activity: Activity }>>('/api/v3.auth.activity/getCollect', 'data'),
  getMyActivity: get<Paged<Signup>>('/api/v3.auth.activity/getMyActivity', 'data'),
  getMyActivityDetail: getOne<SignupDetail>('/api/v3.auth.activity/getMyActivityDetail', 'data'),
}
