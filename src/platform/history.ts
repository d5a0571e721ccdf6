/**
 * The browser's history mirrors the page stack: each open page has its entry, whose position counts from the first.
 * Moving along it takes the browser a moment, so the steps wait for each other.
 */
let steps: Promise<unknown> = Promise.resolve()
let arrived: (() => void) | undefined
let floored = false
/** how many entries there were after the last step between ours */
let length = history.length

function step(run: () => void | Promise<void>) {
  steps = steps.then(run, run)
  return steps
}

/**
 * A web page shown inside the app leaves steps of its own between ours, which are passed over.
 * A browser keeps some fifty entries: beyond them the first one left is taken.
 */
function travel(delta: number) {
  const { navigation } = window
  const entry = navigation?.entries()[Math.max(0, navigation.currentEntry!.index + delta)]
  if (entry)
    navigation.traverseTo(entry.key)
  else
    history.go(delta - (history.length - length))
}

function arrival(delta: number) {
  return new Promise<void>((resolve) => {
    // Without the entry nothing is ever reported.
    const patience = setTimeout(() => arrived?.(), 2000)
    arrived = () => {
      clearTimeout(patience)
      arrived = undefined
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
    step(() => {
      history.pushState({ position }, '', `#${address}`)
      length = history.length
    })
  },
  replace(position: number, address: string) {
    step(() => history.replaceState({ position }, '', `#${address}`))
  },
  /** Lays an entry below the first page, so that going back from there can still be answered. Its position is -1. */
  layFloor() {
    step(() => {
      if (floored || this.position > 0)
        return
      floored = true
      history.replaceState({ position: -1 }, '')
      history.pushState({ position: 0 }, '')
    })
  },
  /** Goes on from the floor to what was open before the app. If there was nothing, the floor carries the first page. */
  leave() {
    step(() => {
      floored = false
      history.replaceState({ position: 0 }, '')
      history.back()
    })
  },
  /** Follows a move of the app's own; `onMove` doesn't hear of it. */
  async move(delta: number) {
    if (delta)
      await step(() => arrival(delta))
  },
  /** The user went back or forward, or typed an address, which has no position yet. */
  onMove(listener: (position: number | undefined, address: string) => void) {
    window.addEventListener('popstate', () => {
      length = history.length
      if (arrived)
        arrived()
      else
        listener(history.state?.position, this.address)
    })
  },
}
