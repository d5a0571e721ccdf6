import type { Reply } from '@/utils/script/client'
import type { Paged } from '@/utils/script/table'
import { computed, reactive, ref } from 'vue'
import { usePagedList } from './pagedList'
import { useWhenShown } from './shown'

/** A comment, or a reply in the one list under it. */
export interface Comment {
  id: number
  /** its author */
  uuid: number | string
  username: string
  content: string
  face?: string
  create_at?: string
  reply?: Comment[]
  /** a reply: the comment it stands under, and what it answers */
  pid?: number
  reply_id?: number
  reusername?: string
}

export interface CommentPage extends Paged<Comment> {
  total: number
}

interface CommentApi {
  getComment: (fields: object) => Promise<CommentPage>
  addComment: (fields: object) => Promise<Reply<Comment>>
  delComment: (fields: object) => Promise<unknown>
}

export type Comments = ReturnType<typeof useComments>

/** What people say about the record with the id `code`; `<CommentThread>` shows it. */
export function useComments(code: number | string, api: CommentApi, options: { later?: boolean } = {}) {
  const total = ref(0)
  let asked = 0
  const list = usePagedList(async ({ page }) => {
    const mine = ++asked
    const reply = await api.getComment({ code, page })
    if (mine === asked)
      total.value = reply.total || 0
    return reply
  }, options)

  // Others write meanwhile, and one's own may have arrived after its sender has given it up.
  useWhenShown(() => list.known && list.refresh())

  /** What was sent has arrived: when this fails, only the list says so. */
  const renew = () => list.refresh().catch(() => {})

  /** A comment just added may have its numbers as texts. */
  const parentOf = (pid?: number) => list.rows.find(({ id }) => Number(id) === Number(pid))

  async function add(content: string, answered?: Comment) {
    const pid = Number(answered?.pid) || answered?.id || 0
    const { data } = await api.addComment({ code, pid, reply_id: answered?.id, reply_uuid: answered?.uuid, content })
    const parent = parentOf(pid)
    /** An answer to the list may have brought it already. */
    const others = (rows?: Comment[]) => (rows || []).filter(({ id }) => Number(id) !== Number(data.id))
    if (parent)
      parent.reply = [...others(parent.reply), data]
    list.edit(rows => pid ? rows : [data, ...others(rows)])
    total.value++
    // An earlier one may have arrived without an answer.
    renew()
  }

  async function remove({ id, pid }: Comment) {
    try {
      await api.delComment({ code, id })
    }
    catch (e) {
      // It may have been deleted before: the list tells.
      renew()
      throw e
    }
    const parent = parentOf(pid)
    if (parent?.reply)
      parent.reply = parent.reply.filter(reply => reply.id !== id)
    list.edit(rows => parent ? rows : rows.filter(row => row.id !== id))
    total.value--
    // Platforms count in their own way, with replies or without.
    renew()
  }

  return reactive({
    list,
    /** nothing until the server has told; one that refuses an empty list gives no number */
    total: computed(() => list.known ? list.rows.length && total.value : undefined),
    add,
    remove,
  })
}
