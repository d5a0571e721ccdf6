/*
 * Answers the search box in three ways: full results, suggestions while typing, and the
 * suggestions of the home page. Every request passes the whole call to the search method of the
 * features concerned, so what may be found is decided there and not here. What comes back is then
 * narrowed, by suggest to a few distinct wordings or by two to a pair of display rows. The same
 * handlers serve both route groups, and the edition of the call decides whether the parts meant
 * for zh alone are added.
 */
import type { Call, Platform } from '../../platform'
import { banner } from '../../banners'
import { contains, pick } from '../../records'
import { ok } from '../../replies'
import { activities } from '../activities/activities'
import { contacts } from '../contacts/contacts'
import { enterprise } from '../enterprise/enterprise'
import { levelOf } from '../membership/membership'
import { order } from '../order/order'
import { recruitment } from '../recruitment/recruitment'
import { resume } from '../resume/resume'
import { supply } from '../supply/supply'

/** Those found whose own words hold what is being typed, the first few; none comes twice. */
function suggest<Row extends object, Name extends keyof Row>(found: Row[], { fields }: Call, ...names: Name[]) {
  // The key is the joined text, so records that read alike fall together. The place of the first
  // one is kept.
  const suggestions = new Map<string, Pick<Row, Name>>()
  for (const record of found) {
    const words = pick(record, ...names)
    // The line break keeps the values apart, so that the end of one and the start of the next
    // don't read as one word.
    const text = Object.values(words).join('\n')
    // A feature may have found the record by something that isn't among these names, so the words
    // shown are tested again.
    if (contains(fields.keywords, text))
      suggestions.set(text, words)
  }
  // Cutting comes after the duplicates are gone; otherwise five equal titles would use up all five
  // places.
  return [...suggestions.values()].slice(0, 5)
}

/** The search over all kinds of records; each kind's feature finds its own. */
export function search({ api, use }: Platform) {
  const enterprises = use(enterprise)
  const posts = use(recruitment)
  const talents = use(resume)
  const demands = use(order)
  const goods = use(supply)
  const persons = use(contacts)
  const [activity] = use(activities).activities.all

  function two<Row>({ search, row }: { search: (call: Call) => Row[], row: (record: Row) => object }, call: Call) {
    // The cut stands before the map, so rows are built for two records at most.
    return search(call).slice(0, 2).map(row)
  }

  api(['common', 'Enindex'], {
    getSearchToHome: call => ok({
      position: suggest(posts.search(call), call, 'job_title'),
      company: suggest(enterprises.search(call).filter(levelOf), call, 'alias'),
      jianli: suggest(talents.search(call), call, 'jobs_name'),
      activity: call.edition === 'zh' ? { id: activity.id, photo_pic: banner('course') } : undefined,
    }),

    getSearchForKey: call => ok({
      company: suggest(enterprises.search(call), call, 'alias', 'name'),
      product: suggest(goods.search(call), call, 'pro_name', 'pro_model'),
      jobcate: suggest(posts.search(call), call, 'job_title').map(({ job_title: title }) => ({ title })),
      order: suggest(demands.search(call), call, 'title'),
      center: suggest(persons.search(call), call, 'company', 'username'),
    }),

    // Outside zh the condition gives false, and spreading false adds no key: center is then
    // absent, not an empty list.
    search: call => ok({
      joinus: two(posts, call),
      jobs: two(talents, call),
      order: two(demands, call),
      company: two(enterprises, call),
      product: two(goods, call),
      ...call.edition === 'zh' && { center: two(persons, call) },
    }),
  })
}
