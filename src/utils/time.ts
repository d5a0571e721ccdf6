import { shallowRef } from 'vue'
import { onForeground } from '@/platform/foreground'

/** Who comes back to the app a day later finds yesterday's records as old as they are: what has read this is drawn anew. */
export const returnedAt = shallowRef(0)
onForeground(() => returnedAt.value = Date.now())
const now = () => Math.max(returnedAt.value, Date.now())

const steps = [
  [365 * 24 * 60, '年', 'year'],
  [30 * 24 * 60, '个月', 'month'],
  [24 * 60, '天', 'day'],
  [60, '小时', 'hour'],
  [1, '分钟', 'minute'],
] as const

/** When a time of the server's was: a text of any form, in China's time unless it says "Z", or counted in seconds or milliseconds. */
function instantOf(time: string | number = ''): number {
  const [year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0] = String(time).match(/\d+/g)?.map(Number) ?? []
  if (year > 9999)
    return year < 1e11 ? year * 1000 : year
  const zone = String(time).endsWith('Z') ? 0 : 8
  return year > 999 ? Date.UTC(year, month - 1, day, hour - zone, minute, second) : Number.NaN
}

/** How long ago a time of the server's was; empty when there is none. `Intl` would cost a phone 0.1 s. */
export function timeAgo(time: string | number | undefined, english = false): string {
  const minutes = (now() - instantOf(time)) / 60_000
  if (Number.isNaN(minutes))
    return ''
  const [length, zh, en] = steps.find(([length]) => minutes >= length) ?? steps[4]
  const count = Math.max(1, Math.floor(minutes / length))
  return english ? `${count} ${en}${count > 1 ? 's' : ''} ago` : `${count}${zh}前`
}

/** The day of a time of the server's, as 2026-01-31; empty when there is none. */
export function dayInChina(time: string | number | undefined): string {
  const instant = instantOf(time)
  return Number.isNaN(instant) ? '' : new Date(instant + 8 * 3_600_000).toISOString().slice(0, 10)
}

/** The day of a time where the phone is, as the server writes days. */
export function dayOf(time: Date): string {
  return [time.getFullYear(), time.getMonth() + 1, time.getDate()].map(part => String(part).padStart(2, '0')).join('-')
}

export const today = (): string => dayOf(new Date(now()))
/** The day that it still is in the farthest west. */
export const todayFarWest = (): string => new Date(now() - 12 * 3_600_000).toISOString().slice(0, 10)
