/*
 * Drives `useDetail` against a small server in memory and checks which answers reach the record.
 * Each setup has a detail and a server of its own, but page, app and the phone's cache are shared.
 * A test changes the server's fields between requests and then looks at record, problem and busy.
 */
import { expect, it, vi } from 'vitest'
import { createApp, effectScope, watch } from 'vue'
import { events } from '@/platform/events'
import { Intent } from '@/platform/pages/intent'
import { pageStack } from '@/platform/pages/pageStack'
import { pageKey } from '@/platform/pages/usePage'
import { Refused } from '@/utils/script/client'
import { useDetail } from './detail'

const page = { path: '/', entry: {}, query: {}, intent: new Intent() } as any
const app = createApp({}).provide(pageKey, page)

/** A server with one record; it can be told to fail, or to delete it. */
function setup(options = {}) {
  const server = { likes: 1, down: false, deleted: false }
  // The app's context provides the page that is injected, and the scope holds the watchers.
  const detail = app.runWithContext(() => effectScope().run(() => useDetail(async () => {
    // Read when the request starts, so one begun before a change still answers with the old
    // number.
    const { likes, down, deleted } = server
    if (down)
      throw new Error('down')
    if (deleted)
      throw new Refused({ code: 404, msg: '已删除', data: '' })
    return { likes }
  }, options))!)
  return { server, detail }
}

it('never takes back what was changed while an older answer was on its way', async () => {
  const { server, detail } = setup()
  await vi.waitFor(() => expect(detail.record).toEqual({ likes: 1 }))

  const seen: unknown[] = []
  // Without `sync`, a 1 written and replaced within the same tick would go unseen.
  watch(() => detail.record?.likes, likes => seen.push(likes), { flush: 'sync' })
  const older = detail.reload()
  server.likes = 2
  // The detail is still busy, so `edit` asks again and the older answer, likes 1, is dropped.
  detail.edit({ likes: 2 })
  await older
  await vi.waitFor(() => expect(detail.busy).toBe(false))
  expect(seen).toEqual([2])
})

it('asks again what holds when something that was sent has failed', async () => {
  const { server, detail } = setup()
  await vi.waitFor(() => expect(detail.record).toEqual({ likes: 1 }))
  server.likes = 2
  // A failed sending leads to a new request only while this page is on top.
  vi.spyOn(pageStack, 'top', 'get').mockReturnValue(page)
  events.emit('sent', { left: false, failed: true })
  await vi.waitFor(() => expect(detail.record).toEqual({ likes: 2 }))
})

it('begins with what came last time, and keeps it when the server fails', async () => {
  // This first visit leaves likes 1 in the cache, where the next setup finds it before it asks.
  await setup({ cache: 'record', later: true }).detail.reload()

  const { server, detail } = setup({ cache: 'record', later: true })
  expect(detail.record).toEqual({ likes: 1 })
  server.down = true
  await expect(detail.reload()).rejects.toThrow('down')
  expect(detail).toMatchObject({ record: { likes: 1 }, problem: expect.any(Error), busy: false })
})

it('shows no longer what has been deleted meanwhile', async () => {
  const { server, detail } = setup()
  await vi.waitFor(() => expect(detail.record).toEqual({ likes: 1 }))
  server.deleted = true
  // Unlike the plain error above, a refusal with 404 clears the record.
  await expect(detail.reload()).rejects.toThrow('已删除')
  expect(detail).toMatchObject({ record: undefined, problem: expect.any(Refused) })
})
