/*
 * Draws two framed certificates and maps each output path to an SVG with a target width. Both come
 * from one function, which lays out a title and a list of name and value rows, so the data alone
 * decides how tall a certificate is.
 */
import type { Pictures } from './draw'
import { canvas, gradient, icon, text } from './draw'

/** A document of the operator's, marked as a sample: the real ones lie on the platform's server. */
function filing(title: string, facts: [name: string, value: string][]) {
  // Rows are 38 apart from y 200, so the sheet grows with them: five facts give 440, with the last
  // row at 352 and the sample mark at 388.
  const height = 250 + facts.length * 38
  return {
    svg: canvas(600, height, `<defs>${gradient('paper', '#fffdf4', '#f6eeda', 'across')}</defs><rect width="600" height="${height}" fill="url(#paper)"/>
      <g fill="none"><rect x="18" y="18" width="564" height="${height - 36}" stroke="#c9a24e" stroke-width="8"/><rect x="29" y="29" width="542" height="${height - 58}" stroke="#dcc07f" stroke-width="2"/></g>
      ${icon('ph:seal-check-fill', 272, 48, 56, '#d8392b')}${text(title, 300, 146, title.length > 6 ? 32 : 40, '#8f2a1b', 'font-weight="700" text-anchor="middle"')}
      ${facts.map(([name, value], i) => `${text(name, 62, 200 + i * 38, 17, '#b3452f')}${text(value, 190, 200 + i * 38, 17, '#3c362c')}`).join('')}
      ${text('样本', 500, height - 52, 34, '#d8392b', 'font-weight="700" text-anchor="middle" opacity=".35"')}`),
    width: 1050,
  }
}

export const filings: Pictures = {
  'static/upload/trade.jpg': filing('营业执照', [
    ['名称', 'Korvane'],
    ['类型', '有限责任公司'],
    ['住所', '广东省东莞市长安镇'],
    ['经营范围', '互联网信息服务；软件开发；会议及展览服务'],
    ['登记机关', '东莞市市场监督管理局'],
  ]),
  'static/upload/license.jpg': filing('人力资源服务许可证', [
    ['单位名称', 'Korvane'],
    ['住所', '广东省东莞市长安镇'],
    ['服务范围', '人力资源信息服务；职业介绍；网络招聘'],
    ['发证机关', '东莞市人力资源和社会保障局'],
  ]),
}
