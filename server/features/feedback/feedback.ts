/*
 * Takes in what users report about the platform, keeps it in records bound to their author, and
 * lets that author list and read them. A valid report is stored with an empty reply, and a timer
 * then fills the reply into that same record. The seeds are added first, as older reports of one
 * user.
 */
import type { Platform } from '../../platform'
import type { Answered } from './answers'
import { files } from '../../files'
import { ago, lengthOf, listOf, page, pick, Records } from '../../records'
import { needComplete, ok } from '../../replies'
import { people } from '../people/people'
import { chen } from '../people/seeds'
import { answers } from './answers'
import { feedbackSeeds } from './seeds'

interface Feedback extends Answered {
  type: string
  content: string
  images: string[]
}

const types = ['企业相关', '职位相关', '简历相关', '订单相关', '产品相关', '账号信息', '会员信息', '面试相关', '其它']

/** What users tell the platform about itself. */
export function feedback({ api, use }: Platform) {
  const { needOwn } = use(files)
  const answer = use(answers)
  const feedback = use(people).personal(new Records<Feedback>())

  for (const [index, [type, content, reply = '']] of feedbackSeeds.entries()) {
    // The first seed is 30 hours old and was answered 25 hours ago, the second 120 and 115.
    // Without a reply, `reply_at` stays an empty string too.
    const hours = 30 + index * 90
    feedback.add({ uuid: chen, edition: 'zh', type, content, images: [], create_at: ago(hours), reply, reply_at: reply && ago(hours - 5) })
  }

  api('auth.say', {
    set({ user, fields, edition }) {
      const images = listOf(fields.images)
      // Content of blanks alone counts as missing. This runs before the record is added, so a
      // refused report leaves nothing behind.
      needComplete(fields.content.trim() && types.includes(fields.type) && lengthOf(fields.content) <= 200 && images.length <= 3)
      needOwn(user, images)
      const record = feedback.add({ ...pick(fields, 'type', 'content'), images, uuid: user.id, edition, reply: '', reply_at: '' })
      answer(record, '感谢您的反馈，我们已转给负责的同事，处理后会尽快改进。')
      return ok('', '反馈成功，感谢您的意见')
    },
    getItem: ({ user, fields }) => ok(page(feedback.of(user), fields)),
    get: ({ user, fields }) => ok(feedback.own(user, fields.id)),
  })
}
