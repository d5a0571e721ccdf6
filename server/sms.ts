import type { Action, Platform } from './platform'
import type { Person } from './sessions'
import { guesses } from './guesses'
import { plainPhone } from './records'
import { no, ok } from './replies'
import { needSignature } from './signature'

/** What a code is asked for: it proves the number for nothing else. */
type Purpose = 'signIn' | 'newPassword' | 'newPhone' | 'profile' | 'contact'

const lifetime = 10 * 60_000
const sendEvery = 60_000

/** Codes that prove a phone number. */
export function sms({ options }: Platform) {
  const sent = new Map<string, { code: string, at: number }>()
  const tries = guesses()
  /** the numbers that users have proved, with their ids */
  const proved = new Set<string>()

  const ageOf = (id: string) => Date.now() - (sent.get(id)?.at ?? 0)

  /** The endpoint that sends a code; who asks again too soon has one that still serves. */
  const send = (purpose: Purpose): Action => ({ fields: { phone, signature } }) => {
    const number = plainPhone(phone)
    if (!/^\+?\d{6,15}$/.test(number))
      return no(400, ['手机号码不正确', 'Invalid phone number'])
    needSignature(phone, signature)
    tries.need(number)
    const id = `${purpose} ${number}`
    if (ageOf(id) >= sendEvery)
      sent.set(id, { code: options.smsCode, at: Date.now() })
    return ok('', ['验证码已发送', 'The code has been sent'])
  }

  /** Ends the request unless the code is the one sent to this phone for this purpose; a code serves once. */
  function check(purpose: Purpose, phone: string, code: string) {
    const number = plainPhone(phone)
    const id = `${purpose} ${number}`
    if (ageOf(id) > lifetime)
      throw no(400, ['验证码已失效，请重新获取', 'This code has expired. Please get a new one'])
    tries.count(number)
    if (code !== sent.get(id)?.code)
      throw no(400, ['验证码错误', 'Wrong code'])
    tries.forget(number)
    sent.delete(id)
  }

  /** The endpoint that proves a contact phone. */
  const verify: Action<Person> = ({ user, fields: { phone, vcode, signature } }) => {
    needSignature(phone, signature)
    check('contact', phone, vcode)
    proved.add(`${user.id} ${plainPhone(phone)}`)
    return ok('', ['验证成功', 'Verified'])
  }

  /** Ends the request unless a contact phone is known: the user's own, for which an empty one stands, that of the record `before`, or one that a code has proved. */
  function needProof(user: Person, phone: string, before = user.phone) {
    const number = plainPhone(phone)
    if (phone && ![user.phone, plainPhone(before)].includes(number) && !proved.has(`${user.id} ${number}`))
      throw no(400, ['请先验证新的手机号', 'Please verify your new phone number first'])
  }

  return { send, check, verify, needProof }
}
