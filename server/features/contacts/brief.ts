/*
 * Builds the function that turns a person into a short list entry, joining their own fields with
 * what enterprise, resume and membership know of them.
 */
import type { Platform } from '../../platform'
import type { Person } from '../../sessions'
import { pick } from '../../records'
import { enterprise } from '../enterprise/enterprise'
import { membershipOf } from '../membership/membership'
import { experienceOf, resume } from '../resume/resume'

/** What lists of people show of each. */
export function brief({ use }: Platform) {
  const { companyOf } = use(enterprise)
  const { resumes } = use(resume)

  // hascompany needs an enterprise with status 1; without a resume or membership, job_suffer and
  // vipType are empty strings.
  return (person: Person) => ({
    ...pick(person, 'face', 'username', 'position', 'company', 's_province', 's_city'),
    hascompany: companyOf(person)?.status === 1 ? 1 : 0,
    job_suffer: resumes.of(person).map(experienceOf)[0] ?? '',
    vipType: membershipOf(person, companyOf(person))?.name ?? '',
  })
}
