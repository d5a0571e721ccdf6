import type { Platform } from '../../platform'
import { files } from '../../files'
import { banner, goods } from '../../pictures'

interface Advertisement {
  local_url: string
  open_win: string
  parameter: string
  static_url: string
  lx_phone: string
  open_fn: string
  title: string
  state: string
}

/** Advertisements of every place; each leads somewhere else. */
export function ads({ use, options }: Platform) {
  const { draw } = use(files)
  let count = 0

  function ad(picture: string, target: Partial<Advertisement>): Advertisement {
    return { open_win: '', parameter: '', static_url: '', lx_phone: options.hotline, open_fn: '', title: '', state: '', ...target, local_url: draw(`ad/${++count}`, picture) }
  }

  const recommended = [[2, 0], [2, 2], [3, 1]].map(([style, colour], index) => draw(`promoted/${index + 1}`, goods(style, colour)))

  return {
    splash: ad(banner('splash', '精密模切 一站成交', '订单 · 材料 · 设备 · 人才', 0), { open_win: '/packageJichu/order/orderDetails', parameter: '?id=3' }),
    zh: {
      home: [
        ad(banner('wide', '模切订单实时对接', '每天新增数百条真实采购需求', 0), { open_win: '/packageJichu/order/orderTalentList' }),
        ad(banner('wide', '华南模切与功能材料展', '5月18日 · 东莞 · 免费观展登记', 1), { static_url: 'https://example.com/expo?from=app&hall=3', title: '展会登记' }),
        ad(banner('wide', '找工作 找人才', '圆刀调机、业务、品质岗位急聘', 2), { open_win: '/packageJichu/recruitment/recruitmentList' }),
        ad(banner('wide', '微信小程序同步上线', '扫一扫，订单消息不错过', 3), { open_fn: 'openMini' }),
      ],
      popup: [
        ad(banner('tall', '企业认证', '认证后可发布订单、招聘和产品', 2), { open_win: '/packageManage/enterprise/wd-qiye', title: '认证企业，让客户更放心' }),
        ad(banner('tall', '石墨片现货专场', '48小时发货 · 免费寄样', 1), { open_win: '/packageJichu/supply/supplyList', parameter: '?keywork=石墨片', title: '石墨片现货专场' }),
      ],
      orders: [
        ad(banner('wide', '采购达人榜', '看看谁在发布优质订单', 3), { open_win: '/packageJichu/order/orderTalentList' }),
        ad(banner('wide', '会员接单不限次', '开通会员，抢先联系采购方', 1), { open_win: '/packageManage/vipUpgrade/vipUpgrade' }),
        ad(banner('wide', '安心模切 品质同行', 'Korvane平台运营', 0), {}),
      ],
      enterprises: [
        ad(banner('wide', '模切加工找工厂', '看设备 · 看环境 · 看产品', 1), { open_win: '/packageJichu/enterprise/enterpriseList', parameter: '?index=2' }),
        ad(banner('wide', '石墨导热专场', '沐石热管理 · 48小时寄样', 3), { open_win: '/packageJichu/enterprise/enterpriseDetails', parameter: '?id=11' }),
        ad(banner('wide', '华南模切与功能材料展', '5月18日 · 东莞 · 免费观展登记', 2), { static_url: 'https://example.com/expo?from=company&hall=3', lx_phone: options.hotline }),
      ],
      inList: [
        ad(banner('wide', '高精度圆刀机', '±0.05毫米 · 免费试机', 2), { open_win: '/packageJichu/supply/supplyList', parameter: '?keywork=圆刀机', title: '致圆自动化高速圆刀机，免费打样试机', state: '十二工位圆刀机现货供应，提供驻场调机培训' }),
        ad(banner('wide', '导热石墨膜', '源头工厂 · 按图模切', 1), { static_url: 'https://example.com/graphite?id=8&from=list', title: '沐石热管理：导热石墨膜按图模切', state: '25微米到200微米现货，48小时寄样' }),
      ],
    },
    en: {
      home: [
        ad(banner('wide', 'Publish an order', 'Quotes from factories in a day', 0), { open_win: '/en_packageForm/order/orderForm1' }),
        ad(banner('wide', 'Hanoi Cutting Expo', '18 May, free registration', 1), { static_url: 'https://example.com/expo?from=app&hall=3', title: 'Hanoi Cutting Expo' }),
        ad(banner('wide', 'Jobs near you', 'Operators, engineers, sales', 2), { open_win: '/en_packageJichu/recruitment/recruitmentList' }),
      ],
      popup: [
        ad(banner('tall', 'Get certified', 'Post orders, jobs and products', 2), { open_win: '/en_packageManage/enterprise/wd-qiye', title: 'Certified companies win trust' }),
        ad(banner('tall', 'Graphite in stock', 'Free samples within 48 hours', 1), { static_url: 'https://example.com/graphite?id=8', title: 'Graphite sheets from stock' }),
      ],
      orders: [
        ad(banner('wide', 'Quote for free', 'Reach the buyer directly', 3), { open_win: '/en_packageManage/order/wd-jiedan' }),
        ad(banner('wide', 'Find a factory', 'Certified companies in Vietnam', 1), { open_win: '/en_packageJichu/enterprise/enterpriseList' }),
      ],
      inList: [
        ad(banner('wide', 'Rotary presses', '0.05 mm accuracy, free trial', 2), { static_url: 'https://example.com/machines', title: 'High-speed rotary press with a free trial run', state: 'Twelve stations in stock, training on site' }),
        ad(banner('wide', 'Graphite film', 'Die cut to your drawing', 1), { static_url: 'https://example.com/graphite?id=8&from=list', title: 'Graphite film, die cut to your drawing', state: '25 to 200 micron in stock, samples within 48 hours' }),
      ],
    },
    /** A supplier recommended among products and enterprises; its pictures are complete addresses. */
    promoted: (origin: string) => ({
      company: { name: '东莞市致圆自动化设备有限公司', slogan: '圆刀机、贴合机、分条机，免费试机，驻场培训', logo: `${origin}/upload/company/10.png` },
      img: recommended.map(path => origin + path),
      phone: { phone: options.hotline },
      url: { type: 'page', url: '/packageJichu/enterprise/enterpriseDetails?id=10' },
    }),
    mine: ad(banner('strip', '邀请好友 最高得90积分', '好友注册成功即到账', 0), { open_win: '/packageLogin/invite/inviteLi' }),
    /** by the place of the first-level product category; some have none */
    category: {
      zh: [
        [
          ad(banner('wide', '功能材料优选', '胶带、薄膜、泡棉品牌直供', 1), { open_win: '/packageJichu/supply/supplyList', parameter: '?keywork=双面胶' }),
          ad(banner('wide', '导电屏蔽材料', '导电布、铜箔、吸波材料', 3), { open_win: '/packageJichu/supply/supplyList', parameter: '?keywork=导电布' }),
        ],
        [ad(banner('wide', '模切加工找工厂', '按图报价，两天出样', 0), { open_win: '/packageJichu/enterprise/enterpriseIndex' })],
        [ad(banner('wide', '模切设备专区', '圆刀机、贴合机、分条机', 2), { static_url: 'https://example.com/machines' })],
      ],
      en: [
        [
          ad(banner('wide', 'Tapes and films', 'From the maker, samples are free', 1), { open_win: '/en_packageJichu/enterprise/enterpriseList' }),
          ad(banner('wide', 'Shielding materials', 'Fabric, copper, absorbers', 3), { static_url: 'https://example.com/graphite?id=8' }),
        ],
        [ad(banner('wide', 'Find a factory', 'Quotes from your drawing', 0), { open_win: '/en_packageForm/order/orderForm1' })],
        [ad(banner('wide', 'Presses and laminators', 'With a free trial run', 2), { static_url: 'https://example.com/machines' })],
      ],
    },
  }
}
