/*
 * Draws seeded pictures as SVG strings, each from a number alone. Nothing is random, so the same
 * number gives the same drawing again. Variety comes from stepping through short lists at
 * different paces, or from turning the hue or encoding the number. The drawings share constant
 * tables and helpers but no state, so they can be asked for in any order; turning them into pixels
 * is left to the caller.
 */
import type { Person } from '../pictures/people'
import QRCode from 'qrcode'
import { canvas, gradient, icon } from '../pictures/draw'
import { bust, grounds, square } from '../pictures/people'

/** Steps through a list, so that neighbours differ in everything. */
const pick = <T>(values: T[], number: number, step = 1) => values[number * step % values.length]

/** Even numbers are men. */
export function face(number: number): string {
  // Repeated entries weigh the choice: the helmet comes to one man in five.
  const cuts: Person['cut'][] = number % 2 ? ['bob', 'long', 'bun'] : ['short', 'parted', 'parted', 'short', 'helmet']
  // Numbers of one sex are two apart, so half the number goes through the lists without gaps. The
  // steps 3, 2 and 4 share no factor with the lengths 5, 7 and 9, so every entry gets its turn;
  // keep that when a list changes. For `face(6)` half is 3: the fourth cut, skin 9 % 5 = 4, hair 6
  // % 7 = 6 and clothes 12 % 9 = 3, each counted from 0.
  const half = Math.floor(number / 2)
  const person = bust({
    cut: pick(cuts, half),
    skin: pick(['#ffd2b3', '#f7c6a0', '#ffdcc2', '#f0bd96', '#ffd9bd'], half, 3),
    hair: pick(['#2b2320', '#3b2a2a', '#1f2430', '#5a3a2b', '#2c2a3a', '#6b4632', '#45474f'], half, 2),
    clothes: pick(['#3d63c9', '#f2553a', '#2f9e8f', '#4a5568', '#8a63d2', '#f5a623', '#4a7d5c', '#c04a6a', '#2f7fb5'], half, 4),
    collar: pick(['#fff', '#f6f1e6', '#ffe9d6'], half),
    glasses: number % 7 === 2,
  })
  // Uses the whole number, so a man and the woman after him, who share the same half, can differ
  // in their ground.
  return square(person, pick(Object.values(grounds), number, 5))
}

/** Marks of enterprises, in a square of 100; they take the colour around them. */
const marks = [
  '<circle cx="47" cy="47" r="21" fill="none" stroke="currentColor" stroke-width="12"/><path d="M47 74h31v-12H58z" fill="currentColor"/>',
  '<g fill="currentColor"><path d="m50 20 30 15-30 15-30-15z"/><path d="m20 48 30 15 30-15v8L50 71 20 56z" opacity=".75"/><path d="m20 62 30 15 30-15v8L50 85 20 70z" opacity=".5"/></g>',
  '<path d="M50 18 78 34v32L50 82 22 66V34z" fill="none" stroke="currentColor" stroke-width="9" stroke-linejoin="round"/><path d="m50 38 11 6v12l-11 6-11-6V44z" fill="currentColor"/>',
  '<path d="M24 50a26 26 0 0 1 26-26v14a12 12 0 0 0-12 12z" fill="currentColor"/><path d="M76 50a26 26 0 0 1-26 26V62a12 12 0 0 0 12-12z" fill="currentColor"/><circle cx="65" cy="35" r="9" fill="currentColor" opacity=".6"/>',
  '<g fill="currentColor"><path d="M18 74 42 28l14 27-10 19z"/><path d="m50 74 15-28 17 28z" opacity=".6"/></g>',
  '<g fill="currentColor"><path d="M48 48H24a24 24 0 0 1 24-24z"/><path d="M52 48V24a24 24 0 0 1 24 24z" opacity=".6"/><path d="M52 52h24a24 24 0 0 1-24 24z"/><path d="M48 52v24a24 24 0 0 1-24-24z" opacity=".6"/></g>',
  '<g fill="none" stroke="currentColor" stroke-width="9" stroke-linecap="round"><path d="M22 38q14-16 28 0t28 0"/><path d="M22 54q14-16 28 0t28 0" opacity=".75"/><path d="M22 70q14-16 28 0t28 0" opacity=".5"/></g>',
  '<path d="M24 24h34a18 18 0 0 1 18 18v34H42a18 18 0 0 1-18-18z" fill="currentColor"/><circle cx="50" cy="50" r="11" fill="var(--ground)"/>',
  '<g fill="currentColor"><path d="M24 76V24h14v22l22-22h18L52 50z"/><path d="m56 56 22 20H60L46 62z" opacity=".6"/></g>',
  '<g fill="currentColor"><rect x="22" y="44" width="12" height="32" rx="6"/><rect x="40" y="24" width="12" height="52" rx="6"/><rect x="58" y="34" width="12" height="42" rx="6" opacity=".6"/></g><circle cx="77" cy="29" r="6" fill="currentColor"/>',
  '<path d="M70 34A26 26 0 1 0 70 66" fill="none" stroke="currentColor" stroke-width="12" stroke-linecap="round"/><path d="M50 44h28v12H50z" fill="currentColor"/>',
  '<g fill="currentColor"><path d="M50 18c16 18 22 28 22 38a22 22 0 0 1-44 0c0-10 6-20 22-38z"/></g><path d="M50 42c7 9 10 13 10 18a10 10 0 0 1-20 0c0-5 3-9 10-18z" fill="var(--ground)"/>',
]
/**
 * Pairs for a gradient, from and to. A logo on white and an office's sign take only the first.
 */
const colours = [['#e2382a', '#f0693a'], ['#1f5fb8', '#2f8fe0'], ['#128a72', '#35b78c'], ['#6a41b8', '#9a6be0'], ['#20304f', '#3f5f94'], ['#d9791f', '#f2a640'], ['#0f7f9c', '#2fb0c4']]

/** Each mark comes twice: in colour on white, and white on colour. */
export function logo(number: number): string {
  const [from, to] = pick(colours, number)
  // With twelve marks, adding the round flips the style when a mark returns: 0 is filled, while 12
  // has the same mark but 12 + 1 is odd, so it is coloured on white.
  const filled = (number + Math.floor(number / marks.length)) % 2 === 0
  // 5 and 12 share no factor, so twelve numbers in a row show twelve marks. The placeholders are
  // replaced as text: `var(--ground)` fills the holes in a mark, with the gradient's end colour on
  // a filled logo and white on the other.
  const mark = marks[number * 5 % marks.length].replaceAll('var(--ground)', filled ? to : '#fff').replaceAll('currentColor', filled ? '#fff' : from)
  return canvas(100, 100, `<defs>${gradient('g', from, to, 'across')}</defs><rect width="100" height="100" fill="${filled ? 'url(#g)' : '#fff'}"/>${mark}`)
}

/** The sign of a public office. */
export function office(number: number): string {
  const [colour] = pick(colours, number)
  return canvas(100, 100, `<rect width="100" height="100" fill="#fff"/><circle cx="50" cy="50" r="43" fill="none" stroke="${colour}" stroke-width="4"/>${icon('ph:bank-fill', 25, 23, 50, colour)}`)
}

/** A business licence and, in other colours, certificates, whose texts are lines. */
export function licence(number: number): string {
  const line = (y: number, width: number, x = 150) => `<rect x="${x}" y="${y}" width="${width}" height="9" rx="2" fill="#8d867a"/>`
  // A label and its value, both as bars: `field(166, 210)` fills 70 to 126 and 150 to 360. The
  // single `line` at 306 is a second line of the last value.
  const field = (y: number, width: number) => `<rect x="70" y="${y}" width="56" height="9" rx="2" fill="#b3452f"/>${line(y, width)}`
  // The hue filter lies on the group that holds the whole sheet, so paper, frame, text and seal
  // turn together: 0 degrees for the first, 100 for the second, 200 for the third.
  return canvas(600, 420, `
    <defs>${gradient('paper', '#fffdf4', '#f6eeda', 'across')}</defs>
    <g filter="hue-rotate(${number * 100}deg)"><rect width="600" height="420" fill="url(#paper)"/>
    <rect x="18" y="18" width="564" height="384" fill="none" stroke="#c9a24e" stroke-width="9"/><rect x="30" y="30" width="540" height="360" fill="none" stroke="#dcc07f" stroke-width="2"/>
    <circle cx="300" cy="72" r="24" fill="#d8392b"/><path d="m300 54 5 12 13 1-10 8 3 13-11-7-11 7 3-13-10-8 13-1z" fill="#ffd45e"/>
    <rect x="205" y="110" width="190" height="24" rx="3" fill="#b3452f"/>
    ${field(166, 210)}${field(196, 130)}${field(226, 250)}${field(256, 170)}${field(286, 300)}${line(306, 240)}
    <g opacity=".82" fill="none" stroke="#d8392b"><circle cx="460" cy="316" r="46" stroke-width="5"/><circle cx="460" cy="316" r="37" stroke-width="1.5"/></g><path d="m460 294 6 15 16 1-12 10 4 16-14-9-14 9 4-16-12-10 16-1z" fill="#d8392b" opacity=".82"/></g>`)
}

/** A code that WeChat would know somebody by. */
export function wechat(number: number): string {
  // The size is read from the result, because a longer text may need a larger code.
  const { modules } = QRCode.create(`https://example.com/wechat/${number + 1}`)
  // The modules lie in one flat array, row after row: in a code 25 wide, index 30 is column 5 of
  // row 1. The dark ones become unit squares of a single path.
  const dots = Array.from(modules.data, (dark, i) => dark ? `M${i % modules.size} ${Math.floor(i / modules.size)}h1v1h-1z` : '').join('')
  // Four modules stay white on each side, the quiet zone that readers of QR codes expect, so a
  // code of 25 gets a canvas of 33.
  return canvas(modules.size + 8, modules.size + 8, `<rect width="100%" height="100%" fill="#fff"/><path transform="translate(4 4)" d="${dots}"/>`)
}
