import type { JobForm } from './recruitment'

/** The days by the numbers that the screen for them hands back. */
export const workDays: Record<'zh' | 'en', Record<number, string>> = {
  zh: { 1: '周一', 2: '周二', 3: '周三', 4: '周四', 5: '周五', 6: '周六', 7: '周日', 8: '不限' },
  en: { 0: 'Monday', 1: 'Tuesday', 2: 'Wednesday', 3: 'Thursday', 4: 'Friday', 5: 'Saturday', 6: 'Sunday' },
}
/** Stands for the whole week; only the Chinese edition has it. */
export const anyDay = 8

/** The days marked after a tap on one of them. All seven are any. */
export function markDay(marked: number[], day: number, any?: number): number[] {
  if (day === any)
    return [day]
  if (marked.includes(day))
    return marked.filter(other => other !== day)
  const days = [...marked.filter(other => other !== any), day].sort()
  return any && days.length === 7 ? [any] : days
}

/** When a part-time job is done; `any` says that the hours don't matter. */
export function workingTimeOf({ work_day, period_type, period }: Pick<JobForm, 'work_day' | 'period_type' | 'period'>, any: string): string {
  if (!period_type)
    return work_day + period
  return work_day === any ? any : `${work_day}/${any}`
}
