/*
 * Builds the four guide slides by laying a ready-made scene over one shared background. The result
 * of each call is stored under its output path with a target width.
 */
import type { Pictures } from './draw'
import { canvas } from './draw'
import { circle, orders, press, seekers, works } from './scenes'
import { softShadow } from './things'

/** The common ground: warm light that ends in white, where the screen writes its words. */
function slide(scene: string) {
  // The scene comes last in the markup, so it covers the sky, the glow and the small outlines; it
  // has to be drawn for a 375 by 420 canvas.
  const svg = canvas(375, 420, `<defs>${softShadow}
      <linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#ffd9c9"/><stop offset=".62" stop-color="#ffeee6"/><stop offset="1" stop-color="#fff"/></linearGradient>
      <radialGradient id="sun"><stop stop-color="#fff" stop-opacity=".95"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
    </defs>
    <rect width="375" height="420" fill="url(#sky)"/><circle cx="188" cy="215" r="185" fill="url(#sun)"/>
    <g fill="none" stroke="#ff9d80" stroke-opacity=".35" stroke-width="1.5"><circle cx="36" cy="92" r="11"/><rect x="326" y="52" width="20" height="20" rx="5" transform="rotate(18 336 62)"/><path d="m24 190 8-5 8 5v9l-8 5-8-5z"/><circle cx="349" cy="176" r="6"/></g>
    ${scene}`)
  // Three times the canvas width.
  return { svg, width: 1125 }
}

export const guide: Pictures = {
  'static/image/icon/guide1.jpg': slide(press + orders),
  'static/image/icon/guide2.jpg': slide(seekers),
  'static/image/icon/guide3.jpg': slide(works),
  'static/image/icon/guide4.jpg': slide(circle),
}
