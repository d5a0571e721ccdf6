/**
 * Prints what the app costs a phone: a production build in headless Chromium, slowed down four times.
 * It measures and fails nothing.
 */
import type { CDPSession, Page } from '@playwright/test'
import { existsSync, readFileSync } from 'node:fs'
import process from 'node:process'
import { gzipSync } from 'node:zlib'
import { chromium } from '@playwright/test'
import { build } from 'vite'
import { serve } from '../server/start'

const FIRST_TAB = '/pages/index/release'
const SCREEN = '/packageManage/setup/quanxian'

/** In the page: the time from a step until what it leads to has been drawn. */
const measure = `window.measure = async (step, path) => {
  const start = performance.now()
  step()
  while (!document.querySelector('.page-top')?.textContent || !location.hash.startsWith('#' + path))
    await new Promise(requestAnimationFrame)
  await new Promise(requestAnimationFrame)
  return performance.now() - start
}`

async function memory(session: CDPSession) {
  await session.send('HeapProfiler.collectGarbage')
  return (await session.send('Runtime.getHeapUsage')).usedSize / 1e6
}

async function visit(page: Page, path: string): Promise<number> {
  return page.evaluate(`measure(() => { location.hash = '${path}' }, '${path}')`)
}

async function leave(page: Page, path: string) {
  await page.evaluate(`measure(() => history.back(), '${path}')`)
}

await build({ logLevel: 'warn' })
const server = await serve({ port: 0, socketPort: 0, dist: 'dist' })
const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM ?? ['/usr/bin/chromium', '/usr/bin/google-chrome'].find(existsSync),
})
const context = await browser.newContext({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' })
const page = await context.newPage()
const session = await context.newCDPSession(page)
await session.send('Emulation.setCPUThrottlingRate', { rate: 4 })
await page.addInitScript(measure)

let scripts = 0
page.on('response', (response) => {
  const { pathname } = new URL(response.url())
  if (pathname.endsWith('.js'))
    scripts += gzipSync(readFileSync(`dist${pathname}`)).length
})

const starts: number[] = []
for (let i = 0; i < 5; i++) {
  await page.goto('about:blank')
  await session.send('Network.clearBrowserCache')
  scripts = 0
  await page.goto(`${server.origin}/#${FIRST_TAB}`, { waitUntil: 'commit' })
  starts.push(await page.evaluate(`measure(() => {}, '${FIRST_TAB}').then(() => performance.now())`))
}
const firstScripts = scripts

const first = await visit(page, SCREEN)
await leave(page, FIRST_TAB)
const again: number[] = []
for (let i = 0; i < 25; i++) {
  again.push(await visit(page, SCREEN))
  await leave(page, FIRST_TAB)
}

const before = await memory(session)
for (let i = 0; i < 50; i++) {
  await visit(page, SCREEN)
  await leave(page, FIRST_TAB)
}
const after = await memory(session)

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]
console.log(`
JavaScript before the first tab shows   ${(firstScripts / 1024).toFixed(0)} KB gzipped
from the address to the first tab       ${median(starts).toFixed(0)} ms
opening a screen, first time            ${first.toFixed(0)} ms
opening a screen again                  ${median(again).toFixed(0)} ms
memory after 50 screens                 ${before.toFixed(1)} MB before, ${after.toFixed(1)} MB after
`)
await browser.close()
await server.close()
process.exit()
