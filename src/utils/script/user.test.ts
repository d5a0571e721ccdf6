/*
 * Runs the account calls through to a stubbed `fetch`, so that what is checked is the request
 * sent, the session kept and the page opened. Page stack and toast are mocks; session and `Intent`
 * are the real ones. Each test sets the server's answer first, then calls, and starts signed out
 * on a fresh page.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { Intent } from '@/platform/pages/intent'
import { pageStack } from '@/platform/pages/pageStack'
import { toast } from '@/platform/toast'
import { user } from './api'
import { Refused } from './client'
import { enuser } from './enapi'
import { session } from './session'

vi.mock('@/platform/pages/pageStack', () => ({
  pageStack: { back: vi.fn(), open: vi.fn(), restart: vi.fn(), switchTab: vi.fn() },
}))
vi.mock('@/platform/toast', () => ({ toast: vi.fn(), showLoading: vi.fn(), hideLoading: vi.fn() }))

const fetch = vi.fn<(url: string, request: RequestInit) => Promise<Response>>()
vi.stubGlobal('fetch', fetch)
const lastForm = () => Object.fromEntries(new URLSearchParams(fetch.mock.lastCall![1].body as string))

/**
 * Builds a new response for each call, as a body can be read only once.
 */
function serverAnswers(code: number, data: unknown = {}) {
  fetch.mockImplementation(async () => Response.json({ code, msg: 'm', data }))
}

const account = { id: 1, face: '', token: { token: 't' } }

beforeEach(() => {
  vi.useFakeTimers()
  vi.clearAllMocks()
  // The mocked stack has no `top` of its own, and clearing mocks wouldn't reset it: a new `Intent`
  // keeps one test's `takeBack` out of the next.
  Object.assign(pageStack, { top: { query: {}, form: { pending: {} }, intent: new Intent() } })
  user.logout()
})

it('signs in by password and goes back', async () => {
  serverAnswers(200, account)
  await user.login({ phone: '1' })
  expect(session.user).toEqual(account)
  expect(pageStack.back).toHaveBeenCalledOnce()

  user.logout()
  expect(session.user).toBeUndefined()
})

it('doesn\'t take half a sign-in', async () => {
  // Code 200 without a token isn't a sign-in: `login` still resolves, but starts no session.
  serverAnswers(200, { id: 1 })
  await user.login({})
  expect(session.user).toBeUndefined()
  expect(pageStack.back).not.toHaveBeenCalled()
})

it.each([
  ['still there', [['/packageLogin/login/complete?phone=138']]],
  ['covered meanwhile', []],
])('leads to the profile after the message, if the screen is %s', async (where, opened) => {
  serverAnswers(301, { phone: '138' })
  // Not awaited yet, as `signIn` sleeps 2000 ms on the fake clock: at 1999 nothing has opened, and
  // one more ends the wait.
  const done = user.login({})
  await vi.advanceTimersByTimeAsync(1999)
  expect(pageStack.restart).not.toHaveBeenCalled()
  if (where === 'covered meanwhile')
    pageStack.top!.intent.takeBack()
  await vi.advanceTimersByTimeAsync(1)
  await done
  expect(vi.mocked(pageStack.restart).mock.calls).toEqual(opened)
})

it('binds only the WeChat user who signed in here', async () => {
  serverAnswers(301, { wxunionid: 'mine' })
  // The expectation is attached before the timers run, so that the rejection finds a handler.
  const refused = expect(enuser.wxAppLogin({ code: 'c' })).rejects.toThrow(Refused)
  await vi.runAllTimersAsync()
  await refused
  expect(pageStack.open).toHaveBeenLastCalledWith('/packageLogin/enlogin/register?wxunionid=mine')

  serverAnswers(200)
  await enuser.phoneLogin({ phone: '1', wxunionid: 'mine' })
  expect(lastForm()).toMatchObject({ phone: '1', wxunionid: 'mine' })
  // Differs from the id kept by the 301 above, so it's sent as an empty text.
  await enuser.phoneLogin({ phone: '1', wxunionid: 'theirs' })
  expect(lastForm()).toMatchObject({ phone: '1', wxunionid: '' })
})

it.each([
  [200, account, undefined, true],
  [202, { face: '' }, 'm', false],
])('ends a profile completion with %s', async (code, data, said, signedIn) => {
  serverAnswers(code, data)
  expect(await user.loginSet({})).toEqual(data)
  expect(vi.mocked(toast).mock.lastCall?.[0]).toBe(said)
  expect(!!session.user).toBe(signedIn)
})
