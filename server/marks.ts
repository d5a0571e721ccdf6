import type { Action, Call } from './platform'
import type { Records, Stored } from './records'
import type { Person } from './sessions'
import { ago, now, pageByDay } from './records'
import { ok } from './replies'

interface Mark {
  id: number
  uuid: number
  record: number
  create_at: string
}

/** Who marked which record: likes, favourites, visits. `add` and `remove` are endpoints; `key` is the field that names the record. */
export class Marks<T extends Stored> {
  /** the latest first */
  all: Mark[] = []
  private lastId = 0

  constructor(private records: Records<T>, private key = 'code') {}

  /** Takes the place of an earlier one. */
  set({ id }: Pick<Person, 'id'>, record: T, create_at = now()) {
    this.unset(id, record.id)
    this.all.unshift({ id: ++this.lastId, uuid: id, record: record.id, create_at })
  }

  private unset(user: number, record: number) {
    this.all = this.all.filter(mark => mark.uuid !== user || mark.record !== record)
  }

  add: Action<Person> = ({ user, fields }) => {
    this.set(user, this.records.get(fields[this.key]))
    return ok()
  }

  remove: Action<Person> = ({ user, fields }) => {
    this.unset(user.id, Number(fields[this.key]))
    return ok()
  }

  /** The endpoint that lists what the user has marked, each record under its `name`, those that may still be seen. */
  list(name: string, row: (record: T) => object, isShown: (record: T, user: Person) => boolean = () => true): Action<Person> {
    return (call) => {
      const shown = this.of(call).filter(({ record }) => isShown(record, call.user))
      return ok(pageByDay(shown, call.fields, ({ id, create_at, record }) => ({ id, create_at, [name]: row(record) })))
    }
  }

  /** All that favourites need. */
  endpoints(...shown: Parameters<Marks<T>['list']>) {
    return { addCollect: this.add, delCollect: this.remove, getCollect: this.list(...shown) }
  }

  has(user: Pick<Person, 'id'> | undefined, record: T): 0 | 1 {
    return this.all.some(mark => mark.uuid === user?.id && mark.record === record.id) ? 1 : 0
  }

  count(record: T): number {
    return this.all.filter(mark => mark.record === record.id).length
  }

  /** The records that the user marked in this edition, the last marked first, each with the time of its mark. */
  of({ user, edition }: Call<Person>): { id: number, create_at: string, record: T }[] {
    return this.all.filter(({ uuid }) => uuid === user.id).flatMap(({ id, create_at, record: recordId }) => {
      const record = this.records.find(recordId)
      return record?.edition === edition ? [{ id, create_at, record }] : []
    })
  }

  /** Chen, Lin and Duc have marked the latest of what others have published. */
  seed() {
    for (const [id, edition] of [[1, 'zh'], [2, 'zh'], [37, 'en']] as const) {
      const others = this.records.all.filter(record => record.edition === edition && record.uuid !== id).slice(0, 14)
      others.reverse().forEach((record, index) => this.set({ id }, record, ago((14 - index) * 5)))
    }
  }
}
