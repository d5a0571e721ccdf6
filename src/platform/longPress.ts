import type { Directive } from 'vue'

const HOLD = 400
const JITTER = 8

type Action = (() => void) | false | undefined
const actions = new WeakMap<HTMLElement, Action>()

function keep(el: HTMLElement, action: Action) {
  actions.set(el, action)
  // Or the phone selects the text instead.
  el.style.userSelect = el.style.webkitUserSelect = action ? 'none' : ''
}

/** Runs the function, if there is one, when the element is held. The tap that ends the hold counts for nothing. */
export const vLongPress: Directive<HTMLElement, Action> = {
  mounted(el, { value }) {
    keep(el, value)
    let timer: ReturnType<typeof setTimeout>
    let start = { x: 0, y: 0 }
    const swallow = (event: Event) => event.stopPropagation()
    const stop = () => clearTimeout(timer)

    el.addEventListener('pointerdown', ({ x, y }) => {
      el.removeEventListener('click', swallow, true)
      start = { x, y }
      stop()
      timer = setTimeout(() => {
        el.addEventListener('click', swallow, { capture: true, once: true })
        const action = actions.get(el)
        if (action)
          action()
      }, HOLD)
    })
    el.addEventListener('pointermove', ({ x, y }) => Math.hypot(x - start.x, y - start.y) > JITTER && stop())
    for (const end of ['pointerup', 'pointerleave', 'pointercancel'])
      el.addEventListener(end, stop)
    el.addEventListener('contextmenu', event => actions.get(el) && event.preventDefault())
  },
  updated: (el, { value }) => keep(el, value),
}
