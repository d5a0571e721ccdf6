import type { Page } from './page'

/** What a reload leaves of a page, and going back. */
type KeptPage = Pick<Page, 'user' | 'kept' | 'passedOn' | 'form'> & { address: string }

const KEY = 'openPages'
const { pages, forms } = JSON.parse(sessionStorage.getItem(KEY) ?? '{ "pages": [] }')

/** The open pages with what their forms hold, by their place in the browser's history. The window finds them again after a reload, and what going back has closed by going forward. */
export const keptPages: (KeptPage | null)[] = pages.map((page: any) => page && { ...page, form: forms[page.form] })

/** Each form is written once: its steps share it again after a reload. */
export function saveKept() {
  const forms = [...new Set(keptPages.map(page => page?.form))]
  const pages = keptPages.map(page => page && { ...page, form: forms.indexOf(page.form) })
  sessionStorage.setItem(KEY, JSON.stringify({ pages, forms }))
}
