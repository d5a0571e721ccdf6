// @vitest-environment node
import { expect, it } from 'vitest'
import { image, newPlatform, signIn } from '../../testing'

it('gives everybody one showcase, which only its owner changes and fills with own pictures, and which stays with the enterprise', async () => {
  const platform = newPlatform()
  const [owner, other] = [await signIn(platform, 2), await signIn(platform, 3)]
  // Uploads the same test image again on every call and gives back its URL.
  const photo = async () => (await owner.api('auth.vnguan/upload', { image })).data.url as string
  const own = await photo()
  const showcase = {
    company_name: '昱冲电子',
    cate_id: 2,
    company_main_product: '导电布',
    s_province: '广东省',
    s_city: '深圳市',
    company_addr: '沙江路26号',
    company_introduction: '来图定制',
    company_telephone: '0755-27001234',
    company_phone: '13800000002',
    company_contact: '林昱晴',
    company_email: 'lin@example.com',
    company_logo: own,
    company_top_ad: own,
    company_introduction_pic: own,
    company_wechat_qrcode: own,
    company_photo_pic: [own, await photo(), await photo()].join(),
  }

  // One photo where three are the least, a category that doesn't exist, and 501 characters where
  // 500 are the most.
  for (const wrong of [{ company_photo_pic: own }, { cate_id: 99 }, { company_introduction: '长'.repeat(501) }])
    expect(await owner.api('auth.Vnguan/set', { ...showcase, ...wrong })).toMatchObject({ code: 400 })
  // The text of the form is fine for this user too; it fails on the pictures, which person 2
  // uploaded.
  expect(await other.api('auth.Vnguan/set', showcase)).toMatchObject({ msg: '图片无效，请重新上传' })
  await owner.api('auth.Vnguan/set', showcase)
  // Sent without an id, yet it must change the first showcase instead of adding another.
  await owner.api('auth.Vnguan/set', { ...showcase, company_name: '昱冲电子材料' })

  const { data } = await owner.api('vnguan/getItem', { keywords: '昱冲' })
  // The array must match in length as well, so this also proves that there is just one. Listing it
  // hasn't counted as a view.
  expect(data.data).toMatchObject([{ company_name: '昱冲电子材料', view: 0 }])
  const [{ id }] = data.data
  for (const [action, fields] of [['vnguan/get', { id }], ['vnguan/del', { id }], ['Vnguan/set', { ...showcase, id }]] as const)
    expect(await other.api(`auth.${action}`, fields)).toMatchObject({ code: 403 })

  const { api: successor } = await signIn(platform, 9)
  // Names person 9 as the next administrator, who has no showcase and can therefore take this one
  // over.
  await owner.api('auth.company/quit', { adminid: 9 })
  expect(await owner.api('auth.vnguan/isuser')).toMatchObject({ code: 201 })
  // The id is unchanged, so the showcase was handed on and not made anew, while the contact is now
  // the successor.
  expect((await successor('auth.vnguan/isuser')).data).toMatchObject({ id, company_contact: '赵启明' })
  await successor('auth.vnguan/del', { id })
  expect(await successor('auth.vnguan/isuser')).toMatchObject({ code: 201 })
})
