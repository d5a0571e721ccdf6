/** A price times a number in yuan, to the hundredth: a product of fractions alone is inexact. */
export function totalOf(price: number | string, number: number): string {
  const hundredths = Number((Number(price) * number * 100).toPrecision(15))
  return (Math.round(hundredths) / 100).toFixed(2)
}
