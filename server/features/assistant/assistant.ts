/*
 * Answers a typed question as a stream of events, and remembers for each session what was talked
 * of last. A question is cut to its first wish, understood with the help of that memory, and
 * turned into text, cards, an intent and proposals for what to ask next. The meaning is either a
 * list of records or a single one, and each kind is stored before its answer is built, so that a
 * later question can refer to it. The answer is complete before the first event is sent.
 */
import type { Platform } from '../../platform'
import type { Found } from './look'
import type { Topic } from './topic'
import type { Meaning } from './understand'
import { randomUUID } from 'node:crypto'
import { streamSSE } from 'hono/streaming'
import { activityTopic } from '../activities/topic'
import { personTopic } from '../contacts/topic'
import { companyTopic } from '../enterprise/topic'
import { helpTopic } from '../help/topic'
import { newsTopic } from '../news/topic'
import { orderTopic } from '../order/topic'
import { describeJob } from '../recruitment/jobDescription'
import { jobTopic } from '../recruitment/topic'
import { reportTopic } from '../reports/topic'
import { resumeTopic } from '../resume/topic'
import { productTopic } from '../supply/topic'
import { places } from './look'
import { SHOWN, understand, wishesIn } from './understand'

interface Answer {
  text: string
  intent?: string
  params?: object
  cards?: object
  suggestions?: string[]
}

/** So many characters of a question are read. */
const READ = 100

/**
 * This counts only once nothing was understood, so a greeting followed by a real question gets the
 * answer to the question.
 */
const greeting = /^(?:您好|你好|在吗|谢谢|hi|hello)|你是谁/i

function tellFound({ topic, rows, params, missed }: Found) {
  if (missed)
    return `没有找到完全符合的${topic.name}，您可以先看看这些。`
  // Only places and keywords are named, not other filters: s_city 东莞市, keywords 模切师傅 and pay 8-12
  // give “东莞市 模切师傅”.
  const by = [...places.map(field => params[field]), params.keywords].filter(Boolean).join(' ')
  return `${by && `按“${by}”`}为您找到${rows.length}条结果${rows.length > SHOWN ? '，先看看前几条' : ''}。`
}

/** Answers questions word by word, from public records alone: nobody proves here who they are. */
export function assistant({ web, use, options }: Platform) {
  const help = use(helpTopic)
  // The order settles ties: where two topics fit a question equally well, the earlier one is
  // taken. The help is kept apart, as understand treats it in its own way.
  const topics: Topic[] = [productTopic, companyTopic, orderTopic, jobTopic, resumeTopic, activityTopic, newsTopic, reportTopic, personTopic].map(topic => use<Topic>(topic))
  /** what each conversation was about last */
  const subjects = new Map<string, Meaning>()

  // The quotes matter when a proposal is asked: named accepts a quoted name even if a search for
  // it would find several records.
  const called = ({ name, names }: Topic, record: object) => `${name}“${names(record)[0]}”`

  /** What the help tells of is a question already. */
  function askAbout(topic: Topic, record: object) {
    const [title] = topic.names(record)
    return topic === help ? `${title}？` : `${called(topic, record)}怎么样？`
  }

  /** Answers the first of several wishes, and proposes the others. */
  function answer(question: string, session: string): Answer {
    // The whole question has to fit, so one more character sends it down the usual way. This path
    // leaves the subject of the session untouched.
    const [, job] = /^生成(.+)的岗位职责$/.exec(question) ?? []
    if (job)
      return { text: describeJob(job) }

    const [wish, ...others] = wishesIn(question.slice(0, READ), topics, help)
    const { suggestions = [], ...said } = answerTo(wish, session)
    return { ...said, suggestions: [...others, ...suggestions] }
  }

  function answerTo(question: string, session: string): Answer {
    const meant = understand(question, topics, help, subjects.get(session))
    if (!meant) {
      return {
        text: `${greeting.test(question) ? '我是Tessi，很高兴为您服务。' : '抱歉，暂时没有找到相关的信息。'}我可以帮您找${topics.map(({ name }) => name).join('、')}，也可以告诉您怎么使用平台。`,
        suggestions: ['最近有什么新产品？', '有哪些新入驻的企业？', '最近有哪些订单？'],
      }
    }

    const { topic } = meant
    // row has to stand before whole, whose default reads it.
    const { row, whole = row, aside, about, dealings = [] } = topic
    if ('rows' in meant) {
      const { rows, params } = meant
      if (!rows.length)
        return { text: '没有更多了，您可以换个说法再问我。' }
      // All rows are kept, not just those shown, so that asking for more can drop the first three:
      // of 7 found, 4 and then 1 remain. The empty list after that returns above and leaves the
      // subject as it was.
      subjects.set(session, meant)
      const shown = rows.slice(0, SHOWN)
      // A special intent changes only the name that is sent; the rows are those of the plain
      // search.
      const [words, special] = topic.special ?? []
      return {
        text: [tellFound(meant), ...aside ? shown.map(aside) : []].join('\n'),
        intent: words?.test(question) ? special : `SEARCH_${topic.subject}`,
        params,
        cards: shown.map(row),
        suggestions: shown.slice(0, 2).map(record => askAbout(topic, record)),
      }
    }

    subjects.set(session, meant)
    const { record, dealing } = meant
    // Comparing by identity works because the dealing was picked from this same list. Without one,
    // all dealings are proposed.
    const suggestions = dealings.filter(other => other !== dealing).map(({ ask }) => `${called(topic, record)}${ask}？`)
    if (dealing) {
      const { intent, ask, description, tips } = dealing
      return { text: '按上面的步骤操作即可，有问题随时问我。', intent, cards: { title: ask, description, tips, target_data: whole(record) }, suggestions }
    }
    // If the topic has no about, the chain ends before replace and the fixed sentence is used.
    return { text: about?.(record).replace('市辖区', '') ?? '点击卡片可以查看详情。', intent: `${topic.subject}_INFO`, cards: whole(record), suggestions }
  }

  web.post('/api/v3.aichat/stream', async (c) => {
    const { message = '', session_id } = await c.req.parseBody<Record<string, string>>()
    // An id is kept only once it has a subject. After a mere greeting the next question gets a new
    // id, so a client has to take the id from each session event.
    const session = subjects.has(session_id) ? session_id : randomUUID()
    // This runs before the stream opens, so the subject is stored even if the client leaves or an
    // option suppresses the answer.
    const { text, intent, params = {}, cards, suggestions } = answer(message, session)

    return streamSSE(c, async (stream) => {
      const send = (event: string, data: object) => stream.writeSSE({ event, data: JSON.stringify(data) })
      await send('session', { session_id: session })
      // error and mute still end with done; half stops midway and sends neither complete nor done.
      if (options.assistant === 'error')
        await send('error', { message: '服务繁忙，请稍后再试' })
      else if (options.assistant !== 'mute')
        await say()
      if (options.assistant !== 'half')
        await stream.writeSSE({ event: 'done', data: '' })

      async function say() {
        if (intent)
          await send('intent', { intent, params })
        if (cards)
          await send('cards', { cards })
        // Pieces have up to six characters, line breaks included: 20 characters make 6, 6, 6 and
        // 2. An empty text would match nothing and fail here, so an answer needs some text.
        for (const content of text.slice(0, options.assistant === 'half' ? text.length / 2 : undefined).match(/[\s\S]{1,6}/g)!) {
          if (stream.aborted)
            return
          await send('text', { content })
          await stream.sleep(options.assistant === 'slowly' ? 1500 : 30)
        }
        if (options.assistant === 'half')
          return
        await send('complete', { full_content: text })
        // Only a job description comes without suggestions; an empty list is still sent.
        if (suggestions)
          await send('suggestions', { items: suggestions.map(text => ({ text })) })
      }
    })
  })
}
