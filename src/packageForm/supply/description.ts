import { cleanHtml, plainText } from '@/utils/html'
import { cache } from '@/utils/script/cache'
import { session } from '@/utils/script/session'

/** The description that a user is writing. That of a new product outlives its form, until it has been published; a stored one's is only handed to the editor. */
export function descriptionOf({ id }: { id?: string }) {
  const key = id ? 'editorData.stored' : 'editorData'
  return {
    get(): string {
      const { html = '', user = session.user?.id } = cache.get(key) || {}
      return user === session.user?.id ? html : ''
    },
    set: (html: string) => cache.set(key, { html, text: plainText(html), user: session.user?.id }),
    drop: () => cache.del(key),
  }
}

/** A description for the editor: an older plain text keeps its lines. */
export function editable(text: string): string {
  if (!text.includes('\n') || /<\w/.test(text))
    return cleanHtml(text)
  return text.split('\n').map(line => `<p>${line.replace(/&/g, '&amp;').replace(/</g, '&lt;')}</p>`).join('')
}
