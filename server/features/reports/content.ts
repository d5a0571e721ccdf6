/*
 * Composes reports from fixed lists, as blocks for makePdf. report puts five sections between an
 * introduction and the advice, section picks its findings, rate and materials by a running number,
 * and directory lists companies put together from name parts. Nothing is random, so the same
 * arguments give the same document.
 */
import type { Block } from './pdf'

const findings = [
  '本期共回收有效问卷126份，覆盖珠三角、长三角与成渝地区，受访企业年产值从800万元到6亿元不等。',
  '受访工厂普遍反映，客户把打样周期从7天压缩到3天，常备材料的种类因此增加了约两成。',
  '原材料占总成本的58%到66%，其中胶带与薄膜两项合计超过四成，议价能力取决于年用量而不是单次订单。',
  '圆刀产线的平均稼动率为71%，换型时间从90分钟降到40分钟的工厂，毛利率高出同行约3.5个百分点。',
  '终端客户开始要求每卷材料可追溯，超过一半的工厂已在分条与复卷工序打印批次码。',
  '交期延误的首要原因是来料检验不合格，其次是刀模修改，两者合计占全部延误的63%。',
  '国产材料在厚度公差和初粘力上已接近进口品牌，差距主要在高温高湿后的保持力。',
  '多数工厂把不良率目标定在0.8%以内，光学类产品因洁净度要求，实际不良率为2.1%。',
  '应收账款平均账期为94天，与组装厂直接合作的企业比通过贸易商供货的企业多出约20天。',
  '有39%的企业计划在未来一年增加自动贴附或在线检测设备，预算集中在50万到150万元之间。',
  '出口订单的增长来自越南与印度的组装厂，报价多以美元结算，汇率波动由双方按季度分担。',
  '采购方最看重的三项依次是交期稳定、样品质量和报价速度，价格排在第四位。',
]
const advice = [
  '与两家以上材料商签订季度框架价，把涨价幅度与原膜指数挂钩。',
  '为常用材料建立最小安全库存，每周核对一次呆滞料。',
  '在报价单中注明公差、检验方式和样品有效期，减少交付后的争议。',
  '优先改造换型时间最长的产线，再考虑增加新设备。',
]
const quarters = ['第一季度', '第二季度', '第三季度', '第四季度']
/**
 * section takes number % 5, so there must be five.
 */
const rates = ['订单准时交付率', '样品一次通过率', '材料利用率', '客户复购率', '旺季开机率']
const materials = [
  ['丙烯酸泡棉胶带', '0.8 mm', '95 元/㎡', '+2%'],
  ['PET双面胶', '0.1 mm', '7 元/㎡', '-3%'],
  ['人工石墨膜', '0.025 mm', '88 元/㎡', '-4%'],
  ['聚酰亚胺胶带', '0.05 mm', '40 元/㎡', '+1%'],
  ['导电布', '0.05 mm', '28 元/㎡', '-2%'],
  ['硅胶缓冲垫', '1 mm', '120 元/㎡', '+3%'],
]

/**
 * Wraps round at the end of the list: of the 12 findings, from 11 and count 2 give the last and
 * the first.
 */
const some = <T>(list: T[], from: number, count: number) => Array.from({ length: count }, (_, index) => list[(from + index) % list.length])

/** A section with so many findings, a chart and a table; `number` makes it differ from its neighbours. */
export function section(heading: string, number: number, count = 2): Block[] {
  // number * count keeps neighbours apart: with count 2, number 1 takes the findings at index 2
  // and 3, number 2 those at 4 and 5. The bars stay between 60 and 94; number 1 gives 77, 65, 88
  // and 76.
  return [
    { heading },
    ...some(findings, number * count, count).map(text => ({ text })),
    { heading: rates[number % 5] },
    { bars: quarters.map((name, index) => [name, 60 + (number * 17 + index * 23) % 35]), unit: '%' },
    { rows: [['材料', '厚度', '参考价', '同比'], ...some(materials, number, 3)] },
  ]
}

/** A whole report on one subject. */
export function report(title: string, desc: string, number: number): Block[] {
  return [
    { title, note: `Korvane行业研究 · 第${number}期` },
    { text: desc },
    ...['一、调查范围', '二、供给与价格', '三、需求变化', '四、典型企业', '五、风险'].flatMap((heading, index) => section(heading, number + index)),
    { heading: '六、建议' },
    ...advice.map(text => ({ text })),
  ]
}

const towns = ['长安镇', '虎门镇', '塘厦镇', '松岗街道', '沙井街道', '小榄镇', '石碣镇', '陈江街道']
/**
 * directory counts on 14 of them.
 */
const names = ['衡', '瑞', '昱', '栎', '澜', '启', '泓', '致', '颐', '博', '沐', '凌', '朗', '恒']
const trades = [['精密模切', '双面胶、泡棉'], ['电子材料', '导电布、铜箔'], ['胶粘制品', '背胶、美纹纸'], ['光学材料', '扩散膜、增亮膜'], ['刀模', '蚀刻刀、圆刀'], ['自动化设备', '圆刀机、贴合机']]

/** A directory with so many entries. */
export function directory(title: string, desc: string, entries: number): Block[] {
  return [
    { title, note: 'Korvane行业研究' },
    { text: desc },
    {
      rows: Array.from({ length: entries }, (_, index) => {
        const [trade, goods] = trades[index % trades.length]
        // The second letter shifts by one after 14 entries: index 0 gives 衡衡, index 14 gives 衡瑞.
        // So 196 pairs pass before one returns, and then it meets another trade.
        return [`${index + 1}`, `${names[index % 14]}${names[(index * 5 + Math.floor(index / 14)) % 14]}${trade}`, goods, towns[index % towns.length]]
      }),
    },
  ]
}
