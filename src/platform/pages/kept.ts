import type { Page } from './page'
import { reactive } from 'vue'

const read = (key: string) => JSON.parse(sessionStorage.getItem(key) ?? 'null')

/** The open pages with what their forms hold, by their place in the browser's history. The window finds them again after a reload. */
export const keptPages: ({ address: string, user: unknown, value: unknown, sent: Page['sent'] } | null)[] = read('pages') ?? []

interface LongForm {
  /** by path, what a step had been given and had changed when it was left */
  left: Record<string, { given: Record<string, unknown>, changed: object }>
  sent: Page['sent']
  user?: unknown
}

/** The form of several steps that was begun last. */
export const longForm: LongForm = reactive(read('form') ?? { left: {}, sent: {} })

export const forgetForm = () => Object.assign(longForm, { left: {}, sent: {} })

export function saveKept() {
  sessionStorage.setItem('pages', JSON.stringify(keptPages))
  sessionStorage.setItem('form', JSON.stringify(longForm))
}
