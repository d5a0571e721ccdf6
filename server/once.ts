import type { Call } from './platform'
import type { Reply } from './replies'
import { no } from './replies'

const kept = 24 * 3_600_000

/**
 * What a phone sends under a `send_id` runs once for its user, whichever request brings it first: a repeat gets the same reply,
 * and waits for it while it's being made.
 */
export function once() {
  const replies = new Map<string, Promise<Reply>>()
  /** whose a sign-in was, as the request that ended it may be repeated */
  const owners = new Map<string, number>()

  return async function answer({ user, token, fields: { send_id, push_client_id } }: Call, run: () => Promise<Reply>): Promise<Reply> {
    if (!send_id)
      return run()
    if (user)
      owners.set(token, user.id)
    // Before a sign-in there is only the phone.
    const key = `${owners.get(token) ?? `phone ${push_client_id}`} ${send_id}`
    const reply = replies.get(key) ?? run()
    if (!replies.has(key)) {
      replies.set(key, reply)
      const { code } = await reply
      const forget = () => void replies.delete(key)
      if (code === 401 || code === 500)
        forget()
      else
        setTimeout(forget, kept).unref()
    }
    return { ...await reply, send_id }
  }
}

/** What is sent under the `send_id` of an earlier request to learn its reply. When none has arrived by then, this takes its place. */
export const settle = () => no(408, ['刚才的内容没有提交成功，请重试', 'That didn\'t go through. Please try again'])
