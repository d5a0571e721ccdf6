import type { Platform } from '../../platform'
import type { Stored } from '../../records'
import type { Person } from '../../sessions'
import type { Company } from './enterprise'
import { ago, pick, Records } from '../../records'
import { no } from '../../replies'
import { people, refusePlatformName } from '../people/people'
import { enterprise } from './enterprise'
import { applicantSeeds } from './seeds'

/** Somebody's place in an enterprise, or the wish for one. Nobody has two. */
export interface Employee extends Stored {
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
  /** who has decided; 0 for nobody */
  verifier: number
  verified_opinion: string
  verified_at: string
}

export const [applied, working, refused] = [0, 1, 2]

/** Who belongs to which enterprise. Its administrator is the one whom the enterprise belongs to. */
export function employees({ use, push }: Platform) {
  const { all, get, onCancel, changePhone, withPhone } = use(people)
  const { companies, companyOf } = use(enterprise)
  const staff = withPhone(new Records<Employee>())
  const farewells: ((leaver: Person, successor?: Person) => void)[] = []
  const endings: ((company: Company) => void)[] = []
  const employmentOf = (user: Person): Employee | undefined => staff.of(user)[0]

  /** The profile says from now on what the employee has said of themselves here. */
  function updateProfile({ uuid, username, position, cid, status }: Employee) {
    Object.assign(get(uuid), { username, position }, status === working && { cid, company: companies.get(cid).name })
  }

  /** The request ends here for what isn't the user's to name: a certified enterprise has its name from there alone. */
  function refuseOtherCompany(user: Person, names: Record<string, string>) {
    refusePlatformName(user, names)
    if (![undefined, user.company].includes(names.company) && companyOf(user)?.status === 1)
      throw no(400, '企业名称以认证信息为准，换公司请到“我的企业”办理')
  }

  /** Changes the account, and what the enterprise knows of its user. */
  function update(user: Person, { phone, ...values }: Partial<Person>) {
    if (phone)
      changePhone(user, phone)
    Object.assign(user, values)
    staff.of(user).forEach(employee => Object.assign(employee, pick(user, 'username', 'position')))
  }

  function add(values: Pick<Employee, 'uuid' | 'edition' | 'cid' | 'username' | 'phone' | 'department' | 'position' | 'status'> & Partial<Employee>) {
    // A refused application gives way.
    staff.removeOf(get(values.uuid))
    const employee = staff.add({ hasvippower: values.status === working ? 1 : 0, verifier: 0, verified_opinion: '', verified_at: '', ...values })
    updateProfile(employee)
    return employee
  }

  /** What the leaver looked after goes to the successor, if there is one. */
  function remove(employee: Employee, successor?: Person) {
    if (employee.status === working) {
      const [leaver, company] = [get(employee.uuid), companies.get(employee.cid)]
      farewells.forEach(run => run(leaver, successor))
      company.heads = company.heads.filter(id => id !== leaver.id)
      Object.assign(leaver, { cid: 0, company: '' })
    }
    staff.remove(employee)
  }

  /** The administrator of the enterprise, as long as it lasts. */
  const administratorOf = ({ cid }: { cid: number }) => all.find(({ id }) => id === companies.get(cid).uuid)

  /** Who answers for what somebody has published for their enterprise: the administrator once they have left. */
  function contactOf({ uuid, cid }: { uuid: number, cid: number }): Person {
    const publisher = get(uuid)
    return !cid || publisher.cid === cid ? publisher : administratorOf({ cid }) ?? publisher
  }

  const colleaguesOf = (user: Person) => staff.all.filter(({ uuid, cid, status }) => uuid !== user.id && cid === user.cid && status === working)

  function appoint(company: Company, administrator: Person) {
    company.uuid = administrator.id
    // Customers always find somebody to turn to.
    company.heads = [...new Set([...company.heads, administrator.id])]
    employmentOf(administrator)!.hasvippower = 1
  }

  /** Its name is free for whoever certifies it anew. */
  function dissolve(company: Company) {
    endings.forEach(run => run(company))
    for (const applicant of staff.all.filter(({ cid, uuid }) => cid === company.id && uuid !== company.uuid)) {
      staff.remove(applicant)
      push(applicant.uuid, { title: ['您申请加入的企业已注销', 'The company you applied to join has closed'], content: company.name, payload: { msgType: 'applyCompany' } }, applicant.edition)
    }
    Object.assign(company, { uuid: 0, status: 0 })
  }

  /** An administrator who is about to leave hands the enterprise to a colleague; without one it ends. */
  function resign(user: Person, successor: () => Person) {
    const company = companyOf(user)
    if (company?.uuid !== user.id)
      return
    if (colleaguesOf(user).length)
      appoint(company, successor())
    else
      dissolve(company)
  }

  onCancel((user) => {
    const own = employmentOf(user)
    if (!own)
      return
    // Who has been there longest takes over.
    resign(user, () => get(colleaguesOf(user).at(-1)!.uuid))
    remove(own, administratorOf(own))
  })

  for (const person of all.filter(({ cid }) => cid)) {
    const { edition, uuid } = companies.get(person.cid)
    add({
      ...pick(person, 'cid', 'username', 'phone', 'position', 'create_at'),
      uuid: person.id,
      edition,
      department: departmentOf(person.position),
      status: working,
      ...person.id !== uuid && {
        verifier: uuid,
        verified_opinion: edition === 'en' ? 'Agree to join our company' : '同意，同意此人加入我公司',
        verified_at: person.create_at,
      },
    })
  }
  for (const [index, [uuid, cid, department, position]] of applicantSeeds.entries()) {
    add({ ...pick(get(uuid), 'username', 'phone'), uuid, edition: companies.get(cid).edition, cid, department, position, status: applied, create_at: ago(3 + index * 20) })
  }

  return {
    staff,
    employmentOf,
    administratorOf,
    contactOf,
    updateProfile,
    refuseOtherCompany,
    update,
    add,
    remove,
    appoint,
    resign,
    colleaguesOf,
    /** What a feature does when somebody is about to leave their enterprise: what nobody takes over is closed. */
    onLeave: (run: typeof farewells[number]) => void farewells.push(run),
    /** What a feature does when an enterprise is about to end. */
    onDissolve: (run: typeof endings[number]) => void endings.push(run),
    /** The enterprise whose membership the user may use. */
    sponsorOf: (user: Person): Company | undefined => employmentOf(user)?.hasvippower === 1 ? companyOf(user) : undefined,
  }
}

function departmentOf(position: string) {
  const [field] = /采购|业务|销售|生产|品质|人事|研发|Purchasing|Production|Sales/.exec(position) ?? []
  return field ? field + (/^\w/.test(field) ? '' : '部') : /^\w/.test(position) ? 'Management' : '总经办'
}
