// @vitest-environment node
import { expect, it } from 'vitest'
import { newPlatform, signIn } from '../../testing'

it('what a user tells the platform is read by that user alone, with its answer', async () => {
  const platform = newPlatform()
  // Even with a delay of 0 the reply comes from a timer, after the request that stores the record
  // has been answered, so the test has to poll for it.
  platform.options.answersAfter = 0
  const [author, other] = [await signIn(platform, 3), await signIn(platform, 2)]
  const report = { code: 1, reason: '收取费用', definite: '收押金', content: '要求先交押金' }

  // The thumbs-up takes two UTF-16 units, so 200 of them have a `length` of 400. The first row
  // passes only if the limit of 200 counts characters.
  for (const [add, fields, list, get] of [
    ['auth.say/set', { type: '其它', content: '👍'.repeat(200) }, 'auth.say/getItem', 'auth.say/get'],
    ['auth.joinus/addReport', report, 'auth.joinus/getReport', 'auth.joinus/getReportDetail'],
    ['auth.order/addReport', { ...report, definite: '收打样费' }, 'auth.order/getReport', 'auth.order/getReportDetail'],
  ] as const) {
    expect(await author.api(add, fields)).toMatchObject({ code: 200 })
    const { data: { data: [record, ...more] } } = await author.api(list)
    expect([record.content, more.length]).toEqual([fields.content, 0])
    await expect.poll(async () => (await author.api(get, { id: record.id })).data.reply).toBeTruthy()
    // The record exists and the other user is signed in, so the 403 is about ownership.
    expect(await other.api(get, { id: record.id })).toMatchObject({ code: 403 })
  }
})
