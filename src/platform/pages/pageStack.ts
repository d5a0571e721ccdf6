import type { Page, SharedForm } from './page'
import { shallowReactive } from 'vue'
import { pages } from '@/pages'
import { isInternational } from '../edition'
import { onForeground } from '../foreground'
import { closeSheet } from '../sheets/overlays'
import { closeSplash } from '../splash'
import { parseAddress, withQuery } from './address'
import { browserHistory } from './history'
import { keptPages, saveKept } from './kept'
import { createPage, preload } from './page'

const ENTRY = '/pages/guide/guide'
const HOME = '/pages/index/index'
/** The home of the international edition, which has no tab pages. */
const SHELL = '/en_pages/en_app'

/** The open pages, the one on top last; the lowest may be a tab page. */
export const stack = shallowReactive<Page[]>([])
/** Tab pages are made once and stay. */
export const tabs = shallowReactive<Page[]>([])
/** Pages whose closing is still being drawn. */
export const leaving = shallowReactive<Page[]>([])

/** the signed-in user's id */
let user: unknown

function isTab(address: string) {
  return pages[parseAddress(address).path].tab !== undefined
}

/** A path outside the page table leads home. */
function known(address: string) {
  if (Object.hasOwn(pages, parseAddress(address).path))
    return address
  if (import.meta.env.DEV)
    console.warn(`${address} is not in the page table`)
  return HOME
}

function tabPage(address: string) {
  const { path } = parseAddress(address)
  let tab = tabs.find(page => page.path === path)
  if (!tab) {
    tab = createPage(0, address)
    tabs.push(tab)
  }
  return tab
}

/** It belongs to another user. */
function isForeign(owner: unknown) {
  return user !== undefined && owner !== undefined && owner !== user
}

const addressOf = ({ path, query }: Page) => withQuery(path, query)

/** None when it has been lost by a reload or a jump. */
export const openAt = (position: number) => stack.find(page => page.position === position)

/** The addresses of the open pages, the top one last. Those lost by a reload or a jump come from the kept ones. */
function addresses() {
  return Array.from({ length: (stack.at(-1)?.position ?? -1) + 1 }, (_, position) => {
    const page = openAt(position)
    return page ? addressOf(page) : keptPages[position]?.address ?? HOME
  })
}

/** Where the form begins that has a step at this position. */
function startOf(form: SharedForm, position: number): number {
  const below = openAt(position - 1) ?? keptPages[position - 1]
  return below?.form === form ? startOf(form, position - 1) : position
}

/** The page of a history entry, with what it held. */
function pageAt(position: number, address: string) {
  if (isTab(address))
    return tabPage(address)
  const page = createPage(position, address)
  const held = keptPages[position]
  // Another address may have been typed since.
  if (held?.address === addressOf(page) && !isForeign(held.user))
    Object.assign(page, { kept: held.kept, passedOn: held.passedOn, user: held.user, form: held.form })
  return page
}

/** Nothing that was typed so far on any page is found again. */
export function forgetHeld() {
  for (const page of stack) {
    page.hold = undefined
    page.form.drafts = {}
  }
  keptPages.length = 0
}

const heldBy = ({ hold, kept, accepted }: Page) => accepted ? undefined : hold ? hold() : kept

/** A reload, or going forward once it has been closed, finds what it holds now. */
function keep(page: Page) {
  keptPages[page.position] = { address: addressOf(page), user: user ?? page.user, kept: heldBy(page), passedOn: page.passedOn, form: page.form }
}

function keepPages() {
  stack.forEach(keep)
  saveKept()
}

/** Nothing lies behind the entry screen or a tab page, nor behind the international home when it is the lowest page. */
export function isRoot({ entry, path, position }: Page) {
  return path === ENTRY || entry.tab !== undefined || (path === SHELL && position === 0)
}

/** On the lowest page too, back leads home or closes a sheet. The kit marks the body while one is open, on whichever page. */
function awaitBack() {
  if (!isRoot(stack.at(-1)!) || document.body.classList.contains('van-overflow-hidden'))
    browserHistory.layFloor()
}

/** The page has been covered or closed. */
function leave(page: Page) {
  // What a form is sending leads on if its sender is back by then.
  if (!page.submit?.busy)
    page.intent.takeBack()
  page.user = user ?? page.user
  // Whoever goes forward again finds what it held last, not what a reload found.
  if (keptPages[page.position])
    keep(page)
  page.events.hide.forEach(run => run())
}

/** The page is on top now. */
function arrive(page: Page) {
  page.intent.anew()
  page.events.show.forEach(run => run())
  const { leadOn } = page
  // A form that was about to lead on still does.
  Object.assign(page, { accepted: page.accepted && !!(leadOn ?? page.submit?.busy), leadOn: undefined })
  leadOn?.()
  awaitBack()
}

/** Changes the stack. Gives the page that is on top then, once it has been drawn. */
function change(step: () => void): Promise<Page> {
  const before = stack.at(-1)
  step()
  const page = stack.at(-1)!
  if (page !== before) {
    if (before)
      leave(before)
    arrive(page)
  }
  return page.ready.then(() => page)
}

/** Closes the pages above a position, as somebody goes back, who may have done so by mistake. */
function closeAbove(position: number) {
  const above = stack.filter(page => page.position > position)
  above.forEach(keep)
  stack.splice(stack.length - above.length)
}

/** Closes what lies above an open page; false when none is open at this position. */
function returnTo(position: number) {
  const place = stack.findIndex(page => page.position === position)
  if (place >= 0 && place < stack.length - 1) {
    // Another may have taken its place while it was covered.
    browserHistory.replace(position, addressOf(stack[place]))
    change(() => {
      leaving.push(stack.at(-1)!)
      closeAbove(position)
    })
  }
  return place >= 0
}

/** Puts pages in the place of all those from this position on. */
function put(start: number, pages: Page[]) {
  keptPages.length = start
  browserHistory.move(stack.at(-1)?.position ?? 0, start)
  pages.forEach((page, i) => {
    page.position = start + i
    browserHistory[i ? 'push' : 'replace'](page.position, addressOf(page))
  })
  return change(() => stack.splice(stack.findIndex(page => page.position >= start), stack.length, ...pages))
}

/** The page stack. Screens move through `usePage`; this is for moves that no page asks for. */
export const pageStack = {
  get top() {
    return stack.at(-1)
  },

  /** The user is in the international edition: on a screen of its own, or on a Chinese one above its home. */
  get international() {
    const open = addresses()
    const home = open.findLast(address => isTab(address) || parseAddress(address).path === SHELL)
    return [home, open.at(-1)].some(address => !!address && isInternational(address))
  },

  /** Opens a screen on top; a tab page is switched to. `passedOn`: what the one below holds, whose next step it is. */
  open(address: string, passedOn?: string): Promise<Page> {
    address = known(address)
    if (isTab(address))
      return this.switchTab(address)
    if (this.top)
      this.top.passedOn = passedOn
    const page = createPage((this.top?.position ?? -1) + 1, address)
    page.moving = stack.length > 0
    keptPages.length = page.position
    browserHistory.push(page.position, address)
    return change(() => stack.push(page))
  },

  /** Puts a screen in the place of the last pages. */
  replace(address: string, count = 1): Promise<Page> {
    address = known(address)
    if (isTab(address))
      return this.switchTab(address)
    const start = Math.max(0, this.top!.position - count + 1)
    return put(start, [createPage(start, address)])
  },

  /** Puts a screen in the place of a page, wherever that lies: by default the same, anew. */
  exchange(page: Page, address = addressOf(page)) {
    if (page === this.top)
      this.replace(address)
    else if (stack.includes(page))
      stack[stack.indexOf(page)] = createPage(page.position, address)
  },

  /**
   * Closes what lies between a position, by default the start of its form, and the page on top. A reload finds `address` in its place,
   * or the form anew if that lies below. Gives the address of the page that is the next one below by then.
   */
  closeBelow(address: string, from?: number) {
    const page = this.top!
    const start = Math.min(from ?? startOf(page.form, page.position), page.position)
    const open = addresses()
    put(start, [page])
    browserHistory.replace(start, open[start - 1] === address ? open[start] : address)
    return open[start - 1]
  },

  /** Puts a screen in the place of a form's steps, whatever lies above them, unless it is the one below. */
  endForm(form: SharedForm, address: string) {
    const step = stack.find(page => page.form === form)
    if (!step)
      return
    const start = startOf(form, step.position)
    const above = stack.filter(page => page.position >= start && page.form !== form)
    const pages = addresses()[start - 1] === address ? above : [createPage(start, address), ...above]
    pages.length ? put(start, pages) : this.back(this.top!.position - start + 1)
  },

  /** Whoever has left this form finds nothing of it by going forward. */
  forget(form: SharedForm) {
    if (stack.some(page => page.form === form))
      return
    keptPages.forEach((page, position) => {
      if (page?.form === form && position > this.top!.position)
        keptPages[position] = null
    })
  },

  /** Closes every page above the tabs and shows one of them. */
  switchTab(address: string): Promise<Page> {
    browserHistory.move(this.top?.position ?? 0, 0)
    browserHistory.replace(0, address)
    return change(() => stack.splice(0, stack.length, tabPage(address)))
  },

  /** Closes every page, the tabs too, and opens one. */
  restart(address: string): Promise<Page> {
    address = known(address)
    tabs.length = 0
    keptPages.length = 0
    return isTab(address) ? this.switchTab(address) : put(0, [createPage(0, address)])
  },

  /** Closes every page and shows a home tab, the home of the international edition, or what is opened from the home tab. */
  goHome(address: string): Promise<Page> {
    if (parseAddress(address).path === SHELL)
      return this.restart(address)
    if (!isTab(address))
      this.switchTab(HOME)
    return this.open(address)
  },

  /** Closes pages, down to the lowest at most; the lowest gives way to the home of its edition. */
  back(delta = 1) {
    const { position, international } = this.top!
    const goHome = () => void this.goHome(international ? SHELL : HOME)
    if (position === 0)
      return goHome()
    const target = Math.max(0, position - delta)
    const moved = browserHistory.move(position, target, addresses()[target])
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

/** Somebody has signed in or out. What another user has left open is made anew, so that nothing of theirs stays. */
export function changeUser(id: unknown) {
  user = id
  tabs.splice(0, tabs.length, ...tabs.filter(page => !isForeign(page.user)))
  stack.forEach((page, i) => {
    if (isForeign(page.user))
      stack[i] = pageAt(page.position, addressOf(page))
  })
}

/** Shows the page of a history entry, which may have been closed, or lost by a reload. */
function show(position: number, address: string) {
  if (returnTo(position))
    return
  const page = pageAt(position, known(address))
  page.remade = position < pageStack.top!.position
  change(() => {
    closeAbove(position)
    stack.push(page)
  }).then(() => page.remade = false)
}

/** Whoever goes forward takes along what they have corrected: the button of that step is tapped for them. */
function goForward(position: number, address: string) {
  const { top } = pageStack
  keep(top!)
  const corrected = keptPages.findIndex((page, i) => i >= top!.position && i < position && page?.kept && page.passedOn && page.passedOn !== JSON.stringify(page.kept))
  if (corrected < 0)
    return show(position, address)
  browserHistory.move(position, corrected)
  show(corrected, keptPages[corrected]!.address)
  const step = pageStack.top!
  step.ready.then(() => step.submit?.())
}

/** Follows the browser's back and forward buttons. An address that was typed has no position yet. */
function follow(position: number | undefined, address: string) {
  const top = pageStack.top!
  if (position === undefined) {
    browserHistory.move(1, 0)
    pageStack.open(address)
    return
  }
  const isBack = position < top.position
  const isFloor = position < 0
  if (isBack && closeSheet()) {
    browserHistory.move(position, top.position)
  }
  else if (browserHistory.passedOver(top.position, position) || (isFloor && !isRoot(top))) {
    browserHistory.move(position, top.position)
    pageStack.back()
  }
  else if (isFloor) {
    browserHistory.leave(addressOf(top))
  }
  else if (isBack) {
    show(position, address)
  }
  else {
    goForward(position, address)
  }
}

/** Opens what the address asks for; without one, the entry screen. */
export function startPages() {
  browserHistory.onMove(follow)
  onForeground(inFront => inFront || keepPages())
  new MutationObserver(awaitBack).observe(document.body, { attributeFilter: ['class'] })
  // A tap sets something new going, also one that has waited while an answer was being drawn.
  document.addEventListener('click', () => pageStack.top!.intent.anew(), true)
  const address = known(browserHistory.address || ENTRY)
  const position = Math.max(0, browserHistory.position)
  // Who follows a link has no start image to look at.
  if (browserHistory.address)
    closeSplash()
  browserHistory.replace(position, address)
  change(() => stack.push(pageAt(position, address))).then(() => preload(['pages']))
}
