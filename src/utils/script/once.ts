import type { Fields, Reply } from './client'
import type { Page } from '@/platform/page'
import { events } from '@/platform/events'
import { pageStack } from '@/platform/pageStack'
import { NoAnswer } from '@/platform/request'
import { sleep } from '@/platform/sleep'
import { confirm } from '@/platform/toast'
import { say } from '@/platform/usePage'

/** It's done anew each time it's sent, and can't be changed afterwards: a comment, a gift of points. Of `one` there is no second. */
export type Adds = boolean | 'one'

interface Request {
  path: string
  fields: Fields
  adds?: Adds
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

/** What has got no answer, on whichever screen. Before anything else is sent it has arrived, or never counts. */
const lost = new Set<string>()

/**
 * Sends what changes something so that it counts once, however often a screen has to try: the server runs a `send_id` once.
 * What got no answer is asked for its reply, at the latest before the next try. What was corrected until then changes the
 * record that has arrived.
 */
export async function sendOnce(request: Request): Promise<Reply> {
  const { sent, asked } = pageStack.top!
  const isTakenBack = asked.watch()
  const reply = sendFrom(sent, isTakenBack, request)
  const failed = await reply.then(({ code }) => code !== 200, () => true)
  // The screen takes its own steps first. Whoever hears of it acts for itself.
  setTimeout(() => {
    asked.anew()
    events.emit('sent', { late: isTakenBack(), failed })
  })
  return reply
}

/** `sent`: what the screen has sent without hearing of it. */
async function sendFrom(sent: Page['sent'], isTakenBack: () => boolean, { path, fields, adds = 'id' in fields && !fields.id, send, settle }: Request): Promise<Reply> {
  const print = printOf(fields)
  const before = sent[path]
  let arrived = before?.arrived

  async function replyTo(send_id: string) {
    const reply = await settle({ send_id, push_client_id: fields.push_client_id })
    lost.delete(send_id)
    return reply
  }

  /** What came of adding a record is told only once. */
  const whole = (reply: Reply): Reply => arrived && typeof arrived.data === 'object' ? { ...reply, data: { ...arrived.data, ...reply.data } } : reply

  // What else is done with the same record comes after it.
  for (const other of Object.keys(sent).filter(other => other !== path && sent[other].print === print))
    delete sent[other]

  const others = [...lost].filter(send_id => send_id !== before?.send_id)
  if (others.length)
    await Promise.all(others.map(replyTo))
  if (before?.send_id && !flying.has(before.send_id)) {
    const first = await replyTo(before.send_id)
    const isCorrected = before.print !== print
    // What was refused may be agreed to by now.
    const hasSucceeded = first.code < 400
    if (hasSucceeded && first.id && isCorrected) {
      arrived = first
    }
    else if (hasSucceeded) {
      const msg = say('刚才提交的已经成功', 'Your earlier entry has been submitted')
      const question = msg + say('。修改后的也要提交吗？', '. Submit the changed one as well?')
      if (!isCorrected || adds === 'one' || (adds && !arrived && !await confirm({ message: question }))) {
        delete sent[path]
        return { ...whole(first), ...isCorrected && { msg } }
      }
    }
    else if (!first.send_id && adds) {
      // This platform doesn't know repeats.
      const question = say('刚才已经提交过一次，可能已经成功。确定再次提交吗？', 'This has been submitted once and may have gone through. Submit it again?')
      if (!await confirm({ message: question }))
        throw new NoAnswer()
    }
  }

  if (isTakenBack())
    throw new NoAnswer()
  const send_id = newSendId()
  sent[path] = { send_id, print, arrived }
  flying.add(send_id)
  try {
    const reply = await send({ ...fields, ...arrived && { id: arrived.id }, send_id }).catch(async (e) => {
      // Often it's only the answer that got lost, and the network is back in a moment.
      lost.add(send_id)
      const reply = await replyTo(send_id).catch(() => sleep(1000).then(() => replyTo(send_id)))
      if (!reply.send_id || reply.code === NEVER)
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
