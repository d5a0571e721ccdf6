/*
 * Puts together six SVG pictures of a book on sale, as strings, once when the module loads; the
 * exported function then only picks one by its number, from 0 to 5. Small helpers give bars, a
 * page and a background, from which the closed and the open book are built, and the third picture
 * reuses both at a smaller scale. The constants are filled in where they stand, so each must come
 * after those it uses. The books refer to a gradient and a blur by id, which only the background
 * defines, so they have to be drawn inside it.
 */
import { bold, canvas, gradient, text } from '../pictures/draw'

/**
 * Bars in place of small print, one for each width: `lines(16, 46, [120, 112])` puts them at 46
 * and 59.
 */
const lines = (x: number, y: number, widths: number[], step = 13) => widths.map((width, i) => `<rect x="${x}" y="${y + i * step}" width="${width}" height="5" rx="2.5" fill="#d5d0c6"/>`).join('')

const ground = (height: number, body: string, color = '#efe9df') => canvas(375, height, `<defs>${gradient('cover', '#d6321d', '#8f1a10', 'across')}<filter id="soft"><feGaussianBlur stdDeviation="7"/></filter></defs><rect width="375" height="${height}" fill="${color}"/>${body}`)

/** A roll, a die and what is cut: what the book is about. */
const emblem = `<g fill="none" stroke="#fff" stroke-width="3.5" stroke-linejoin="round"><circle cx="44" cy="44" r="30"/><circle cx="44" cy="44" r="11"/><path d="M44 74h98M142 46v56M164 46v56M142 46h22M142 102h22"/><path d="M142 60h22M142 74h22M142 88h22" opacity=".55"/></g>`

const volume = `<ellipse cx="196" cy="338" rx="118" ry="12" fill="#7a6a55" opacity=".4" filter="url(#soft)"/>
  <path d="M82 40h14v296H82a8 8 0 0 1-8-8V48a8 8 0 0 1 8-8z" fill="#6d120b"/><path d="M96 40h206v296H96z" fill="url(#cover)"/><path d="M302 44h6v288h-6z" fill="#fbf8f2"/><path d="M96 40h5v296h-5z" fill="#000" opacity=".16"/>
  ${bold('模切工艺', 124, 98, 30, '#fff')}${bold('与材料手册', 124, 137, 30, '#fff')}${text('精密模切技术丛书', 125, 168, 13.5, '#fff', 'opacity=".85"')}<g transform="translate(118 196)">${emblem}</g>${text('Korvane 编', 124, 318, 13, '#fff')}`

/**
 * What `body` draws is placed from the leaf's own upper left corner.
 */
const leaf = (x: number, body: string) => `<g transform="translate(${x} 84)"><rect width="152" height="206" fill="#fffdf8"/>${body}</g>`
/**
 * The leaves span 35 to 187 and 188 to 340, inside a cover from 28 to 347. The emblem is white, so
 * its colour is swapped for grey to show on paper. Row 0 is the table's tinted head, and the
 * second bars shrink from 56 to 28. The fold's shadows come last, to lie over both leaves.
 */
const open = `<ellipse cx="188" cy="300" rx="160" ry="12" fill="#7a6a55" opacity=".4" filter="url(#soft)"/><rect x="28" y="78" width="319" height="218" rx="5" fill="#8f1a10"/>
  ${leaf(35, `${bold('圆刀模切', 16, 32, 16, '#c81c05')}${lines(16, 46, [120, 112, 120, 88])}<g transform="translate(16 108) scale(.62)"><g stroke="#555">${emblem.replaceAll('#fff', '#555')}</g></g>${lines(16, 182, [104], 12)}`)}
  ${leaf(188, `${bold('材料选择', 16, 32, 16, '#c81c05')}${[0, 1, 2, 3, 4].map(row => `<rect x="16" y="${46 + row * 20}" width="120" height="20" fill="${row ? '#fff' : '#ffece7'}" stroke="#e3dccf"/>${lines(22, 53 + row * 20, [28])}${lines(66, 53 + row * 20, [56 - row * 7])}`).join('')}${lines(16, 162, [120, 108, 72])}`)}
  <path d="M180 84h7v206h-7z" fill="#000" opacity=".07"/><path d="M187 84h8v206h-8z" fill="#000" opacity=".05"/>`

const chapters = ['认识模切与应用领域', '胶带、薄膜、泡棉的选择', '刀模的种类与制作', '圆刀、平刀与贴合工艺', '排废、溢胶与尺寸偏差', '检验标准与出货包装']
/**
 * Chapters are 56 apart: the sixth ends at 108 + 280 + 46 = 434, within the 462 that `pages` gives
 * this picture. A seventh would need more height there.
 */
const contents = `${bold('六章 三百二十页', 187.5, 58, 25, '#222', 'text-anchor="middle"')}${text('从材料到出货，一本讲清', 187.5, 84, 14, '#777', 'text-anchor="middle"')}
  ${chapters.map((name, i) => `<rect x="24" y="${108 + i * 56}" width="327" height="46" rx="10" fill="#faf6ef"/><circle cx="49" cy="${131 + i * 56}" r="13" fill="#d6321d"/>${bold(String(i + 1), 49, 136 + i * 56, 14, '#fff', 'text-anchor="middle"')}${text(name, 76, 136.5 + i * 56, 16, '#333')}`).join('')}`

const readers = [['机台师傅', '遇到排废断带、溢胶，按图查原因'], ['工程人员', '材料参数和公差表，打样前先对照'], ['采购业务', '看懂图纸和报价，和客户说得清楚'], ['管理人员', '用料、工时、损耗，成本算得明白']]
/**
 * The fourth card ends at 86 + 234 + 66 = 386, of 412.
 */
const forWhom = `${bold('写给每一位模切人', 187.5, 58, 25, '#fff', 'text-anchor="middle"')}${readers.map(([name, words], i) => `<rect x="24" y="${86 + i * 78}" width="327" height="66" rx="12" fill="#fff"/>${bold(name, 42, 114 + i * 78, 17, '#c81c05')}${text(words, 42, 138 + i * 78, 14, '#555')}`).join('')}`

const facts = [['书名', '模切工艺与材料手册'], ['编者', 'Korvane技术编辑部'], ['开本', '16开 全彩精装'], ['页数', '320页'], ['配套', '材料样片卡一套']]
/**
 * The fifth line lies at 118 + 168 = 286, of 310.
 */
const data = `${bold('图书信息', 187.5, 54, 25, '#222', 'text-anchor="middle"')}${facts.map(([name, value], i) => `<path d="M24 ${118 + i * 42}h327" stroke="#eee5d8"/>${text(name, 30, 105 + i * 42, 15, '#777')}${text(value, 110, 105 + i * 42, 15, '#222')}`).join('')}`

/**
 * The order is the number that `book` takes, so a picture put in between shifts those after it.
 */
const pages = [ground(375, volume), ground(375, open, '#e6ebe8'), ground(375, `<g transform="translate(-46 30) scale(.84)">${volume}</g><g transform="translate(176 130) scale(.56)">${open}</g>`, '#e9e4ec'), ground(412, forWhom, '#c92d1a'), ground(462, contents, '#fff'), ground(310, data, '#fff')]

/** The book on sale: three views of it, and three pages that describe it. */
export const book = (number: number) => pages[number]
