/*
 * Answers the requests of people who browse enterprises: lists, detail pages, business cards and
 * favourites. Lists start from search, which narrows what the enterprise feature finds for the
 * edition, and end in page, mostly by way of list. Detail pages and cards go through shown, which
 * ends the request unless the enterprise is certified. Products and jobs come through offered,
 * which may fall back on the other edition. Its own state is the favourites; enterprises, people
 * and offers are read from their features, which use has to set up first.
 */
import type { Call, Platform } from '../../platform'
import type { Edition } from '../../replies'
import type { JobPost } from '../recruitment/recruitment'
import type { Company } from './enterprise'
import { maskMobile } from '../../../src/utils/mask'
import { Marks } from '../../marks'
import { contains, matches, page, pick } from '../../records'
import { needFound, ok } from '../../replies'
import { ads } from '../ads/ads'
import { levelOf, membersFirst } from '../membership/membership'
import { people } from '../people/people'
import { recruitment } from '../recruitment/recruitment'
import { supply } from '../supply/supply'
import { enterprise } from './enterprise'
import { companyTypes } from './seeds'

/** Those of this edition; where there are none, those of the other. */
function nearest<T extends { edition: Edition }>(offers: T[], edition: Edition): T[] {
  const own = offers.filter(offer => offer.edition === edition)
  // With three Chinese offers and no English one, an English reader gets the three; a single
  // English offer replaces them all.
  return own.length ? own : offers
}

/** Looking at enterprises: each edition lists those that signed up there. */
export function directory({ api, use }: Platform) {
  const { all, get } = use(people)
  const { companies, older, row, search: found } = use(enterprise)
  const { offered: products, row: productRow } = use(supply)
  const { open, row: jobRow } = use(recruitment)
  const { promoted, zh: { enterprises: slides } } = use(ads)
  const favourites = new Marks(companies)

  const offered = {
    products: ({ id }: Company, edition: Edition) => nearest(products().filter(({ cid }) => cid === id), edition),
    jobs: ({ id }: Company, edition: Edition) => nearest(open().filter(({ cid }) => cid === id), edition),
  }

  const staff = (id: number) => ({ uuid: id, ...pick(get(id), 'face', 'username', 'position') })
  /** A job on its enterprise's page. */
  const offer = (job: JobPost) => ({
    ...pick(job, 'id', 'job_title', 'job_type', 'currency', 'min_salary', 'max_salary', 'months', 'salary_unit', 'job_suffer', 'job_xueli', 'job_welfare', 's_province', 's_city', 's_county'),
    ...staff(job.uuid),
  })

  function search(call: Call) {
    // Needs nature to be a string even when the request has none, or replace would throw.
    const { fields } = call
    // The directory has another name for it than certifications.
    const nature = fields.nature.replace('股份制企业', '股份制单位')
    // An enterprise can be of several types, so one equal to the wanted type is enough. The result
    // is a new array, which lets callers sort it in place without reordering the stored companies.
    return found(call).filter(company => matches(company, { ...fields, nature }, ['region_province', 'region_city', 'region_area', 'scale', 'rongzi', 'nature'])
      && (!fields.type || company.type.includes(fields.type)))
  }

  /** A page of the directory; each kind may add to a row. */
  function list(call: Call, found = search(call), more: (company: Company) => object = () => ({})) {
    const { img: [img], ...ad } = promoted(call.origin)
    return ok({ ...page(found, call.fields, company => ({ ...row(company), ...more(company) })), ...call.edition === 'zh' && { ad: { ...ad, img } } })
  }

  /** Those that offer something, with how much and the first two. */
  function offering(call: Call, kind: 'products' | 'jobs', name: string, show: (record: any) => object) {
    // The edition is checked again because offered may have fallen back: an enterprise with offers
    // only in the other edition shows them on its own page but stays off this list.
    const recordsOf = (company: Company): object[] => offered[kind](company, call.edition).filter(({ edition }) => edition === call.edition)
    return list(call, search(call).filter(company => recordsOf(company).length), (company) => {
      const records = recordsOf(company)
      // The count covers all records, so five jobs give count 5 with two rows.
      return { count: records.length, [name]: records.slice(0, 2).map(show) }
    })
  }

  /** The certified enterprise that a page shows: in this edition where it offers something there, else in its own. */
  function shown({ user, fields, edition }: Call) {
    const company = companies.get(fields.id)
    needFound(company.status === 1)
    const [products, jobs] = [offered.products(company, edition), offered.jobs(company, edition)]
    // One English product and four Chinese jobs, seen in English, give edition 'en', productcount
    // 1 and joinuscount 4, as each kind falls back by itself. With nothing in English, edition is
    // where the enterprise signed up.
    return {
      ...row(company),
      ...pick(company, 'main', 'cover'),
      edition: [...products, ...jobs].some(offer => offer.edition === edition) ? edition : company.edition,
      collect: favourites.has(user, company),
      productcount: products.length,
      joinuscount: jobs.length,
    }
  }

  function productsOf({ fields, edition }: Call) {
    // Keywords come after the choice of edition, so a search without a hit gives an empty page and
    // not the other edition's products.
    const found = offered.products(companies.get(fields.id), edition).filter(({ pro_name, pro_model }) => contains(fields.keywords, pro_name, pro_model))
    return ok(page(found, fields, productRow))
  }
  function jobsOf({ fields, edition }: Call) {
    const found = offered.jobs(companies.get(fields.id), edition).filter(({ job_title, job_welfare }) => contains(fields.keywords, job_title, job_welfare))
    return ok(page(found, fields, offer))
  }

  api(['Company', 'EnCompany'], {
    getCompany: call => list(call),
    getVipCompany: call => list(call, search(call).filter(levelOf).sort(membersFirst)),
    getCompanyCover: call => list(call, search(call).filter(({ cover }) => cover.length), company => pick(company, 'cover')),
    getCompanyPost: call => offering(call, 'jobs', 'joinus', jobRow),
    getCompanyPro: call => offering(call, 'products', 'product', productRow),

    getDetail(call) {
      const { id, heads } = companies.get(call.fields.id)
      // Heads are picked from these users, so they follow the order of all, and nobody appears who
      // isn't in the enterprise now.
      const users = all.filter(({ cid }) => cid === id)
      return ok({
        ...shown(call),
        heads: users.filter(user => heads.includes(user.id)).map(user => staff(user.id)),
        users: users.map(user => staff(user.id)),
      })
    },
    getProduct: productsOf,
    getJoinus: jobsOf,
  })

  api(['company', 'Encompany'], {
    /** A member's business card; who has left the enterprise speaks for it no more. Only users see the whole number. */
    getShareCompany(call) {
      const member = all.find(({ id, cid }) => id === Number(call.fields.uuid) && cid === Number(call.fields.id))
      return ok({ ...shown(call), user: member && {
        uuid: member.id,
        ...pick(member, 'username', 'position'),
        phone: call.user ? member.phone : maskMobile(member.phone),
      } })
    },
    getShareCompanyProduct: productsOf,
    getShareCompanyJoinus: jobsOf,

    // Same members in the same order as above, but without the ad that list adds.
    getVipCompany: call => ok(page(search(call).filter(levelOf).sort(membersFirst), call.fields, row)),

    getOldCompany({ fields, origin }) {
      // Older enterprises have ids of their own, unrelated to those in companies.
      const found = older.find(({ id }) => id === Number(fields.id))
      needFound(found)
      const { showcase, ImageUrl, ...basic } = found
      return ok({
        basic: { ...basic, ImageUrl: origin + ImageUrl, is_vip: showcase ? 1 : 0 },
        ...showcase && { vnguan: { company_introduction: showcase, company_photo_pic: companies.get(10).cover } },
      })
    },
  })

  api('company', {
    getSlider: () => ok(slides),
    getIndexType: () => ok(companyTypes.zh.slice(0, 5).map(name => ({ name, val: name }))),
    /** Members first, a few at a time. */
    getIndexItem: (call) => {
      const found = search(call).sort(membersFirst)
      return ok(page(found, call.fields, company => ({ ...row(company), main: company.main.join('、') }), 4))
    },
  })

  api(['auth.company', 'auth.Encompany'], {
    addCollect: favourites.add,
    delCollect: favourites.remove,
    // An enterprise that loses its certification drops out of the list while its mark stays, so it
    // returns once certified again. The id is that of the mark, not of the enterprise.
    getCollect: call => ok(page(favourites.of(call).filter(({ record }) => record.status === 1), call.fields, ({ id, create_at, record }) => ({ id, create_at, company: row(record) }))),
  })
  // The enterprises to mark exist by now, since use(enterprise) adds its seeds before it returns.
  favourites.seed()
}
