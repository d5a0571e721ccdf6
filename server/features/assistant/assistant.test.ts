// @vitest-environment node
import { expect, it } from 'vitest'
import { newPlatform } from '../../testing'

/**
 * All tests here share one platform, so subjects of talks stay between them; an empty session_id
 * gets a fresh id and so starts with no subject.
 */
const { web } = newPlatform()

/** Asks, and gives each event of the answer with its data; text as a whole. */
async function ask(message: string, session_id = '') {
  const reply = await web.request('http://localhost/api/v3.aichat/stream', { method: 'POST', body: new URLSearchParams({ message, session_id }) })
  // JSON escapes line breaks, so each data line holds a whole value. The done event has empty
  // data, which is kept as it is because JSON.parse would throw on it.
  const events = [...(await reply.text()).matchAll(/event: (\w+)\ndata: (.*)/g)].map(([, name, data]) => [name, data && JSON.parse(data)])
  // Of several events with one name the last stays: text holds only the final piece, and the whole
  // answer is read from complete.
  return Object.fromEntries(events)
}

it.each([
  ['上市公司的模切厂有哪些？', 'HOT_COMPANIES', { rongzi: '已上市', keywords: '模切厂' }],
  ['最近行业有哪些正在进行的活动？', 'SEARCH_ACTIVITY', {}],
  ['帮我推荐几家在东莞薪资约8-12K的模切师傅岗位', 'SEARCH_JOINUS', { s_city: '东莞市', keywords: '模切师傅', pay: '8-12' }],
  ['帮我推荐一些有十年以上经验的模切工程师', 'SEARCH_RESUME', { job_suffer: '10-60', keywords: '模切工程师' }],
  ['最近行业里有什么值得关注的新闻？', 'SEARCH_NEWS', {}],
  ['如何注册账号？', 'HEIP_INFO', {}],
  ['已经找到工厂，订单怎么关闭？', 'HEIP_INFO', {}],
  ['如何取消订单', 'HEIP_INFO', {}],
  ['发布订单需要企业认证吗？', 'HEIP_INFO', {}],
  ['怎么修改职位', 'HEIP_INFO', {}],
  ['怎么给订单报价', 'HEIP_INFO', {}],
  ['转人工', 'HEIP_INFO', {}],
  ['怎么退出公司', 'HEIP_INFO', {}],
  ['东莞最近有什么活动', 'SEARCH_ACTIVITY', { keywords: '东莞' }],
  ['下个月有什么展会', 'SEARCH_ACTIVITY', { category_id: '1' }],
  ['0.5mm泡棉报价', 'SEARCH_PRODUCT', { keywords: '0.5mm 泡棉' }],
  ['泡绵供应商 东莞', 'SEARCH_COMPANY', { keywords: '泡棉', region_city: '东莞市' }],
  ['双面胶多少钱一卷', 'SEARCH_PRODUCT', { keywords: '双面胶' }],
  ['最近有啥单子可以接', 'SEARCH_ORDER', {}],
  ['苏州模切厂招人吗', 'COMPANY_JOINUS', { s_city: '苏州市' }],
  ['工资8000以上的工作', 'SEARCH_JOINUS', { pay: '8' }],
  ['有没有三年经验的业务员', 'SEARCH_RESUME', { job_suffer: '3-60', keywords: '业务员' }],
  ['昱冲电子怎么样', 'COMPANY_INFO', {}],
  ['圆刀机调机师傅这个职位怎么应聘', 'APPLY_JOB', {}],
])('understands %s', async (question, intent, params) => {
  // toEqual refuses extra params too. 8000 becomes 8 since payIn takes 000 as the unit, and 三年
  // becomes 3-60.
  expect((await ask(question)).intent).toEqual({ intent, params })
})

it.each([
  ['乌鲁木齐的模切厂', 'SEARCH_COMPANY'],
  ['深圳双面胶供应商', 'SEARCH_COMPANY'],
  ['昆山做圆刀的师傅', 'SEARCH_RESUME'],
  ['如何删除好友', 'SEARCH_HEIP'],
  ['怎么删除产品', 'SEARCH_HEIP'],
  ['怎么删除聊天记录', 'SEARCH_HEIP'],
  ['深圳有什么培训', 'SEARCH_ACTIVITY'],
  ['Hotel near water', undefined],
])('passes nothing off as what “%s” asks for', async (question, intent) => {
  // Both the reply to a missed search and the one to a question not understood contain 没有找到. Where
  // intent is undefined the spread adds nothing, so the intent isn't checked.
  expect(await ask(question)).toMatchObject({ complete: { full_content: expect.stringContaining('没有找到') }, ...intent && { intent: { intent } } })
})

// 跟单 and 工程师 each stand in two titles with different expectations, so neither word can settle the
// text alone.
it.each([
  ['采购跟单', '供应商'],
  ['采购工程师', '供应商'],
  ['外贸跟单', '客户'],
  ['设备维修', '故障'],
  ['模切工程师', '图纸'],
  ['厂长', '交期'],
])('writes what a %s does', async (title, about) => {
  expect((await ask(`生成${title}的岗位职责`)).complete.full_content).toContain(about)
})

it('knows what the conversation was about, and no other', async () => {
  const { session, cards, suggestions } = await ask('有哪些泡棉订单')
  // The proposal holds the name of the first card in quotes, by which it is found again.
  const [proposed] = suggestions.items
  const about = await ask(proposed.text, session.session_id)
  expect(about).toMatchObject({ session, intent: { intent: 'ORDER_INFO' }, cards: { cards: { id: cards.cards[0].id } } })
  expect(await ask('怎么报价', session.session_id)).toMatchObject({ intent: { intent: 'ORDER_QUOTE' }, cards: { cards: { target_data: { id: cards.cards[0].id } } } })
  // Without the session there is no earlier order to quote for.
  expect((await ask('怎么报价')).intent?.intent).not.toBe('ORDER_QUOTE')
})

it('goes on from what it has shown, and leaves a second wish for later', async () => {
  const { session, suggestions } = await ask('帮我找做泡棉的厂，顺便看看模切工程师')
  // The wish put off stands before the proposals made from the records found.
  expect(suggestions.items[0]).toEqual({ text: '顺便看看模切工程师' })
  const next = (question: string) => ask(question, session.session_id)
  // The questions build on each other, so their order matters: 第二个 picks from the list just shown,
  // and 他们 then means that one company.
  expect(await next('第二个怎么联系')).toMatchObject({ intent: { intent: 'COMPANY_CONTACT' }, cards: { cards: { target_data: { alias: '栎源胶粘' } } } })
  expect(await next('他们有什么产品')).toMatchObject({ intent: { params: { keywords: '惠州市栎源胶粘制品有限公司' } } })
  // No more than three products were found, so nothing is left after the first answer and no cards
  // are sent.
  expect(await next('还有吗')).not.toHaveProperty('cards')
})

it('tells nobody a phone number', async () => {
  // The whole answer is searched, cards and tips included, for eleven digits that begin with 13 or
  // 18.
  for (const question of ['丁女士的简历怎么联系', '有哪些模切工程师', '林昱晴这位经理人脉', '泡棉订单怎么联系采购商', '圆刀机调机师傅这个职位'])
    expect(JSON.stringify(await ask(question))).not.toMatch(/1[38]\d{9}/)
})
