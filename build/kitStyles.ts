import type { Plugin } from 'vite'
import { Buffer } from 'node:buffer'
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

/**
 * The control kit's styles lie in a layer of their own, so that the app's win whichever file comes first. Its icon font
 * leaves the CSS that every start loads: it comes when one of its icons shows.
 */
export function kitStyles(): Plugin {
  let folder: string
  return {
    name: 'kit-styles',
    enforce: 'pre',
    configResolved: ({ cacheDir }) => void (folder = cacheDir),
    transform: {
      filter: { id: /node_modules\/vant\/.*\.css/ },
      handler(css) {
        const styles = css.replace(/src:url\(data:[^,]+,([^)]+)\)[^}]+/, (_, font) => {
          const file = join(folder, 'kit-icons.woff2')
          mkdirSync(folder, { recursive: true })
          writeFileSync(file, Buffer.from(font, 'base64'))
          return `src:url(${file})`
        })
        return `@layer kit { ${styles} }`
      },
    },
  }
}
