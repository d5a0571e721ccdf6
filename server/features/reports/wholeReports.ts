import type { Platform } from '../../platform'
import type { Person } from '../../sessions'
import { picture } from '../../pictures'
import { page, pick } from '../../records'
import { needFound, no, ok } from '../../replies'
import { ads } from '../ads/ads'
import { employees } from '../enterprise/employees'
import { membershipOf } from '../membership/membership'
import { section } from './content'
import { documents } from './documents'
import { bookSeeds, outline } from './seeds'

interface Chapter {
  id: number
  /** its whole report */
  rid: number
  title: string
  /** what it stands under: the part of the report, and the section there */
  places: [number: string, name: string][]
  children?: Chapter[]
}

const numerals = ['一', '二', '三', '四', '五']
const perBook = 100

function makeBook([subject, title, desc]: typeof bookSeeds[number], index: number) {
  const id = index + 1
  const chapters: Chapter[] = []
  const chapter = (title: string, ...places: Chapter['places']) => {
    const made = { id: id * perBook + chapters.length, rid: id, title, places }
    chapters.push(made)
    return made
  }
  const ml = outline.map(([part, sections], partIndex) => ({
    title: [`第${numerals[partIndex]}章`, part],
    children: sections.map(([name, ...parts], sectionIndex): Chapter => {
      const title = name.startsWith('的') ? subject + name : name
      const places: Chapter['places'] = [[numerals[partIndex], part], [`${partIndex + 1}.${sectionIndex + 1}`, title]]
      if (!parts.length)
        return chapter(title, ...places)
      const children = parts.map(part => chapter(part, ...places))
      return { ...children[0], title, children }
    }),
  }))
  return { id, title, desc, photo_pic: picture('report', index), read: 230 + index * 311 % 1700, chapters, ml }
}

/** Whole reports are read by chapters: the first part by everybody signed in, the others by members. */
export function wholeReports({ api, use }: Platform) {
  const { sponsorOf } = use(employees)
  const books = bookSeeds.map(makeBook)

  function get(id: string) {
    const book = books.find(book => book.id === Number(id))
    needFound(book)
    return book
  }

  function chapterOf(id: string) {
    const { chapters } = get(String(Math.floor(Number(id) / perBook)))
    const index = chapters.findIndex(chapter => chapter.id === Number(id))
    needFound(index >= 0)
    return { chapter: chapters[index], before: chapters.slice(0, index).slice(-1), after: chapters.slice(index + 1, index + 2) }
  }

  const mayRead = (user: Person, { places }: Chapter) => places[0][0] === numerals[0] || !!membershipOf(user, sponsorOf(user))

  use(documents)('chapter', (id, user) => {
    const { chapter } = chapterOf(id)
    return mayRead(user, chapter) ? { title: chapter.title, blocks: () => section(chapter.title, chapter.id, 6) } : undefined
  })

  api('reports', {
    getSlider: () => ok(use(ads).reports),
    getChoice: ({ fields }) => ok(page([2, 6].flatMap(index => books.map(({ title, photo_pic, read, chapters }) => {
      const { id, rid, places: [part, section] } = chapters[index]
      return { id, rid, photo_pic, ReportsTitle: title, ReportsListTitle0: part, ReportsListTitle1: section, read }
    })), fields)),
  })

  api('Reports', {
    getItem: ({ fields }) => ok(page(books, fields, book => pick(book, 'id', 'photo_pic', 'title', 'desc', 'read'), 8)),
    getItemMl({ fields }) {
      const { desc, ml } = get(fields.id)
      return ok({ desc: { desc }, ml })
    },
    prevandnext({ fields }) {
      const { chapter, before, after } = chapterOf(fields.id)
      const place = ({ id, rid }: Chapter) => ({ id, rid })
      return ok({ base: { title: chapter.title, local_url: `/upload/chapter/${chapter.id}.pdf` }, next: before.map(place), prev: after.map(place) })
    },
  })

  api('auth.reports', {
    isread: ({ user, fields }) => mayRead(user, chapterOf(fields.id).chapter) ? ok() : no(202, '开通会员后可阅读全部章节'),
  })
}
