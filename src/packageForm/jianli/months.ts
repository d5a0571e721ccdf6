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

/** The rows of a month; what a wheel doesn't offer is its first row. Without a month the wheels stand on this one, whatever the first is. */
export function rowsOf(wanted = '', first = '', today?: Date): Rows {
  if (!wanted)
    return [Infinity, Infinity]
  const [year, month] = partsOf(wanted)
  const yearRow = Math.max(0, monthWheels([0, 0], first, today).years.indexOf(year))
  return [yearRow, Math.max(0, monthWheels([yearRow, 0], first, today).months.indexOf(month))]
}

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

/** This month of another year. */
export const monthIn = (year: number) => `${year}/${new Date().getMonth() + 1}`
