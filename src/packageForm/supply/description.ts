import { cleanHtml, plainText } from '@/utils/html'
import { cache } from '@/utils/script/cache'

const KEY = 'editorData'

/** The description that is being written. It outlives its form, until a product has been saved. */
export const description = {
  get: (): string => cache.get(KEY).html ?? '',
  set: (html: string) => cache.set(KEY, { html, text: plainText(html) }),
  drop: () => cache.del(KEY),
}

/** A description for the editor: an older plain text keeps its lines. */
export function editable(text: string): string {
  if (!text.includes('\n') || /<\w/.test(text))
    return cleanHtml(text)
  return text.split('\n').map(line => `<p>${line.replace(/&/g, '&amp;').replace(/</g, '&lt;')}</p>`).join('')
}
