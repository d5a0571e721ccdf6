import type { Platform } from '../../platform'
import type { Company } from '../enterprise/enterprise'
import { randomUUID } from 'node:crypto'
import { streamSSE } from 'hono/streaming'
import { enterprise } from '../enterprise/enterprise'
import { recruitment } from '../recruitment/recruitment'
import { supply } from '../supply/supply'
import { describeJob } from './jobDescription'

/** Answers questions word by word, from public records alone: nobody proves here who they are. */
export function assistant({ web, use }: Platform) {
  const { companies } = use(enterprise)
  const { products } = use(supply)
  const { open } = use(recruitment)

  function about({ id, name, region_city, region_area, type, scale, rongzi, main, content, vip_code }: Company) {
    const offered = products.all.filter(({ cid }) => cid === id).slice(0, 3).map(({ pro_name }) => pro_name)
    const wanted = open().filter(({ cid }) => cid === id).length
    return [
      `${name}位于${region_city}${region_area}，是一家${scale}规模的${type.join('、')}，${rongzi}。`,
      `主营${main.join('、')}。${content}`,
      offered.length ? `近期在平台上供应${offered.join('、')}等产品。` : '目前还没有在平台上发布产品。',
      wanted ? `正在招聘${wanted}个职位，业务处于扩张阶段。` : '',
      vip_code ? '该企业已通过认证并开通了企业会员，适合进一步联系。' : '该企业已通过认证，合作前建议先索取样品。',
    ].filter(Boolean).join('\n')
  }

  web.post('/api/v3.aichat/stream', async (c) => {
    const { message } = await c.req.parseBody()
    const company = companies.all.find(({ name, status }) => status === 1 && String(message).includes(name))
    const [, job] = /^生成(.+)的岗位职责$/.exec(String(message)) ?? []
    const answer = job ? describeJob(job) : company ? about(company) : '抱歉，暂时没有找到相关的信息。'

    return streamSSE(c, async (stream) => {
      const send = (event: string, data: object) => stream.writeSSE({ event, data: JSON.stringify(data) })
      await send('session', { session_id: randomUUID() })
      for (const content of answer.match(/[\s\S]{1,6}/g)!) {
        await send('text', { content })
        await stream.sleep(30)
      }
      await send('complete', { full_content: answer })
      await stream.writeSSE({ event: 'done', data: '' })
    })
  })
}
