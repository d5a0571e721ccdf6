/*
 * Gives the assistant what it needs to talk about orders: the words that lead to them, a summary
 * of one order, and answers on quoting and contact.
 */
import type { Platform } from '../../platform'
import type { Topic } from '../assistant/topic'
import type { Order } from './types'
import { order } from './order'

export function orderTopic({ use }: Platform): Topic<Order> {
  // In `words`, `有单(?!面)` matches 有单吗 but not 有单面胶, which asks about single-sided tape.
  return {
    ...use(order),
    name: '订单',
    words: /订单|单子|有单(?!面)|采购(?:需求|单)|求购|人要/,
    subject: 'ORDER',
    names: ({ title }) => [title],
    about: ({ s_province, s_city, s_county, number }) => `这个订单要送到${s_province}${s_city}${s_county}，数量${number || '面议'}。点击卡片可以查看要求和图片。`,
    dealings: [
      { words: /报价|接单/, intent: 'ORDER_QUOTE', ask: '怎么报价', description: '接单后，采购商会看到您的报价和优势。', tips: ['点击上面的订单，打开详情', '点击“我要接单”，填写您的优势', '提交后等待采购商选择'] },
      { words: /联系|电话/, intent: 'ORDER_CONTACT', ask: '怎么联系采购商', description: '接单成功后可以看到采购商的联系方式。', tips: ['点击上面的订单，打开详情', '点击“我要接单”并提交', '按显示的联系方式与采购商沟通'] },
    ],
  }
}
