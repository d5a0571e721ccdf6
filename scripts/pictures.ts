import { execFileSync } from 'node:child_process'
import { mkdirSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import { badges } from './pictures/badges'
import { brand } from './pictures/brand'
import { courses } from './pictures/courses'
import { covers } from './pictures/covers'
import { erp } from './pictures/erp'
import { guide } from './pictures/guide'
import { icons } from './pictures/icons'
import { invite } from './pictures/invite'
import { members } from './pictures/members'
import { avatars } from './pictures/people'
import { states } from './pictures/states'

// Draws every packaged picture into public/. Needs ImageMagick and the font Noto Sans CJK SC.
const pictures = { ...badges, ...brand, ...courses, ...covers, ...erp, ...guide, ...icons, ...invite, ...members, ...avatars, ...states }

const pngs: string[] = []

for (const [path, { svg, width }] of Object.entries(pictures)) {
  const file = join(import.meta.dirname, '../public', path)
  const png = new Resvg(svg, { fitTo: { mode: 'width', value: width }, font: { loadSystemFonts: svg.includes('<text') } }).render().asPng()
  mkdirSync(dirname(file), { recursive: true })
  if (path.endsWith('.jpg')) {
    execFileSync('convert', ['png:-', '-strip', '-quality', '84', '-interlace', 'JPEG', file], { input: png })
  }
  else {
    writeFileSync(file, png)
    pngs.push(file)
  }
}

// The same pixels in far fewer bytes.
execFileSync('mogrify', ['-strip', '-define', 'png:compression-level=9', '-define', 'png:compression-filter=5', '-define', 'png:exclude-chunk=date,time', ...pngs])
