/*
 * Keeps the products of both editions and serves the endpoints to browse, publish, refresh and
 * delete them. Whether a product is on offer is never stored: it is worked out at each read from
 * the product's `cid` and the present enterprise of the person in `uuid`, so a change of job hides
 * or shows products by itself. What a user sends passes through `form`, then `sellerOf`, and is
 * only then saved. Public lists go through `offered` and `row`. The seeds are added during setup,
 * and the functions returned at the end let other features work on the same records.
 */
import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import type { Product } from './types'
import { files } from '../../files'
import { Marks } from '../../marks'
import { picture, subjectOf } from '../../pictures'
import { ago, contains, listOf, matches, page, pick, places, Records } from '../../records'
import { isFilled, needComplete, needFound, ok, texts } from '../../replies'
import { ads } from '../ads/ads'
import { employees } from '../enterprise/employees'
import { enterprise } from '../enterprise/enterprise'
import { mine } from '../mine/mine'
import { people } from '../people/people'
import { categoryIds, categoryNames, internationalCategories, productCategories } from './categories'
import { descriptions, productSeeds, units } from './seeds'

/**
 * From the top level down. `get` takes the category names apart by position, so the order has to
 * stay.
 */
const levels = ['cate_id_0', 'cate_id_1', 'cate_id_2'] as const
/**
 * Used twice in `form`: these fields must be filled, and they are the ones copied into the
 * product. The city and the county are optional and the photos are a list, so `form` deals with
 * those separately.
 */
const required = ['pro_name', 'pro_price', 'pro_unit', 'pro_model', 'pro_specification', 'pro_desc', 's_province', 'product_cover_photo_pic'] as const

/** The products on offer, and publishing them. */
export function supply({ api, use }: Platform) {
  const { get, onCancel } = use(people)
  const { companies, certified, older } = use(enterprise)
  const { category, promoted } = use(ads)
  const { needOwn, upload } = use(files)
  const products = new Records<Product>()
  const favourites = new Marks(products)

  /** A product is on offer while who looks after it works in its enterprise. */
  const isOffered = ({ cid, uuid }: Product) => !cid || cid === get(uuid).cid
  const offered = () => products.all.filter(isOffered)

  /** What somebody looks after for their enterprise. */
  const entrustedTo = (user: Person) => products.of(user).filter(({ cid }) => cid && cid === user.cid)
  // Must run while `user.cid` still names the enterprise being left, as `entrustedTo` compares
  // with it and would find nothing afterwards. Without a colleague nothing is changed: the
  // products keep their `uuid` and go off offer once that person's `cid` differs. Products with
  // `cid` 0 are personal and never handed over.
  const handOver = (user: Person, colleague?: Person) => colleague && entrustedTo(user).forEach(product => product.uuid = colleague.id)
  use(employees).onLeave(handOver)
  // Removes by `uuid`, so what was handed to a colleague before stays.
  onCancel(user => products.removeOf(user))

  /** The entry of the older directory behind a product of somebody without an enterprise. */
  const olderOf = ({ cid, edition, uuid }: Product) => cid || edition === 'en' ? undefined : older[uuid % older.length]

  // Gives both sources the same shape, with `id` and `name`. The older directory counts only for
  // `cid` 0 in the Chinese edition, so the result may be undefined and callers have to allow for
  // that. The entry is chosen by remainder: with 40 entries, user 45 would get the one at index 5,
  // the same each time.
  function companyNameOf(product: Product) {
    const company = companies.find(product.cid)
    const old = olderOf(product)
    return company ? pick(company, 'id', 'name') : old && { id: old.id, name: old.Name }
  }

  /** A product as lists show it. The editions name who offers it differently. */
  function row(product: Product) {
    // The same number goes out twice: without an enterprise `cid` is an empty string, while `c_id`
    // stays 0.
    return {
      ...pick(product, 'id', 'uuid', 'pro_name', 'pro_model', 'pro_specification', 'pro_price', 'pro_unit', 'product_cover_photo_pic', ...places),
      user_id: product.uuid,
      cid: product.cid || '',
      c_id: product.cid,
      company: companyNameOf(product),
    }
  }

  function search({ fields, edition }: Call) {
    // Keywords are looked for in the category and company names too, not just in the product's own
    // texts.
    return offered().filter(product =>
      product.edition === edition
      && matches(product, fields, [...levels, ...places])
      && contains(fields.keywords, product.pro_name, product.pro_model, product.pro_specification, ...categoryNames(edition, levels.map(level => product[level])), companyNameOf(product)?.name ?? ''))
  }

  api(['product', 'Enproduct'], {
    // Advertisements are joined to the top categories by index, so both lists must keep the same
    // order. A category without any gets an empty list.
    getCategory: ({ edition }) => ok(productCategories[edition].map((top, index) => ({ ...top, ad: category[edition][index] ?? [] }))),
    getUnit: ({ edition }) => ok(units[edition]),
  })
  api('Enproduct', { getCate: () => ok(internationalCategories) })

  api(['Product', 'EnProduct'], {
    getItem: call => ok({ ...page(search(call), call.fields, row), ad: call.edition === 'zh' ? promoted(call.origin) : 0 }),

    getDetail({ user, fields, origin }) {
      const product = products.get(fields.id)
      // Owners can still open a product that is off offer; for everybody else it doesn't exist. A
      // visitor has no id, which equals no `uuid`.
      needFound(isOffered(product) || product.uuid === user?.id)
      const company = companies.find(product.cid)
      const old = olderOf(product)
      // `row` has to come first: its short `company` is replaced by the fuller one below. Without
      // an enterprise that field ends up undefined, and the older entry goes out as `oldcompany`
      // instead.
      return ok({
        ...row(product),
        ...pick(product, 'edition', 'pro_desc', 'product_photo_pic'),
        company: company && pick(company, 'id', 'name', 'logo', 'scale', 'rongzi', 'nature'),
        oldcompany: old && { ...pick(old, 'id', 'Name', 'address'), ImageUrl: origin + old.ImageUrl },
        user: pick(get(product.uuid), 'id', 'username', 'company', 'position'),
        collect: favourites.has(user, product),
      })
    },
  })

  /** Whom a user offers products for. Only the Chinese edition asks for a certified enterprise. */
  const sellerOf = ({ user, edition }: Call<Person>) => edition === 'en' ? user.cid : certified(user).id

  /** What a form sent, checked. */
  function form({ user, fields, edition }: Call<Person>) {
    const photos = listOf(fields.product_photo_pic)
    // With an id this is an edit, and somebody else's product ends the request here, before any
    // other check.
    const stored = fields.id ? products.own(user, fields.id) : undefined
    // The pictures already stored may stay even if the user didn't upload them, as happens after a
    // colleague's product was handed over.
    const kept = stored && [stored.product_cover_photo_pic, ...stored.product_photo_pic]
    // One to ten photos pass, none or eleven don't. Of the category only the top level has to be
    // known. The unit must belong to the edition: 元/片 is fine in the Chinese one, USD/piece is
    // not.
    needComplete(isFilled(pick(fields, ...required)) && photos.length && photos.length <= 10 && categoryNames(edition, [fields.cate_id_0]).length && units[edition].includes(fields.pro_unit))
    needOwn(user, [fields.product_cover_photo_pic, ...photos], kept)
    // Copies named fields only, so an owner or enterprise sent along with the form has no effect.
    return {
      ...pick(fields, ...required, 's_city', 's_county'),
      cate_id_0: Number(fields.cate_id_0),
      cate_id_1: Number(fields.cate_id_1),
      cate_id_2: Number(fields.cate_id_2),
      product_photo_pic: photos,
    }
  }

  api(['auth.product', 'auth.Enproduct'], {
    ...favourites.endpoints('product', row, isOffered),

    // Includes products that are off offer, so that their owner can find and refresh them.
    getItem: ({ user, fields, edition }) => ok(page(products.of(user).filter(product => product.edition === edition), fields, row)),
    get({ user, fields }) {
      const product = products.own(user, fields.id)
      const [catename0, catename1 = '', catename2 = ''] = categoryNames(product.edition, levels.map(level => product[level]))
      return ok({ ...product, catename0, catename1, catename2 })
    },
    set(call) {
      // `form` is evaluated before `sellerOf`, so mistakes in the form are reported before a
      // missing certificate. Each save sets `cid` anew, which means that editing a closed product
      // also puts it back on offer.
      products.save(call, { ...form(call), cid: sellerOf(call) }, {})
      return ok('', call.fields.id ? texts.saved : ['发布成功', 'Published'])
    },
    /** A closed product is on offer again, from where the user works now. */
    upt(call) {
      const product = products.own(call.user, call.fields.id)
      // A product of enterprise 5 whose owner now works in 8 is off offer, and gets `cid` 8 here.
      // One still on offer keeps its `cid`. If `sellerOf` ends the request, the product isn't
      // renewed either.
      if (!isOffered(product))
        product.cid = sellerOf(call)
      products.renew(product)
      return ok('', ['刷新成功', 'Refreshed'])
    },
    del: products.delete,
  })
  api('auth.product', { uploadcover: upload, uploadpic: upload })

  use(mine).counts.productTotal = user => products.of(user).filter(({ edition }) => edition === 'en').length

  for (const edition of ['zh', 'en'] as const) {
    for (const [index, [category, uuid, pro_name, pro_model, pro_specification, pro_price, pro_unit]] of productSeeds[edition].entries()) {
      const seller = get(uuid)
      const pictures = [picture(subjectOf(pro_name), index), picture('workshop', index), picture('store', index)]
      const ids = categoryIds(edition, category)
      // `cid` is the seller's own at this moment, so every seed starts on offer. The text follows
      // the top category: a 贴合机 falls under 设备 and gets that description. The cover is also the
      // first of the three photos.
      products.add({
        uuid,
        edition,
        cid: seller.cid,
        pro_name,
        pro_model,
        pro_specification,
        pro_price,
        pro_unit,
        pro_desc: descriptions[edition][categoryNames(edition, [ids.cate_id_0])[0]] ?? descriptions[edition].others,
        ...ids,
        ...pick(seller, ...places),
        product_cover_photo_pic: pictures[0],
        product_photo_pic: pictures,
        create_at: ago(3 + index * 9),
      })
    }
  }
  // Has to follow the loop, as the marks are made on `products`, which is empty until then.
  favourites.seed()

  return { products, offered, isOffered, entrustedTo, handOver, row, search }
}
