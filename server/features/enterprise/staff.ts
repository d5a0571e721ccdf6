/*
 * Answers the requests about membership of an enterprise: seeing it, deciding on applicants,
 * setting rights, handing work over and leaving. Most handlers first pass through a guard,
 * administered, employee or colleague, which either returns a checked record or throws the reply
 * that ends the request. The records themselves belong to the employees and enterprise features;
 * handlers change them in place or call remove, appoint and resign. An employee's status decides
 * what is possible: reuser takes those who have applied, while removal and rights take those who
 * are working.
 */
import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import type { Employee } from './employees'
import type { Company } from './enterprise'
import { now, pick } from '../../records'
import { needComplete, no, ok, texts } from '../../replies'
import { diamond, levelOf } from '../membership/membership'
import { mine } from '../mine/mine'
import { people } from '../people/people'
import { recruitment } from '../recruitment/recruitment'
import { supply } from '../supply/supply'
import { applied, employees, refused, working } from './employees'
import { enterprise } from './enterprise'

/** An enterprise from within: who works there, and who decides about it. */
export function staff({ api, use, push }: Platform) {
  const { get } = use(people)
  const { companies, companyOf } = use(enterprise)
  const { employmentOf, staff, remove, updateProfile, appoint, resign, colleaguesOf } = use(employees)
  const [jobs, products] = [use(recruitment), use(supply)]

  /** All but the administrator, who has answered for the enterprise from the start. */
  const othersOf = ({ id, uuid }: Company) => staff.all.filter(employee => employee.cid === id && employee.uuid !== uuid)

  // The number of applications awaiting the user's decision. Somebody without an enterprise, or
  // who doesn't administer theirs, gets 0.
  use(mine).counts.daishihe = (user) => {
    const company = companyOf(user)
    return company?.uuid === user.id ? othersOf(company).filter(({ status }) => status === applied).length : 0
  }

  /** The enterprise that the user decides about; the request ends here for who doesn't. */
  function administered(user: Person): Company {
    // The optional access covers both cases at once: without a company the left side is undefined,
    // which equals no user's id.
    const company = companyOf(user)
    if (company?.uuid !== user.id)
      throw no(403, ['只有企业管理员可以进行该操作', 'Only the company\'s administrator can do this'])
    return company
  }

  /** The employee whom the administrator decides about. */
  function employee({ user, fields }: Call<Person>, status: number): Employee {
    // Searching only among the others of the user's own enterprise keeps foreign records and the
    // administrator's own out of reach. An unknown id gives undefined, whose status matches
    // nothing, so it ends in the same 400 as a status that has changed meanwhile.
    const found = othersOf(administered(user)).find(({ id }) => id === Number(fields.id))
    if (found?.status !== status)
      throw no(400, ['该员工的状态已变更，请刷新后重试', 'This employee\'s status has changed. Please refresh and try again'])
    return found
  }

  /** The colleague who is to take something over. */
  function colleague(user: Person, id: string): Person {
    // An empty choice becomes 0 and an unreadable one NaN, so neither passes as a colleague.
    if (!colleaguesOf(user).some(({ uuid }) => uuid === Number(id)))
      throw no(400, ['请选择您所在企业的员工', 'Please choose a colleague'])
    return get(id)
  }

  /** The endpoint that gives a colleague what the user looks after. */
  const handOver = (records: typeof jobs | typeof products) => ({ user, fields }: Call<Person>) => {
    // The colleague is checked while the arguments are evaluated, so nothing moves if the choice
    // is refused.
    records.handOver(user, colleague(user, fields.uuid))
    return ok('', ['迁移成功', 'Migrated'])
  }

  /** Only an enterprise whose membership could be better has something to be told. */
  function notice(company: Company) {
    // A company without membership has no level and is shown as 普通企业; only diamond leaves nothing
    // to upgrade to.
    const level = levelOf(company)
    return level === diamond
      ? { action: null }
      : { action: 'upgrade', vip: level?.name ?? '普通企业', tips: '升级钻石会员，员工接单不限次数，还可查看人脉联系方式' }
  }

  // Adds what the record holds only by id: the verifier's name, empty while nobody has decided,
  // and whether the enterprise lists the person among its heads.
  const entry = (employee: Employee) => ({
    ...employee,
    verified_username: employee.verifier ? get(employee.verifier).username : '',
    ishead: companies.get(employee.cid).heads.includes(employee.uuid) ? 1 : 0,
  })

  api(['auth.center', 'auth.Encenter'], {
    // A pending application counts as employment too, so this answers ok before the approval.
    hasCompany: ({ user }) => employmentOf(user) ? ok() : no(202, texts.uncertified),
  })

  api(['auth.company', 'auth.Encompany'], {
    myCompany({ user }) {
      const own = employmentOf(user)
      if (!own)
        return no(202, ['您还没有加入企业', 'You have not joined a company'])
      const company = companies.get(own.cid)
      // The licence and the list of heads are taken out here so that they don't go to the client
      // with the rest.
      const { license, heads, ...shown } = company
      const isAdmin = company.uuid === user.id
      // The administrator isn't counted. With two working, one applied and one refused, totalcount
      // is 3 and daitotalcount 1. Every member gets these counts, but only the administrator gets
      // the list.
      const others = othersOf(company)
      return ok({
        ...entry(own),
        isAdmin: isAdmin ? 1 : 0,
        admin: pick(employmentOf(get(company.uuid))!, 'username', 'phone', 'department', 'position'),
        users: isAdmin ? others.map(entry) : [],
        totalcount: others.filter(({ status }) => status !== refused).length,
        daitotalcount: others.filter(({ status }) => status === applied).length,
        company: { ...shown, ...notice(company) },
      })
    },

    reuser(call) {
      const { user, fields } = call
      // Only an open application is found, so a second decision on the same one ends in 400.
      const decided = employee(call, applied)
      const status = Number(fields.status)
      needComplete([working, refused].includes(status))
      // A refused applicant never gets the membership, whatever the request says. The profile is
      // updated afterwards, when the record already carries the decision.
      Object.assign(decided, {
        status,
        hasvippower: status === working && fields.hasvippower === '1' ? 1 : 0,
        verifier: user.id,
        verified_opinion: fields.verified_opinion,
        verified_at: now(),
      })
      updateProfile(decided)
      return ok('', status === working ? ['已同意加入', 'Application approved'] : ['已拒绝加入', 'Application refused'])
    },

    reuserPushMsg({ user, fields, edition }) {
      const company = administered(user)
      // Sent as a request of its own after the decision, so an application still open is passed
      // over. The answer is ok whether or not anybody was notified.
      const decided = othersOf(company).find(({ id, status }) => id === Number(fields.id) && status !== applied)
      if (decided) {
        push(decided.uuid, {
          title: decided.status === working ? ['您的加入申请已通过', 'Your application was approved'] : ['您的加入申请未通过', 'Your application was refused'],
          content: company.name,
          payload: { msgType: 'applyCompany' },
        }, edition)
      }
      return ok()
    },

    deluser(call) {
      // The administrator is passed along as the one who receives what the employee looked after.
      remove(employee(call, working), call.user)
      return ok('', ['移出成功', 'Removed'])
    },

    setIshead(call) {
      const { uuid } = employee(call, working)
      const company = administered(call.user)
      // Removing the id before adding it prevents duplicates. With heads 4 and 7, switching 4 on
      // gives 7, 4 and switching it off gives 7.
      company.heads = company.heads.filter(id => id !== uuid).concat(call.fields.ishead === '1' ? uuid : [])
      return ok('', texts.changed)
    },

    setVippower(call) {
      employee(call, working).hasvippower = call.fields.hasvippower === '1' ? 1 : 0
      return ok('', texts.changed)
    },

    companyUser({ user }) {
      const colleagues = colleaguesOf(user)
      return colleagues.length
        ? ok(colleagues.map(employee => pick(employee, 'uuid', 'username', 'department', 'position')))
        : no(202, ['您的企业暂无其他员工', 'Your company has no other employees'])
    },

    setCompanyAdmin({ user, fields }) {
      const company = administered(user)
      appoint(company, colleague(user, fields.adminid))
      return ok('', ['转让成功', 'Transferred'])
    },

    hasMove: ({ user }) => ok({ User: colleaguesOf(user).length, Joinus: jobs.entrustedTo(user).length, Product: products.entrustedTo(user).length }),

    moveJoinus: handOver(jobs),
    moveProduct: handOver(products),

    quit({ user, fields }) {
      const own = employmentOf(user)
      if (!own)
        return no(400, ['您还没有加入企业', 'You have not joined a company'])
      // The successor is passed as a function, so it is looked up only if resign asks for one; the
      // last member can leave without naming anybody. If the lookup throws, remove isn't reached
      // and the user stays a member.
      resign(user, () => colleague(user, fields.adminid))
      remove(own)
      return ok({ jifen: '' }, ['您已离开该企业', 'You have left the company'])
    },
  })
}
