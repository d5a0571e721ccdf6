/*
 * Draws the app's logo and the initials of the ERP products, and exports the bare letter for other
 * drawings to set on a ground of their own.
 */
import type { Pictures } from './draw'
import { accent, canvas, gradient, text } from './draw'
import { sheet } from './icons'

/** The K of three die-cut labels, in a square of 100. */
export const letter = `
  <rect x="24" y="22" width="15" height="56" rx="7.5" fill="#fff"/>
  <path d="M44 48.5V44a22 22 0 0 1 22-22h8.5a2 2 0 0 1 2 2v2.5a22 22 0 0 1-22 22z" fill="#fff"/>
  <path d="M44 51.5V56a22 22 0 0 0 22 22h8.5a2 2 0 0 0 2-2v-2.5a22 22 0 0 0-22-22z" fill="#fff" opacity=".72"/>`

const logo = canvas(100, 100, `<defs>${gradient('ground', '#ff6a3d', accent, 'across')}</defs><rect width="100" height="100" rx="23" fill="url(#ground)"/>${letter}`)

/**
 * The gradient id holds the initial, of-V or of-Q, so that two of these drawings in one document
 * would not take each other's colours. Initials must therefore differ.
 */
function initial(words: string, from: string, to: string) {
  return { svg: canvas(100, 100, `<defs>${gradient(`of-${words}`, from, to, 'across')}</defs><rect width="100" height="100" rx="23" fill="url(#of-${words})"/><circle cx="84" cy="14" r="40" fill="#fff" opacity=".14"/>${text(words, 50, 54, 40, '#fff', 'font-weight="700" text-anchor="middle"')}${text('ERP', 50, 80, 17, '#fff', 'opacity=".85" font-weight="700" text-anchor="middle" letter-spacing="2"')}`), width: 240 }
}

/**
 * One logo drawing serves both sizes. In the callback for sheet, letter is the entry's initial and
 * hides the exported drawing of that name.
 */
export const brand: Pictures = {
  'static/image/logo.png': { svg: logo, width: 300 },
  'favicon.png': { svg: logo, width: 64 },
  ...sheet('erp', ([letter, from, to]: string[]) => initial(letter, from, to), {
    varn: ['V', '#5b9bff', '#2b5be0'],
    qelt: ['Q', '#4fd8b0', '#0f9f86'],
  }),
}
