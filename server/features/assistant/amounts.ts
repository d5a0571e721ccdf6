/** 十年 reads 10年, 两千 2千. */
function inDigits(text: string) {
  return text
    .replaceAll('十', '10')
    .replaceAll('两', '二')
    .replace(/[一二三四五六七八九]/g, digit => String('零一二三四五六七八九'.indexOf(digit)))
}

/** The monthly pay that a question speaks of, in thousands: a range, or the least. */
export function payIn(question: string) {
  const amounts = inDigits(question).matchAll(/(\d+?(?:\.\d+)?)([k千万]|000(?!\d)|-(?=\d+k))/gi)
  return [...amounts].map(([, amount, unit]) => unit === '万' ? Number(amount) * 10 : amount).slice(0, 2).join('-')
}

/** The years of experience that a question asks for, as a range; resumes speak of five or of ten, of none between or above. */
export function yearsIn(question: string) {
  const years = Number(/(?<!\d)\d{1,2}(?=年)/.exec(inDigits(question)))
  return years ? `${years < 10 ? Math.min(years, 5) : 10}-60` : ''
}
