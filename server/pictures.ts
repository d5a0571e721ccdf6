/** Pictures of the seeded records, drawn as SVG. */

const font = `font-family="'PingFang SC','Noto Sans CJK SC','Noto Sans SC','Microsoft YaHei','WenQuanYi Zen Hei',sans-serif"`

/** from, to and highlight of each style */
const palettes = [
  ['#f2270c', '#ff8a3d', '#ffe1b8'],
  ['#0b3c8c', '#17a2c9', '#bdf3ff'],
  ['#3b1e8f', '#a54fe0', '#f3d1ff'],
  ['#0f5b4c', '#3fb984', '#d6ffe4'],
]
const motifs = [tapeRolls, layers, rotaryPress, cutSheet]

function svg(width: number, height: number, content: string) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`
}

function ground(width: number, height: number, [from, to]: string[]) {
  return `<defs>
    <linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <linearGradient id="steel" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity=".5"/><stop offset=".3" stop-color="#fff"/><stop offset="1" stop-color="#8a94a6"/></linearGradient>
    <pattern id="dots" width="28" height="28" patternUnits="userSpaceOnUse"><circle cx="4" cy="4" r="2" fill="#fff" opacity=".16"/></pattern>
  </defs>
  <rect width="${width}" height="${height}" fill="url(#ground)"/>
  <rect width="${width}" height="${height}" fill="url(#dots)"/>
  <circle cx="${width * 0.95}" cy="${height * 0.05}" r="${height * 0.5}" fill="#fff" opacity=".09"/>
  <circle cx="${width * 0.1}" cy="${height * 1.05}" r="${height * 0.35}" fill="#fff" opacity=".07"/>`
}

/** A motif fills a square of 400. */
function tapeRolls(light: string) {
  const roll = (x: number, y: number, r: number, tape: string) => `<g transform="translate(${x} ${y})">
    <ellipse cx="8" cy="${r * 0.98}" rx="${r * 0.9}" ry="${r * 0.12}" fill="#000" opacity=".18"/>
    <path d="M0 ${-r}H${r + 130}v10H0z" fill="${tape}" opacity=".85"/>
    <circle r="${r}" fill="${tape}"/>
    ${[0.9, 0.8, 0.7, 0.6].map(part => `<circle r="${r * part}" fill="none" stroke="#000" stroke-opacity=".1" stroke-width="2"/>`).join('')}
    <circle r="${r * 0.52}" fill="#c99b66"/><circle r="${r * 0.43}" fill="#fff" opacity=".92"/>
    <path d="M${-r * 0.75} ${-r * 0.4}A${r * 0.85} ${r * 0.85} 0 0 1 ${-r * 0.2} ${-r * 0.82}" stroke="#fff" stroke-width="8" stroke-linecap="round" fill="none" opacity=".6"/>
  </g>`
  return roll(255, 135, 95, light) + roll(130, 235, 118, '#ffffff') + roll(300, 300, 72, '#ffd54d')
}

function layers(light: string) {
  const colours = ['#ffffff', light, '#ffd54d', '#ffffff', '#ff8f6b']
  return colours.map((colour, index) => `<g transform="translate(200 ${310 - index * 54}) scale(1 .5) rotate(45)">
    <rect x="-125" y="-125" width="250" height="250" rx="22" fill="${colour}" opacity="${index === 4 ? 0.95 : 0.8}"/>
    <rect x="-80" y="-80" width="95" height="160" rx="14" fill="#123" opacity=".28"/>
    <circle cx="60" cy="-45" r="30" fill="#123" opacity=".28"/><circle cx="60" cy="45" r="30" fill="#123" opacity=".28"/>
  </g>`).join('')
}

function rotaryPress(light: string) {
  const cylinder = (y: number, marks: string) => `<g transform="translate(50 ${y})">
    <rect x="-34" y="38" width="368" height="24" rx="6" fill="#5a6478"/>
    <rect width="300" height="100" rx="16" fill="url(#steel)"/>
    ${[30, 100, 170, 240].map(x => `<rect x="${x}" y="26" width="36" height="48" rx="9" fill="none" stroke="${marks}" stroke-width="6"/>`).join('')}
  </g>`
  return `<rect x="18" y="176" width="364" height="44" rx="6" fill="${light}"/>
    ${[60, 130, 200, 270, 340].map(x => `<rect x="${x - 16}" y="186" width="32" height="24" rx="6" fill="#fff" stroke="#000" stroke-opacity=".18" stroke-width="2"/>`).join('')}
    ${cylinder(70, '#f2270c')}${cylinder(224, '#5a6478')}
    <path d="M30 345h340" stroke="#fff" stroke-width="10" stroke-linecap="round" opacity=".5"/>`
}

function cutSheet(light: string) {
  const shapes = Array.from({ length: 12 }, (_, index) => {
    const [x, y] = [40 + index % 4 * 74, 40 + Math.floor(index / 4) * 88]
    const colour = ['#f2270c', '#ffb020', '#1f6feb'][index % 3]
    return index % 2
      ? `<circle cx="${x + 26}" cy="${y + 28}" r="20" fill="none" stroke="${colour}" stroke-width="13"/>`
      : `<path d="M${x + 8} ${y}h36a8 8 0 0 1 8 8v18h-12v12h12v12a8 8 0 0 1-8 8H${x + 8}a8 8 0 0 1-8-8V${y + 8}a8 8 0 0 1 8-8z" fill="${colour}"/>`
  }).join('')
  return `<g transform="rotate(-8 200 200) translate(20 50)">
    <rect x="16" y="18" width="350" height="300" rx="18" fill="#000" opacity=".16"/>
    <rect width="350" height="300" rx="18" fill="#fff"/><rect width="350" height="300" rx="18" fill="${light}" opacity=".35"/>${shapes}
  </g>`
}

/** An advertisement: `wide` and `strip` for sliders and lists, `tall` for the popup, `splash` for the whole screen. */
export function banner(form: 'wide' | 'strip' | 'tall' | 'splash', title: string, line: string, style: number): string {
  const palette = palettes[style]
  const motif = motifs[style](palette[2])
  const words = (x: number, y: number, size: number, middle = false, small = size * 0.5) => `<g ${font} fill="#fff" ${middle ? 'text-anchor="middle"' : ''}>
    <text x="${x}" y="${y}" font-size="${size}" font-weight="700">${title}</text>
    <text x="${x}" y="${y + size}" font-size="${small}" opacity=".92">${line}</text></g>`
  const latin = /^\w/.test(title)
  const button = `<g ${font} transform="translate(56 300)"><rect width="176" height="54" rx="27" fill="#fff"/>
    <text x="88" y="36" font-size="26" font-weight="700" text-anchor="middle" fill="${palette[0]}">${latin ? 'View now' : '立即查看'}</text></g>`

  if (form === 'strip')
    return svg(1050, 240, `${ground(1050, 240, palette)}<g transform="translate(790 5) scale(.57)">${motif}</g>${words(56, 110, 50, false, 34)}`)
  if (form === 'tall')
    return svg(600, 620, `${ground(600, 620, palette)}<g transform="translate(100 24)">${motif}</g>${words(300, 510, 58, true)}`)
  if (form === 'splash')
    return svg(750, 1500, `${ground(750, 1500, palette)}<g transform="translate(75 430) scale(1.5)">${motif}</g>${words(375, 260, 70, true)}<text ${font} x="375" y="1320" font-size="40" font-weight="700" letter-spacing="6" fill="#fff" text-anchor="middle">Korvane</text>`)
  return svg(1050, 450, `${ground(1050, 450, palette)}<g transform="translate(640 25)">${motif}</g>${words(56, 168, title.length > 9 ? 54 : 62)}${button}`)
}

/** A photo of goods, for orders and products; there are four kinds in four colours. */
export function goods(style: number, colour = style): string {
  const tints = ['#eef2f7', '#f6efe6', '#e9f4f1', '#f1edf8']
  const [, to, light] = palettes[(colour + 1) % 4]
  return svg(600, 600, `${ground(600, 600, [tints[colour % 4], '#ffffff'])}
    <circle cx="300" cy="310" r="225" fill="${to}" opacity=".16"/><g transform="translate(75 85) scale(1.13)">${motifs[style % 4](light)}</g>`)
}

/** What an enterprise looks like: its gate, its workshop, its store, its front desk. */
const scenes = [
  (light: string, dark: string) => `<rect y="310" width="600" height="90" fill="#c9ced6"/>
    <path d="M60 310V170l90-50v50l90-50v50l90-50v50h210v140z" fill="#fff"/><path d="M60 170l90-50v50l90-50v50l90-50v50" fill="none" stroke="${dark}" stroke-width="8"/>
    ${[90, 160, 230].map(x => `<rect x="${x}" y="200" width="44" height="40" fill="${light}"/>`).join('')}
    <rect x="370" y="200" width="140" height="110" fill="${dark}"/><path d="M440 200v110M370 236h140M370 272h140" stroke="#fff" stroke-opacity=".4" stroke-width="3"/>`,
  (light: string, dark: string) => `<rect width="600" height="250" fill="#eef2f6"/><path d="M0 250h600v150H0z" fill="#7fb8a4"/><path d="M0 390L250 250M600 390L350 250" stroke="#ffd54d" stroke-width="8"/>
    ${[80, 250, 420].map(x => `<rect x="${x}" y="36" width="100" height="12" rx="6" fill="#fff"/>`).join('')}
    ${[30, 410].map(x => `<rect x="${x}" y="170" width="160" height="130" rx="10" fill="${dark}"/><rect x="${x + 16}" y="190" width="84" height="46" rx="6" fill="${light}"/>
      <circle cx="${x + 36}" cy="272" r="20" fill="#fff"/><circle cx="${x + 92}" cy="272" r="20" fill="#fff"/><circle cx="${x + 134}" cy="206" r="9" fill="#f2270c"/>`).join('')}`,
  (light: string, dark: string) => `<rect width="600" height="400" fill="#f3efe8"/><path d="M0 350h600v50H0z" fill="#b9b2a6"/>
    ${[120, 230, 340].map((y, row) => `<rect x="40" y="${y}" width="520" height="12" fill="${dark}"/>
      ${[80, 160, 240, 320, 400, 480].map((x, place) => (row + place) % 3
        ? `<circle cx="${x + 10}" cy="${y - 34}" r="33" fill="${light}"/><circle cx="${x + 10}" cy="${y - 34}" r="14" fill="#c99b66"/>`
        : `<rect x="${x - 22}" y="${y - 60}" width="64" height="60" fill="#d8a768"/><path d="M${x + 10} ${y - 60}v60" stroke="#fff" stroke-width="6" opacity=".5"/>`).join('')}`).join('')}
    <path d="M46 50v310M554 50v310" stroke="${dark}" stroke-width="12"/>`,
  (light: string, dark: string) => `<rect width="600" height="400" fill="#fbf7f2"/><path d="M0 320h600v80H0z" fill="#d9cdbd"/><rect x="150" y="60" width="300" height="110" rx="10" fill="${dark}"/>
    <circle cx="220" cy="115" r="28" fill="#fff"/><path d="M270 100h130M270 130h90" stroke="#fff" stroke-width="12" stroke-linecap="round"/>
    <rect x="130" y="230" width="340" height="110" rx="8" fill="#fff"/><rect x="130" y="230" width="340" height="18" fill="${light}"/>
    ${[60, 540].map(x => `<path d="M${x} 300q-50-60-20-110q20 30 20 110q0-80 20-110q30 50-20 110" fill="#3fb984"/><path d="M${x - 24} 296h48l-8 50h-32z" fill="#fff"/>`).join('')}`,
]

export function premises(scene: number, colour: number): string {
  const [dark, , light] = palettes[colour % 4]
  return svg(600, 400, `<rect width="600" height="400" fill="#dcebf7"/>${scenes[scene](light, dark)}`)
}

export function logo(name: string, style: number): string {
  const [from, to] = palettes[style % 4]
  return svg(200, 200, `${ground(200, 200, [from, to])}
    <path d="M0 150Q60 118 110 150T200 140V200H0z" fill="#fff" opacity=".2"/>
    <text ${font} x="100" y="122" font-size="66" font-weight="700" fill="#fff" text-anchor="middle">${name.slice(0, 2)}</text>`)
}

/** A face; men have even numbers. */
export function avatar(number: number): string {
  const pick = (values: string[], step: number) => values[Math.floor(number * step) % values.length]
  const sky = pick(['#ffd9c7', '#cfe6ff', '#d9f2dc', '#e7dcfa', '#ffeab8', '#cdeff0'], 1.7)
  const skin = pick(['#f8d3b0', '#f2c29b', '#fbe0c8', '#e8b48a'], 1.3)
  const hair = pick(['#2b2320', '#3d2a20', '#1f2430', '#54382a'], 0.7)
  const cloth = pick(['#f2270c', '#2f6fdd', '#1f9d78', '#5b5f73', '#8a5bd6', '#f0932b'], 2.3)
  const woman = number % 2
  const back = woman ? `<path d="M52 92c0-36 20-56 48-56s48 20 48 56v42c0 14-12 20-22 20H74c-10 0-22-6-22-20z" fill="${hair}"/>` : ''
  const front = woman
    ? `<path d="M62 92c2-34 18-46 40-46 24 0 36 16 36 46-14-4-26-12-34-26-8 16-24 24-42 26z" fill="${hair}"/>`
    : `<path d="M60 90c-6-34 14-54 42-54 30 0 44 20 38 54-4-14-8-20-14-26-18 8-40 6-52 2-8 6-10 12-14 24z" fill="${hair}"/>`
  const glasses = number % 5 === 2 ? '<g fill="none" stroke="#333" stroke-width="3"><circle cx="84" cy="97" r="11"/><circle cx="116" cy="97" r="11"/><path d="M95 97h10"/></g>' : ''
  return svg(200, 200, `<rect width="200" height="200" fill="${sky}"/>${back}
    <path d="M28 200c2-38 30-52 72-52s70 14 72 52z" fill="${cloth}"/><path d="M78 150l22 24 22-24-8-6H86z" fill="#fff"/>
    <path d="M86 126h28v24l-14 14-14-14z" fill="${skin}"/><ellipse cx="100" cy="98" rx="37" ry="42" fill="${skin}"/>${front}
    <g fill="#2b2320"><circle cx="85" cy="98" r="4"/><circle cx="115" cy="98" r="4"/></g>
    <path d="M88 117q12 10 24 0" stroke="#b5533c" stroke-width="3.5" stroke-linecap="round" fill="none"/>${glasses}`)
}
