/*
 * Combines the news feature's articles, row and search with the words, names and description that
 * make them a topic of the assistant.
 */
import type { Platform } from '../../platform'
import type { Topic } from '../assistant/topic'
import type { Article } from './news'
import { news } from './news'

export function newsTopic({ use }: Platform): Topic<Article> {
  return {
    ...use(news),
    name: '资讯',
    words: /资讯|新闻|动态|行情|消息|[涨降]价|走势/,
    subject: 'NEWS',
    names: ({ title }) => [title],
    about: ({ newsdesc }) => newsdesc,
  }
}
