import type { Call } from '../../platform'
import type { Topic } from './topic'
import provinces from '../../../src/utils/regions/pca-code.json' with { type: 'json' }
import { fieldsOf } from '../../createPlatform'

export interface Found {
  topic: Topic
  rows: object[]
  /** with which they are found */
  params: Record<string, string>
  /** they aren't what was looked for, or not where */
  missed?: boolean
}

/** Words that say nothing of what is looked for. */
const small = /\d+万?[片套张卷]|帮我|推荐|一些|[一几][家个]|哪[些里家]|什么|有没有|没有|最近|今天|下个月|最新|新的|目前|入驻|行业|正在|进行|值得|关注|如何|怎么样?|怎样|多少钱?|价格|报价|可以|需要|附近|以上|公司|厂家|供应商|岗位|请问|看看|平台|[你他它]们|[我的在有里约想找要吗呢啊]/g
const LONGEST = 8

/** A single character names nothing. */
const partsOf = (question: string) => question.split(/[，。；,;\n]/).filter(part => /[\p{L}\p{N}]{2}/u.test(part))
/** Chinese words can begin at any character, others only as a whole. */
const piecesOf = (text: string) => text.match(/[a-z\d.]+|./giu) ?? []

export const find = ({ search }: Topic, params: Record<string, string>) => search({ fields: fieldsOf(params), edition: 'zh' } as Call)

export const places = ['region_area', 'region_city', 'region_province', 's_county', 's_city', 's_province']

const shortened = (place: string) => place.replace(/(?<=..)(?:[省市区县镇]|(?:回族|壮族|维吾尔)?自治区)$/, '')
const regions = [...provinces, ...provinces.flatMap(({ children }) => children)].map(({ name }) => shortened(name))

/** The place that a question names, if there are records, as a field of the list. */
function placeIn(question: string, rows: object[]): { name: string, params: Record<string, string> } {
  for (const field of places) {
    for (const { [field]: place = '' } of rows as Record<string, string>[]) {
      const name = shortened(place)
      if (name && question.includes(name))
        return { name, params: { [field]: place } }
    }
  }
  return { name: regions.find(name => question.includes(name)) ?? '', params: {} }
}

/** Looks with every word of the question that finds something, and tells with which. What matters most stands last in the first part. */
export function look(topic: Topic, question: string, others: Topic[] = []): Found {
  let params: Record<string, string> = {}
  let rows = find(topic, params)

  function narrow(more: Record<string, string>) {
    const found = find(topic, { ...params, ...more })
    if (found.length && (found.length < rows.length || !more.keywords))
      [params, rows] = [{ ...params, ...more }, found]
    return found.length > 0
  }

  /** Looks with the longest word at the end, and tells of how many pieces it is. */
  function take(pieces: string[]) {
    for (let count = Math.min(pieces.length, LONGEST); count; count--) {
      const word = pieces.slice(-count).join('')
      // Neither an amount nor what all of them are called tells what is looked for.
      if (/^[\p{L}\p{N}.]{2,}$/u.test(word) && (/^\d+.?$/.test(word) || !word.replace(topic.words, '') || narrow({ keywords: `${word} ${params.keywords ?? ''}`.trim() })))
        return count
    }
    return 1
  }

  const place = placeIn(question, rows)
  // A small one without such records may be known to others.
  place.name ||= placeIn(question, others.flatMap(other => find(other, {}))).name
  if (topic.near)
    narrow(place.params)
  const asked = question.replace(place.name, ' ').replace(small, ' ').replaceAll(topic.name, ' ')
  for (const pieces of partsOf(asked).map(piecesOf)) {
    while (pieces.length)
      pieces.length -= take(pieces)
  }
  const there = Object.keys(place.params).length ? place.params : { keywords: `${place.name} ${params.keywords ?? ''}`.trim() }
  const elsewhere = !!place.name && !narrow(there)
  const unmet = Object.entries(topic.filters?.(question) ?? {}).filter(([field, value]) => value && !narrow({ [field]: value }))
  const missed = elsewhere || unmet.length > 0 || (!Object.keys(params).length && /[\p{L}\p{N}]{2}/u.test(asked.replace(new RegExp(topic.words, 'g'), ' ')))
  return { topic, params, rows, missed }
}

/** The first record that is called by its name: in quotes, or by one that tells it from all others. */
export function named(topics: Topic[], question: string) {
  for (const topic of topics) {
    const isMeant = (name: string) => question.includes(`“${name}”`) || (question.includes(name) && find(topic, { keywords: name }).length === 1)
    const record = find(topic, {}).find(row => topic.names(row).some(isMeant))
    if (record)
      return { topic, record }
  }
}

/** Looks for what the question names, the last thing before its first comma that is known; of two topics that know nearly the same of it, the first counts. */
export function lookEverywhere(topics: Topic[], question: string) {
  const place = placeIn(question, topics.flatMap(topic => find(topic, {})))
  for (const part of partsOf(question)) {
    const known = topics.map((topic) => {
      const last = look(topic, part).params.keywords?.split(' ').at(-1)
      return { topic, reach: last && last !== place.name ? part.lastIndexOf(last) + last.length : 0 }
    })
    const best = known.reduce((best, other) => other.reach > best.reach + 1 ? other : best)
    if (best.reach)
      return look(best.topic, question)
  }
}
