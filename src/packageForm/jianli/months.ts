/** The rows on which a year wheel and a month wheel stand. */
export type Rows = readonly [year: number, month: number]

const OLDEST = '1960/1'
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i)
const partsOf = (month: string) => month.split('/').map(Number)

/** Two wheels that offer the months from `first` to the current one. A row past the end is the last. */
export function monthWheels([yearRow, monthRow]: Rows, first = '', today = new Date()) {
  const [firstYear, firstMonth] = partsOf(first || OLDEST)
  const [lastYear, lastMonth] = [today.getFullYear(), today.getMonth() + 1]
  const years = range(firstYear, lastYear)
  const year = years[yearRow] ?? lastYear
  const months = range(year === firstYear ? firstMonth : 1, year === lastYear ? lastMonth : 12)
  const month = months[monthRow] ?? months.at(-1)!
  return { years, months, rows: [years.indexOf(year), months.indexOf(month)], month: `${year}/${month}` }
}

/** The rows of a stored month; what a wheel doesn't offer is its first row. */
export function rowsOf(stored: string, first = '', today?: Date): Rows {
  const [year, month] = partsOf(stored)
  const yearRow = Math.max(0, monthWheels([0, 0], first, today).years.indexOf(year))
  return [yearRow, Math.max(0, monthWheels([yearRow, 0], first, today).months.indexOf(month))]
}

/** How long somebody has worked. */
export function experienceSince(first: string, en: boolean, today = new Date()): string {
  const [year, month] = partsOf(first)
  const months = (today.getFullYear() - year) * 12 + today.getMonth() + 1 - month
  const years = Math.floor(months / 12)
  if (!months)
    return en ? 'Enpty work experience' : '暂无工作经历'
  return en
    ? `About${years || months}${years ? 'years' : 'months'} of work experience`
    : `约${years || months}${years ? '年' : '月'}工作经验`
}

/** Where the wheels of a period's start begin: in this month of 2020. */
export const periodStart = (): Rows => [60, new Date().getMonth()]

/** The row past the end stands for this month. */
export const NOW: Rows = [Infinity, Infinity]
