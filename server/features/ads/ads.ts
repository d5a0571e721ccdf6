/*
 * Builds the advertisements that the other features show, grouped by the place where they appear.
 * Nearly all of them pass through `ad`, which joins a banner's picture and title with a target, so
 * that a client can treat them alike. The target is a page of the app in `open_win` with its query
 * in `parameter`, an outside page in `static_url`, or an action in `open_fn`. Nothing is stored or
 * registered here: other features take the object through `use` and hand on the part they need.
 */
import type { Banner } from '../../banners'
import type { Platform } from '../../platform'
import { banner, banners } from '../../banners'
import { picture } from '../../pictures'

/** An advertisement that leads nowhere. */
const blank = { open_win: '', parameter: '', static_url: '', open_fn: '', title: '', state: '' }

/** Advertisements of every place; each leads somewhere else. */
export function ads({ options }: Platform) {
  // A target can name only the six fields of `blank`, so a misspelt one doesn't compile. An empty
  // target is valid and makes a banner that can be seen but leads nowhere, as with 'quality' among
  // the orders.
  function ad(name: Banner, target: Partial<typeof blank>) {
    // The order of the spreads decides which value wins. `blank` comes first so that no field is
    // absent, the banner's own title replaces the empty one, and the target may replace that in
    // turn: 'expo' on the home page becomes 展会登记, while 'buyers' keeps the title of its banner.
    // The phone number and the picture come last, out of reach of the target.
    return { ...blank, title: banners[name][1], ...target, lx_phone: options.hotline, local_url: banner(name) }
  }

  // Places with one advertisement hold an object, the others a list. The lists under `category`
  // are matched by position, so they must stay in the order of the first-level categories. Links
  // carry fixed ids: those under `activities` expect the first two activity seeds to be a course
  // and a fair. `promoted` is a function because its pictures need the origin of the caller in
  // front of their paths. It also reads the hotline at each call, while the other advertisements
  // take it once, when this object is built.
  return {
    splash: ad('splash', { open_win: '/packageJichu/order/orderDetails', parameter: '?id=3' }),
    zh: {
      home: [
        ad('orders', { open_win: '/packageJichu/order/orderTalentList' }),
        ad('international', { open_win: '/en_packageJichu/language/language', parameter: '?state=zh' }),
        ad('expo', { static_url: 'https://example.com/expo?from=app&hall=3', title: '展会登记' }),
        ad('hiring', { open_win: '/packageJichu/recruitment/recruitmentList' }),
        ad('academy', { open_win: '/packageAdded/xueyuan/xueyuan' }),
        ad('miniProgram', { open_fn: 'openMini' }),
        ad('reports', { open_win: '/packageJichu/baogao/baogaoList' }),
      ],
      popup: [
        ad('certified', { open_win: '/packageManage/enterprise/wd-qiye', title: '认证企业，让客户更放心' }),
        ad('graphite', { open_win: '/packageJichu/supply/supplyList', parameter: '?keywork=石墨片', title: '石墨片现货专场' }),
      ],
      orders: [
        ad('buyers', { open_win: '/packageJichu/order/orderTalentList' }),
        ad('membership', { open_win: '/packageManage/vipUpgrade/vipUpgrade' }),
        ad('quality', {}),
      ],
      market: [ad('machines', {}), ad('materials', {}), ad('press', {})],
      enterprises: [
        ad('visits', { open_win: '/packageJichu/enterprise/enterpriseList', parameter: '?index=2' }),
        ad('thermal', { open_win: '/packageJichu/enterprise/enterpriseDetails', parameter: '?id=11' }),
        ad('expo', { static_url: 'https://example.com/expo?from=company&hall=3' }),
        ad('showcases', { open_win: '/packageAdded/varnguan/varnguanList' }),
        ad('ownShowcase', { open_win: '/packageManage/varnguan/gl-varnguan' }),
      ],
      parks: [
        ad('parks', { open_win: '/packageMerchant/traderList/traderList' }),
        ad('investing', { static_url: 'https://example.com/investing?from=app', title: '招商推介会' }),
      ],
      inList: [
        ad('press', { open_win: '/packageJichu/supply/supplyList', parameter: '?keywork=圆刀机', title: '致圆自动化高速圆刀机，免费打样试机', state: '十二工位圆刀机现货供应，提供驻场调机培训' }),
        ad('film', { static_url: 'https://example.com/graphite?id=8&from=list', title: '沐石热管理：导热石墨膜按图模切', state: '25微米到200微米现货，48小时寄样' }),
      ],
    },
    en: {
      home: [
        ad('enOrders', { open_win: '/en_packageForm/order/orderForm1' }),
        ad('enExpo', { static_url: 'https://example.com/expo?from=app&hall=3', title: 'Hanoi Cutting Expo' }),
        ad('enHiring', { open_win: '/en_packageJichu/recruitment/recruitmentList' }),
      ],
      popup: [
        ad('enCertified', { open_win: '/en_packageManage/enterprise/wd-qiye', title: 'Certified companies win trust' }),
        ad('enGraphite', { static_url: 'https://example.com/graphite?id=8', title: 'Graphite sheets in stock' }),
      ],
      orders: [
        ad('enQuotes', { open_win: '/en_packageManage/order/wd-jiedan' }),
        ad('enFactories', { open_win: '/en_packageJichu/enterprise/enterpriseList' }),
      ],
      inList: [
        ad('enPress', { static_url: 'https://example.com/machines', title: 'High-speed rotary press with a free trial run', state: 'Twelve-station presses in stock, on-site training' }),
        ad('enFilm', { static_url: 'https://example.com/graphite?id=8&from=list', title: 'Graphite film, die cut to your drawing', state: '25 to 200 microns in stock, samples within 48 hours' }),
      ],
    },
    /** A supplier recommended among products and enterprises; its pictures are complete addresses. */
    promoted: (origin: string) => ({
      company: { name: '东莞市致圆自动化设备有限公司', slogan: '圆刀机、贴合机、分条机，免费试机，驻场培训', logo: origin + picture('logo', 9) },
      img: [picture('press', 1), picture('press', 3), picture('cylinder', 1)].map(path => origin + path),
      phone: { phone: options.hotline },
      url: { type: 'page', url: '/packageJichu/enterprise/enterpriseDetails?id=10' },
    }),
    activities: [
      ad('course', { open_win: '/packageJichu/activity/activityDetails', parameter: '?id=1' }),
      ad('expo', { open_win: '/packageJichu/activity/activityDetails', parameter: '?id=2' }),
      ad('visits', { static_url: 'https://example.com/visits?from=activities' }),
    ],
    /** by the kind of hall */
    exhibition: {
      goods: [
        ad('machines', { open_win: '/packageJichu/supply/supplyList', parameter: '?keywork=贴合机' }),
        ad('materials', { open_win: '/packageJichu/supply/supplyList', parameter: '?keywork=胶带' }),
        ad('expo', { static_url: 'https://example.com/expo?from=exhibition&hall=3' }),
      ],
      jobs: [ad('hiring', { open_win: '/packageJichu/recruitment/recruitmentList' })],
    },
    reports: ad('reports', { open_win: '/packageJichu/baogao/baogaoIndex' }),
    mine: ad('invite', { open_win: '/packageLogin/invite/inviteLi' }),
    /** by the place of the first-level product category; some have none */
    category: {
      zh: [
        [
          ad('materials', { open_win: '/packageJichu/supply/supplyList', parameter: '?keywork=双面胶' }),
          ad('shielding', { open_win: '/packageJichu/supply/supplyList', parameter: '?keywork=导电布' }),
        ],
        [ad('factories', { open_win: '/packageJichu/enterprise/enterpriseIndex' })],
        [ad('machines', { static_url: 'https://example.com/machines' })],
      ],
      en: [
        [
          ad('enMaterials', { open_win: '/en_packageJichu/enterprise/enterpriseList' }),
          ad('enShielding', { static_url: 'https://example.com/graphite?id=8' }),
        ],
        [ad('enCutting', { open_win: '/en_packageForm/order/orderForm1' })],
        [ad('enMachines', { static_url: 'https://example.com/machines' })],
      ],
    },
  }
}
