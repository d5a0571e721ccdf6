import type { Platform } from '../../platform'
import type { Stored } from '../../records'
import { files } from '../../files'
import { goods } from '../../pictures'
import { ago, contains, matches, page, pick, Records } from '../../records'
import { ok } from '../../replies'
import { ads } from '../ads/ads'
import { enterprise } from '../enterprise/enterprise'
import { mine } from '../mine/mine'
import { people } from '../people/people'
import { internationalCategories, productCategories } from './categories'
import { productSeeds } from './seeds'

export interface Product extends Stored {
  /** the enterprise that offers it, 0 for none */
  cid: number
  cate_id_0: number
  pro_name: string
  pro_model: string
  product_cover_photo_pic: string
}

export function supply({ api, use }: Platform) {
  const { get } = use(people)
  const { companies } = use(enterprise)
  const { category } = use(ads)
  const { draw } = use(files)
  const products = new Records<Product>()

  /** A product as lists show it. */
  function row(product: Product) {
    const company = companies.find(product.cid)
    return {
      ...product,
      ...pick(get(product.uuid), 's_province', 's_city', 's_county'),
      cid: company?.id ?? '',
      company: company && pick(company, 'id', 'name'),
    }
  }

  api(['product', 'Enproduct'], {
    getCategory: ({ edition }) => ok(productCategories(edition).map((top, index) => ({ ...top, ad: category[index] ?? [] }))),
  })

  api('Enproduct', { getCate: () => ok(internationalCategories.map((val, index) => ({ val, cate_id_0: index + 1 }))) })

  api('EnProduct', {
    getItem: ({ fields, edition }) => ok(page(products.all.filter(product => product.edition === edition).map(row).filter(product =>
      matches(product, fields, ['cate_id_0', 's_province', 's_city', 's_county'])
      && contains(fields.keywords, product.pro_name, product.pro_model, product.company?.name ?? '')), fields)),
  })

  use(mine).counts.productTotal = ({ cid }) => products.all.filter(product => product.edition === 'en' && cid && product.cid === cid).length

  const covers = [0, 1, 2, 3].map(style => draw(`product/${style}`, goods(style)))
  for (const [index, [cate_id_0, uuid, pro_name, pro_model]] of productSeeds.entries()) {
    products.add({
      uuid,
      edition: 'en',
      cid: get(uuid).cid,
      cate_id_0,
      pro_name,
      pro_model,
      product_cover_photo_pic: covers[index % 4],
      create_at: ago(3 + index * 9),
    })
  }

  return { products, row }
}
