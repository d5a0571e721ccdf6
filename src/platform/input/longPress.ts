import type { Directive } from 'vue'
import { forgetTap } from './doubleTap'

const HOLD = 400
const JITTER = 8

type Action = (() => void) | false | undefined
const actions = new WeakMap<HTMLElement, Action>()

function keep(el: HTMLElement, action: Action) {
  actions.set(el, action)
  // Or the phone selects the text or offers what can be done with a picture.
  el.style.userSelect = el.style.webkitUserSelect = action ? 'none' : ''
  el.style.setProperty('-webkit-touch-callout', action ? 'none' : null)
}

/** The tap that ends a hold counts for nothing, also on a sheet that has come up under the finger. */
function swallowTap() {
  const swallow = (event: Event) => {
    event.stopPropagation()
    forgetTap()
  }
  addEventListener('click', swallow, { capture: true, once: true })
  addEventListener('pointerdown', () => removeEventListener('click', swallow, true), { capture: true, once: true })
}

/** Runs the function, if there is one, when the element is held. */
export const vLongPress: Directive<HTMLElement, Action> = {
  mounted(el, { value }) {
    keep(el, value)
    let timer: ReturnType<typeof setTimeout>
    let start = { x: 0, y: 0 }
    const stop = () => clearTimeout(timer)

    el.addEventListener('pointerdown', ({ x, y }) => {
      start = { x, y }
      stop()
      timer = setTimeout(() => {
        swallowTap()
        const action = actions.get(el)
        if (action)
          action()
      }, HOLD)
    })
    el.addEventListener('pointermove', ({ x, y }) => Math.hypot(x - start.x, y - start.y) > JITTER && stop())
    for (const end of ['pointerup', 'pointerleave', 'pointercancel'])
      el.addEventListener(end, stop)
    // A touch goes to the nearest element that answers taps, which could be a button beside this one.
    el.addEventListener('click', () => {})
    el.addEventListener('contextmenu', event => actions.get(el) && event.preventDefault())
  },
  updated: (el, { value }) => keep(el, value),
}
