import type { Sent } from './page'

const read = (key: string) => JSON.parse(sessionStorage.getItem(key) ?? 'null')

/** The open pages with what their forms hold, by their place in the browser's history. The window finds them again after a reload. */
export const keptPages: ({ address: string, user: unknown, value: unknown, sent: Record<string, Sent>, form?: string } | null)[] = read('pages') ?? []

/** What the steps of a longer form share. */
interface LongForm {
  sent: Record<string, Sent>
  /** by path, what a step had been given and had changed when it was left */
  left: Record<string, { given: Record<string, unknown>, changed: object }>
}

/** By the name that its steps know it by. */
export const longForms: Record<string, LongForm> = read('forms') ?? {}

export function saveKept() {
  const open = Object.entries(longForms).filter(([name]) => keptPages.some(page => page?.form === name))
  sessionStorage.setItem('pages', JSON.stringify(keptPages))
  sessionStorage.setItem('forms', JSON.stringify(Object.fromEntries(open)))
}
