import type { Platform } from '../../platform'
import type { Person } from '../../sessions'
import type { Resume } from './resume'
import { Marks } from '../../marks'
import { ago, now } from '../../records'
import { no } from '../../replies'
import { employees } from '../enterprise/employees'
import { resumeTerms } from '../membership/membership'
import { points } from '../membership/points'
import { people } from '../people/people'
import { chen, huang, wu } from '../people/seeds'
import { resume } from './resume'

interface Purchase {
  employer: Person
  /** the enterprise for which it was made */
  cid: number
  resume: Resume
  /** "jifen" when it cost points */
  type: string
  create_at: string
}

/** Employers buy the way to reach a job seeker. */
export function purchases({ use }: Platform) {
  const { get } = use(people)
  const { spend } = use(points)
  const { sponsorOf } = use(employees)
  const { resumes } = use(resume)
  /** the newest first */
  const bought: Purchase[] = []
  /** the resumes that an employer has looked at or bought */
  const seen = new Marks(resumes)
  const called = new Marks(resumes)

  const has = (user: Person, resume: Resume) => bought.some(({ employer, resume: other }) => employer === user && other === resume)
  const terms = (user: Person) => resumeTerms(user, sponsorOf(user), bought.filter(({ employer }) => employer === user).length)

  /** Takes a free chance or points, as the employer has `agreed`; a free chance is never refused. */
  function buy(employer: Person, resume: Resume, agreed: string) {
    const { showType: type } = terms(employer)
    if (type === 'count')
      employer.jobtotal--
    else if (!spend(employer, 'buyResume', agreed))
      throw no(203, '您的积分不足，请先充值或升级会员')
    bought.unshift({ employer, cid: employer.cid, resume, type, create_at: now() })
    seen.set(employer, resume)
  }

  // Two of Chen's colleagues have been looking for staff.
  const seekers = resumes.all.filter(({ edition }) => edition === 'zh')
  for (const [index, resume] of [...seekers, ...seekers].entries())
    bought.push({ employer: get(index < seekers.length ? huang : wu), cid: get(chen).cid, resume, type: index % 3 ? 'count' : 'jifen', create_at: ago(5 + index * 11) })
  seen.seed()

  return { has, terms, buy, bought, seen, called }
}
