/*
 * Draws the large red headers and invitations, the language signs and the notices with an icon and
 * a small sign. The helpers red and moment return bare SVG, and each caller adds the pixel width,
 * since the same ground or layout is written at several sizes. The helpers board and language
 * return finished pictures, because their size is fixed. Scenes and the brand letter come in as
 * markup and are placed by a surrounding group that moves and scales them.
 */
import type { Pictures } from './draw'
import { letter } from './brand'
import { accent, canvas, gradient, icon, text, white } from './draw'
import { orders, press, seekers } from './scenes'
import { softShadow, star, tick } from './things'

/** The app's red as the ground of a full-width picture. */
function red(height: number, body: string, end = accent) {
  // The lower disc is centred on the bottom edge whatever the height, and the body comes last so
  // that it covers both discs. softShadow is defined here because bodies such as the one of board
  // use the soft filter; they must not define red a second time.
  return canvas(375, height, `<defs>${softShadow}${gradient('red', '#ff6b3f', end)}</defs><rect width="375" height="${height}" fill="url(#red)"/>
    <g fill="#fff"><circle cx="330" cy="30" r="130" opacity=".07"/><circle cx="20" cy="${height}" r="110" opacity=".06"/></g>${body}`)
}

/**
 * The words share the width with the podium, which begins at x = 236. From 24 that leaves 212
 * units: the six Chinese characters at size 27 take 162, while eight would take 216 and run into
 * it. The trophy's box ends at 66 + 92 = 158, the top of the middle block, so it stands on it.
 */
function board(first: string, second: string) {
  return {
    svg: red(230, `${white(first, 24, 118, 27)}${text(second, 24, 146, 14, '#fff', 'opacity=".9"')}
      <ellipse cx="300" cy="196" rx="62" ry="9" fill="#8c1503" opacity=".4" filter="url(#soft)"/>
      <rect x="236" y="172" width="42" height="26" rx="4" fill="#ffb79e"/><rect x="322" y="178" width="42" height="20" rx="4" fill="#ffa184"/><rect x="276" y="158" width="48" height="40" rx="4" fill="#ffe1d4"/>${star(300, 178, 9)}
      ${icon('fluent:trophy-48', 254, 66, 92)}${star(244, 92, 6, '#ffe08a')}${star(352, 116, 5, '#ffe08a')}`, '#f2401c'),
    width: 1125,
  }
}

/**
 * The bubble reaches from x = 104 to 182, so the code is centred at 143. Its 78 units hold two
 * Latin letters or one Chinese character at size 30. The white outline sets it off from the globe
 * beneath.
 */
function language(code: string, from: string, to: string) {
  return {
    svg: canvas(200, 200, `<defs>${softShadow}${gradient('ground', from, to, 'across')}</defs><circle cx="100" cy="100" r="92" fill="${from}" opacity=".16"/>
      <ellipse cx="96" cy="172" rx="50" ry="7" fill="${to}" opacity=".35" filter="url(#soft)"/>${icon('fluent:globe-24', 30, 34, 132)}
      <path d="M104 96a14 14 0 0 1 14-14h50a14 14 0 0 1 14 14v34a14 14 0 0 1-14 14h-34l-16 16v-16a14 14 0 0 1-14-14z" fill="url(#ground)" stroke="#fff" stroke-width="5"/>${white(code, 143, 124, 30, 'text-anchor="middle"')}`),
    width: 500,
  }
}

/** A colour icon on a soft disc with a sign at its lower right. */
function moment(name: string, sign: string) {
  // The sign is finished markup in the units of this drawing and comes after the icon, so it
  // covers the icon's corner. Callers centre it on 142, 134: a glyph of 26 goes to x = 142 - 13 =
  // 129, one of 30 to 127. Moving the sign means changing both its disc and its glyph.
  return canvas(190, 190, `<defs>${softShadow}${gradient('disc', '#fff3ee', '#ffd9cb')}</defs><circle cx="95" cy="95" r="78" fill="url(#disc)"/><ellipse cx="95" cy="146" rx="48" ry="6" fill="#b9502f" opacity=".25" filter="url(#soft)"/>
    ${icon(name, 41, 38, 108)}${sign}<g><circle cx="22" cy="58" r="5" fill="#ffb23e"/><rect x="158" y="30" width="11" height="11" rx="3" fill="#5b8ef5" transform="rotate(18 163 35)"/><circle cx="172" cy="108" r="4" fill="#2fb7a4"/><path d="m26 128 5-3 5 3v6l-5 3-5-3z" fill="${accent}"/></g>`)
}

/**
 * The two job invitations show the same scene at different sizes, with its discs around y = 218 in
 * the scene's own units. The tall one moves it down by 212, which puts the discs at 430. The small
 * one scales by 0.64 and moves by 67, so the middle at 188 lands on 188 * 0.64 + 67 = 187.3, about
 * half of 375.
 */
export const covers: Pictures = {
  'packageJichu/static/img/bd-head.jpg': board('优选会员企业', '实力认证 · 放心合作'),
  'en_packageJichu/static/img/bd-head.jpg': board('Top Members', 'Verified and trusted companies'),

  'packageJichu/static/img/invite-bg.jpg': {
    svg: red(812, `${white('填简历 找好工作', 187.5, 138, 36, 'text-anchor="middle"')}${text('模切行业高薪职位主动找你', 187.5, 172, 17, '#fff', 'text-anchor="middle" opacity=".92"')}
      <circle cx="187.5" cy="430" r="186" fill="#fff" opacity=".1"/><circle cx="187.5" cy="430" r="150" fill="#fff" opacity=".1"/><g transform="translate(0 212)">${seekers}</g>`, '#f03a18'),
    width: 1125,
  },

  'static/index/img/EnIndex.jpg': {
    svg: red(300, `<g transform="translate(22 26) scale(.5)"><rect width="100" height="100" rx="23" fill="#fff" opacity=".2"/>${letter}</g>${white('Korvane', 22, 118, 31)}
      ${text('International', 22, 146, 16, '#fff')}${text('Service Platform', 22, 168, 16, '#fff')}<rect x="22" y="190" width="92" height="32" rx="16" fill="#fff"/>${text('Open', 68, 211.5, 15, accent, 'font-weight="700" text-anchor="middle"')}
      <g transform="translate(146 30) scale(.61)"><circle cx="188" cy="215" r="176" fill="#fff" opacity=".16"/>${press}${orders}</g>`),
    width: 750,
  },

  'en_packageJichu/static/img/language-en.png': language('EN', '#6aa8ff', '#3a6ff0'),
  'en_packageJichu/static/img/language-zh.png': language('中', '#ff8a5c', accent),

  'packageForm/static/img/enterpriseForm8.png': { svg: moment('trade:factory', tick(142, 134, 20)), width: 570 },
  'packageManage/static/img/zhiwClose.png': { svg: moment('fluent:briefcase-48', `<circle cx="142" cy="134" r="20" fill="#8b8f9c"/>${icon('ph:lock-simple-fill', 129, 120.5, 26, '#fff')}`), width: 360 },
  'static/image/icon/mine/weixin-tixing.png': { svg: moment('fluent:alert-48', `<circle cx="142" cy="134" r="21" fill="#10b95a"/>${icon('ph:wechat-logo-fill', 127, 119, 30, '#fff')}`), width: 480 },

  'packageJichu/static/img/jianli-goumai.png': { svg: moment('fluent:contact-card-48', `<circle cx="142" cy="134" r="20" fill="#ffb23e"/>${icon('ph:coins-fill', 129, 121, 26, '#fff')}`), width: 480 },
  'packageJichu/static/img/jianli-lianxi.png': { svg: moment('fluent:contact-card-48', `<circle cx="142" cy="134" r="20" fill="#12b07c"/>${icon('ph:phone-fill', 129, 121, 26, '#fff')}`), width: 480 },
  'packageManage/static/img/wx-news-bg.png': { svg: canvas(110, 96, `<g opacity=".2">${icon('ph:wechat-logo-fill', 14, 4, 96, '#10b95a')}</g>`), width: 330 },
  'packageManage/static/img/wx-news-bg2.png': { svg: canvas(375, 667, `<defs>${gradient('red', '#ff6a45', '#f2270c')}</defs><rect width="375" height="667" fill="url(#red)"/><g fill="#fff"><circle cx="340" cy="60" r="130" opacity=".08"/><circle cx="10" cy="600" r="150" opacity=".08"/></g><g opacity=".1" transform="rotate(-14 90 130)">${icon('ph:wechat-logo-fill', -20, 40, 200, '#fff')}</g>`), width: 750 },
  'static/upload/resume-invite.jpg': {
    svg: red(300, `${white('填简历 找好工作', 187.500, 54, 30, 'text-anchor="middle"')}${text('模切行业高薪职位主动找你', 187.500, 80, 15, '#fff', 'text-anchor="middle" opacity=".92"')}
      <g transform="translate(67 54) scale(.64)"><circle cx="188" cy="218" r="176" fill="#fff" opacity=".12"/>${seekers}</g>`, '#f03a18'),
    width: 750,
  },
}
