import type { Call, Platform } from '../../platform'
import type { Edition } from '../../replies'
import type { Person } from '../../sessions'
import type { Product } from './types'
import { files } from '../../files'
import { Marks } from '../../marks'
import { picture, subjectOf } from '../../pictures'
import { ago, contains, listOf, matches, page, pageByDay, pick, Records } from '../../records'
import { no, ok, texts } from '../../replies'
import { ads } from '../ads/ads'
import { enterprise } from '../enterprise/enterprise'
import { mine } from '../mine/mine'
import { people } from '../people/people'
import { categoryIds, categoryNames, internationalCategories, productCategories } from './categories'
import { descriptions, productSeeds, units } from './seeds'

const places = ['s_province', 's_city', 's_county'] as const
const levels = ['cate_id_0', 'cate_id_1', 'cate_id_2'] as const
const described = ['pro_name', 'pro_price', 'pro_unit', 'pro_model', 'pro_specification', 'pro_desc', 's_province'] as const

export function supply({ api, use }: Platform) {
  const { get } = use(people)
  const { companies, companyOf, older } = use(enterprise)
  const { category, promoted } = use(ads)
  const { needOwn, upload } = use(files)
  const products = new Records<Product>()
  const favourites = new Marks(products)

  /** The entry of the older directory behind a product of somebody without an enterprise. */
  const olderOf = ({ cid, edition, uuid }: Product) => cid || edition === 'en' ? undefined : older[uuid % older.length]

  function companyNameOf(product: Product) {
    const company = companies.find(product.cid)
    const old = olderOf(product)
    return company ? pick(company, 'id', 'name') : old && { id: old.id, name: old.Name }
  }

  /** A product as lists show it. The editions name who offers it differently. */
  function row(product: Product) {
    return {
      ...pick(product, 'id', 'uuid', 'pro_name', 'pro_model', 'pro_specification', 'pro_price', 'pro_unit', 'product_cover_photo_pic', ...places),
      user_id: product.uuid,
      cid: product.cid || '',
      c_id: product.cid,
      company: companyNameOf(product),
    }
  }

  function search({ fields, edition }: Call) {
    return products.all.filter(product =>
      product.edition === edition
      && matches(product, fields, [...levels, ...places])
      && contains(fields.keywords, product.pro_name, product.pro_model, product.pro_specification, ...categoryNames(edition, levels.map(level => product[level])), companyNameOf(product)?.name ?? ''))
  }

  api(['product', 'Enproduct'], {
    getCategory: ({ edition }) => ok(productCategories[edition].map((top, index) => ({ ...top, ad: category[edition][index] ?? [] }))),
    getUnit: ({ edition }) => ok(Object.keys(units[edition])),
  })
  api('Enproduct', { getCate: () => ok(internationalCategories) })

  api(['Product', 'EnProduct'], {
    getItem: call => ok({ ...page(search(call).map(row), call.fields), ad: call.edition === 'zh' ? promoted(call.origin) : 0 }),

    getDetail({ user, fields, origin }) {
      const product = products.get(fields.id)
      const company = companies.find(product.cid)
      const old = olderOf(product)
      return ok({
        ...row(product),
        ...pick(product, 'pro_desc', 'product_photo_pic'),
        company: company && pick(company, 'id', 'name', 'logo', 'scale', 'rongzi', 'nature'),
        oldcompany: old && { ...pick(old, 'id', 'Name', 'address'), ImageUrl: origin + old.ImageUrl },
        user: pick(get(product.uuid), 'id', 'username', 'company', 'position'),
        collect: favourites.has(user, product),
      })
    },
  })

  /** What a form sent, checked. */
  function form({ user, fields, edition }: Call<Person>) {
    const { product_cover_photo_pic, product_photo_pic } = fields
    const photos = listOf(product_photo_pic)
    const stored = fields.id ? products.own(user, fields.id) : undefined
    const kept = stored && [stored.product_cover_photo_pic, ...stored.product_photo_pic]
    if (described.some(name => !fields[name].trim()) || !product_cover_photo_pic || !photos.length || photos.length > 10 || !categoryNames(edition, [fields.cate_id_0]).length || !Object.hasOwn(units[edition], fields.pro_unit))
      throw no(400, texts.incomplete)
    needOwn(user, [product_cover_photo_pic, ...photos], kept)
    return {
      ...pick(fields, ...described, 's_city', 's_county'),
      cate_id_0: Number(fields.cate_id_0),
      cate_id_1: Number(fields.cate_id_1),
      cate_id_2: Number(fields.cate_id_2),
      product_cover_photo_pic,
      product_photo_pic: photos,
    }
  }

  api(['auth.product', 'auth.Enproduct'], {
    addCollect: favourites.add,
    delCollect: favourites.remove,
    getCollect: call => ok(pageByDay(favourites.of(call).map(({ id, create_at, record }) => ({ id, create_at, product: row(record) })), call.fields)),

    getItem: ({ user, fields, edition }) => ok(page(products.of(user).filter(product => product.edition === edition).map(row), fields)),
    get({ user, fields }) {
      const product = products.own(user, fields.id)
      const [catename0, catename1 = '', catename2 = ''] = categoryNames(product.edition, levels.map(level => product[level]))
      return ok({ ...product, catename0, catename1, catename2 })
    },
    set(call) {
      const values = form(call)
      const company = companyOf(call.user)
      if (company?.status !== 1)
        return no(202, texts.uncertified)
      products.save<typeof values>(call, values, { cid: company.id })
      return ok('', call.fields.id ? texts.saved : ['发布成功', 'Published'])
    },
    upt({ user, fields }) {
      products.renew(products.own(user, fields.id))
      return ok('', ['刷新成功', 'Refreshed'])
    },
    del({ user, fields }) {
      products.remove(products.own(user, fields.id))
      return ok('', texts.deleted)
    },
  })
  api('auth.product', { uploadcover: upload, uploadpic: upload })

  use(mine).counts.productTotal = user => products.of(user).filter(({ edition }) => edition === 'en').length

  function seed(edition: Edition) {
    for (const [index, [category, uuid, pro_name, pro_model, pro_specification, pro_price, pro_unit]] of productSeeds[edition].entries()) {
      const seller = get(uuid)
      const pictures = [0, 1, 2].map(step => picture(subjectOf(pro_name), index + step))
      products.add({
        uuid,
        edition,
        cid: seller.cid,
        pro_name,
        pro_model,
        pro_specification,
        pro_price,
        pro_unit,
        pro_desc: descriptions[edition][index % 3 === 2 ? 'plain' : 'rich'],
        ...categoryIds(edition, category),
        ...pick(seller, ...places),
        product_cover_photo_pic: pictures[0],
        product_photo_pic: pictures.slice(index % 2),
        create_at: ago(3 + index * 9),
      })
    }
  }
  seed('zh')
  seed('en')

  // The people who can be signed in have favourites.
  for (const [uuid, edition] of [[1, 'zh'], [2, 'zh'], [37, 'en']] as const) {
    const favoured = products.all.filter(product => product.edition === edition && product.uuid !== uuid).slice(0, 14)
    favoured.reverse().forEach((product, index) => favourites.set(get(uuid), product, ago((14 - index) * 5)))
  }

  return { products, row, search }
}
