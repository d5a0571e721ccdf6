import { pictureFile } from './files'
import { bring } from './lost'
import { sleep } from './sleep'
import { canvasPixels } from './system'

/** The fonts that icons are drawn with; they lie within the styles. */
function fonts() {
  const rules = [...document.styleSheets].flatMap(({ cssRules }) => [...cssRules])
  return rules.filter(rule => rule instanceof CSSFontFaceRule).map(({ cssText }) => cssText).join('\n')
}

/** Draws a page element as a data address: whole, on white, three picture pixels to each of the layout, or as many as a canvas has room for. */
export async function drawElement(element: HTMLElement, type: 'image/jpeg' | 'image/png'): Promise<string> {
  const { domToDataUrl } = await bring(() => import('modern-screenshot'))
  const { width, height } = element.getBoundingClientRect()
  return domToDataUrl(element, {
    type,
    quality: 0.92,
    scale: Math.min(3, Math.sqrt(canvasPixels / (width * height))),
    backgroundColor: '#ffffff',
    font: { cssText: fonts() },
    timeout: 6000,
    async fetchFn(url) {
      // The copy takes it from the browser's cache, which then holds it with the leave to read it.
      await Promise.race([pictureFile(url), sleep(6000)]).catch(() => {})
      return false
    },
    onCloneEachNode(node) {
      // Browsers report another display for texts cut after some lines, and the copy would lose their "…".
      if (node instanceof HTMLElement && Number(node.style.webkitLineClamp))
        node.style.display = '-webkit-box'
    },
    onCreateForeignObjectSvg(svg) {
      // The copy takes what an icon reads as for a part of what it shows.
      for (const style of svg.querySelectorAll('style'))
        style.textContent = style.textContent!.replaceAll(/(content: '.) \/ '/gu, '$1\'')
    },
  })
}
