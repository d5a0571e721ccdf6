import type { PDFDocumentLoadingTask, PDFDocumentProxy, PDFPageProxy, RenderTask } from 'pdfjs-dist'
import type { Area } from './documents'
import { getDocument, InvalidPDFException, PDFWorker, RenderingCancelledException, ResponseException } from 'pdfjs-dist'
import Parser from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs?worker'
import { DocumentFilters, newCanvas, surroundings } from './documentFilters'
import { NoAnswer } from './request'

/** Fonts and tables that PDFs rely on. */
const data = `${location.origin}${import.meta.env.DEV ? '/node_modules/pdfjs-dist' : '/assets/documents'}`

/** What parses PDFs. `lost` ends when it couldn't be loaded; then it's made anew with the next request. */
let parser: { worker: PDFWorker, lost: Promise<never> } | undefined

function startParser() {
  const port = new Parser()
  const lost = new Promise<never>((_, reject) => port.onerror = () => {
    parser = undefined
    reject(new NoAnswer())
  })
  return { worker: new PDFWorker({ port: port as never }), lost }
}
parser = startParser()

/** What is open, by its number. After a failure it is opened anew with the next request. */
const documents = new Map<number, { url: string, headers: Record<string, string>, task?: PDFDocumentLoadingTask }>()
/** what is to be drawn, with the task of the one that is being drawn */
const drawings = new Map<number, RenderTask | undefined>()
let lastDrawing: Promise<unknown> = Promise.resolve()

function load(url: string, httpHeaders: Record<string, string>, worker: PDFWorker) {
  return getDocument({
    url: new URL(url),
    httpHeaders,
    worker,
    verbosity: 0,
    // Of a large one only the parts are fetched that the pages shown need.
    disableAutoFetch: true,
    disableStream: true,
    isEvalSupported: false,
    useWorkerFetch: true,
    cMapUrl: `${data}/cmaps/`,
    standardFontDataUrl: `${data}/standard_fonts/`,
    wasmUrl: `${data}/wasm/`,
    iccUrl: `${data}/iccs/`,
    ownerDocument: surroundings,
    FilterFactory: DocumentFilters,
  })
}

async function withPage<T>(number: number, pageNumber: number, run: (page: PDFPageProxy, pdf: PDFDocumentProxy) => T): Promise<Awaited<T>> {
  const document = documents.get(number)!
  const { worker, lost } = parser ??= startParser()
  const task = document.task ??= load(document.url, document.headers, worker)
  try {
    const pdf = await Promise.race([task.promise, lost])
    return await run(await pdf.getPage(pageNumber), pdf)
  }
  catch (error) {
    // What it couldn't fetch once, an open document never asks for again.
    if (document.task === task && !(error instanceof RenderingCancelledException)) {
      document.task = undefined
      task.destroy()
    }
    throw error
  }
}

function heightOf(page: PDFPageProxy) {
  const { width, height } = page.getViewport({ scale: 1 })
  return height / width
}

export const services = {
  /** Gives nothing where the server has no such document, or something else in its place. */
  async open(document: number, url: string, headers: Record<string, string>) {
    documents.set(document, { url, headers })
    try {
      return await withPage(document, 1, (page, { numPages }) => ({ count: numPages, height: heightOf(page) }))
    }
    catch (error) {
      if (!(error instanceof InvalidPDFException) && !(error instanceof ResponseException && error.missing))
        throw error
    }
  },

  measure: (document: number, number: number) => withPage(document, number, heightOf),

  /** One after the other: what is seen first isn't kept waiting by what was asked for after it. Gives nothing when it has been stopped. */
  async draw(drawing: number, document: number, number: number, pixels: number, { left, top, width, height }: Area) {
    drawings.set(drawing, undefined)
    const turn = lastDrawing
    let end!: () => void
    lastDrawing = new Promise<void>(resolve => end = resolve)
    await turn
    try {
      if (!drawings.has(drawing))
        return
      return await withPage(document, number, async (page) => {
        const canvas = newCanvas(width * pixels, height * pixels)
        const scale = pixels / page.getViewport({ scale: 1 }).width
        const task = page.render({ canvas, viewport: page.getViewport({ scale, offsetX: -left * pixels, offsetY: -top * pixels }) })
        drawings.set(drawing, task)
        await task.promise
        page.cleanup()
        const picture = await createImageBitmap(canvas)
        // Old phones keep its memory.
        canvas.width = 0
        return picture
      })
    }
    catch (error) {
      if (drawings.has(drawing))
        throw error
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
    documents.get(document)?.task?.destroy()
    documents.delete(document)
  },
}
export type Services = typeof services

// An old phone's page calls them itself.
if (!globalThis.document) {
  globalThis.onmessage = async ({ data: { id, name, fields } }) => {
    try {
      const result = await (services[name as keyof Services] as (...fields: unknown[]) => unknown)(...fields)
      postMessage({ id, result }, { transfer: result instanceof ImageBitmap ? [result] : [] })
    }
    catch {
      postMessage({ id, failed: true })
    }
  }
}
