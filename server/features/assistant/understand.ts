import type { Found } from './look'
import type { Dealing, Topic } from './topic'
import { find, look, lookEverywhere, named } from './look'

/** A question asks for records, or about one, perhaps how to deal with it. */
export type Meaning = Found & { owner?: Subject } | Subject
interface Subject { topic: Topic, record: object, dealing?: Dealing }

/** As many an answer shows of what was found. */
export const SHOWN = 3

/** What keyboards often make of the words used here, and short ones for them. */
const slips: [RegExp, string][] = [[/泡绵/g, '泡棉'], [/离形/g, '离型'], [/[磨摸]切/g, '模切'], [/定单/g, '订单'], [/帐号/g, '账号'], [/发单/g, '发布订单'], [/^转?人工(?:客服)?$/g, '联系客服']]

const howTo = /如何|怎么(?!样)|怎样|咋|客服$/

/** The topic that a question names last: in Chinese that is what is asked for. */
function topicOf(question: string, topics: Topic[]) {
  const place = ({ words }: Topic) => [...question.matchAll(new RegExp(words, 'g'))].at(-1)?.index ?? -1
  const last = topics.reduce((found, topic) => place(topic) > place(found) ? topic : found)
  return place(last) < 0 ? undefined : last
}

/** What somebody asks for in one go, each wish with all that is said of it. */
export function wishesIn(question: string, topics: Topic[], help: Topic) {
  if (named([help], question))
    return [question]

  const wishes: string[] = []
  let topic: Topic | undefined
  for (const part of question.split(/(?<=[，。；！？,;!?\n])(?![^“]*”)/)) {
    const next = topicOf(part, topics)
    wishes.push(next && topic && next !== topic ? part : (wishes.pop() ?? '') + part)
    topic = next ?? topic
  }
  return wishes
}

const dealingOf = ({ dealings }: Topic, said: string) => dealings?.find(({ words }) => words.test(said))

/** What was shown last is meant by its number, a pronoun, how to deal with it, or by asking for more. */
function goOn(said: string, last: Meaning, topic?: Topic): Meaning | undefined {
  if (topic && topic !== last.topic)
    return
  const rows = 'rows' in last ? last.rows : [last.record]
  const [meant, number] = /第([一二三])|[他她它]/.exec(said) ?? []
  const record = meant ? rows[number ? '一二三'.indexOf(number) : 0] : undefined
  const dealing = dealingOf(last.topic, said)
  if (record || (!topic && dealing && !look(last.topic, said.replace(dealing.words, '')).params.keywords))
    return { topic: last.topic, record: record ?? rows[0], dealing }
  if ('rows' in last && /^(?:还有|更多|换一)/.test(said))
    return { ...last, rows: rows.slice(SHOWN) }
}

/** What an enterprise makes, or whom it looks for. */
function ofOwner(topic: Topic, last?: Meaning): Meaning | undefined {
  const owner = last && 'rows' in last ? last.owner : last
  if (!owner || owner.topic === topic)
    return
  const params = { keywords: owner.topic.names(owner.record)[0] }
  const rows = find(topic, params)
  if (rows.length)
    return { topic, rows, params, owner }
}

/** The help whose title says about the same as a question. A character counts the less, the more titles have it, and one that was asked for counts double. */
function titled(help: Topic, question: string) {
  const records = find(help, {})
  const [asked, ...titles] = [question, ...records.map(record => help.names(record)[0])].map(text => [...new Set(text.replace(/如何|怎么|怎样|[，、？和啊呢]/g, ''))])
  const weigh = (text: string[]) => text.reduce((sum, character) => sum + Math.log(titles.length / (titles.filter(title => title.includes(character)).length || 1)), 0)
  const likeness = titles.map(title => 3 * weigh(title.filter(character => asked.includes(character))) / (weigh(title) + 2 * weigh(asked)))
  return records[likeness.findIndex(value => value > 0.5 && value === Math.max(...likeness))]
}

/** What a question means; `last` is what was talked of before. */
export function understand(typed: string, topics: Topic[], help: Topic, last?: Meaning): Meaning | undefined {
  const question = slips.reduce((text, [slip, word]) => text.replace(slip, word), typed)
  const [, name] = /^([^“]+)怎么样/.exec(question) ?? []
  const known = named([help], question) ?? named(topics, `“${name}”`)
  if (known)
    return known

  // What stands in quotes is the name of a record.
  const said = question.replace(/“.*”/, '')
  const topic = topicOf(said, topics)

  const about = named(topic ? [topic] : topics, question)
  if (about)
    return { ...about, dealing: dealingOf(about.topic, said) }
  const next = last && goOn(said, last, topic)
  if (next)
    return next

  const found = (howTo.test(said) && lookEverywhere([help], question)) || (topic ? look(topic, question, topics) : lookEverywhere([...topics, help], question))
  const record = (howTo.test(said) || !found || found.missed || found.topic === help) && titled(help, question)
  if (record)
    return { topic: help, record }
  // One word alone may stand in the title of another matter.
  if (found?.topic === help && howTo.test(said))
    return { ...found, missed: true }
  // Who asks how to do something isn't shown just any records.
  if (found?.missed && howTo.test(said))
    return
  return found && !found.params.keywords ? ofOwner(found.topic, last) ?? found : found
}
