/*
 * Gathers one user's figures from orders, quotes, jobs, interviews, resumes and contacts into a
 * single reply, without changing any of them. It first narrows the records to those that concern
 * the user or the user's enterprise, then derives the totals and short lists from these
 * selections. Hiring is matched by `cid`, so colleagues see the same jobs and applicants, whereas
 * orders, quotes, applications and unlocked contacts belong to the person. Many totals count
 * distinct people or enterprises and can therefore be smaller than the number of records.
 */
import type { Platform } from '../../platform'
import type { Person } from '../../sessions'
import type { Quote } from '../order/types'
import type { Audition } from '../recruitment/auditions'
import { pick, today } from '../../records'
import { ok } from '../../replies'
import { contacts } from '../contacts/contacts'
import { order } from '../order/order'
import { accepted, auditions, held, isInvited, read, unread } from '../recruitment/auditions'
import { recruitment } from '../recruitment/recruitment'
import { purchases } from '../resume/purchases'
import { resume } from '../resume/resume'

/**
 * The values of a quote's `status` that are counted here.
 */
const [pending, chosen] = [0, 1]
/**
 * Limits the lists only; the totals next to them cover all records.
 */
const rowsShown = 10
/**
 * Compares as a `Set` does, so it suits ids and strings; objects would count by identity.
 */
const distinct = (values: unknown[]) => new Set(values).size
/** Colleagues are one supplier, and so is who works alone. */
const suppliersIn = (quotes: Quote[]) => distinct(quotes.map(({ cid, uuid }) => cid || `alone: ${uuid}`))

/** What a user has done on the platform, in figures; an enterprise hires together. */
export function dataCenter({ api, use }: Platform) {
  const { orders, quotes } = use(order)
  const { jobs, open, views } = use(recruitment)
  const { resumes } = use(resume)
  const { auditions: records } = use(auditions)
  const { bought, seen } = use(purchases)
  const { unlocked } = use(contacts)

  // An audition links both sides: `joinus_id` leads to the job and `jobs_id` to the resume.
  const interview = (audition: Audition) => ({
    job_title: jobs.get(audition.joinus_id).job_title,
    names: resumes.get(audition.jobs_id).names,
    ...pick(audition, 'ms_status', 'td_status', 'ms_opinion'),
  })
  const rows = (list: Audition[]) => list.slice(0, rowsShown).map(interview)
  const contact = ({ company, username }: Person, create_at: string) => ({ company, username, create_at })

  api('auth.Center', {
    dataCenter(call) {
      const { user } = call
      const all = records.all.filter(({ edition }) => edition === 'zh')

      const published = orders.of(user).filter(({ edition, is_delete }) => edition === 'zh' && is_delete === 1)
      // Keeps the quotes grouped by order for the rows. Flattened, they give the totals: a
      // supplier who quotes on two orders is 1 in `quoteCount` but adds 1 to the `count` of both.
      const received = published.map(({ id, title }) => ({ title, quotes: quotes.all.filter(({ code }) => code === id) }))
      const quoted = received.flatMap(({ quotes }) => quotes)
      const sent = quotes.of(user).filter(({ edition }) => edition === 'zh')

      // Ids of the enterprise's jobs, used twice below: to pick its jobs from the open ones and to
      // find the views of them.
      const mine = jobs.all.filter(({ cid, edition }) => cid === user.cid && edition === 'zh').map(({ id }) => id)
      // Takes in every invitation of the enterprise, whether or not the job seeker applied first;
      // `from` 1 below narrows to applications.
      const invited = all.filter(audition => audition.c_id === user.cid && isInvited(audition))
      const applicants = all.filter(({ from, c_id }) => from === 1 && c_id === user.cid)
      const applied = all.filter(({ from, uuid }) => from === 1 && uuid === user.id)
      // Purchases of the user's own resume, the reverse of `byjobsCount`, which counts those the
      // user made as employer.
      const obtained = bought.filter(({ resume }) => resume.uuid === user.id)
      const people = unlocked.filter(({ viewer }) => viewer === user)

      return ok({
        time: today(),
        order: {
          totalCount: published.length,
          quoteCount: suppliersIn(quoted),
          optionCount: suppliersIn(quoted.filter(({ status }) => status === chosen)),
          orderData: received.slice(0, rowsShown).map(({ title, quotes }) => ({ title, count: quotes.length, option: quotes.filter(({ status }) => status === chosen).map(({ company }) => company).join('，') })),
        },
        option: {
          quoteCount: sent.length,
          optionCount: sent.filter(({ status }) => status === chosen).length,
          siftCount: sent.filter(({ status }) => status === pending).length,
          orderData: sent.slice(0, rowsShown).map(({ code, create_at, status }) => ({ title: orders.get(code).title, create_at, status })),
        },
        zhaopin: {
          totalCount: open().filter(({ id }) => mine.includes(id)).length,
          jobsCount: seen.of({ ...call, edition: 'zh' }).length,
          byjobsCount: bought.filter(({ employer }) => employer === user).length,
          maishiCount: invited.length,
          auditionData: rows(invited),
        },
        zhaopinChakan: {
          totalCount: distinct(views.all.filter(({ record }) => mine.includes(record)).map(({ uuid }) => uuid)),
          jobsCount: applicants.length,
          weichakanCount: applicants.filter(({ td_status }) => td_status === unread).length,
          auditionCount: applicants.filter(isInvited).length,
          jieshouCount: distinct(applicants.filter(({ ms_status }) => [accepted, held].includes(ms_status)).map(({ uuid }) => uuid)),
          auditionData: rows(applicants.filter(isInvited)),
        },
        jobsToudi: {
          totalCount: distinct(applied.map(({ c_id }) => c_id)),
          daiCount: distinct(applied.filter(({ td_status }) => td_status === read).map(({ c_id }) => c_id)),
          maishiCount: distinct(applied.filter(isInvited).map(({ c_id }) => c_id)),
          auditionData: rows(applied),
        },
        jobsChakan: {
          totalCount: distinct(obtained.map(({ employer }) => employer.cid)),
          auditionData: obtained.slice(0, rowsShown).map(({ employer, create_at }) => contact(employer, create_at)),
        },
        renmai: {
          totalCount: people.length,
          renmaiData: people.slice(0, rowsShown).map(({ person, create_at }) => contact(person, create_at)),
        },
      })
    },
  })
}
