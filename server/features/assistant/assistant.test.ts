// @vitest-environment node
import { expect, it } from 'vitest'
import { newPlatform } from '../../testing'

const { web } = newPlatform()

/** Asks, and gives each event of the answer with its data; text as a whole. */
async function ask(message: string, session_id = '') {
  const reply = await web.request('http://localhost/api/v3.aichat/stream', { method: 'POST', body: new URLSearchParams({ message, session_id }) })
  const events = [...(await reply.text()).matchAll(/event: (\w+)\ndata: (.*)/g)].map(([, name, data]) => [name, data && JSON.parse(data)])
  return Object.fromEntries(events)
}

it.each([
  ['上市公司的模切厂有哪些？', 'HOT_COMPANIES', { rongzi: '已上市', keywords: '模切厂' }],
  ['最近行业有哪些正在进行的活动？', 'SEARCH_ACTIVITY', {}],
  ['帮我推荐几家在东莞薪资约8-12K的模切师傅岗位', 'SEARCH_JOINUS', { pay: '8-12', keywords: '东莞 模切师傅' }],
  ['帮我推荐一些有十年以上经验的模切工程师', 'SEARCH_RESUME', { job_suffer: '5-10', keywords: '模切工程师' }],
  ['最近行业里有什么值得关注的新闻？', 'SEARCH_NEWS', {}],
  ['如何注册账号？', 'HEIP_INFO', {}],
  ['发布订单需要企业认证吗？', 'HEIP_INFO', {}],
  ['圆刀机调机师傅这个职位怎么应聘', 'APPLY_JOB', {}],
])('understands %s', async (question, intent, params) => {
  expect((await ask(question)).intent).toEqual({ intent, params })
})

it('knows what the conversation was about, and no other', async () => {
  const { session, cards, suggestions } = await ask('有哪些泡棉订单')
  const [proposed] = suggestions.items
  const about = await ask(proposed.text, session.session_id)
  expect(about).toMatchObject({ session, intent: { intent: 'ORDER_INFO' }, cards: { cards: { id: cards.cards[0].id } } })
  expect(await ask('怎么报价', session.session_id)).toMatchObject({ intent: { intent: 'ORDER_QUOTE' }, cards: { cards: { target_data: { id: cards.cards[0].id } } } })
  expect((await ask('怎么报价')).intent?.intent).not.toBe('ORDER_QUOTE')
})

it('tells nobody a phone number', async () => {
  for (const question of ['丁女士的简历怎么联系', '有哪些模切工程师', '林昱晴这位经理人脉', '泡棉订单怎么联系采购商', '圆刀机调机师傅这个职位'])
    expect(JSON.stringify(await ask(question))).not.toMatch(/1[38]\d{9}/)
})
