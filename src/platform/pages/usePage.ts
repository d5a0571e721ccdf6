import type { EffectScope, InjectionKey } from 'vue'
import type { Params } from './address'
import type { Page } from './page'
import { getCurrentScope, inject, onScopeDispose, watch } from 'vue'
import { counterpart, twin } from '../edition'
import { sleep } from '../sleep'
import { resolveAddress, withQuery } from './address'
import { TakenBack } from './intent'
import { prefetchScreen } from './page'
import { pageStack } from './pageStack'

export const pageKey: InjectionKey<Page> = Symbol('page')

/** For what stands over the pages: the text of the edition that the user is in. */
export function say(zh: string, en: string) {
  return pageStack.international ? en : zh
}

/** For later: gives a function that tells whether the page on top now has been left, or what is asked there now taken back. */
export function watchTop() {
  const { top } = pageStack
  const isTakenBack = top!.intent.watch()
  return () => pageStack.top !== top || isTakenBack()
}

export type PageHandle = ReturnType<typeof handleOf>

/** What a page can do with itself and where it can lead. */
function handleOf(page: Page, scope?: EffectScope) {
  const steps = stepsOf(page, scope)
  // Copied into another object, its getters would be read once and for all.
  return Object.assign(steps, waysOf(page, steps), windowOf(page))
}

/**
 * Whether the user still wants what was asked for on a page.
 * A step is dropped when its page has been left since it was asked for, or the sheet or tab there that asked has gone,
 * so that no late answer or delay covers or closes another screen, nor comes as a surprise on this one. Only what follows a form
 * that has been sent waits until its sender is back there.
 */
function stepsOf(page: Page, scope?: EffectScope) {
  const { intent } = page
  /** Whoever has gone back from a step of a form and on again is on another page, but at the same place. */
  const isSameStep = ({ form, path }: Page) => !!page.submit && form === page.form && path === page.path
  const isOpen = () => pageStack.top === page ? scope?.active !== false : isSameStep(pageStack.top!)
  const onTop = () => isOpen() && !intent.isTakenBack

  /** Takes a step that is still wanted. */
  function take<T>(step: () => T): T | undefined {
    if (onTop())
      return step()
    if (page.accepted && !intent.isTakenBack)
      page.leadOn = step
  }

  return {
    take,
    /** The page is on top, and steps that are asked for now will be taken. */
    get onTop() {
      return onTop()
    },
    /** What runs now was asked for before the page was last left, or by a sheet that has been closed. */
    get isTakenBack() {
      return intent.isTakenBack
    },
    /** Throws when the user has taken this back: call it before sending more. */
    stopIfLeft() {
      if (!onTop())
        throw new TakenBack()
    },
    /** Waits for what a tap has to ask before it goes on, and shows it when that takes long. */
    withSpinner<T>(answer: Promise<T>): Promise<T> {
      page.asking++
      return answer.finally(() => page.asking--)
    },
    /** Waits for something. If it is taken back meanwhile, what follows takes no steps. */
    awaited: <T>(answer: Promise<T>) => intent.awaited(answer),
    /** Takes a step after a while, unless the user has taken it back by then. */
    async after<T>(ms: number, step: () => T): Promise<Awaited<T> | undefined> {
      if (!intent.isTakenBack)
        await intent.awaited(sleep(ms))
      return await take(step)
    },
  }
}

interface Where {
  /** what has to be asked first, while the screen's file comes; a refusal ends it there */
  after?: Promise<unknown>
}

/** The ways from a page to others. Paths are those of the Chinese edition; the own one's twin is opened. */
function waysOf(page: Page, steps: ReturnType<typeof stepsOf>) {
  const { path, query, international } = page

  function addressOf(path: string, params?: Params) {
    const target = resolveAddress(path, page.path)
    return withQuery(international && !target.startsWith('/pages/') ? twin(target) : target, params)
  }

  async function move(way: 'open' | 'replace' | 'restart', address: string, { after }: Where = {}): Promise<PageHandle | undefined> {
    if (after) {
      prefetchScreen(address)
      await steps.withSpinner(after)
    }
    const opened = await steps.take(() => pageStack[way](address))
    return opened && handleOf(opened)
  }

  return {
    /** Opens a screen of the own edition; a tab is switched to. Gives the page once it has been drawn. */
    togo: (path: string, params?: Params, where?: Where) => move('open', addressOf(path, params), where),
    replace: (path: string, params?: Params, where?: Where) => move('replace', addressOf(path, params), where),
    restart: (path: string, params?: Params, where?: Where) => move('restart', addressOf(path, params), where),
    /** Opens the next step of a form, to which this one's button leads. Whoever corrects this one later and goes forward has it tapped for them. */
    async nextStep(path: string, params?: Params) {
      const opened = await steps.take(() => pageStack.open(addressOf(path, params), JSON.stringify(page.hold?.())))
      return opened && handleOf(opened)
    },
    /** Opens an address that comes whole, as it is. */
    jump: (address: string) => move('open', resolveAddress(address, page.path)),
    back(delta = 1) {
      steps.take(() => pageStack.back(delta))
    },
    /**
     * Ends a form that the server has accepted: `path` takes the place of its steps. With a `home`, whoever has one of them on top is
     * led there, and to `path` above it, after the `delay` or by going back. Who has left the form stays.
     */
    async endForm(path: string, delay = 0, home?: string) {
      const address = addressOf(path)
      const { top } = pageStack
      if (top!.form === page.form) {
        const below = pageStack.closeBelow(address, home ? 1 : undefined)
        await Promise.race([sleep(delay), new Promise(resolve => watch(() => pageStack.top, resolve, { once: true }))])
        const hasGoneBack = withQuery(pageStack.top!.path, pageStack.top!.query) === below
        if (home && (pageStack.top === top || hasGoneBack))
          return handleOf(await pageStack.goHome(home)).jump(address)
      }
      pageStack.endForm(page.form, address)
    },
    /** The address of a screen of the own edition, for shares and codes. */
    link: addressOf,
    /** Its record belongs to this edition. Where that isn't the page's own, the screen's counterpart takes its place, also when it is covered. */
    giveWay(edition: unknown): boolean {
      const isOthers = edition === (international ? 'zh' : 'en')
      const right = isOthers ? counterpart(path) : path
      if (right !== path)
        pageStack.exchange(page, withQuery(right, query))
      return right !== path
    },
  }
}

/** What a page is, with its title bar and what is found of it again. */
function windowOf(page: Page) {
  const { path, query, international, entry } = page
  return {
    path,
    query,
    international,
    /** The path of the file that serves it: the same for pages that are one screen. */
    screen: entry.screen ?? path,
    /** has no title bar above it */
    ownBar: !!entry.ownBar,
    setTitle(title: string) {
      page.title = title
    },
    /** The title is white on it, unless it is `pale`. */
    setBar(colour: string, { pale = false } = {}) {
      Object.assign(page, { bar: colour, paleBar: pale })
    },
    /** What `hold` gives is found again when the window has been reloaded, or the page closed by going back and come to by going forward: then it's given back, once. `submit` sends it. */
    keep<T>(hold: () => T, submit?: Page['submit']) {
      const { kept } = page
      Object.assign(page, { hold, submit, kept: undefined })
      return kept as T | undefined
    },
  }
}

/** The page that a component stands on, with its events and steps, which end with the component. */
export function usePage() {
  const page = inject(pageKey)!
  const on = <K extends keyof Page['events']>(name: K) => (run: Page['events'][K] extends Set<infer F> ? F : never) => {
    const listeners = page.events[name] as Set<typeof run>
    listeners.add(run)
    onScopeDispose(() => listeners.delete(run))
  }
  return Object.assign(handleOf(page, getCurrentScope()), {
    /** Resolves once the screen has been drawn. */
    ready: page.ready,
    /** The screen is on top again; the first time included. */
    onShow: on('show'),
    onHide: on('hide'),
    onScroll: on('scroll'),
    onShareButton: on('shareButton'),
    /** Opens the share sheet that stands on the page. */
    share: () => page.events.shareButton.forEach(run => run()),
    /** The indicator stays until the promise has ended. */
    onPullDown: on('pullDown'),
  })
}
