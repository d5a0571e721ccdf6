/*
 * Lets people change their own account: password, phone, profile, picture, and its closing. Under
 * center a forgotten password is renewed by phone number and SMS code, while the handlers under
 * auth.center work on the signed-in user. Each handler makes its checks first and writes last, and
 * most of the checks stop the request by throwing, so their results aren't looked at. The writing
 * itself is left to the employees, passwords and people features.
 */
import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import { files } from '../../files'
import { pick } from '../../records'
import { isFilled, needComplete, no, ok, texts } from '../../replies'
import { sessions } from '../../sessions'
import { sms } from '../../sms'
import { employees } from '../enterprise/employees'
import { hash, passwords } from '../people/passwords'
import { people } from '../people/people'

type Field = 'username' | 'company' | 'position' | 's_province' | 's_city' | 's_county'

/** Changes to the user's own account. */
export function security({ api, use }: Platform) {
  const { byPhone, cancel } = use(people)
  const { refuseOtherCompany, update } = use(employees)
  const { signOutEverywhere } = use(sessions)
  const { send, check } = use(sms)
  const { save } = use(files)
  const { fits, renew } = use(passwords)

  function needLength(password: string) {
    // Both ends are allowed: 6 and 20 characters pass, 5 and 21 don't.
    if (password.length < 6 || password.length > 20)
      throw no(400, '密码长度为6-20位')
  }

  // Builds a handler that takes just the named fields from the form. All of them must be filled,
  // so a region is changed only as province, city and county together.
  const change = (...names: Field[]) => ({ user, fields }: Call<Person>) => {
    const values = pick(fields, ...names)
    needComplete(isFilled(values))
    // Has to come before update, so that a refused company name leaves the account as it was.
    refuseOtherCompany(user, values)
    update(user, values)
    return ok('', texts.changed)
  }

  api('center', {
    sendSms: send('newPassword'),
    async setPass({ fields: { phone, vcode, password } }) {
      const person = byPhone(phone)
      // An account whose profile was never completed is answered like an unknown number.
      if (!person?.complete)
        return no(400, '该手机号尚未注册')
      // Stands before the code check, so a password of the wrong length is turned down without the
      // code being looked at.
      needLength(password)
      check('newPassword', phone, vcode)
      renew(person, await hash(password))
      return ok('', texts.changed)
    },
  })

  api('auth.center', {
    sendSms: send('newPhone'),

    setPhone({ user, fields: { phone, vcode } }) {
      // The purpose must be the one given to send: a code asked for under newPassword is a
      // different matter from one under newPhone.
      check('newPhone', phone, vcode)
      update(user, { phone })
      return ok('', texts.changed)
    },

    async setPassword({ user, token, fields: { oldpassword, newpassword, repassword } }) {
      if (!await fits(oldpassword, user))
        return no(400, '原始密码错误')
      if (newpassword !== repassword)
        return no(400, '两次输入的密码不一致')
      needLength(newpassword)
      // The caller's own token goes along here; setPass has no session and passes none.
      renew(user, await hash(newpassword), token)
      return ok('', texts.changed)
    },

    setUsername: change('username'),
    setPosition: change('position'),
    setRegion: change('s_province', 's_city', 's_county'),
    setCompany: change('company'),

    async setTouxing({ user, file }) {
      // The face is replaced only once the file is stored, so a failed upload keeps the old
      // picture.
      user.face = await save(file, user)
      return ok({ url: user.face }, texts.changed)
    },

    cancel({ user }) {
      // What ends now is told to the others alone.
      signOutEverywhere(user.id)
      cancel(user)
      return ok('', '账号已注销')
    },
  })
}
