/**
 * The browser's history mirrors the page stack: each open page has its entry, whose position counts from the first.
 * Going back takes the browser a moment, so the steps wait for each other.
 */
let steps: Promise<unknown> = Promise.resolve()
let arrived: (() => void) | undefined

function step(run: () => void | Promise<void>) {
  steps = steps.then(run)
}

export const browserHistory = {
  get position(): number {
    return history.state?.position ?? 0
  },
  get address() {
    return location.hash.slice(1)
  },
  push(position: number, address: string) {
    step(() => history.pushState({ position }, '', `#${address}`))
  },
  replace(position: number, address: string) {
    step(() => history.replaceState({ position }, '', `#${address}`))
  },
  /** Drops the entries of pages that the app has closed itself. */
  drop(count: number) {
    if (count > 0) {
      step(() => new Promise<void>((resolve) => {
        arrived = resolve
        history.go(-count)
      }))
    }
  },
  /** Goes back as the user would; `onMove` reports where to. */
  back(count: number) {
    step(() => history.go(-count))
  },
  /** The user went back or forward, or typed an address, which has no position yet. */
  onMove(listener: (position: number | undefined, address: string) => void) {
    window.addEventListener('popstate', () => {
      const own = arrived
      arrived = undefined
      if (own)
        own()
      else
        listener(history.state?.position, this.address)
    })
  },
}
