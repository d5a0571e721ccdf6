/*
 * Composes cartoon people from layered SVG shapes and offers them as bare figures, round portraits
 * and square avatars. A description of skin, hair and clothes becomes a markup string once, when
 * the module loads, and the portraits and squares then place that string on a background. Figures
 * and background colours share the same names, which ties the two tables together. The avatar
 * files at the end are the only finished pictures; the other exports are for use in larger scenes.
 */
import type { Pictures } from './draw'
import { canvas, gradient } from './draw'

/**
 * The cut must be a key of the table below, so a new hairstyle becomes available here as soon as
 * it is added there.
 */
export interface Person { skin: string, hair: string, cut: keyof typeof cuts, clothes: string, collar: string, glasses?: boolean }

// Each cut is what lies behind the head and what lies over it.
const cuts = {
  short: ['', '<path d="M31 41c-3-17 6-26 19-26 15 0 22 9 18 26-1-7-4-11-8-13-8 3-17 3-23 0-3 3-5 7-6 13z"/>'],
  parted: ['', '<path d="M31 42c-4-15 3-27 20-28 13 0 20 10 17 28-1-5-3-9-6-12-10 1-18-2-23-7-1 7-6 10-8 19z"/>'],
  bob: ['<path d="M26 62c-2-8 0-18 2-28 3-14 13-20 22-20s19 6 22 20c2 10 4 20 2 28-14 8-34 8-48 0z"/>', '<path d="M31 44c-1-16 6-26 19-26s20 10 19 26c-3-6-5-10-7-15-9 5-20 5-24 1-3 4-5 8-7 14z"/>'],
  bun: ['<circle cx="50" cy="13" r="8.5"/><path d="M29 46c-3-20 7-30 21-30s24 10 21 30z"/>', '<path d="M31 43c-1-15 6-25 19-25s20 10 19 25c-4-4-9-10-12-17-6 8-18 10-26 17z"/>'],
  long: ['<path d="M24 84c0-14 3-30 4-44 2-17 11-26 22-26s20 9 22 26c1 14 4 30 4 44z"/>', '<path d="M31 45c-2-17 6-27 19-27s21 10 19 27c-3-5-7-10-9-18-5 7-20 7-29 18z"/>'],
  helmet: ['', '<g><path d="M31 40c0 0-1-3 0-6h38c1 3 0 6 0 6-2-2-4-3-6-3H37c-2 0-4 1-6 3z"/><path d="M29 33c0-14 8-22 21-22s21 8 21 22z" fill="#ffb52e"/><path d="M44 12h12l-2 21h-8z" fill="#ffd166"/><rect x="25" y="31" width="50" height="5" rx="2.5" fill="#f59a16"/></g>'],
}

/** Head and shoulders in a square of 100, without a ground. */
export function bust({ skin, hair, cut, clothes, collar, glasses }: Person) {
  // Painting order makes the figure: hair behind, then clothes, neck, head and face, then the
  // front hair and finally the glasses. Both hair parts inherit the hair colour from their group,
  // while the helmet's own fills override it. The cuts table has to be initialised before the
  // first call, which happens while this module loads, so it must stay above people.
  const [behind, over] = cuts[cut]
  return `
    <g fill="${hair}">${behind}</g>
    <path d="M12 104c0-21 14-30 38-30s38 9 38 30z" fill="${clothes}"/>
    <path d="M37 75.5 50 88l13-12.5-4-2.5H41z" fill="${collar}"/>
    <path d="M42.5 58h15v17c0 3-4 7-7.5 7s-7.5-4-7.5-7z" fill="${skin}"/>
    <path d="M42.5 62c4 5 11 5 15 0v5c-4 4-11 4-15 0z" fill="#7a2d14" opacity=".16"/>
    <circle cx="31.5" cy="45.5" r="4" fill="${skin}"/><circle cx="68.5" cy="45.5" r="4" fill="${skin}"/>
    <path d="M32 38c0-12 8-18 18-18s18 6 18 18v7c0 12-8 21-18 21s-18-9-18-21z" fill="${skin}"/>
    <g fill="#ff6a4a" opacity=".22"><circle cx="38" cy="52" r="3.6"/><circle cx="62" cy="52" r="3.6"/></g>
    <g fill="#3a2620"><ellipse cx="42.5" cy="45" rx="1.9" ry="2.3"/><ellipse cx="57.5" cy="45" rx="1.9" ry="2.3"/></g>
    <path d="M45 55.5c3 3 7 3 10 0" fill="none" stroke="#9c3b22" stroke-width="1.9" stroke-linecap="round"/>
    <g fill="${hair}">${over}</g>
    ${glasses ? '<g fill="#fff" fill-opacity=".25" stroke="#3a3f55" stroke-width="1.5"><circle cx="42.5" cy="45" r="5.6"/><circle cx="57.5" cy="45" r="5.6"/><path d="M48 44.5c1-1 3-1 4 0"/></g>' : ''}`
}

/**
 * These are fragments without an svg tag, in a square of 100, and need a surrounding drawing.
 */
export const people = {
  engineer: bust({ skin: '#ffd2b3', hair: '#3b2a2a', cut: 'helmet', clothes: '#f2553a', collar: '#fff' }),
  buyer: bust({ skin: '#ffdcc2', hair: '#5a2e2b', cut: 'bob', clothes: '#2f9e8f', collar: '#fff' }),
  founder: bust({ skin: '#f7c6a0', hair: '#2c2a3a', cut: 'parted', clothes: '#3d63c9', collar: '#fff', glasses: true }),
  designer: bust({ skin: '#ffd9bd', hair: '#8a3f2a', cut: 'bun', clothes: '#8a63d2', collar: '#ffe9d6' }),
  seller: bust({ skin: '#ffd2b3', hair: '#2f2430', cut: 'long', clothes: '#f5a623', collar: '#fff' }),
  worker: bust({ skin: '#f3bd95', hair: '#2b2320', cut: 'short', clothes: '#4a7d5c', collar: '#f6f1e6' }),
}

/**
 * Typed by the names of the people, so adding a person without a pair of colours is a type error.
 */
export const grounds: Record<keyof typeof people, [string, string]> = {
  engineer: ['#cfe6ff', '#a9d0ff'],
  buyer: ['#ffe0d2', '#ffc3ac'],
  founder: ['#d3f2e6', '#a9e2cd'],
  designer: ['#ffedc7', '#ffd98f'],
  seller: ['#e2dcff', '#c6bcff'],
  worker: ['#ffe3ea', '#ffc2d0'],
}

/** A person on a coloured disc. */
export function portrait(name: keyof typeof people, x: number, y: number, radius: number) {
  // Ids count for the whole document, not the group. Deriving them from the name lets different
  // people stand in one scene without taking each other's background; the suffix g separates the
  // gradient from the clip path.
  const id = `portrait-${name}`
  const [from, to] = grounds[name]
  // The picture is built on a square of 100 and scaled, so x and y are its centre: radius 27 gives
  // a scale of .54. Inside, the figure is enlarged by 1.14 and moved left by 7, which keeps its
  // middle at 50 × 1.14 - 7 = 50. The shoulders then reach past the disc, and the clip path trims
  // them.
  return `<g transform="translate(${x - radius} ${y - radius}) scale(${radius / 50})">
    <defs><clipPath id="${id}"><circle cx="50" cy="50" r="50"/></clipPath>${gradient(`${id}g`, from, to)}</defs>
    <circle cx="50" cy="50" r="50" fill="url(#${id}g)"/><g clip-path="url(#${id})"><g transform="translate(-7 3) scale(1.14)">${people[name]}</g></g></g>`
}

/** A square picture of a person; screens round it. */
export function square(person: string, [from, to]: [string, string]) {
  // Uses the same enlargement as the round portrait but no clip path: the shoulders run to about
  // 121 and are cut off by the canvas edge. The gradient id is fixed, so this is meant as a
  // document of its own.
  return canvas(100, 100, `<defs>${gradient('g', from, to)}</defs><rect width="100" height="100" fill="url(#g)"/><g transform="translate(-7 3) scale(1.14)">${person}</g>`)
}

/**
 * Takes figure and colours by the same name, so an avatar matches that person's portrait
 * elsewhere.
 */
const avatar = (name: keyof typeof people) => ({ svg: square(people[name], grounds[name]), width: 300 })

/**
 * A neutral silhouette in two flat colours, with no gradient and thus no ids.
 */
const nobody = canvas(100, 100, '<rect width="100" height="100" fill="#ffe6de"/><circle cx="50" cy="41" r="17" fill="#ff9c84"/><path d="M17 100c0-22 13-34 33-34s33 12 33 34z" fill="#ff9c84"/>')

/**
 * The name avatar1.png occurs in two folders with different contents: the silhouette in one, the
 * founder in the other.
 */
export const avatars: Pictures = {
  'static/image/avatar1.png': { svg: nobody, width: 300 },
  'static/Member/face/avatar1.png': avatar('founder'),
  'static/Member/face/avatar2.png': avatar('buyer'),
  'static/Member/face/avatar3.png': avatar('engineer'),
  'static/Member/face/avatar4.png': avatar('designer'),
}
