import type { Platform } from '../../platform'
import type { Person } from '../../sessions'
import { pick } from '../../records'
import { enterprise } from '../enterprise/enterprise'
import { experienceOf, jianli } from '../jianli/jianli'
import { membershipName } from '../member/membership'

/** What lists of people show of each. */
export function brief({ use }: Platform) {
  const { companyOf } = use(enterprise)
  const { resumes } = use(jianli)

  return (person: Person) => ({
    ...pick(person, 'face', 'username', 'position', 'company', 's_province', 's_city'),
    hascompany: companyOf(person)?.status === 1 ? 1 : 0,
    job_suffer: resumes.of(person).map(experienceOf)[0] ?? '',
    vipType: membershipName(person, companyOf(person)),
  })
}
