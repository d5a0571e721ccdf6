const steps = [
  ['year', 365 * 24 * 60],
  ['month', 30 * 24 * 60],
  ['day', 24 * 60],
  ['hour', 60],
  ['minute', 1],
] as const

const formats = {
  zh: new Intl.RelativeTimeFormat('zh-CN'),
  en: new Intl.RelativeTimeFormat('en'),
}

/** How long ago a date and time of the server's was; empty when there is none. */
export function timeAgo(time: string | undefined, english = false): string {
  const minutes = (Date.now() - new Date((time ?? '').replace(' ', 'T')).getTime()) / 60_000
  if (Number.isNaN(minutes))
    return ''
  const [unit, length] = steps.find(([, length]) => minutes >= length) ?? ['minute', 1]
  return formats[english ? 'en' : 'zh'].format(-Math.max(1, Math.floor(minutes / length)), unit)
}
