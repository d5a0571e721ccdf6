/** The second tap of a double tap must not hit what the first has brought there, nor the third of three. */
const DOUBLE = 400
const NEAR = 20

/** The last one that was put down. Its time counts: a busy app hears of taps late, and an iPhone gives them the time of then. */
let finger: PointerEvent | undefined
let last: { finger: PointerEvent, tap: MouseEvent, thing: Element | null } | undefined

/** A button stays the same when another icon stands in it, and a wheel when it turns. */
function thingAt({ clientX, clientY }: MouseEvent) {
  const element = document.elementFromPoint(clientX, clientY)
  return element?.closest('.van-picker') ?? element?.closest('a, button, label, input, textarea, [tabindex]') ?? element
}

/** Arrows back and crosses are tapped one after another, each meant. The same word does something else on the next screen. */
function isSameIcon(one: Element | null, other: Element | null) {
  const [face, otherFace] = [one, other].map(thing => thing?.textContent?.trim() ? [] : [thing?.ariaLabel, thing?.innerHTML])
  return face.some((look, i) => !!look && look === otherFace[i])
}

function isUnmeant(tap: MouseEvent) {
  // A mouse counts its clicks by itself.
  if (!finger || !last || (finger.pointerType === 'mouse' && tap.detail < 2))
    return false
  return finger.timeStamp - last.finger.timeStamp < DOUBLE
    && Math.hypot(tap.clientX - last.tap.clientX, tap.clientY - last.tap.clientY) < NEAR
    && thingAt(last.tap) !== last.thing && !isSameIcon(thingAt(tap), last.thing)
}

addEventListener('pointerdown', event => finger = event, true)

// It would bring up the keyboard.
addEventListener('mousedown', tap => isUnmeant(tap) && tap.preventDefault(), true)

// Whoever notes taps does so at the document: an unmeant one doesn't get there.
addEventListener('click', (tap) => {
  // Keys and screen readers click without a finger, and a label passes its own click on.
  if (!finger || !tap.detail || tap.timeStamp === last?.tap.timeStamp)
    return
  if (isUnmeant(tap)) {
    tap.preventDefault()
    tap.stopPropagation()
    last!.finger = finger
  }
  else {
    last = { finger, tap, thing: thingAt(tap) }
  }
}, true)
