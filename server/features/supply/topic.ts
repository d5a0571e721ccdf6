/*
 * Tells the assistant how to recognise and describe products, and how to answer questions about
 * prices. Everything `supply` returns is spread in first, so the topic searches the same records
 * as the product pages.
 */
import type { Platform } from '../../platform'
import type { Topic } from '../assistant/topic'
import type { Product } from './types'
import { supply } from './supply'

/**
 * Both are strings, so `+` joins them: '0.5' and '元/片' give 0.5元/片.
 */
const priceOf = ({ pro_price, pro_unit }: Product) => pro_price + pro_unit

export function productTopic({ use }: Platform): Topic<Product> {
  return {
    ...use(supply),
    name: '产品',
    words: /产品|材料|供应(?!商)|货源|设备/,
    subject: 'PRODUCT',
    names: ({ pro_name }) => [pro_name],
    aside: product => `${product.pro_name}：${priceOf(product)}`,
    about: product => `规格：${product.pro_specification}。参考价${priceOf(product)}，以供应商报价为准。`,
    dealings: [
      { words: /询价|报价|价格|多少钱|联系|电话/, intent: 'PRODUCT_QUOTE', ask: '怎么询价', description: '询价后，供应商会尽快给您回复。', tips: ['点击上面的产品，打开详情', '点击“一键询价”，填写需要的数量和要求', '提交后可以看到供应商的联系方式'] },
    ],
  }
}
