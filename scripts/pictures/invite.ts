/*
 * Draws the pictures for inviting friends: festive backgrounds, buttons, step ribbons and small
 * ornaments. The scene parts are plain SVG strings with fixed coordinates on a canvas 375 wide,
 * and they are joined before the background function wraps them. Ribbons and buttons are complete
 * drawings of their own. Because the parts refer to gradients and filters by id, what is combined
 * in one document has to keep its ids distinct.
 */
import type { Pictures } from './draw'
import { accent, canvas, gradient, icon, text } from './draw'
import { portrait } from './people'
import { card, softShadow } from './things'

/**
 * The coin is drawn around the origin with radius 20, then scaled, turned and moved, so x and y
 * name its centre; radius 15 gives a scale of .75. The darker circle 2.5 lower shows as its edge.
 * The inner mark is 100 units wide, and 27 after scaling, hence the shift of 13.5 to centre it.
 */
function coin(x: number, y: number, radius: number, turn = 0) {
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${radius / 20})"><circle cy="2.5" r="20" fill="#d67a10"/><circle r="20" fill="#ffc13b"/><circle r="15.5" fill="#ffdc7a"/><circle r="15.5" fill="none" stroke="#f0a01e" stroke-width="1.5"/>
    <g transform="translate(-13.5 -13.5) scale(.27)" fill="#e88a12"><rect x="26" y="22" width="14" height="56" rx="7"/><path d="M44 48.5V44a22 22 0 0 1 22-22h10v4.5a22 22 0 0 1-22 22zM44 51.5V56a22 22 0 0 0 22 22h10v-4.5a22 22 0 0 0-22-22z"/></g></g>`
}

/**
 * Drawn around its own origin, so the user has to translate it into place. It brings its gradients
 * along but not the filter named soft, which the surrounding document must define.
 */
const gift = `
  <defs>${gradient('box', '#fff6ee', '#ffd3bd')}${gradient('lid', '#fff', '#ffe6d8')}${gradient('band', '#ff7a50', '#e8290c')}</defs>
  <ellipse cx="0" cy="62" rx="78" ry="10" fill="#a31c08" opacity=".35" filter="url(#soft)"/>
  <rect x="-54" y="-6" width="108" height="68" rx="8" fill="url(#box)"/><rect x="-12" y="-6" width="24" height="68" fill="url(#band)"/>
  <rect x="-62" y="-28" width="124" height="28" rx="7" fill="url(#lid)"/><rect x="-13" y="-28" width="26" height="28" fill="url(#band)"/>
  <path d="M0-29c-12-2-38-6-38-22 0-14 18-15 26-4 6 8 10 18 12 26zM0-29c12-2 38-6 38-22 0-14-18-15-26-4-6 8-10 18-12 26z" fill="none" stroke="url(#band)" stroke-width="10" stroke-linejoin="round"/>`

/**
 * All offsets hang on y, the baseline of the large line. With y 112 the pale bar runs from 128 to
 * 156 and the small line sits at 147.5 inside it. The bar has a fixed width of 224 and does not
 * follow the length of the words.
 */
function headline(first: string, second: string, y: number) {
  return `${text(first, 188, y, 38, '#fff', 'font-weight="700" text-anchor="middle" letter-spacing="2"')}
    <rect x="76" y="${y + 16}" width="224" height="28" rx="14" fill="#fff" opacity=".2"/>${text(second, 188, y + 35.5, 14.5, '#fff', 'text-anchor="middle"')}`
}

/**
 * Twelve wedges, 30 degrees apart, close the full circle. Their tips meet at the origin, so the
 * group can be moved to any centre.
 */
const rays = Array.from({ length: 12 }, (_, i) => `<path d="M0 0-26-420h52z" transform="rotate(${i * 30})" fill="#fff" opacity=".07"/>`).join('')

/**
 * The centre moves only the rays, not the scene. It should match the height of the gift: 262 where
 * the scene is unshifted, and 200 where it is lifted by 58 and the gift stands at 204.
 */
function party(height: number, centre: number, scene: string, end: string) {
  return canvas(375, height, `<defs>${softShadow}<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#ff5a32"/><stop offset=".6" stop-color="#ff7a50"/><stop offset="1" stop-color="${end}"/></linearGradient></defs>
    <rect width="375" height="${height}" fill="url(#sky)"/><g transform="translate(188 ${centre})">${rays}</g><g fill="#ffd66b"><rect x="40" y="64" width="10" height="5" rx="2" transform="rotate(30 45 66)"/><rect x="318" y="84" width="10" height="5" rx="2" transform="rotate(-24 323 86)"/><circle cx="66" cy="176" r="3"/><circle cx="340" cy="170" r="4"/></g>
    <g fill="#8ee8d9"><circle cx="28" cy="132" r="4"/><rect x="300" y="40" width="9" height="9" rx="2" transform="rotate(20 304 44)"/></g>${scene}`)
}

/**
 * The white disc is 4 units larger than the portrait and lies beneath it, leaving an even rim.
 */
function friend(name: Parameters<typeof portrait>[0], x: number, y: number, radius: number) {
  return `<circle cx="${x}" cy="${y}" r="${radius + 4}" fill="#fff"/>${portrait(name, x, y, radius)}`
}

/**
 * Later parts cover earlier ones, so the gift and coins lie over the faces. Each person appears
 * once, which keeps the ids that portrait derives from the names unique here.
 */
const celebration = `
  ${friend('buyer', 66, 232, 27)}${friend('worker', 309, 228, 27)}${friend('designer', 34, 292, 19)}${friend('engineer', 342, 290, 19)}
  <g transform="translate(188 262)">${gift}</g>${coin(108, 188, 15, -16)}${coin(262, 180, 18, 14)}${coin(96, 316, 17, 12)}${coin(280, 314, 14, -12)}`

/**
 * The right end is notched: the edge runs in by 9 units at half height and out again. The small
 * fold at the lower left is painted twice, first in the end colour and then in translucent black,
 * to make a darker shade of whichever colour was given.
 */
function ribbon(words: string, from: string, to: string) {
  return {
    svg: canvas(84, 30, `<defs>${gradient('band', from, to, 'right')}</defs><path d="M0 8A8 8 0 0 1 8 0h76l-9 13 9 13H0z" fill="url(#band)"/><path d="M0 26h7v4z" fill="${to}"/><path d="M0 26h7v4z" opacity=".3"/>${text(words, 37, 18, 13, '#fff', 'font-weight="700" text-anchor="middle"')}`),
    width: 252,
  }
}

/**
 * Centring counts characters at 17 units each, which suits full-width Chinese type. Seven
 * characters shift the group to 171.5 - 59.5 - 14 = 98, so the words run from 130 to 249. Narrower
 * Latin letters would end up left of the middle.
 */
function button(words: string, sign: string) {
  return {
    svg: canvas(343, 48, `<defs>${gradient('ground', '#ff7a45', accent, 'right')}</defs><rect width="343" height="48" rx="24" fill="url(#ground)"/>
      <g transform="translate(${171.5 - words.length * 8.5 - 14} 0)">${icon(sign, 0, 12, 24, '#fff')}${text(words, 32, 30, 17, '#fff', 'font-weight="700"')}</g>`),
    width: 1029,
  }
}

/**
 * The share picture is only 300 high, so its whole scene is lifted by 58 to fit. On the tallest
 * one the four signs are 76 apart, with each label centred 26 further right, half the width of an
 * icon.
 */
export const invite: Pictures = {
  'packageLogin/static/img/share.png': { svg: party(300, 200, `<g transform="translate(0 -58)">${headline('邀您加入Korvane', '找订单 找工作 找厂家 找人脉', 112)}${celebration}</g>`, '#ffb08f'), width: 750 },
  'packageLogin/static/img/inviteBg.png': { svg: party(360, 262, headline('邀请有礼', '邀请好友注册 最高可得90积分', 112) + celebration, '#ffe9df'), width: 1125 },
  'packageLogin/static/img/youliBg.png': { svg: party(560, 262, headline('好友邀您加入', '模切行业的朋友都在Korvane', 112) + celebration
  + card(24, 366, 327, 150, [['fluent:clipboard-text-edit-32', '找订单'], ['fluent:briefcase-48', '找工作'], ['trade:factory', '找厂家'], ['fluent:people-team-48', '找人脉']]
    .map(([name, words], i) => `${icon(name, 22 + i * 76, 36, 52)}${text(words, 48 + i * 76, 116, 14, '#444', 'text-anchor="middle"')}`).join('')), '#fff3ec'), width: 1125 },
  'packageLogin/static/img/youliBtn.png': button('手机号一键注册', 'ph:device-mobile-fill'),
  'packageLogin/static/img/tabbar-btn.png': button('邀请微信好友', 'ph:wechat-logo-fill'),
  'packageLogin/static/img/inviteLi-1.png': ribbon('第一档', '#ffb347', '#ff8a1f'),
  'packageLogin/static/img/inviteLi-2.png': ribbon('第二档', '#ff8f5c', '#f9512d'),
  'packageLogin/static/img/inviteLi-3.png': ribbon('第三档', '#ff6a5a', '#d91f2b'),
  'packageLogin/static/img/inviteLi-jf.png': { svg: canvas(60, 60, `<ellipse cx="30" cy="55" rx="22" ry="4" fill="#d9861f" opacity=".25"/>${coin(20, 38, 14, -10)}${coin(36, 26, 20, 8)}`), width: 180 },
  'packageLogin/static/img/inviteLi-tip.png': { svg: canvas(200, 30, `<g fill="${accent}"><path d="M8 15h34v1.5H8z" opacity=".5"/><path d="m50 10 5 5.5-5 5.5-5-5.5zM150 10l5 5.5-5 5.5-5-5.5z"/><path d="M158 15h34v1.5h-34z" opacity=".5"/></g>${text('活动规则', 100, 22, 18, '#8c2412', 'font-weight="700" text-anchor="middle"')}`), width: 600 },
}
