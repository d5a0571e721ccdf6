import '@vant/touch-emulator'

/** Lets a mouse drag as a finger does: no picture comes away from what it lies on, and no click ends the drag. */
let from = { x: 0, y: 0 }

addEventListener('mousedown', ({ clientX: x, clientY: y }) => from = { x, y }, true)
addEventListener('dragstart', event => event.preventDefault())
addEventListener('click', (event) => {
  // A keyboard's click has no place.
  if (event.detail && Math.hypot(event.clientX - from.x, event.clientY - from.y) > 10)
    event.stopPropagation()
}, true)
