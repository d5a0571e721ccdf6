/*
 * Offers the single reports to the assistant, with row and search straight from singles and texts
 * from title and desc.
 */
import type { Platform } from '../../platform'
import type { Topic } from '../assistant/topic'
import type { Report } from './singles'
import { singles } from './singles'

export function reportTopic({ use }: Platform): Topic<Report> {
  return {
    ...use(singles),
    name: '报告',
    words: /报告/,
    subject: 'REPORTS',
    names: ({ title }) => [title],
    about: ({ desc }) => desc,
  }
}
