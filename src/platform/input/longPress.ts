import type { Directive } from 'vue'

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

/** Lies under the finger, also over a frame that has come up there and tells nobody of its taps. */
function layGuard({ clientX, clientY }: PointerEvent) {
  const guard = document.createElement('div')
  guard.className = 'tap-guard'
  Object.assign(guard.style, { left: `${clientX}px`, top: `${clientY}px` })
  document.body.append(guard)
  return guard
}

/** The tap that ends a hold counts for nothing, neither on what was held nor on what has come up under the finger. */
function swallowTap(guard?: HTMLElement) {
  const hold = new AbortController()
  const on = (type: string, listener: (event: Event) => void) => addEventListener(type, listener, { capture: true, signal: hold.signal })

  function end() {
    hold.abort()
    guard?.remove()
  }
  on('click', (event) => {
    event.stopPropagation()
    end()
  })
  // If a tap comes of it, it does at once.
  for (const lifted of ['pointerup', 'pointercancel'])
    on(lifted, () => setTimeout(end, 100))
  on('pointerdown', end)
}

/** Runs the function, if there is one, when the element is held. */
export const vLongPress: Directive<HTMLElement, Action> = {
  mounted(el, { value }) {
    keep(el, value)
    let timer: ReturnType<typeof setTimeout>
    let start = { x: 0, y: 0 }
    const stop = () => clearTimeout(timer)

    el.addEventListener('pointerdown', (finger) => {
      start = finger
      stop()
      timer = setTimeout(() => {
        const action = actions.get(el)
        // Where a hold does nothing the phone selects the text.
        swallowTap(action ? layGuard(finger) : undefined)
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
