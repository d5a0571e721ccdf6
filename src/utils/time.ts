import { shallowRef } from 'vue'
import { onForeground } from '@/platform/foreground'

/** Who comes back to the app a day later finds yesterday's records as old as they are: what has read this is drawn anew. */
const returnedAt = shallowRef(0)
onForeground(() => returnedAt.value = Date.now())
const now = () => Math.max(returnedAt.value, Date.now())

const steps = [
  [365 * 24 * 60, '年', 'year'],
  [30 * 24 * 60, '个月', 'month'],
  [24 * 60, '天', 'day'],
  [60, '小时', 'hour'],
  [1, '分钟', 'minute'],
] as const

/** How long ago a time of the server's was, which is China's; empty when there is none. `Intl` would cost a phone 0.1 s. */
export function timeAgo(time: string | undefined, english = false): string {
  const minutes = (now() - Date.parse(`${(time ?? '').replace(' ', 'T')}+08:00`)) / 60_000
  if (Number.isNaN(minutes))
    return ''
  const [length, zh, en] = steps.find(([length]) => minutes >= length) ?? steps[4]
  const count = Math.max(1, Math.floor(minutes / length))
  return english ? `${count} ${en}${count > 1 ? 's' : ''} ago` : `${count}${zh}前`
}

/** The day of a time where the phone is, as the server writes days. */
export function dayOf(time: Date): string {
  return [time.getFullYear(), time.getMonth() + 1, time.getDate()].map(part => String(part).padStart(2, '0')).join('-')
}

export const today = (): string => dayOf(new Date(now()))
/** The day that it still is in the farthest west. */
export const todayFarWest = (): string => new Date(now() - 12 * 3_600_000).toISOString().slice(0, 10)
