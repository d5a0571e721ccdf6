import DOMPurify from 'dompurify'
import { settings } from '@/platform/settings'

const tags = [
  'p',
  'div',
  'span',
  'br',
  'hr',
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'h6',
  'blockquote',
  'pre',
  'code',
  'section',
  'figure',
  'figcaption',
  'b',
  'strong',
  'i',
  'em',
  'u',
  's',
  'del',
  'sub',
  'sup',
  'font',
  'ul',
  'ol',
  'li',
  'table',
  'thead',
  'tbody',
  'tfoot',
  'tr',
  'td',
  'th',
  'caption',
  'img',
  'a',
]
const attributes = ['href', 'src', 'alt', 'title', 'width', 'height', 'colspan', 'rowspan', 'align', 'color', 'style']
/** A text may look as it likes, but not leave its place. */
const styles = /^(?:text-|font|color$|background-color$|line-height$|letter-spacing$|vertical-align$|width$|height$|margin|padding)/

/** An address without a host is one of the platform's, one without a scheme has its scheme. What people paste may be no address at all. */
DOMPurify.addHook('uponSanitizeAttribute', (_, attribute) => {
  const { attrName, attrValue } = attribute
  if (['href', 'src'].includes(attrName) && attrValue.startsWith('/'))
    attribute.attrValue = (attrValue.startsWith('//') ? settings.baseUrl.split('//')[0] : settings.baseUrl) + attrValue
})

DOMPurify.addHook('afterSanitizeAttributes', (node) => {
  const { style } = node as HTMLElement
  for (const name of Array.from(style ?? []))
    styles.test(name) || style.removeProperty(name)
  if (node.tagName === 'A') {
    node.setAttribute('target', '_blank')
    node.setAttribute('rel', 'noopener')
  }
})

/** What may be shown, edited or drawn of HTML that somebody else has written. */
export function cleanHtml(html: string): string {
  return DOMPurify.sanitize(html, { ALLOWED_TAGS: tags, ALLOWED_ATTR: attributes, ALLOW_DATA_ATTR: false, ALLOWED_URI_REGEXP: /^https?:/i })
}

/** What HTML says without its formats: a line a paragraph, a picture by its name. */
export function plainText(html: string): string {
  const { body } = new DOMParser().parseFromString(cleanHtml(html), 'text/html')
  body.querySelectorAll('img').forEach(picture => picture.replaceWith('\n', picture.alt, '\n'))
  body.querySelectorAll('p, div, li, h1, h2, h3, h4, tr, br').forEach(line => line.after('\n'))
  return body.textContent.replace(/\n{2,}/g, '\n').trim()
}
