/** What there are pictures of in `pictures/`, and how many of each. `npm run photos` makes them. */
export const subjects = {
  tape: 6,
  foam: 6,
  film: 6,
  graphite: 6,
  copper: 3,
  aluminium: 3,
  fabric: 3,
  insulator: 6,
  pads: 3,
  feet: 3,
  die: 3,
  cylinder: 3,
  press: 6,
  flatbed: 3,
  gauge: 3,
  building: 6,
  workshop: 6,
  store: 6,
  event: 6,
  report: 6,
  face: 52,
  logo: 24,
  office: 4,
  licence: 3,
  wechat: 6,
  book: 6,
}
export type Subject = keyof typeof subjects

/** The path of a picture; the variants differ in colour and side. Even faces are men's. */
export function picture(subject: Subject, variant = 0): string {
  return `/upload/${subject}-${variant % subjects[subject] + 1}.webp`
}

const words: [Subject, RegExp][] = [
  ['flatbed', /平刀(?:模切)?机|裁断机/],
  ['gauge', /二次元|测量仪|检测?机/],
  ['press', /[切贴合条卷片尘延刀]机|涂布线|press(?!ure)|machine|slitter|laminator/i],
  ['graphite', /石墨|吸波|graphite/i],
  ['fabric', /导电布|导电泡棉|conductive fabric/i],
  ['copper', /铜箔|copper/i],
  ['aluminium', /铝箔|aluminium/i],
  ['insulator', /绝缘|麦拉|快巴纸|青稞纸|补强|insulat/i],
  ['tape', /双面胶|泡棉胶|拉胶|(?<!垫)背胶|美纹纸|\btape/i],
  ['cylinder', /滚筒|圆刀(?!模切)|cylinder|solid die/i],
  ['die', /刀模(?!切)|\bdies?\b(?! cut)/i],
  ['feet', /脚垫|防滑贴|\bfeet/i],
  ['foam', /[棉绵]|EVA|减震|气凝胶|foam|sponge/i],
  ['pads', /垫|密封|硅胶|橡胶|\bpad|silicone|rubber|gasket|seal/i],
  ['film', /膜|扩散|反射|离型|模切|film|cutting/i],
]

/** What a text about goods in either language speaks of. */
export function subjectOf(text: string): Subject {
  return words.find(([, pattern]) => pattern.test(text))?.[0] ?? 'tape'
}
