import type { Component } from 'vue'
import type { PageEntry } from '@/pages'
import { markRaw, reactive, shallowReactive } from 'vue'
import { pages } from '@/pages'
import { parseAddress } from './address'
import { isInternational } from './edition'
import { browserHistory } from './history'
import { closeSplash } from './splash'

const ENTRY = '/pages/guide/guide'
const HOME = '/pages/index/index'
/** The home of the international edition, which has no tab pages. */
const SHELL = '/en_pages/en_app'

/** Page files begin with a small letter; components beside them with a capital. */
const files = import.meta.glob<{ default: Component }>([
  '/src/{pages,package*,en_*}/**/[a-z]*.vue',
  '/src/packageManage/DataCenter/DataCenter.vue',
])

interface PageEvents {
  show: () => void
  hide: () => void
  scroll: (top: number) => void
  shareButton: () => void
  pullDown: () => unknown
}

export interface Page {
  readonly id: number
  readonly path: string
  readonly query: Record<string, string>
  readonly entry: PageEntry
  /** belongs to the international edition */
  readonly international: boolean
  /** its place in the browser's history */
  readonly position: number
  title: string
  bar?: string
  component?: Component
  /** its file could not be loaded */
  failed: boolean
  /** it is sliding over the page below, which is still seen */
  moving: boolean
  /** resolves once the screen has been drawn */
  readonly ready: Promise<void>
  drawn: () => void
  readonly events: { [K in keyof PageEvents]: Set<PageEvents[K]> }
}

/** The open pages, the one on top last; the lowest may be a tab page. */
export const stack = shallowReactive<Page[]>([])
/** Tab pages are made once and stay. */
export const tabs = shallowReactive<Page[]>([])
/** Pages whose closing is still being drawn. */
export const leaving = shallowReactive<Page[]>([])

let lastId = 0

function createPage(address: string, position: number): Page {
  const { path, query } = parseAddress(address)
  const entry = pages[path]
  let drawn!: () => void
  const page = reactive({
    id: ++lastId,
    path,
    query: markRaw(query),
    entry: markRaw(entry),
    international: isInternational(path),
    position,
    title: entry.title ?? '',
    bar: entry.bar,
    component: undefined,
    failed: false,
    moving: false,
    ready: markRaw(new Promise<void>(resolve => drawn = resolve)),
    drawn,
    events: markRaw({ show: new Set(), hide: new Set(), scroll: new Set(), shareButton: new Set(), pullDown: new Set() }),
  }) as Page
  loadScreen(page)
  return page
}

export async function loadScreen(page: Page) {
  const file = files[`/src${page.entry.screen ?? page.path}.vue`] ?? (() => import('./UnbuiltPage.vue'))
  page.failed = false
  try {
    page.component = markRaw((await file()).default)
  }
  catch (e) {
    console.error(e)
    page.failed = true
  }
}

export function setMoving(page: Page, moving: boolean) {
  page.moving = moving
}

/** Loads the screens of whole packages while the app has nothing else to do. */
export function preload(packages: string[]) {
  const waiting = Object.keys(files).filter(file => packages.some(name => file.startsWith(`/src/${name}/`)))
  const next = () => {
    const file = waiting.shift()
    if (file)
      files[file]().then(() => requestIdleCallback(next), () => {})
  }
  window.requestIdleCallback?.(next)
}

function isTab(address: string) {
  return pages[parseAddress(address).path].tab !== undefined
}

/** A path outside the page table leads home. */
function known(address: string) {
  return Object.hasOwn(pages, parseAddress(address).path) ? address : HOME
}

function tabPage(address: string) {
  const { path } = parseAddress(address)
  let tab = tabs.find(page => page.path === path)
  if (!tab) {
    tab = createPage(address, 0)
    tabs.push(tab)
  }
  return tab
}

/** Nothing lies behind a tab page, nor behind the international home when it is the lowest page. */
export function isRoot({ entry, path, position }: Page) {
  return entry.tab !== undefined || (path === SHELL && position === 0)
}

/** Changes the stack, then tells the page that was covered and the one that is on top now. */
function change(step: () => void): Promise<Page> {
  const before = stack.at(-1)
  step()
  const page = stack.at(-1)!
  if (page !== before) {
    before?.events.hide.forEach(run => run())
    page.events.show.forEach(run => run())
  }
  return page.ready.then(() => page)
}

/** Closes what lies above an open page; false when none is open at this position. */
function returnTo(position: number) {
  const place = stack.findIndex(page => page.position === position)
  if (place >= 0 && place < stack.length - 1) {
    change(() => {
      leaving.push(stack.at(-1)!)
      stack.splice(place + 1)
    })
  }
  return place >= 0
}

/** The page stack. Screens move through `usePage`; this is for moves that no page asks for. */
export const pageStack = {
  get top() {
    return stack.at(-1)
  },

  /** Opens a screen on top; a tab page is switched to. */
  open(address: string): Promise<Page> {
    address = known(address)
    if (isTab(address))
      return this.switchTab(address)
    const page = createPage(address, (this.top?.position ?? -1) + 1)
    page.moving = stack.length > 0
    browserHistory.push(page.position, address)
    return change(() => stack.push(page))
  },

  replace(address: string): Promise<Page> {
    address = known(address)
    if (isTab(address))
      return this.switchTab(address)
    const page = createPage(address, this.top!.position)
    browserHistory.replace(page.position, address)
    return change(() => stack.splice(-1, 1, page))
  },

  /** Closes every page above the tabs and shows one of them. */
  switchTab(address: string): Promise<Page> {
    browserHistory.move(-(this.top?.position ?? 0))
    browserHistory.replace(0, address)
    return change(() => stack.splice(0, stack.length, tabPage(address)))
  },

  /** Closes every page, the tabs too, and opens one. */
  restart(address: string): Promise<Page> {
    address = known(address)
    tabs.length = 0
    if (isTab(address))
      return this.switchTab(address)
    browserHistory.move(-(this.top?.position ?? 0))
    browserHistory.replace(0, address)
    return change(() => stack.splice(0, stack.length, createPage(address, 0)))
  },

  /** Closes pages, down to the lowest at most; the lowest gives way to the home of its edition. */
  back(delta = 1) {
    const { position, international } = this.top!
    const goHome = () => void (international ? this.restart(SHELL) : this.switchTab(HOME))
    if (position === 0)
      return goHome()
    const target = Math.max(0, position - delta)
    const moved = browserHistory.move(target - position)
    if (returnTo(target))
      return
    // After a reload only the browser knows the pages below, if it hasn't forgotten them.
    moved.then(() => {
      if (browserHistory.position < position)
        show(browserHistory.position, browserHistory.address)
      else
        goHome()
    })
  },
}

/** Shows the page of a history entry, which may have been closed, or lost by a reload. */
function show(position: number, address: string) {
  if (returnTo(position))
    return
  address = known(address)
  change(() => {
    if (position < pageStack.top!.position)
      stack.length = 0
    stack.push(isTab(address) ? tabPage(address) : createPage(address, position))
  })
}

/** Closes the sheet that is open, if a tap beside it would; false when there is none. */
function closeSheet() {
  const overlays = document.querySelectorAll<HTMLElement>('.van-overlay[role=button]:not(.van-fade-leave-active)')
  const overlay = [...overlays].filter(each => each.getClientRects().length).at(-1)
  overlay?.click()
  return !!overlay
}

/** Follows the browser's back and forward buttons and addresses that were typed. */
function follow(position: number | undefined, address: string) {
  const { top } = pageStack
  if (position === undefined) {
    browserHistory.move(-1)
    pageStack.open(address)
  }
  else if (position < top!.position && closeSheet()) {
    browserHistory.move(top!.position - position)
  }
  else {
    show(position, address)
  }
}

/** Opens what the address asks for; without one, the entry screen. */
export function startPages() {
  browserHistory.onMove(follow)
  const address = known(browserHistory.address || ENTRY)
  const { position } = browserHistory
  // Who follows a link has no start image to look at.
  if (browserHistory.address)
    closeSplash()
  browserHistory.replace(position, address)
  change(() => stack.push(isTab(address) ? tabPage(address) : createPage(address, position)))
}
