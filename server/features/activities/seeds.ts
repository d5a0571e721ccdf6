/*
 * Holds the sample activities, tickets and coupons, and works out from them what the features
 * need. A seed names its category and its kind of tickets; `ticketsOf`, `hoursOf` and
 * `descriptionOf` turn those names into full values while the activities are stored. `priceOf`
 * serves the sign-ups instead, and is where a ticket and a coupon become the sum to pay.
 */
import type { Coupon, Ticket } from './types'
import { chen, lin } from '../people/seeds'

/**
 * Ids follow from the position, 1 for the first and 5 for the last, so moving a name changes its
 * id.
 */
export const categories = ['展会', '论坛', '峰会', '沙龙', '培训'].map((name, index) => ({ id: index + 1, name }))

type TicketSeed = [name: string, price: number, soldOut?: true]

/**
 * `satisfies` checks the shape but keeps the four keys as literal types, so a seed with an unknown
 * kind of tickets doesn't compile.
 */
const tickets = {
  free: [['现场参会', 0]],
  fair: [['专业观众', 0], ['贵宾观众（含午餐）', 128]],
  forum: [['早鸟票', 480, true], ['标准票', 680], ['贵宾票（含晚宴）', 1280], ['学生票', 0]],
  course: [['单人听课', 299.9], ['听课加实操', 899]],
} satisfies Record<string, TicketSeed[]>

/** `when` is the number of days from now, or a text. */
type ActivitySeed = [category: string, title: string, addr: string, scale: string, when: number | string, tickets: keyof typeof tickets]

/**
 * The order matters: the position chooses the picture and the age of an activity, the sign-up
 * seeds take the last twelve, and the advertisements link to the first two by id.
 */
export const activitySeeds: ActivitySeed[] = [
  ['培训', '模切工艺公开课：石墨片包边', '东莞市长安镇莲峰路', '80人', '本周六 14:00-17:00', 'free'],
  ['展会', '华南模切与功能材料展', '东莞市厚街镇现代展览中心', '400家展商，3万名观众', '5月18日-20日 09:00-17:00', 'fair'],
  ['论坛', '新能源电池绝缘与缓冲材料论坛', '深圳市宝安区国际会展中心', '500人', 24, 'forum'],
  ['沙龙', '昆山模切老板沙龙：订单、账期与用工', '昆山市前进东路', '40人', 9, 'free'],
  ['峰会', '全国模切行业年度峰会', '苏州市工业园区博览中心', '1200人', 46, 'forum'],
  ['培训', '平刀机长培训班，可上机实操', '东莞市横沥镇技工学校', '24人', 13, 'course'],
  ['展会', '华东胶带与薄膜采购对接会', '上海市青浦区国家会展中心', '180家供应商', 31, 'fair'],
  ['论坛', '导热石墨与散热方案技术论坛', '惠州市仲恺高新区', '260人', 38, 'forum'],
  ['沙龙', '刀模设计师下午茶', '东莞市长安镇德政中路', '30人', 5, 'free'],
  ['培训', '模切报价与成本核算课', '东莞市南城街道鸿福路', '60人', 17, 'course'],
  ['峰会', '显示面板配套模切供应链峰会', '武汉市光谷科技会展中心', '700人', 60, 'forum'],
  ['展会', '越南北宁电子配套材料展', '越南北宁省会展中心', '240家展商', 75, 'fair'],
  ['沙龙', '外贸接单沙龙：样品、认证与物流', '厦门市湖里区', '50人', 20, 'free'],
  ['培训', '无尘车间管理与品质检验课', '苏州市吴中区', '80人', 28, 'course'],
  ['论坛', '电磁屏蔽材料选型论坛', '深圳市南山区科技园', '200人', -6, 'forum'],
  ['沙龙', '设备选型沙龙：十二工位还是十六工位', '东莞市大岭山镇', '45人', -14, 'free'],
  ['展会', '成渝电子辅料展', '重庆市渝北区悦来会展中心', '150家展商', -25, 'fair'],
  ['培训', '圆刀机调机师傅提高班', '东莞市横沥镇技工学校', '20人', -33, 'course'],
  ['峰会', '功能胶带创新峰会', '上海市嘉定区', '400人', -48, 'forum'],
  ['沙龙', '中山小家电模切件对接茶会', '中山市小榄镇', '35人', -57, 'free'],
  ['论坛', '环保离型材料论坛', '杭州市滨江区', '180人', -70, 'forum'],
  ['展会', '天津北方包装与模切展', '天津市津南区国家会展中心', '210家展商', -92, 'fair'],
]

/**
 * Builds new objects at each call, so selling out a ticket of one activity leaves the others
 * alone. Ids start at 1 for each kind, and so are unique only within an activity.
 */
export function ticketsOf(kind: keyof typeof tickets): Ticket[] {
  return tickets[kind].map(([name, price, soldOut]: TicketSeed, index) => ({ id: index + 1, name, price, unit: '元/人', status: soldOut ? 1 : 0 }))
}

/** What happens at an activity of a category, and when. */
const programmes: Record<string, [hours: string, before: string, after: string]> = {
  展会: ['09:00-17:00', '参观展区，与展商洽谈', '同期讲座与供需对接'],
  论坛: ['09:00-17:00', '嘉宾分享与案例讲解', '圆桌讨论与现场问答'],
  峰会: ['09:00-17:00', '主题演讲与行业数据发布', '分会场讨论与供需对接'],
  沙龙: ['14:00-17:00', '围绕主题轮流发言', '看样品，自由交流'],
  培训: ['09:00-17:00', '讲解要点与案例', '分组练习与答疑'],
}
export const hoursOf = (category: string) => programmes[category][0]

export function descriptionOf(title: string, category: string): string {
  const [, before, after] = programmes[category]
  return `<p>${title}，由Korvane平台主办，欢迎提前报名。</p>
<h3>活动议程</h3>
<table><tr><th>时间</th><th>内容</th></tr><tr><td>签到</td><td>领取资料和参会证</td></tr><tr><td>上半场</td><td>${before}</td></tr><tr><td>下半场</td><td>${after}</td></tr></table>
<h3>参会须知</h3>
<ul><li>请凭报名手机号入场，一人一票。</li><li>可携带样品和图纸。</li><li>如需发票，请在签到时登记。</li></ul>`
}

/**
 * Also decides how `priceOf` reads a coupon: with this very text `number` is money off, with any
 * other it's a percentage.
 */
const voucher = '活动报名现金抵用券'

export const coupons: Coupon[] = [
  { id: 1, uuid: chen, title: '新用户报名抵用券', number: 30, unit: '元', type: voucher },
  { id: 2, uuid: chen, title: '会员报名八折券', number: 80, unit: '%', type: '活动报名折扣券' },
  { id: 3, uuid: lin, title: '老客户报名抵用券', number: 500, unit: '元', type: voucher },
]

/** What a ticket costs, in hundredths of a yuan. */
export function priceOf({ price }: Ticket, coupon?: Coupon): number {
  // Works in whole hundredths, as 299.9 * 100 needn't come out as exactly 29990 in floating point.
  const whole = Math.round(price * 100)
  if (!coupon)
    return whole
  // For a ticket of 680 a voucher of 30 leaves 68000 - 3000 = 65000, and 80% leaves 54400. A
  // voucher of 500 on a ticket of 128 gives 0, not a negative sum.
  return coupon.type === voucher ? Math.max(0, whole - coupon.number * 100) : Math.round(whole * coupon.number / 100)
}

/** How the latest sign-ups of those who can be signed in stand: the first unpaid, then pending, passed, rejected. */
export const states = [0, 0, 1, 2] as const
