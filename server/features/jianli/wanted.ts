import type { Resume } from './jianli'
import { matches } from '../../records'

/** The years of experience that a resume speaks of, at least. */
function yearsOf({ job_suffer }: Resume): number {
  return /以下|</.test(job_suffer) ? 0 : Number.parseInt(job_suffer.replace('>', ''))
}

/** A filter such as "3-5"; the last one has no end. */
function rangeOf(choice: string): [from: number, to: number] {
  const [from, to = Infinity] = choice.split('-').map(Number)
  return [from, to]
}

/** Whether a resume is among those that the filters of the resume list leave. */
export function isWanted(resume: Resume, fields: Record<string, string>): boolean {
  const [years, most] = rangeOf(fields.job_suffer)
  const [least, pay] = rangeOf(fields.pay)
  const education = fields.xueli || fields.job_xueli
  return matches(resume, fields, ['job_cate_id_1', 'job_cate_id_2', 's_province', 's_city', 's_county'])
    && (!education || resume.education === education)
    && (!fields.job_suffer || (yearsOf(resume) >= years && yearsOf(resume) < most))
    && (!fields.pay || (resume.maxsalary > least && resume.minsalary < pay))
}
