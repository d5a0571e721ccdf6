import type { Action, Platform } from './platform'
import type { Person } from './sessions'
import { Buffer } from 'node:buffer'
import { randomUUID } from 'node:crypto'
import { avatar } from './pictures'
import { no, ok, texts } from './replies'

interface StoredFile {
  type: string
  body: string | Buffer
  uuid: number
}

const kinds = /^(?:image\/(?:jpeg|png|gif|webp)|audio\/[\w.+-]+|video\/webm)/
const sizeLimit = 20 * 1024 * 1024

/** Pictures of the seeded records and whatever users upload. */
export function files({ web }: Platform) {
  const stored = new Map<string, StoredFile>()

  function serve(path: string) {
    const file = stored.get(path)
    return file
      ? new Response(file.body as BodyInit, { headers: { 'Content-Type': file.type, 'Cache-Control': 'max-age=60', 'X-Content-Type-Options': 'nosniff' } })
      : new Response('', { status: 404 })
  }
  web.get('/upload/*', c => serve(c.req.path))
  web.get('/static/Member/face/*', c => serve(c.req.path))

  web.get('/timthumb.php', (c) => {
    const { src = '', w = '', h = '' } = c.req.query()
    const { origin } = new URL(c.req.url)
    const { pathname } = URL.canParse(src, origin) && new URL(src, origin).origin === origin ? new URL(src, origin) : { pathname: '' }
    const file = stored.get(pathname)
    if (file)
      return c.body(thumbnail(file, Number(w) || 300, Number(h) || 300), { headers: { 'Content-Type': 'image/svg+xml' } })
    return pathname.startsWith('/static/') ? c.redirect(pathname) : c.notFound()
  })

  async function save(file: File, user: Person): Promise<string> {
    if (!kinds.test(file.type) || file.size > sizeLimit)
      throw no(400, ['文件格式不支持或文件过大', 'This file is too large or of the wrong type'])
    const path = `/upload/${file.type.startsWith('image') ? 'image' : 'voice'}/${randomUUID()}`
    stored.set(path, { type: file.type, body: Buffer.from(await file.arrayBuffer()), uuid: user.id })
    return path
  }

  function draw(name: string, svg: string): string {
    const path = `/upload/${name}.png`
    stored.set(path, { type: 'image/svg+xml', body: svg, uuid: 0 })
    return path
  }

  const faces = [1, 2, 3, 4].map((number) => {
    const path = `/static/Member/face/avatar${number}.png`
    stored.set(path, { type: 'image/svg+xml', body: avatar(number * 5), uuid: 0 })
    return path
  })

  /** The endpoint of every upload: the stored file's path is `data.url`. */
  const upload: Action<Person> = async ({ file, user }) => {
    if (!file)
      return no(400, texts.noFile)
    return ok({ url: await save(file, user) }, ['上传成功', 'Uploaded'])
  }

  return {
    /** Keeps a drawn picture; the result is its path. */
    draw,
    save,
    upload,
    /** True for a picture that the user may show: a built-in avatar or an upload of that user. */
    mayUse: (path: string, user: Person) => faces.includes(path) || stored.get(path)?.uuid === user.id,
  }
}

/** The middle of a picture, cut to this size. */
function thumbnail({ type, body }: StoredFile, width: number, height: number): string {
  const size = `width="${width}" height="${height}"`
  const cut = 'preserveAspectRatio="xMidYMid slice"'
  return typeof body === 'string'
    ? body.replace(/width="\d+" height="\d+"/, `${size} ${cut}`)
    : `<svg xmlns="http://www.w3.org/2000/svg" ${size}><image href="data:${type};base64,${body.toString('base64')}" width="100%" height="100%" ${cut}/></svg>`
}
