/*
 * Keeps the showcase pages of enterprises: a public list and page, the owner's form, and the
 * starting data. A form runs through form, which checks it and returns only known fields, before
 * the record is saved. Products aren't stored in a showcase but looked up at each reading, through
 * the enterprise that cidOf works out. When somebody leaves an enterprise, the showcase goes to
 * its administrator or is removed, which keeps the limit of one for each person.
 */
import type { Call, Platform } from '../../platform'
import type { Stored } from '../../records'
import type { Person } from '../../sessions'
import { files } from '../../files'
import { picture, subjectOf } from '../../pictures'
import { ago, contains, lengthOf, listOf, matches, page, pick, Records } from '../../records'
import { isFilled, needComplete, no, ok, texts } from '../../replies'
import { employees } from '../enterprise/employees'
import { enterprise } from '../enterprise/enterprise'
import { companyTypes } from '../enterprise/seeds'
import { comparable, people } from '../people/people'
import { lin } from '../people/seeds'
import { supply } from '../supply/supply'

/**
 * These names drive both the type and the form: a name added here becomes a required text, unless
 * form takes it out as it does s_county.
 */
const written = ['company_name', 'company_main_product', 's_province', 's_city', 's_county', 'company_addr', 'company_introduction', 'company_telephone', 'company_phone', 'company_contact', 'company_email'] as const
/**
 * Fields with a single picture each. The photo gallery is a list and is handled on its own.
 */
const pictures = ['company_logo', 'company_top_ad', 'company_introduction_pic', 'company_wechat_qrcode'] as const

type Texts = Record<typeof written[number] | typeof pictures[number], string>

/** An enterprise's showcase. Everybody has one at most. */
interface Showcase extends Stored, Texts {
  /** the enterprise for which it was opened */
  cid: number
  /**
   * The place in categories, counted from 1.
   */
  cate_id: number
  company_photo_pic: string[]
  /** how many people have looked at it */
  view: number
}

/**
 * Used for the starting data alone. It is asked for the city first and then for the province, and
 * one of the two must be listed.
 */
const areaCodes: Record<string, string> = { 东莞市: '0769', 深圳市: '0755', 苏州市: '0512', 惠州市: '0752', 厦门市: '0592', 佛山市: '0757', 中山市: '0760', 武汉市: '027', 合肥市: '0551', 宁波市: '0574', 成都市: '028', 重庆市: '023', 上海市: '021' }
/**
 * The ids come from the order of the names, so moving a name or putting one in between changes
 * what stored showcases mean.
 */
const categories = companyTypes.zh.map((name, index) => ({ id: index + 1, name }))

/** Where enterprises show themselves. */
export function showcase({ api, use }: Platform) {
  const { get, personal } = use(people)
  const { administratorOf, onLeave } = use(employees)
  const { companies, refuseTakenName } = use(enterprise)
  const { offered, row: productRow } = use(supply)
  const { upload, needOwn } = use(files)
  const showcases = personal(new Records<Showcase>())

  /** Whose showcase it is: the enterprise's for which it was opened, or in whose name; else its owner's own. */
  const cidOf = ({ uuid, cid, company_name }: Showcase) => comparable(company_name) === comparable(get(uuid).company) ? get(uuid).cid : cid

  /** An enterprise keeps one showcase, in which its administrator speaks. */
  onLeave((leaver) => {
    // Runs while the leaver's record still names the enterprise, since leaver.cid and cidOf both
    // depend on it.
    const successor = administratorOf(leaver)
    // Only showcases of the enterprise being left are touched. The filter makes a new array, so
    // removing records inside the loop doesn't disturb it.
    for (const showcase of showcases.of(leaver).filter(showcase => cidOf(showcase) === leaver.cid)) {
      // A successor who already has a showcase doesn't get a second one; this one is then removed.
      // On a handover the contact and phone become the successor's, and the leaver's WeChat code
      // is cleared because it would lead to the wrong person.
      if (successor && !showcases.of(successor).length)
        Object.assign(showcase, { uuid: successor.id, company_contact: successor.username, company_phone: successor.phone, company_wechat_qrcode: '' })
      else
        showcases.remove(showcase)
    }
  })

  /** What the enterprise offers, whoever looks after it. */
  function productsOf(showcase: Showcase) {
    const cid = cidOf(showcase)
    // With an enterprise, all its products count, whichever colleague entered them. Without one,
    // cid is 0 or unset and would match unrelated products, so the owner's id is compared instead.
    return offered().filter(product => product.edition === 'zh' && (cid ? product.cid === cid : product.uuid === showcase.uuid)).map(productRow)
  }

  // The category is sure to be found, as form and the starting data only store ids taken from
  // categories.
  const whole = (showcase: Showcase) => ({ ...showcase, cate_name: categories.find(({ id }) => id === showcase.cate_id)!.name, product: productsOf(showcase) })

  api('vnguan', {
    getCategory: () => ok(categories),
    getItem({ fields }) {
      const found = showcases.all.filter(showcase => matches(showcase, fields, ['cate_id']) && contains(fields.keywords, showcase.company_name, showcase.company_main_product, showcase.s_city))
      return ok(page(found, fields, showcase => ({
        ...pick(showcase, 'id', 'company_logo', 'company_name', 'company_main_product', 's_province', 's_city', 's_county', 'view'),
        photoPic: productsOf(showcase).map(product => pick(product, 'product_cover_photo_pic')),
      })))
    },
    get({ fields }) {
      const showcase = showcases.get(fields.id)
      // Raised before the reply is built, so the visitor's own look is included. The owner's get
      // under auth.vnguan doesn't count.
      showcase.view++
      return ok(whole(showcase))
    },
  })

  /** What a form sent, checked. */
  function form({ user, fields }: Call<Person>) {
    // With an id, the showcase must be the user's own; somebody else's ends the request here.
    // Without one, nothing is kept and the form describes a new showcase.
    const kept = fields.id ? showcases.own(user, fields.id) : undefined
    const photos = listOf(fields.company_photo_pic)
    const category = categories.find(({ id }) => id === Number(fields.cate_id))
    // The county may stay blank, so it is set apart from the texts that must be filled.
    const { s_county, ...required } = pick(fields, ...written)
    // From 3 to 10 photos and up to 500 characters of introduction are accepted, in a category
    // that exists.
    needComplete(isFilled(required) && category && lengthOf(fields.company_introduction) <= 500 && photos.length >= 3 && photos.length <= 10)
    refuseTakenName(user, pick(fields, 'company_name', 'company_contact'))
    // The pictures already in the showcase are passed along too. After a handover they were
    // uploaded by the former owner, and the successor must still be able to save the form.
    needOwn(user, [...photos, ...pictures.map(name => fields[name])], kept && [...kept.company_photo_pic, ...pictures.map(name => kept[name])])
    // Only the listed fields are returned, so a form can't set the view count or the owner by
    // sending them.
    return { ...pick(fields, ...written, ...pictures) as Texts, cate_id: category.id, company_photo_pic: photos }
  }

  api('auth.vnguan', {
    getCategory: () => ok(categories),
    get: ({ user, fields }) => ok(whole(showcases.own(user, fields.id))),
    // Tells the app whether the user has a showcase yet: 201 stands for none, otherwise the whole
    // of it is sent.
    isuser({ user }) {
      const [showcase] = showcases.of(user)
      return showcase ? ok(whole(showcase)) : no(201, '您还未完善Varn馆信息')
    },
    del: showcases.delete,
    upload,
  })

  api('auth.Vnguan', {
    set(call) {
      // A second one takes the place of the first.
      call.fields.id ||= String(showcases.of(call.user)[0]?.id ?? '')
      // form reads the id, so it has to be filled in before this call; otherwise a second form
      // would be checked as if it were new.
      showcases.save(call, form(call), { cid: call.user.cid, view: 0 })
      return ok('', texts.saved)
    },
  })

  // Lin has none yet.
  for (const [index, company] of companies.all.filter(({ edition, uuid }) => edition === 'zh' && uuid !== lin).entries()) {
    // The index counts only the enterprises kept by the filter and varies the values below. For
    // index 0 in 深圳市 the phone is 0755-8, 530, 2 and 160 % 900 + 100 = 260, so 0755-85302260; the
    // remainder keeps the last part at three digits. Views are 0 for every sixth, and 30 + 47 = 77
    // for index 1.
    const { username, phone } = get(company.uuid)
    showcases.add({
      uuid: company.uuid,
      cid: company.id,
      edition: 'zh',
      company_logo: company.logo,
      company_top_ad: picture('workshop', index),
      company_name: company.name,
      cate_id: categories.find(({ name }) => company.type.includes(name))!.id,
      company_main_product: company.main.join('、'),
      s_province: company.region_province,
      s_city: company.region_city,
      s_county: company.region_area,
      company_addr: company.region_addr,
      company_introduction: `${company.content}\n公司现有员工${company.scale}，主营${company.main.join('、')}。\n欢迎来厂参观，也可以来图来样咨询。`,
      company_introduction_pic: picture(subjectOf(company.main.join()), index),
      company_photo_pic: company.cover,
      company_telephone: `${areaCodes[company.region_city] ?? areaCodes[company.region_province]}-8${530 + index}2${(index * 37 + 160) % 900 + 100}`,
      company_phone: phone,
      company_contact: username,
      company_email: `sales@example${index + 1}.com`,
      company_wechat_qrcode: picture('wechat', index),
      view: index % 6 === 5 ? 0 : 30 + index * 47 % 400,
      create_at: ago(index * 60),
    })
  }
}
