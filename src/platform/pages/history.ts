import { sleep } from '../sleep'

/**
 * The browser's history mirrors the page stack: each open page has its entry, whose position counts from the first.
 * Moving along it takes the browser a moment, so the steps wait for each other.
 */

/** A browser keeps fifty entries and forgets the first ones: pages from this position on share the last. */
const SHARED = 40
const entryOf = (position: number) => Math.min(position, SHARED)

let steps: Promise<unknown> = Promise.resolve()
let finishMove: (() => void) | undefined
/** how long the browser's history was after our last step */
let length = history.length
let reloading: Promise<unknown> | undefined

function step(run: () => void | Promise<void>) {
  steps = steps.then(run, run)
  return steps
}

/** A web page shown inside the app leaves steps of its own between ours, which are passed over. */
function travel(delta: number) {
  const { navigation } = window
  const entry = navigation?.entries()[navigation.currentEntry!.index + delta]
  if (entry)
    navigation.traverseTo(entry.key)
  else
    history.go(delta - (history.length - length))
}

function arrival(delta: number) {
  return new Promise<void>((resolve) => {
    // Without the entry nothing is ever reported.
    const patience = setTimeout(() => finishMove?.(), 2000)
    finishMove = () => {
      clearTimeout(patience)
      finishMove = undefined
      resolve()
    }
    travel(delta)
  })
}

export const browserHistory = {
  get position(): number {
    return history.state?.position ?? 0
  },
  get address() {
    return location.hash.slice(1)
  },
  push(position: number, address: string) {
    if (position > SHARED)
      return this.replace(position, address)
    return step(() => {
      history.pushState({ position }, '', `#${address}`)
      length = history.length
    })
  },
  replace(position: number, address: string) {
    return step(() => history.replaceState({ ...history.state, position }, '', `#${address}`))
  },
  /** Lays an entry below the first page, so that going back from there can still be answered. Its position is -1. */
  layFloor() {
    step(() => {
      // It's there after a reload, too. Another would take away what can be gone forward to.
      if (this.position || history.state?.floored)
        return
      history.replaceState({ position: -1 }, '')
      history.pushState({ position: 0, floored: true }, '')
    })
  },
  /** Goes on from the floor to what was open before the app. If there was nothing, the floor carries the first page, whose address it takes. */
  leave(address: string) {
    step(() => {
      history.replaceState({ position: 0 }, '', `#${address}`)
      history.back()
    })
  },
  /** Follows a move of the app's own; `onMove` doesn't hear of it. A shared entry takes the `address` of the page reached. */
  async move(from: number, to: number, address?: string) {
    const delta = entryOf(to) - entryOf(from)
    if (delta)
      await step(() => arrival(delta))
    else if (address && to !== from)
      await this.replace(to, address)
  },
  /** Loads the window anew, at the entry that has been reached by then. Told so twice at once, a browser may crash. Going back stops it: a second later it can be told again. */
  reload() {
    reloading ??= step(() => location.reload()).then(() => sleep(1000)).then(() => reloading = undefined)
  },
  /** The user went back from one of several pages that share an entry. */
  passedOver: (from: number, to: number | undefined) => from > SHARED && to === SHARED - 1,
  /** The user went back or forward, or typed an address, which has no position yet. */
  onMove(listener: (position: number | undefined, address: string) => void) {
    window.addEventListener('popstate', (event) => {
      // The kit would close its sheets, also when it's the app that moves.
      event.stopImmediatePropagation()
      length = history.length
      if (finishMove)
        finishMove()
      else
        listener(history.state?.position, this.address)
    })
  },
}
