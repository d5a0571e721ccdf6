/*
 * Runs the market's goods for sale, with one store for machines and one for surplus stock, and the
 * same set of actions built for either kind. Public actions read through the stock filter or fetch
 * a listing by id, while the seller's actions pass a checked form to the store. The returned
 * object shares both stores and two hooks with other features. Seed listings go straight into the
 * stores at start-up and pass neither the form checks nor the change hook.
 */
import type { Action, Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import type { Goods, Listing } from './types'
import { files } from '../../files'
import { picture, subjectOf } from '../../pictures'
import { ago, contains, lengthOf, listOf, matches, now, page, pick, places, Records } from '../../records'
import { isFilled, needComplete, no, ok, texts } from '../../replies'
import { sms } from '../../sms'
import { ads } from '../ads/ads'
import { people, refusePlatformName } from '../people/people'
import { brands, categories, descriptions, listingSeeds, units } from './seeds'

const required = ['title', 'unit', 'brand', 'specification', 'desc', 'time', 'ori_pri_unit', 'pri_unit', 's_province', 'company', 'contact', 'phone'] as const

/** Ends the request where nothing is left to buy. */
export function needStock({ number }: Listing) {
  if (!number)
    throw no(400, '该商品已售完')
}

/** Used machines and surplus stock on offer. */
export function listings({ api, use }: Platform) {
  const { get, personal } = use(people)
  const { needOwn } = use(files)
  const { needProof } = use(sms)
  const listings = { device: personal(new Records<Listing>()), stock: personal(new Records<Listing>()) }
  const shared = {
    listings,
    /** The number of the purchase intention that a user has sent for a listing. */
    intentionOn: (_viewer: Person, _goods: Goods, _listing: Listing): string | undefined => undefined,
    /** Told when goods were sold, changed or taken down. */
    changed: (_goods: Goods, _id: number) => {},
  }

  /** Sold goods stay with their seller. */
  const onOffer = (goods: Goods) => listings[goods].all.filter(({ number }) => number)

  /** What a form sent, checked. */
  function form(goods: Goods, { user, fields }: Call<Person>) {
    const values = pick(fields, ...required, 's_city', 's_county')
    const [number, price, original_price] = [fields.number, fields.price, fields.original_price].map(Number)
    const category = categories[goods].find(({ id }) => id === Number(fields.cate_id))
    // For an edit, the stored listing is looked up before any check, so someone else's id fails
    // here first. A new listing leaves this undefined, and the photo and phone checks then have no
    // earlier value to compare with.
    const kept = fields.id ? listings[goods].own(user, fields.id) : undefined
    const photo_pic = listOf(fields.photo_pic)
    needComplete(isFilled(pick(fields, ...required)) && /^\d{4}年$/.test(values.time) && /^1\d{10}$/.test(values.phone) && lengthOf(values.desc) <= 500)
    // Machines need one to ten photos, stock may have none. The comparisons also catch bad
    // numbers: a missing or non-numeric field becomes NaN, which fails both, and "0" fails the
    // first.
    needComplete(category && photo_pic.length <= 10 && (photo_pic.length || goods === 'stock') && [number, price, original_price].every(value => value > 0 && value < Infinity))
    refusePlatformName(user, pick(fields, 'company', 'contact'))
    needOwn(user, photo_pic, kept?.photo_pic)
    needProof(user, values.phone, kept?.phone)
    // The form takes no street address, so the stored one is carried over while all the place
    // fields are unchanged. Once one of them differs, the old street would belong to another place
    // and is emptied.
    const stays = kept && places.every(name => kept[name] === values[name])
    return { ...values, number, price, original_price, photo_pic, cate_id: category.id, cate_name: category.name, address: stays ? kept.address : '', update_at: now() }
  }

  const row = (listing: Listing) => pick(listing, 'id', 'title', 'time', 'brand', 'specification', 'number', 'unit', 'price', 'pri_unit', 'photo_pic')
  const newest = (goods: Goods) => () => ok(onOffer(goods).slice(0, 4).map(row))
  // Place, year, category and brand go through the field match, keywords through a text search
  // over four fields. Sold-out goods are already gone at this point.
  const find = (goods: Goods): Action => ({ fields }) => {
    const found = onOffer(goods).filter(listing => matches(listing, fields, [...places, 'time', 'cate_id', 'brand'])
      && contains(fields.keywords, listing.title, listing.brand, listing.specification, listing.cate_name))
    // Order "1" puts the cheapest first. Sorting in place is harmless to the store because the
    // filter has made a new array.
    if (fields.order === '1')
      found.sort((a, b) => a.price - b.price)
    return ok(page(found, fields, row))
  }
  /** for whoever writes a purchase intention */
  const describe = (goods: Goods): Action => ({ fields }) => {
    const listing = listings[goods].get(fields.id)
    needStock(listing)
    return ok(row(listing))
  }

  function actionsOn(goods: Goods) {
    return {
      /** The seller's phone is for those who have sent a purchase intention. */
      get({ user, fields }) {
        const listing = listings[goods].get(fields.id)
        // The phone is taken out of the reply for every caller, and the owner's uuid goes out as
        // user_id. A sold-out listing still opens here, since no stock check is made.
        const { phone, uuid, ...shown } = listing
        // A visitor who isn't signed in skips the hook. Without an order number the spread below
        // adds nothing, so the reply has no order key at all.
        const order_no = user && shared.intentionOn(user, goods, listing)
        return ok({ ...shown, user_id: uuid, ...order_no && { order: { order_no } } })
      },
      getCategory: () => ok(categories[goods]),
      getUnit: () => ok(units[goods]),
    } satisfies Record<string, Action>
  }

  function ownActionsOn(goods: Goods) {
    const records = listings[goods]
    return {
      // Sellers page through all their own listings, including those with a count of 0 that buyers
      // no longer find.
      getItem: ({ user, fields }) => ok(page(records.of(user), fields, row)),
      get({ user, fields }) {
        const listing = records.own(user, fields.id)
        return ok({ ...listing, cate: { name: listing.cate_name } })
      },
      set(call) {
        // The form is checked before the store is touched, and the hook runs after saving, with
        // the id from the saved record because a new listing has none in its fields.
        shared.changed(goods, records.save<ReturnType<typeof form>>(call, form(goods, call), {}).id)
        return ok('', call.fields.id ? texts.saved : '发布成功')
      },
      remove(call) {
        // Deletion comes first, so a refused one throws before the hook can announce it. The id is
        // converted because the hook expects a number.
        const reply = records.delete(call)
        shared.changed(goods, Number(call.fields.id))
        return reply
      },
    } satisfies Record<string, Action<Person>>
  }

  api('Special', { Slider: () => ok(use(ads).zh.market), getSpecial: newest('stock'), getDevice: newest('device') })
  api('device', { ...actionsOn('device'), getItem: find('device'), getBrand: () => ok(brands) })
  api('special', { ...actionsOn('stock'), item: find('stock') })

  // Paths for machines are split over two controllers that differ in the case of one letter:
  // reading goes to one, changing to the other. Stock keeps everything under a single controller.
  const { getItem, get: getOwn, ...ownDevice } = ownActionsOn('device')
  api('auth.Device', { getItem, get: getOwn })
  api('auth.device', { ...ownDevice, getDevice: describe('device') })
  api('auth.special', { ...ownActionsOn('stock'), getSpecial: describe('stock') })

  for (const goods of ['device', 'stock'] as const) {
    for (const [index, [uuid, title, category, brand, specification, number, unit, price, original_price, year]] of listingSeeds[goods].entries()) {
      const owner = get(uuid)
      // Seeds name a unit by its index. The entry's key becomes the unit of the count, its val the
      // unit of both prices.
      const { key, val } = units[goods][unit]
      // Ages grow with the position: index 0 gives 3, index 1 gives 20, index 2 gives 37. Both
      // timestamps share this value, so a seed looks unedited.
      const create_at = ago(3 + index * 17)
      listings[goods].add({
        ...pick(owner, ...places, 'company', 'phone'),
        uuid,
        edition: 'zh',
        title,
        cate_id: category,
        cate_name: categories[goods][category - 1].name,
        brand,
        specification,
        number,
        unit: key,
        price,
        pri_unit: val,
        original_price,
        ori_pri_unit: val,
        time: `${year}年`,
        desc: descriptions[goods],
        photo_pic: goods === 'stock' && index % 7 === 6 ? [] : [picture(subjectOf(title), index), picture(goods === 'device' ? 'workshop' : 'store', index)],
        address: '工业园3号仓库',
        contact: owner.username,
        create_at,
        update_at: create_at,
      })
    }
  }

  return shared
}
