import type { Component } from 'vue'
import { defineAsyncComponent } from 'vue'
import { returns } from './online'
import { NoAnswer, send } from './request'
import { sleep } from './sleep'

/** What the network takes away for a moment comes once it is back. */

const links = new Set<string>()
/** The network has been away since pictures were asked for last. */
let away = false
const pictures = new Map<HTMLImageElement, string>()
/** keeps the place of a picture */
const EMPTY = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="0" height="0"/>'

addEventListener('error', ({ target }) => {
  if (target instanceof HTMLLinkElement) {
    links.add(target.href)
  }
  // WebKit reports a picture that has no address yet, too.
  else if (target instanceof HTMLImageElement && target.getAttribute('src')) {
    pictures.set(target, target.src)
    // Where it has a text, that stands there.
    if (!target.alt)
      target.src = EMPTY
    bringPictures()
  }
}, true)
// Nobody hears of a background that didn't come.
addEventListener('offline', () => {
  away = true
  bringPictures()
})

/** Asks past the browser's cache, which answers without a network, too. An error page of a proxy is no answer. */
async function reach() {
  const { status } = await send({ url: location.pathname, timeout: 6000, cache: 'no-cache' })
  if (status !== 200)
    throw new NoAnswer()
}

let waiting = false
/** what was asked for once more while the server answered */
const askedAgain = new WeakMap<HTMLImageElement, string>()

async function bringPictures() {
  if (waiting)
    return
  waiting = true
  // A phone that changes from one network to another has lost them, though the server answers at once.
  await sleep(1000)
  while (await reach().then(() => false, () => true)) {
    away = true
    await sleep(2000)
  }
  waiting = false
  pictures.forEach((address, picture) => {
    const hasGone = !away && askedAgain.get(picture) === address
    if (!hasGone && [EMPTY, address].includes(picture.src))
      picture.src = address
    askedAgain.set(picture, away ? '' : address)
  })
  pictures.clear()
  if (away)
    returns.value++
  away = false
}

/** Each tells whether something is on its way that would be lost with the window; `missing` names the file that a new one is needed for. */
export const underWay: ((missing: string) => boolean)[] = []

/** Whoever is typing would lose the keyboard. */
let typedAt = 0
addEventListener('input', () => typedAt = Date.now(), true)
underWay.push(() => Date.now() - typedAt < 5000)

/** The server lacks a file of the app, or gives one that can't be read. Who has tapped for it reads so. */
export class Missing extends Error {
  override name = 'Missing'
  constructor(readonly askedAt: number, override readonly cause: unknown) {
    super(String(cause))
  }
}

const KEY = 'reloadedFor'
/** When the window was loaded anew for what hasn't come since, by its name. */
const reloadedFor: Record<string, number> = JSON.parse(sessionStorage.getItem(KEY) ?? '{}')
/** It has just been, and nothing was tapped since. */
let reloaded = !!sessionStorage.getItem(KEY)
sessionStorage.removeItem(KEY)
document.addEventListener('click', () => reloaded = false, true)

/** Once is enough, for a while: what fails in the new window, too, isn't there. */
const PATIENCE = 10 * 60_000

/** The new window finds what is open and typed, and may have a newer build. */
async function reloadFor(name: string) {
  while (underWay.some(isBusy => isBusy(name)))
    await sleep(500)
  sessionStorage.setItem(KEY, JSON.stringify({ ...reloadedFor, [name]: Date.now() }))
  location.reload()
  return new Promise<never>(() => {})
}

/**
 * Loads a file of the app by its `import()`, which also names it where nothing else does. Browsers remember that one didn't come:
 * WebKit until it has been fetched in another way, Chrome, until lately, as long as the window lives.
 */
export async function bring<T>(load: () => Promise<T>, name = String(load)): Promise<T> {
  const askedAt = Date.now()
  const found = await load().catch(async () => {
    await Promise.all([reach(), ...[...links].map(url => send({ url, timeout: 6000 }))]).catch((e) => {
      delete reloadedFor[name]
      throw e
    })
    links.clear()
    return load().catch((failure) => {
      if (reloaded || askedAt - (reloadedFor[name] ?? 0) < PATIENCE)
        throw new Missing(askedAt, failure)
      return reloadFor(name)
    })
  })
  delete reloadedFor[name]
  return found
}

/** The same, however long the network is away. */
export async function bringEventually<T>(load: () => Promise<T>): Promise<T> {
  try {
    return await bring(load)
  }
  catch (e) {
    if (!(e instanceof NoAnswer))
      throw e
    await sleep(2000)
    return bringEventually(load)
  }
}

/** A component that is loaded when it is first shown. */
export const later = <T extends Component>(load: () => Promise<{ default: T }>) => defineAsyncComponent(() => bringEventually(load))
