/*
 * Runs an online exhibition on top of the other features. The stands are allotted once, at the end
 * of the set-up, and store little more than enterprise, hall and place; names, products and job
 * counts are looked up at each request. Lists, product data and consultations share productsOf, so
 * they agree on what a stand offers. A consultation becomes an ordinary inquiry about the product.
 */
import type { Platform } from '../../platform'
import type { Stored } from '../../records'
import type { Company } from '../enterprise/enterprise'
import type { Product } from '../supply/types'
import { Marks } from '../../marks'
import { picture } from '../../pictures'
import { ago, contains, page, pick, Records } from '../../records'
import { isFilled, needComplete, needFound, ok } from '../../replies'
import { ads } from '../ads/ads'
import { employees } from '../enterprise/employees'
import { enterprise } from '../enterprise/enterprise'
import { people, refusePlatformName } from '../people/people'
import { recruitment } from '../recruitment/recruitment'
import { categoryNames } from '../supply/categories'
import { inquiries } from '../supply/inquiries'
import { supply } from '../supply/supply'

/** The stand of an enterprise in one of the halls. */
interface Booth extends Stored {
  cid: number
  hall: number
  /** its place there */
  position: string
}

/**
 * Named because two places must agree on it: the table of halls and the choice of advertisements.
 */
const jobHall = 19
/** Who exhibits where. */
const halls = [
  { id: 11, title: '材料馆', local_url: picture('tape'), types: ['材料商'] },
  { id: 12, title: '模切馆', local_url: picture('foam', 2), types: ['模切厂'] },
  { id: 13, title: '设备馆', local_url: picture('press', 1), types: ['设备商', '刀模厂'] },
  { id: 14, title: '包装馆', local_url: picture('foam', 3), types: ['包装厂'] },
  { id: jobHall, title: '人才馆', local_url: picture('workshop', 4) },
]

/** The standing online exhibition: the stands show what the platform knows of their enterprises. */
export function exhibition({ api, use }: Platform) {
  const { get } = use(people)
  const { companies } = use(enterprise)
  const { offered } = use(supply)
  const { inquire } = use(inquiries)
  const { open } = use(recruitment)
  const { exhibition: { goods, jobs } } = use(ads)
  const booths = new Records<Booth>()
  const favourites = new Marks(booths, 'id')
  // When an enterprise dissolves, its stands go too, since the handlers look up the company of
  // every stand they show. The filter makes a separate array, so removing while looping skips
  // nothing.
  use(employees).onDissolve(({ id }) => booths.all.filter(({ cid }) => cid === id).forEach(booth => booths.remove(booth)))
  // Kept in memory only: the first visit answers 12861, and a new platform starts over.
  let visitors = 12860

  // Products without a readable price above zero are left out, because the exhibition price is
  // calculated from it. Only the cid is needed, so enterprises can be tested before they have a
  // stand.
  const productsOf = ({ cid }: Pick<Booth, 'cid'>) => offered().filter(product => product.edition === 'zh' && product.cid === cid && Number(product.pro_price) > 0)

  function head(booth: Booth, company: Company) {
    return {
      ...pick(booth, 'id', 'position'),
      company: company.name,
      company_alias: company.alias,
      cover_url: company.logo,
      slogan: company.content.split('，')[0],
    }
  }

  /** A tenth off for visitors. */
  function offer(product: Product) {
    // The reduced price is rounded to four significant digits and turned back into a number:
    // 12.345 gives 11.1105 and then 11.11, while 12345 gives 11110.
    return {
      id: product.id,
      product_name: product.pro_name,
      product_url: product.product_cover_photo_pic,
      product_brand: categoryNames('zh', [product.cate_id_0, product.cate_id_1]).join('·'),
      product_specification: product.pro_specification,
      product_model: product.pro_model,
      product_price: product.pro_price,
      product_price_unit: product.pro_unit.replace('元', ''),
      product_discount_price: Number((Number(product.pro_price) * 0.9).toPrecision(4)),
      product_discount_price_unit: product.pro_unit.replace('元', ''),
    }
  }

  api('Pavilion', {
    AccessCount: () => ok(++visitors),
    Category: () => ok({ categorys: halls.map(hall => pick(hall, 'id', 'title', 'local_url')) }),
    ads: ({ fields }) => ok(Number(fields.cate_id_1) === jobHall ? jobs : goods),
  })

  api('auth.Pavilion', {
    getItem({ fields }) {
      // The hall must match exactly; the keywords may match the enterprise's name, alias,
      // introduction or main goods.
      const found = booths.all.filter(({ cid, hall }) => {
        const company = companies.get(cid)
        return hall === Number(fields.cate_id_1) && contains(fields.keywords, company.name, company.alias, company.content, ...company.main)
      })
      return ok(page(found, fields, (booth) => {
        const company = companies.get(booth.cid)
        return {
          ...head(booth, company),
          address: [company.region_province, company.region_city, company.region_area, company.region_addr].join('').replace('市辖区', ''),
          cate_id_1: booth.hall,
          product: productsOf(booth).length,
          zhaopin: open().filter(({ cid }) => cid === booth.cid).length,
        }
      }, 6))
    },

    detail({ user, fields }) {
      const booth = booths.get(fields.id)
      const company = companies.get(booth.cid)
      // The first cover picture becomes the banner. The second is used for the introduction on
      // stands with an odd id, while even ones show the video.
      const [building, ...rooms] = company.cover
      return ok({
        ...head(booth, company),
        banner_url: building,
        introduction: company.content,
        ...booth.id % 2 ? { introduction_type: 'img', introduction_url: rooms[0] } : { introduction_type: 'video', introduction_url: '/upload/park.webm' },
        Kefu: company.heads.map(get).map(person => ({ ...pick(person, 'username', 'position', 'phone'), email: `service${person.id}@korvane.example` })),
        qualification: [company.license, picture('licence', 1), picture('licence', 2)],
        surroundings: company.cover,
        is_collect: favourites.has(user, booth),
      })
    },

    collect(call) {
      const booth = booths.get(call.fields.id)
      // Read before the toggle, because both the answer and the message depend on the state before
      // it.
      const had = favourites.has(call.user, booth)
      ;(had ? favourites.remove : favourites.add)(call)
      return ok(had ? 0 : 1, had ? '已取消收藏' : '收藏成功')
    },
  })

  api('auth.pavilion', {
    ProductData: ({ fields }) => ok(productsOf(booths.get(fields.id)).map(offer)),

    advisory({ user, fields }) {
      // Looking only among this stand's products means that a product of another enterprise, or
      // one no longer offered, isn't found.
      const product = productsOf(booths.get(fields.pavilion_id)).find(({ id }) => id === Number(fields.product_id))
      const visitor = pick(fields, 'username', 'phone', 'company', 'position')
      // All checks come before inquire, so a refused form leaves no inquiry behind.
      needFound(product)
      needComplete(isFilled(visitor))
      refusePlatformName(user, visitor)
      inquire(user, product, { ...visitor, content: '我在云展览看到该产品，想按会展价预约购买。' })
      return ok('', '提交成功，参展商会尽快联系您')
    },
  })

  for (const hall of halls) {
    // A hall with types takes enterprises of a matching type that have at least one priced
    // product; the hall without types takes every Chinese-edition enterprise. One enterprise can
    // therefore stand in several halls. This runs during set-up, so the products must already be
    // there.
    const exhibitors = companies.all.filter(({ edition, id, type }) =>
      edition === 'zh' && (hall.types ? type.some(name => hall.types.includes(name)) && productsOf({ cid: id }).length : true))
    // The place is the first character of the hall's title and a number padded to two digits: the
    // first exhibitor in 模切馆 gets 模01号, the tenth 模10号. Numbering starts again in each hall.
    for (const [index, { id: cid, uuid }] of exhibitors.entries())
      booths.add({ uuid, edition: 'zh', cid, hall: hall.id, create_at: ago(index), position: `${hall.title[0]}${String(index + 1).padStart(2, '0')}号` })
  }
}
