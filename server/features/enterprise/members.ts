import type { Platform } from '../../platform'
import type { Stored } from '../../records'
import type { Person } from '../../sessions'
import type { Company } from './enterprise'
import { ago, Records } from '../../records'
import { people } from '../people/people'
import { enterprise } from './enterprise'
import { applicantSeeds } from './seeds'

/** Somebody's place in an enterprise, or the wish for one. Nobody has two. */
export interface Member extends Stored {
  /** the enterprise */
  cid: number
  username: string
  phone: string
  department: string
  position: string
  /** 0 has applied, 1 works there, 2 was refused */
  status: number
  /** 1 may use the enterprise's membership */
  hasvippower: number
  verified_username: string
  verified_opinion: string
  verified_at: string
}

export const [applied, working, refused] = [0, 1, 2]

/** Who belongs to which enterprise. Its administrator is the one whom the enterprise belongs to. */
export function members({ use }: Platform) {
  const { all, get } = use(people)
  const { companies, companyOf } = use(enterprise)
  const members = new Records<Member>()
  const memberOf = (user: Person): Member | undefined => members.of(user)[0]

  /** The profile says from now on what the member has said of themselves here. */
  function introduce({ uuid, username, position, cid, status }: Member) {
    Object.assign(get(uuid), { username, position }, status === working && { cid, company: companies.get(cid).name })
  }

  function add(values: Pick<Member, 'uuid' | 'edition' | 'cid' | 'username' | 'phone' | 'department' | 'position' | 'status'> & Partial<Member>) {
    const member = members.add({ hasvippower: values.status === working ? 1 : 0, verified_username: '', verified_opinion: '', verified_at: '', ...values })
    introduce(member)
    return member
  }

  function remove(member: Member) {
    members.remove(member)
    if (member.status !== working)
      return
    const company = companies.get(member.cid)
    company.heads = company.heads.filter(id => id !== member.uuid)
    Object.assign(get(member.uuid), { cid: 0, company: '' })
  }

  for (const { id, cid, username, phone, position, create_at } of all.filter(({ cid }) => cid)) {
    const { edition, uuid } = companies.get(cid)
    add({
      uuid: id,
      edition,
      cid,
      username,
      phone,
      department: departmentOf(position),
      position,
      status: working,
      create_at,
      ...id !== uuid && {
        verified_username: get(uuid).username,
        verified_opinion: edition === 'en' ? 'Agree to join our company' : '同意，同意此人加入我公司',
        verified_at: create_at,
      },
    })
  }
  for (const [index, [uuid, cid, department, position]] of applicantSeeds.entries()) {
    const { username, phone } = get(uuid)
    add({ uuid, edition: companies.get(cid).edition, cid, username, phone, department, position, status: applied, create_at: ago(3 + index * 20) })
  }

  return {
    members,
    memberOf,
    introduce,
    add,
    remove,
    /** The enterprise whose membership the user may use. */
    memberCompanyOf: (user: Person): Company | undefined => memberOf(user)?.hasvippower === 1 ? companyOf(user) : undefined,
    /** Those who work there. */
    staffOf: ({ id }: Company) => members.all.filter(({ cid, status }) => cid === id && status === working),
  }
}

function departmentOf(position: string) {
  const [field] = /采购|业务|销售|生产|品质|人事|研发|Purchasing|Production|Sales/.exec(position) ?? []
  return field ? field + (/^\w/.test(field) ? '' : '部') : /^\w/.test(position) ? 'Management' : '总经办'
}
