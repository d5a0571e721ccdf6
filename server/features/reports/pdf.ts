/*
 * Turns blocks into the bytes of a PDF by writing the drawing operators of each page itself. The
 * operators of the page in hand gather in drawing, and y is the height of the pen above the lower
 * edge, so it falls as the page fills. draw asks room or together for space, and these end a full
 * page and begin the next. A page enters the document in endPage alone, which therefore has to
 * follow the last block.
 */
import { PDFDocument, PDFName, PDFString, StandardFonts } from 'pdf-lib'

/** What a document is made of, from top to bottom. */
export type Block
  = | { title: string, note: string }
    | { heading: string }
    | { text: string }
    | { bars: [name: string, value: number][], unit: string }
    | { rows: string[][] }

/** half a sheet: it is read on phones */
const [width, height] = [420, 595]
const margin = 36
const inner = width - 2 * margin
/**
 * Fill colours as PDF operators: g sets a grey from 0, black, to 1, white, and rg a mix of red,
 * green and blue.
 */
const ink = '.13 g'
const soft = '.42 g'
const pale = '.95 g'
const red = '.95 .15 .05 rg'

/** Chinese letters come from the reader's own fonts, which keeps a book of hundreds of pages small. */
function chineseFont({ context }: PDFDocument) {
  const name = 'STHeiti-Regular'
  // DW makes each letter as wide as the font size, which paragraph relies on when it measures a
  // line.
  const letters = context.register(context.obj({
    Type: 'Font',
    Subtype: 'CIDFontType0',
    BaseFont: name,
    CIDSystemInfo: { Registry: PDFString.of('Adobe'), Ordering: PDFString.of('GB1'), Supplement: 5 },
    DW: 1000,
    FontDescriptor: context.register(context.obj({ Type: 'FontDescriptor', FontName: name, Flags: 4, FontBBox: [0, -200, 1000, 900], ItalicAngle: 0, Ascent: 880, Descent: -120, CapHeight: 700, StemV: 80 })),
  }))
  // This encoding reads UTF-16 codes, hence the four hex digits a letter in write.
  return context.register(context.obj({ Type: 'Font', Subtype: 'Type0', BaseFont: `${name}-UniGB-UTF16-H`, Encoding: 'UniGB-UTF16-H', DescendantFonts: [letters] }))
}

const hex = (text: string, digits: number) => Array.from(text, letter => letter.charCodeAt(0).toString(16).padStart(digits, '0')).join('')

/** Where each column of a table begins: they share its width by their longest cells. */
function columnsOf(rows: string[][]) {
  // A Latin letter counts as half a Chinese one: 0.8 mm is 3 long.
  const lengthOf = (text: string) => text.length - (text.match(/[\x20-\x7E]/g)?.length ?? 0) / 2
  // The first row sets the number of columns; a later row with fewer cells would throw.
  const longest = rows[0].map((_, column) => 1 + Math.max(...rows.map(row => lengthOf(row[column]))))
  const whole = longest.reduce((sum, length) => sum + length)
  let end = 0
  return longest.map((length) => {
    const begin = end
    // Longest cells of 5 and 2 make shares of 6 and 3, so of the 348 points the columns begin at 0
    // and 232.
    end += length / whole * inner
    return begin
  })
}

/** A PDF with these blocks, one below the other. */
export async function makePdf(title: string, blocks: Block[]): Promise<Uint8Array> {
  const pdf = await PDFDocument.create()
  pdf.setTitle(title)
  const latin = await pdf.embedFont(StandardFonts.Helvetica)
  const fonts = pdf.context.obj({ Latin: latin.ref, Han: chineseFont(pdf) })
  let drawing: string[] = []
  let y = 0

  function fill(colour: string, x: number, y: number, width: number, height: number) {
    drawing.push(`${colour} ${x} ${y} ${width} ${height} re f`)
  }

  function write(text: string, x: number, y: number, size: number, colour = ink) {
    const runs = text.match(/[\x20-\x7E]+|[^\x20-\x7E]+/g)?.map(run => run < '\x7F' ? `/Latin ${size} Tf <${hex(run, 2)}> Tj` : `/Han ${size} Tf <${hex(run, 4)}> Tj`)
    drawing.push(`${colour} BT ${x} ${y} Td ${runs?.join(' ')} ET`)
  }

  function endPage() {
    const page = pdf.addPage([width, height])
    page.node.set(PDFName.of('Resources'), pdf.context.obj({ Font: fonts }))
    page.node.set(PDFName.of('Contents'), pdf.context.register(pdf.context.flateStream(drawing.join('\n'))))
  }

  function newPage() {
    drawing = []
    y = height - margin
    write(title, margin, height - 22, 8, soft)
    // The page in hand isn't counted before endPage, hence the 1.
    write(String(pdf.getPageCount() + 1), width - margin - 16, 18, 8, soft)
  }

  /** Begins a new page if this doesn't fit on the rest of the present one. */
  function together(needed: number) {
    // What is taller than a whole page, 523 points, stays where it is and breaks between its lines
    // or rows.
    if (y - needed < margin && needed < height - 2 * margin) {
      endPage()
      newPage()
    }
  }

  function room(needed: number) {
    together(needed)
    y -= needed
  }

  function paragraph(text: string, size: number, colour = ink) {
    const lines = ['']
    let length = 0
    for (const word of text.match(/[\x21-\x7E]+|[^\x21-\x7E]/g)!) {
      // At size 14 a line holds 24 Chinese letters, 336 of the 348 points.
      const more = word > ' ' && word < '\x7F' ? latin.widthOfTextAtSize(word, size) : size
      // A mark that ends a sentence doesn't begin a line.
      if (length + more > inner && !/[，。；：、！？）]/.test(word)) {
        lines.push('')
        length = 0
      }
      lines[lines.length - 1] += word
      length += more
    }
    for (const line of lines) {
      room(size * 1.8)
      write(line, margin, y, size, colour)
    }
  }

  function draw(block: Block) {
    if ('title' in block) {
      room(40)
      paragraph(block.title, 22)
      paragraph(block.note, 12, soft)
    }
    else if ('heading' in block) {
      // A heading uses 52 of the 180, and the 128 left hold a chart of four bars, 116, so the two
      // stay on one page.
      together(180)
      room(44)
      write(block.heading, margin, y, 16)
      room(8)
    }
    else if ('text' in block) {
      paragraph(`\u3000\u3000${block.text}`, 14)
    }
    else if ('bars' in block) {
      const longest = inner - 130
      const most = Math.max(...block.bars.map(([, value]) => value))
      together(20 + block.bars.length * 24)
      room(20)
      for (const [name, value] of block.bars) {
        // The greatest value gets the full 218 points; beside 88, a value of 77 gets 191.
        const length = Math.round(value / most * longest)
        room(24)
        write(name, margin, y + 4, 12)
        fill(red, margin + 70, y, length, 15)
        write(`${value}${block.unit}`, margin + 78 + length, y + 4, 12, soft)
      }
    }
    else {
      // Up to 25 rows move to a new page as a whole if they don't fit; longer tables go on row by
      // row.
      together(16 + block.rows.length * 20)
      room(16)
      const columns = columnsOf(block.rows)
      for (const [index, row] of block.rows.entries()) {
        room(20)
        if (index % 2 === 0)
          fill(pale, margin, y - 6, inner, 20)
        row.forEach((cell, column) => write(cell, margin + 6 + columns[column], y, 11.5))
      }
    }
  }

  newPage()
  blocks.forEach(draw)
  endPage()
  return pdf.save()
}
