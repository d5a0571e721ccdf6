/*
 * Tests the two filter sheets through taps, comparing the query they are bound to, the text of
 * their button and the options marked. What is marked in an open sheet is a draft, and the query
 * takes it over on confirmation.
 */
import { expect, it, vi } from 'vitest'
import { nextTick, reactive, shallowReactive } from 'vue'
import { show, tap } from '@/components/testing'
import GroupFilter from './GroupFilter.vue'
import TreeFilter from './TreeFilter.vue'

const text = (selector: string) => document.querySelector(selector)!.textContent!.trim()
const marked = () => [...document.querySelectorAll('[aria-checked=true]')].map(element => element.textContent!.trim())

/**
 * An option is either a plain text or a pair of the value for the query and the text shown.
 */
const groups = [
  { name: '学历', field: 'xueli', options: ['大专', '本科'] },
  { name: '薪资', field: 'pay', options: [['0-3', '3K以下'], ['50', '50K以上']] as const },
]

it('applies what is marked only when it is confirmed, and takes it back with a cancel or a reset', async () => {
  const query = reactive<Record<string, string | undefined>>({ xueli: undefined, pay: '' })
  await show(GroupFilter, { groups, modelValue: query })
  await tap('筛选', '本科', '50K以上')
  // The sheet's title counts the draft at once, while the button waits for the confirmation.
  expect([text('button'), text('.van-popup h2')]).toEqual(['筛选', '筛选·2'])

  // The empty text makes tap hit the overlay. Closing that way keeps the marks but leaves the
  // query alone.
  const besideTheSheet = ''
  await tap(besideTheSheet, '筛选')
  expect([query, marked()]).toEqual([{ xueli: undefined, pay: '' }, ['本科', '50K以上']])

  await tap('确定')
  expect([query, text('button')]).toEqual([{ xueli: '本科', pay: '50' }, '筛选·2'])

  // Cancelling does more than close: it empties the query and marks 全部 in both groups.
  await tap('筛选·2', '取消')
  expect([query, text('button'), marked()]).toEqual([{ xueli: '', pay: '' }, '筛选', ['全部', '全部']])

  await tap('本科', '确定')
  query.xueli = ''
  await nextTick()
  expect(marked()).toEqual(['全部', '全部'])
})

it('forgets what was marked and not confirmed when the list is reset', async () => {
  // The new modelValue has the same content as the old one, so it is the replaced object that has
  // to clear the draft.
  const props = shallowReactive({ groups, modelValue: { xueli: '' } })
  await show(GroupFilter, props)
  await tap('筛选', '本科')
  props.modelValue = { xueli: '' }
  await nextTick()
  expect(marked()).toEqual(['全部', '全部'])
})

const tree = [
  { id: 1, title: '技术', children: [{ id: 11, title: '工程师' }, { id: 12, title: '模切师傅' }] },
  { id: 2, title: '销售', children: [{ id: 21, title: '业务员' }] },
]

// Looking into 销售 without choosing a part there keeps 技术 and 工程师, so the query never mixes a
// category with another's part. The numeric ids arrive as strings, and 全部 leaves the part empty.
it.each([
  { taps: ['确定'], ids: ['1', ''], label: '技术' },
  { taps: ['工程师', '确定'], ids: ['1', '11'], label: '工程师' },
  { taps: ['工程师', '销售', '确定'], ids: ['1', '11'], label: '工程师' },
  { taps: ['销售', '业务员', '全部', '确定'], ids: ['2', ''], label: '销售' },
  { taps: ['工程师', '取消'], ids: ['', ''], label: '职位' },
])('a category is chosen with its own part: $taps', async ({ taps, ids, label }) => {
  const query = reactive({ category: '', part: '' })
  await show(TreeFilter, { tree, fields: ['category', 'part'], label: '职位', title: '职位筛选', modelValue: query })
  await tap('职位', ...taps)
  expect([Object.values(query), text('button')]).toEqual([ids, label])
})

// With an empty tree there is no first category to fall back on, so confirming must not emit
// anything.
it('a category that hasn\'t come chooses nothing', async () => {
  const onConfirm = vi.fn()
  await show(TreeFilter, { tree: [], fields: ['category', 'part'], label: '职位', title: '职位筛选', modelValue: {}, onConfirm })
  await tap('职位', '确定')
  expect(onConfirm).not.toHaveBeenCalled()
})
