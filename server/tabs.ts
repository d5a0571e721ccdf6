/*
 * Registers the API answers behind the tab screens: advertisements, product categories, QR codes
 * and the signed-in user's own page. The records come from the people, sms and ads features, taken
 * once through use when the platform is set up. The figures on the user's page go through the
 * shared counts object, which is handed back at the end so that other features can put their
 * functions in. isOver turns expiry dates into flags.
 */
import type { Person } from './people'
import type { Platform } from './platform'
import QRCode from 'qrcode'
import { ads } from './ads'
import { people } from './people'
import { productCategories } from './productCategories'
import { pick } from './records'
import { no, ok } from './replies'
import { sms } from './sms'

/** What the main tabs ask for beside the records of other features. */
export function tabs({ api, use, options }: Platform) {
  const { byPhone, companyOf, get } = use(people)
  const { send, check } = use(sms)
  const { splash, zh: { home, popup }, mine, category } = use(ads)

  /** Counts on the mine tab: the feature that owns the records sets its own. */
  const counts: Record<'haoyou' | 'mianshi' | 'isyouhui' | 'daimianshi' | 'daishihe' | 'newsjianli', (user: Person) => number> = {
    haoyou: () => 0,
    mianshi: () => 0,
    isyouhui: () => 0,
    daimianshi: () => 0,
    daishihe: () => 0,
    newsjianli: () => 0,
  }

  api('common', {
    getStartads: () => ok(splash),
    getSlider: () => ok(home),
    getHomeads: () => ok(popup),
    shuji: () => options.bookOffer ? ok(options.bookOffer) : no(201, '暂无活动'),
  })

  api('center', { ad: () => ok(mine) })

  api(['product', 'Enproduct'], {
    // Advertisements go to categories by position: the third category gets category[2], and one
    // past the end gets an empty list. Reordering either list changes the pairs.
    getCategory: ({ edition }) => ok(productCategories(edition).map((top, index) => ({ ...top, ad: category[index] ?? [] }))),
  })

  api(['qrcode', 'Enqrcode'], {
    // One leading slash is dropped, so '/pages/a' and 'pages/a' both lead to '#/pages/a'.
    qrcodes: async ({ fields: { page }, origin }) =>
      ok(await QRCode.toDataURL(`${origin}/#/${page.replace(/^\//, '')}`, { margin: 1, width: 320 })),
  })

  api(['auth.company', 'auth.Encompany'], {
    hasCompanyRz({ user }) {
      const company = companyOf(user)
      return company?.status === 1
        ? ok({ ...pick(company, 'name', 'region_province', 'region_city', 'region_area'), ...pick(user, 'username', 'phone') })
        : no(202, '请先认证企业')
    },
  })

  api('auth.center', {
    get({ user }) {
      const company = companyOf(user)
      return ok({
        user: {
          ...pick(user, 'id', 'username', 'company', 'position', 'phone', 'face', 'jifen', 'jobtotal', 'vip_type', 'dq_create_at'),
          isGuoqu: isOver(user.dq_create_at),
        },
        company: company ? { ...pick(company, 'id', 'name', 'vip_code', 'vip_end_datetime'), isGuoqu: isOver(company.vip_end_datetime) } : {},
        hasCompany: company ? 1 : 0,
        haoyou: counts.haoyou(user),
        mianshi: counts.mianshi(user),
        isShow: user.isShow,
        isbindwx: user.openid1 ? 1 : 0,
      })
    },

    getNewsMsg: ({ user }) => ok({
      isyouhui: counts.isyouhui(user),
      daimianshi: counts.daimianshi(user),
      daishihe: counts.daishihe(user),
      newsjianli: counts.newsjianli(user),
    }),

    kefuData() {
      const desk = (id: number) => ({ uuid: id, ...pick(get(id), 'username', 'company', 'position') })
      return ok({ shangwu: desk(4), shouhou: desk(5), jishu: desk(6), phone: { phone: options.hotline } })
    },

    sendSmsToCenter: send,

    setCenter({ user, fields }) {
      const details = pick(fields, 'username', 'company', 'position', 'phone')
      if (Object.values(details).some(value => !value.trim()))
        return no(400, '请填写完整信息')
      // The number may be free or already the user's own. The comparison is by identity, so
      // byPhone has to give the same object as the request's user.
      if (![undefined, user].includes(byPhone(fields.phone)))
        return no(400, '该手机号已被其他账号使用')
      // Runs before the record is changed, so a throw here leaves the user as before.
      check(fields.phone, fields.vcode)
      Object.assign(user, details, { isShow: 0 })
      return ok('', '保存成功')
    },
  })

  // Handlers look a function up here on each request, so one replaced after registration still
  // counts.
  return { counts }
}

/**
 * Gives 1 for an empty date, an unreadable one and the present moment; only a later date gives 0.
 */
function isOver(date: string): 0 | 1 {
  return date && new Date(date) > new Date() ? 0 : 1
}
