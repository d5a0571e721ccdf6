// @vitest-environment node
import type { Platform } from '../../platform'
import { beforeEach, describe, expect, it } from 'vitest'
import { sign } from '../../signature'
import { image, newPlatform, signIn } from '../../testing'

/**
 * Derived from what signIn resolves to, so the tests call the API with the helper's own signature
 * and follow it when it changes.
 */
type User = Awaited<ReturnType<typeof signIn>>['api']
const contact = { username: '周子航', department: '工程部', position: '工艺工程师', phone: '13800000003' }

let platform: Platform
let admin: User
let newcomer: User
// Memberships, entrusted records and points carry over between requests, so each test starts from
// a platform of its own. The administrator is person 1, whose enterprise has cid 1; the newcomer
// is person 3. Tests that need the second enterprise sign in persons 2 and 9 themselves.
beforeEach(async () => {
  platform = newPlatform()
  admin = (await signIn(platform, 1)).api
  newcomer = (await signIn(platform, 3)).api
})

async function picture(user: User) {
  return (await user('auth.company/uploadCover', { image })).data.url as string
}

/**
 * Builds a form that passes every check. The picture is uploaded as the same user who will send
 * the form, because pictures of others are refused. The introduction has exactly 30 characters,
 * while 29 are refused below. The overrides are spread last, so a test can spoil or replace a
 * single field.
 */
async function company(user: User, more = {}) {
  const url = await picture(user)
  return {
    ...contact,
    id: '',
    name: '东莞市航切模切有限公司',
    alias: '航切',
    logo: url,
    license: url,
    cover: [url, url, url].join(),
    type: '模切厂',
    main: '双面胶',
    scale: '0-20人',
    rongzi: '未融资',
    nature: '民营',
    region_province: '广东省',
    content: '专'.repeat(30),
    ...more,
  }
}

describe('a certification', () => {
  it('makes its author the administrator of a certified enterprise', async () => {
    expect(await newcomer('auth.company/hasCompanyRz')).toMatchObject({ code: 202 })
    expect(await newcomer('auth.company/set', await company(newcomer))).toMatchObject({ code: 200 })
    expect(await newcomer('auth.company/hasCompanyRz')).toMatchObject({ code: 200, data: { name: '东莞市航切模切有限公司' } })
    expect((await newcomer('auth.company/myCompany')).data).toMatchObject({ isAdmin: 1, department: '工程部', company: { status: 1 } })
    // Without an id the form asks for another enterprise, which somebody who already belongs to
    // one is refused, even under an unused name.
    expect(await newcomer('auth.company/set', await company(newcomer, { name: '另一家有限公司' }))).toMatchObject({ code: 403 })
    const { id } = (await newcomer('auth.company/myCompany')).data.company
    // The id is the user's own, yet the other path answers 404: an enterprise certified through
    // auth.company cannot be edited through auth.Encompany.
    expect(await newcomer('auth.Encompany/set', await company(newcomer, { id, type: 'Die Cutting Plant' }))).toMatchObject({ code: 404 })
  })

  // Each row changes one field of an otherwise valid form, so the code can only come from that
  // field. The last row expects 200: a name that differs in its accents counts as a different
  // name.
  it.each([
    ['an enterprise that exists', { name: '东莞市衡栎精密模切有限公司' }, 400],
    ['another\'s enterprise', { id: 1 }, 403],
    ['another\'s pictures', { logo: '/upload/company/1.png' }, 400],
    ['a short introduction', { content: '专'.repeat(29) }, 400],
    ['a name that only its marks tell from another', { name: 'Dái Phat Tooling Co., Ltd.' }, 200],
  ])('is checked for %s', async (_, more, code) => {
    expect(await newcomer('auth.company/set', await company(newcomer, more))).toMatchObject({ code })
  })
})

// A pending application blocks both the search for an enterprise and a certification with 403. The
// refusal lifts the block, and the same form then succeeds.
it('binds a newcomer until it has refused them', async () => {
  const form = await company(newcomer)
  await newcomer('auth.company/applyForCompany', { ...contact, cid: 1 })
  for (const request of ['SearchCompany', 'set'])
    expect(await newcomer(`auth.company/${request}`, form)).toMatchObject({ code: 403 })

  // This is the id of the employment record, which reuser looks up; it is neither the person's 3
  // nor the enterprise's 1.
  const { id } = (await newcomer('auth.company/myCompany')).data
  await admin('auth.company/reuser', { id, status: 2, verified_opinion: '不同意' })
  // The answer is 202 and no longer 403: searching is allowed again, and nothing has this name
  // yet.
  expect(await newcomer('auth.company/SearchCompany', form)).toMatchObject({ code: 202 })
  expect(await newcomer('auth.company/set', form)).toMatchObject({ code: 200 })
  expect((await newcomer('auth.company/myCompany')).data).toMatchObject({ isAdmin: 1, company: { name: form.name } })
  // Certifying an enterprise of their own also takes the refused applicant off the list of the one
  // that refused them.
  expect((await admin('auth.company/myCompany')).data.users).not.toContainEqual(expect.objectContaining({ uuid: 3 }))
})

// Follows one employee through the states in order: applied, approved without the membership,
// given the membership, removed. Each step relies on the one before, so the requests cannot be
// reordered.
it('takes in who has applied, and lets them go again', async () => {
  // The name is sent with a space in the middle and must still find the enterprise.
  const found = await newcomer('auth.company/SearchCompany', { name: '东莞市衡栎精密模切 有限公司' })
  await newcomer('auth.company/applyForCompany', { ...contact, cid: found.data[0].id })
  expect((await newcomer('auth.company/myCompany')).data).toMatchObject({ status: 0, isAdmin: 0, users: [] })
  // An application alone doesn't count as certified; that takes the approval further down.
  expect(await newcomer('auth.company/hasCompanyRz')).toMatchObject({ code: 202 })

  const { id } = (await admin('auth.company/myCompany')).data.users.find(({ uuid }: { uuid: number }) => uuid === 3)
  const decision = { id, status: 1, hasvippower: 0, verified_opinion: '同意' }
  // The same decision fails for two reasons. The applicant administers nothing and gets 403;
  // person 2 administers another enterprise, where this record isn't found, and gets 400.
  expect(await newcomer('auth.company/reuser', decision)).toMatchObject({ code: 403 })
  expect(await (await signIn(platform, 2)).api('auth.company/reuser', decision)).toMatchObject({ code: 400 })
  expect(await admin('auth.company/reuser', decision)).toMatchObject({ code: 200 })
  expect(await newcomer('auth.company/hasCompanyRz')).toMatchObject({ code: 200 })

  // The enterprise's membership is for whom it is shared with.
  expect(await newcomer('auth.center/getUserPhone', { user_id: 2 })).toMatchObject({ code: 203 })
  expect(await newcomer('auth.company/total')).toMatchObject({ code: 403 })
  await admin('auth.company/setVippower', { id, hasvippower: 1 })
  expect(await newcomer('auth.center/getUserPhone', { user_id: 2 })).toMatchObject({ code: 200 })
  // The phone number fetched just before left this entry in the enterprise's log, with the
  // newcomer as the one who looked it up.
  expect((await newcomer('auth.company/getRenmai', { cid: 1 })).data.data[0].res[0]).toMatchObject({ user: { username: '周子航' }, renmai: { id: 2 } })
  expect(await newcomer('auth.company/getRenmai', { cid: 2 })).toMatchObject({ code: 403 })

  expect(await admin('auth.company/deluser', { id })).toMatchObject({ code: 200 })
  expect(await newcomer('auth.company/myCompany')).toMatchObject({ code: 202 })

  // What was done for an enterprise stays there.
  expect((await admin('auth.company/getRenmai', { cid: 1 })).data.data[0].res[0]).toMatchObject({ user: { position: '已离职', username: '周子航' }, renmai: { id: 2 } })
  // The total is refused to somebody without an enterprise, so the newcomer certifies one first.
  // It starts at 0 because the earlier lookup stays recorded under cid 1.
  await newcomer('auth.company/set', await company(newcomer))
  expect((await newcomer('auth.company/total')).data.total.buyRenmai).toBe(0)
})

// The application carries one name and phone, and the account changes both: the name while the
// application is pending, the phone after the approval. The staff list, the job form and the
// account must all show the later values.
it('knows its staff as their accounts do, whatever an application said before', async () => {
  const phone = '13900000033'
  await newcomer('auth.company/applyForCompany', { ...contact, cid: 1 })
  await newcomer('auth.center/setUsername', { username: '周航' })
  // Asks for the list anew at each call, so it shows the record as it is after the latest change.
  const own = async () => (await admin('auth.company/myCompany')).data.users.find(({ uuid }: { uuid: number }) => uuid === 3)
  await admin('auth.company/reuser', { id: (await own()).id, status: 1 })
  // The code is requested for the new number before setPhone sends it, and the signature is made
  // from that same number.
  await newcomer('auth.center/sendSms', { phone, signature: sign(phone) })
  await newcomer('auth.center/setPhone', { phone, vcode: '246810' })
  expect(await own()).toMatchObject({ username: '周航', phone })
  expect((await newcomer('auth.jobs/getBaseAtEdit')).data).toMatchObject({ phone })
  expect((await newcomer('auth.center/get')).data.user).toMatchObject({ username: '周航', phone })
  // Name and phone match the account here; the company differs from the certified one, and the
  // message says that the certification prevails.
  expect(await newcomer('auth.center/setCenter', { username: '周航', position: '工程师', phone, company: '别的公司' })).toMatchObject({ code: 400, msg: expect.stringContaining('以认证信息为准') })
})

it('keeps what a removed employee looked after, in its administrator\'s hands', async () => {
  const [{ api: administrator }, { api: employee }] = [await signIn(platform, 2), await signIn(platform, 9)]
  await administrator('auth.company/moveProduct', { uuid: 9 })
  await administrator('auth.company/moveJoinus', { uuid: 9 })
  // Counted on the public page by an outsider, so the numbers cover only what is visibly on offer.
  const counts = async () => {
    const { data } = await newcomer('Company/getDetail', { id: 2 })
    return [data.productcount, data.joinuscount]
  }
  const before = await counts()
  // Both counts must be above zero, or the comparison after the removal would hold without proving
  // anything.
  expect(before.every(Boolean)).toBe(true)

  const { id } = (await administrator('auth.company/myCompany')).data.users.find(({ uuid }: { uuid: number }) => uuid === 9)
  await administrator('auth.company/deluser', { id })
  expect(await counts()).toEqual(before)
  // With one employee gone, everything the page counts is entrusted to the administrator, and
  // nothing is left with the removed person.
  expect((await administrator('auth.company/hasMove')).data).toMatchObject({ Product: before[0], Joinus: before[1] })
  expect((await employee('auth.product/getItem')).data.data).toEqual([])
})

it('closes the products of who leaves without handing them over, until they are offered from elsewhere', async () => {
  const { api: leaving } = await signIn(platform, 2)
  const [{ id }] = (await leaving('auth.product/getItem')).data.data
  // Names a successor but moves no products first, which is what closes them.
  await leaving('auth.company/quit', { adminid: 9 })
  // The owner still sees the product in their own list, while the public page answers 404.
  // Refreshing it is refused with 202 until they belong to an enterprise again; then it reopens
  // under the new one's name.
  expect((await leaving('auth.product/getItem')).data.data[0].id).toBe(id)
  expect(await newcomer('Product/getDetail', { id })).toMatchObject({ code: 404 })
  expect(await leaving('auth.product/upt', { id })).toMatchObject({ code: 202 })

  await leaving('auth.company/set', await company(leaving))
  expect(await leaving('auth.product/upt', { id })).toMatchObject({ code: 200 })
  expect((await newcomer('Product/getDetail', { id })).data.company).toMatchObject({ name: '东莞市航切模切有限公司' })
})

it('passes to a colleague when its administrator leaves, with what was migrated', async () => {
  const { api: leaving } = await signIn(platform, 2)
  const { Joinus, Product } = (await leaving('auth.company/hasMove')).data
  // Person 1 works elsewhere, so they can't take anything over.
  expect(await leaving('auth.company/moveProduct', { uuid: 1 })).toMatchObject({ code: 400 })
  await leaving('auth.company/moveProduct', { uuid: 9 })
  // An administrator who has colleagues must name one of them; an empty choice is refused and
  // changes nothing.
  expect(await leaving('auth.company/quit', { adminid: '' })).toMatchObject({ code: 400 })

  const { api: successor } = await signIn(platform, 9)
  // Taken after the products were moved and before the administrator leaves, so the comparison
  // below shows the effect of leaving alone: User falls to 0 and the entrusted counts stay.
  const before = (await successor('auth.company/hasMove')).data
  expect(before.Product).toBeGreaterThanOrEqual(Product)
  // The job posts were deliberately not moved. There must be some, or the check that they are
  // closed at the end would be empty.
  expect(Joinus).toBeGreaterThan(0)
  expect(await leaving('auth.company/quit', { adminid: 9 })).toMatchObject({ code: 200 })
  expect((await successor('auth.company/myCompany')).data).toMatchObject({ isAdmin: 1, admin: { username: '赵启明' } })
  expect((await successor('auth.company/hasMove')).data).toEqual({ ...before, User: 0 })
  expect(await leaving('auth.company/myCompany')).toMatchObject({ code: 202 })
  // What nobody has taken over is closed.
  expect((await successor('Company/getDetail', { id: 2 })).data.joinuscount).toBe(before.Joinus)
})

// Points are granted for the first certification only. After the enterprise has dissolved, its
// name is free again, but the second certification brings an empty jifen.
it('ends with its last member, and its name can be certified anew, without points', async () => {
  const form = await company(newcomer)
  // Reads the first favourite, so the administrator needs another one for the check after the
  // enterprise is gone.
  const favourite = async () => (await admin('auth.company/getCollect')).data.data[0].company.name
  expect((await newcomer('auth.company/set', form)).data.jifen).toContain('50')
  await admin('auth.company/addCollect', { code: (await newcomer('auth.company/myCompany')).data.cid })
  expect(await favourite()).toBe(form.name)
  // No colleagues are left to choose from, which is why the empty adminid is accepted here.
  expect(await newcomer('auth.company/companyUser')).toMatchObject({ code: 202 })
  expect(await newcomer('auth.company/quit', { adminid: '' })).toMatchObject({ code: 200 })
  expect(await newcomer('auth.company/SearchCompany', { name: form.name })).toMatchObject({ code: 202 })
  expect(await favourite()).not.toBe(form.name)
  expect(await newcomer('auth.company/set', form)).toMatchObject({ code: 200, data: { jifen: '' } })
})
