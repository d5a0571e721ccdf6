import { no } from './replies'

const allowed = 5
const pause = 15 * 60_000

/** Ends the guessing of what proves a user: after a few wrong tries for a phone number none is judged for a while. */
export function guesses() {
  const made = new Map<string, { tries: number, until: number }>()

  /** Refuses the request while the number is locked. Gives the tries so far. */
  function need(phone: string) {
    const before = made.get(phone)
    const { tries, until } = before && before.until > Date.now() ? before : { tries: 0, until: Date.now() + pause }
    if (tries >= allowed)
      throw no(400, ['错误次数过多，请15分钟后再试', 'Too many failed attempts. Please try again in 15 minutes'])
    return { tries, until }
  }

  return {
    need,
    /** Counts a try before it is judged, so that many at once get no further than one after another. */
    count(phone: string) {
      const { tries, until } = need(phone)
      made.set(phone, { tries: tries + 1, until })
    },
    /** Somebody has proved to be the user. */
    forget: (phone: string) => void made.delete(phone),
  }
}
