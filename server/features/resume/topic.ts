/*
 * Lets the assistant find resumes and show them as the lists do, with the years read from a
 * question as a filter.
 */
import type { Platform } from '../../platform'
import type { Topic } from '../assistant/topic'
import type { Resume } from './resume'
import { yearsIn } from '../assistant/amounts'
import { resume } from './resume'
import { isWanted } from './wanted'

export function resumeTopic({ use }: Platform): Topic<Resume> {
  const { row, search } = use(resume)
  return {
    name: '简历',
    words: /简历|人才|求职者|工程师|师傅|技术员|操作员|经验|[想要我]招/,
    subject: 'RESUME',
    near: true,
    // `search` leaves only public resumes of the call's edition that match the keywords;
    // `isWanted` then applies experience, pay, education and place.
    search: call => search(call).filter(resume => isWanted(resume, call.fields)),
    row,
    // The full name is given only when there is no alias.
    names: ({ alias, names }) => [alias || names],
    filters: question => ({ job_suffer: yearsIn(question) }),
    dealings: [
      { words: /邀请|邀约|面试/, intent: 'APPLY_INVITE', ask: '怎么邀请面试', description: '企业认证后可以邀请求职者面试。', tips: ['点击上面的简历，打开详情', '点击“获取电话&邀约面试”', '填写面试时间后发送'] },
      { words: /联系|电话/, intent: 'RESUME_CONTACT', ask: '怎么联系', description: '企业认证后可以联系求职者。', tips: ['点击上面的简历，打开详情', '点击“在线沟通”或“获取电话&邀约面试”'] },
    ],
  }
}
