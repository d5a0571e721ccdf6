/*
 * Pins which word of a record is suggested and how a keyword cuts a text.
 */
import { expect, it } from 'vitest'
import { highlightKeyword, textsOf } from './suggestions'

it('suggests the words that hold what is typed, kind by kind', () => {
  // Company words come before center ones whatever the input order, and 林昱晴 stands in where the
  // company lacks 昱冲.
  expect(textsOf({
    center: [{ company: '昱冲电子', username: '林昱晴' }, { company: '衡栎模切', username: '林昱晴' }, { username: '陈昱冲' }],
    company: [{ alias: '昱冲', name: '深圳市昱冲电子' }, { alias: '冲电', name: '昱冲电子材料' }],
  }, '昱冲')).toEqual(['昱冲', '昱冲电子材料', '昱冲电子', '林昱晴', '陈昱冲'])
})

// A match at the start leaves an empty first piece, so matches keep the odd indexes.
it.each([
  ['PET胶带 pet膜', 'pet', ['', 'PET', '胶带 ', 'pet', '膜']],
  ['a.b (c+d) axb', 'a.b', ['', 'a.b', ' (c+d) axb']],
  ['a.b (c+d)', '(c+', ['a.b ', '(c+', 'd)']],
  ['石墨片', '铜箔', ['石墨片']],
])('finds in %s what is typed: %s', (text, keyword, pieces) => {
  expect(highlightKeyword(text, keyword)).toEqual(pieces)
})
