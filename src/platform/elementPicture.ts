/** The fonts that icons are drawn with; they lie within the styles. */
function fonts() {
  const rules = [...document.styleSheets].flatMap(({ cssRules }) => [...cssRules])
  return rules.filter(rule => rule instanceof CSSFontFaceRule).map(({ cssText }) => cssText).join('\n')
}

/** Draws a page element as a data address: whole, on white, three picture pixels to each of the layout. */
export async function drawElement(element: HTMLElement, type: 'image/jpeg' | 'image/png'): Promise<string> {
  const { domToDataUrl } = await import('modern-screenshot')
  return domToDataUrl(element, {
    type,
    quality: 0.92,
    scale: 3,
    backgroundColor: '#ffffff',
    font: { cssText: fonts() },
    timeout: 6000,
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
