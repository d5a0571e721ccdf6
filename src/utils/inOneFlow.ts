/** The paragraphs of a text one after the other, for a card's few lines. Between "。" and the next a browser would leave a gap. */
export const inOneFlow = (text = '') => text.replace(/([。；！？])\s+/g, '$1')
