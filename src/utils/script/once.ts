import type { Fields, Reply } from './client'
import type { Page, Sent } from '@/platform/page'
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

/** Where that was sent which has got no answer, on whichever screen. */
const lost = new Map<string, string>()
// It isn't asked for as somebody else.
events.on('isLogin', () => lost.clear())

/**
 * Sends what changes something so that it counts once, however often a screen has to try: the server runs a `send_id` once.
 * What got no answer is asked for its reply until that comes, at the latest before more is sent to the same place. What was
 * corrected until then changes the record that has arrived.
 */
export async function sendOnce(request: Request): Promise<Reply> {
  const { sent, intent, query } = pageStack.top!
  const isTakenBack = intent.watch()
  const reply = settleEarlier(sent, isTakenBack, request).then((earlier) => {
    if (!earlier && isTakenBack())
      throw new NoAnswer()
    return earlier ?? sendNow(sent, request)
  })
  const failed = await reply.then(({ code }) => code !== 200, () => true)
  // The screen takes its own steps first. Whoever hears of it acts for itself.
  setTimeout(() => {
    intent.anew()
    events.emit('sent', { id: query.id, late: isTakenBack(), failed })
  })
  return reply
}

/** What the server says to an earlier request. */
async function replyTo(send_id: string, { fields, settle }: Request): Promise<Reply> {
  const reply = await settle({ send_id, push_client_id: fields.push_client_id })
  lost.delete(send_id)
  return reply
}

/** Often it's only the answer that got lost, and the network is back in a moment. If not, it's asked for in the background. */
async function findReply(send_id: string, request: Request): Promise<Reply> {
  const ask = () => replyTo(send_id, request)
  lost.set(send_id, request.path)
  try {
    const reply = await ask().catch(e => e.late ? Promise.reject(e) : sleep(1000).then(ask))
    if (reply.send_id && reply.code !== NEVER)
      return reply
    throw new NoAnswer()
  }
  finally {
    insist(send_id, request)
  }
}

async function insist(send_id: string, request: Request) {
  await sleep(2000)
  if (lost.has(send_id))
    replyTo(send_id, request).catch(() => insist(send_id, request))
}

/** What came of adding a record is told only once. */
function whole(reply: Reply, arrived: Sent['arrived']): Reply {
  return typeof arrived?.data === 'object' ? { ...reply, data: { ...arrived.data, ...reply.data } } : reply
}

/**
 * Finds out what became of earlier requests to the same place. Gives the reply when nothing more is to be sent.
 * `sent`: what the screen has sent without hearing of it; a record that has arrived is noted there, to be corrected.
 */
async function settleEarlier(sent: Page['sent'], isTakenBack: () => boolean, request: Request): Promise<Reply | undefined> {
  const { path, fields, adds = 'id' in fields && !fields.id } = request
  const print = printOf(fields)
  // Whoever takes a like back may like once more: that is a new one.
  for (const other of Object.keys(sent).filter(other => other !== path && sent[other].print === print))
    delete sent[other]

  const earlier = sent[path]
  const others = [...lost.keys()].filter(other => other !== earlier?.send_id && lost.get(other) === path)
  await Promise.all(others.map(other => replyTo(other, request)))
  if (!earlier?.send_id || flying.has(earlier.send_id))
    return

  const reply = await replyTo(earlier.send_id, request)
  const isCorrected = earlier.print !== print
  const hasSucceeded = reply.code < 400
  if (hasSucceeded && reply.id && isCorrected) {
    earlier.arrived = reply
    return
  }

  /** Who has left isn't asked any more. */
  const agrees = async (message: string) => !isTakenBack() && confirm({ message })
  if (hasSucceeded) {
    const msg = say('刚才提交的已经成功', 'Your earlier entry has been submitted')
    const question = msg + say('。修改后的也要提交吗？', '. Submit the changed one as well?')
    if (!isCorrected || adds === 'one' || (adds && !earlier.arrived && !await agrees(question))) {
      delete sent[path]
      return { ...whole(reply, earlier.arrived), ...isCorrected && { msg } }
    }
  }
  else if (!reply.send_id && adds) {
    // This platform doesn't know repeats.
    const question = say('刚才已经提交过一次，可能已经成功。确定再次提交吗？', 'This has been submitted once and may have gone through. Submit it again?')
    if (!await agrees(question))
      throw new NoAnswer()
  }
}

async function sendNow(sent: Page['sent'], request: Request): Promise<Reply> {
  const { path, fields, send } = request
  const print = printOf(fields)
  const arrived = sent[path]?.arrived
  const send_id = newSendId()
  sent[path] = { send_id, print, arrived }
  flying.add(send_id)
  try {
    const reply = await send({ ...fields, ...arrived && { id: arrived.id }, send_id }).catch(() => findReply(send_id, request))
    if (arrived && reply.code !== 200)
      sent[path] = { send_id: '', print, arrived }
    // An error page says nothing of what became of it.
    else if (reply.code && sent[path]?.send_id === send_id)
      delete sent[path]
    return whole(reply, arrived)
  }
  finally {
    flying.delete(send_id)
  }
}
