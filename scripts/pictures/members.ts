/*
 * Draws everything that shows a membership level: card backgrounds, name plates, tags, banners,
 * portrait rings, page heads and medals. One table holds the name, sign and colours of each level,
 * and the drawing functions take such an entry and return an SVG with its width. A helper runs a
 * list of level keys through one of these functions and builds the output paths from the same
 * keys. Changing a colour in the table therefore reaches every picture drawn with it, except where
 * a call passes its own values.
 */
import type { Pictures } from './draw'
import { bold, canvas, gradient, icon, text } from './draw'

/**
 * The colours have fixed roles: from and to are the two ends of a gradient, ink is for words, and
 * deep is the strong shade for signs and ribbons.
 */
interface Level { name: string, english: string, sign: string, from: string, to: string, ink: string, deep: string }

/**
 * The keys become part of the file names, so renaming one changes the paths that are written. The
 * type accepts any string as a key, so a mistyped one passes the compiler.
 */
const levels: Record<string, Level> = {
  jp: { name: '金牌会员', english: 'Gold', sign: 'ph:medal-fill', from: '#ffeebf', to: '#f5c25a', ink: '#7a4a06', deep: '#c9861a' },
  zx: { name: '尊享会员', english: 'Premium', sign: 'ph:crown-simple-fill', from: '#e6f5ff', to: '#9bd3fb', ink: '#125487', deep: '#2e8fdc' },
  zs: { name: '钻石会员', english: 'Diamond', sign: 'trade:gem', from: '#efe7ff', to: '#b9a2fa', ink: '#46299a', deep: '#7a55e0' },
  bj: { name: '铂金会员', english: 'Platinum', sign: 'ph:star-four-fill', from: '#f5f5f4', to: '#c6c7ca', ink: '#45474d', deep: '#7d8087' },
  pt: { name: '普通会员', english: 'Member', sign: 'ph:user-circle-fill', from: '#fbf3ee', to: '#ead6ca', ink: '#6b4c3e', deep: '#b08d7b' },
}

/** The ground of the membership card, its right half quieter for the link that stands there. */
function ground({ from, to, sign, deep }: Level) {
  // The faint sign is 88 high on a card of 76, so it is cropped on purpose at the edges. Its
  // middle is at 240, near the point it is turned about, which keeps it in place when tilted.
  return {
    svg: canvas(351, 76, `<defs>${gradient('ground', from, to, 'across')}</defs><rect width="351" height="76" fill="url(#ground)"/>
      <g fill="#fff"><circle cx="300" cy="-22" r="92" opacity=".16"/><circle cx="340" cy="96" r="62" opacity=".18"/></g>
      <g opacity=".2" transform="rotate(-12 236 40)">${icon(sign, 196, -4, 88, deep)}</g>`),
    width: 1053,
  }
}

/**
 * It has no background, so it can be laid over another picture. Four characters of 17.5 from x 25
 * end at 95, just within the canvas of 96; a longer name needs a wider one.
 */
function title({ name, sign, ink, deep }: Level) {
  return { svg: canvas(96, 24, `${icon(sign, 0, 1.5, 21, deep)}${bold(name, 25, 18, 17.5, ink)}`), width: 288 }
}

/**
 * The width is the caller's to choose, as the words are neither measured nor shortened. They start
 * at 19 in size 11, so four Chinese characters end at 63 and fit the 68 used for them.
 */
function tag(words: string, { sign, from, to, ink, deep }: Level, width: number) {
  return {
    svg: canvas(width, 20, `<defs>${gradient('ground', from, to, 'right')}</defs><rect width="${width}" height="20" rx="4" fill="url(#ground)"/>${icon(sign, 4, 3.5, 13, deep)}${bold(words, 19, 14.2, 11, ink)}`),
    width: width * 3,
  }
}

/** A strip under a card that leads to the members' board. */
function banner({ sign, from, to, ink, deep }: Level, member: string, board: string) {
  // The left words grow to the right from 37 and the right ones grow to the left from 300, beside
  // the arrow. This lets Chinese and English share the layout, provided the two do not meet in the
  // middle.
  return {
    svg: canvas(327, 32, `<defs>${gradient('ground', from, to, 'right')}</defs><rect width="327" height="32" rx="6" fill="url(#ground)"/>
      <circle cx="20" cy="16" r="10" fill="#fff" opacity=".7"/>${icon(sign, 13, 9, 14, deep)}${bold(member, 37, 20.8, 13, ink)}
      ${text(board, 300, 20.3, 12, ink, 'text-anchor="end"')}${icon('ph:caret-right-bold', 303, 10, 12, ink)}`),
    width: 981,
  }
}

/** A ring that is laid over a round portrait; 74 % of its width is free. */
function frame({ sign, from, to, deep }: Level) {
  // The badge is drawn after the ring to cover its lowest part. Centred at 88 with radius 12, it
  // ends exactly on the lower edge of the canvas. Nothing is painted in the middle, which lets the
  // portrait beneath show through.
  return {
    svg: canvas(100, 100, `<defs>${gradient('ring', from, deep, 'across')}${gradient('badge', to, deep)}</defs>
      <circle cx="50" cy="50" r="41" fill="none" stroke="url(#ring)" stroke-width="7"/><circle cx="50" cy="50" r="45.5" fill="none" stroke="#fff" stroke-opacity=".5" stroke-width="1"/>
      <circle cx="50" cy="88" r="12" fill="#fff"/><circle cx="50" cy="88" r="10" fill="url(#badge)"/>${icon(sign, 43, 81, 14, '#fff')}`),
    width: 300,
  }
}

/** The head of a level's page, in the colours of its title bar. */
function head({ name, sign, from, to, deep, ink }: Level, [top, words] = [from, ink]) {
  // The optional pair replaces only the upper background colour and the colour of the words; the
  // medal keeps the level's own shades. Without it, the level's from and ink are used. The ribbon
  // tails come before the white circle so that it hides their upper ends.
  return {
    svg: canvas(375, 170, `<defs>${gradient('ground', top, to)}${gradient('disc', from, to, 'across')}</defs><rect width="375" height="170" fill="url(#ground)"/>
      <g fill="#fff"><circle cx="300" cy="90" r="120" opacity=".12"/><circle cx="300" cy="90" r="84" opacity=".14"/></g>
      ${bold(name, 24, 84, 34, words)}${text('Korvane会员专享权益', 24, 112, 14, words, 'opacity=".8"')}
      <path d="m274 104-14 46 22-7 12 15 12-46zM326 104l14 46-22-7-12 15-12-46z" fill="${deep}"/><circle cx="300" cy="82" r="50" fill="#fff"/><circle cx="300" cy="82" r="45" fill="url(#disc)"/>${icon(sign, 272, 54, 56, deep)}`),
    width: 1125,
  }
}

/** The wide way to the memberships, for members too. */
function offer({ sign, from, to, ink }: Level) {
  // The dark ground is the same for any level; just the sign, the words and the button take the
  // level's colours. The gradient named gold fills both the heading and the button.
  return {
    svg: canvas(351, 70, `<defs>${gradient('ground', '#3a3350', '#1f1b30', 'across')}${gradient('gold', from, to, 'right')}</defs><rect width="351" height="70" rx="10" fill="url(#ground)"/>
      <g opacity=".12" transform="rotate(-12 230 40)">${icon(sign, 190, -10, 96, to)}</g>${icon(sign, 16, 17, 36, to)}
      ${bold('会员中心', 62, 32, 17, 'url(#gold)')}${text('各级会员专享权益', 62, 52, 12, from, 'opacity=".75"')}
      <rect x="258" y="20" width="77" height="30" rx="15" fill="url(#gold)"/>${bold('立即查看', 296.5, 39.5, 12.5, ink, 'text-anchor="middle"')}`),
    width: 1053,
  }
}

/** The large medal of a prompt. */
function medal({ sign, from, to, deep }: Level, over = '') {
  // The extra markup goes in last, so a badge passed as over lies on top of the medal. It has to
  // use the coordinates of this 160 by 130 canvas.
  return {
    svg: canvas(160, 130, `<defs>${gradient('disc', from, to, 'across')}${gradient('sign', to, deep)}<radialGradient id="glow"><stop stop-color="${to}" stop-opacity=".45"/><stop offset="1" stop-color="${to}" stop-opacity="0"/></radialGradient></defs>
      <ellipse cx="80" cy="66" rx="80" ry="64" fill="url(#glow)"/>
      <path d="M44 74 32 120l21-7 12 14 14-42zM116 74l12 46-21-7-12 14-14-42z" fill="${deep}"/>
      <circle cx="80" cy="58" r="46" fill="#fff"/><circle cx="80" cy="58" r="42" fill="url(#disc)"/><circle cx="80" cy="58" r="34" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="1.5" stroke-dasharray="2 4"/>
      ${icon(sign, 54, 32, 52, deep)}
      <g fill="#ffc94d"><path d="m20 34 3 8 8 3-8 3-3 8-3-8-8-3 8-3zM142 26l2 6 6 2-6 2-2 6-2-6-6-2 6-2z"/></g>${over}`),
    width: 480,
  }
}

/**
 * Each name must be a key of levels, otherwise the drawing function receives undefined and fails
 * when it unpacks it. Only the level is passed on, so the optional second arguments of medal and
 * head keep their defaults.
 */
function each(names: string[], path: (name: string) => string, draw: (level: Level) => Pictures[string]): Pictures {
  return Object.fromEntries(names.map(name => [path(name), draw(levels[name])]))
}

/**
 * A clock badge for the lower right of the medal. The white circle is 3 units larger than the grey
 * one and sets it off from the ribbon.
 */
const lapsed = '<circle cx="114" cy="92" r="17" fill="#fff"/><circle cx="114" cy="92" r="14" fill="#8b8f9c"/><path d="M114 84v8.5l5.5 4" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>'
/**
 * Same place and size as the clock badge, so the two states are interchangeable; the lock of 18
 * starts at 105 to be centred on 114.
 */
const locked = `<circle cx="114" cy="92" r="17" fill="#fff"/><circle cx="114" cy="92" r="14" fill="#f2553a"/>${icon('ph:lock-simple-fill', 105, 82.5, 18, '#fff')}`

/**
 * Lists that also need the gold level put jp in front of these three.
 */
const company = ['zx', 'zs', 'bj']

/**
 * English tags get their width from the word: 24 + 7 × 7 = 73 for Premium, 80 for Platinum. The
 * page head for zx is picked by comparing the displayed name, so rewording that name in the table
 * would silently drop its special top colour. The verified tag borrows the pt entry to satisfy the
 * type but overrides each field that tag reads.
 */
export const members: Pictures = {
  ...each(Object.keys(levels), name => `static/image/icon/mine/mine-${name}-bg.png`, ground),
  ...each(Object.keys(levels), name => `static/image/icon/mine/mine-${name}-text.png`, title),
  ...each(company, name => `packageJichu/static/img/tag-${name}-title.png`, level => tag(level.name, level, 68)),
  ...each(['jp', ...company], name => `packageManage/static/img/tag-${name}-title.png`, level => tag(level.name, level, 68)),
  ...each(['jp', ...company], name => `packageKuCun/static/img/tag-${name}-title.png`, level => tag(level.name, level, 68)),
  ...each(company, name => `en_packageJichu/static/img/tag-${name}-title.png`, level => tag(level.english, level, 24 + level.english.length * 7)),
  ...each(company, name => `packageJichu/static/img/zp-${name}-vip.png`, level => banner(level, `${level.name}企业`, '查看榜单')),
  ...each(company, name => `en_packageJichu/static/img/zp-${name}-vip.png`, level => banner(level, `${level.english} company`, 'Ranking')),
  ...each(Object.keys(levels), name => `packageJichu/static/img/${name}-vip-kun.png`, frame),
  ...each(['jp', 'zx', 'bj'], name => `packageJichu/static/img/order-vip-${name}.png`, medal),
  'packageJichu/static/img/order-vip-guoqi.png': medal(levels.pt, lapsed),
  'packageJichu/static/img/order-vip-no.png': medal(levels.pt, locked),
  'packageJichu/static/img/renmai-vip.png': medal(levels.zs),
  'packageJichu/static/img/qy-tag-vip.png': tag('会员', levels.jp, 46),
  ...each(['jp', 'bj', 'zx'], name => `packageManage/static/img/vip-${name}-head.jpg`, level => head(level, [level.name === '尊享会员' ? '#C4E7FF' : level.from, level.ink])),
  'packageManage/static/img/vip-zs-head.jpg': head(levels.zs, ['#312E35', '#fff']),
  'packageKuCun/static/img/mine-vip.png': offer(levels.jp),
  'packageJichu/static/img/qy-tag-rz.png': tag('已认证', { ...levels.pt, sign: 'ph:seal-check-fill', from: '#e2f7ee', to: '#b4ebd3', ink: '#0b7a55', deep: '#12a573' }, 56),
  'static/image/icon/index/zs-vip-index.png': { svg: canvas(30, 14, `<defs>${gradient('ground', '#a688f7', '#7a55e0', 'right')}</defs><path d="M7 0h16a7 7 0 0 1 0 14H2a2 2 0 0 1-2-2V7a7 7 0 0 1 7-7z" fill="url(#ground)"/>${icon('trade:gem', 3, 2, 10, '#fff')}${text('VIP', 13.5, 10.3, 8, '#fff', 'font-weight="700"')}`), width: 120 },
}
