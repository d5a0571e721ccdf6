import type { Call } from '../../platform'
import type { Dealing, Topic } from './topic'
import { fieldsOf } from '../../createPlatform'

/** What a conversation is about. */
export interface Subject { topic: Topic, record: object }

/** A question asks for records, or about one, perhaps how to deal with it. */
type Meaning = { topic: Topic, rows: object[], params: Record<string, string> } | Subject & { dealing?: Dealing }

/** They say nothing of what is looked for. */
const small = /帮我|推荐|一些|几家|哪些|什么|最近|目前|行业|正在|进行|值得|关注|如何|怎么样?|怎样|可以|需要|附近|以上|公司|厂家|岗位|[的在有里约吗呢]/g
const LONGEST = 8
const howTo = /如何|怎么(?!样)|怎样/

/** The topic that a question names last: in Chinese that is what is asked for. */
function topicOf(question: string, topics: Topic[]) {
  const place = ({ words }: Topic) => [...question.matchAll(new RegExp(words, 'g'))].at(-1)?.index ?? -1
  const last = topics.reduce((found, topic) => place(topic) > place(found) ? topic : found)
  return place(last) < 0 ? undefined : last
}

/** Looks with every part of the question that finds something, and tells with which. */
function look({ name, search, filters }: Topic, question: string) {
  const find = (params: Record<string, string>) => search({ fields: fieldsOf(params), edition: 'zh' } as Call)
  let params: Record<string, string> = {}
  let rows = find(params)

  function narrow(more: Record<string, string>) {
    const found = find({ ...params, ...more })
    if (found.length && found.length < rows.length)
      [params, rows] = [{ ...params, ...more }, found]
    return found.length > 0
  }

  narrow(filters?.(question) ?? {})
  for (let rest = question.replace(small, ' ').replaceAll(name, ' '); rest; rest = rest.slice(1)) {
    const [run] = /^[\p{L}\p{N}]*/u.exec(rest)!
    for (let length = Math.min(run.length, LONGEST); length > 1; length--) {
      if (narrow({ keywords: `${params.keywords ?? ''} ${run.slice(0, length)}`.trim() })) {
        rest = rest.slice(length - 1)
        break
      }
    }
  }
  return { params, rows }
}

const named = ({ names }: Topic, rows: object[], question: string) => rows.find(row => names(row).some(name => question.includes(name)))

/** What a question means; `last` is what was talked of before. */
export function understand(question: string, topics: Topic[], help: Topic, last?: Subject): Meaning | undefined {
  const article = named(help, look(help, '').rows, question)
  if (article)
    return { topic: help, record: article }

  // What stands in quotes is the name of a record.
  const said = question.replace(/“.*”/, '')
  const topic = topicOf(said, topics)
  const dealingOf = ({ dealings }: Topic) => dealings?.find(({ words }) => words.test(said))

  if (!topic && last && dealingOf(last.topic))
    return { ...last, dealing: dealingOf(last.topic) }

  const found = topic && look(topic, question)
  const record = found && named(topic, found.rows, question)
  if (record)
    return { topic, record, dealing: dealingOf(topic) }
  if (!howTo.test(said))
    return found && { topic, ...found }

  const helpful = look(help, question)
  return helpful.rows.length === 1 ? { topic: help, record: helpful.rows[0] } : { topic: help, ...helpful }
}
