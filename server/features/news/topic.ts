import type { Platform } from '../../platform'
import type { Topic } from '../assistant/topic'
import type { Article } from './news'
import { news } from './news'

export function newsTopic({ use }: Platform): Topic<Article> {
  const { row, search } = use(news)
  return {
    name: '资讯',
    words: /资讯|新闻|动态|行情|消息|[涨降]价|走势/,
    lists: [[/./, 'SEARCH_NEWS']],
    single: 'NEWS_INFO',
    search,
    row,
    names: ({ title }) => [title],
    about: ({ newsdesc }) => newsdesc,
  }
}
