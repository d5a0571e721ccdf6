import type { Adds, FollowUp } from './once'
import type { User } from './session'
import type { Pair } from '@/platform/edition'
import type { HttpRequest } from '@/platform/request'
import { twin } from '@/platform/edition'
import { TakenBack } from '@/platform/pages/intent'
import { pageStack } from '@/platform/pages/pageStack'
import { say, watchTop } from '@/platform/pages/usePage'
import { NoAnswer, send } from '@/platform/request'
import { settings } from '@/platform/settings'
import { hideLoading, showLoading, toast } from '@/platform/toast'
import { sendOnce } from './once'
import { session } from './session'

export interface Reply<T = any> {
  /** 200 when the server agreed */
  code: number
  /** what to tell the user */
  msg: string
  data: T
  /** what the request was sent under */
  send_id?: string
  /** the record that it has added */
  id?: number
}

/** The server has answered, but not agreed. */
export class Refused extends Error {
  override name = 'Refused'
  constructor(readonly reply: Reply) {
    super(reply.msg)
  }
}

export type Fields = Record<string, unknown>

interface Options {
  /** shows the loading indicator; true when absent */
  loading?: boolean
  /** no error is shown: the user doesn't wait for it */
  silent?: boolean
}

interface Changing extends Options {
  /** changes something, and so must count once */
  changes?: boolean
  /** when left out, the fields' `id` tells: an empty one adds a record */
  adds?: Adds
  followUp?: FollowUp
  /** `toast`: the user reads why it was refused */
  gives?: string
}

export interface UploadRequest extends Options {
  url: string
  file: Blob
  /** the form field that carries the file: "image" or "voice" */
  name?: string
  formData?: Fields
}

const statusTexts: Record<number, Pair> = {
  401: ['未登录，请先登录', 'Please sign in first'],
  403: ['登录过期，请重新登录', 'Please sign in again'],
  404: ['请求资源不存在', 'This doesn\'t exist'],
  500: ['接口返回错误500', 'Something went wrong. Please try again later'],
}

/** These screens need nobody signed in: a refusal that arrives there was meant for a screen below. */
const signingIn = /^\/packageLogin\/\w+\/(?:login|register|verify|complete)$/

function toText(value: unknown) {
  return typeof value === 'object' && value ? JSON.stringify(value) : String(value ?? '')
}

function encode(fields: Fields) {
  return Object.entries(fields)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(toText(value))}`)
    .join('&')
}

/** States, counts and whether there is something: what screens compare or add up. */
const numbers = new Set(`
  audition code collect Company earliest from hasCompany hascompany hasvippower is_chat_push is_collect is_delete
  is_pay is_receive_push is_receive_sms is_taking is_vip isAdmin isbindwx isCallPhone isGuoqi isGuoqu ishead isHistory
  isMe isread isShow isuser job_cate_id_1 job_cate_id_2 job_status job_type Jobs Joinus joinuscount joinustotal length
  like lx_company_show member_type message_new minsalary model ms_status optionCount ordertotal period_type Product
  productcount producttotal quoteCount request self_index siftCount status td_status total totalCount vip_code
  vip_type
`.split(/\s+/))

/** What people have written, or can be called at: also digits alone are text there. */
const texts = new Set(['alias', 'brand', 'company', 'content', 'desc', 'name', 'names', 'phone', 'title', 'username'])

/** Lists of people's pictures: an empty one is somebody without. */
const people = new Set(['jiedian', 'order'])

/** A platform keeps these times itself: an edited record takes no empty one back. */
const keptTimes = new Set(['create_time', 'update_time', 'update_at', 'delete_time'])

/** Codes may begin with a zero, or be longer than a number can be. */
const isNumber = (text: string) => /^(?:0|[1-9]\d{0,14})$/.test(text)

/** For `JSON.parse`: nothing, however it's written, reads as empty, a number that the server has written as text as a number and the other way round, a list by its numbers as a list. */
export function readField(name: string, value: unknown) {
  if (!value && keptTimes.has(name))
    return
  if (typeof value === 'string')
    return numbers.has(name) && isNumber(value) ? Number(value) : value
  if (typeof value === 'number' && texts.has(name))
    return value ? String(value) : ''
  if (typeof value !== 'object')
    return value
  const names = Object.keys(value ?? {})
  // An empty text that a server has split is a list of one empty text.
  if (!names.length || (!String(value) && !people.has(name)))
    return ''
  return names.every(isNumber) ? Object.values(value!) : value
}

/** A text that isn't JSON stays a text, which has no code. After uploads a stray character may stand before the JSON. */
function parse(text: string): Reply {
  try {
    return JSON.parse(text.replace(/^[^{[](?=\{)/, ''), readField) || text
  }
  catch {
    return text as unknown as Reply
  }
}

/** A proxy's page isn't the server's answer, as while that restarts. */
const isOfProxy = (status: number, reply: unknown) => status >= 502 && status <= 504 && typeof reply === 'string'

/** What the server has answered. A sign-in that it has renewed holds from now on, unless the `user` who asked has signed out. */
function replyOf(text: string, user: User | undefined): Reply {
  const reply = parse(text)
  if (reply.code === 200 && typeof reply.data?.token === 'string' && user?.id === session.user?.id)
    session.token = reply.data.token
  return reply
}

let isRepeat = false

/** Asks again for what has failed: the user has read of it, and reads no error once more. */
export function silently<T>(ask: () => T): T {
  isRepeat = true
  try {
    return ask()
  }
  finally {
    isRepeat = false
  }
}

/** An edition's way to the server; `en` marks the international one's controllers. */
export function createClient(signInPage: string, en: '' | 'En' = '') {
  function signOut() {
    if (!signingIn.test(pageStack.top!.path))
      pageStack.open(pageStack.international ? twin(signInPage) : signInPage)
    session.end()
  }

  async function exchange<T>({ url, headers, ...request }: HttpRequest, { loading = true, silent = isRepeat }: Options): Promise<Reply<T>> {
    const { token, user, signedIn } = session
    const { remade } = pageStack.top!
    const isLeft = watchTop()
    if (loading)
      showLoading()
    const { status, text } = await send({
      ...request,
      url: settings.baseUrl + url,
      headers: { ...headers, 'Accept-Language': say('zh', 'en'), ...token && { 'Api-Token': token } },
    }).finally(hideLoading)
    const reply = replyOf(text, user)

    const refused = status === 401 || status === 403 || reply.code === 401
    // Who signs out keeps the token.
    const isOfEarlierSignIn = token !== session.token || signedIn !== session.signedIn
    // A visitor is led to the sign-in once, by the screen that asked.
    const hasVisitorGoneOn = !signedIn && (remade || isLeft())
    const outdated = refused && (isOfEarlierSignIn || hasVisitorGoneOn)
    if (status !== 200 && !outdated && !silent)
      toast(status in statusTexts ? reply.msg || say(...statusTexts[status]) : say(`请求服务异常 - ${status}`, `Service error - ${status}`))
    if (refused && !outdated)
      signOut()
    if (isOfProxy(status, reply))
      throw new NoAnswer()
    if (status === 401)
      throw new Refused({ ...reply, code: 401 })
    return status === 403 ? { ...reply, code: 401 } : reply
  }

  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' }
  const asGet = (path: string, fields: Fields) => ({ url: `${path}?${encode(fields)}`, headers, timeout: 6000 })
  /** A platform may write down what is posted: the app's own `send_id` stands in the address. */
  const asPost = (path: string, { send_id, ...fields }: Fields) => ({
    method: 'POST' as const,
    url: send_id ? `${path}?${encode({ send_id })}` : path,
    headers,
    body: encode(fields),
    timeout: 6000,
  })

  /** Asks without an indicator, by the `token` of the request in question, which may itself have ended the sign-in. */
  async function askOutcome(fields: Fields, token: string) {
    const { user } = session
    const { url, ...request } = asPost(`/api/v3.${en}common/settle`, fields)
    const { status, text } = await send({ ...request, url: settings.baseUrl + url, headers: { ...headers, 'Api-Token': token } })
    const reply = replyOf(text, user)
    // When that lasts longer than a restart, nobody can tell what became of it.
    const sentAt = Number.parseInt(String(fields.send_id))
    if (isOfProxy(status, reply) && Date.now() - sentAt < 60_000)
      throw new NoAnswer()
    // Some servers agree to whatever they don't know.
    return reply.send_id ? reply : { code: 404, msg: '', data: '' }
  }

  function way(request: typeof asGet | typeof asPost) {
    return async <T = any>(path: string, fields: Fields = {}, { changes, adds, followUp, gives, ...options }: Changing = {}): Promise<Reply<T>> => {
      const { token } = session
      const ask = (fields: Fields) => exchange<T>(request(path, fields), options)
      try {
        return await (changes ? sendOnce({ path, fields, adds, followUp, told: gives === 'toast', send: ask, askOutcome: fields => askOutcome(fields, token) }) : ask(fields))
      }
      catch (e) {
        throw options.silent && e instanceof NoAnswer ? new TakenBack() : e
      }
    }
  }

  return {
    signOut,
    get: way(asGet),
    post: way(asPost),

    upload<T = { url: string }>({ url, file, name = 'image', formData = {}, ...options }: UploadRequest) {
      const body = new FormData()
      for (const [field, value] of Object.entries(formData))
        body.append(field, toText(value))
      body.append(name, file)
      return exchange<T>({ method: 'POST', url, body, timeout: 60000 }, options)
    },
  }
}
