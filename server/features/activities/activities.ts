/*
 * Keeps the activities in one store and answers the calls that list, filter and show them. A list
 * call runs through `search`, is cut into pages and has each activity reduced by `row`; the detail
 * call adds the description, the prices and the user's favourite mark to the same row. The store
 * is filled from the seeds when the feature starts. Sign-ups and the assistant's topic get the
 * same store and helpers through `use`, so a change to a ticket or a date shows everywhere at
 * once.
 */
import type { Call, Platform } from '../../platform'
import type { Activity } from './types'
import { Marks } from '../../marks'
import { picture } from '../../pictures'
import { ago, contains, matches, page, pick, Records, today } from '../../records'
import { ok } from '../../replies'
import { ads } from '../ads/ads'
import { su } from '../people/seeds'
import { activitySeeds, categories, descriptionOf, hoursOf, ticketsOf } from './seeds'

/**
 * The last day itself still counts, and an empty `until` never closes. Dates are compared as text,
 * so they must be written year first.
 */
export const isOpen = ({ until }: Activity) => !until || until >= today()

/** Only the Chinese edition has activities. */
export function activities({ api, use }: Platform) {
  const activities = new Records<Activity>()
  const favourites = new Marks(activities)

  const row = (activity: Activity) => ({
    ...pick(activity, 'id', 'title', 'photo_pic', 'scale', 'addr', 'time'),
    /** 1: one can sign up */
    status: isOpen(activity) ? 1 : 0,
  })

  function search({ fields }: Call) {
    return activities.all.filter(activity => matches(activity, fields, ['category_id']) && contains(fields.keywords, activity.title, activity.addr))
  }

  api('activity', {
    category: () => ok(categories),
    Slider: () => ok(use(ads).activities),
    getItem: call => ok(page(search(call), call.fields, row)),
    get({ user, fields }) {
      const activity = activities.get(fields.id)
      return ok({
        ...row(activity),
        desc: activity.desc,
        costData: activity.tickets.map(({ name, price }) => ({ name, price })),
        collect: favourites.has(user, activity),
      })
    },
    getCost: ({ fields }) => ok(activities.get(fields.id).tickets),
  })

  api('auth.activity', favourites.endpoints('Activity', row))

  for (const [index, [category, title, addr, scale, when, kind]] of activitySeeds.entries()) {
    // `ago` counts hours back, so a negative number lies ahead: 24 days becomes `ago(-576)`, and
    // -6 becomes `ago(144)`, six days past. A text gives no last day.
    const until = typeof when === 'number' ? ago(-24 * when).slice(0, 10) : ''
    activities.add({
      uuid: su,
      edition: 'zh',
      category_id: categories.find(({ name }) => name === category)!.id,
      title,
      // Even pictures show a stand, odd ones a stage.
      photo_pic: picture('event', index * 2 + (category === '展会' ? 0 : 1)),
      scale,
      addr,
      time: until ? `${until.replaceAll('-', '.')} ${hoursOf(category)}` : String(when),
      until,
      desc: descriptionOf(title, category),
      tickets: ticketsOf(kind),
      create_at: ago(2 + index * 20),
    })
  }
  favourites.seed()

  return { activities, row, search }
}
