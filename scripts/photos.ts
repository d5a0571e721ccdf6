/**
 * Makes the pictures of the local server's seeded records: photos of models of goods, machines and places, which take
 * some seconds each, faces, logos, advertisements and a video. `npm run photos die banners` makes only these again.
 * Needs Chromium and the font Noto Sans CJK SC.
 */
import type { Sharp } from 'sharp'
import type { Form } from '../server/banners'
import type { Subject } from '../server/pictures'
import { Buffer } from 'node:buffer'
import { readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import process from 'node:process'
import { chromium } from '@playwright/test'
import sharp from 'sharp'
import { createServer } from 'vite'
import { banners } from '../server/banners'
import { subjects } from '../server/pictures'
import { book } from './photos/book'
import { face, licence, logo, office, wechat } from './photos/drawings'

const folder = join(import.meta.dirname, '../server/pictures')
/**
 * A subject with an entry here is drawn as SVG; one without is photographed in the browser.
 */
const drawings: Partial<Record<Subject, (number: number) => string>> = { book, face, logo, office, licence, wechat }
const papers = { red: '#c93a26', blue: '#2463ae', violet: '#6142a6', green: '#1d7f69' }

/** The size of a banner, of its photo, which begins so far down, and of its title. */
const forms: Record<Form, [width: number, height: number, photo: number, top: number, title: number]> = {
  wide: [1050, 450, 450, 0, 60],
  strip: [1050, 240, 240, 0, 56],
  tall: [600, 620, 500, 0, 56],
  splash: [750, 1500, 750, 420, 70],
}

/**
 * A server for the studio's modules alone: `configFile: false` keeps the app's own configuration
 * out of it.
 */
const vite = await createServer({ root: join(import.meta.dirname, 'photos'), configFile: false, logLevel: 'error', server: { port: 0 } })
await vite.listen()
/**
 * SwiftShader renders WebGL in software, so no graphics card is needed.
 */
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM, args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader'] })
const page = await browser.newPage()
// The page only has to be on the server's origin, so that `import("/index.js")` finds the studio.
await page.goto(`${vite.resolvedUrls!.local[0]}index.js`)

/**
 * The studio answers with a data URL, since only plain values come back from the page; what
 * follows the comma is the picture in base64. Without a `paper`, JSON leaves the key out.
 */
async function photograph(subject: Subject, variant: number, options: { size: number, frames: number, paper?: string }) {
  const address = await page.evaluate<string>(`import("/index.js").then(studio => studio.photograph("${subject}", ${variant}, ${JSON.stringify(options)}))`)
  return sharp(Buffer.from(address.split(',')[1], 'base64'))
}

const write = (picture: Sharp, name: string) => picture.webp({ quality: 78, effort: 6 }).toFile(join(folder, `${name}.webp`))

/** The photo, its paper going on to the edges, and the words where it is empty. */
async function advertise(name: string, variant: number, [form, title, line, subject, paper]: typeof banners[keyof typeof banners]) {
  // A wide banner is 1050 by 450 with a photo of 450, so 600 are added on its left and none
  // elsewhere. A splash has 420 above its photo and 1500 - 750 - 420 = 330 below.
  const [width, height, size, top, type] = forms[form]
  const photo = await photograph(subject, variant, { size, frames: 24, paper: papers[paper] })
  const beside = form === 'wide' || form === 'strip'
  const right = beside ? 0 : (width - size) / 2
  const extended = photo.extend({ top, bottom: height - size - top, left: width - size - right, right, extendWith: 'copy' })
  const [x, y, anchor] = beside ? [56, height / 2 - type * 0.1, 'start'] : [width / 2, form === 'tall' ? height - type * 2 : height * 0.17, 'middle']
  const words = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" font-family="Noto Sans CJK SC" fill="#fff" text-anchor="${anchor}">
    <text x="${x}" y="${y}" font-size="${type}" font-weight="700">${title}</text>
    <text x="${x}" y="${y + type * 1.1}" font-size="${type * 0.65}" opacity=".92">${line}</text></svg>`
  // The words' picture has exactly the banner's size; sharp refuses an overlay larger than what it
  // lies on.
  await write(sharp(await extended.png().toBuffer()).composite([{ input: Buffer.from(words) }]), `banner-${name}`)
}

const wanted = process.argv.slice(2)
/**
 * Without arguments everything is made. A name may be a subject, a single banner, `banners` or
 * `video`.
 */
const asked = (name: string) => !wanted.length || wanted.includes(name)

for (const [subject, count] of Object.entries(subjects) as [Subject, number][]) {
  const draw = drawings[subject]
  for (let variant = 0; asked(subject) && variant < count; variant++) {
    const picture = draw
      ? sharp(Buffer.from(draw(variant)), { density: 144 }).resize({ width: { book: 750, licence: 900, wechat: 480 }[subject as string] ?? 240 })
      : await photograph(subject, variant, { size: 600, frames: 40 })
    // Variants count from 0, files from 1.
    await write(picture, `${subject}-${variant + 1}`)
  }
}
for (const [index, [name, banner]] of Object.entries(banners).entries()) {
  // The index counts all banners, asked for or not, so one made again alone keeps its variant.
  // With three variants, the banner at index 4 gets variant 1.
  if (asked('banners') || asked(name))
    await advertise(name, index % subjects[banner[3]], banner)
}

if (asked('video')) {
  // Reads finished photos from the folder, so it comes after the loop that writes them; asked for
  // alone, it needs them from an earlier run.
  const photos = await Promise.all(['building-1', 'workshop-1', 'building-3'].map(async name => `data:image/webp;base64,${await readFile(join(folder, `${name}.webp`), 'base64')}`))
  const address = await page.evaluate<string>(`import("/video.js").then(({ record }) => record(${JSON.stringify(photos)}))`)
  await writeFile(join(folder, 'park.webm'), address.split(',')[1], 'base64')
}

await browser.close()
await vite.close()
