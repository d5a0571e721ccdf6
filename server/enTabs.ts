/*
 * Turns the seed rows into jobs, resumes and products once, when the feature is first used, and
 * serves them from then on. People, companies, orders and banners come from the features that own
 * them, and the rows are joined to these by id. Orders are filtered anew at each request, whereas
 * the seeded lists stay as they were built.
 */
import type { Call, Platform } from './platform'
import { ads } from './ads'
import { jobSeeds, productCategories, productSeeds, resumeSeeds } from './enTabs.seeds'
import { files } from './files'
import { order } from './order'
import { card, people } from './people'
import { goods } from './pictures'
import { contains, matches, page, pick } from './records'
import { ok } from './replies'

/** What the international shell asks for beside the records of other features. */
export function enTabs({ api, use }: Platform) {
  const { get, companies } = use(people)
  const { orders, row } = use(order)
  const { draw } = use(files)
  const { home, popup } = use(ads).en

  // Keeps companies whose name begins with a Latin letter, a digit or an underscore; a Chinese
  // character doesn't match `\w`.
  const international = companies.filter(({ name }) => /^\w/.test(name))
  // Gives undefined for an unknown id. Products rely on that for company 0, while jobs assert that
  // their company exists.
  const employerOf = (cid: number) => companies.find(({ id }) => id === cid)

  const jobs = jobSeeds.map(([job_title, uuid, job_type, min, max, salary_unit, job_suffer, job_xueli, job_welfare, activity], index) => {
    const user = get(uuid)
    return {
      id: index + 1,
      job_title,
      job_type,
      min_salary: String(min),
      max_salary: String(max),
      salary_unit,
      job_suffer,
      job_xueli,
      job_welfare,
      activity,
      cid: user.cid,
      company: pick(employerOf(user.cid)!, 'alias', 'scale', 'rongzi', 'vip_code'),
      user: card(user),
      ...pick(user, 's_city', 's_county'),
    }
  })

  // Name and face are copied here, so a later change of the profile doesn't reach the resume.
  const resumes = resumeSeeds.map(([uuid, activity, job_suffer, education, min, max, jobs_name, skills], index) => {
    const { username: names, face: avatar } = get(uuid)
    return { id: index + 1, names, avatar, activity, job_suffer, education, minsalary: String(min), maxsalary: String(max), jobs_name, skills }
  })

  // Four covers serve all products in turn: the fifth product, at index 4, has the first cover
  // again.
  const covers = [0, 1, 2, 3].map(style => draw(`product/${style}`, goods(style)))
  const products = productSeeds.map(([cate_id_0, cid, pro_name, pro_model], index) => {
    const company = employerOf(cid)
    return {
      id: index + 1,
      cate_id_0,
      pro_name,
      pro_model,
      product_cover_photo_pic: covers[index % 4],
      cid: company?.id ?? '',
      company: company && pick(company, 'id', 'name'),
      s_province: company?.region_province ?? 'Ha Noi',
      s_city: company?.region_city ?? '',
      s_county: company?.region_area ?? '',
    }
  })

  api('Enindex', {
    getSlider: () => ok(home),
    getHomeads: () => ok(popup),
    getOrder: () => ok(orders.all.filter(({ edition, is_delete }) => edition === 'en' && is_delete === 1).slice(0, 3).map(row)),
    getCompany: () => ok(international.slice(0, 3)),
    getJobs: () => ok(resumes),
  })
  // Paths are matched by case, so `enindex` is a controller apart from `Enindex`. Jobs are
  // answered here, while `Enindex/getJobs` answers the resumes.
  api('enindex', { getJoinus: () => ok(jobs) })

  api('Enproduct', { getCate: () => ok(productCategories.map((val, index) => ({ val, cate_id_0: index + 1 }))) })
  api('EnProduct', {
    // Without a company the name counts as empty text, so such a product is found by its own name
    // and model only.
    getItem: ({ fields }: Call) => ok(page(products.filter(product =>
      matches(product, fields, ['cate_id_0', 's_province', 's_city', 's_county'])
      && contains(fields.keywords, product.pro_name, product.pro_model, product.company?.name ?? '')), fields)),
  })

  // Jobs and products are counted by company, so colleagues see the same totals. Products without
  // a company have the `cid` '' and count for no company's id.
  api('auth.Encenter', {
    get: ({ user }) => ok({
      user: pick(user, 'id', 'username', 'face', 'company', 'position'),
      orderTotal: orders.of(user).filter(({ edition, is_delete }) => edition === 'en' && is_delete === 1).length,
      jobsTotal: jobs.filter(({ cid }) => cid === user.cid).length,
      productTotal: products.filter(({ cid }) => cid === user.cid).length,
      mianshiTotal: 0,
    }),
  })
}
