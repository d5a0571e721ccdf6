import type { Fields, Reply } from './client'
import type { Adds, FollowUp } from './once'
import { say } from '@/platform/pages/usePage'
import { toast } from '@/platform/toast'
import { Refused } from './client'
import { enhttp } from './enhttp'
import { http } from './http'

/** One page of a list, as the server sends it. */
export interface Paged<Row> {
  data: Row[]
  current_page: number
  last_page: number
}

/** Rows come grouped, mostly by day. Each keeps its heading, as a group may go on on the next page. */
export type Headed<Row> = Row & { heading?: string }

/** A row that says what it is, where a list holds several kinds. */
export type OfKind<Kind extends string, Row> = Omit<Row, 'kind'> & { kind: Kind }

/** Whoever asks for rows knows what they are; their own columns may be any. */
export function rowsOfKind<Kind extends string, Row>(kind: Kind, rows: Row[] | undefined): OfKind<Kind, Row>[] {
  return (rows || []).map(row => ({ ...row, kind }))
}

/** The same for a page of a list. */
export function ofKind<Kind extends string, Row>(kind: Kind, page: Paged<Row>): Paged<OfKind<Kind, Row>> {
  return { ...page, data: rowsOfKind(kind, page.data) }
}

/** For a screen that reacts to a refusal: gives the server's reply, and throws anything else on. */
export function refusal(e: unknown): Reply {
  if (e instanceof Refused)
    return e.reply
  throw e
}

/** The server itself has said no, and would say so again: neither has it failed, nor has the sign-in ended. An error page has no code. */
export function isFinal(e: unknown): e is Refused {
  return e instanceof Refused && e.reply.code !== 401 && e.reply.code < 500
}

/** The server has refused because there is nothing, as far as it says so: it isn't that this user may not ask. */
export const isNone = (e: unknown): e is Refused => isFinal(e) && e.reply.code !== 403

/** A form on its way to the server, which takes each of these lists as one text. */
export type Joined<Form, Lists extends keyof Form> = Omit<Form, Lists> & Record<Lists, string>

/**
 * What a call gives: with `data` the reply's data, else the whole reply. Only `always` gives it whatever its code;
 * the others end in `Refused` unless it is 200, `toast` after showing its message.
 */
type Gives = 'data' | 'reply' | 'always' | 'toast'
interface Options {
  /** shows the loading indicator */
  loading?: boolean
  /** no error is shown, as where others are notified after the user has read of a success */
  silent?: boolean
  adds?: Adds
  /** one record, which has to be there, or all of a kind, without pages */
  brings?: 'one' | 'all'
}

interface Call<Result, Sent> extends Options {
  method: 'get' | 'post'
  /** it reads only, or changes something */
  changes: boolean
  /** as the server spells it; where the international edition has a controller of its own, "(En)" marks it */
  path: string
  gives: Gives
  result?: Result
  sent?: Sent
}

/** `T`: what comes as the reply's data; `Sent`: what has to be sent. */
interface Row<Usual extends object = object> {
  <T = unknown, Sent extends object = Usual>(path: string, gives: 'data', options?: Options): Call<T, Sent>
  <T = unknown, Sent extends object = Usual>(path: string, gives: Exclude<Gives, 'data'>, options?: Options): Call<Reply<T>, Sent>
}

function row(method: 'get' | 'post', changes: boolean, brings?: Options['brings']): Row {
  return (path: string, gives: Gives, options: Options = {}) => ({ method, changes, brings, path, gives, ...options })
}

/** Reads, or has a message sent: nothing changes that the user sees. */
export const get = row('get', false)
/** The same for one record, which is refused when there is none; `uuid` tells who looks at it. */
export const getOne: Row<{ id: number | string, uuid?: number | string }> = row('get', false, 'one')
/** The same for the only one that there is, as a rule the user's own. */
export const getOnly = row('get', false, 'one')
/** The same for a list that comes whole, or by batches in the place of each other. */
export const getAll = row('get', false, 'all')
/** The same as `get`, where the server wants it by POST. */
export const ask = row('post', false)
/** Changes something. */
export const post = row('post', true)
/** The same, where the server wants it by GET. */
export const change = row('get', true)

export type Table = Record<string, Call<any, any>>
export type Api<T extends Table> = {
  [K in keyof T]: T[K] extends Call<infer Result, infer Sent> ? (...args: object extends Sent ? [Sent?, FollowUp?] : [Sent, FollowUp?]) => Promise<Result> : never
}

function rowsOf(entry: any) {
  return entry.res ? entry.res.map((row: object): Headed<object> => ({ ...row, heading: entry.name })) : entry
}

/** Servers write in several ways that there is nothing: a record may come as an empty list, a list as nothing. */
function whole(reply: Reply, { brings }: Options): Reply {
  const { code, data = '' } = reply
  if (brings === 'all')
    return { ...reply, data: (code === 200 && data) || [] }
  const isGone = brings === 'one' && code === 200 && (!Object.keys(data).length || ['', 0, '0'].includes(data.id))
  return isGone ? { ...reply, code: 404, msg: say('内容不存在或已删除', 'This no longer exists') } : { ...reply, data }
}

async function request(call: Call<any, any>, international: boolean, fields: object = {}, followUp?: FollowUp) {
  const path = call.path.replace('(En)', international ? 'En' : '')
  const reply = whole(await (international ? enhttp : http)[call.method](path, fields as Fields, { loading: false, followUp, ...call }), call)
  if (call.gives === 'always')
    return reply
  if (reply.code !== 200) {
    if (call.gives === 'toast')
      toast(reply.msg)
    // A list that the server refuses is an empty one.
    const refused = new Refused(reply)
    if (call.brings !== 'all' || !isNone(refused))
      throw refused
  }
  // A page without rows may come without their list, others in groups.
  if (reply.data?.current_page)
    reply.data.data = (reply.data.data || reply.data.list || []).flatMap(rowsOf)
  return call.gives === 'data' ? reply.data : reply
}

/** The functions of an API table for one edition. */
export function apiOf<T extends Table>(table: T, international = false, awaited = <R>(asked: Promise<R>) => asked): Api<T> {
  return Object.fromEntries(Object.entries(table)
    .map(([name, call]) => [name, (fields?: object, followUp?: FollowUp) => awaited(request(call, international, fields, followUp))])) as Api<T>
}
