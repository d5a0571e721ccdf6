import { icons as fluent } from '@iconify-json/fluent-color'
import { icons as ph } from '@iconify-json/ph'
import { trade } from './trade'

/** A drawing in its own units and the width in pixels that it is written with. */
interface Picture { svg: string, width: number }
export type Pictures = Record<string, Picture>

interface IconSet { icons: Record<string, { body: string, width?: number, height?: number }>, width?: number, height?: number }
const sets: Record<string, IconSet> = { fluent, ph, trade }

export const accent = '#F2270C'

let drawn = 0

export function canvas(width: number, height: number, body: string) {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${body}</svg>`
}

/** An icon of an open set ("ph:user") or one of our own as a square part of a drawing. */
export function icon(name: string, x: number, y: number, size: number, color = '#222') {
  const [prefix, key] = name.split(':')
  const set = sets[prefix]
  const found = set.icons[key]
  if (!found)
    throw new Error(`There is no icon ${name}`)
  // Gradients of one icon must not be taken for those of another in the same drawing.
  const id = `i${drawn++}_`
  const body = found.body.replaceAll('id="', `id="${id}`).replaceAll('url(#', `url(#${id}`)
  return `<svg x="${x}" y="${y}" width="${size}" height="${size}" color="${color}" viewBox="0 0 ${found.width ?? set.width} ${found.height ?? set.height}">${body}</svg>`
}

export function gradient(id: string, from: string, to: string, direction: 'down' | 'right' | 'across' = 'down') {
  const end = { down: 'x2="0" y2="1"', right: 'x2="1" y2="0"', across: 'x2="1" y2="1"' }[direction]
  return `<linearGradient id="${id}" x1="0" y1="0" ${end}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`
}

export function text(words: string, x: number, y: number, size: number, color: string, more = '') {
  return `<text x="${x}" y="${y}" font-size="${size}" fill="${color}" font-family="Noto Sans CJK SC" ${more}>${words}</text>`
}

export const bold = (words: string, x: number, y: number, size: number, color: string, more = '') => text(words, x, y, size, color, `font-weight="700" ${more}`)
export const white = (words: string, x: number, y: number, size: number, more = '') => bold(words, x, y, size, '#fff', more)
