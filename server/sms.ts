import type { Action, Platform } from './platform'
import type { Person } from './sessions'
import { no, ok } from './replies'
import { isSigned } from './signature'

const lifetime = 10 * 60_000
const triesAllowed = 5
const unsigned = ['请求签名错误', 'This request isn\'t signed'] as const

/** Codes that prove a phone number. `send` and `verify` are endpoints. */
export function sms({ options }: Platform) {
  const sent = new Map<string, { code: string, until: number, tries: number }>()
  /** the numbers that users have proved, with their ids */
  const proved = new Set<string>()

  const send: Action = ({ fields: { phone, signature } }) => {
    if (!/^\+?\d{6,15}$/.test(phone))
      return no(400, ['手机号码不正确', 'Wrong phone number'])
    if (!isSigned(phone, signature))
      return no(403, unsigned)
    sent.set(phone, { code: options.smsCode, until: Date.now() + lifetime, tries: 0 })
    return ok('', ['验证码已发送', 'The code has been sent'])
  }

  /** Ends the request unless the code is the one sent to this phone; a code serves once. */
  function check(phone: string, code: string) {
    const last = sent.get(phone)
    if (!last || last.until < Date.now() || last.tries >= triesAllowed)
      throw no(400, ['验证码已失效，请重新获取', 'This code has expired'])
    last.tries++
    if (code !== last.code)
      throw no(400, ['验证码错误', 'Wrong code'])
    sent.delete(phone)
  }

  const verify: Action<Person> = ({ user, fields: { phone, vcode, signature } }) => {
    if (!isSigned(phone, signature))
      return no(403, unsigned)
    check(phone, vcode)
    proved.add(`${user.id} ${phone}`)
    return ok('', ['验证成功', 'Verified'])
  }

  /** Ends the request unless a contact phone is known: the user's own, for which an empty one stands, that of the record `before`, or one that a code has proved. */
  function needProof(user: Person, phone: string, before?: string) {
    if (!['', user.phone, before].includes(phone) && !proved.has(`${user.id} ${phone}`))
      throw no(400, ['请先验证新的手机号', 'Please prove your new phone number'])
  }

  return { send, check, verify, needProof }
}
