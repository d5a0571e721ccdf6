import type { Action, Call } from './platform'
import type { Edition } from './replies'
import type { Person } from './sessions'
import { needFound, no, ok, texts } from './replies'

/** What every record of a user has. */
export interface Stored {
  id: number
  /** the user it belongs to */
  uuid: number
  edition: Edition
  create_at: string
}

/** The date and time in China so many hours ago. */
export function ago(hours: number): string {
  return new Date(Date.now() + (8 - hours) * 3_600_000).toISOString().slice(0, 19).replace('T', ' ')
}

export const now = () => ago(0)
export const today = () => now().slice(0, 10)

/** How many hours ago such a time was. */
export const hoursSince = (time: string) => (Date.now() - Date.parse(`${time.replace(' ', 'T')}+08:00`)) / 3_600_000

/** Records of one kind, the newest first. `delete` is an endpoint. */
export class Records<T extends Stored> {
  readonly all: T[] = []
  private lastId = 0

  add(values: Omit<T, 'id' | 'create_at'> & { create_at?: string }): T {
    const record = { create_at: now(), ...values, id: ++this.lastId } as unknown as T
    const next = this.all.findIndex(other => other.create_at <= record.create_at)
    this.all.splice(next < 0 ? this.all.length : next, 0, record)
    return record
  }

  find(id: string | number): T | undefined {
    return this.all.find(record => record.id === Number(id))
  }

  /** The record; the request ends here when there is none. */
  get(id: string | number): T {
    const record = this.find(id)
    needFound(record)
    return record
  }

  /** The user's own record; the request ends here when it is another's. */
  own(user: Person, id: string | number): T {
    const record = this.get(id)
    if (record.uuid !== user.id)
      throw no(403, ['您没有权限操作该内容', 'You don\'t have permission for this'])
    return record
  }

  of(user: Person): T[] {
    return this.all.filter(record => record.uuid === user.id)
  }

  /** Changes the user's own record that the field `id` names, or adds a new one, which `initial` completes. */
  save<Values extends Partial<T>>(call: Call<Person>, values: Values, initial: Omit<T, keyof Stored | keyof Values>): T {
    const { user, fields, edition } = call
    if (fields.id) {
      const record = this.own(user, fields.id)
      // The other edition's forms have other choices and checks.
      needFound(record.edition === edition)
      return Object.assign(record, values)
    }
    const record = this.add({ ...initial, ...values, uuid: user.id, edition } as unknown as Omit<T, 'id' | 'create_at'>)
    call.added = record.id
    return record
  }

  /** Puts a record in front, as if it were new. */
  renew(record: T) {
    this.remove(record)
    record.create_at = now()
    this.all.unshift(record)
  }

  remove(record: T) {
    this.all.splice(this.all.indexOf(record), 1)
  }

  delete: Action<Person> = ({ user, fields }) => {
    this.remove(this.own(user, fields.id))
    return ok('', texts.deleted)
  }

  removeOf(user: Person) {
    this.of(user).forEach(record => this.remove(record))
  }
}

/** The page that the field `page` asks for. Only its records are made into rows. */
export function page<T, Row = T>(records: T[], fields: Record<string, string>, row: (record: T) => Row = record => record as T & Row, size = 10) {
  const current = Math.max(1, Math.trunc(Number(fields.page)) || 1)
  return {
    data: records.slice((current - 1) * size, current * size).map(row),
    current_page: current,
    last_page: Math.max(1, Math.ceil(records.length / size)),
    total: records.length,
  }
}

/** A page under day headings; a day may continue on the next page. */
export function pageByDay<T, Row extends { create_at: string }>(records: T[], fields: Record<string, string>, row: (record: T) => Row, size = 10) {
  const { data, ...rest } = page(records, fields, row, size)
  const groups: { name: string, res: Row[] }[] = []
  for (const row of data) {
    const name = row.create_at.slice(0, 10)
    if (groups.at(-1)?.name !== name)
      groups.push({ name, res: [] })
    groups.at(-1)!.res.push(row)
  }
  return { ...rest, data: groups }
}

/** True for a record that has each of these fields' values; a field sent empty filters nothing. */
export function matches(record: object, fields: Record<string, string>, names: string[]): boolean {
  return names.every(name => !fields[name] || String(record[name as keyof typeof record] ?? '') === fields[name])
}

/** Forms send a list as one text. */
export const listOf = (text: string) => text.split(',').filter(Boolean)

/** True when one of the texts holds each of the words searched for. */
export function contains(words: string, ...texts: string[]): boolean {
  const text = texts.join('\n').toLowerCase()
  return words.toLowerCase().split(/\s+/).every(word => text.includes(word))
}

/** Texts are as long as phones count them: an emoji is one character. */
export const lengthOf = (text: string) => [...text].length
export const cut = (text: string, length: number) => [...text].slice(0, length).join('')

/** The one form of a number, by which accounts are found and codes are checked: a Chinese mobile has no country's code there, a Vietnamese one always. */
export function plainPhone(phone: string): string {
  return phone.replace(/[\s\p{P}\p{Cf}]/gu, '')
    .replace(/^(?:\+|00)?86(?=1\d{10}$)/, '')
    .replace(/^(?:(?:\+|00)?840?|0)(?=[35789]\d{8}$)/, '+84')
}

/** The fields that say where. */
export const places = ['s_province', 's_city', 's_county'] as const
export type Located = Record<typeof places[number], string>

/** The named fields of a request or record alone. */
export function pick<T extends object, Name extends keyof T>(record: T, ...names: Name[]): Pick<T, Name> {
  return Object.fromEntries(names.map(name => [name, record[name]])) as Pick<T, Name>
}
