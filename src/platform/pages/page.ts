import type { Component } from 'vue'
import type { PageEntry } from '@/pages'
import { shallowReactive } from 'vue'
import { pages } from '@/pages'
import { isInternational } from '../edition'
import { whenIdle } from '../idle'
import { bring } from '../lost'
import { parseAddress } from './address'
import { Intent } from './intent'

/** Page files begin with a small letter; components beside them with a capital. */
const files = import.meta.glob<{ default: Component }>('/src/{pages,package*,en_*}/**/[a-z]*.vue')

/** What has been loaded is shown at once. */
const screens = new Map<string, Component>()

async function load(file: string) {
  if (!files[file])
    throw new Error(`${file} isn't there, or doesn't begin with a small letter`)
  const { default: screen } = await files[file]()
  screens.set(file, screen)
  return screen
}

function fileOf({ entry, path }: Pick<Page, 'entry' | 'path'>) {
  return `/src${entry.screen ?? path}.vue`
}

interface PageEvents {
  show: () => void
  hide: () => void
  /** how far from the top and from the end */
  scroll: (top: number, rest: number) => void
  shareButton: () => void
  pullDown: () => unknown
}

/** What was sent and has no answer yet. */
export interface Pending {
  send_id: string
  /** a hash of its fields, to compare */
  fingerprint: number
  /** the answer to an earlier one, which has added a record */
  arrived?: { id?: number, data: any }
  /** its sender has read what became of it */
  isTold?: boolean
  /** whether the page or sheet that sent it has been left since, as long as the window isn't reloaded */
  isLeft?: () => boolean
}

/** What the steps of a form hold together, also over a reload. Any other page has one to itself. */
export interface SharedForm {
  /** by where it was sent */
  pending: Record<string, Pending>
  /** the records that its steps have handed over */
  handedOver: string[]
  /** by the path of each step, what it had been given, and what was changed there when it was left */
  drafts: Record<string, { given: Record<string, unknown>, changed: object }>
}

/** An open page. */
export interface Page {
  readonly id: number
  readonly path: string
  readonly query: Record<string, string>
  readonly entry: PageEntry
  /** belongs to the international edition */
  readonly international: boolean
  /** its place in the browser's history */
  position: number
  title: string
  bar?: string
  /** its title is dark */
  paleBar?: boolean
  component?: Component
  /** its file could not be loaded */
  failed: boolean
  /** it is sliding over the page below, which is still seen */
  moving: boolean
  /** how many taps wait for an answer before they go on */
  asking: number
  /** it is being drawn anew, having been gone back to after a reload */
  remade: boolean
  /** who has left it last */
  user?: unknown
  /** gives what neither a reload nor going back by mistake may lose */
  hold?: () => unknown
  /** the server has accepted what its form holds: until it's shown again, there is nothing to find */
  accepted: boolean
  /** takes the step that follows what its form has sent, once it's shown again */
  leadOn?: () => unknown
  /** does what its form's button does */
  submit?: { (): unknown, readonly busy: boolean }
  /** what it held before the window was reloaded, or the page closed by going back */
  kept?: unknown
  /** what it held when it led on to the next step of its form, which lies above it */
  passedOn?: string
  readonly intent: Intent
  form: SharedForm
  /** resolves once the screen has been drawn */
  readonly ready: Promise<void>
  drawn: () => void
  readonly events: { [K in keyof PageEvents]: Set<PageEvents[K]> }
}

let lastId = 0

export function createPage(position: number, address: string): Page {
  const { path, query } = parseAddress(address)
  const entry = pages[path]
  let drawn!: () => void
  const page: Page = shallowReactive({
    id: ++lastId,
    path,
    query,
    entry,
    international: isInternational(path),
    position,
    title: entry.title ?? '',
    bar: entry.bar,
    component: screens.get(fileOf({ entry, path })),
    failed: false,
    moving: false,
    asking: 0,
    remade: false,
    user: undefined,
    hold: undefined,
    accepted: false,
    leadOn: undefined,
    submit: undefined,
    kept: undefined,
    passedOn: undefined,
    intent: new Intent(),
    form: { pending: {}, handedOver: [], drafts: {} },
    ready: new Promise<void>(resolve => drawn = resolve),
    drawn,
    events: { show: new Set(), hide: new Set(), scroll: new Set(), shareButton: shallowReactive(new Set()), pullDown: shallowReactive(new Set()) },
  })
  if (!page.component)
    loadScreen(page)
  return page
}

/** Fetches the file of a screen that may be opened soon. */
export function prefetchScreen(address: string) {
  const { path } = parseAddress(address)
  if (pages[path])
    load(fileOf({ path, entry: pages[path] })).catch(() => {})
}

/** After a failure it can be called again. */
export async function loadScreen(page: Page) {
  page.failed = false
  try {
    page.component = await bring(() => load(fileOf(page)), page.path)
  }
  catch (e) {
    console.error(e)
    page.failed = true
  }
}

export function setFailed(page: Page) {
  page.failed = true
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
      load(file).then(() => whenIdle(next), () => {})
  }
  whenIdle(next)
}
