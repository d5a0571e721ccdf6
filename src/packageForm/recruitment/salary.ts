/** The amounts that two wheels offer for a salary: from its lower to its upper bound. */
interface Scale {
  step: number
  lower: [first: number, last: number]
  upper: [first: number, last: number]
}

function amounts(first: number, last: number, step: number): number[] {
  return Array.from({ length: (last - first) / step + 1 }, (_, i) => first + i * step)
}

/** A month's pay: in thousands of yuan, dollars, or ten thousands of dong. */
const monthly: Record<string, Scale & { unit: string }> = {
  CNY: { unit: 'K', step: 1, lower: [1, 24], upper: [2, 30] },
  USD: { unit: '', step: 50, lower: [100, 1000], upper: [200, 2000] },
  VND: { unit: 'W', step: 100, lower: [300, 5000], upper: [400, 6000] },
}

export function monthlyScale(currency: string) {
  const { unit, step, lower, upper } = monthly[currency]
  return {
    unit,
    lower: amounts(...lower, step),
    upper: amounts(...upper, step),
    /** what is offered once the lower bound has been chosen; it goes a step further */
    above: (amount: number) => amounts(amount + step, upper[1] + step, step),
  }
}

/** What a part-time job is paid by. */
export const partTimeScales = {
  zh: {
    '元/时': { step: 5, lower: [5, 120], upper: [10, 150] },
    '元/日': { step: 10, lower: [50, 350], upper: [60, 400] },
    '元/周': { step: 100, lower: [100, 3500], upper: [200, 4000] },
    '元/月': { step: 500, lower: [500, 14000], upper: [1000, 16000] },
  },
  en: {
    'USD/hour': { step: 5, lower: [5, 120], upper: [10, 150] },
    'USD/day': { step: 10, lower: [50, 350], upper: [60, 400] },
    'USD/month': { step: 100, lower: [100, 3500], upper: [200, 4000] },
  },
} satisfies Record<string, Record<string, Scale>>

/** The upper amounts begin a step above the lower one that has been chosen. */
export function partTimeAmounts({ step, lower, upper }: Scale, chosen: number) {
  return { lower: amounts(...lower, step), upper: amounts(...upper, step).slice(chosen) }
}
