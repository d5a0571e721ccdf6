import type { Theme } from '../vipUpgrade/levels'

export const headList: Theme[] = [
  { text: '积分充值', ink: '#F2270C', ground: '#FFCDCD' },
  { text: '充值简历', ink: '#1f7a45', ground: '#D2EBDA' },
]

/** What is offered, in yuan: points, and resumes at ten yuan each. */
export const integralList = [100, 300, 500, 600]
export const jianliData = [1000, 2000, 3000]

/** The amount that a typed text stands for, in yuan; the least there is, and why, when it stands for none. */
export function amountOf(text: string, least: number): { amount: number, problem?: string } {
  if (!/^\d+$/.test(text))
    return { amount: least, problem: '充值金额必须是整数' }
  return Number(text) < least ? { amount: least, problem: `充值金额不能少于${least}` } : { amount: Number(text) }
}

/** What a price buys at so many points a yuan. */
export const pointsFor = (price: number, ratio: number) => Number((price * ratio).toFixed(2))

/** Memberships that save money, in the order of their tabs on the upgrade screen; what stands between asterisks is set off. */
export const upgrades = [
  {
    heading: '如您仅需*查看订单*·建议您升级*金牌会员*',
    lines: ['1、每天*10条订单*免费对接', '2、还有尊贵的*会员标识*', '3、关键*一天仅需一块钱*'],
  },
  {
    heading: '如您仅需*查看少量简历*·建议您升级*铂金会员*',
    lines: ['1、可免费查看*50份*求职者简历', '2、对求职者*一键邀约面试*，一对一在线沟通', '3、还有尊贵的*铂金会员*标识', '4、用完后支持*100份*简历起充'],
  },
  {
    heading: '如您仅需*查看简历*·建议您升级*尊享会员*',
    lines: ['1、每年*300份简历*免费查看', '2、不定*期置顶您的岗位*，公众号发布招聘信息', '3、不仅有尊贵的*尊享会员标识*，还有您的*专属客服*为您服务', '4、还可以*免费参加*平台举办的线下活动'],
  },
  {
    heading: '如您既要*订单*又要*招聘*还要*推广*·建议您升级*钻石会员*',
    lines: [
      '1、订单对接：订单每天*无限量对接*',
      '2、人才招聘：每年*300份简历*免费查看',
      '3、高端人脉：每天可查看*100个*人脉联系方式',
      '4、免费参会：可*免费参加*Korvane举办的活动',
      '5、查看报告：可免费查看行业报告',
      '6、企业推广：可免费做平台文章推广、视频宣传',
      '7、专属特权：*钻石会员标识*和*属于客服*为您服务',
      '8、线上参展：可*免费入驻*平台“线上云展览”',
    ],
  },
]

/** By tab; the agreement follows the last one. */
export const rules = [
  {
    title: '积分规则: ',
    lines: [
      '1、首次可充值100元体验积分，第二次则300元起充。',
      '2、充值的积分将直接到账“我的积分"。',
      '3、积分可用于获取订单、简历中查看隐藏联系方式。',
      '4、已成功充值积分仅限于Korvane官网、KorvaneAPP与Korvane小程序中使用，充值后不可退款。',
      '5、本积分充值规则最终解释权归Korvane所有。',
      '6、立即充值即表示同意',
    ],
  },
  {
    title: '简历规则: ',
    lines: [
      '1、充值的简历将直接到账"我的简历"',
      '2、充值的简历仅限于Korvane官网、APP、小程序中查看简历的隐藏联系方式及邀约面试',
      '3、简历充值后不可退款',
      '4、本简历充值规则最终解释权归Korvane所有',
      '5、立即充值即表示同意',
    ],
  },
]
