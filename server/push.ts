import type { Platform, PushMessage } from './platform'
import type { Edition } from './replies'
import { streamSSE } from 'hono/streaming'
import { pushPage } from './localPages'
import { inEdition } from './replies'
import { sessions } from './sessions'

/** Every type of notification, with an example of what it carries: records of Chen's, international ones of Duc's. */
const examples = {
  Order: { paramsId: 3 },
  baojiaOrder: { paramsId: 53 },
  rfOrder: {},
  Jobs: { paramsId: 4 },
  Joinus: { paramsId: 1 },
  jianli: { paramsId: 5, paramsAuditionId: 31, paramsJoinusId: 3 },
  mianshi: { paramsId: 36 },
  company: { paramsId: 2, username: '林昱晴', position: '商务经理', phone: '13800000002' },
  applyCompany: {},
  zixunProduct: { zixunId: 1 },
  chat: { rid: 1, uid: 2, username: '林昱晴', position: '商务经理', company: '深圳市昱冲电子材料有限公司' },
  News: { paramsId: 1 },
  Activity: { paramsId: 1 },
  ActivitySignup: {},
  shuji: {},
  enMianshi: { paramsId: 65 },
  EnJobs: { paramsId: 1 },
  EnOrder: { paramsId: 37 },
  EnbaojiaOrder: { paramsId: 101 },
  EnrfOrder: {},
}

const announced = new WeakSet<object>()
/** True only the first time: a phone may ask more than once to have others told of a record. */
export const isNews = (record: object) => !announced.has(record) && !!announced.add(record)

/** The push service: each open app listens under its client id. */
export function push({ web, use }: Platform) {
  /** What reaches each open window, and the client id of its phone, which other windows may share */
  const windows = new Map<(message: PushMessage) => void, string>()
  const { phonesOf, userOf } = use(sessions)

  /** To a user's phones, or to the one with this client id. */
  function send(to: number | string, { title, content, payload }: PushMessage, edition: Edition = 'zh') {
    const message = { title: inEdition(title, edition), content: inEdition(content, edition), payload }
    const clientIds = typeof to === 'string' ? [to] : phonesOf(to, payload.msgType === 'chat' ? 'is_chat_push' : 'is_receive_push')
    windows.forEach((clientId, deliver) => clientIds.includes(clientId) && deliver(message))
  }

  web.get('/local/push', c => streamSSE(c, async (stream) => {
    const deliver = (message: PushMessage) => void stream.writeSSE({ data: JSON.stringify(message) })
    windows.set(deliver, c.req.query('client_id') ?? '')
    await new Promise<void>(resolve => stream.onAbort(resolve))
    windows.delete(deliver)
  }))

  web.get('/local', c => c.html(pushPage(
    [...new Set(windows.values())].map(clientId => ({ clientId, name: userOf(clientId)?.username ?? `signed out (${clientId.slice(0, 6)})` })),
    examples,
  )))

  web.post('/local/push', async (c) => {
    const { client_id, title, content, payload } = await c.req.parseBody<Record<string, string>>()
    try {
      if (![...windows.values()].includes(client_id))
        return c.text('', 404)
      send(client_id, { title, content, payload: JSON.parse(payload) })
      return c.text('')
    }
    catch {
      return c.text('', 400)
    }
  })

  return { send }
}
