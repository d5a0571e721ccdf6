import type { Plugin } from 'vite'
import { readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'

/** Beside each script and style sheet lies its compressed twin, so that no server packs it anew for each phone. */
export function compressed(): Plugin {
  return {
    name: 'compressed',
    async writeBundle({ dir }, bundle) {
      await Promise.all(Object.keys(bundle).filter(name => /\.(?:m?js|css)$/.test(name)).map(async (name) => {
        const file = join(dir!, name)
        await writeFile(`${file}.gz`, gzipSync(await readFile(file)))
      }))
    },
  }
}
