/*
 * Draws an open, empty box as a complete SVG picture and lists it under the path of its image.
 */
import type { Pictures } from './draw'
import { accent, canvas, gradient } from './draw'
import { softShadow } from './things'

/**
 * Unlike the scenes, this brings the soft filter along, since the string is the whole content of
 * its canvas. It is painted from back to front: glow, shadow, inside, the two outer walls that
 * meet at x 100, then the flaps over their edges. The glow fades to nothing exactly at the rim of
 * its ellipse, so no edge shows.
 */
const empty = `<defs>${softShadow}${gradient('left', '#ffd6ba', '#f6b288')}${gradient('right', '#f3ab7f', '#dd8456')}${gradient('in', '#a85f3c', '#c98258')}
    <radialGradient id="glow"><stop stop-color="#ffe6dc"/><stop offset="1" stop-color="#ffe6dc" stop-opacity="0"/></radialGradient></defs>
  <ellipse cx="100" cy="84" rx="98" ry="74" fill="url(#glow)"/>
  <ellipse cx="100" cy="136" rx="56" ry="7" fill="#b9502f" opacity=".25" filter="url(#soft)"/>
  <path d="M52 78 100 58l48 20-48 22z" fill="url(#in)"/>
  <path d="M52 78l48 22v40L56 120a6 6 0 0 1-4-6z" fill="url(#left)"/><path d="M148 78l-48 22v40l44-20a6 6 0 0 0 4-6z" fill="url(#right)"/>
  <path d="M52 78 32 92l46 22 22-14z" fill="#ffe6d2"/><path d="m148 78 20 14-46 22-22-14z" fill="#ffc9a3"/><path d="M52 78 38 62l46-18 16 14z" fill="#ffdcc0"/><path d="m148 78 14-16-46-18-16 14z" fill="#f8be95"/>
  <g fill="none" stroke="${accent}" stroke-opacity=".5" stroke-width="2.5" stroke-linecap="round"><path d="M100 40c-8-8 6-12 2-20" stroke-dasharray="1 6"/></g>
  <circle cx="104" cy="14" r="7" fill="${accent}"/><circle cx="104" cy="14" r="2.8" fill="#fff"/>
  <rect x="60" y="22" width="11" height="11" rx="3" fill="#ffb23e" transform="rotate(-14 65 27)"/><path d="m146 26 5-3 5 3v6l-5 3-5-3z" fill="#5b8ef5"/>`

/**
 * The drawing is laid out in 200 by 160 units, and the width of 600 is three times that.
 */
export const states: Pictures = {
  'static/image/none-wu.png': { svg: canvas(200, 160, empty), width: 600 },
}
