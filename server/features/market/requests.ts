/*
 * Runs the requests to buy, where the contact of a buyer is given to users who take the request.
 * Two controllers, for machines and for stock, get the same actions but separate stores for
 * requests, takers, deleted requests and favourites. Takers point to a request by its id, and most
 * actions on a single request start by finding it and the user's own taking. Taking is free for
 * members and costs points for others. A deleted request moves to its own store, so that its
 * takers can still open it.
 */
import type { Action, Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import type { BuyRequest, Taker } from './types'
import { Marks } from '../../marks'
import { ago, contains, lengthOf, matches, now, page, pick, places, Records } from '../../records'
import { isFilled, needComplete, no, ok, texts } from '../../replies'
import { sms } from '../../sms'
import { employees } from '../enterprise/employees'
import { enterprise } from '../enterprise/enterprise'
import { membershipOf } from '../membership/membership'
import { points } from '../membership/points'
import { masked } from '../order/quotes'
import { nobody, people, refusePlatformName, writesIn } from '../people/people'
import { categories, requestSeeds } from './seeds'

/**
 * City and county are accepted by the form but not demanded, so they are missing here.
 */
const required = ['title', 'brand', 'number', 'budget', 'desc', 's_province', 'company', 'contact', 'phone'] as const

/** Machines and stock that somebody looks for, and who has taken such a request. */
export function requests({ api, use }: Platform) {
  const { get, personal } = use(people)
  const { spend } = use(points)
  const { suppliersOf } = use(enterprise)
  const { sponsorOf } = use(employees)
  const { needProof } = use(sms)

  for (const [controller, goods] of [['deviceorder', 'device'], ['specialorder', 'stock']] as const) {
    const records = personal(new Records<BuyRequest>())
    const takers = personal(new Records<Taker>(), { ...nobody, face: '' })
    /** what its buyer has deleted; who has taken it keeps the contact */
    const deleted = personal(new Records<BuyRequest>())
    const favourites = new Marks(records)
    const takersOf = ({ id }: BuyRequest) => takers.all.filter(({ code }) => code === id)
    const takingOf = (user: Person | undefined, request: BuyRequest) => takersOf(request).find(({ uuid }) => uuid === user?.id)
    // Deleted requests are searched first, and they count just for users who took them. Anyone
    // else falls through to the live store, which answers 404 for a request that has gone.
    const find = (user: Person | undefined, id: string) => deleted.all.find(request => request.id === Number(id) && takingOf(user, request)) ?? records.get(id)
    const contact = (request: BuyRequest) => pick(request, 'contact', 'company', 'phone')

    /** What a form sent, checked. */
    function form({ user, fields }: Call<Person>) {
      const values = pick(fields, ...required, 's_city', 's_county')
      const category = categories[goods].find(({ id }) => id === Number(fields.cate_id))
      needComplete(isFilled(pick(fields, ...required)) && category && lengthOf(values.desc) <= 500 && /^1\d{10}$/.test(values.phone))
      refusePlatformName(user, pick(fields, 'company', 'contact'))
      // On an edit, the stored phone is passed along for comparison. Fetching it through the owner
      // lookup also stops a user from editing someone else's request.
      needProof(user, values.phone, fields.id ? records.own(user, fields.id).phone : undefined)
      return { ...values, cate_id: category.id, cate_name: category.name, update_at: now() }
    }

    function row(request: BuyRequest) {
      // Takers are masked before their names are joined. Company "A" and user "B" give "A的B", one
      // empty part leaves the other alone, and two empty parts give the placeholder name. Takers
      // are separated by "、".
      const taking = takersOf(request)
      return {
        ...pick(request, 'id', 'title', 'desc', 'brand', 'number', 'create_at', 'update_at'),
        takingNum: taking.length,
        taking: taking.map(masked).map(({ company, username }) => [company, username].filter(Boolean).join('的') || nobody.username).join('、'),
      }
    }

    // The user's profile supplies the defaults, and the given values come last so that they win:
    // names and phone from a form, or status and time from the seeds. The request's id is stored
    // as code, which ties the taker to it.
    function take(user: Person, request: BuyRequest, values: Partial<Taker> = {}) {
      takers.add({ ...pick(user, 'face', 'username', 'company', 'position', 'phone'), uuid: user.id, edition: 'zh', code: request.id, status: 0, ...values })
    }

    api(controller, {
      // A request can name several brands joined by commas, so the brand filter looks for a whole
      // entry in the split list. With "a,b" stored, "b" matches and "a,b" does not.
      getItem: ({ fields }) => ok(page(records.all.filter(request =>
        matches(request, fields, [...places, 'cate_id'])
        && (!fields.brand || request.brand.split(',').includes(fields.brand))
        && contains(fields.keywords, request.title, request.desc, request.brand, request.cate_name)), fields, row)),
      /** How the buyer is reached is for those who take the request. */
      get({ user, fields }) {
        const request = find(user, fields.id)
        // Phone and uuid are split off, so the phone isn't sent even to someone who has taken the
        // request; they get it from isBuy. The uuid goes out as user_id.
        const { phone, uuid, ...shown } = request
        return ok({
          ...shown,
          user_id: uuid,
          collect: favourites.has(user, request),
          is_taking: takingOf(user, request) ? 1 : 0,
          taking: takersOf(request).map(taker => ({ ...pick(taker, 'face', 'status', 'create_at'), ...masked(taker) })),
          similar: records.all.filter(({ id, cate_id }) => cate_id === request.cate_id && id !== request.id).slice(0, 3).map(row),
        })
      },
    })

    /** The request that a user wants to take; it ends here for the buyer. */
    function takeable(user: Person, id: string) {
      // The lookup throws for a request the user can't reach, so callers get back one that exists
      // and belongs to somebody else.
      const request = find(user, id)
      if (request.uuid === user.id)
        throw no(202, '不能接自己发布的求购')
      return request
    }

    // A membership can come through the user's sponsor as well, so both are passed on.
    const isMember = (user: Person) => !!membershipOf(user, sponsorOf(user))

    api(`auth.${controller}` as const, {
      addCollect: favourites.add,
      delCollect: favourites.remove,

      // Tells the page how to go on without charging anything: the contact if the user has already
      // taken the request, otherwise 205 for members and 206 for others, with profile data.
      isBuy({ user, fields }) {
        const request = takeable(user, fields.id)
        if (takingOf(user, request))
          return ok(contact(request))
        return no(isMember(user) ? 205 : 206, '', pick(user, 'username', 'company', 'phone', 'face', 'position', 'jifen'))
      },
      setTaking({ user, fields }) {
        // All checks run before points are spent, so a form that is refused costs nothing.
        const request = takeable(user, fields.id)
        const taken = takingOf(user, request)
        const names = pick(fields, 'username', 'company')
        needComplete(isFilled(names))
        refusePlatformName(user, names)
        needProof(user, fields.phone, taken?.phone)
        // Without a phone in the form, the one from the account is stored.
        const taker = { ...names, phone: fields.phone || user.phone }
        // The order of the branches decides who pays. An earlier taking is updated for free, a
        // member skips the spending, and for others the condition itself takes the points. If that
        // fails, the 400 returns before a taker is added.
        if (taken)
          Object.assign(taken, taker)
        else if (!isMember(user) && !spend(user, 'takeRequest', fields.type))
          return no(400, '您的积分不足，请先充值')
        else
          take(user, request, taker)
        return ok(contact(request), '接单成功')
      },

      getitem: ({ user, fields }) => ok(page(records.of(user), fields, request => pick(request, 'id', 'title', 'number', 'budget', 'brand'))),
      get: ({ user, fields }) => ok(records.own(user, fields.id)),
      // The owner sees the takers unmasked, phones included, unlike in the public actions. The
      // owner lookup above the reply is what keeps this to the buyer.
      getDetail({ user, fields }) {
        const request = records.own(user, fields.id)
        return ok({ ...request, taking: takersOf(request) })
      },
      set(call) {
        records.save<ReturnType<typeof form>>(call, form(call), {})
        return ok('', call.fields.id ? texts.saved : '发布成功')
      },
      remove({ user, fields }) {
        // The owner lookup must come first, since it stops others from deleting. The same object
        // is then pushed to the other store and keeps its id, by which its takers still find it.
        const request = records.own(user, fields.id)
        records.remove(request)
        deleted.all.push(request)
        return ok('', texts.deleted)
      },
    } satisfies Record<string, Action<Person>>)

    for (const [index, [uuid, title, category, brand, number, budget, desc]] of requestSeeds[goods].entries()) {
      const owner = get(uuid)
      // Index 0 gives an age of 2, index 1 gives 21, index 2 gives 40.
      const age = 2 + index * 19
      const request = records.add({
        ...pick(owner, ...places, 'company', 'phone'),
        uuid,
        edition: 'zh',
        title,
        cate_id: category,
        cate_name: categories[goods][category - 1].name,
        brand,
        number,
        budget,
        desc,
        contact: owner.username,
        create_at: ago(age),
        update_at: ago(age),
      })
      // Takers are drawn from matching suppliers whose account has no password and who write in
      // Chinese.
      const suppliers = suppliersOf(title, owner).filter(person => !person.password && writesIn(person, 'zh'))
      // The number of takers varies with the index: 0, 3, 2, 1, then 0 again, if there are enough
      // suppliers. Their times lie at 0.3, 0.5 and 0.7 of the request's age, so each comes after
      // the request. The first taker wins where index % 5 is 4, but index 4 has no takers, so
      // index 9 is the earliest with a winner.
      for (const [i, taker] of suppliers.slice(0, index * 3 % 4).entries())
        take(taker, request, { status: i === 0 && index % 5 === 4 ? 1 : 0, create_at: ago(age * (0.3 + i / 5)) })
    }
  }
}
