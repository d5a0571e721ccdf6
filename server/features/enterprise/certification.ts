/*
 * Brings a user into an enterprise, either one they register or one that is there and whose
 * administrator they ask. SearchCompany shows which way to go; set then creates or edits an
 * enterprise, while applyForCompany and editApplyForCompany make or change an application. The
 * forms are checked before anything is written. The user's one employment record ties these
 * together: its status tells applied, working and refused apart, and free uses it to keep a user
 * out of a second enterprise.
 */
import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import type { Employee } from './employees'
import type { Company } from './enterprise'
import { files } from '../../files'
import { listOf, pick } from '../../records'
import { isFilled, needComplete, needFound, no, ok, texts } from '../../replies'
import { points } from '../membership/points'
import { comparable, refusePlatformName } from '../people/people'
import { productCategories } from '../supply/categories'
import { applied, employees, refused, working } from './employees'
import { enterprise } from './enterprise'

/**
 * Used both for the check and for what is stored, so a field added to either list becomes required
 * as well as saved.
 */
const described = ['alias', 'rongzi', 'scale', 'nature', 'region_province', 'content'] as const
const contact = ['username', 'department', 'position', 'phone'] as const

/** How users bring in their enterprise, or themselves into one that is there. */
export function certification({ api, use, push }: Platform) {
  const { earn } = use(points)
  const { companies, refuseTakenName, row } = use(enterprise)
  const { add, updateProfile, employmentOf, staff } = use(employees)
  const { needOwn, upload } = use(files)

  /** What a user says of themselves in the enterprise. */
  function contactOf({ user, fields }: Call<Person>) {
    const values = pick(fields, ...contact)
    needComplete(isFilled(values))
    refusePlatformName(user, values)
    return values
  }

  /** A refused application binds nobody. */
  function free(user: Person) {
    // Waiting for an answer binds as much as working there does; only no record, or a refused one,
    // lets the user go on.
    const own = employmentOf(user)
    if (own && own.status !== refused)
      throw no(403, ['您已加入或申请加入其他企业，请先离开该企业', 'You have joined or applied to join another company. Please leave it first'])
  }

  /** Tells the administrator who would like to join. */
  function announce({ cid, username, edition }: Employee) {
    // Goes to the user who registered the enterprise, with the edition of the application.
    push(companies.get(cid).uuid, {
      title: ['有新员工申请加入', 'New request to join'],
      content: [`${username}申请加入您的公司`, `${username} would like to join your company`],
      payload: { msgType: 'applyCompany' },
    }, edition)
  }

  /** What a form says of an enterprise, checked. */
  function enterpriseOf({ user, fields }: Call<Person>, stored?: Company) {
    const [type, main, cover] = [listOf(fields.type), listOf(fields.main), listOf(fields.cover)]
    const pictures = pick(fields, 'logo', 'license')
    // Handed to needOwn beside the pictures that were sent, so an edit can send back what the
    // enterprise already has.
    const kept = stored ? [stored.logo, stored.license, ...stored.cover] : []
    // Asks for at least one type, one main entry, 30 characters of content and three covers. The
    // name isn't tested here: set does that for a new enterprise, and an edit leaves the name as
    // it was.
    needComplete(isFilled(pick(fields, ...described)) && type.length && main.length && fields.content.length >= 30 && cover.length >= 3)
    refuseTakenName(user, pick(fields, 'name', 'alias'))
    needOwn(user, [...Object.values(pictures), ...cover], kept)
    // Surplus entries are cut off, not refused: of three types the first two are kept. The city,
    // area and address of the region are taken without having been required.
    return { ...pick(fields, ...described, 'region_city', 'region_area', 'region_addr'), ...pictures, type: type.slice(0, 2), main: main.slice(0, 10), cover }
  }

  api(['company', 'Encompany'], {
    getCategory: ({ edition }) => ok(productCategories[edition]),
  })

  api(['auth.company', 'auth.Encompany'], {
    /** The first question of the way in, so that nobody goes it in vain. */
    SearchCompany({ user, fields }) {
      free(user)
      // An enterprise without a uuid has nobody to decide on an application, so it isn't offered;
      // applyForCompany refuses it too. Either the name or the alias may match, both in the form
      // that comparable gives.
      const found = companies.all.filter(({ uuid, name, alias }) => uuid && [name, alias].some(own => comparable(own) === comparable(fields.name)))
      return found.length
        ? ok(found.map(row))
        : no(202, ['未找到您的企业信息', 'Your company was not found'])
    },

    get({ user, fields }) {
      const company = companies.own(user, fields.id)
      const { type, main, cover } = company
      // Lists go out as text joined by commas, and the user's own contact details from the
      // employment are laid over the enterprise's fields.
      return ok({ ...company, ...pick(employmentOf(user)!, ...contact), type: type.join(), main: main.join(), cover: cover.join() })
    },

    /** A new enterprise passes the review at once. */
    set(call) {
      const { user, fields, edition } = call
      const person = contactOf(call)
      // An id means an edit, which skips free: the owner is already employed there and would be
      // turned away.
      if (fields.id) {
        const company = companies.own(user, fields.id)
        needFound(company.edition === edition)
        // enterpriseOf is worked out before Object.assign writes, so a form that fails its checks
        // leaves the enterprise unchanged.
        Object.assign(company, enterpriseOf(call, company), { status: 1, status_opinion: '' })
        updateProfile(Object.assign(employmentOf(user)!, person))
        return ok('', texts.saved)
      }
      free(user)
      // A name that comparable reduces to nothing is refused before the enterprise is added.
      needComplete(comparable(fields.name))
      // The user becomes owner and only head, and the employment added below is working from the
      // start, without an application.
      const company = companies.add({ ...enterpriseOf(call), name: fields.name.trim(), uuid: user.id, edition, heads: [user.id], status: 1, status_opinion: '', vip_code: 0, vip_end_datetime: '' })
      call.added = company.id
      add({ ...person, uuid: user.id, edition, cid: company.id, status: working })
      return ok({ jifen: earn(user, 'certify', edition) }, ['提交成功', 'Submitted'])
    },

    applyForCompany(call) {
      const { user, fields, edition } = call
      const company = companies.get(fields.cid)
      needFound(company.uuid)
      const person = contactOf(call)
      const application = employmentOf(user)
      // Applying again while waiting only updates the contact details, with no second record and
      // no second notice. This must stand before free, which would turn a waiting applicant away.
      if (application?.status === applied && application.cid === company.id) {
        Object.assign(application, person)
        return ok('', texts.saved)
      }
      free(user)
      const added = add({ ...person, uuid: user.id, edition, cid: company.id, status: applied })
      announce(added)
      call.added = added.id
      return ok('', ['申请已提交，请等待管理员审核', 'Application sent. Please wait for the administrator to review it'])
    },

    getApplyForCompany: ({ user, fields }) => ok(pick(staff.own(user, fields.id), 'id', 'cid', ...contact)),

    editApplyForCompany(call) {
      const employee = staff.own(call.user, call.fields.companyuserid)
      // A refused application is made anew.
      const again = employee.status === refused && { status: applied, verifier: 0, verified_opinion: '', verified_at: '' }
      // Object.assign passes over false, so a record that wasn't refused keeps its status. A
      // refused one goes back to applied with the old verdict cleared, and the administrator is
      // told again. again is settled beforehand because this line overwrites the status it depends
      // on.
      updateProfile(Object.assign(employee, contactOf(call), again))
      if (again)
        announce(employee)
      return ok('', texts.saved)
    },
  })

  api('auth.company', { uploadLogo: upload, uploadLicense: upload, uploadCover: upload })
}
