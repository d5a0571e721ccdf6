import type { Resume } from './resume'
import { matches } from '../../records'
import { yearsSince } from './months'

/** A filter such as "3-5"; the last one has no end. */
function rangeOf(choice: string): [from: number, to: number] {
  const [from, to = Infinity] = choice.split('-').map(Number)
  return [from, to]
}

/** Whether a resume is among those that the filters of the resume list leave. */
export function isWanted(resume: Resume, fields: Record<string, string>): boolean {
  const [years, most] = rangeOf(fields.job_suffer)
  const [least, pay] = rangeOf(fields.pay)
  const worked = yearsSince(resume.job_first)
  const education = fields.xueli || fields.job_xueli
  return matches(resume, fields, ['job_cate_id_1', 'job_cate_id_2', 's_province', 's_city', 's_county'])
    && (!education || resume.edu[0].education === education)
    && (!fields.job_suffer || (worked >= years && worked < most))
    && (!fields.pay || (resume.maxsalary > least && resume.minsalary < pay))
}
