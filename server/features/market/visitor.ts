import type { Platform } from '../../platform'
import { pick } from '../../records'
import { ok } from '../../replies'
import { employees } from '../enterprise/employees'
import { membershipOf } from '../membership/membership'
import { brands, categories } from './seeds'

/** What the market shows its visitor: who they are, and what others look for. */
export function visitor({ api, use }: Platform) {
  const { sponsorOf } = use(employees)
  const words = [...categories.device, ...brands].map(({ name }) => name)
  const shown = 8

  api('auth.Special', {
    getCenter: ({ user }) => ok({
      ...pick(user, 'id', 'face', 'username', 'company', 'position'),
      vip_type: membershipOf(user, sponsorOf(user))?.vip_type ?? 0,
    }),
  })
  api('Special', {
    /** Other words each time. */
    getSearch: () => ok(words.splice(0, shown).map((title) => {
      words.push(title)
      return { title }
    })),
  })
}
