import type { Platform } from '../../platform'
import type { Topic } from '../assistant/topic'
import type { Report } from './singles'
import { singles } from './singles'

export function reportTopic({ use }: Platform): Topic<Report> {
  const { row, search } = use(singles)
  return {
    name: '报告',
    words: /报告/,
    lists: [[/./, 'SEARCH_REPORTS']],
    single: 'REPORTS_INFO',
    search,
    row,
    names: ({ title }) => [title],
    about: ({ desc }) => desc,
  }
}
