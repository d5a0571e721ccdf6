const DOUBLE = 400

type Tap = Pick<MouseEvent, 'timeStamp' | 'clientX' | 'clientY'>

/** The last tap, until something has changed under it */
let last: Tap | undefined

const timeLeft = (tap: Tap) => tap.timeStamp + DOUBLE - new Event('').timeStamp

/** A button stays the same when another icon stands in it, and a wheel when it turns. */
function thingAt({ clientX, clientY }: Tap) {
  const element = document.elementFromPoint(clientX, clientY)
  return element?.closest('.van-picker') ?? element?.closest('a, button, label, input, textarea, [tabindex]') ?? element
}

addEventListener('click', (tap) => {
  // A keyboard's click has no place.
  if (!tap.detail)
    return
  last = tap
  const thing = thingAt(tap)
  requestAnimationFrame(function look() {
    if (last !== tap || timeLeft(tap) <= 0)
      return
    if (thingAt(tap) === thing)
      requestAnimationFrame(look)
    else
      guardTap()
  })
}, true)

/** What has just been taken for a tap was none. */
export const forgetTap = () => last = undefined

/**
 * The second tap of a double tap must not hit what the first has brought there.
 * To call when a page or sheet comes or goes: what was tapped may still be seen for a moment.
 */
export function guardTap() {
  const left = last ? timeLeft(last) : 0
  if (left <= 0)
    return
  const guard = document.createElement('div')
  guard.className = 'tap-guard'
  Object.assign(guard.style, { left: `${last!.clientX}px`, top: `${last!.clientY}px` })
  document.body.append(guard)
  setTimeout(() => guard.remove(), left)
  last = undefined
}
