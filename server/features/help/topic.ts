/*
 * Makes the help questions searchable as a topic of the assistant, on the list that the help
 * feature has built.
 */
import type { Platform } from '../../platform'
import type { Topic } from '../assistant/topic'
import type { Question } from './help'
import { contains, pick } from '../../records'
import { help } from './help'

export function helpTopic({ use }: Platform): Topic<Question> {
  const { questions } = use(help)
  return {
    name: '帮助',
    words: /帮助/,
    subject: 'HEIP',
    search({ fields: { keywords } }) {
      const titled = questions.filter(({ title }) => contains(keywords, title))
      // Contents are searched only when no title matches, so one fitting title hides questions
      // that merely mention the keywords.
      return titled.length ? titled : questions.filter(({ content }) => contains(keywords, content))
    },
    row: question => pick(question, 'id', 'title'),
    names: ({ title }) => [title],
    about: ({ content }) => content.replaceAll('</p>', '\n').replaceAll('<p>', ''),
  }
}
