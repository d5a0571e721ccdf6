import { cleanHtml, plainText } from '@/utils/html'
import { cache } from '@/utils/script/cache'
import { session } from '@/utils/script/session'

const KEY = 'editorData'

/** The description that a user is writing. It outlives its form, until a product has been saved. */
export const description = {
  get(): string {
    const { html = '', user = session.user?.id } = cache.get(KEY) || {}
    return user === session.user?.id ? html : ''
  },
  set: (html: string) => cache.set(KEY, { html, text: plainText(html), user: session.user?.id }),
  drop: () => cache.del(KEY),
}

/** A description for the editor: an older plain text keeps its lines. */
export function editable(text: string): string {
  if (!text.includes('\n') || /<\w/.test(text))
    return cleanHtml(text)
  return text.split('\n').map(line => `<p>${line.replace(/&/g, '&amp;').replace(/</g, '&lt;')}</p>`).join('')
}
