/**
 * Prints what the app costs a phone: a production build in headless Chromium, slowed down four times.
 * It measures and fails nothing.
 */
import type { Plugin } from 'vite'
import { existsSync, readFileSync } from 'node:fs'
import process from 'node:process'
import { gzipSync } from 'node:zlib'
import { chromium } from '@playwright/test'
import { build } from 'vite'
import { chat } from '../server/features/chat/chat'
import { people } from '../server/features/people/people'
import { serve } from '../server/start'
import { accountOf } from '../server/testing'

/**
 * A place to measure. `path` goes behind the `#`, with its query if it has one, and `text` is
 * looked for in the screen's content. Both are pasted into single-quoted strings of scripts that
 * run in the page, so neither may hold an apostrophe.
 */
interface Target {
  name: string
  path: string
  /** belongs to the screen's content: it is there when this is */
  text: string
}

/** What the others are compared with, since machines differ; only the bench has it. */
const empty: Target = { name: 'an empty screen', path: '/empty', text: '没有内容' }
/**
 * Also the screen from which the others are opened and to which `leave` returns, so a `start` of
 * it comes before the first `open`.
 */
const release: Target = { name: 'the release tab', path: '/pages/index/release', text: '您想发布什么' }
const home: Target = { name: 'home', path: '/pages/index/index', text: '立即购买' }
const orders: Target = { name: 'the orders tab', path: '/pages/index/order', text: '1.1毫米' }
const plain: Target = { name: 'a plain screen', path: '/packageManage/setup/quanxian', text: '安卓操作系统' }
const detail: Target = { name: 'the order detail', path: '/packageJichu/order/orderDetails?id=1', text: '0.5毫米' }

/**
 * Adds the empty screen to this build alone, by changing the text of two modules as they load. It
 * runs before the ordinary plugins, so the pattern meets the TypeScript as it is written, type
 * annotation included.
 */
const withEmptyScreen: Plugin = {
  name: 'empty-screen',
  enforce: 'pre',
  transform(code, id) {
    if (id.endsWith('/src/pages.ts'))
      return code.replace(/pages: .* = \{/, `$& '${empty.path}': { title: 'Empty' },`)
    // Appended to the module's own text, so it relies on a `files` in that module's scope, keyed
    // by the path of the source.
    if (id.endsWith('/src/platform/pages/page.ts'))
      return `${code}\nfiles['/src${empty.path}.vue'] = () => import('/scripts/empty.vue')`
  },
}

/** In the page: the time from a step until the content that it leads to has been drawn. */
const measure = `window.measure = async (step, path, text) => {
  const start = performance.now()
  step()
  while (!location.hash.startsWith('#' + path) || !document.querySelector('.page-top .page-scroller')?.textContent.includes(text))
    await new Promise(requestAnimationFrame)
  await new Promise(drawn => requestAnimationFrame(() => setTimeout(drawn)))
  return performance.now() - start
}`

const dist = 'node_modules/.bench'
await build({ logLevel: 'error', plugins: [withEmptyScreen], build: { outDir: dist, emptyOutDir: true } })
/**
 * Port 0 lets the system choose a free one; `server.origin` tells which it became.
 */
const server = await serve({ port: 0, socketPort: 0, dist })
/**
 * With neither the variable nor one of these two files, the path is undefined and Playwright takes
 * its own browser.
 */
const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM ?? ['/usr/bin/chromium', '/usr/bin/google-chrome'].find(existsSync),
})
const context = await browser.newContext({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' })
const page = await context.newPage()
const session = await context.newCDPSession(page)
await session.send('Emulation.setCPUThrottlingRate', { rate: 4 })
// An init script runs again in each new document, so `measure` is there after every `goto`.
await page.addInitScript(measure)

/**
 * Kilobytes of JavaScript answered since the last `start`. The files are read from `dist` and
 * packed here, so the sum doesn't depend on how the server sent them.
 */
let scripts = 0
page.on('response', (response) => {
  const { pathname } = new URL(response.url())
  if (pathname.endsWith('.js'))
    scripts += gzipSync(readFileSync(dist + pathname)).length / 1024
})

/** From the address to the content, with nothing in the browser's cache. */
async function start({ path, text }: Target): Promise<number> {
  // Going from one hash to another on the same page wouldn't load the document again, so a blank
  // page comes between.
  await page.goto('about:blank')
  await session.send('Network.clearBrowserCache')
  scripts = 0
  // Waits for no more than the commit, so that `measure` begins to look while the app is still
  // loading. Its own result is dropped: `performance.now()` counts from the start of the
  // navigation and so includes the journey to the server.
  await page.goto(`${server.origin}/#${path}`, { waitUntil: 'commit' })
  return page.evaluate(`measure(() => {}, '${path}', '${text}').then(() => performance.now())`)
}

/**
 * Changes the hash in the running app, so here the time counts from that step and not from a page
 * load.
 */
async function open({ path, text }: Target): Promise<number> {
  return page.evaluate(`measure(() => { location.hash = '${path}' }, '${path}', '${text}')`)
}

/**
 * Undoes one `open`: the release tab has to be the entry before it in the history, or `measure`
 * waits for a text that doesn't come. The pause keeps what is left of the return out of the next
 * time.
 */
async function leave() {
  await page.evaluate(`measure(() => history.back(), '${release.path}', '${release.text}')`)
  await page.waitForTimeout(100)
}

/**
 * Collects garbage first, so that only what is still held counts. The figure is the JavaScript
 * heap in millions of bytes.
 */
async function memory() {
  await session.send('HeapProfiler.collectGarbage')
  return (await session.send('Runtime.getHeapUsage')).usedSize / 1e6
}

/** The fastest time of each: other work on the machine only ever adds to it. Rounds are mixed, so that it adds to all. */
const times: Record<string, Map<Target, number>> = {}
/**
 * Rows are keyed by the target object itself, so the same object has to come each time. A first
 * time is compared with Infinity and stays; after 95, a 120 changes nothing.
 */
function note(what: string, target: Target, time: number) {
  const row = times[what] ??= new Map()
  row.set(target, Math.min(time, row.get(target) ?? Infinity))
}

for (let round = 0; round < 8; round++) {
  for (const target of [empty, release, home, orders])
    note('from the address', target, await start(target))
  for (const target of [empty, plain, detail]) {
    await start(release)
    // What the start still fetches in the background would otherwise compete with the opening.
    await page.waitForLoadState('networkidle')
    note('opened for the first time', target, await open(target))
    for (let i = 0; i < 4; i++) {
      await leave()
      note('opened again', target, await open(target))
    }
  }
}

await start(release)
/**
 * Read before the network falls idle, so scripts that are answered later stay out of it.
 */
const firstScripts = scripts
await page.waitForLoadState('networkidle')
/**
 * Both readings are taken on the release tab, so their difference is what fifty visits leave
 * behind.
 */
const before = await memory()
for (let i = 0; i < 50; i++) {
  await open(plain)
  await leave()
}
const after = await memory()

/** Rooms of the first user, short and long. */
const rooms = [50, 500, 1000].map((count, i): Target => {
  // Writes straight into the running server's data, without requests. Every third message is the
  // first user's, the rest come from 10, 11 or 12. Lengths go round from no sentence to three:
  // message 50 has two, message 1000 none. The last message's number is the text to wait for.
  const [{ roomOf, write }, { get }] = [server.platform.use(chat), server.platform.use(people)]
  const room = roomOf(1, 10 + i)
  for (let number = 1; number <= count; number++)
    write(room, get(number % 3 ? 10 + i : 1), { content: `第${number}条 ${'样品测试通过了，首批五万片什么时候可以交？'.repeat(number % 4)}` })
  return { name: `a chat of ${count}`, path: `/packageJichu/friends/chat?rid=${room.room_id}`, text: `第${count}条` }
})
// Signs in from within the page, because the storage belongs to its origin. The `start` that
// follows loads the app anew with both entries in place.
await page.evaluate(`fetch('/api/v3.login/inpass', { method: 'POST', body: new URLSearchParams(${JSON.stringify(accountOf(1))}) }).then(reply => reply.json()).then(({ data }) => {
  localStorage.setItem('AuthUserInfo', JSON.stringify(data))
  localStorage.setItem('AuthRequestToken', JSON.stringify(data.token.token))
})`)
await start(release)
// These share a row with the empty screen, so they are compared with it too. The fastest of five
// also hides the first opening, which may have more to load.
for (let round = 0; round < 5; round++) {
  for (const room of rooms) {
    note('opened again', room, await open(room))
    await leave()
  }
}

/** What the phone has to do for each frame while a conversation scrolls by: 16 ms are there for it. */
async function scroll(room: Target): Promise<number> {
  // The browser gives these durations in seconds, added up since it began to count; so work is the
  // difference of two readings, in milliseconds.
  const work = async () => (await session.send('Performance.getMetrics')).metrics.filter(({ name }) => /^(?:Script|Layout|RecalcStyle)Duration$/.test(name)).reduce((sum, { value }) => sum + value * 1000, 0)
  await open(room)
  await page.waitForTimeout(500)
  await page.evaluate('{ window.frames = 0; const count = () => { window.frames++; requestAnimationFrame(count) }; count() }')
  const before = await work()
  // A positive distance scrolls up. 9000 pixels at 4000 a second take about 2.25 s.
  await session.send('Input.synthesizeScrollGesture', { x: 200, y: 400, yDistance: 9000, speed: 4000, gestureSourceType: 'mouse' })
  const time = (await work() - before) / await page.evaluate<number>('window.frames')
  await leave()
  return time
}
// Without this the metrics that `scroll` reads aren't collected.
await session.send('Performance.enable')
for (const room of rooms)
  note('scrolled, for each frame', room, await scroll(room))

// Throughput is in bytes a second, so 200,000 is 1.6 Mbit/s. It comes last because it stays in
// force, as the slowed processor does.
await session.send('Network.emulateNetworkConditions', { offline: false, latency: 400, downloadThroughput: 200_000, uploadThroughput: 50_000 })
for (let round = 0; round < 3; round++) {
  for (const target of [empty, release, home, orders])
    note('from the address, on a slow network', target, await start(target))
}

// The last column is a multiple of the empty screen's time in the same row: 300 ms beside 200 ms
// gives 1.5. Rows without that screen, such as the scrolling, show a dash.
for (const [what, row] of Object.entries(times)) {
  console.log(`\n${what}`)
  for (const [{ name }, time] of row)
    console.log(`  ${name.padEnd(18)}${time.toFixed(0).padStart(6)} ms ${row.has(empty) ? (time / row.get(empty)!).toFixed(1).padStart(6) : '     -'} ×`)
}
console.log(`
JavaScript before the first tab shows   ${firstScripts.toFixed(0)} KB gzipped
memory after 50 screens                 ${before.toFixed(1)} MB before, ${after.toFixed(1)} MB after
`)
await browser.close()
await server.close()
process.exit()
