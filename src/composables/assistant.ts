import { computed, onScopeDispose, reactive, ref } from 'vue'
import { eventStream } from '@/platform/eventStream'
import { settings } from '@/platform/settings'
import { readField } from '@/utils/script/client'

/** What the assistant says to one question. */
export interface Answer {
  text: string
  /** what the question was understood as, such as SEARCH_ORDER */
  intent: string
  /** the query that finds more of the records */
  params: Record<string, string>
  /** records, a single one, or how to deal with one */
  cards?: any
  /** questions that go on from here */
  suggestions: { text: string }[]
  /** the conversation it belongs to */
  sessionId: string
  /** what went wrong, in the server's words */
  problem: string
  /** `failed`: it broke off, there was nothing in it, or something went wrong */
  state: 'writing' | 'complete' | 'failed'
}

/** What each event of the stream adds to the answer; there may be others. */
const additions: Record<string, (answer: Answer, said: any) => void> = {
  error: (answer, { message }) => answer.problem = message || answer.problem,
  session: (answer, { session_id }) => answer.sessionId = session_id || answer.sessionId,
  intent: (answer, { intent, params }) => intent && Object.assign(answer, { intent, params: params || {} }),
  text: (answer, { content }) => answer.text += content || '',
  // An empty list tells that none was found.
  cards: (answer, { cards }) => cards !== undefined && (answer.cards = cards || []),
  suggestions: (answer, { items }) => answer.suggestions = items || answer.suggestions,
}

/** Asks the assistant one question at a time; its answer grows as it is being written. */
export function useAssistant() {
  const answer = ref<Answer>()
  let running = new AbortController()
  const stop = () => running.abort()
  onScopeDispose(stop)

  async function read(answer: Answer, question: Record<string, string>, stream: AbortController) {
    try {
      for await (const { event = '', data } of eventStream(`${settings.baseUrl}/api/v3.aichat/stream`, question, stream)) {
        if (event === 'done') {
          if (!answer.problem && (answer.text || answer.cards))
            answer.state = 'complete'
          break
        }
        additions[event]?.(answer, JSON.parse(data, readField))
      }
    }
    finally {
      stream.abort()
      if (answer.state === 'writing')
        answer.state = 'failed'
    }
  }

  return reactive({
    text: computed(() => answer.value?.text ?? ''),
    writing: computed(() => answer.value?.state === 'writing'),
    failed: computed(() => answer.value?.state === 'failed'),

    /** Ends the answer before. `talk` names the conversation and who asks. */
    ask(message: string, talk: { session_id?: string, user_id?: string } = {}): Answer {
      stop()
      running = new AbortController()
      const next = reactive<Answer>({ text: '', intent: '', params: {}, suggestions: [], sessionId: talk.session_id ?? '', problem: '', state: 'writing' })
      answer.value = next
      read(next, { message, ...talk }, running)
      return next
    },
    stop,
  })
}
