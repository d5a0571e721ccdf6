/*
 * Holds the text and look of the advertisement pictures and gives the path of each one. An entry
 * lists form, title, line, the subject of its photo and the colour of its paper, in that order.
 * Nothing here draws a picture: the entries describe what is to be made, and banner works out
 * where it is found. The two are tied by the entry's name alone, so renaming an entry also moves
 * its picture.
 */
import type { Subject } from './pictures'

/** `wide` and `strip` stand in sliders and lists, `tall` in the popup, `splash` fills the screen. */
export type Form = 'wide' | 'strip' | 'tall' | 'splash'

/** The pictures of advertisements: a photo on coloured paper with a title and a line. `npm run photos banners` makes them. */
export const banners = {
  splash: ['splash', '精密模切 一站成交', '订单 · 材料 · 设备 · 人才', 'press', 'red'],
  invite: ['strip', '邀请好友 最高得90积分', '好友注册成功即到账', 'tape', 'red'],
  ranking: ['strip', '采购达人榜', '发布订单，赢取达人标识', 'report', 'green'],

  orders: ['wide', '模切订单实时对接', '每天新增数百条真实采购需求', 'tape', 'red'],
  expo: ['wide', '华南模切与功能材料展', '5月18日 · 东莞 · 免费观展登记', 'event', 'blue'],
  hiring: ['wide', '找工作 找人才', '圆刀调机、业务、品质岗位急聘', 'press', 'violet'],
  miniProgram: ['wide', '微信小程序同步上线', '扫一扫，订单消息不错过', 'film', 'green'],
  buyers: ['wide', '采购达人榜', '看看谁在发布优质订单', 'report', 'green'],
  membership: ['wide', '金牌会员免费接单', '每天10条，抢先联系采购方', 'copper', 'blue'],
  quality: ['wide', '安心模切 品质同行', 'Korvane平台运营', 'die', 'red'],
  press: ['wide', '高精度圆刀机', '±0.05毫米 · 免费试机', 'press', 'blue'],
  trial: ['wide', '圆刀机免费试机', '十二工位现货，驻场调机培训', 'press', 'violet'],
  film: ['wide', '导热石墨膜', '源头工厂 · 按图模切', 'graphite', 'green'],
  materials: ['wide', '功能材料优选', '胶带、薄膜、泡棉品牌直供', 'foam', 'blue'],
  shielding: ['wide', '导电屏蔽材料', '导电布、铜箔、吸波材料', 'fabric', 'green'],
  factories: ['wide', '模切加工找工厂', '按图报价，两天出样', 'die', 'red'],
  machines: ['wide', '模切设备专区', '圆刀机、贴合机、分条机', 'press', 'red'],
  visits: ['wide', '模切加工找工厂', '看设备 · 看环境 · 看产品', 'press', 'violet'],
  thermal: ['wide', '石墨导热专场', '沐石热管理 · 48小时寄样', 'pads', 'green'],
  course: ['wide', '模切工艺公开课', '本周六 · 东莞 · 免费报名', 'event', 'violet'],
  parks: ['wide', '好园区 遇见好企业', '政府和园区直接对接', 'workshop', 'blue'],
  investing: ['wide', '招商推介会报名', '12月 · 昆山 · 园区现场考察', 'event', 'green'],
  showcases: ['wide', '逛逛Varn馆', '看工厂 · 看产品 · 直接联系', 'workshop', 'violet'],
  ownShowcase: ['wide', '开通您的Varn馆', '免费展示工厂和产品', 'store', 'red'],
  academy: ['wide', '模切学院', '六个阶段，从入门到精通', 'die', 'blue'],
  certified: ['tall', '企业认证', '认证后可发布订单、招聘和产品', 'report', 'violet'],
  graphite: ['tall', '石墨片现货专场', '48小时发货 · 免费寄样', 'graphite', 'blue'],

  enOrders: ['wide', 'Publish an order', 'Get factory quotes within a day', 'tape', 'red'],
  enExpo: ['wide', 'Hanoi Cutting Expo', '18 May, free registration', 'event', 'blue'],
  enHiring: ['wide', 'Jobs near you', 'Operators, engineers, sales', 'press', 'violet'],
  enQuotes: ['wide', 'Quote for free', 'Reach the buyer directly', 'foam', 'green'],
  enFactories: ['wide', 'Find a factory', 'Certified companies in Vietnam', 'die', 'blue'],
  enPress: ['wide', 'Rotary presses', '0.05 mm accuracy, free trial', 'press', 'red'],
  enFilm: ['wide', 'Graphite film', 'Die cut to your drawing', 'graphite', 'green'],
  enMaterials: ['wide', 'Tapes and films', 'Free samples from the maker', 'film', 'blue'],
  enShielding: ['wide', 'Shielding materials', 'Fabric, copper, absorbers', 'fabric', 'green'],
  enCutting: ['wide', 'Find a factory', 'Quotes based on your drawing', 'die', 'red'],
  enMachines: ['wide', 'New presses', 'With a free trial run', 'press', 'violet'],
  enCertified: ['tall', 'Get certified', 'Post orders, jobs and products', 'report', 'violet'],
  enGraphite: ['tall', 'Graphite in stock', 'Free samples within 48 hours', 'graphite', 'blue'],

  reports: ['wide', '模切行业报告', '数据 · 案例 · 名录，每周更新', 'report', 'violet'],
  international: ['wide', 'Korvane in English', 'International edition · 国际版', 'workshop', 'green'],
} satisfies Record<string, [form: Form, title: string, line: string, subject: Subject, paper: 'red' | 'blue' | 'violet' | 'green']>

/**
 * The exact names, not just string: `satisfies` checks the entries but leaves the keys as written,
 * where a Record<string, ...> annotation on banners would widen them. A misspelt name therefore
 * fails the type check.
 */
export type Banner = keyof typeof banners

/** The path of an advertisement's picture. */
export function banner(name: Banner): string {
  // The name goes in unchanged, capitals included: enExpo gives /upload/banner-enExpo.webp.
  // Whether the file exists is not checked, so a new entry has a path before it has a picture.
  // Title, line and colour are not part of the path, so after a change to them the old picture
  // stays in use under the same path until it is made again.
  return `/upload/banner-${name}.webp`
}
