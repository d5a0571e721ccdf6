import type { Fields, Reply } from './client'
import type { Page, Pending } from '@/platform/pages/page'
import type { Question } from '@/platform/toast'
import { events } from '@/platform/events'
import { useReconnected } from '@/platform/online'
import { TakenBack } from '@/platform/pages/intent'
import { pageStack } from '@/platform/pages/pageStack'
import { say, watchTop } from '@/platform/pages/usePage'
import { NoAnswer } from '@/platform/request'
import { topSheet } from '@/platform/sheets/overlays'
import { sleep } from '@/platform/sleep'
import { confirm, toast } from '@/platform/toast'
import { session } from './session'

/**
 * What changes something is sent under a `send_id`, which the server runs once. Such a request is, one after the other:
 *
 * - **On its way**, as soon as the server has told what became of earlier ones to the same place. The button is locked.
 * - **Answered**: the screen gets the reply; whoever has left it reads what became of an addition. If only the answer got lost, the
 *   server is asked for it at once.
 * - **Without an answer**, as the network is away: the button can be tapped again, and the server is asked until it tells that the
 *   request has
 *   - **arrived**: a form that is still open as it was sent goes on; otherwise its sender reads what became of an addition, or
 *     why a change was refused. Every screen shows it, and what was to follow is sent. Who sends the same once more gets this reply.
 *     Who has corrected it changes the record; if they had read of it by then, they are asked whether it's a new one.
 *   - **never arrived**, and so won't count any more: the user reads that, and can send it again.
 */
interface Change {
  path: string
  fields: Fields
  /** when left out, the fields' `id` tells: an empty one adds a record */
  adds?: Adds
  /** the user reads why it was refused */
  told?: boolean
  followUp?: FollowUp
  send: (fields: Fields) => Promise<Reply>
  /** what became of the request with this `send_id`; one that hasn't arrived by then never counts */
  askOutcome: (fields: Fields) => Promise<Reply>
}

/** Sent twice it would be there twice, or cost points twice: its sender has to know what became of it. `one`: a second is never wanted. */
export type Adds = boolean | 'one'

/** What follows a change once it has succeeded, as telling others of it, also when its screen has gone by then. */
export type FollowUp = (reply: Reply) => unknown

/** A change with the page that sends it. */
interface PageChange extends Change {
  page: Page
  /** whether its sender has left the page, or closed the sheet there that sent it */
  isLeft: () => boolean
  fingerprint: number
  /** the hash of what the form held whose button has sent it; nothing where no form has */
  formPrint?: number
  /** its sender was still there when nobody answered, and has read that */
  isGivenUp?: boolean
  /** what its page, or the longer form there, has sent before */
  pending: Record<string, Pending>
}

export const newSendId = () => `${Date.now()}-${Math.random()}`

/** Tells whether the same is sent again, without keeping what may be a password. */
const fingerprintOf = (fields: unknown) => [...JSON.stringify(fields)].reduce((sum, letter) => Math.imul(sum, 31) + letter.codePointAt(0)! | 0, 0)

/** Replies that have been followed up, by `send_id`: who taps once more gets the same again. */
const replies = new Map<string, Reply>()

const outcomeOf = async (send_id: string, { fields, askOutcome }: PageChange) => replies.get(send_id) ?? askOutcome({ send_id, push_client_id: fields.push_client_id })

/** A step of a form with what it holds. */
const printOf = ({ path, hold }: Page) => fingerprintOf([path, hold?.()])

/** The `send_id`s that a button is sending, or asking for. Empty after a reload. */
const inFlight = new Set<string>()

/** Requests without an answer, by `send_id`, whichever screen has sent them. */
const unanswered = new Map<string, PageChange>()

/** What became of additions without an answer, by path. `newest`: the page on top when the user read it, as those opened later send anew; Infinity where nobody could be told. */
const toldLate = new Map<string, { fingerprint: number, reply: Reply, newest: number }>()

// Another user doesn't ask for them.
events.on('isLogin', () => [unanswered, toldLate].forEach(all => all.clear()))

export async function sendOnce({ adds, ...request }: Change): Promise<Reply> {
  const { path, fields } = request
  const page = pageStack.top!
  const isTakenBack = page.intent.watch()
  const isLeft = watchTop()
  const { user } = session
  const change = { ...request, adds: adds ?? ('id' in fields && !fields.id), page, isLeft, fingerprint: fingerprintOf(fields), formPrint: page.submit?.busy ? printOf(page) : undefined, pending: page.form.pending }
  let failed = true
  try {
    const earlier = await replyToEarlier(change)
    if (!earlier && isTakenBack())
      throw new TakenBack()
    toldLate.delete(path)
    const reply = earlier ?? await sendNow(change)
    if (session.isHandedOnBy(user))
      throw new TakenBack()
    if (change.adds && isLeft())
      tellLate(reply.msg)
    follow(change, reply)
    failed = reply.code !== 200
    const accepted = !failed && change.formPrint !== undefined && !isTakenBack()
    // Whoever has gone back and on again is on another page at the same place.
    for (const step of [page, pageStack.top!].filter(({ form, path }) => form === page.form && path === page.path))
      step.accepted = accepted
    if (accepted)
      pageStack.forget(page.form)
    return reply
  }
  catch (e) {
    // Who has left reads later what became of it.
    throw e instanceof NoAnswer && isLeft() ? new TakenBack() : e
  }
  finally {
    announce(page, isLeft, failed)
  }
}

function follow({ followUp }: Change, reply: Reply) {
  if (reply.code === 200 && !replies.has(reply.send_id!))
    followUp?.(reply)
  if (reply.send_id)
    replies.set(reply.send_id, reply)
}

/** The screen that would have said it is gone, or has given up. */
function tellLate(msg: string) {
  toast(msg, 4000)
}

/** Tells all screens, after the one that has sent it has taken its own steps, and not as a part of these. */
export function announce({ query, intent }: Page, isLate: () => boolean, failed: boolean) {
  setTimeout(() => {
    intent.anew()
    events.emit('sent', { id: query.id, left: isLate(), failed })
  })
}

/** Finds out what became of earlier requests to the same place. Gives the reply when nothing more is to be sent. */
async function replyToEarlier(change: PageChange): Promise<Reply | undefined> {
  const { path, adds, fingerprint, pending, page: { id, hold } } = change
  // A like and its end have the same fields at two places: whoever takes a like back may like once more.
  for (const other of Object.keys(pending).filter(other => other !== path && pending[other].fingerprint === fingerprint))
    delete pending[other]
  // The next comment is a new one, once the sheet of the first has been closed. A form still holds what was sent.
  const isForm = !!hold
  if (adds && !isForm && pending[path]?.isLeft?.())
    delete pending[path]

  const own = pending[path]
  const others = [...unanswered].filter(([send_id, other]) => other.path === path && send_id !== own?.send_id)
  await Promise.all(others.map(([send_id]) => catchUp(send_id, change)))

  if (own?.send_id && !inFlight.has(own.send_id)) {
    inFlight.add(own.send_id)
    const reply = await outcomeOf(own.send_id, change).finally(() => inFlight.delete(own.send_id))
    unanswered.delete(own.send_id)
    return replyInstead(change, own, reply)
  }
  const told = toldLate.get(path)
  if (told?.fingerprint === fingerprint && id <= told.newest)
    return replyInstead(change, told, told.reply)
}

/** The `reply` to an earlier request, if that makes this one needless. Where only the user can tell, they are asked. */
async function replyInstead({ path, adds, fingerprint, isLeft, pending }: PageChange, earlier: Pick<Pending, 'fingerprint' | 'arrived' | 'isTold'>, reply: Reply): Promise<Reply | undefined> {
  /** Who closes the question sends nothing, and is asked again. */
  const agrees = async (question: Question) => (isLeft() ? undefined : await confirm(question)) ?? Promise.reject(new TakenBack())

  // A sign-in that leads on to the profile has succeeded, too.
  if (reply.code >= 400) {
    // This platform doesn't know repeats.
    const question = { message: say('刚才已经提交过一次，可能已经成功。确定再次提交吗？', 'This has been submitted once and may have gone through. Submit it again?') }
    if (adds && !reply.send_id && !await agrees(question))
      throw new TakenBack()
    return
  }

  const isSame = earlier.fingerprint === fingerprint
  const msg = say('刚才提交的已经成功', 'Your earlier entry has been submitted')
  const record = earlier.arrived ?? (reply.id ? reply : undefined)
  if (record && !isSame) {
    const mayBeNew = adds === true && earlier.isTold && !earlier.arrived
    const isCorrection = !mayBeNew || await agrees({
      message: msg + say('。现在填写的是对它的修改吗？', '. Are you correcting it now?'),
      confirmText: say('是修改', 'Yes'),
      cancelText: say('是新的', 'No, it\'s new'),
    })
    earlier.arrived = isCorrection ? record : undefined
    return
  }

  const isNeedless = isSame || adds === 'one'
  if (!isNeedless && (!adds || await agrees({ message: msg + say('。修改后的也要提交吗？', '. Submit the changed one as well?') })))
    return
  delete pending[path]
  return { ...withFirstData(reply, earlier.arrived), ...!isSame && { msg } }
}

async function sendNow(change: PageChange): Promise<Reply> {
  const { path, fields, fingerprint, isLeft, pending } = change
  const arrived = pending[path]?.arrived
  const send_id = newSendId()
  pending[path] = { send_id, fingerprint, arrived, isLeft }
  inFlight.add(send_id)
  try {
    const reply = await change.send({ ...fields, ...arrived && { id: arrived.id }, send_id })
      // An error page says nothing of what became of it; HTTP's refusal is an answer.
      .then(reply => reply.code === undefined ? Promise.reject(new NoAnswer()) : reply)
      .catch(e => e instanceof NoAnswer ? findReply(send_id, change) : e.reply ?? Promise.reject(e))
    // Nothing is unanswered, but the record that has arrived stays known.
    if (arrived && reply.code !== 200)
      pending[path] = { send_id: '', fingerprint, arrived }
    else if (pending[path]?.send_id === send_id)
      delete pending[path]
    return withFirstData(reply, arrived)
  }
  finally {
    inFlight.delete(send_id)
  }
}

/** Only the reply that has added the record tells of points earned. */
function withFirstData(reply: Reply, arrived: Pending['arrived']): Reply {
  return typeof arrived?.data === 'object' ? { ...reply, data: { ...arrived.data, ...reply.data } } : reply
}

/** Often it's only the answer that got lost, and the network is back in a moment. If not, the server is asked in the background. */
async function findReply(send_id: string, change: PageChange): Promise<Reply> {
  const ask = () => outcomeOf(send_id, change)
  unanswered.set(send_id, change)
  try {
    const reply = await ask().catch(e => e.timedOut ? Promise.reject(e) : sleep(1000).then(ask))
    if (!reply.send_id)
      throw new NoAnswer()
    unanswered.delete(send_id)
    return reply
  }
  finally {
    change.isGivenUp = !change.isLeft()
    keepAsking(send_id)
  }
}

/** how often the network has come back */
let reconnected = 0

/** Asks ever more rarely, for some minutes, or until the network comes back: then it begins anew. */
async function keepAsking(send_id: string, wait = 2000, begun = reconnected) {
  await sleep(wait)
  if (unanswered.has(send_id) && wait < 60_000 && begun === reconnected)
    catchUp(send_id).catch(() => keepAsking(send_id, wait * 1.25, begun))
}

useReconnected(() => {
  reconnected++
  unanswered.forEach((_, send_id) => keepAsking(send_id))
})

/** Finds out what became of a request that its button has given up, and tells the user, unless they are just sending the same, or what takes its place, as `next`. */
async function catchUp(send_id: string, next?: PageChange) {
  const change = unanswered.get(send_id)!
  const reply = await outcomeOf(send_id, change)
  // Its form is just asking, too.
  if (inFlight.has(send_id))
    throw new NoAnswer()
  if (!unanswered.delete(send_id))
    return
  const { path, fields, adds, told, fingerprint, page, formPrint, pending } = change
  const isSentAnew = fingerprint === next?.fingerprint
  /** Not all records are known by an `id`: who changes their own name has only one. */
  const isSameRecord = next?.fields.id === fields.id && next?.page.query.id === page.query.id
  if (!isSentAnew)
    follow(change, reply)
  announce(page, () => true, true)

  const top = pageStack.top!
  if (adds)
    toldLate.set(path, { fingerprint, reply, newest: reply.send_id ? top.id : Infinity })
  const hasSucceeded = reply.code === 200
  const isReplaced = isSentAnew || (!!next && !adds && isSameRecord)
  /** The step that has sent it, if it's still as it was then. */
  const step = hasSucceeded ? [top, page].find(step => formPrint === printOf(step) && step.form.pending[path]?.send_id === send_id) : undefined
  const isCorrectable = reply.id || !adds
  if (step === top && isCorrectable && !topSheet()) {
    top.intent.anew()
    return top.submit?.()
  }
  /** Nothing that was written is lost. */
  const isKnown = change.isGivenUp && reply.code === 408 && !page.hold
  if (reply.send_id && !isReplaced && (adds || (told && !hasSucceeded && !isKnown))) {
    tellLate(reply.msg)
    if (pending[path]?.send_id === send_id)
      pending[path].isTold = true
  }
  // A gift isn't found filled in.
  if (step && step !== top && !isCorrectable)
    pageStack.exchange(step)
  if (step)
    pageStack.forget(page.form)
}
