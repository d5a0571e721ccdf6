/*
 * Describes enterprises to the assistant: which words point to them, how to search and show them,
 * and what to say about one. Searching goes through the enterprise feature and is then narrowed by
 * region and financing, while the descriptive text also draws on current products and job posts.
 */
import type { Platform } from '../../platform'
import type { Topic } from '../assistant/topic'
import type { Company } from './enterprise'
import { matches } from '../../records'
import { levelOf } from '../membership/membership'
import { recruitment } from '../recruitment/recruitment'
import { supply } from '../supply/supply'
import { enterprise } from './enterprise'

export function companyTopic({ use }: Platform): Topic<Company> {
  const { row, search } = use(enterprise)
  const { offered: products } = use(supply)
  const { open } = use(recruitment)

  function about(company: Company) {
    const { id, name, region_province, region_city, region_area, type, scale, rongzi, main, content } = company
    // At most three products, each cut at its first full-width comma, so that a long title adds
    // only its leading part.
    const offered = products().filter(({ cid }) => cid === id).slice(0, 3).map(({ pro_name }) => pro_name.split('，')[0])
    const wanted = open().filter(({ cid }) => cid === id).length
    // The recruiting sentence is empty without open posts; filtering removes it so that no blank
    // line remains.
    return [
      `${name}位于${region_province}${region_city}${region_area}，是一家${scale}规模的${type.join('、')}，${rongzi}。`,
      `主营${main.join('、')}。${content}`,
      offered.length ? `近期在平台上供应${offered.join('、')}等产品。` : '目前还没有在平台上发布产品。',
      wanted ? `正在招聘${wanted}个职位，业务处于扩张阶段。` : '',
      levelOf(company) ? '该企业已通过认证并开通了企业会员，适合进一步联系。' : '该企业已通过认证，合作前建议先索取样品。',
    ].filter(Boolean).join('\n')
  }

  // The lookbehinds keep 我公司 and 我们公司, where users speak of their own firm, from counting as a
  // search, and 厂房 is excluded as well.
  return {
    name: '企业',
    words: /企业|(?<!我们?)公司|(?<!我们?)厂(?!房)|供应商|哪里有|谁能|谁会/,
    subject: 'COMPANY',
    special: [/热门|知名|上市/, 'HOT_COMPANIES'],
    search: call => search(call).filter(company => matches(company, call.fields, ['rongzi', 'region_province', 'region_city', 'region_area'])),
    row,
    whole: company => ({ ...row(company), main: company.main }),
    names: ({ name, alias }) => [name, alias],
    filters: question => ({ rongzi: /上市/.test(question) ? '已上市' : '' }),
    about,
    dealings: [
      { words: /联系|电话/, intent: 'COMPANY_CONTACT', ask: '怎么联系', description: '企业主页上有负责人的名片和联系方式。', tips: ['点击上面的企业，打开企业主页', '在“业务对接人”中选择要找的人', '点击“与TA沟通”或“获取电话”'] },
    ],
  }
}
