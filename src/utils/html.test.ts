/*
 * Runs cleanHtml on small pieces of HTML and compares the whole text that comes back, so attribute
 * order and spacing count too.
 */
import { expect, it } from 'vitest'
import { cleanHtml } from './html'

// In the first row position goes, while text-align matches the pattern's text-.
it.each([
  ['<p style="text-align: center; position: fixed">一</p>', '<p style="text-align: center;">一</p>'],
  ['<img src="https://a.example/1.png" onerror="alert(1)">', '<img src="https://a.example/1.png">'],
  ['<img src="data:image/png;base64,AA==">', '<img src="data:image/png;base64,AA==">'],
  ['<a href="javascript:alert(1)">二</a>', '<a target="_blank" rel="noopener">二</a>'],
  ['<ul><li>三</li></ul><script>alert(1)</script><iframe src="https://a.example"></iframe><form><input></form>', '<ul><li>三</li></ul>'],
])('cleans %s', (html, clean) => {
  expect(cleanHtml(html)).toBe(clean)
})
