/*
 * Plays `sendOnce` against the server's own `once` and `settle`, with a small platform in memory
 * and a network that loses requests or answers. `attempt` makes one try with a chosen fault, and
 * `things` then shows how often it has counted. After most faults the network stays away, so a
 * test either tries again or sets `isAway` to false and waits for what happens in the background.
 * Changing the top page's form, id or intent plays a reload, another screen or a closed sheet.
 */
import type { Fields, Reply } from './client'
import type { Adds } from './once'
import { beforeEach, expect, it, vi } from 'vitest'
import { events } from '@/platform/events'
import { Intent, TakenBack } from '@/platform/pages/intent'
import { pageStack } from '@/platform/pages/pageStack'
import { NoAnswer } from '@/platform/request'
import { confirm, toast } from '@/platform/toast'
import { once, settle } from '../../../server/once'
import { sendOnce } from './once'
import { session } from './session'

vi.mock('@/platform/pages/pageStack', () => ({ pageStack: { top: {}, forget: () => {} } }))
// Every sleep takes one turn of a real timer, however long it was meant to be. Repeated asking is
// quick that way, yet leaves room for `vi.waitFor` to look in between.
vi.mock('@/platform/sleep', () => ({ sleep: () => new Promise(resolve => setTimeout(resolve)) }))
vi.mock('@/platform/toast', () => ({ confirm: vi.fn(), toast: vi.fn() }))

interface Thing { id: number, price?: unknown }

/** The platform's records; likes are taken back at a path of their own. */
let things: Thing[]
/**
 * Tells whether the last like or unlike to arrive was a like, whatever their number.
 */
let liked: boolean
/**
 * Made anew for each test, so that none meets requests that another has sent.
 */
let answer: ReturnType<typeof once>
/** requests that come only when the next one has been sent */
let late: (() => unknown)[]
/**
 * While true, questions about an outcome fail as well. Each attempt sets it from its fault, and
 * tests clear it to bring the network back.
 */
let isAway: boolean

const actions: Record<string, (fields: Fields) => Partial<Reply>> = {
  set({ id, price }) {
    // Refused before anything is touched, so a refusal leaves no record behind. A price that is
    // left out passes, as NaN isn't below zero.
    if (Number(price) < 0)
      return { code: 400 }
    if (id) {
      things.find(thing => thing.id === id)!.price = price
      return { code: 200, data: '' }
    }
    // `push` returns the new length, which equals the id just given: the first record answers with
    // id 1, the second with id 2.
    return { code: 200, data: { points: 5 }, id: things.push({ id: things.length + 1, price }) }
  },
  comment: () => ({ code: 200, msg: 'm', data: things.push({ id: things.length + 1 }) }),
  like: () => ({ code: 200, data: liked = true }),
  unlike: () => ({ code: 200, data: liked = false }),
}

type Fault = 'the request is lost' | 'the answer is lost' | 'the request comes late' | 'nothing is lost' | 'only the answer is lost'

/** Tries once, on a network that fails so; but for the last of them it's away until the next try. */
function attempt(path: string, fields: Fields, fault: Fault = 'nothing is lost', { marks = true, adds, followUp }: { marks?: boolean, adds?: Adds, followUp?: () => void } = {}) {
  // With marks a request passes through the server's `once`, which can recognise a repeat. Without
  // them every arrival carries out the action again.
  const run = (sent: Fields, action: () => Partial<Reply>) => marks
    ? answer({ token: '', fields: sent } as never, async () => action() as never)
    : Promise.resolve(action())
  isAway = !/nothing|only/.test(fault)
  return sendOnce({
    path,
    fields,
    adds,
    told: true,
    followUp,
    async send(sent) {
      const arrive = () => run(sent, () => actions[path](sent))
      // A lost answer means that the action has run before the error comes. A late request is put
      // aside and a lost one dropped, and both end in the same NoAnswer, so the sender can't tell
      // the three apart.
      if (fault === 'the request comes late')
        late.push(arrive)
      else if (fault !== 'the request is lost')
        return fault === 'nothing is lost' ? await arrive() as Reply : (await arrive(), Promise.reject(new NoAnswer()))
      throw new NoAnswer()
    },
    async askOutcome(sent) {
      if (isAway)
        throw new NoAnswer()
      // The question is answered first, and only then do the late requests come in. The other way
      // round they would be no different from requests whose answer was lost.
      const reply = await run(sent, () => marks ? settle() as never : { code: 404 }) as Reply
      late.forEach(arrive => arrive())
      return reply
    },
  })
}

beforeEach(() => {
  // The page object stays the same for all tests, so `hold` and `submit` are cleared by name;
  // otherwise a form from an earlier test would still be open.
  Object.assign(pageStack.top!, { id: 1, query: {}, hold: undefined, submit: undefined, form: { pending: {} }, intent: new Intent() })
  vi.resetAllMocks()
  things = []
  late = []
  liked = false
  answer = once()
})

const faults = ['the request is lost', 'the answer is lost', 'the request comes late'] as const

// Twelve cases: three faults, the same price or a corrected one, and an id that is empty or left
// out. Where 8 has arrived and 9 is sent, record 1 is changed to 9, and the caller still gets the
// points of the adding.
it.each(faults.flatMap(fault => [8, 9].flatMap(price => [{ id: '' }, {}].map(form => ({ fault, price, form })))))('when $fault, the form $form sent again with price $price adds one record', async ({ fault, price, form }) => {
  await expect(attempt('set', { ...form, price: 8 }, fault)).rejects.toThrow(NoAnswer)
  // Wherever the app was reloaded, the page finds what it had sent.
  Object.assign(pageStack.top!, { form: JSON.parse(JSON.stringify(pageStack.top!.form)) })
  expect(await attempt('set', { ...form, price })).toMatchObject({ code: 200, data: { points: 5 } })
  expect(things).toEqual([{ id: 1, price }])
  expect(confirm).not.toHaveBeenCalled()
  // Whoever wants the same once more gets it.
  await attempt('set', { ...form, price })
  expect(things).toHaveLength(2)
})

it('brings the answer that got lost, a refusal too', async () => {
  // The network is there again at once, so the outcome is asked for within the same call, which
  // resolves instead of ending in NoAnswer.
  expect(await attempt('set', { id: '', price: 8 }, 'only the answer is lost')).toMatchObject({ code: 200, id: 1 })
  expect(await attempt('set', { id: '', price: -1 }, 'only the answer is lost')).toMatchObject({ code: 400 })
})

it('still knows the record that has arrived when its correction is refused', async () => {
  await attempt('set', { id: '', price: 8 }, 'the answer is lost').catch(() => {})
  expect(await attempt('set', { id: '', price: -1 })).toMatchObject({ code: 400 })
  // 8 has arrived as record 1 and -1 was refused. Had the refusal wiped out what is known of
  // record 1, this 7 would become record 2.
  await attempt('set', { id: '', price: 7 }, 'the answer is lost').catch(() => {})
  expect(await attempt('set', { id: '', price: 9 })).toMatchObject({ data: { points: 5 } })
  expect(things).toEqual([{ id: 1, price: 9 }])
})

it.each([
  { says: true, marks: true, count: 2 },
  { says: false, marks: true, count: 1 },
  { says: true, marks: false, count: 2 },
  { says: false, marks: false, count: 1 },
])('asks before it adds what can\'t be corrected once more: $says, on a platform that knows repeats: $marks', async ({ says, marks, count }) => {
  vi.mocked(confirm).mockResolvedValue(says)
  await attempt('comment', { text: 'a' }, 'the answer is lost', { marks, adds: true }).catch(() => {})
  const asked = attempt('comment', { text: 'b' }, 'nothing is lost', { marks, adds: true })
  // A no on a platform with marks brings the reply to the first comment, so the call succeeds with
  // a count of 1. Without marks there is no such reply to bring, and the call ends as taken back.
  if (says || marks)
    expect(await asked).toMatchObject({ code: 200, data: count })
  else
    await expect(asked).rejects.toThrow(TakenBack)
  expect(confirm).toHaveBeenCalledOnce()
  expect(things).toHaveLength(count)
})

it('asks whoever begins the same anew on a platform that doesn\'t know repeats, again after a no', async () => {
  const add = (fault?: Fault) => attempt('comment', { text: 'a' }, fault, { marks: false, adds: true })
  await add('only the answer is lost').catch(() => {})
  // A new page with nothing pending: what was sent before must be remembered outside the page's
  // form.
  Object.assign(pageStack.top!, { id: 2, form: { pending: {} } })
  // A no must not use up the question. Each round begins with one record, and only the yes in the
  // third adds another.
  for (const says of [false, false, true]) {
    expect(things).toHaveLength(1)
    vi.mocked(confirm).mockResolvedValueOnce(says)
    await add().catch(() => {})
  }
  expect(things).toHaveLength(2)
})

it('asks nothing about another comment once the sheet of the first has been closed', async () => {
  await attempt('comment', { text: 'a' }, 'the answer is lost', { adds: true }).catch(() => {})
  // Closing the sheet ends the first intent, so `b` is a matter of its own and goes out without a
  // question, as the second record.
  pageStack.top!.intent.takeBack()
  expect(await attempt('comment', { text: 'b' }, 'nothing is lost', { adds: true })).toMatchObject({ code: 200, data: 2 })
  expect(confirm).not.toHaveBeenCalled()
})

it('adds nothing more where there can only be one', async () => {
  await attempt('comment', { text: 'a' }, 'the answer is lost', { adds: 'one' }).catch(() => {})
  // The second text isn't sent at all: the reply is that of `a`, with a message saying that the
  // earlier one has succeeded.
  expect(await attempt('comment', { text: 'b' }, 'nothing is lost', { adds: 'one' })).toMatchObject({ code: 200, data: 1, msg: '刚才提交的已经成功' })
  expect(things).toHaveLength(1)
})

it('sends nothing more when the screen has been left while it asks', async () => {
  await attempt('comment', { text: 'a' }, 'the request is lost', { adds: true }).catch(() => {})
  const again = attempt('comment', { text: 'a' }, 'nothing is lost', { adds: true })
  // The second attempt is still waiting for the outcome here. It would learn that nothing has
  // arrived and send again, if the intent weren't gone by then.
  pageStack.top!.intent.takeBack()
  await expect(again).rejects.toThrow(TakenBack)
  expect(things).toHaveLength(0)
})

it('tells who has left what became of it, and others of it, and who had begun the same anew by then adds nothing more', async () => {
  const followUp = vi.fn()
  const add = (fault?: Fault) => attempt('comment', { text: 'a' }, fault, { adds: true, followUp })
  const open = (id: number) => Object.assign(pageStack.top!, { id, form: { pending: {} } })
  await add('the answer is lost').catch(() => {})
  open(2)
  isAway = false
  await vi.waitFor(() => expect(toast).toHaveBeenCalledWith('m', 4000))
  // Page 2 was already open when the outcome came, so its first try is taken for the same comment
  // and gets the first reply. The try after that counts as a new wish and adds record 2.
  expect(await add()).toMatchObject({ code: 200, data: 1 })
  expect(followUp).toHaveBeenCalledOnce()
  expect(await add()).toMatchObject({ code: 200, data: 2 })

  // This adds record 3. Page 4 is opened only after the toast has told of it, so what is sent from
  // there is meant as another comment and becomes record 4.
  await add('the answer is lost').catch(() => {})
  open(3)
  isAway = false
  await vi.waitFor(() => expect(toast).toHaveBeenCalledTimes(2))
  open(4)
  expect(await add()).toMatchObject({ code: 200, data: 4 })
})

// Untouched, the form is submitted by itself and finds its answer, leaving one record at 8. Once 9
// is written, a yes corrects record 1 and a no adds a second record. Undefined is a question
// closed without a choice: nothing is sent, and the next tap asks again.
it.each([
  { written: false, says: [], prices: [8] },
  { written: true, says: [true], prices: [9] },
  { written: true, says: [false], prices: [8, 9] },
  { written: true, says: [undefined, true], prices: [9] },
])('a form that is still open goes on once the answer is there; who has written in it since, $written, is asked at the next tap whether it is a correction: $says', async ({ written, says, prices }) => {
  const form = { id: '', price: 8 }
  const submit = vi.fn(() => attempt('set', form))
  // `busy` marks the form's own button as the one that has sent; where it is false, nothing is
  // submitted by itself.
  Object.assign(pageStack.top!, { hold: () => form, submit: Object.assign(submit, { busy: true }) })
  // A copy is sent, so that writing 9 into the form later doesn't alter what counts as sent.
  await attempt('set', { ...form }, 'the answer is lost').catch(() => {})
  if (written)
    form.price = 9
  isAway = false
  await vi.waitFor(() => expect(written ? toast : submit).toHaveBeenCalled())
  expect(confirm).not.toHaveBeenCalled()
  for (const answer of says) {
    expect(things).toEqual([{ id: 1, price: 8 }])
    vi.mocked(confirm).mockResolvedValueOnce(answer)
    // What was read before a reload has been read.
    Object.assign(pageStack.top!, { form: JSON.parse(JSON.stringify(pageStack.top!.form)) })
    await submit().catch(() => {})
  }
  // In the untouched case nobody here has called `submit`, so its promise is taken from the mock's
  // last result.
  await submit.mock.results.at(-1)!.value
  expect(things.map(({ price }) => price)).toEqual(prices)
})

it('a form isn\'t sent because of what another button on it has sent', async () => {
  const submit = Object.assign(vi.fn(), { busy: false })
  const learned = vi.fn()
  const stop = events.on('sent', ({ left }) => left && learned())
  things = [{ id: 1 }]
  Object.assign(pageStack.top!, { hold: () => 1, submit })
  await attempt('set', { id: 1 }, 'the answer is lost').catch(() => {})
  isAway = false
  // Waits until the outcome is known. Checked any earlier, `submit` would be uncalled in any case
  // and the test would prove nothing.
  await vi.waitFor(() => expect(learned).toHaveBeenCalled())
  stop()
  expect(submit).not.toHaveBeenCalled()
})

it.each([
  ['the answer is lost', { id: 1 }, 'text', []],
  ['the request is lost', { id: 1 }, 'text', [[settle().msg, 4000]]],
  // There is only one, such as the user's own name.
  ['the request is lost', {}, 'text', [[settle().msg, 4000]]],
  // Who has tapped a switch in vain has read that at once.
  ['the request is lost', {}, undefined, []],
] as const)('when %s, who has left an edit of %j with a %s reads %j', async (fault, record, text, said) => {
  const announced = vi.fn()
  const stop = events.on('sent', ({ left }) => left && announced())
  things = [{ id: 1 }]
  // Without a text there is no `hold`, as with a switch, which has no writing that could be lost.
  Object.assign(pageStack.top!, { hold: text && (() => text) })
  await attempt('set', { ...record, price: 8 }, fault).catch(() => {})
  Object.assign(pageStack.top!, { form: { pending: {} } })
  isAway = false
  await vi.waitFor(() => expect(announced).toHaveBeenCalled())
  stop()
  // Compares all toasts, so that an edit that did arrive is shown to pass without a word.
  expect(vi.mocked(toast).mock.calls).toEqual(said)
})

it('is nobody else\'s business when another user signs in meanwhile', async () => {
  const followUp = vi.fn()
  const signIn = (id: number) => session.start({ id, username: '', face: '', company: '', token: { token: `${id}` } })
  signIn(1)
  const sent = attempt('comment', { text: 'a' }, 'nothing is lost', { adds: true, followUp })
  pageStack.top!.intent.takeBack()
  // The answer itself isn't lost, but by the time it is there the session belongs to user 2, who
  // must not read of it or have the follow-up run.
  signIn(2)
  await expect(sent).rejects.toThrow(TakenBack)
  expect([followUp, toast].map(told => vi.mocked(told).mock.calls)).toEqual([[], []])
})

it('never changes a record back to what an earlier screen sent', async () => {
  await attempt('set', { id: '', price: 7 })
  await attempt('set', { id: 1, price: 8 }, 'the request comes late').catch(() => {})
  Object.assign(pageStack.top!, { form: { pending: {} } })
  // The network is back, so the outcome of 8 is asked for and the held request comes in after
  // that. As it has been settled by then, it must not count, or the price would end at 8.
  await attempt('set', { id: 1, price: 9 })
  expect(things).toEqual([{ id: 1, price: 9 }])
})

it('isn\'t held back by what got no answer elsewhere, which is asked for until the network is back', async () => {
  const askOutcome = vi.fn().mockRejectedValue(new NoAnswer())
  const like = { path: 'like', fields: { code: 1 }, send: () => Promise.reject(new NoAnswer()), askOutcome }
  await expect(sendOnce(like)).rejects.toThrow(NoAnswer)
  // Another path has nothing to do with the open like, so it is sent at once, although questions
  // about the like still fail.
  expect(await sendOnce({ ...like, path: 'set', send: async () => ({ code: 200 }) as Reply })).toEqual({ code: 200 })
  askOutcome.mockResolvedValue({ code: 408 })
  await vi.waitFor(() => expect(askOutcome).toHaveLastResolvedWith({ code: 408 }))
})

it('takes a like after it was taken back for a new one', async () => {
  await attempt('like', { code: 1 }, 'the answer is lost').catch(() => {})
  await attempt('unlike', { code: 1 })
  // The same path and fields as the first try, whose answer never came. If this were answered from
  // that one's outcome, nothing would be sent and `liked` would stay false.
  await attempt('like', { code: 1 })
  expect(liked).toBe(true)
})
