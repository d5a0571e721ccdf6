const DOUBLE = 400

type Place = Pick<MouseEvent, 'clientX' | 'clientY'>

/** The last tap, until something has changed under it, and what was tapped */
let last: { tap: MouseEvent, thing: Element | null } | undefined

const timeLeft = (tap: MouseEvent) => tap.timeStamp + DOUBLE - new Event('').timeStamp

/** A button stays the same when another icon stands in it, and a wheel when it turns. */
function thingAt({ clientX, clientY }: Place) {
  const element = document.elementFromPoint(clientX, clientY)
  return element?.closest('.van-picker') ?? element?.closest('a, button, label, input, textarea, [tabindex]') ?? element
}

/** Arrows back and crosses are tapped one after another, each meant. The same word does something else on the next screen. */
function isSameIcon(one: Element | null, other: Element | null) {
  const [face, otherFace] = [one, other].map(thing => thing?.textContent?.trim() ? [] : [thing?.ariaLabel, thing?.innerHTML])
  return face.some((look, i) => !!look && look === otherFace[i])
}

const isGuard = (target: EventTarget | null) => (target as Element).matches?.('.tap-guard')

addEventListener('click', (tap) => {
  // A keyboard's click has no place, and one that a guard has taken counts for nothing.
  if (!tap.detail || isGuard(tap.target))
    return
  const thing = thingAt(tap)
  const mine = last = { tap, thing }
  requestAnimationFrame(function look() {
    if (last !== mine || timeLeft(tap) <= 0)
      return
    if (thingAt(tap) === thing)
      requestAnimationFrame(look)
    else
      guardTap()
  })
}, true)

/** What has just been taken for a tap was none. */
export const forgetTap = () => last = undefined

/** Lays something over this place that takes the next tap there, also from a frame, which tells nobody of its own. */
export function layGuard({ clientX, clientY }: Place) {
  const guard = document.createElement('div')
  guard.className = 'tap-guard'
  Object.assign(guard.style, { left: `${clientX}px`, top: `${clientY}px` })
  // Whoever scrolls from there means what lies below. The browser waits for this listener before it looks what that is.
  guard.addEventListener('touchmove', () => guard.remove(), { passive: false })
  document.body.append(guard)
  return guard
}

/**
 * The second tap of a double tap must not hit what the first has brought there, nor the third of three.
 * To call when a page or sheet comes or goes: what was tapped may still be seen for a moment.
 */
export function guardTap() {
  if (!last || timeLeft(last.tap) <= 0)
    return
  const { tap, thing } = last
  const guard = layGuard(tap)
  const end = () => guard.remove()
  let timer = setTimeout(end, timeLeft(tap))
  guard.onclick = (next) => {
    guard.hidden = true
    const isMeant = isSameIcon(thing, thingAt(next))
    guard.hidden = false
    if (isMeant)
      return
    clearTimeout(timer)
    timer = setTimeout(end, DOUBLE)
  }
  last = undefined
}
