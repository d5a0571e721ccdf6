import { get } from '@/composables/api'

export const login = {
  /** Refused while a version is under store review; `data` is that version. */
  shenheStatus: get<string>('/api/v3.center/shenheStatus', 'reply'),
}
