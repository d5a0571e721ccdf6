/*
 * Sends payloads through routePushMessage with a mocked page stack and fake timers, and compares
 * the addresses opened, in order: first the screen below, then the message's own.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { pages } from '@/pages'
import { pageStack } from '@/platform/pages/pageStack'
import { routePushMessage } from './push'

// The mocked open returns undefined, which equals top, so the second screen opens as if the user
// had stayed.
vi.mock('@/platform/pages/pageStack', () => ({ pageStack: { top: undefined, international: false, open: vi.fn() } }))

const opened = () => vi.mocked(pageStack.open).mock.calls.map(([address]) => address)

beforeEach(() => {
  Object.assign(pageStack, { international: false })
  vi.useFakeTimers()
  vi.clearAllMocks()
})

// The payload, the addresses, and whether the user is in the international edition. Types match by
// exact case, so 'order' opens nothing; neither does 'constructor', as a Map finds no inherited
// names.
it.each([
  [{ msgType: 'Order', paramsId: 5 }, ['/pages/index/index', '/packageJichu/order/orderDetails?id=5']],
  [{ msgType: 'company', paramsId: 5, username: '张&李' }, ['/pages/index/index', '/packageJichu/enterprise/enterpriseDetails?id=5&username=%E5%BC%A0%26%E6%9D%8E&position=&phone=']],
  [{ msgType: 'chat', rid: 1, uid: 2 }, ['/pages/index/mine', '/packageJichu/friends/chat?rid=1&company=&position=&uname=&uuid=2&limit=']],
  [{ msgType: 'EnrfOrder' }, ['/en_pages/en_app', '/en_packageManage/order/wd-jiedan']],
  [{ msgType: 'order', paramsId: 5 }, []],
  [{ msgType: 'constructor' }, []],
  [undefined, []],

  // for who is in the international edition
  [{ msgType: 'applyCompany' }, ['/en_pages/en_app', '/en_packageManage/enterprise/wd-qiye'], true],
  [{ msgType: 'chat', rid: 1 }, ['/en_pages/en_app?index=4', '/packageJichu/friends/chat?rid=1&company=&position=&uname=&uuid=&limit='], true],
  // a Chinese record, as an international one has a type of its own
  [{ msgType: 'rfOrder' }, ['/en_pages/en_app', '/packageManage/order/wd-jiedan'], true],
])('%o opens %o', async (payload, addresses, international = false) => {
  Object.assign(pageStack, { international })
  const done = routePushMessage(payload)
  // A chat waits 500 ms before its second screen, which under fake timers passes only when they
  // are run.
  await vi.runAllTimersAsync()
  await done
  expect(opened()).toEqual(addresses)
  // Each address must also be a registered page, looked up without its query.
  expect(addresses.every(address => pages[address.split('?')[0]])).toBe(true)
})

it('leaves a user alone who has gone on before the chat opens', async () => {
  const done = routePushMessage({ msgType: 'chat' })
  await vi.advanceTimersByTimeAsync(499)
  // One millisecond before the wait ends, top becomes something other than what open returned, so
  // the chat itself stays closed.
  Object.assign(pageStack, { top: {} })
  await vi.runAllTimersAsync()
  await done
  expect(opened()).toEqual(['/pages/index/mine'])
})
