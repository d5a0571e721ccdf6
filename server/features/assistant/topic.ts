import type { Call } from '../../platform'

/** Tells how to do something with a record. */
export interface Dealing {
  /** by which it is asked for */
  words: RegExp
  intent: string
  /** the question as the assistant proposes it */
  ask: string
  description: string
  tips: string[]
}

/** What a feature offers to whoever asks the assistant: its public records, and how to deal with them. */
export interface Topic<Row = any> {
  name: string
  /** what its records are called; the topic that is named last is meant */
  words: RegExp
  /** names what a question is understood as: SEARCH_ORDER looks for some, ORDER_INFO asks about one */
  subject: string
  /** the words that ask for a search with a name of its own, and that name */
  special?: [words: RegExp, intent: string]
  dealings?: Dealing[]
  /** finds records as the public list does */
  search: (call: Call) => Row[]
  /** a record as the list shows it, and as it is shown alone */
  row: (record: Row) => object
  whole?: (record: Row) => object
  /** by which a question can name it, the full one first */
  names: (record: Row) => string[]
  /** where it is matters more than what it is */
  near?: boolean
  /** what the question says beside words to look for, as fields of the list */
  filters?: (question: string) => Record<string, string>
  /** what a list doesn't show of a record, though many ask for it */
  aside?: (record: Row) => string
  /** tells of a record */
  about?: (record: Row) => string
}
