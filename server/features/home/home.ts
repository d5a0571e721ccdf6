/*
 * Puts together the start and home tabs from what other features offer, and keeps no data of its
 * own. The `common` calls answer with the `zh` ads and the `Enindex` calls with the `en` ones,
 * while both build their popups with the same function. The home lists are the first three or four
 * rows of the owning feature's list, in its order.
 */
import type { Call, Platform } from '../../platform'
import { no, ok } from '../../replies'
import { ads } from '../ads/ads'
import { enterprise } from '../enterprise/enterprise'
import { order } from '../order/order'
import { recruitment } from '../recruitment/recruitment'
import { resume } from '../resume/resume'

/** The start and the home tabs of both editions. */
export function home({ api, use, options }: Platform) {
  const { splash, zh, en } = use(ads)
  const { search: searchCompanies, row: companyRow, companyOf } = use(enterprise)
  const { open: openResumes, row: resumeRow } = use(resume)
  const { search, row } = use(order)
  const { open, row: jobRow } = use(recruitment)

  /** What comes up at the start. Who is certified isn't told to be. */
  const popup = (ads: typeof zh.popup) => ({ user }: Call) =>
    ok(ads.filter(({ open_win }) => !(open_win.endsWith('/wd-qiye') && user && companyOf(user)?.status === 1)))

  api('common', {
    getStartads: () => ok(splash),
    getSlider: () => ok(zh.home),
    getHomeads: popup(zh.popup),
    shuji: () => options.bookOffer ? ok(options.bookOffer) : no(201, '暂无活动'),
  })

  api('Enindex', {
    getSlider: () => ok(en.home),
    getHomeads: popup(en.popup),
    getOrder: call => ok(search(call).slice(0, 3).map(row)),
    getCompany: call => ok(searchCompanies(call).slice(0, 3).map(companyRow)),
    // Despite its name this call returns resumes; the jobs come from `getJoinus` below.
    getJobs: () => ok(openResumes('en').slice(0, 3).map(resumeRow)),
  })
  // The edition is filtered before the cut to four; the other way round, jobs of the other edition
  // would use up places.
  api('enindex', { getJoinus: () => ok(open().filter(({ edition }) => edition === 'en').slice(0, 4).map(jobRow)) })
}
