/*
 * Renders SVG drawings to image files with sharp, one after the other. Each picture module gives a
 * map from output path to drawing and pixel width. The maps are merged in order, so a path found
 * in two of them keeps the later entry.
 */
import { Buffer } from 'node:buffer'
import { mkdirSync } from 'node:fs'
import { dirname, extname, join } from 'node:path'
import process from 'node:process'
import sharp from 'sharp'
import { badges } from './pictures/badges'
import { brand } from './pictures/brand'
import { courses } from './pictures/courses'
import { covers } from './pictures/covers'
import { erp } from './pictures/erp'
import { filings } from './pictures/filings'
import { guide } from './pictures/guide'
import { icons } from './pictures/icons'
import { invite } from './pictures/invite'
import { members } from './pictures/members'
import { avatars } from './pictures/people'
import { states } from './pictures/states'

// Draws the packaged pictures into public/; `npm run pictures tiles logo` only those with one of these in their path.
// Needs the font Noto Sans CJK SC.
const pictures = { ...badges, ...brand, ...courses, ...covers, ...erp, ...filings, ...guide, ...icons, ...invite, ...members, ...avatars, ...states }

const wanted = process.argv.slice(2)

for (const [path, { svg, width }] of Object.entries(pictures)) {
  if (wanted.length && !wanted.some(name => path.includes(name)))
    continue
  const file = join(import.meta.dirname, '../public', path)
  const drawing = Buffer.from(svg)
  const { width: before } = await sharp(drawing).metadata()
  // A drawing 375 units wide, written at 1125 pixels, is rasterised at 72 * 1125 / 375 = 216 dpi,
  // so its edges stay sharp instead of being enlarged.
  const drawn = sharp(drawing, { density: 72 * width / before }).resize(width)
  mkdirSync(dirname(file), { recursive: true })
  // Functions, so that just the encoder for the path's extension runs. A new extension needs an
  // entry here, which the cast below hides from the type checker.
  const kinds = {
    '.jpg': () => drawn.jpeg({ quality: 84, progressive: true }),
    '.webp': () => drawn.webp({ quality: 90, effort: 6 }),
    '.png': () => drawn.png({ palette: true, quality: 95, effort: 10 }),
  }
  await kinds[extname(path) as keyof typeof kinds]().toFile(file)
}
