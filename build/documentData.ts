import type { Plugin } from 'vite'
import { readdir, readFile } from 'node:fs/promises'

const library = 'node_modules/pdfjs-dist'

/** The character maps, fonts and decoders that a PDF may expect its reader to have. Each is fetched by its own name when it is needed. */
export function documentData(): Plugin {
  return {
    name: 'document-data',
    apply: 'build',
    async generateBundle() {
      for (const folder of ['cmaps', 'standard_fonts', 'wasm', 'iccs']) {
        for (const name of await readdir(`${library}/${folder}`))
          this.emitFile({ type: 'asset', fileName: `assets/documents/${folder}/${name}`, source: await readFile(`${library}/${folder}/${name}`) })
      }
    },
  }
}
