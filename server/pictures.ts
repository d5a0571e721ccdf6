/** What there are pictures of in `pictures/`, and how many of each. `npm run photos` makes them. */
export const subjects = {
  tape: 6,
  foam: 6,
  film: 6,
  graphite: 6,
  foil: 6,
  insulator: 6,
  pads: 6,
  die: 6,
  press: 6,
  building: 6,
  workshop: 6,
  store: 6,
  event: 6,
  report: 6,
  face: 52,
  logo: 24,
  licence: 1,
  wechat: 6,
  book: 6,
}
export type Subject = keyof typeof subjects

/** The path of a picture; the variants differ in colour and side. Even faces are men's. */
export function picture(subject: Subject, variant = 0): string {
  return `/upload/${subject}-${variant % subjects[subject] + 1}.webp`
}

const words: [Subject, RegExp][] = [
  ['press', /[切贴条合卷片尘测检位刀]机|press(?!ure)|machine/i],
  ['graphite', /石墨|graphite/i],
  ['foil', /铜箔|铝箔|导电布|屏蔽|吸波|foil|conductive/i],
  ['tape', /双面胶|泡棉胶|拉胶|(?<!垫)背胶|美纹纸|\btape/i],
  ['die', /刀模(?!切)|磁性滚筒|圆刀(?!模切)|\bdies?\b(?! cut)|cylinder/i],
  ['insulator', /绝缘|麦拉|快巴纸|青稞纸|补强|insulation/i],
  ['foam', /泡棉|海绵|珍珠棉|减震|气凝胶|foam|sponge/i],
  ['pads', /垫|硅胶|橡胶|EVA|\bfeet|\bpad|silicone|rubber/i],
  ['film', /膜|扩散|反射|离型|film/i],
  ['die', /模切|die cut/i],
]

/** What a text about goods in either language speaks of. */
export function subjectOf(text: string): Subject {
  return words.find(([, pattern]) => pattern.test(text))?.[0] ?? 'tape'
}
