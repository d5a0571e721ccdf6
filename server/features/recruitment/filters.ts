import type { Company } from '../enterprise/enterprise'
import type { JobPost } from './recruitment'
import { matches } from '../../records'

/** Choices that jobs and enterprises put in other words. */
const meant: Record<string, string[]> = {
  '初中及以下': ['初中'],
  '中专/中技': ['高中'],
  '硕士': ['本科以上'],
  '博士': ['本科以上'],
  '1年以下': ['经验1年以下'],
  '1年以上': ['经验1年以上', '经验1-3年', '经验3-5年', '经验5-10年'],
  '1-3年': ['经验1-3年'],
  '3-5年': ['经验3-5年'],
  '5-10年': ['经验5-10年'],
  '0-1': ['<1 Yr Exp'],
  '1-60': ['1-3 Yrs Exp', '3-5 Yrs Exp', '5-10 Yrs Exp', '>10 Yrs Exp'],
  '1-3': ['1-3 Yrs Exp'],
  '3-5': ['3-5 Yrs Exp'],
  '5-10': ['5-10 Yrs Exp'],
  'D轮及以上': ['D轮以上'],
  '股份制企业': ['股份制单位'],
}
const means = (choice: string, said: string) => !choice || (Object.hasOwn(meant, choice) ? meant[choice] : [choice]).includes(said)

/** What a post's salaries are counted in, in thousands of its edition's money: yuan or dollars. */
const units: Record<string, number> = { '': 1, 'CNY': 0.14, 'USD': 0.001, 'VND': 0.0004 }

/** Part-time jobs aren't paid by the month. */
function pays({ job_type, currency, min_salary, max_salary }: JobPost, range: string): boolean {
  const [from, to = Infinity] = range.split('-').map(Number)
  return !range || (job_type === 0 && Number(max_salary) * units[currency] > from && Number(min_salary) * units[currency] < to)
}

/** Whether a job is among those that the filters of the job list leave. */
export function isWanted(job: JobPost, { scale, rongzi, nature }: Company, fields: Record<string, string>): boolean {
  return matches(job, fields, ['job_cate_id_1', 'job_cate_id_2', 's_province', 's_city', 's_county', 'job_type'])
    && means(fields.job_xueli, job.job_xueli)
    && means(fields.job_suffer, job.job_suffer)
    && pays(job, fields.pay)
    && means(fields.scale, scale)
    && means(fields.rongzi, rongzi)
    && means(fields.nature, nature)
}
