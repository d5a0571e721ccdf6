/*
 * Publishes premises through a form of four steps, then looks at the offer through a second user's
 * browser and edits an existing one. `describe` gets past the first step for both publishing
 * tests, and its `rows` decides whether a step for machines follows. Going back, reloading, double
 * taps and a lost answer happen on the way, and in the end there must be one offer holding what
 * was typed.
 */
import type { Phone } from './app'
import { expect, test } from './app'

const form = '/packageForm/enterpriseTransfer/transfer1'
/**
 * Holds characters with a meaning in addresses and HTML, such as &, %, #, ?, + and quotes. A place
 * that fails to encode them would cut or change the name, and the later searches by it would find
 * nothing.
 */
const odd = 'A&B 50% #1 "厂房"=?+'

/** Fills in the first step. */
async function describe(phone: Phone, rows: number) {
  // A name of nothing but a space counts as missing.
  await phone.field('请输入您的厂房转让名称').fill(' ')
  await phone.button('下一步').click()
  await expect(phone.toast).toHaveText('请输入厂房名称')
  await phone.field('请输入您的厂房转让名称').fill(odd)
  // The picker opens on its first option, and each click in the loop takes the one just below the
  // selected. So 0 rows keep the first way of transfer and 2 rows reach the third, after which the
  // form goes from step 1 straight to 3/4.
  await phone.field('请选择转让方式').click()
  for (let row = 0; row < rows; row++)
    await phone.screen.locator('.van-picker-column__item--selected + *').click()
  await phone.button('确定').click()
  // A negative price is refused with the same words as a missing one.
  await phone.field('请输入您的厂房转让价格').fill('-5')
  await phone.button('下一步').click()
  await expect(phone.toast).toHaveText('请输入转让价格')
  await phone.field('请输入您的厂房转让价格').fill('880000')
  // Zero counts as filled in: the next complaint is about the description, not about this field.
  await phone.field('在投产线，只能填写数字').fill('0')
  await phone.screen.getByRole('radio', { name: '独院厂房' }).click()
  await phone.screen.getByRole('radio', { name: '独栋' }).click()
  await phone.field('请输入您的厂房面积').fill('1500')
  await phone.field('请选择厂房地址').click()
  await phone.screen.getByRole('radio', { name: '振安东路' }).click()
  await phone.button('下一步').click()
  await expect(phone.toast).toHaveText('请输入厂房概况')
  await phone.field('请输入厂房详情信息').click()
  await phone.screen.getByRole('textbox').fill(`${odd}\n随时可看`)
  await phone.button('保存').click()
  await phone.button('下一步').click()
}

test('premises are offered in four steps, found, called about and closed', async ({ phone, friend }) => {
  await phone.signIn()
  await phone.open(form)
  await describe(phone, 0)

  await phone.field('设备名称').fill(odd)
  await phone.field('数量').fill('3')
  // Name and number are given but the year isn't, and a started machine must be complete.
  await phone.button('下一步').click()
  await expect(phone.toast).toHaveText('所有选项不能为空')
  await phone.field('生产年份').click()
  await phone.button('确定').click()
  // The only machine stays in spite of this tap: its name is read again after the reload, and the
  // friend sees it in the offer.
  await phone.button('删除').click()
  await expect(phone.toast).toHaveText('所有设备选项平')
  await phone.button('下一步').click()

  await phone.addPictures()
  await expect(phone.screen.getByLabel(/^图片/)).toHaveCount(1)
  await phone.button('下一步').click()
  await expect(phone.toast).toHaveText('厂房环境图不可少于2张')
  await phone.addPictures()
  await expect(phone.screen.getByLabel(/^图片/)).toHaveCount(2)
  // Back and on again, and after a reload, everything is as it was left.
  await phone.button('删除').first().click()
  await phone.button('返回').click()
  await phone.button('下一步').click()
  await expect(phone.screen.getByLabel(/^图片/)).toHaveCount(1)
  await phone.addPictures()
  await expect(phone.screen.getByLabel(/^图片/)).toHaveCount(2)

  await phone.browser.reload()
  // The reload happens on step 3, so two steps back lead to 2/4 and then 1/4.
  for (const step of ['2/4', '1/4']) {
    await phone.button('返回').click()
    await expect(phone.screen.getByText(step)).toBeVisible()
  }
  await phone.button('下一步').click()
  await expect(phone.field('设备名称')).toHaveValue(odd)
  await phone.button('下一步').click()
  await expect(phone.screen.getByLabel(/^图片/)).toHaveCount(2)
  await phone.button('下一步').click()
  await expect(phone.field('请输入您的真实姓名')).toHaveValue('陈立衡')
  // A double tap must publish once, which the count of 1 in the list proves.
  await phone.button('提交发布').dblclick()
  await expect.poll(() => phone.address).toBe('/packageManage/enterpriseTransfer/list')
  await expect(phone.screen.getByText(odd)).toHaveCount(1)

  await friend.signIn(2)
  await friend.open('/packageAdded/enterpriseTransfer/list')
  await friend.screen.getByRole('textbox').fill(odd)
  await friend.browser.keyboard.press('Enter')
  await expect(friend.screen.getByRole('article')).toHaveCount(1)
  await friend.tap(odd)
  // The year is the one the picker stood on when it was confirmed; the number typed as 3 is shown
  // with its unit.
  await expect(friend.screen.getByRole('cell')).toHaveText([odd, '2020年', '3台'])
  await friend.button('电话咨询').click()
  await expect(friend.screen.getByText('13800000001')).toBeVisible()
  // Kept so that the friend can open the same offer again once it is closed.
  const offer = friend.address

  await phone.browser.bringToFront()
  await phone.tap(odd)
  await phone.button('关闭转让').click()
  await expect(phone.button('重启转让')).toBeVisible()
  await phone.button('返回').click()
  await phone.tap('正在进行')
  // Waiting for another offer shows that the list has loaded. Without it, the count of 0 below
  // would also hold for a list still empty.
  await expect(phone.screen.getByText('长安镇临街')).toBeVisible()
  await expect(phone.screen.getByText(odd)).toHaveCount(0)

  await friend.open(offer)
  await expect(friend.button('已关闭,无法获取电话')).toBeDisabled()
  // Unlike the telephone button, this one can still be tapped and explains itself in a toast.
  await friend.button('在线沟通').click()
  await expect(friend.toast).toHaveText('已关闭,无法再沟通')
})

test('bare premises need no machines, and an edit keeps what it doesn\'t change', async ({ phone }) => {
  await phone.signIn()
  await phone.open(form)
  await describe(phone, 2)
  await expect(phone.screen.getByText('3/4')).toBeVisible()
  await phone.addPictures(2)
  await expect(phone.screen.getByLabel(/^图片/)).toHaveCount(2)
  await phone.button('下一步').click()
  await expect(phone.field('请输入您的真实姓名')).toHaveValue('陈立衡')

  // What has arrived although nothing was heard of it is corrected, not published again.
  await phone.loseAnswer(/plant\/set/)
  // With the answer lost, the app's next two inquiries fail as well, so it can't tell whether the
  // offer was published and lets the user submit again. After two failures the route lets requests
  // through.
  await phone.browser.route(/settle/, route => route.abort(), { times: 2 })
  await phone.button('提交发布').click()
  await expect(phone.button('提交发布')).toBeEnabled()
  await phone.field('请输入您的真实姓名').fill('陈工')
  await phone.button('提交发布').click()
  await expect.poll(() => phone.address).toBe('/packageManage/enterpriseTransfer/list')
  await expect(phone.screen.getByText(odd)).toHaveCount(1)

  await phone.open('/packageManage/enterpriseTransfer/details?id=2')
  await phone.button('编辑转让信息').click()
  await phone.field('请输入您的厂房转让名称').fill(`${odd}改`)
  for (const step of ['2/4', '3/4', '4/4']) {
    await phone.button('下一步').click()
    await expect(phone.screen.getByText(step)).toBeVisible()
  }
  await phone.field('请输入您的真实姓名').fill('陈先生')
  // After a reload, too, who has corrected nothing goes forward over all steps at once.
  await phone.browser.reload()
  // Each step is an entry in the browser's history, so three entries back from 4/4 is the first
  // step.
  await phone.browser.evaluate(() => history.go(-3))
  await expect(phone.field('请输入您的厂房转让名称')).toHaveValue(`${odd}改`)
  await phone.browser.evaluate(() => history.go(3))
  await expect(phone.field('请输入您的真实姓名')).toHaveValue('陈先生')
  await phone.button('提交发布').click()
  await expect.poll(() => phone.address).toBe('/packageManage/enterpriseTransfer/list')
  await phone.tap(`${odd}改`)
  // The edit touched only the two names, so the table and the area have to come back unchanged.
  await expect(phone.screen.getByRole('row')).toHaveCount(4)
  await expect(phone.screen.getByText('1200㎡')).toBeVisible()
})
