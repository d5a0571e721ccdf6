// @vitest-environment node
import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { expect, it } from 'vitest'
import { banner, banners } from './banners'
import { picture, subjects } from './pictures'
import { sharp } from './sharp'
import { newPlatform, signIn } from './testing'

const platform = newPlatform()
const load = (path: string) => platform.web.request(`http://localhost${path}`)
/**
 * `src` is a full address on another host than the request, and only its path counts. It is
 * encoded so that it stays one parameter; `size` is added as it is and brings its own `&`.
 */
const thumbnail = (src: string, size = '') => load(`/timthumb.php?src=${encodeURIComponent(`https://korvane.example${src}`)}${size}`)
const dot = { create: { width: 1, height: 1, channels: 3, background: 'red' } } as const

it('cuts thumbnails to the size asked for', async () => {
  const { api } = await signIn(platform, 1)
  const photo = await sharp({ create: { width: 60, height: 20, channels: 3, background: 'red' } }).jpeg().toBuffer()
  const { data: { url } } = await api('auth.center/upload', { image: new File([photo as BlobPart], 'photo.jpg', { type: 'image/jpeg' }) })
  // The upload is 60×20. For 90×40 it is scaled by two to 120×40 and the middle 90 are kept. With
  // a height of 0 the side follows the width: 30 wide gives 10. The picture in between is a seeded
  // one, read from disk instead of the uploads.
  for (const [path, size, expected] of [[url, '&w=90&h=40', [90, 40]], [picture('die'), '&w=90&h=40', [90, 40]], [url, '&w=30&h=0', [30, 10]]] as const) {
    const { width, height } = await sharp(await (await thumbnail(path, size)).arrayBuffer()).metadata()
    expect([width, height]).toEqual(expected)
  }
})

// The first value is the type the browser claims, the second the one served afterwards, undefined
// where the upload is refused. TIFF and SVG are real pictures, but their loaders are blocked; the
// last case is an empty file.
it.each([
  ['text/html', 'image/png', sharp(dot).png()],
  ['image/png', 'image/gif', sharp(dot).gif()],
  ['image/png', undefined, sharp(dot).tiff()],
  ['image/png', undefined, '<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>'],
  ['image/png', undefined, ''],
])('knows an upload sent as %s by its content: %s', async (type, kept, content) => {
  const { api } = await signIn(platform, 1)
  const image = new File([typeof content === 'string' ? content : await content.toBuffer() as BlobPart], 'photo.png', { type })
  for (const endpoint of ['auth.center/upload', 'auth.Workerman/uploadImg']) {
    const { code, data } = await api(endpoint, { image })
    expect(code).toBe(kept ? 200 : 400)
    // One endpoint answers with an object that has a `url`, the other with the path itself. For a
    // refused upload `kept` is undefined, so nothing is loaded and undefined is compared with
    // itself.
    expect(kept && (await load(data.url ?? data)).headers.get('Content-Type')).toBe(kept)
  }
})

// The first path tries to leave the folder, the second has the ending of a seeded picture but no
// file on disk, and the third could only be an upload.
it.each([
  '/upload/../package.json.webp',
  '/upload/nothing.webp',
  '/upload/image/nothing',
])('has no file %s', async (path) => {
  expect((await load(path)).status).toBe(404)
  expect((await thumbnail(path)).status).toBe(404)
})

it('has every picture that seeded records may name', () => {
  const paths = [
    ...Object.entries(subjects).flatMap(([subject, count]) => Array.from({ length: count }, (_, variant) => picture(subject as keyof typeof subjects, variant))),
    ...Object.keys(banners).map(name => banner(name as keyof typeof banners)),
  ]
  // Keeps the paths without a file, so a failure lists exactly which pictures are absent.
  expect(paths.filter(path => !existsSync(join(import.meta.dirname, 'pictures', path.replace('/upload/', ''))))).toEqual([])
})
