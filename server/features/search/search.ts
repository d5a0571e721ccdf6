import type { Call, Platform } from '../../platform'
import type { Records, Stored } from '../../records'
import type { Edition } from '../../replies'
import { banner } from '../../banners'
import { contains, pick } from '../../records'
import { ok } from '../../replies'
import { activities } from '../activities/activities'
import { contacts } from '../contacts/contacts'
import { enterprise } from '../enterprise/enterprise'
import { jianli } from '../jianli/jianli'
import { levelOf } from '../member/membership'
import { order } from '../order/order'
import { people } from '../people/people'
import { recruitment } from '../recruitment/recruitment'
import { supply } from '../supply/supply'

/** Those whose own words hold what is being typed, the first few; none comes twice. */
function suggest<Row extends object, Name extends keyof Row>(keywords: string, records: Row[], ...names: Name[]) {
  const found = new Map<string, Pick<Row, Name>>()
  for (const record of records) {
    const words = pick(record, ...names)
    const text = Object.values(words).join('\n')
    if (contains(keywords, text))
      found.set(text, words)
  }
  return [...found.values()].slice(0, 5)
}

/** The search over all kinds of records; each kind's feature finds its own. */
export function search({ api, use }: Platform) {
  const { all } = use(people)
  const { companies, ...enterprises } = use(enterprise)
  const { jobs, ...posts } = use(recruitment)
  const { resumes, ...talents } = use(jianli)
  const { orders, ...demands } = use(order)
  const { offered, ...goods } = use(supply)
  const persons = use(contacts)
  const [activity] = use(activities).activities.all

  const inEdition = <Row extends Stored>(records: Pick<Records<Row>, 'all'>, edition: Edition) => records.all.filter(record => record.edition === edition)

  function two<Row>({ search, row }: { search: (call: Call) => Row[], row: (record: Row) => object }, call: Call) {
    return search(call).slice(0, 2).map(row)
  }

  api(['common', 'Enindex'], {
    getSearchToHome: ({ edition }) => ok({
      position: suggest('', inEdition(jobs, edition), 'job_title'),
      company: suggest('', inEdition(companies, edition).filter(levelOf), 'alias'),
      jianli: suggest('', inEdition(resumes, edition), 'jobs_name'),
      activity: edition === 'zh' ? { id: activity.id, photo_pic: banner('course') } : undefined,
    }),

    getSearchForKey: ({ fields: { keywords }, edition }) => ok({
      company: suggest(keywords, inEdition(companies, edition).filter(({ status }) => status === 1), 'alias', 'name'),
      product: suggest(keywords, inEdition({ all: offered() }, edition), 'pro_name', 'pro_model'),
      jobcate: suggest(keywords, inEdition(jobs, edition), 'job_title').map(({ job_title: title }) => ({ title })),
      order: suggest(keywords, inEdition(orders, edition).filter(({ is_delete }) => is_delete === 1), 'title'),
      center: suggest(keywords, all.filter(({ complete }) => complete), 'company', 'username'),
    }),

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
