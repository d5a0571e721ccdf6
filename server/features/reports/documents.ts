import type { Platform } from '../../platform'
import type { Person } from '../../sessions'
import type { Block } from './pdf'
import { sessions } from '../../sessions'
import { makePdf } from './pdf'

/** PDFs that are sent only to whoever may read them, in parts if asked so. Each is made when it is first opened. */
export function documents({ web, use }: Platform) {
  const { signedIn } = use(sessions)
  const made = new Map<string, Promise<Uint8Array>>()

  /** Serves a folder; `find` gives what the user may read there. */
  return (folder: string, find: (id: string, user: Person) => { title: string, blocks: () => Block[] } | undefined) => {
    // A document has one address, and so is made once.
    web.get(`/upload/${folder}/:file{[1-9]\\d*\\.pdf}`, async (c) => {
      const user = signedIn(c.req.header('Api-Token') ?? '')
      const document = user && find(c.req.param('file').replace('.pdf', ''), user)
      if (!document)
        return c.text('', 403)

      if (!made.has(c.req.path))
        made.set(c.req.path, makePdf(document.title, document.blocks()))
      const body = await made.get(c.req.path)!
      const headers = { 'Content-Type': 'application/pdf', 'Accept-Ranges': 'bytes', 'Cache-Control': 'private, max-age=3600', 'Vary': 'Api-Token' }
      const range = /^bytes=(\d+)-(\d*)$/.exec(c.req.header('Range') ?? '')
      if (!range)
        return c.body(body as Uint8Array<ArrayBuffer>, 200, { ...headers, 'Content-Length': String(body.length) })
      const from = Number(range[1])
      const part = body.slice(from, range[2] ? Number(range[2]) + 1 : undefined)
      return c.body(part, 206, { ...headers, 'Content-Range': `bytes ${from}-${from + part.length - 1}/${body.length}` })
    })
  }
}
