/*
 * Draws the banners, titles and marks of the academy, the pictures of the merchant service and one
 * tall violet background. Some helpers return a finished picture with its width, others a fragment
 * of markup to be placed inside one. The full-width pictures all go through blue, which lays the
 * ground and puts the fragments it is given on top. Each academy banner starts in the colour the
 * one before it ends in, so both sides of such a seam must change together.
 */
import type { Pictures } from './draw'
import { canvas, gradient, icon, text, white } from './draw'
import { orders, press, works } from './scenes'
import { softShadow } from './things'

/**
 * The width is fixed at 375 units and 1125 pixels, three pixels a unit; callers choose the height.
 * The body shares one document with the gradient named blue, so it must use other ids, as banner1
 * does with bar.
 */
function blue(height: number, from: string, to: string, body: string) {
  return { svg: canvas(375, height, `<defs>${softShadow}${gradient('blue', from, to)}</defs><rect width="375" height="${height}" fill="url(#blue)"/>${body}`), width: 1125 }
}

function cards(y: number, entries: [icon: string, title: string, words: string][]) {
  return entries.map(([name, title, words], i) => {
    // Fills two columns row by row. With y = 94, entry 3 lands at x = 20 + 172 = 192 and top = 94
    // + 92 = 186. It ends at 192 + 163 = 355, which leaves the same margin of 20 on the right as
    // on the left. A third row would end at 360, below the 309 units of banner2.
    const [x, top] = [20 + i % 2 * 172, y + Math.floor(i / 2) * 92]
    return `<g transform="translate(${x} ${top})"><rect width="163" height="82" rx="10" fill="#fff"/>${icon(name, 12, 21, 40)}${text(title, 62, 38, 15, '#222', 'font-weight="700"')}${text(words, 62, 59, 11.5, '#777')}</g>`
  }).join('')
}

/**
 * The yellow line is 35 wide and starts at 170, so its centre is 187.5, the same as that of the
 * words and of the 375 unit picture.
 */
const heading = (words: string, y: number) => `${white(words, 187.5, y, 23, 'text-anchor="middle"')}<rect x="170" y="${y + 13}" width="35" height="4" rx="2" fill="#ffd66b"/>`

/**
 * banner4 sets these 57 units apart from x = 45. The sixth is centred at 330; a seventh would fall
 * at 387, outside the picture, so another stage needs a smaller step.
 */
const stages = ['认识模切', '打样与品质', '材料与用量', '刀模制作', '机台操作', '工艺与产品']

/**
 * The ribbon is always 200 units wide and doesn't grow with its words: four characters at size 19
 * take about 76, and longer titles have to fit between the slanted ends.
 */
function title(words: string) {
  return {
    svg: canvas(200, 44, `<defs>${gradient('ground', '#3195F2', '#273AF1', 'right')}</defs><path d="M0 0h200l-14 34a14 14 0 0 1-13 9H27a14 14 0 0 1-13-9z" fill="url(#ground)"/>${white(words, 100, 29, 19, 'text-anchor="middle"')}`),
    width: 600,
  }
}

/**
 * White is passed on because the ph icons are drawn in the current colour. The fluent icons
 * elsewhere bring their own colours and go without it.
 */
const mark = (name: string) => ({ svg: canvas(32, 32, `<defs>${gradient('ground', '#3195F2', '#273AF1', 'across')}</defs><rect width="32" height="32" rx="9" fill="url(#ground)"/>${icon(name, 6, 6, 20, '#fff')}`), width: 96 })

function scene(name: string, from: string, to: string) {
  return { svg: canvas(150, 100, `<defs>${softShadow}${gradient('ground', from, to, 'across')}</defs><rect width="150" height="100" fill="url(#ground)"/><circle cx="75" cy="50" r="40" fill="#fff" opacity=".45"/>${icon(name, 47, 22, 56)}`), width: 450 }
}

/**
 * The six service pictures are numbered by their place in the list, so the megaphone becomes
 * service-1.jpg, and moving an entry changes the file it is written to. In banner3 an icon 58 wide
 * at 48 + i * 111 has its centre at 77 + i * 111, which is where its words are anchored; change
 * the two together.
 */
export const courses: Pictures = {
  'packageAdded/static/img/academy/banner1.jpg': blue(343, '#2446e8', '#3195F2', `<defs>${gradient('bar', '#7DB7FF', '#2653EA')}</defs><rect width="375" height="56" fill="url(#bar)"/><g fill="#fff"><circle cx="270" cy="200" r="150" opacity=".08"/><circle cx="270" cy="200" r="112" opacity=".1"/></g>
    ${white('模切学院', 24, 92, 40)}${text('六个阶段 从入门到精通', 24, 124, 16, '#fff')}<rect x="24" y="146" width="104" height="34" rx="17" fill="#ffd66b"/>${text('名师授课', 76, 168.5, 15, '#273AF1', 'font-weight="700" text-anchor="middle"')}<g transform="translate(152 94) scale(.56)">${press}${orders}</g>`),
  'packageAdded/static/img/academy/banner2.jpg': blue(309, '#3195F2', '#4ba6f7', `${heading('谁适合来学', 52)}${cards(94, [
    ['fluent:person-add-48', '行业新人', '快速入门上岗'],
    ['trade:machine', '机台师傅', '提升调机技术'],
    ['fluent:clipboard-text-edit-32', '工程人员', '掌握工艺设计'],
    ['fluent:people-team-48', '管理人员', '看懂成本品质'],
  ])}`),
  'packageAdded/static/img/academy/banner3.jpg': blue(248.5, '#4ba6f7', '#3195F2', `${heading('学完能得到', 46)}<rect x="20" y="82" width="335" height="146" rx="12" fill="#fff"/>${[['fluent:certificate-32', '结业证书'], ['fluent:book-open-lightbulb-32', '实用教材'], ['fluent:people-chat-48', '同行人脉']].map(([name, words], i) => `${icon(name, 48 + i * 111, 104, 58)}${text(words, 77 + i * 111, 200, 15, '#333', 'font-weight="700" text-anchor="middle"')}`).join('')}`),
  'packageAdded/static/img/academy/banner4.jpg': blue(210.5, '#3195F2', '#3195F2', `${heading('六个阶段', 44)}<path d="M50 108h275" stroke="#fff" stroke-opacity=".5" stroke-width="2" stroke-dasharray="2 6" stroke-linecap="round"/>
    ${stages.map((words, i) => `<circle cx="${45 + i * 57}" cy="108" r="18" fill="#fff"/>${text(String(i + 1), 45 + i * 57, 114.5, 18, '#273AF1', 'font-weight="700" text-anchor="middle"')}${text(words, 45 + i * 57, 148, 10.5, '#fff', 'text-anchor="middle"')}`).join('')}`),
  'packageAdded/static/img/academy/title-dagang.png': title('课程大纲'),
  'packageAdded/static/img/academy/title-baoming.png': title('立即报名'),
  'packageAdded/static/img/academy/mark1.png': mark('ph:lightbulb-fill'),
  'packageAdded/static/img/academy/mark2.png': mark('ph:wrench-fill'),
  'packageAdded/static/img/academy/mark3.png': mark('ph:book-open-fill'),
  'packageAdded/static/img/academy/submit.png': { svg: canvas(311, 48, `<defs>${gradient('ground', '#ffb547', '#ff7a1f', 'right')}</defs><rect width="311" height="48" rx="24" fill="url(#ground)"/>${white('提交报名', 155.5, 30.5, 18, 'text-anchor="middle"')}`), width: 933 },

  'packageMerchant/static/img/service-head.jpg': blue(230, '#1f6fe0', '#58b4f8', `<g fill="#fff"><circle cx="290" cy="140" r="110" opacity=".12"/></g>${white('招商服务', 24, 96, 34)}${text('让好园区遇见好企业', 24, 126, 15, '#fff')}<g transform="translate(184 24) scale(.53)">${works}</g>`),
  ...Object.fromEntries([
    scene('fluent:megaphone-loud-32', '#ffe3d6', '#ffc0a6'),
    scene('fluent:people-community-48', '#dff0ff', '#add5ff'),
    scene('fluent:video-48', '#ece4ff', '#cdbcff'),
    scene('fluent:calendar-people-20', '#ffeecb', '#ffd890'),
    scene('trade:factory', '#dcf5ea', '#aee6cc'),
    scene('fluent:location-ripple-24', '#ffe1ec', '#ffbcd3'),
  ].map((picture, i) => [`packageMerchant/static/img/service-${i + 1}.jpg`, picture])),

  'packageJichu/static/img/zg-bg.jpg': blue(812, '#3a1fb8', '#7a4bf0', `<g fill="#fff"><circle cx="320" cy="120" r="150" opacity=".07"/><circle cx="20" cy="480" r="180" opacity=".05"/></g>
    <g fill="none" stroke="#fff" stroke-opacity=".16"><path d="M-20 330 187 250l208 80M-20 370l207-80 208 80"/></g>${icon('fluent:planet-32', 236, 62, 120)}
    <path d="M0 640 187 560l188 80v172H0z" fill="#fff" opacity=".07"/>`),
}
