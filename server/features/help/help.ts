/*
 * Turns the help seeds into a flat list of questions and serves them by category, by title and
 * singly. The list is built once at the start and is also returned, so that the help topic
 * searches the same questions.
 */
import type { Platform } from '../../platform'
import { page, pick } from '../../records'
import { no, ok, texts } from '../../replies'
import { helpSeeds } from './seeds'

export interface Question {
  id: number
  /** its category */
  pid: number
  title: string
  content: string
}

/** Questions that users ask, with their answers. */
export function help({ api }: Platform) {
  // Ids follow from the position: the first question of the second category gets id 101 and `pid`
  // 2. Beyond 100 questions in a category, ids would run into those of the next.
  const questions: Question[] = helpSeeds.flatMap(([, rows], category) => rows.map(([title, ...paragraphs], index) => ({
    id: category * 100 + index + 1,
    pid: category + 1,
    title,
    content: paragraphs.map(text => `<p>${text}</p>`).join(''),
  })))

  api('common', {
    helpCate: () => ok(helpSeeds.map(([name], index) => ({ id: index + 1, name }))),
    getHelpByTitle: ({ fields }) => ok(page(questions.filter(({ pid }) => pid === Number(fields.pid)), fields, question => pick(question, 'id', 'title'), 5)),
    getHelp({ fields }) {
      const article = questions.find(({ id }) => id === Number(fields.id))
      return article ? ok(pick(article, 'title', 'content')) : no(404, texts.missing)
    },
  })

  return { questions }
}
