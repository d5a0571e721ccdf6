/*
 * Runs the real client, session and table helpers against a stubbed `fetch`, with the page stack,
 * toasts and sleep mocked. Before each test the calls are forgotten, the top page is an ordinary
 * screen and the session holds the token `now`. A test then sets what the server answers, sends
 * requests, and checks what they end with, what the user was told, whether the sign-in was opened
 * and which token is left.
 */
import type { Paged } from './table'
import { beforeEach, expect, it, vi } from 'vitest'
import { Intent, TakenBack } from '@/platform/pages/intent'
import { pageStack } from '@/platform/pages/pageStack'
import { NoAnswer } from '@/platform/request'
import { confirm, hideLoading, toast } from '@/platform/toast'
import { createClient, Refused, silently } from './client'
import { session } from './session'
import { apiOf, get, getAll, getOnly } from './table'

// `open` writes the path onto the top page, as the client looks there: once the sign-in is on top,
// a further refusal opens no second one.
vi.mock('@/platform/pages/pageStack', () => ({
  pageStack: {
    top: {},
    open: vi.fn((path: string) => Object.assign(pageStack.top!, { path })),
  },
}))
vi.mock('@/platform/toast', () => ({ toast: vi.fn(), showLoading: vi.fn(), hideLoading: vi.fn(), confirm: vi.fn() }))
vi.mock('@/platform/sleep', () => ({ sleep: async () => {} }))

const SIGN_IN = '/packageLogin/login/login'
const client = createClient(SIGN_IN)
const fetch = vi.fn<(url: string, request: RequestInit) => Promise<Response>>()
vi.stubGlobal('fetch', fetch)

function serverAnswers(status: number, body: unknown) {
  // Each call gets a new Response, because a body can be read only once. Texts go out as they are,
  // so that HTML and broken JSON arrive unquoted.
  fetch.mockImplementation(async () => new Response(typeof body === 'string' ? body : JSON.stringify(body), { status }))
}

const lastRequest = () => fetch.mock.lastCall![1]

beforeEach(() => {
  vi.clearAllMocks()
  Object.assign(pageStack.top!, { path: '/pages/index/mine', intent: new Intent() })
  session.start({ id: 1, username: '', face: '', company: '', token: { token: 'now' } })
})

// `said` is the toast, undefined for none; without `ends` the request resolves. Under HTTP 200
// nothing is told, though code 401 in the body still signs out. 502 has no text of its own in the
// client, so the server's `m` is passed over there, while at 500 it is shown. A 504 ends as
// NoAnswer because its body is a text and not JSON.
it.each([
  { status: 200, body: { code: 202, msg: 'm' }, said: undefined, signedOut: false },
  { status: 200, body: '<html>', said: undefined, signedOut: false },
  { status: 200, body: { code: 401, msg: 'm' }, said: undefined, signedOut: true },
  { status: 401, body: { code: 401, msg: 'm' }, said: 'm', signedOut: true, ends: Refused },
  { status: 401, body: 'text', said: '未登录，请先登录', signedOut: true, ends: Refused },
  { status: 403, body: { msg: '' }, said: '登录过期，请重新登录', signedOut: true },
  { status: 404, body: '', said: '请求资源不存在', signedOut: false },
  { status: 500, body: { msg: 'm' }, said: 'm', signedOut: false },
  { status: 502, body: { msg: 'm' }, said: '请求服务异常 - 502', signedOut: false },
  { status: 504, body: '<html>', said: '请求服务异常 - 504', signedOut: false, ends: NoAnswer },
])('an answer with HTTP $status and $body says $said', async ({ status, body, said, signedOut, ends }) => {
  serverAnswers(status, body)
  const answer = client.get('/x')
  // A 403 doesn't throw: the reply comes back with its code set to 401, so that callers meet a
  // single code for an ended sign-in.
  if (ends)
    await expect(answer).rejects.toThrow(ends)
  else
    expect(await answer).toEqual(status === 403 ? { code: 401, msg: '' } : body)
  expect(vi.mocked(toast).mock.lastCall?.[0]).toBe(said)
  expect(vi.mocked(pageStack.open).mock.calls).toEqual(signedOut ? [[SIGN_IN]] : [])
  expect(session.token).toBe(signedOut ? '' : 'now')
})

it('tells no error again when it asks again by itself', async () => {
  serverAnswers(502, '')
  // `silently` holds its flag only while the function runs synchronously. That is enough, as
  // `exchange` reads it as a default parameter before the first await.
  await expect(silently(() => client.get('/x'))).rejects.toThrow(NoAnswer)
  expect(toast).not.toHaveBeenCalled()
})

it('tells nobody that others can\'t be notified', async () => {
  fetch.mockRejectedValue(new TypeError('Failed to fetch'))
  // A silent request without an answer is rethrown as TakenBack instead of NoAnswer.
  await expect(client.post('/x', {}, { silent: true })).rejects.toThrow(TakenBack)
})

// The second server settles only when the request is aborted. The client allows a GET 6000 ms,
// which is more than a test gets by default, hence the 9000.
it.each([
  ['is down', async () => Promise.reject(new TypeError('Failed to fetch'))],
  ['never answers', (_: string, { signal }: RequestInit) => new Promise<never>((_, reject) => signal!.addEventListener('abort', reject))],
])('a request to a server that %s ends without a word', { timeout: 9000 }, async (_, answer) => {
  fetch.mockImplementation(answer)
  await expect(client.get('/x')).rejects.toThrow(NoAnswer)
  expect(hideLoading).toHaveBeenCalledOnce()
  expect(toast).not.toHaveBeenCalled()
})

it.each([
  ['an error page for a minute', 60_000, () => new Response('<html>', { status: 502 })],
  ['an error of its own', 0, () => Response.json({ code: 500 }, { status: 500 })],
  ['a yes to anything', 0, () => Response.json({ code: 200, msg: 'ok' })],
])('asks the user where the server has only %s for the question what became of a request', async (_, patience, settle) => {
  // Only the date is faked, as the client compares it with the time at which the request was sent.
  // Timers stay real, so whatever waits for one still goes on.
  vi.useFakeTimers({ toFake: ['Date'] })
  Object.assign(pageStack.top!, { query: {}, form: { pending: {} } })
  const add = () => client.post('/add', { text: 'a' }, { changes: true, adds: true })
  let isAway = true
  // The first `/add` meets a proxy's page and stays open; each question about its outcome goes to
  // `settle` instead.
  fetch.mockImplementation(async url => url.includes('settle') ? settle() : isAway ? new Response('<html>', { status: 502 }) : Response.json({ code: 200 }))
  await expect(add()).rejects.toThrow(NoAnswer)
  isAway = false
  vi.mocked(confirm).mockResolvedValue(true)
  // At 59,999 ms a proxy's page still counts as a restart and ends in NoAnswer. One millisecond
  // later the client takes the outcome as unknown, and the user is asked. The other two servers
  // answer by themselves but without a `send_id`, so there the question comes at once.
  if (patience) {
    vi.advanceTimersByTime(patience - 1)
    await expect(add()).rejects.toThrow(NoAnswer)
    expect(confirm).not.toHaveBeenCalled()
  }
  vi.advanceTimersByTime(1)
  expect(await add()).toEqual({ code: 200 })
  expect(confirm).toHaveBeenCalledOnce()
  vi.useRealTimers()
})

it('ends a sign-in once, and never one that is newer than the request', async () => {
  serverAnswers(401, {})
  // The first refusal empties the token. The second then finds another token than it was sent
  // with, counts as outdated, and neither toasts nor opens anything.
  await Promise.allSettled([client.get('/a'), client.get('/b')])
  expect(pageStack.open).toHaveBeenCalledOnce()

  const late = client.get('/c')
  // The token changes while `/c` is on its way, so its 401 still throws but must leave the new
  // sign-in alone.
  session.token = 'new'
  await expect(late).rejects.toThrow(Refused)
  expect(session.token).toBe('new')
  expect(toast).toHaveBeenCalledOnce()
})

it.each(['end', 'leave'] as const)('after session.%s leads to the sign-in only from the screen that asked since', async (way) => {
  serverAnswers(401, {})
  const earlier = client.get('/a')
  session[way]()
  const late = client.get('/a')
  // `earlier` is outdated because the session has changed since it was sent, `late` because its
  // screen has been left by a visitor. `/b` is asked after this, and so it does open the sign-in.
  pageStack.top!.intent.takeBack()
  await Promise.all([earlier, late].map(asked => expect(asked).rejects.toThrow(Refused)))
  expect(pageStack.open).not.toHaveBeenCalled()
  await expect(client.get('/b')).rejects.toThrow(Refused)
  expect(pageStack.open).toHaveBeenCalledOnce()
})

it('sends the token of the moment, or no header at all', async () => {
  serverAnswers(200, { code: 200, data: { token: 'next' } })
  await client.get('/x')
  expect(lastRequest().headers).toMatchObject({ 'Api-Token': 'now' })
  await client.get('/x')
  expect(lastRequest().headers).toMatchObject({ 'Api-Token': 'next' })
  const late = client.get('/x')
  // The reply to `late` carries the token `next` again. It must not bring the sign-in back, as the
  // user who asked is no longer the one in the session.
  session.end()
  await late
  await client.get('/x')
  expect(lastRequest().headers).not.toHaveProperty('Api-Token')
})

it('sends fields of every kind whole', async () => {
  serverAnswers(200, { code: 200 })
  const fields = { name: '订单 a&b=c', none: undefined, list: [1, '二'], on: true }
  const form = 'name=%E8%AE%A2%E5%8D%95%20a%26b%3Dc&none=&list=%5B1%2C%22%E4%BA%8C%22%5D&on=true'
  await client.get('/x', fields)
  // A text given to `toMatch` may stand anywhere, so the base address in front doesn't matter.
  expect(fetch.mock.lastCall![0]).toMatch(`/x?${form}`)
  await client.post('/x', fields)
  expect(lastRequest().body).toBe(form)

  // A platform may write down what is posted.
  Object.assign(pageStack.top!, { query: {}, form: { pending: {} } })
  await client.post('/x', fields, { changes: true })
  expect(lastRequest().body).toBe(form)
  expect(fetch.mock.lastCall![0]).toMatch(/\/x\?send_id=\d/)
})

it('reads states that the server has written as texts and texts as numbers, lists by their numbers, and what is missing as empty', async () => {
  const data = { status: '1', is_delete: '0', td_status: '', name: '1', phone: 13800000001, title: 0, code: '007', type: '3', area: null, tags: {}, photo_pic: [''], order: [''], company: [], Jobs: [], pics: { 3: 'a', 5: 'b' }, create_time: 1767225600 }
  // The outer code `200` becomes a number, but `007` stays a text because of its leading zeros,
  // and `type` because it isn't among the number fields. `order` keeps its one empty text, which
  // stands for a person without a picture, where `photo_pic` becomes empty. Empty times are
  // dropped, so that an edited record doesn't send them back.
  serverAnswers(200, { code: '200', data: [{ ...data, update_time: '', update_at: '', delete_time: null }] })
  expect(await client.get('/x')).toEqual({ code: 200, data: [{ ...data, status: 1, is_delete: 0, phone: '13800000001', title: '', area: '', tags: '', photo_pic: '', company: '', Jobs: '', pics: ['a', 'b'] }] })
})

it.each([
  [undefined, []],
  [null, []],
  [{}, []],
  [{ 3: 'a', 5: 'b' }, ['a', 'b']],
])('reads a list that comes as %j', async (data, rows) => {
  // The client reads null and `{}` as the empty text; both helpers must still hand out an array,
  // also when the list lies one level deeper in a page.
  const { all, page } = apiOf({ all: getAll<string[]>('/x', 'data'), page: get<Paged<string>>('/x', 'data') })
  serverAnswers(200, { code: 200, data })
  expect(await all()).toEqual(rows)
  serverAnswers(200, { code: 200, data: { current_page: 1, data } })
  expect(await page()).toMatchObject({ data: rows })
})

it('takes a refused list as an empty one, but neither an error nor an ended sign-in', async () => {
  const { all } = apiOf({ all: getAll('/x', 'data') })
  serverAnswers(200, { code: 202, msg: '暂无数据', data: 'none' })
  expect(await all()).toEqual([])
  // These codes come under HTTP 200, so it is the list helper that has to tell them from a plain
  // refusal such as 202.
  for (const code of [401, 500]) {
    serverAnswers(200, { code })
    await expect(all()).rejects.toThrow(Refused)
  }
})

// Each value has an array of its own, because `it.each` spreads a row into arguments. The server
// agrees with 200 every time; the 404 is made on this side, also for a record whose fields are all
// empty.
it.each([[[]], [{}], [null], [''], [0], [{ id: null, name: null }]])('finds no record in %j', async (data) => {
  serverAnswers(200, { code: 200, msg: '操作成功', data })
  await expect(apiOf({ one: getOnly('/x', 'data') }).one()).rejects.toMatchObject({ reply: { code: 404 } })
})

it('reads an upload\'s reply behind a stray character', async () => {
  serverAnswers(200, '?{"code":200,"data":{"url":"/a.png"}}')
  const { data } = await client.upload({ url: '/x', file: new Blob(['a']), formData: { dirname: 'company' } })
  expect(data.url).toBe('/a.png')
  // The order counts too: the file is appended after the other fields.
  expect(Object.keys(Object.fromEntries(lastRequest().body as FormData))).toEqual(['dirname', 'image'])
})
