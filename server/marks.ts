import type { Action, Call } from './platform'
import type { Records, Stored } from './records'
import type { Person } from './sessions'
import { ago } from './records'
import { ok } from './replies'

interface Mark {
  id: number
  uuid: number
  record: number
  create_at: string
}

/** Who marked which record: likes, favourites. `add` and `remove` are endpoints; `key` is the field that names the record. */
export class Marks<T extends Stored> {
  private marks: Mark[] = []
  private lastId = 0

  constructor(private records: Records<T>, private key = 'code') {}

  set(user: Person, record: T, create_at = ago(0)) {
    if (!this.has(user, record))
      this.marks.unshift({ id: ++this.lastId, uuid: user.id, record: record.id, create_at })
  }

  add: Action<Person> = ({ user, fields }) => {
    this.set(user, this.records.get(fields[this.key]))
    return ok()
  }

  remove: Action<Person> = ({ user, fields }) => {
    this.marks = this.marks.filter(mark => mark.uuid !== user.id || mark.record !== Number(fields[this.key]))
    return ok()
  }

  has(user: Person | undefined, record: T): 0 | 1 {
    return this.marks.some(mark => mark.uuid === user?.id && mark.record === record.id) ? 1 : 0
  }

  count(record: T): number {
    return this.marks.filter(mark => mark.record === record.id).length
  }

  /** The records that the user marked in this edition, the last marked first, each with the time of its mark. */
  of({ user, edition }: Call<Person>): { id: number, create_at: string, record: T }[] {
    return this.marks.filter(({ uuid }) => uuid === user.id).flatMap(({ id, create_at, record: recordId }) => {
      const record = this.records.find(recordId)
      return record?.edition === edition ? [{ id, create_at, record }] : []
    })
  }
}
