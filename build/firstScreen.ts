import type { Plugin, Rolldown } from 'vite'
import { pages } from '../src/pages.ts'

/** Runs in the page, before anything else. */
function preload(files: string[], screens: Record<string, number[]>) {
  const path = location.hash.slice(1).split('?')[0] || '/pages/guide/guide'
  for (const i of screens[path] || []) {
    const link = document.createElement('link')
    const style = files[i].endsWith('.css')
    link.rel = style ? 'preload' : 'modulepreload'
    link.as = style ? 'style' : 'script'
    link.crossOrigin = ''
    link.href = files[i]
    document.head.append(link)
  }
}

/**
 * The first screen's files load beside the app's own, not after them: a journey less on a slow network.
 * It serves the screens that a start usually leads to, the tabs and what people share.
 */
export function firstScreen(): Plugin {
  return {
    name: 'first-screen',
    transformIndexHtml: {
      order: 'post',
      handler(_, { bundle, chunk: entry }) {
        if (!bundle)
          return
        const chunks = Object.values(bundle).filter(file => file.type === 'chunk')

        function filesOf(chunk: Rolldown.OutputChunk, found = new Set<string>()) {
          if (!found.has(`/${chunk.fileName}`)) {
            found.add(`/${chunk.fileName}`)
            chunk.viteMetadata?.importedCss.forEach(file => found.add(`/${file}`))
            chunk.imports.forEach(file => filesOf(bundle![file] as Rolldown.OutputChunk, found))
          }
          return found
        }

        const loaded = filesOf(entry!)
        const files: string[] = []
        const screens: Record<string, number[]> = {}
        for (const [path, { screen = path, share }] of Object.entries(pages)) {
          const chunk = chunks.find(({ moduleIds }) => moduleIds.some(id => id.endsWith(`/src${screen}.vue`)))
          if (!chunk || !(share || /^\/(?:en_)?pages\//.test(path)))
            continue
          screens[path] = [...filesOf(chunk)].filter(file => !loaded.has(file)).map(file => files.includes(file) ? files.indexOf(file) : files.push(file) - 1)
        }
        return [{ tag: 'script', injectTo: 'head', children: `(${preload})(${JSON.stringify(files)},${JSON.stringify(screens)})` }]
      },
    },
  }
}
