import type { PDFDocumentProxy, PDFPageProxy, RenderTask } from 'pdfjs-dist'
import type { Area } from './documents'
import { getDocument, PDFWorker } from 'pdfjs-dist'
import parser from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs?url'

/** What a PDF may expect its reader to have. */
const data = `${location.origin}${import.meta.env.DEV ? '/node_modules/pdfjs-dist' : '/assets/documents'}`

/** Stands for the window's document, which a worker hasn't got. */
const surroundings = { fonts: (globalThis as unknown as Document).fonts, createElement: () => new OffscreenCanvas(1, 1) }

/** Without a window there are none. */
class NoFilters {
  addFilter = () => 'none'
  addAlphaFilter = () => 'none'
  addLuminosityFilter = () => 'none'
  destroy() {}
}

const worker = new PDFWorker({ port: new Worker(parser, { type: 'module' }) as never })
const documents = new Map<number, PDFDocumentProxy>()
/** what is to be drawn, with the task of the one that is being drawn */
const drawings = new Map<number, RenderTask | undefined>()
let before: Promise<unknown> = Promise.resolve()

function heightOf(page: PDFPageProxy) {
  const { width, height } = page.getViewport({ scale: 1 })
  return height / width
}

const services = {
  async open(document: number, url: string, httpHeaders: Record<string, string>) {
    const task = getDocument({
      url: new URL(url),
      httpHeaders,
      worker,
      // Of a large one only the parts are fetched that the pages shown need.
      disableAutoFetch: true,
      disableStream: true,
      isEvalSupported: false,
      useWorkerFetch: true,
      cMapUrl: `${data}/cmaps/`,
      standardFontDataUrl: `${data}/standard_fonts/`,
      wasmUrl: `${data}/wasm/`,
      iccUrl: `${data}/iccs/`,
      ownerDocument: surroundings as never,
      FilterFactory: NoFilters,
    })
    const pdf = await task.promise
    documents.set(document, pdf)
    return { count: pdf.numPages, height: heightOf(await pdf.getPage(1)) }
  },

  async measure(document: number, number: number) {
    return heightOf(await documents.get(document)!.getPage(number))
  },

  /** One after the other: what is seen first isn't kept waiting by what was asked for after it. */
  async draw(drawing: number, document: number, number: number, pixels: number, { left, top, width, height }: Area) {
    drawings.set(drawing, undefined)
    const turn = before
    let end!: () => void
    before = new Promise<void>(resolve => end = resolve)
    await turn
    try {
      if (!drawings.has(drawing))
        throw new Error('stopped')
      const page = await documents.get(document)!.getPage(number)
      const canvas = new OffscreenCanvas(width * pixels, height * pixels)
      const scale = pixels / page.getViewport({ scale: 1 }).width
      const task = page.render({ canvas: canvas as never, viewport: page.getViewport({ scale, offsetX: -left * pixels, offsetY: -top * pixels }) })
      drawings.set(drawing, task)
      await task.promise
      page.cleanup()
      return canvas.transferToImageBitmap()
    }
    finally {
      drawings.delete(drawing)
      end()
    }
  },

  stop(drawing: number) {
    drawings.get(drawing)?.cancel()
    drawings.delete(drawing)
  },

  close(document: number) {
    documents.get(document)?.loadingTask.destroy()
    documents.delete(document)
  },
}
export type Services = typeof services

globalThis.onmessage = async ({ data: { id, name, fields } }) => {
  try {
    const result = await (services[name as keyof Services] as (...fields: unknown[]) => unknown)(...fields)
    postMessage({ id, result }, { transfer: result instanceof ImageBitmap ? [result] : [] })
  }
  catch {
    postMessage({ id, failed: true })
  }
}
