/*
 * Draws round status stamps, corner tags for cards and shields for place numbers. Each helper
 * takes words or colours and returns the SVG with its pixel width, and the table at the end ties
 * these results to output paths. A further badge of a known shape therefore needs just one more
 * entry there.
 */
import type { Pictures } from './draw'
import { accent, canvas, gradient, text } from './draw'

/**
 * The white bar follows the rings and covers their middle, so the words stand on a plain ground.
 * The group's stroke would also outline the letters, hence the stroke="none" passed to text.
 */
function stamp(words: string, color: string) {
  return {
    svg: canvas(100, 100, `<g transform="rotate(-18 50 50)" fill="none" stroke="${color}" opacity=".85">
      <circle cx="50" cy="50" r="44" stroke-width="3.5"/><circle cx="50" cy="50" r="37" stroke-width="1.2"/>
      <path d="M27 27c14-10 32-10 46 0M27 73c14 10 32 10 46 0" stroke-width="2" stroke-dasharray="2 5"/>
      <rect x="1" y="35" width="98" height="30" rx="5" fill="#fff" stroke-width="3"/>${text(words, 50, 57.5, 22, color, 'stroke="none" font-weight="700" text-anchor="middle" letter-spacing="1"')}</g>`),
    width: 240,
  }
}

/** A tag for the upper right corner of a card. */
function corner(words: string, from: string, to: string) {
  // 11 units a character, equal to the font size, plus 18 of margin: two characters give 40 units
  // and 120 pixels, three give 51 and 153.
  const width = 18 + words.length * 11
  return {
    svg: canvas(width, 20, `<defs>${gradient('ground', from, to, 'right')}</defs><path d="M0 0h${width - 8}a8 8 0 0 1 8 8v12H10A10 10 0 0 1 0 10z" fill="url(#ground)"/>${text(words, width / 2, 14, 11, '#fff', 'font-weight="700" text-anchor="middle"')}`),
    width: width * 3,
  }
}

/** The ground of a place number, which the screen writes over it. */
function place(from: string, to: string) {
  // The second path covers the right half with faint white, from x = 16, the middle of the shield.
  // The darker colour serves as both gradient end and outline.
  return {
    svg: canvas(32, 36, `<defs>${gradient('ground', from, to)}</defs><path d="M16 1.5 28 6v13c0 7.5-5.5 12.5-12 15.5C9.5 31.5 4 26.5 4 19V6z" fill="url(#ground)" stroke="${to}" stroke-width="1.5" stroke-linejoin="round"/><path d="M16 5 25 8.4V19c0 5.6-4 9.4-9 12z" fill="#fff" opacity=".16"/>`),
    width: 96,
  }
}

/**
 * Among the stamps, green means finished or passed, orange under review and the accent red
 * refused.
 */
export const badges: Pictures = {
  'static/image/icon/order-ok.png': stamp('已完成', '#12a583'),
  'static/image/icon/order-ok-en.png': stamp('Closed', '#12a583'),
  'packageManage/static/img/qy-process-sh.png': stamp('审核中', '#f08a1f'),
  'packageManage/static/img/qy-process-tg.png': stamp('已通过', '#12a583'),
  'packageManage/static/img/qy-process-wtg.png': stamp('未通过', accent),
  'static/image/icon/index_recommend.png': corner('推荐', '#ff8a5c', accent),
  'packageJichu/static/img/recommend-ad-4e0.png': corner('推荐', '#5fdc9b', '#12b07c'),
  'packageJichu/static/img/activity-kaishi.png': corner('进行中', '#ff8a5c', accent),
  'packageJichu/static/img/activity-jieshu.png': corner('已结束', '#c3c6ce', '#9a9ea9'),
  'packageJichu/static/img/order-badge1.png': place('#ffd257', '#f0930f'),
  'packageJichu/static/img/order-badge2.png': place('#cfdaea', '#8497b5'),
  'packageJichu/static/img/order-badge3.png': place('#f3b98b', '#c56f36'),
  'packageJichu/static/img/order-badge4.png': place('#9ec3ff', '#4b7fe8'),
  'packageJichu/static/img/order-badge5.png': place('#93e0cf', '#2aa893'),
  'packageJichu/static/img/order-badge6.png': place('#e3e5ea', '#b9bdc7'),
}
