interface Fingers {
  x: number
  y: number
  apart: number
}

function fingers([one, other]: TouchList): Fingers {
  return {
    x: (one.clientX + other.clientX) / 2,
    y: (one.clientY + other.clientY) / 2,
    apart: Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY),
  }
}

/** The listeners with which two fingers move and stretch what lies under them: `move` is told where they were and are. */
export function pinch(move: (from: Fingers, to: Fingers) => void) {
  let last: Fingers | undefined
  const begin = ({ touches }: TouchEvent) => last = touches.length === 2 ? fingers(touches) : undefined

  return {
    touchstart: begin,
    touchend: begin,
    touchmove(event: TouchEvent) {
      if (!last)
        return
      event.preventDefault()
      const now = fingers(event.touches)
      move(last, now)
      last = now
    },
  }
}
