/** A price times a number in yuan, to the hundredth: a product of fractions alone is inexact. */
export function totalOf(price: number | string, number: number): string {
  const hundredths = Number((Number(price) * number * 100).toPrecision(15))
  return (Math.round(hundredths) / 100).toFixed(2)
}

/** A large amount, or a range, as it is easier to read: 5,800,000. What doesn't begin as a number stays as it is. */
export function grouped(amount: number | string): string {
  return String(amount ?? '').replace(/(?:^|[-~至])\d{5,}/g, whole => whole.replace(/\B(?=(?:\d{3})+$)/g, ','))
}
