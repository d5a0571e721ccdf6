import process from 'node:process'

export type Edition = 'zh' | 'en'

/** A text for both editions, or one for each. */
export type Text = string | readonly [zh: string, en: string]

export interface Reply {
  code: number
  msg: Text
  data?: unknown
  /** the record that the request has added */
  id?: number
  /** what the request was sent under */
  send_id?: string
}

/** A refusal is returned or thrown: both answer the request. */
class Refusal extends Error implements Reply {
  constructor(readonly code: number, readonly msg: Text, readonly data?: unknown) {
    super(inEdition(msg, 'zh'))
  }
}

/** What many features answer. */
export const texts = {
  done: ['操作成功', 'Success'],
  saved: ['保存成功', 'Saved'],
  changed: ['修改成功', 'Changed'],
  deleted: ['删除成功', 'Deleted'],
  incomplete: ['请填写完整信息', 'Please fill in all fields'],
  missing: ['内容不存在或已删除', 'This no longer exists'],
  uncertified: ['请先认证企业', 'Please certify your company first'],
} as const

export function ok(data: unknown = '', msg: Text = texts.done): Reply {
  return { code: 200, msg, data }
}

export function no(code: number, msg: Text, data?: unknown): Refusal {
  return new Refusal(code, msg, data)
}

/** None of these texts is blank. */
export const isFilled = (texts: object) => Object.values(texts).every(text => text.trim())

/** Ends the request unless its form is filled in as it must be. */
export function needComplete(complete: unknown): asserts complete {
  if (!complete)
    throw no(400, texts.incomplete)
}

/** Ends the request for what isn't there, or not for this user. */
export function needFound(found: unknown, code = 404): asserts found {
  if (!found)
    throw no(code, texts.missing)
}

/** What a request that failed is answered with; a fault of the platform's own is logged. */
export function refusalOf(error: unknown, request: string): Refusal {
  if (error instanceof Refusal)
    return error
  process.stderr.write(`${request}: ${error instanceof Error ? error.stack : error}\n`)
  return no(500, ['接口返回错误500', 'Something went wrong. Please try again later'])
}

export function inEdition(text: Text, edition: Edition): string {
  return typeof text === 'string' ? text : text[edition === 'en' ? 1 : 0]
}

/** What whoever has cancelled their account is called. */
export const closedAccount = ['已注销用户', 'Closed account'] as const
export const nameIn = (name: string, edition: Edition) => name === closedAccount[0] ? inEdition(closedAccount, edition) : name
