/*
 * Checks the markup reader on one nested sample, then on each Markdown text under src.
 */
import { expect, it } from 'vitest'
import { pages } from '@/pages'
import { toRuns, toTable } from './markup'

it('reads emphasis within emphasis, and links', () => {
  expect(toRuns('**__见==《协议》==。__**CALL_PHONE[清单](/a/b)')).toMatchObject([
    { text: '见', emphasis: ['**', '__'] },
    { text: '《协议》', emphasis: ['**', '__', '=='] },
    { text: '。', emphasis: ['**', '__'] },
    { text: 'CALL_PHONE', emphasis: [] },
    { text: '清单', link: '/a/b' },
  ])
})

const texts = import.meta.glob<string>('/src/**/*.md', { query: '?raw', import: 'default', eager: true })

it.each(Object.entries(texts))('%s closes its emphasis, fills its tables and links to screens', (_, text) => {
  for (const paragraph of text.split(/\n{2,}/)) {
    // The added "$" makes a last run that shows which marks are still open. Without it, "**a**"
    // would end in a run that rightly carries "**".
    expect(toRuns(`${paragraph}$`).at(-1)!.emphasis, paragraph).toEqual([])
    if (paragraph.startsWith('|')) {
      const { headers, rows } = toTable(paragraph.trim())
      rows.forEach(row => expect(row, row[0]).toHaveLength(headers.length))
    }
    // The array makes the link one key, so that dots in it would not be read as a path.
    toRuns(paragraph).forEach(run => run.link && expect(pages).toHaveProperty([run.link]))
  }
})
