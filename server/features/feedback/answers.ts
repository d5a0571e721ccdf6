import type { Platform } from '../../platform'
import type { Stored } from '../../records'
import { now } from '../../records'

/** What the platform's staff say to something that a user has told them. */
export interface Answered extends Stored {
  reply: string
  reply_at: string
}

/** The staff answer after a while. */
export function answers({ options }: Platform) {
  return (record: Answered, reply: string) =>
    void setTimeout(() => Object.assign(record, { reply, reply_at: now() }), options.answersAfter).unref()
}
