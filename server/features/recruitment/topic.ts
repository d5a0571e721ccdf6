/*
 * Describes job posts as a topic for the assistant: words and filters read a question, about and
 * dealings supply the texts of an answer, and search and row are those of recruitment.
 */
import type { Platform } from '../../platform'
import type { Topic } from '../assistant/topic'
import type { JobPost } from './recruitment'
import { payIn } from '../assistant/amounts'
import { recruitment } from './recruitment'

export function jobTopic({ use }: Platform): Topic<JobPost> {
  const { row, search } = use(recruitment)
  return {
    name: '职位',
    words: /职位|岗位|招聘|(?<![想要])招人|工作|[工薪]资(?!好谈|面议)|兼职|普工/,
    subject: 'JOINUS',
    special: [/公司|企业|厂/, 'COMPANY_JOINUS'],
    near: true,
    search,
    row,
    whole: job => ({ ...row(job), jon_desc: job.jon_desc }),
    names: ({ job_title }) => [job_title],
    // A question with 兼职 in it sets job_type to '1', while payIn reads the pay out of the same
    // text.
    filters: question => ({ pay: payIn(question), job_type: /兼职/.test(question) ? '1' : '' }),
    about: ({ s_province, s_city, s_county, job_suffer }) => `工作地点在${s_province}${s_city}${s_county}，要求${job_suffer}。点击卡片可以查看详情。`,
    dealings: [
      { words: /应聘|投递|申请/, intent: 'APPLY_JOB', ask: '怎么应聘', description: '投递简历后，招聘方会收到提醒。', tips: ['先完善您的简历', '点击上面的职位，打开详情', '点击“投递简历”，等待面试邀请'] },
      { words: /联系|电话/, intent: 'JOINUS_CONTACT', ask: '怎么联系招聘方', description: '您可以直接与发布职位的人沟通。', tips: ['点击上面的职位，打开详情', '点击“在线沟通”'] },
    ],
  }
}
