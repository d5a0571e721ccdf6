import type { Page } from './page'

const KEY = 'pages'

/** The open pages with what their forms hold, by their place in the browser's history. The window finds them again after a reload. */
export const keptPages: ({ address: string, user: unknown, value: unknown, sent: Page['sent'] } | null)[] = JSON.parse(sessionStorage.getItem(KEY) ?? '[]')

export function saveKeptPages() {
  sessionStorage.setItem(KEY, JSON.stringify(keptPages))
}
