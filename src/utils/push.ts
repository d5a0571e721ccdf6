import type { PushEvent, PushMessage } from '@/platform/phone/push'
import { isInternational, twin } from '@/platform/edition'
import { events } from '@/platform/events'
import { withQuery } from '@/platform/pages/address'
import { pageStack } from '@/platform/pages/pageStack'
import { push } from '@/platform/phone/push'
import { closeSheets } from '@/platform/sheets/overlays'
import { sleep } from '@/platform/sleep'
import { introduce } from './introduced'

/** What a message is about: its `msgType`, and the ids and names that the type's screen needs. */
type Payload = PushMessage['payload']

type Route = [path: string, query?: Record<string, string>]

const id = { id: 'paramsId' }

/** Which screen a message opens, and which fields of the payload make its query. */
const routes = new Map<string, Route>(Object.entries({
  Order: ['/packageJichu/order/orderDetails', id],
  baojiaOrder: ['/packageManage/order/order-state', id],
  rfOrder: ['/packageManage/order/wd-jiedan'],
  Jobs: ['/packageJichu/jianli/jianliDetails', id],
  Joinus: ['/packageJichu/recruitment/recruitmentDetails', id],
  jianli: ['/packageManage/recruitment/deliverDetails', { ...id, auditionId: 'paramsAuditionId', joinus_id: 'paramsJoinusId' }],
  mianshi: ['/packageManage/recruitment/mianshiState', id],
  company: ['/packageJichu/enterprise/enterpriseDetails', { ...id, username: 'username', position: 'position', phone: 'phone' }],
  applyCompany: ['/packageManage/enterprise/wd-qiye'],
  zixunProduct: ['/packageManage/supply/supply-ask-details', { id: 'zixunId' }],
  chat: ['/packageJichu/friends/chat', { rid: 'rid', company: 'company', position: 'position', uname: 'username', uuid: 'uid', limit: 'limit' }],
  News: ['/packageJichu/news/newsDetails', id],
  Activity: ['/packageJichu/activity/activityDetails', id],
  ActivitySignup: ['/packageManage/activity/wd-activity'],
  shuji: ['/packageMerchant/book/item'],
} satisfies Record<string, Route>))

/** The types of international records, and those of Chinese ones. Any other type's record opens in the user's edition. */
const international = new Map([['enMianshi', 'mianshi'], ['EnJobs', 'Jobs'], ['EnOrder', 'Order'], ['EnbaojiaOrder', 'baojiaOrder'], ['EnrfOrder', 'rfOrder']])
const chinese = new Set(international.values())

/** The address of the screen that a message is about. */
export function pushAddress(payload: Payload): string | undefined {
  const type = payload?.msgType as string
  const route = routes.get(international.get(type) ?? type)
  if (!route)
    return
  const [path, query = {}] = route
  const address = withQuery(path, Object.fromEntries(Object.entries(query).map(([key, field]) => [key, payload![field] ?? ''])))
  return international.has(type) || (pageStack.international && !chinese.has(type)) ? twin(address) : address
}

/** Opens a message's screen above the tab or shell where the user will go on. */
export async function routePushMessage(payload: Payload) {
  const address = pushAddress(payload)
  if (!address)
    return
  closeSheets()
  const { msgType, paramsId, username, position, phone } = payload!
  const chat = msgType === 'chat'
  if (msgType === 'company')
    introduce(paramsId, username, position, phone)
  const below = await pageStack.open(pageStack.international || isInternational(address)
    ? chat ? '/en_pages/en_app?index=4' : '/en_pages/en_app'
    : chat ? '/pages/index/mine' : '/pages/index/index')
  if (chat)
    await sleep(500)
  if (pageStack.top === below)
    pageStack.open(address)
}

export function handlePushMessage({ type, data }: PushEvent) {
  if (type === 'receive') {
    push.notify(data)
    events.emit('notified', true)
  }
  else {
    routePushMessage(data.payload)
  }
}
