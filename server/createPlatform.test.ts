// @vitest-environment node
import { expect, it } from 'vitest'
import { newPlatform } from './testing'

// The 3,000 letters of `page` pass the limit in `fieldsOf`, but a QR code holds 2,953 bytes at
// most. The 200 letters of `s_city` exceed its limit of 50. Plain objects inherit `toString`, so a
// careless lookup among the choices would find a function.
it.each([
  ['a body without its boundary', 'order/getItem', { method: 'POST', headers: { 'Content-Type': 'multipart/form-data' }, body: 'x' }, 400],
  ['more than a code can hold', `qrcode/qrcodes?page=${'x'.repeat(3000)}`, {}, 400],
  ['a place without end', `order/getItem?s_city=${'市'.repeat(200)}`, {}, 400],
  ['a choice that nothing offers', 'joinus/getItem?job_xueli=toString', {}, 200],
])('answers %s', async (_, path, request, code) => {
  const reply = await newPlatform().web.request(`/api/v3.${path}`, request)
  expect(await reply.json()).toMatchObject({ code })
})

it('answers each edition in its language where both ask at the same place', async () => {
  const { web } = newPlatform()
  // This path names no edition, so only `Accept-Language` can change the language.
  const said = async (language: string) => (await (await web.request('/api/v3.auth.product/getUserData', { headers: { 'Accept-Language': language } })).json()).msg
  expect([await said('zh'), await said('en')]).toEqual(['请先登录', 'Please sign in first'])
})
