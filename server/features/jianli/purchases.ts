/*
 * Sells employers the phone number of a job seeker. A certified company is required first; then a
 * purchase uses up a free contact or costs points, and is remembered so that the number stays open
 * to that buyer. `isBuyJobs` tells what a purchase would take, `buyJobs` makes it, and `has`
 * answers the same question for other features.
 */
import type { Platform } from '../../platform'
import type { Person } from '../../sessions'
import type { Resume } from './jianli'
import { no, ok } from '../../replies'
import { enterprise } from '../enterprise/enterprise'
import { resumePoints, resumeTerms } from '../member/membership'
import { people } from '../people/people'
import { jianli } from './jianli'

/** Employers buy the way to reach a job seeker. */
export function purchases({ api, use }: Platform) {
  const { credit, get } = use(people)
  const { companyOf } = use(enterprise)
  const { resumes } = use(jianli)
  // Employer and resume are compared by identity, so these must be the very objects that the other
  // features hold, not copies.
  const bought: { employer: Person, resume: Resume }[] = []

  const has = (user: Person, resume: Resume) => bought.some(({ employer, resume: other }) => employer === user && other === resume)
  const terms = (user: Person) => resumeTerms(user, companyOf(user), bought.filter(({ employer }) => employer === user).length)
  const contact = (resume: Resume) => ({ phone: get(resume.uuid).phone })

  api('auth.jobs', {
    isBuyJobs({ user, fields }) {
      const resume = resumes.get(fields.code)
      if (companyOf(user)?.status !== 1)
        return no(204, '请先认证企业')
      return has(user, resume) ? ok(contact(resume)) : no(202, '', terms(user))
    },

    buyJobs({ user, fields }) {
      const resume = resumes.get(fields.code)
      if (companyOf(user)?.status !== 1)
        return no(204, '请先认证企业')
      // Who has bought the resume already gets the number again without paying twice.
      if (!has(user, resume)) {
        // This is settled before the purchase is recorded, because the number of earlier purchases
        // goes into the terms.
        const free = terms(user).showType === 'count'
        if (!free && user.jifen < resumePoints)
          return no(203, '您的积分不足，请先充值')
        if (free)
          user.jobtotal--
        else
          credit(user, -resumePoints, '购买简历')
        bought.unshift({ employer: user, resume })
      }
      return ok(contact(resume), '购买成功')
    },

    callPhone({ fields }) {
      resumes.get(fields.id)
      return ok()
    },
  })

  return { has }
}
