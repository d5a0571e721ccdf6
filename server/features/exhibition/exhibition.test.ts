// @vitest-environment node
import { expect, it } from 'vitest'
import { newPlatform, signIn } from '../../testing'

// Follows one product from the hall's list through the stand to the exhibitor's inbox, using the
// ids that each answer returns.
it('hands a consultation on to who exhibits the product, with what the visitor wrote', async () => {
  const platform = newPlatform()
  const [visitor, exhibitor] = [await signIn(platform, 2), await signIn(platform, 1)]
  const booths = (await visitor.api('auth.Pavilion/getItem', { cate_id_1: 12, keywords: '衡栎' })).data.data
  expect(booths).toMatchObject([{ company_alias: '衡栎模切' }])
  const [{ id: pavilion_id, product }] = booths

  const products = (await visitor.api('auth.pavilion/ProductData', { id: pavilion_id })).data
  // The list gave product as a number; the stand must show exactly that many.
  expect(products).toHaveLength(product)
  expect(products[0].product_discount_price).toBeLessThan(Number(products[0].product_price))

  const form = { pavilion_id, product_id: products[0].id, username: '采购小李', phone: '13900000000', company: '李记', position: '采购' }
  expect(await visitor.api('auth.pavilion/advisory', { ...form, phone: '' })).toMatchObject({ code: 400 })
  // The same form fails for the exhibitor, because the product is their own.
  expect(await exhibitor.api('auth.pavilion/advisory', form)).toMatchObject({ code: 400, msg: '不能咨询自己发布的产品' })
  expect(await visitor.api('auth.pavilion/advisory', form)).toMatchObject({ code: 200 })
  // Name and phone are those typed into the form, not those of the visitor's account.
  expect((await exhibitor.api('auth.product/zixunMy')).data.data[0]).toMatchObject({ username: '采购小李', phone: '13900000000', product: { pro_name: products[0].product_name } })
})
