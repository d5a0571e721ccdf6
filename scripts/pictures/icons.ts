/*
 * Turns icon names into the app's small pictures, keyed by output path. Small drawing functions
 * each return an SVG with a width; other helpers apply one of them to a whole list of names,
 * giving either separate PNG files or one strip of tiles. The strips take their order from the
 * shared sheet definitions, so the app and the drawings have to agree on those names. Everything
 * is spread into one object, where a later entry would replace an earlier one with the same path.
 */
import type { Sheet } from '../../src/utils/tilePictures'
import type { Pictures } from './draw'
import { sheets } from '../../src/utils/tilePictures'
import { accent, canvas, gradient, icon } from './draw'

const grey = '#999'

/**
 * The icon fills a 24 by 24 canvas and only the target width varies, so tiles made this way share
 * one coordinate size. The strip code relies on that.
 */
function plain(name: string, color: string, width = 72) {
  return { svg: canvas(24, 24, icon(name, 0, 0, 24, color)), width }
}

/** Ink lines over a touch of the app's red. */
function duotone(name: string, width = 96) {
  // The pale layer is found by the exact text opacity=".2" in the icon's markup. An icon that
  // spells it otherwise passes through unchanged and stays wholly dark, without an error.
  const { svg } = plain(`${name}-duotone`, '#333')
  return { svg: svg.replace(/opacity="\.2"/g, `fill="${accent}" opacity=".22"`), width }
}

/** A white sign on a coloured disc. */
function disc(name: string, from: string, to: string, width = 150) {
  // An icon of 28 placed at 11 has its middle at 25, the centre of the disc. The gradient id is
  // fixed, so two discs with different colours should not share one SVG document.
  return { svg: canvas(50, 50, `<defs>${gradient('disc', from, to, 'across')}</defs><circle cx="25" cy="25" r="25" fill="url(#disc)"/>${icon(name, 11, 11, 28, '#fff')}`), width }
}

/** A pair for a tab bar: grey lines, and filled in colour when chosen. */
function tab(path: string, name: string, color = accent): Pictures {
  // The chosen state appends -fill to the icon name, so the name passed in must exist in both
  // forms. The paths differ only by the _HL suffix.
  return { [`${path}.png`]: plain(name, grey, 90), [`${path}_HL.png`]: plain(`${name}-fill`, color, 90) }
}

/**
 * Helpers that take a Draw pass it the name alone, so a drawing function's own default width
 * applies unless it is bound beforehand.
 */
type Draw = (name: string) => Pictures[string]

/**
 * The keys are file stems without folder or extension, and the values are what the drawing
 * function receives. The stem help-kf, for instance, ends up as
 * packageManage/static/img/help-kf.png.
 */
function folder(path: string, draw: Draw, pictures: Record<string, string>): Pictures {
  return Object.fromEntries(Object.entries(pictures).map(([stem, name]) => [`${path}/${stem}.png`, draw(name)]))
}

/** Pictures side by side, in the order in which the app looks for them. */
export function sheet<S extends Sheet, What>(name: S, draw: (what: What) => Pictures[string], pictures: Record<typeof sheets[S][number], What>): Pictures {
  // The order comes from this list and not from the object literal of the caller, whose keys may
  // be rearranged freely. Changing the list moves the tiles, so the strip has to be drawn again
  // afterwards.
  const names: readonly typeof sheets[S][number][] = sheets[name]
  // The arrow function matters: handing draw to map directly would pass the index as its second
  // argument, which duotone would take for a width.
  const drawn = names.map(picture => draw(pictures[picture]))
  // Each tile stays a nested SVG, shifted by 24 units per place, so the third one starts at x 48.
  // A string pattern replaces just the first match, which leaves any inner svg tag alone. If the
  // opening tag did not read "<svg ", the tile would not be moved.
  const body = drawn.map(({ svg }, i) => svg.replace('<svg ', `<svg x="${24 * i}" width="24" height="24" `)).join('')
  // The first tile's width stands for all of them, so a strip must not mix widths. Six tiles of
  // 168 make a strip 1008 wide on a canvas of 144 units. An empty list would fail here, as there
  // is no first tile.
  return { [`static/image/tiles/${name}.webp`]: { svg: canvas(24 * drawn.length, 24, body), width: drawn.length * drawn[0].width } }
}

/**
 * Binds a width and returns a function of the name alone, the shape that folder and sheet call.
 */
const colour = (width: number): Draw => name => plain(name, '', width)

const market = 'packageKuCun/static/img'
const marketColour = '#13B5A9'

/**
 * Two folder calls may share a path, as those for packageManage do, as long as their stems differ.
 */
export const icons: Pictures = {
  ...sheet('home', colour(144), {
    zgz: 'fluent:briefcase-48',
    zrc: 'fluent:guest-48',
    zqy: 'trade:factory',
    zkc: 'trade:parcel',
    zrm: 'fluent:people-team-48',
    zzx: 'fluent:news-28',
    zhd: 'fluent:megaphone-loud-32',
    baogao: 'fluent:chart-multiple-32',
    zcy: 'fluent:building-multiple-24',
    zcf: 'trade:premises',
    erp: 'fluent:board-28',
    zhanlan: 'fluent:planet-32',
    ai: 'fluent:bot-sparkle-24',
    book: 'fluent:book-star-24',
  }),
  ...sheet('publish', colour(168), {
    order: 'fluent:clipboard-text-edit-32',
    job: 'fluent:person-add-48',
    resume: 'fluent:contact-card-48',
    product: 'trade:roll',
    premises: 'trade:premises',
    stock: 'trade:parcel',
  }),
  ...sheet('mine', duotone, {
    'chongzhi': 'ph:wallet',
    'renzheng': 'ph:seal-check',
    'dingdan': 'ph:clipboard-text',
    'jiedan': 'ph:handshake',
    'xiaoxi': 'ph:chat-circle-dots',
    'zhanghao': 'ph:user-circle-gear',
    'dizhi': 'ph:map-pin',
    'shoucang': 'ph:star',
    'zhaopin': 'ph:megaphone',
    'shoudao-jianli': 'ph:tray-arrow-down',
    'zhaopin-jindu': 'ph:list-checks',
    'chakan-jianli': 'ph:read-cv-logo',
    'qiye': 'ph:buildings',
    'yuangong': 'ph:users-three',
    'chanpin': 'ph:package',
    'zixun': 'ph:chats-teardrop',
    'jianli': 'ph:identification-card',
    'toudi': 'ph:paper-plane-tilt',
    'mianshi': 'ph:calendar-check',
    'jilu': 'ph:clock-counter-clockwise',
    'huodong': 'ph:ticket',
    'changfang': 'ph:factory',
    'yaoyou': 'ph:user-plus',
    'youli': 'ph:gift',
    'sc-zhiwei': 'ph:briefcase',
    'sc-zixun': 'ph:newspaper',
    'ck-baogao': 'ph:chart-bar',
  }),
  'static/image/icon/mine/kefu.png': plain('fluent:headset-48', '', 144),

  'static/image/icon/share_wx.png': disc('ph:wechat-logo-fill', '#2bd66a', '#07b351'),
  'static/image/icon/share_pu.png': disc('ph:aperture-fill', '#ffc043', '#ff8a1f'),
  'static/image/icon/share_img.png': disc('ph:image-square-fill', '#6aa8ff', '#3a74f5'),
  'static/image/icon/share_img_xz.png': disc('ph:download-simple-bold', '#ff7a55', accent),

  ...tab('static/image/icon/supply/cate1', 'ph:stack'),
  ...tab('static/image/icon/supply/cate2', 'ph:scissors'),
  ...tab('static/image/icon/supply/cate3', 'ph:gear-six'),
  ...tab('static/image/icon/supply/cate4', 'ph:wrench'),
  ...tab('static/image/icon/supply/cate5', 'ph:headset'),

  ...folder('packageJichu/static/img', colour(144), {
    'ai-logog-float': 'fluent:bot-sparkle-24',
    'enterprise-grid1': 'fluent:reward-24',
    'enterprise-grid2': 'fluent:briefcase-48',
    'enterprise-grid3': 'trade:roll',
    'enterprise-grid4': 'fluent:image-48',
    'enterprise-recommend': 'fluent:star-48',
  }),
  'packageJichu/static/img/gy-delete.png': plain('ph:trash', grey, 60),
  'packageJichu/static/img/enterprise-huan.png': plain('ph:arrows-clockwise', accent, 60),
  'packageJichu/static/img/enterprise-phone.png': disc('ph:phone-call-fill', '#45dc8c', '#0fb068', 120),
  'packageJichu/static/img/qy-collect.png': plain('ph:star', '#fff', 72),
  'packageJichu/static/img/qy-collect-on.png': plain('ph:star-fill', '#ffc53d', 72),
  'packageJichu/static/img/share_icon_fff.png': plain('ph:share-network', '#fff', 72),
  'packageJichu/static/img/ren-lx.png': disc('ph:chat-circle-dots-fill', '#ff8a5c', accent, 120),
  'packageJichu/static/img/ren-sj.png': disc('ph:phone-fill', '#45dc8c', '#0fb068', 120),

  'packageForm/static/img/ai-logog-float.png': plain('fluent:bot-sparkle-24', '', 144),
  'packageForm/static/img/ai-animation-again.png': plain('ph:arrow-clockwise-bold', accent, 60),

  'packageAI/static/img/ai-logog-float.png': plain('fluent:bot-sparkle-24', '', 144),

  ...sheet('help', duotone, {
    phone: 'ph:device-mobile',
    password: 'ph:lock-key',
    certify: 'ph:seal-check',
    resume: 'ph:identification-card',
    report: 'ph:flag',
    feedback: 'ph:chat-centered-text',
    points: 'ph:coins',
    address: 'ph:map-pin',
  }),
  ...folder('packageManage/static/img', duotone, {
    'help-bjfk': 'ph:note-pencil',
    'help-kf': 'ph:headset',
    'help-pop1': 'ph:phone-call',
    'help-pop2': 'ph:warning',
  }),
  'packageManage/static/img/help-sx.png': plain('ph:arrows-clockwise', accent, 60),
  ...folder('packageManage/static/img', colour(120), {
    'wx-news1': 'fluent:clipboard-task-24',
    'wx-news2': 'fluent:calendar-clock-24',
    'wx-news3': 'fluent:chat-bubbles-question-24',
    'wx-news4': 'fluent:people-add-32',
    'jifen': 'fluent:coin-multiple-48',
  }),

  ...sheet('market', colour(168), {
    'sell-stock': 'trade:parcel',
    'buy-stock': 'fluent:search-sparkle-48',
    'sell-device': 'trade:machine',
    'buy-device': 'fluent:clipboard-text-edit-32',
  }),
  ...folder(market, colour(144), {
    'device-sell': 'trade:machine',
    'material-sell': 'trade:parcel',
  }),
  [`${market}/baozhang.png`]: plain('ph:shield-check-fill', marketColour, 48),
}
