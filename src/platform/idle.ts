/** Runs something once the phone has drawn what it was busy with. Not every browser says when that is. */
export function whenIdle(run: () => void) {
  if (window.requestIdleCallback)
    window.requestIdleCallback(run, { timeout: 1000 })
  else
    setTimeout(run, 200)
}
