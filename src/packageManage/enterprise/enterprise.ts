import type { Enterprise } from '@/packageJichu/enterprise/enterprise'
import { ifAny } from '@/composables/detail'
import { ask, getAll, getOnly, post } from '@/utils/script/table'

/** How somebody is reached in an enterprise. */
export interface Contact {
  username: string
  phone: string
  department: string
  position: string
}

export interface Employee extends Contact {
  id: number
  /** the enterprise */
  cid: number
  /** the user */
  uuid: number
  /** 0 has applied, 1 works there, 2 was refused */
  status: number
  /** 1 may use the enterprise's membership */
  hasvippower: number
  /** 1: customers turn to them */
  ishead: number
  verified_username: string
  verified_at: string
  create_at: string
}

/** Somebody who waits to be let in. */
export const isApplicant = ({ status }: Employee): boolean => status === 0

/** The user's place in an enterprise. */
export interface Employment extends Employee {
  isAdmin: number
  verified_opinion: string
  admin?: Contact
  /** all but the administrator, who alone sees them */
  users: Employee[]
  totalcount: number
  /** those who wait for a review */
  daitotalcount: number
  /** missing when the platform has taken it away */
  company?: Enterprise & {
    /** 0 under review, 1 certified, 2 refused */
    status: number
    status_opinion: string
    cover?: string[]
    /** set when something is to be said about its membership */
    action?: unknown
    vip?: string
    tips?: string
  }
}

export type Colleague = Pick<Employee, 'uuid' | 'username' | 'department' | 'position'>

/** What a user could leave to colleagues: how many there are, jobs and products. */
export interface MoveCounts {
  User: number
  Joinus: number
  Product: number
}

export const base = {
  /** refused to whoever has no enterprise */
  myCompany: getOnly<Employment>('/api/v3.auth.(En)company/myCompany', 'data'),
  reuser: post('/api/v3.auth.(En)company/reuser', 'toast'),
  /** tells the applicant */
  reuserPushMsg: ask('/api/v3.auth.(En)company/reuserPushMsg', 'always', { silent: true }),
  deluser: post<unknown, { id: number, uuid: number, deleted_opinion: string }>('/api/v3.auth.(En)company/deluser', 'toast'),
  setIshead: post('/api/v3.auth.(En)company/setIshead', 'toast'),
  setVippower: post('/api/v3.auth.(En)company/setVippower', 'toast'),
  /** 202: there is nobody else */
  companyUser: getAll<Colleague[]>('/api/v3.auth.(En)company/companyUser', 'always'),
  setCompanyAdmin: post<unknown, { cid: number, adminid: number | string }>('/api/v3.auth.(En)company/setCompanyAdmin', 'toast'),
  hasMove: getOnly<MoveCounts>('/api/v3.auth.(En)company/hasMove', 'toast'),
  moveJoinus: post('/api/v3.auth.(En)company/moveJoinus', 'toast'),
  moveProduct: post('/api/v3.auth.(En)company/moveProduct', 'toast'),
  /** `jifen` tells of points */
  quit: post<{ jifen?: string }>('/api/v3.auth.(En)company/quit', 'toast'),
}

/** The user's place in an enterprise, from the answer to `myCompany`; null without one. */
export async function employmentOf(asked: Promise<Employment>): Promise<Employment | null> {
  const found = await ifAny(asked)
  return found && { ...found, users: found.users || [] }
}

/** For a `<FactList>`. */
export function contactFacts({ username, phone, department, position }: Contact, en: boolean, name = 'Full name：') {
  const labels = en ? [name, 'Phone：', 'Department：', 'Position：'] : ['联系姓名：', '联系电话：', '所在部门：', '公司职位：']
  return [username, phone, department, position].map((value, i) => [labels[i], value] as const)
}
