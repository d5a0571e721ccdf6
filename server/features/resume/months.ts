import { ago } from '../../records'

/** Months are texts such as 2019/7 or 2019/07; counted, they can be compared. Not a number for anything else. */
export function monthOf(text: string): number {
  const [, year, month] = /^(\d{4})\/(0?[1-9]|1[0-2])$/.exec(text) ?? []
  return Number(year) * 12 + Number(month) - 1
}

/** The east of the world begins a month up to six hours before China. */
const thisMonth = () => monthOf(ago(-6).slice(0, 7).replace('-', '/'))

export const isPast = (text: string) => monthOf(text) >= monthOf('1960/1') && monthOf(text) <= thisMonth()
export const yearsSince = (text: string) => Math.floor((thisMonth() - monthOf(text)) / 12)
