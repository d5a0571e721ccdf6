import type { Services } from './documentWorker'
import { bring } from './lost'
import { NoAnswer } from './request'

/** A rectangle on a page, in widths of the page. */
export interface Area {
  left: number
  top: number
  width: number
  height: number
}

/** PDFs are read and drawn beside the app, which stays free to scroll. */
let worker: Worker | undefined
const answers = new Map<number, (answer: { result?: any, failed?: boolean }) => void>()
let lastId = 0

/** Loads what reads a PDF. A screen that is about to open one calls it while it still asks the server. */
export function prepareReader() {
  // Beside its page an old phone can't draw.
  if (!window.OffscreenCanvas)
    return bring(() => import('./documentWorker'))
  if (worker)
    return worker
  worker = new Worker(new URL('./documentWorker.ts', import.meta.url), { type: 'module' })
  worker.onmessage = ({ data }) => answers.get(data.id)!(data)
  worker.onerror = () => {
    worker = undefined
    answers.forEach(answer => answer({ failed: true }))
  }
  return worker
}

async function ask<Name extends keyof Services>(name: Name, ...fields: Parameters<Services[Name]>): Promise<Awaited<ReturnType<Services[Name]>>> {
  const reader = await prepareReader()
  if ('services' in reader)
    return (reader.services[name] as (...fields: unknown[]) => any)(...fields)
  const id = ++lastId
  return new Promise<any>((resolve, reject) => {
    answers.set(id, ({ result, failed }) => {
      answers.delete(id)
      if (failed)
        reject(new NoAnswer())
      else
        resolve(result)
    })
    reader.postMessage({ id, name, fields })
  })
}

export type PdfDocument = NonNullable<Awaited<ReturnType<typeof openDocument>>>

/** Opens a PDF, if the server has it; `height` is that of its first page, in widths. */
export async function openDocument(url: string, headers: Record<string, string>) {
  const document = ++lastId
  const facts = await ask('open', document, url, headers)
  return facts && {
    ...facts,
    /** The height of a page, in widths. */
    measure: (number: number) => ask('measure', document, number),
    /** Draws a part of a page, as sharp as the screen is where the whole page is so many pixels wide. */
    draw(number: number, width: number, area: Area) {
      const drawing = ++lastId
      return {
        drawn: ask('draw', drawing, document, number, width * devicePixelRatio, area),
        stop: () => ask('stop', drawing),
      }
    },
    close: () => ask('close', document),
  }
}
