import type { Fields, Reply } from './client'
import type { Page } from '@/platform/page'
import { events } from '@/platform/events'
import { pageStack } from '@/platform/pageStack'
import { NoAnswer } from '@/platform/request'
import { confirm } from '@/platform/toast'
import { say } from '@/platform/usePage'

interface Request {
  path: string
  fields: Fields
  /** each time it's sent it adds a record; one that can be changed later has an `id` */
  adds?: boolean
  send: (fields: Fields) => Promise<Reply>
  /** gives the reply to an earlier request; one that hasn't arrived by then never counts */
  settle: (fields: Fields) => Promise<Reply>
}

export const newSendId = () => `${Date.now()}-${Math.random()}`

/** Tells whether the same is sent again, without keeping what may be a password. */
const printOf = (fields: Fields) => [...JSON.stringify(fields)].reduce((sum, letter) => Math.imul(sum, 31) + letter.codePointAt(0)! | 0, 0)

/** The server's word that nothing has arrived under a `send_id`, nor will count when it does. */
const NEVER = 408

/** What is on its way. What a reload has cut off isn't. */
const flying = new Set<string>()

/**
 * Sends what changes something so that it counts once, however often a screen has to try: the server runs a `send_id` once.
 * What got no answer is asked for its reply, at the latest before the next try. What was corrected until then changes the
 * record that has arrived.
 */
export async function sendOnce(request: Request): Promise<Reply> {
  const { top } = pageStack
  const { sent = {}, left } = top ?? {}
  let failed = true
  try {
    const reply = await sendFrom(sent, request)
    failed = reply.code !== 200
    return reply
  }
  finally {
    // The screen takes its own steps first.
    setTimeout(() => events.emit('sent', { late: top !== pageStack.top || left !== top?.left, failed }))
  }
}

/** `sent`: what the screen has sent without hearing of it. */
async function sendFrom(sent: Page['sent'], { path, fields, adds = 'id' in fields && !fields.id, send, settle }: Request): Promise<Reply> {
  const print = printOf(fields)
  const before = sent[path]
  let arrived = before?.arrived

  const replyTo = (send_id: string) => settle({ send_id, push_client_id: fields.push_client_id })
  /** What came of adding a record is told only once. */
  const whole = (reply: Reply): Reply => arrived && typeof arrived.data === 'object' ? { ...reply, data: { ...arrived.data, ...reply.data } } : reply

  // What else is done with the same record comes after it.
  for (const other of Object.keys(sent).filter(other => other !== path && sent[other].print === print))
    delete sent[other]

  if (before?.send_id && !flying.has(before.send_id)) {
    const first = await replyTo(before.send_id)
    const isCorrected = before.print !== print
    // What was refused may be agreed to by now.
    const hasSucceeded = first.code < 400
    if (hasSucceeded && first.id && isCorrected && 'id' in fields) {
      arrived = first
    }
    else if (hasSucceeded) {
      const question = say('刚才提交的已经成功。修改后的也要提交吗？', 'Your earlier entry has been submitted. Submit the changed one as well?')
      if (!isCorrected || (adds && !arrived && !await confirm({ message: question }))) {
        delete sent[path]
        return whole(first)
      }
    }
    else if (!first.send_id && adds) {
      // This platform doesn't know repeats.
      const question = say('刚才已经提交过一次，可能已经成功。确定再次提交吗？', 'This has been submitted once and may have gone through. Submit it again?')
      if (!await confirm({ message: question }))
        throw new NoAnswer()
    }
  }

  const send_id = newSendId()
  sent[path] = { send_id, print, arrived }
  flying.add(send_id)
  try {
    const reply = await send({ ...fields, ...arrived && { id: arrived.id }, send_id }).catch(async (e) => {
      // Often it's only the answer that got lost.
      const reply = e instanceof NoAnswer ? await replyTo(send_id) : undefined
      if (!reply?.send_id || reply.code === NEVER)
        throw e
      return reply
    })
    if (arrived && reply.code !== 200)
      sent[path] = { send_id: '', print, arrived }
    // An error page says nothing of what became of it.
    else if (reply.code && sent[path]?.send_id === send_id)
      delete sent[path]
    return whole(reply)
  }
  finally {
    flying.delete(send_id)
  }
}
