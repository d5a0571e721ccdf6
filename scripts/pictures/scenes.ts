/*
 * Builds five scenes as strings of SVG markup, worked out once when the module loads. Small
 * helpers turn a position into a fragment, and each scene joins such fragments with markup of its
 * own. The order in a string is the order of painting, so whatever stands later covers what came
 * before. The strings have no svg element around them, so whoever uses one has to supply it.
 * Gradients are found by id across the whole SVG document, so scenes put together in one document
 * need ids that differ.
 */
import { accent, icon } from './draw'
import { portrait } from './people'
import { bar, card, colours, pin, roll, star, tick } from './things'

/**
 * The blurred shadow on the floor, centred on x, y. Place it ahead of the things that stand on it,
 * or it darkens their feet. In press the posts end at 58 + 314 = 372, which is the y given here,
 * so half of the ellipse shows below them.
 */
function ground(x: number, y: number, rx: number, ry = 14) {
  return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="#b9502f" opacity=".2" filter="url(#soft)"/>`
}

// Film runs from its roll between the cutting cylinders and leaves them as labels.
const label = {
  // All three shapes take their centre, so they can be swapped for one another. press picks one by
  // (row + column) % 3: the first row is ring, plate, nut and the second is plate, nut, ring. The
  // outlines on its upper steel cylinder repeat the first row at the same x of 151, 188 and 225,
  // so move both together. The hole is painted, not cut out, in the colour of the tile in order,
  // where it looks like a real one.
  ring: (x: number, y: number) => `<circle cx="${x}" cy="${y}" r="13" fill="${accent}"/><circle cx="${x}" cy="${y}" r="5.5" fill="#fff1ea"/>`,
  // A rect is placed by its corner, hence half of the 24 is taken off: a centre of 29 gives a
  // square from 17 to 41.
  plate: (x: number, y: number) => `<rect x="${x - 12}" y="${y - 12}" width="24" height="24" rx="7" fill="#ffb23e"/><circle cx="${x}" cy="${y}" r="3" fill="#fff1ea"/>`,
  // A hexagon that starts at its left corner and runs clockwise, 26 wide and 23 high. The stroke
  // in the fill's own colour is there to round the corners, and it adds 1.5 on every side.
  nut: (x: number, y: number) => `<path d="M${x - 13} ${y}l6.5-11.5h13L${x + 13} ${y}l-6.5 11.5h-13z" fill="#5b8ef5" stroke="#5b8ef5" stroke-width="3" stroke-linejoin="round"/><circle cx="${x}" cy="${y}" r="5" fill="#fff1ea"/>`,
}

/** Needs the filter of softShadow, like everything here. */
export const press = `
  <defs>
    <linearGradient id="steel" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#8b98b6"/><stop offset=".32" stop-color="#f6f8fd"/><stop offset="1" stop-color="#7c89a8"/></linearGradient>
    <linearGradient id="frame" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#55628a"/><stop offset="1" stop-color="#2f3858"/></linearGradient>
    <linearGradient id="rolled" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#3bbfae"/><stop offset=".3" stop-color="#8ee8d9"/><stop offset="1" stop-color="#1f8f86"/></linearGradient>
    <linearGradient id="film" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#2fa99b"/><stop offset=".4" stop-color="#7fe0cf"/></linearGradient>
    <linearGradient id="liner" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#d9c6c0"/><stop offset=".14" stop-color="#fff"/><stop offset="1" stop-color="#fff"/></linearGradient>
  </defs>
  ${ground(188, 372, 120)}
  <rect x="78" y="58" width="26" height="314" rx="9" fill="url(#frame)"/><rect x="272" y="58" width="26" height="314" rx="9" fill="url(#frame)"/>
  <rect x="120" y="250" width="136" height="126" rx="6" fill="#b9502f" opacity=".22" filter="url(#soft)"/>
  <rect x="126" y="236" width="124" height="136" rx="6" fill="url(#liner)"/>
  ${[276, 312, 348].map((y, row) => [151, 188, 225].map((x, column) => [label.ring, label.plate, label.nut][(row + column) % 3](x, y)).join('')).join('')}
  <rect x="126" y="84" width="124" height="90" fill="url(#film)"/>
  <rect x="92" y="78" width="192" height="12" rx="6" fill="url(#steel)"/>
  <rect x="118" y="48" width="140" height="72" rx="14" fill="url(#rolled)"/>
  <path d="M134 48v72M242 48v72" stroke="#fff" stroke-opacity=".25" stroke-width="1.5"/>
  <rect x="104" y="168" width="168" height="36" rx="8" fill="url(#steel)"/>
  <g fill="none" stroke="#5c6a8c" stroke-width="2" opacity=".75"><circle cx="151" cy="186" r="9"/><rect x="179" y="177" width="18" height="18" rx="5"/><path d="m216 186 4.5-8h9l4.5 8-4.5 8h-9z"/></g>
  <rect x="104" y="204" width="168" height="36" rx="8" fill="url(#steel)"/>
  ${[84, 186, 222].map(y => [91, 285].map(x => `<circle cx="${x}" cy="${y}" r="7.5" fill="#dfe6f2"/><circle cx="${x}" cy="${y}" r="3" fill="#7483a6"/>`).join('')).join('')}
  <circle cx="285" cy="130" r="4" fill="#4be09a"/><circle cx="285" cy="143" r="4" fill="#ffb23e"/>`

/**
 * The picture is drawn in the card's own coordinates and has to be centred on 29, 29, the middle
 * of the tile that runs from 9 to 49. The widest bar ends at 58 + 54 = 112, which leaves 10 before
 * the edge. The tick is added outside the card, so it lies on top near the right corner and stays
 * upright while the card turns.
 */
function order(picture: string, turn: number, x: number, y: number) {
  return card(x, y, 122, 58, `<rect x="9" y="9" width="40" height="40" rx="9" fill="#fff1ea"/>${picture}${bar(58, 14, 40, '#4a4a55')}${bar(58, 27, 54)}${bar(58, 39, 30)}`, turn) + tick(x + 116, y + 4, 12)
}

/**
 * The numbers before the place are the turn in degrees: the left card leans by -6, the right one
 * by 5. The 29, 29 given to the labels is a place inside the card, while 8, 226 and 240, 246 are
 * places in the scene.
 */
export const orders = roll(52, 344, 30, 26, colours.amber) + roll(312, 350, 24, 30, colours.blue)
  + order(label.ring(29, 29), -6, 8, 226) + order(label.nut(29, 29), 5, 240, 246)

/**
 * The side cards come first because the middle one overlaps them: the left ends at 22 + 104 = 126
 * before its turn, and the middle begins at 96. The coloured cover rounds its top corners by the
 * card's 12, and its 12 + 160 + 12 must stay equal to the width of 184, as nothing clips it. In
 * the magnifier the handle precedes the lens, which hides its upper end. The gradient may stand
 * last, since an id is found wherever it is defined.
 */
export const seekers = `
  ${ground(188, 368, 130)}
  ${card(22, 96, 104, 132, `${portrait('worker', 52, 44, 26)}${bar(28, 82, 48, '#4a4a55')}${bar(18, 97, 68)}${bar(28, 110, 48)}`, -9)}
  ${card(248, 84, 104, 132, `${portrait('buyer', 52, 44, 26)}${bar(28, 82, 48, '#4a4a55')}${bar(18, 97, 68)}${bar(28, 110, 48)}`, 9)}
  ${card(96, 62, 184, 296, `
    <path d="M0 12A12 12 0 0 1 12 0h160a12 12 0 0 1 12 12v64H0z" fill="url(#cover)"/>
    <circle cx="92" cy="80" r="47" fill="#fff"/>${portrait('engineer', 92, 80, 42)}
    ${bar(56, 140, 72, '#4a4a55', 8)}${bar(40, 157, 104)}
    ${bar(22, 180, 42, '#ffe0d4', 18)}${bar(70, 180, 50, '#dff3ee', 18)}${bar(126, 180, 36, '#e5ecff', 18)}
    ${bar(22, 216, 140)}${bar(22, 230, 118)}${bar(22, 244, 134)}${bar(22, 258, 84)}`)}
  ${icon('fluent:briefcase-48', 14, 276, 108)}
  <g transform="translate(276 292)">
    <path d="m30 32 34 36" stroke="#9c2010" stroke-width="17" stroke-linecap="round"/><path d="m29 30 34 36" stroke="${accent}" stroke-width="13" stroke-linecap="round"/>
    <circle r="44" fill="#eaf4ff" fill-opacity=".88"/><circle r="44" fill="none" stroke="#3b4668" stroke-width="9"/><circle r="44" fill="none" stroke="#5b6890" stroke-width="4"/>
    ${[-22, 0, 22].map(x => star(x, -8, 10)).join('')}${bar(-24, 12, 48, '#9db6e0')}
    <path d="M-30-16A34 34 0 0 1-14-31" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"/>
  </g>
  <defs><linearGradient id="cover" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#ff9a70"/><stop offset="1" stop-color="${accent}"/></linearGradient></defs>`

/**
 * Five windows 42 apart, from 84 to 252, each 28 wide with a gap of 14. The crossbars meet in the
 * middle of the pane: 84 + 14 = 98 across and 262 + 12 = 274 down. The last pane ends at 280,
 * inside the hall wall at 304.
 */
const windows = [0, 1, 2, 3, 4].map(i => `<rect x="${84 + i * 42}" y="262" width="28" height="24" rx="4" fill="#fff4df"/><path d="M${84 + i * 42} 274h28M${98 + i * 42} 262v24" stroke="#f3b98f" stroke-width="2"/>`).join('')

/**
 * The chimney is painted before the hall, which hides its foot below y 206. The roof repeats every
 * 54, and its starts of 66, 120 and 174 must match the teeth in the hall's path: the slab at 66
 * rises to x 120, where the first tooth stands. The shield's outline is written three times, as
 * shadow, body and lighter right half, so a new shape has to go into all three.
 */
export const works = `
  <defs>
    <linearGradient id="hall" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#ff9c6b"/><stop offset="1" stop-color="#ee4524"/></linearGradient>
    <linearGradient id="roof" x1="0" y1="0" x2="1" y2="0"><stop stop-color="#b62a14"/><stop offset="1" stop-color="#d93a1c"/></linearGradient>
    <linearGradient id="glass" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#c9ecff"/><stop offset="1" stop-color="#79bdf2"/></linearGradient>
    <linearGradient id="chimney" x1="0" y1="0" x2="1" y2="0"><stop stop-color="#6a77a0"/><stop offset="1" stop-color="#3f4a70"/></linearGradient>
    <linearGradient id="shield" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#5fe0a8"/><stop offset="1" stop-color="#12a583"/></linearGradient>
  </defs>
  ${ground(188, 366, 160)}
  <g fill="#fff"><circle cx="292" cy="112" r="15"/><circle cx="310" cy="100" r="20"/><circle cx="332" cy="108" r="14"/><rect x="280" y="108" width="64" height="18" rx="9"/></g>
  <path d="M262 142h30l6 110h-42z" fill="url(#chimney)"/><path d="M260 142h34v10h-34z" fill="#f6f8fd"/><path d="m258 182h38v10h-38z" fill="#fff" opacity=".25"/>
  <path d="M66 206 120 172v34l54-34v34l54-34v34h76v154H66z" fill="url(#hall)"/>
  ${[66, 120, 174].map(x => `<path d="M${x + 54} 172v46h-12v-30z" fill="url(#glass)"/><path d="m${x - 3} 206 57-36v9l-57 36z" fill="url(#roof)"/>`).join('')}
  <rect x="226" y="203" width="82" height="9" rx="3" fill="url(#roof)"/>
  <rect x="66" y="240" width="238" height="6" fill="#fff" opacity=".35"/>
  ${windows}
  <rect x="150" y="302" width="72" height="58" rx="4" fill="#3d4869"/>${[310, 320, 330, 340].map(y => `<path d="M154 ${y}h64" stroke="#5a6790" stroke-width="3"/>`).join('')}
  ${roll(96, 344, 22, 20, colours.teal)}${roll(258, 346, 20, 26, colours.amber)}
  <g fill="#4fb58a"><ellipse cx="38" cy="330" rx="18" ry="24"/><ellipse cx="336" cy="336" rx="15" ry="20"/></g><path d="M38 326v38M336 332v32" stroke="#7a5a3c" stroke-width="4" stroke-linecap="round"/>
  ${card(16, 92, 120, 66, `<rect x="12" y="12" width="42" height="42" rx="10" fill="#e5ecff"/>${icon('fluent:data-trending-32', 18, 18, 30)}${bar(64, 16, 42, '#4a4a55')}${bar(64, 30, 32)}<g transform="translate(0 48)">${[68, 81, 94].map(x => star(x, 0, 5)).join('')}</g>`, -5)}
  <g transform="translate(188 104)"><path d="M0-50c14 11 28 15 42 15v33c0 26-17 42-42 52-25-10-42-26-42-52v-33c14 0 28-4 42-15z" transform="translate(0 9)" fill="#0b6f5a" opacity=".25" filter="url(#soft)"/>
    <path d="M0-50c14 11 28 15 42 15v33c0 26-17 42-42 52-25-10-42-26-42-52v-33c14 0 28-4 42-15z" fill="url(#shield)"/><path d="M0-50c14 11 28 15 42 15v33c0 26-17 42-42 52z" fill="#fff" opacity=".14"/>
    <path d="m-17 0 12 13L18-13" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/></g>`

/**
 * Name, centre x, centre y and radius. The names are typed by what portrait accepts, so an unknown
 * one fails the type check. The places lie near the middle ring of circle, 134 to 148 from its
 * centre at 188, 204 against a radius of 136; designer, for example, is 338 - 204 = 134 below it.
 */
const friends: [Parameters<typeof portrait>[0], number, number, number][] = [
  ['buyer', 72, 128, 31],
  ['engineer', 296, 112, 34],
  ['seller', 320, 246, 27],
  ['worker', 52, 262, 29],
  ['designer', 188, 338, 32],
]

/**
 * The dotted lines run from centre to centre and come before the portraits, whose white discs then
 * hide both ends. The founder joins the same loop to get the same shadow and a white rim of 5, a
 * disc of 59 for a radius of 54; `as const` keeps that entry a tuple, so name and numbers keep
 * their types. The tick is 40 right and 40 below the centre, about 57 away, which puts it on the
 * founder's rim.
 */
export const circle = `
  <g fill="none" stroke="${accent}"><circle cx="188" cy="204" r="172" stroke-opacity=".1" stroke-width="1.5"/><circle cx="188" cy="204" r="136" stroke-opacity=".18" stroke-width="1.5"/><circle cx="188" cy="204" r="92" stroke-opacity=".28" stroke-width="1.5" stroke-dasharray="3 7" stroke-linecap="round"/></g>
  <circle cx="188" cy="204" r="92" fill="#fff" opacity=".5"/>
  ${friends.map(([, x, y]) => `<path d="M188 204L${x} ${y}" stroke="#ff8a68" stroke-width="2.5" stroke-dasharray="1 7" stroke-linecap="round"/>`).join('')}
  ${[['founder', 188, 204, 54] as const, ...friends].map(([name, x, y, r]) => `<circle cx="${x}" cy="${y + 8}" r="${r}" fill="#c9421f" opacity=".3" filter="url(#soft)"/><circle cx="${x}" cy="${y}" r="${r + 5}" fill="#fff"/>${portrait(name, x, y, r)}`).join('')}
  ${tick(228, 244, 13)}
  <g transform="translate(146 76)"><path d="M0 10A10 10 0 0 1 10 0h52a10 10 0 0 1 10 10v20a10 10 0 0 1-10 10H32L20 51V40H10A10 10 0 0 1 0 30z" fill="${accent}"/><g fill="#fff"><circle cx="22" cy="20" r="4"/><circle cx="36" cy="20" r="4"/><circle cx="50" cy="20" r="4"/></g></g>
  <g transform="translate(246 292)"><path d="M0 10A10 10 0 0 1 10 0h40a10 10 0 0 1 10 10v16a10 10 0 0 1-10 10H40v10L29 36H10A10 10 0 0 1 0 26z" fill="#2fb7a4"/><path d="M16 14h28M16 23h18" stroke="#fff" stroke-width="4" stroke-linecap="round"/></g>
  ${pin(118, 316, 24, '#5b8ef5')}${pin(252, 92, 18, '#ffb23e')}${pin(34, 196, 18)}
  <g fill="#ffb23e"><circle cx="128" cy="74" r="4"/><circle cx="348" cy="180" r="5"/><circle cx="104" cy="204" r="4"/></g><g fill="#5b8ef5"><circle cx="276" cy="180" r="5"/><circle cx="26" cy="138" r="5"/></g>`
