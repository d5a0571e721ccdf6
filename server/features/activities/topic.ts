/*
 * Lets the assistant answer questions about activities with the store and search of `activities`;
 * the lookbehind in `words` keeps 发展, 扩展 and 进展 from counting as exhibitions.
 */
import type { Platform } from '../../platform'
import type { Topic } from '../assistant/topic'
import type { Activity } from './types'
import { activities } from './activities'
import { categories } from './seeds'

export function activityTopic({ use }: Platform): Topic<Activity> {
  return {
    ...use(activities),
    name: '活动',
    words: /活动|(?<![发扩进])展|论坛|峰会|沙龙|培训/,
    subject: 'ACTIVITY',
    names: ({ title }) => [title],
    // The first category named in the question wins; without one the id is empty.
    filters: question => ({ category_id: String(categories.find(({ name }) => question.includes(name))?.id ?? '') }),
    about: ({ time, addr }) => `活动时间：${time}\n活动地点：${addr}\n点击卡片可以了解详情和报名。`,
  }
}
