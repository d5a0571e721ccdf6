/**
 * Where the browser translates the page, it puts `<font>` elements in the place of texts, and nobody sees any more what the app writes
 * there. A text that changes takes its place back; the browser then translates it anew.
 */
const places = new WeakMap<Node, ChildNode>()

const observer = new MutationObserver((changes) => {
  for (const { type, target, removedNodes, addedNodes, previousSibling } of changes) {
    if (type === 'characterData' && !target.parentNode)
      places.get(target)?.replaceWith(target)
    const place = [addedNodes[0], previousSibling].find(node => node?.nodeName === 'FONT')
    for (const text of removedNodes) {
      if (place && text instanceof Text) {
        places.set(text, place as ChildNode)
        observer.observe(text, { characterData: true })
      }
    }
  }
})
observer.observe(document, { childList: true, subtree: true })
