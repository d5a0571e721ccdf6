/*
 * Keeps comments in one list and puts threads together when they are read. `add` checks a request
 * and hands it to `write`, which can also be called directly; `get` pages the first level, and
 * `show` hangs the replies below each comment. Names and faces are looked up while answering, so
 * they aren't stored with the comment.
 */
import type { Action } from './platform'
import type { Stored } from './records'
import type { Person } from './sessions'
import { now, page, Records } from './records'
import { nameIn, needFound, no, ok, texts } from './replies'

interface Comment extends Stored {
  /**
   * 0 on the first level, otherwise the id of the first-level comment that heads the thread.
   */
  record: number
  pid: number
  reply_id: number
  /** the author who is answered, also when that comment is gone */
  reply_uuid: number
  content: string
}

/** Comments on records, with one level of replies. `get`, `add` and `remove` are endpoints. */
export class Comments<T extends Stored> {
  private comments = new Records<Comment>()

  constructor(private records: Records<T>, private person: (id: number) => Person) {}

  /**
   * Replies never nest deeper: answering comment 7, whose `pid` is 3, gives `pid` 3 and `reply_id`
   * 7; answering comment 3 itself gives 3 and 3.
   */
  write(user: Person, record: T, content: string, answered?: Comment, create_at = now()) {
    return this.comments.add({
      uuid: user.id,
      edition: record.edition,
      record: record.id,
      pid: answered ? answered.pid || answered.id : 0,
      reply_id: answered?.id ?? 0,
      reply_uuid: answered?.uuid ?? 0,
      content,
      create_at,
    })
  }

  count(record: T): number {
    return this.comments.all.filter(comment => comment.record === record.id).length
  }

  get: Action = ({ fields }) => {
    const record = this.records.get(fields.code)
    const tops = this.comments.all.filter(comment => comment.record === record.id && !comment.pid)
    return ok({ ...page(tops, fields, comment => this.show(comment)), total: this.count(record) })
  }

  add: Action<Person> = ({ user, fields }) => {
    const record = this.records.get(fields.code)
    if (!fields.content.trim())
      return no(400, ['请输入评论内容', 'Please write a comment'])
    const answered = Number(fields.reply_id) ? this.comments.get(fields.reply_id) : undefined
    // Threads are joined by `pid` alone, so a reply to another record's comment would count here
    // but show up there.
    needFound(!answered || answered.record === record.id)
    return ok(this.show(this.write(user, record, fields.content, answered)), ['评论成功', 'Comment sent'])
  }

  remove: Action<Person> = ({ user, fields }) => {
    const comment = this.comments.own(user, fields.id)
    // A whole thread goes with its head, whoever wrote the replies. For a reply this finds
    // nothing, as `pid` points only to the first level.
    this.comments.all.filter(other => other.pid === comment.id).forEach(reply => this.comments.remove(reply))
    this.comments.remove(comment)
    return ok('', texts.deleted)
  }

  private show(comment: Comment): object {
    const nameOf = (id: number) => nameIn(this.person(id).username, comment.edition)
    const shown = { ...comment, face: this.person(comment.uuid).face, username: nameOf(comment.uuid) }
    if (comment.pid)
      return { ...shown, reusername: nameOf(comment.reply_uuid) }
    return { ...shown, reply: this.comments.all.filter(other => other.pid === comment.id).reverse().map(reply => this.show(reply)) }
  }
}
