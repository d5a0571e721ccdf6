import type { Preset } from 'unocss'
import { Buffer } from 'node:buffer'
import { icons } from '@iconify-json/ph/icons.json'
import svg2ttf from 'svg2ttf'
import svgpath from 'svgpath'
import { compress } from 'wawoff2'

const SIDE = 256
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
        { width: '1em', height: '1em' },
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
