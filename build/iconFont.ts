import type { Preset } from 'unocss'
import { Buffer } from 'node:buffer'
import { icons as open } from '@iconify-json/ph/icons.json'
import svg2ttf from 'svg2ttf'
import svgpath from 'svgpath'
import { compress } from 'wawoff2'

const SIDE = 256

/** A die-cutting machine, which the open set lacks: two rolls between their posts, and the sheet that comes out. */
const frame = 'M32 24h32a8 8 0 0 1 8 8v144a8 8 0 0 1-8 8H32a8 8 0 0 1-8-8V32a8 8 0 0 1 8-8ZM192 24h32a8 8 0 0 1 8 8v144a8 8 0 0 1-8 8h-32a8 8 0 0 1-8-8V32a8 8 0 0 1 8-8ZM69 184 53 222a8 8 0 0 0 7 10h136a8 8 0 0 0 7-10l-16-38h-17l14 32H72l14-32Z'
const icons = {
  ...open,
  'die-cutter': { body: `<path d="${frame}M40 40v128h16V40ZM200 40v128h16V40ZM72 48h112v16H72ZM72 96h112v16H72ZM72 144h112v16H72Z"/>` },
  'die-cutter-fill': { body: `<path d="${frame}M80 40h96v48H80ZM80 104h96v48H80Z"/>` },
}
const numbers = new Map(Object.keys(icons).map((name, i) => [name, 0xF0000 + i]))

function outline(name: string) {
  const { body } = icons[name as keyof typeof icons]
  return [...body.matchAll(/ d="([^"]+)"/g)].map(([, path]) => svgpath(path).abs().scale(1, -1).translate(0, SIDE)).join('')
}

async function fontOf(names: string[]) {
  const glyphs = names.map(name => `<glyph unicode="&#${numbers.get(name)};" d="${outline(name)}"/>`).join('')
  const font = `<svg><font horiz-adv-x="${SIDE}"><font-face font-family="icons" units-per-em="${SIDE}" ascent="${SIDE}" descent="0"/>${glyphs}</font></svg>`
  return Buffer.from(await compress(svg2ttf(font, { ts: 0 }).buffer)).toString('base64')
}

/** The line icons, `i-ph-NAME`, as one font of those in use: a picture each would cost a slow phone 15 ms. */
export function presetIconFont(): Preset {
  const used = new Set<string>()
  return {
    name: 'icon-font',
    rules: [[/^i-ph-(.+)$/, ([, name], { symbols }) => {
      if (!numbers.has(name))
        return
      used.add(name)
      const glyph = `"\\${numbers.get(name)!.toString(16)}"`
      return [
        // Where its reader has set texts larger, its place grows with it.
        { 'width': 'max-content', 'min-width': '1em', 'height': '1em', 'min-height': 'fit-content' },
        { [symbols.selector]: icon => `${icon}::before`, display: 'block', font: '400 1em/1 icons' },
        // read to nobody
        [[symbols.selector, (icon: string) => `${icon}::before`], ['content', glyph], ['content', `${glyph} / ""`]],
      ]
    }]],
    preflights: [{
      getCSS: async () => `@font-face { font-family: icons; src: url(data:font/woff2;base64,${await fontOf([...used].sort())}) }`,
    }],
  }
}
