/*
 * Answers the requests behind a user's own pages in both editions: profile data, contact desks,
 * tab counts and the saving of profile changes. The counts come from outside: mine() returns an
 * empty counts object, and the owners of the records must fill it before a request asks for them.
 * The endpoints then fetch the names they need through countsOf.
 */
import type { Platform } from '../../platform'
import type { Person } from '../../sessions'
import { pick } from '../../records'
import { isFilled, needComplete, ok, texts } from '../../replies'
import { sms } from '../../sms'
import { ads } from '../ads/ads'
import { employees } from '../enterprise/employees'
import { enterprise } from '../enterprise/enterprise'
import { isOver } from '../membership/membership'
import { people } from '../people/people'
import { fang, he, su } from '../people/seeds'

type Count = (user: Person) => number

/** The mine tabs of both editions. */
export function mine({ api, use, options }: Platform) {
  const { get } = use(people)
  const { companyOf } = use(enterprise)
  const { employmentOf, refuseOtherCompany, update } = use(employees)
  const { send, check } = use(sms)
  const { mine: ad } = use(ads)

  /** Counts on the tabs: each is set by the feature that owns the records. */
  const counts = {} as Record<'haoyou' | 'mianshi' | 'isyouhui' | 'daimianshi' | 'daishihe' | 'newsjianli' | 'orderTotal' | 'jobsTotal' | 'productTotal' | 'mianshiTotal', Count>
  // The names become the keys of the result, so countsOf(user, 'haoyou') gives one key, haoyou. A
  // name whose counter has not been set throws here, at request time and not at startup.
  const countsOf = (user: Person, ...names: (keyof typeof counts)[]) => Object.fromEntries(names.map(name => [name, counts[name](user)]))

  api('center', { ad: () => ok(ad) })

  api('auth.center', {
    get({ user }) {
      const company = companyOf(user)
      return ok({
        user: {
          ...pick(user, 'id', 'username', 'company', 'position', 'phone', 'face', 's_province', 's_city', 's_county', 'jifen', 'jobtotal', 'vip_type', 'dq_create_at'),
          isGuoqu: isOver(user.dq_create_at),
        },
        company: company ? { ...pick(company, 'id', 'name', 'vip_code', 'vip_end_datetime'), isGuoqu: isOver(company.vip_end_datetime) } : {},
        hasCompany: employmentOf(user) ? 1 : 0,
        ...countsOf(user, 'haoyou', 'mianshi'),
        isShow: user.isShow,
        isbindwx: user.openid1 ? 1 : 0,
      })
    },

    getNewsMsg: ({ user }) => ok(countsOf(user, 'isyouhui', 'daimianshi', 'daishihe', 'newsjianli')),

    kefuData() {
      const desk = (id: number) => ({ uuid: id, ...pick(get(id), 'username', 'company', 'position') })
      return ok({ shangwu: desk(su), shouhou: desk(he), jishu: desk(fang), phone: { phone: options.hotline } })
    },

    sendSmsToCenter: send('profile'),

    setCenter({ user, fields }) {
      // Only these four fields can reach update, whatever else the request carries.
      const details = pick(fields, 'username', 'company', 'position', 'phone')
      needComplete(isFilled(details))
      refuseOtherCompany(user, details)
      // Uses the same 'profile' key as sendSmsToCenter, and the phone number about to be saved.
      check('profile', fields.phone, fields.vcode)
      // Comes last, so a check that throws above leaves the person unchanged. Each save also sets
      // isShow to 0.
      update(user, { ...details, isShow: 0 })
      return ok('', texts.saved)
    },
  })

  api('auth.Encenter', {
    get: ({ user }) => ok({
      user: pick(user, 'id', 'username', 'face', 'company', 'position'),
      ...countsOf(user, 'orderTotal', 'jobsTotal', 'productTotal', 'mianshiTotal'),
    }),
  })

  return { counts }
}
