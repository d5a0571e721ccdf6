import type { Paged } from '@/composables/api'
import { get } from '@/composables/api'

export interface Resume {
  id: number
  names: string
  /** the name to show, where it isn't the full one */
  alias?: string
  /** how lately the person was there: ready-made, or the time */
  activity?: string
  update_at?: string
  job_suffer: string
  education?: string
  xueli?: string
  /** the salary wished for: ready-made, or its ends */
  pay?: string
  minsalary: string
  maxsalary: string
  avatar: string
  jobs_name: string
  skills: string
}

export const base = {
  getItem: get<Paged<Resume>>('/api/v3.(En)jobs/getItem', 'data'),
}
