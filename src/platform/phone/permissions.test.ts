/*
 * Plays a phone for askPermission and withPermission, with the system's question and the notice
 * both mocked. `phone` sets the system, the result of the check and the answers; each case then
 * looks at the outcome and at how often a notice was opened and closed.
 */
import type { PermissionState } from './phonePermissions'
import { afterEach, expect, it, vi } from 'vitest'
import { present } from '../sheets/present'
import { system } from '../system'
import { askPermission, withPermission } from './permissions'
import { checkPermission, requestPermissions } from './phonePermissions'

vi.mock('./phonePermissions')
vi.mock('../sheets/present')

const closeNotice = vi.fn()

function phone(name: typeof system.name, check: number | Error, answers: PermissionState[] = []) {
  system.name = name
  vi.mocked(present).mockReturnValue({ answered: Promise.resolve(undefined), close: closeNotice })
  vi.mocked(checkPermission).mockImplementation(async () => {
    if (check instanceof Error)
      throw check
    return check
  })
  vi.mocked(requestPermissions).mockImplementation(async (asked) => {
    // Fails the request if the notice is already closed while the system asks.
    expect(closeNotice).not.toHaveBeenCalled()
    // Answers match the asked permissions by position: for storage, ['refused', 'granted'] refuses
    // reading and grants writing.
    const having = (state: PermissionState) => asked.filter((_, i) => answers[i] === state)
    return { granted: having('granted'), refused: having('refused'), blocked: having('blocked') }
  })
}

// Calls are counted per case, so counts left from one would spoil the next.
afterEach(() => vi.clearAllMocks())

it.each<[string, Parameters<typeof phone>, { goesOn: boolean, notices: number }]>([
  ['other systems go on at once', ['ios', -1], { goesOn: true, notices: 0 }],
  ['a permission that is held goes on at once', ['android', 0], { goesOn: true, notices: 0 }],
  ['one granted permission suffices', ['android', -1, ['refused', 'granted']], { goesOn: true, notices: 1 }],
  ['a refusal does nothing', ['android', -1, ['refused', 'refused']], { goesOn: false, notices: 1 }],
  ['a failing check does nothing', ['android', new Error('no answer')], { goesOn: false, notices: 0 }],
])('%s', async (_, setting, { goesOn, notices }) => {
  phone(...setting)
  expect(await withPermission('storage', () => 'picked')).toBe(goesOn ? 'picked' : undefined)
  expect(present).toHaveBeenCalledTimes(notices)
  expect(closeNotice).toHaveBeenCalledTimes(notices)
})

it('tells a refusal for good apart', async () => {
  phone('android', -1, ['blocked'])
  expect(await askPermission('album')).toBe('blocked')
  phone('android', -1, ['refused'])
  // The first question has closed its notice; with that call still recorded, the second request
  // would throw.
  closeNotice.mockClear()
  expect(await askPermission('album')).toBe('refused')
})
