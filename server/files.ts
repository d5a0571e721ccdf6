import type { Action, Platform } from './platform'
import type { Person } from './sessions'
import { Buffer } from 'node:buffer'
import { randomUUID } from 'node:crypto'
import { readFile } from 'node:fs/promises'
import { basename, extname, join } from 'node:path'
import { no, ok } from './replies'
import { sharp } from './sharp'

interface Content {
  type: string
  body: Buffer
}

interface StoredFile extends Content {
  uuid: number
}

// Other formats can be made to hold the platform up for long.
sharp.block({ operation: ['VipsForeignLoad'] })
sharp.unblock({ operation: ['Jpeg', 'Png', 'Nsgif', 'Webp'].map(format => `VipsForeignLoad${format}`) })

/** What the seeded records show, by the end of its name. */
const seeded: Record<string, string> = { '.webp': 'image/webp', '.webm': 'video/webm' }
export const sizeLimit = 20 * 1024 * 1024
export const unfit = ['文件过大或格式不支持，请换一个', 'This file is too large or of the wrong type. Please choose another'] as const
const widestThumbnail = 1200
const mostThumbnails = 300

/** What a picture is by its content. Those drawn in several passes are much more work, and may have as many pixels as phones take at most. */
async function look(body: Buffer) {
  const picture = await sharp(body).metadata()
  const most = picture.isProgressive || picture.format === 'gif' ? 25_000_000 : 100_000_000
  return picture.width * picture.height < most ? picture : undefined
}

/** Anybody may choose one of these as avatar. */
const faces = [1, 2, 3, 4].map(number => `/static/Member/face/avatar${number}.png`)

/** Whatever users upload, and the pictures of the seeded records. */
export function files({ web }: Platform) {
  const uploads = new Map<string, StoredFile>()
  const thumbnailOf = thumbnails()

  async function find(path: string) {
    const upload = uploads.get(path)
    const type = seeded[extname(path)]
    if (upload || !type)
      return upload
    const body = await readFile(join(import.meta.dirname, 'pictures', basename(path))).catch(() => undefined)
    return body && { type, body }
  }

  // No file ever changes under its name.
  const answer = ({ type, body }: Content) =>
    new Response(body as BodyInit, { headers: { 'Content-Type': type, 'Cache-Control': 'max-age=604800', 'X-Content-Type-Options': 'nosniff' } })

  web.get('/upload/*', async (c, next) => {
    const file = await find(c.req.path)
    return file ? answer(file) : next()
  })

  web.get('/timthumb.php', async (c) => {
    const { src = '', w = '', h = '' } = c.req.query()
    // Behind a proxy it doesn't know its own address.
    const { pathname } = URL.canParse(src, c.req.url) ? new URL(src, c.req.url) : { pathname: '' }
    const file = await find(pathname)
    if (file)
      return answer(await thumbnailOf(pathname, file, Number(w), Number(h)))
    return pathname.startsWith('/static/') ? c.redirect(pathname) : c.notFound()
  })

  /** Keeps a picture, which is known by its content, or a file of another `type`. */
  async function save(file: File | undefined, user: Person, type = ''): Promise<string> {
    if (!file)
      throw no(400, ['请选择文件', 'Please choose a file'])
    const body = Buffer.from(await file.arrayBuffer())
    const picture = type ? undefined : await look(body).catch(() => undefined)
    if (!(type || picture) || !file.size || file.size > sizeLimit)
      throw no(400, unfit)
    const path = `/upload/${picture ? 'image' : 'voice'}/${randomUUID()}`
    uploads.set(path, { type: type || `image/${picture!.format}`, body, uuid: user.id })
    return path
  }

  /** The endpoint of every upload: the stored file's path is `data.url`. */
  const upload: Action<Person> = async ({ file, user }) => ok({ url: await save(file, user) }, ['上传成功', 'Uploaded'])

  /** True for a picture that the user may show: a built-in avatar or an upload of that user. */
  const mayUse = (path: string, user: Person) => faces.includes(path) || uploads.get(path)?.uuid === user.id

  /** Ends a request that names others' pictures; those of `before` stay. */
  function needOwn(user: Person, paths: string[], before: (string | undefined)[] = []) {
    if (paths.some(path => !before.includes(path) && !mayUse(path, user)))
      throw no(400, ['图片无效，请重新上传', 'Please upload the pictures again'])
  }

  return {
    save,
    upload,
    mayUse,
    needOwn,
  }
}

/** Makes each thumbnail once, one after another: several at once would keep everybody waiting. */
function thumbnails() {
  const made = new Map<string, ReturnType<typeof thumbnail>>()
  let last: Promise<unknown> = Promise.resolve()

  return (path: string, file: Content, width: number, height: number) => {
    const name = `${path} ${width} ${height}`
    let known = made.get(name)
    if (!known) {
      last = known = last.then(() => thumbnail(file, width, height))
      made.set(name, known)
      if (made.size > mostThumbnails)
        made.delete(made.keys().next().value!)
    }
    return known
  }
}

/** The middle of a picture in this size; a side of no length follows the other. What can't be read as a picture stays as it is. */
async function thumbnail(file: Content, width: number, height: number) {
  const [w, h] = [width, height].map(length => length ? Math.round(Math.min(Math.max(length, 1), widestThumbnail)) : undefined)
  const body = file.type.startsWith('image/') && await sharp(file.body).rotate().resize(w, h).webp().toBuffer().catch(() => undefined)
  return body ? { type: 'image/webp', body } : file
}
