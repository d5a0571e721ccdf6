/*
 * Draws the page-by-page presentation of two ERP products from plain data. Each product holds its
 * colours and a list of sections, and pages turns it into a cover, one drawing for each section
 * and a closing page, numbered in that order. A section names one of the panels, small mock
 * screens that take just a colour, so both products share them. Texts, order and colours are
 * changed in the data, the layout in the drawing functions.
 */
import type { Pictures } from './draw'
import { bold, canvas, gradient, icon, text } from './draw'
import { bar, tick } from './things'

/**
 * The icon is a bare name: section turns calculator into ph:calculator-duotone, and icon throws if
 * the set has no such entry. The panel's type comes from the keys of panels, so a wrong name fails
 * type checking.
 */
interface Section { title: string, lead: string, points: [icon: string, name: string][], panel: keyof typeof panels }
/**
 * color paints the accents and window bars, deep ends the gradients of the first and last page,
 * and pale is the ground of every other section.
 */
interface Product { name: string, lead: string, color: string, deep: string, pale: string, sections: Section[] }

/** What the software shows, drawn as plain shapes in a window of 327 by 150. */
const panels = {
  // Rows are 26 apart, and rows 0 and 2 get a striped ground. Row 3 has its marker at y = 44 + 78
  // = 122, an opacity of about 0.4 and a first bar of 70 - 24 = 46.
  table: (color: string) => [0, 1, 2, 3].map(row => `${row % 2 ? '' : `<rect x="14" y="${37 + row * 26}" width="299" height="26" rx="4" fill="#f6f7fb"/>`}
    <rect x="24" y="${44 + row * 26}" width="12" height="12" rx="3" fill="${color}" opacity="${1 - row * 0.2}"/>${bar(48, 47 + row * 26, 70 - row * 8, '#c9cedb')}${bar(140, 47 + row * 26, 50, '#dfe3ec')}${bar(212, 47 + row * 26, 36, '#dfe3ec')}${bar(268, 44 + row * 26, 34, color, 12)}`).join(''),
  // Columns are measured up from 140 but 6 shorter, so they share a base line at 134: height 96
  // starts at y = 44 and is 90 tall. That tallest one, index 5, alone has the full colour; if the
  // heights change, the index has to follow.
  chart: (color: string) => `${[46, 70, 58, 88, 76, 96, 64, 84].map((height, i) => `<rect x="${24 + i * 23}" y="${140 - height}" width="13" height="${height - 6}" rx="4" fill="${color}" opacity="${i === 5 ? 1 : 0.35}"/>`).join('')}
    <circle cx="262" cy="88" r="34" fill="none" stroke="#e6e9f1" stroke-width="13"/><path d="M262 54a34 34 0 1 1-32 46" fill="none" stroke="${color}" stroke-width="13" stroke-linecap="round"/>${bar(248, 84, 28, '#4a4a55', 8)}`,
  // The line is drawn first, and a white disc slightly larger than the coloured one cuts a gap
  // into it around each step. Steps 0 to 2 are ticked as done, the last is faded as still to come.
  // The bars below start at half their width left of x, 22 for 44 and 15 for 30.
  flow: (color: string) => `<path d="M54 78h219" stroke="${color}" stroke-width="3" stroke-dasharray="2 7" stroke-linecap="round"/>${[54, 127, 200, 273].map((x, i) => `<circle cx="${x}" cy="78" r="21" fill="#fff"/><circle cx="${x}" cy="78" r="18" fill="${color}" opacity="${i < 3 ? 1 : 0.3}"/>${i < 3 ? `<path d="m${x - 7} 78 5 6 9-11" fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round"/>` : ''}${bar(x - 22, 110, 44, '#c9cedb')}${bar(x - 15, 122, 30, '#e3e6ee')}`).join('')}`,
  // Three columns of 94, 100 apart, end at 16 + 200 + 94 = 310 of the 327 units. The second card
  // ends at 61 + 36 + 31 = 128, ten above the foot of its column, so a third would not fit.
  board: (color: string) => [0, 1, 2].map(column => `<rect x="${16 + column * 100}" y="38" width="94" height="100" rx="8" fill="#f6f7fb"/>${bar(26 + column * 100, 47, 34, column === 1 ? color : '#c9cedb')}
    ${[0, 1].map(row => `<rect x="${24 + column * 100}" y="${61 + row * 36}" width="78" height="31" rx="5" fill="#fff"/>${bar(31 + column * 100, 69 + row * 36, 44, '#d5d9e4')}${bar(31 + column * 100, 80 + row * 36, 26, color, 5)}`).join('')}`).join(''),
}

function cover({ name, lead, color, deep }: Product) {
  // The window starts at 132 and is 168 high, so it ends exactly at the lower edge, 300. The cover
  // shows the chart whatever panels the sections use.
  return canvas(375, 300, `<defs>${gradient('ground', color, deep, 'across')}</defs><rect width="375" height="300" fill="url(#ground)"/><g fill="#fff"><circle cx="350" cy="20" r="120" opacity=".08"/><circle cx="10" cy="290" r="100" opacity=".07"/></g>
    ${bold(name, 24, 76, 36, '#fff')}${text(lead, 24, 106, 15, '#fff')}
    <g transform="translate(24 132)"><rect width="327" height="168" rx="12" fill="#fff"/><path d="M0 28V12A12 12 0 0 1 12 0h303a12 12 0 0 1 12 12v16z" fill="#eef0f6"/><g fill="#c4c9d8"><circle cx="16" cy="14" r="4"/><circle cx="29" cy="14" r="4"/><circle cx="42" cy="14" r="4"/></g>${panels.chart(color)}</g>`)
}

/** Its words keep clear of the right edge, where the trial button floats over them. */
function section({ title, lead, points, panel }: Section, { color, pale }: Product, index: number) {
  // Even indexes get the pale ground and odd ones white, so neighbouring pages stand apart. Three
  // points, 98 apart, are what fits: the last is centred at 56 + 196 = 252 and its disc ends at
  // 271, while a fourth would reach 369, under the button.
  return canvas(375, 372, `<rect width="375" height="372" fill="${index % 2 ? '#fff' : pale}"/>
    <rect x="24" y="26" width="28" height="4" rx="2" fill="${color}"/>${bold(title, 24, 62, 22, '#222')}${text(lead, 24, 88, 13.5, '#666')}
    <g transform="translate(24 110)"><rect width="327" height="150" rx="12" fill="#fff" stroke="#e6e9f1"/><path d="M0 26V12A12 12 0 0 1 12 0h303a12 12 0 0 1 12 12v14z" fill="${color}"/><g fill="#fff" opacity=".7"><circle cx="15" cy="13" r="3.5"/><circle cx="27" cy="13" r="3.5"/><circle cx="39" cy="13" r="3.5"/></g>${panels[panel](color)}</g>
    ${points.map(([sign, name], i) => `<circle cx="${56 + i * 98}" cy="300" r="19" fill="${color}" opacity=".14"/>${icon(`ph:${sign}-duotone`, 44 + i * 98, 288, 24, color)}${text(name, 56 + i * 98, 341, 13, '#444', 'text-anchor="middle"')}`).join('')}`)
}

function closing({ name, color, deep }: Product) {
  // The tick is asked for in white, and the first white stroke in its markup is then changed to
  // deep, so that the mark shows on the white shape. This relies on tick writing exactly
  // stroke="#fff"; with any other spelling nothing is replaced. Each card is 62 wide, so its
  // centre is 24 + 31 = 55, plus 67 for each one before it.
  return canvas(375, 220, `<defs>${gradient('ground', color, deep, 'across')}</defs><rect width="375" height="220" fill="url(#ground)"/>${bold(`选择${name}`, 24, 60, 24, '#fff')}
    ${['上门调研', '数据导入', '全员培训', '终身服务'].map((words, i) => `<rect x="${24 + i * 67}" y="92" width="62" height="88" rx="10" fill="#fff" opacity=".16"/>${tick(55 + i * 67, 122, 13, '#fff').replace('stroke="#fff"', `stroke="${deep}"`)}${text(words, 55 + i * 67, 160, 13, '#fff', 'text-anchor="middle"')}`).join('')}`)
}

/**
 * The order here is the order of the files. With 19 sections the pages run from 1 to 21, and the
 * quotation section, first in the list, is page 2.
 */
const varn: Product = {
  name: 'VarnERP',
  lead: '为模切工厂打造的管理软件',
  color: '#3f7bf0',
  deep: '#2448b8',
  pale: '#f3f7ff',
  sections: [
    { title: '报价管理', lead: '按材料、刀模和工时，几分钟算出报价', panel: 'table', points: [['calculator', '自动算价'], ['file-text', '报价模板'], ['clock', '历史比价']] },
    { title: '销售订单', lead: '从接单到交货，进度一目了然', panel: 'flow', points: [['clipboard-text', '订单录入'], ['bell', '交期提醒'], ['chart-line', '进度跟踪']] },
    { title: '产品与工艺', lead: '图纸、结构和工序集中保存', panel: 'board', points: [['tree-structure', '材料清单'], ['blueprint', '图纸版本'], ['path', '工艺路线']] },
    { title: '刀模管理', lead: '每副刀模的位置和寿命都有记录', panel: 'table', points: [['scissors', '刀模档案'], ['gauge', '寿命预警'], ['map-pin', '库位查询']] },
    { title: '采购管理', lead: '缺什么、缺多少，系统自动提示', panel: 'table', points: [['shopping-cart', '采购申请'], ['scales', '供应商比价'], ['truck', '到货跟踪']] },
    { title: '材料仓库', lead: '卷料、片料和余料分别管理', panel: 'chart', points: [['stack', '批次管理'], ['barcode', '扫码出入库'], ['warning', '库存预警']] },
    { title: '分条分切', lead: '合理排刀，减少边料浪费', panel: 'board', points: [['columns', '排刀方案'], ['recycle', '余料利用'], ['percent', '损耗统计']] },
    { title: '生产排程', lead: '按机台和交期安排每天的任务', panel: 'board', points: [['calendar-dots', '机台排产'], ['arrows-clockwise', '插单调整'], ['users', '人员分配']] },
    { title: '生产报工', lead: '扫码报工，产量实时更新', panel: 'flow', points: [['qr-code', '扫码报工'], ['timer', '工时统计'], ['coins', '计件工资']] },
    { title: '品质管理', lead: '来料、过程和出货层层把关', panel: 'chart', points: [['magnifying-glass', '检验记录'], ['x-circle', '不良分析'], ['seal-check', '合格报告']] },
    { title: '批次追溯', lead: '从成品查到每一卷原材料', panel: 'flow', points: [['barcode', '一物一码'], ['git-branch', '正反追溯'], ['file-text', '追溯报告']] },
    { title: '成品出货', lead: '装箱、标签和送货单一次完成', panel: 'table', points: [['package', '装箱管理'], ['tag', '标签打印'], ['truck', '送货签收']] },
    { title: '委外加工', lead: '发料、收货和结算清清楚楚', panel: 'flow', points: [['handshake', '委外订单'], ['swap', '收发记录'], ['receipt', '加工对账']] },
    { title: '财务对账', lead: '应收应付自动生成，对账不再加班', panel: 'table', points: [['receipt', '客户对账'], ['wallet', '收款付款'], ['invoice', '开票管理']] },
    { title: '成本核算', lead: '每张订单赚了多少，随时知道', panel: 'chart', points: [['coins', '材料成本'], ['timer', '工时成本'], ['chart-pie-slice', '利润分析']] },
    { title: '设备保养', lead: '按计划保养，少停机多生产', panel: 'board', points: [['wrench', '保养计划'], ['warning', '故障报修'], ['gauge', '运行统计']] },
    { title: '经营看板', lead: '订单、产量和库存一屏掌握', panel: 'chart', points: [['monitor', '车间大屏'], ['chart-bar', '日报月报'], ['trend-up', '趋势分析']] },
    { title: '手机办公', lead: '审批、查询和报工都在手机上', panel: 'flow', points: [['device-mobile', '移动审批'], ['bell', '消息提醒'], ['magnifying-glass', '随时查询']] },
    { title: '权限与安全', lead: '谁能看、谁能改，由您决定', panel: 'table', points: [['users-three', '角色权限'], ['shield-check', '数据备份'], ['list-checks', '操作记录']] },
  ],
}

/**
 * Five sections give seven pages, the closing one being number 7.
 */
const qelt: Product = {
  name: 'QeltERP',
  lead: '为涂布工厂打造的管理软件',
  color: '#14a58c',
  deep: '#0b6f6a',
  pale: '#f0faf7',
  sections: [
    { title: '配方管理', lead: '胶水配方加密保存，用量自动换算', panel: 'table', points: [['flask', '配方档案'], ['lock-key', '分级查看'], ['calculator', '用量换算']] },
    { title: '涂布生产', lead: '车速、温度和涂布量全程记录', panel: 'chart', points: [['gauge', '工艺参数'], ['thermometer', '温区记录'], ['clock', '机台日报']] },
    { title: '母卷与分切', lead: '一卷一码，从母卷查到每个小卷', panel: 'flow', points: [['barcode', '母卷条码'], ['columns', '分切方案'], ['recycle', '余卷利用']] },
    { title: '品质检测', lead: '粘性、厚度和外观按批次留档', panel: 'board', points: [['ruler', '检测标准'], ['chart-line', '数据曲线'], ['seal-check', '出货报告']] },
    { title: '仓库与发货', lead: '原料和成品卷的库存实时准确', panel: 'table', points: [['stack', '卷料库存'], ['warning', '效期提醒'], ['truck', '发货管理']] },
  ],
}

function pages(product: Product, path: (number: number) => string): Pictures {
  // The index given to section counts sections from 0 and picks the ground, while the file number
  // below counts all drawings from 1. Section i is thus written as page i + 2, and inserting one
  // moves every later page, the closing one included, up by a number.
  const drawings = [cover(product), ...product.sections.map((part, i) => section(part, product, i)), closing(product)]
  return Object.fromEntries(drawings.map((svg, i) => [path(i + 1), { svg, width: 750 }]))
}

/**
 * The extension in each path also decides the format, so one product is written as PNG and the
 * other as JPEG. The round trial button keeps a white rim of 31 - 28 = 3 units, which sets it off
 * from whatever it lies on.
 */
export const erp: Pictures = {
  ...pages(varn, number => `packageAdded/static/img/erp/vn-erp${number}.png`),
  ...pages(qelt, number => `packageAdded/static/img/erp/qelt-erp${number}.jpg`),
  'packageAdded/static/img/erp/vn-shiyong.png': { svg: canvas(64, 64, `<defs>${gradient('ground', '#ff8a5c', '#F2270C', 'across')}</defs><circle cx="32" cy="32" r="31" fill="#fff"/><circle cx="32" cy="32" r="28" fill="url(#ground)"/>${bold('申请', 32, 30, 14, '#fff', 'text-anchor="middle"')}${bold('试用', 32, 47, 14, '#fff', 'text-anchor="middle"')}`), width: 192 },
}
