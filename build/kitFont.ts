import type { Plugin } from 'vite'
import { Buffer } from 'node:buffer'
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

/** Takes the control kit's icon font out of the CSS that every start loads: it comes when one of its icons shows. */
export function kitFont(): Plugin {
  let folder: string
  return {
    name: 'kit-font',
    enforce: 'pre',
    configResolved: ({ cacheDir }) => void (folder = cacheDir),
    transform: {
      filter: { id: /vant\/es\/icon\/index\.css/ },
      handler(css) {
        const file = join(folder, 'kit-icons.woff2')
        return css.replace(/src:url\(data:[^,]+,([^)]+)\)[^}]+/, (_, font) => {
          mkdirSync(folder, { recursive: true })
          writeFileSync(file, Buffer.from(font, 'base64'))
          return `src:url(${file})`
        })
      },
    },
  }
}
