const KEY = 'pages'

/** What forms hold, by the place of their page in the browser's history. The window finds it again after a reload. */
export const kept: ({ address: string, user: unknown, value: unknown } | null)[] = JSON.parse(sessionStorage.getItem(KEY) ?? '[]')

export function saveKept() {
  sessionStorage.setItem(KEY, JSON.stringify(kept))
}
