import type { Records, Stored } from '../../records'
import type { Edition } from '../../replies'
import type { Person } from '../../sessions'
import { createHash } from 'node:crypto'
import { picture } from '../../pictures'
import { ago, now, pick, plainPhone } from '../../records'
import { closedAccount, nameIn, no } from '../../replies'
import { companySeeds } from '../enterprise/seeds'
import { personSeeds, platformName } from './seeds'

const blank: Omit<Person, 'id' | 'phone' | 'create_at'> = {
  password: '',
  complete: false,
  username: '',
  position: '',
  company: '',
  cid: 0,
  face: '',
  s_province: '',
  s_city: '',
  s_county: '',
  wxunionid: '',
  openid1: '',
  is_receive_sms: 1,
  is_receive_push: 1,
  is_chat_push: 1,
  jifen: 0,
  jobtotal: 0,
  vip_type: 0,
  dq_create_at: '',
  isShow: 0,
}

/** What stays of somebody who has cancelled their account, also where a record keeps a copy. */
export const nobody = { username: closedAccount[0], company: '', position: '', phone: '' }

/** Everybody with an account; both editions share them. */
export function people() {
  const all: Person[] = []
  const farewells: ((person: Person) => void)[] = []
  const directories: (() => any[])[] = []

  function add(values: Partial<Person> & { phone: string }): Person {
    const person = { ...blank, create_at: now(), ...values, id: all.length + 1 }
    all.push(person)
    return person
  }

  const byPhone = (phone: string) => all.find(person => person.phone === plainPhone(phone))

  /** Registers records that hold a phone number. When a user changes theirs, it is changed in those of the user and of their enterprise that are still `current`. */
  function withPhone<T extends Stored>(records: Records<T>, current: (record: T) => boolean = () => true) {
    directories.push(() => records.all.filter(current))
    return records
  }

  for (const [index, [username, position, cid, more]] of personSeeds.entries()) {
    const [, company = '', , s_province = '广东省', s_city = '东莞市', s_county = '长安镇'] = companySeeds[cid - 1] ?? []
    add({
      phone: String(13800000001 + index),
      complete: true,
      username,
      position,
      cid,
      company,
      face: picture('face', index),
      s_province,
      s_city,
      s_county,
      jifen: 100 + index * 37 % 400,
      create_at: ago(24 * (240 + index * 3)),
      ...more,
    })
  }

  return {
    all,
    add,
    /** The person; the request ends here when there is none. */
    get(id: string | number): Person {
      const person = all.find(person => person.id === Number(id))
      if (!person)
        throw no(404, ['用户不存在', 'This user doesn\'t exist'])
      return person
    },
    /** What a feature does with a user's records when the account is cancelled: it leaves nothing personal, and refuses what is pending. */
    onCancel: (run: (person: Person) => void) => void farewells.push(run),
    /** Nothing personal is left, and nobody can sign in as this user. */
    cancel(person: Person) {
      farewells.forEach(run => run(person))
      Object.assign(person, nobody, { phone: `cancelled-${person.id}`, password: '', complete: false, face: '', wxunionid: '', openid1: '' })
    },
    withPhone,
    /** The same for records that end with their owner's account; in those that others still need, `left` takes the place of what is personal. */
    personal<T extends Stored>(records: Records<T>, left?: Partial<T>) {
      const leftIn = (edition: Edition) => Object.fromEntries(Object.entries(left!).map(([field, value]) => [field, nameIn(value, edition)]))
      farewells.push(person => left ? records.of(person).forEach(record => Object.assign(record, leftIn(record.edition))) : records.removeOf(person))
      return withPhone(records)
    },
    changePhone(person: Person, phone: string) {
      if (![undefined, person].includes(byPhone(phone)))
        throw no(400, '该手机号已被其他账号使用')
      const near = directories.flatMap(list => list()).filter(({ uuid, cid }) => uuid === person.id || (cid && cid === person.cid))
      for (const record of near)
        Object.keys(record).filter(name => name.endsWith('phone') && plainPhone(record[name]) === person.phone).forEach(name => record[name] = phone)
      person.phone = plainPhone(phone)
    },
    byPhone,
  }
}

/** A name as it reads, however it is spelt. Its marks count: Hùng isn't Hưng. */
export const comparable = (name: string) => name.normalize('NFKD').toLowerCase().replace(/[^\p{L}\p{M}\p{N}]|\p{Default_Ignorable_Code_Point}/gu, '')

/** The platform's name, also in signs that only look like its letters. */
const platformNames = /[kкκ][o0оο]r[vνѵ][a4аα][nν][e3еε]/

/** Ends the request of anybody else who would pass as the platform. */
export function refusePlatformName(person: Person | undefined, names: Record<string, string>) {
  if (person?.company !== platformName && Object.values(names).some(name => platformNames.test(comparable(name).replace(/\p{M}/gu, ''))))
    throw no(400, ['不能使用平台的名称', 'The platform\'s name can\'t be used'])
}

/** It survives the account, so that a bonus isn't given twice to who signs up again. */
export const phoneHash = ({ phone }: Person) => createHash('sha256').update(phone).digest('hex')

/** People write their names in the letters of their edition. */
export const writesIn = ({ username }: Person, edition: Edition) => /^[\w\p{Script=Latin}]/u.test(username) === (edition === 'en')

/** What everybody may know of a person. */
export function publicProfile(person: Person) {
  return pick(person, 'id', 'username', 'face', 'company', 'position', 'cid', 's_province', 's_city', 's_county')
}

/** The user's own data, as forms are filled in with them. */
export function ownData(person: Person) {
  return pick(person, 'username', 'phone', 'company', 'position', 'cid', 'face', 'jifen', 's_province', 's_city', 's_county')
}
