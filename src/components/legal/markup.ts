/**
 * The legal texts are Markdown with a few additions: __underlined__, ==accent==,
 * "> " lines that date the text, "= " a centred line, [目录] the contents, "---" the end of the cover.
 * A line end inside a paragraph is kept.
 */
export interface Block {
  type: 'title' | 'chapter' | 'section' | 'edition' | 'centred' | 'point' | 'text' | 'contents' | 'table'
  text: string
}

const marks: Record<string, Block['type']> = {
  '#': 'title',
  '##': 'chapter',
  '###': 'section',
  '>': 'edition',
  '=': 'centred',
  '-': 'point',
}

export function toBlocks(source: string): Block[] {
  return source.trim().split(/\n{2,}/).map((text) => {
    if (text === '[目录]')
      return { type: 'contents', text }
    if (text.startsWith('|'))
      return { type: 'table', text }
    const mark = text.slice(0, text.indexOf(' '))
    return mark in marks ? { type: marks[mark], text: text.slice(mark.length + 1) } : { type: 'text', text }
  })
}

/** The first row holds the headers; the second only separates them in Markdown. */
export function toTable(text: string) {
  const [headers, , ...rows] = text.split('\n')
    .map(line => line.split('|').slice(1, -1).map(cell => cell.trim().replaceAll('<br>', '\n')))
  return { headers, rows }
}

interface Run {
  text: string
  emphasis: string[]
  link?: string
}

export function toRuns(text: string): Run[] {
  const open = new Set<string>()
  return text.split(/(\*\*|__|==|\[.+?\]\(.+?\))/).flatMap((piece) => {
    if (['**', '__', '=='].includes(piece)) {
      if (!open.delete(piece))
        open.add(piece)
      return []
    }
    const [, label, link] = piece.match(/^\[(.+)\]\((.+)\)$/) ?? []
    return piece ? { text: label ?? piece, emphasis: [...open], link } : []
  })
}
