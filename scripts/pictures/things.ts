/*
 * Returns SVG markup for the shapes that pictures are put together from. The functions keep no
 * state: numbers and colours go in, a string comes out, in the caller's coordinates. roll builds
 * on cylinder and takes its shades from a list such as those in colours, while card wraps markup
 * that is drawn from its own top left corner. A document that holds a card needs softShadow in it
 * too, as the card refers to that filter by id.
 */
import { accent } from './draw'

// Every round thing is seen from the same side: its far end lies up and to the right.
const depthX = 0.87
/**
 * Negative because y grows downwards in SVG. With 0.87 across it makes a step of length one at 30
 * degrees, so depth is the drawn length of a cylinder.
 */
const depthY = -0.5

/**
 * `side` and `face` go straight into fill, so a colour or a url(#id) will do; roll passes
 * gradients.
 */
interface Round { x: number, y: number, radius: number, depth: number, side: string, face: string }

/** A lying cylinder: the near end at x, y. */
function cylinder({ x, y, radius: r, depth, side, face }: Round) {
  // The step from the near end to the far one: a depth of 26 gives 22.62 and -13.
  const [dx, dy] = [depth * depthX, depth * depthY]
  // Half a diameter at right angles to that step, which finds the two points where the straight
  // edges touch the circle. A radius of 30 gives 15 and 26.1.
  const [nx, ny] = [r * 0.5, r * 0.87]
  // The side runs from the upper left point to the far end, clockwise around it and back on the
  // lower right. Its closing line cuts straight across the near end, so the face has to be painted
  // after it.
  return `<path d="M${x - nx} ${y - ny}l${dx} ${dy}A${r} ${r} 0 0 1 ${x + nx + dx} ${y + ny + dy}l${-dx} ${-dy}z" fill="${side}"/><circle cx="${x}" cy="${y}" r="${r}" fill="${face}"/>`
}

/** A roll of tape, film or foam on its paper core. */
export function roll(x: number, y: number, radius: number, depth: number, [light, middle, dark]: string[]) {
  // Gradients need an id of their own for every roll in a document, and the place supplies it: 52,
  // 344 gives roll52_344. Two rolls at the same rounded place would share ids, and the second
  // would take the colours of the first.
  const id = `roll${Math.round(x)}_${Math.round(y)}`
  // Faint lines for the wound layers. They stay outside the core, which ends at 0.46 of the
  // radius: for 30 they lie at 26.4, 23.1 and 19.8, and the core at 13.8.
  const rings = [0.88, 0.77, 0.66].map(part => `<circle cx="${x}" cy="${y}" r="${radius * part}" fill="none" stroke="#fff" stroke-opacity=".28" stroke-width="1.2"/>`).join('')
  // The last path shades the upper edge of the hole. It follows the hole over the top and returns
  // on a flatter arc, 0.5 of the radius against 0.36, which leaves a crescent.
  return `<defs>
      <linearGradient id="${id}s" x1="0" y1="0" x2=".6" y2="1"><stop stop-color="${light}"/><stop offset=".35" stop-color="${middle}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
      <linearGradient id="${id}f" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${middle}"/></linearGradient>
    </defs>
    ${cylinder({ x, y, radius, depth, side: `url(#${id}s)`, face: `url(#${id}f)` })}${rings}
    <circle cx="${x}" cy="${y}" r="${radius * 0.46}" fill="#f3c68b"/><circle cx="${x}" cy="${y}" r="${radius * 0.36}" fill="#a86a35"/>
    <path d="M${x - radius * 0.36} ${y}a${radius * 0.36} ${radius * 0.36} 0 0 1 ${radius * 0.72} 0a${radius * 0.5} ${radius * 0.5} 0 0 0 ${-radius * 0.72} 0z" fill="#7d4a22"/>`
}

/**
 * Light, middle, dark: roll reads them by position and needs all three.
 */
export const colours = {
  teal: ['#7fe0cf', '#2fb7a4', '#157c78'],
  amber: ['#ffd98a', '#ffb23e', '#dd7f18'],
  blue: ['#a4c8ff', '#5b8ef5', '#3159bd'],
}

/** A floating white card with a soft shadow. */
export function card(x: number, y: number, width: number, height: number, inside: string, turn = 0) {
  // The turn is about the card's own middle, 61 29 for a card of 122 by 58, so x and y stay the
  // corner before turning. The shadow is narrower by 2 on both sides and reaches 7 below the card.
  // Nothing clips `inside`, so it has to fit.
  return `<g transform="translate(${x} ${y}) rotate(${turn} ${width / 2} ${height / 2})">
    <rect x="2" y="9" width="${width - 4}" height="${height - 2}" rx="12" fill="#d8532f" opacity=".18" filter="url(#soft)"/>
    <rect width="${width}" height="${height}" rx="12" fill="#fff"/>${inside}</g>`
}

/**
 * A line of text or, with more height, a chip: half the height as corner radius makes the ends
 * round.
 */
export function bar(x: number, y: number, width: number, color = '#f0e4de', height = 6) {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${color}"/>`
}

/**
 * Everything is a share of the radius, so the mark keeps its look at any size. For a radius of 10
 * it goes from -4.2, 0.2 down to -1.2, 3.4 and up to 4.4, -2.8.
 */
export function tick(x: number, y: number, radius: number, color = '#22b573') {
  const r = radius
  return `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/><path d="M${x - r * 0.42} ${y + r * 0.02}l${r * 0.3} ${r * 0.32} ${r * 0.56} ${-r * 0.62}" fill="none" stroke="#fff" stroke-width="${r * 0.22}" stroke-linecap="round" stroke-linejoin="round"/>`
}

export function star(x: number, y: number, size: number, color = '#ffb52e') {
  const points = Array.from({ length: 10 }, (_, i) => {
    // Ten corners 36 degrees apart, tips and notches in turn, and the quarter turn taken off puts
    // the first tip on top. At 0, 0 with size 10 the first two are 0.00,-10.00 and 2.82,-3.88.
    const [angle, r] = [Math.PI * i / 5 - Math.PI / 2, i % 2 ? size * 0.48 : size]
    return `${(x + r * Math.cos(angle)).toFixed(2)},${(y + r * Math.sin(angle)).toFixed(2)}`
  })
  // The stroke rounds the tips and adds an eighth of the size around the star.
  return `<polygon points="${points.join(' ')}" fill="${color}" stroke="${color}" stroke-width="${size * 0.25}" stroke-linejoin="round"/>`
}

/**
 * The blur spreads past the shape and is cut off where the filter's region ends, so the region is
 * wider than the shape: 30% of its box at the top and sides, 40% below.
 */
export const softShadow = '<filter id="soft" x="-30%" y="-30%" width="160%" height="170%"><feGaussianBlur stdDeviation="8"/></filter>'

/**
 * x, y is the tip, and the scaling keeps it in place. Size 20 is the drawn scale, not the height:
 * at 24 all grows by 1.2, and the head's centre lies 18.6 above the tip.
 */
export function pin(x: number, y: number, size: number, color = accent) {
  return `<g transform="translate(${x} ${y}) scale(${size / 20})"><path d="M0 0c-6-7-9-11-9-15.5a9 9 0 0 1 18 0C9-11 6-7 0 0z" fill="${color}"/><circle cy="-15.5" r="3.6" fill="#fff"/></g>`
}
