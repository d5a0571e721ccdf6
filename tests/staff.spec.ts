/*
 * Plays the life of an enterprise's membership through the screens: certifying, editing, joining,
 * deciding on applicants, handing over and leaving. The tests act through `phone`, and one through
 * a second phone, `friend`, then compare what the screens show with what the server's stores hold.
 * Several lose or hold back an answer on purpose; that has to be arranged before the click that
 * sends the request. Expectations on toasts and addresses also pace the steps, since Playwright
 * repeats them until they hold or time runs out.
 */
import type { Phone } from './app'
import { employees } from '../server/features/enterprise/employees'
import { enterprise } from '../server/features/enterprise/enterprise'
import { signIn } from '../server/testing'
import { expect, test } from './app'

/**
 * Holds `&`, a space, `%` and `#`, which mean something in an address: put there unencoded, the
 * name would end at `A`.
 */
const odd = '东莞市A&B 100% #1模切有限公司'
/**
 * 34 characters with its punctuation, so it passes the minimum of 30 that a text of two characters
 * fails further down.
 */
const about = '专注手机与平板内部辅料模切十二年，拥有圆刀机十六台、平刀机二十二台。'

/**
 * Name and number must be there before anything is typed, and they are those of user 3, so callers
 * sign in as that user first. Only department and position are filled in.
 */
async function fillContact(phone: Phone) {
  await expect(phone.field('请输入您的姓名')).toHaveValue('周子航')
  await expect(phone.field('请输入联系电话')).toHaveValue('13800000003')
  await phone.field('请输入所在部门').fill('工程部')
  await phone.field('请输入公司职位').fill('负责人')
}

test('an enterprise is certified from its name to the success screen, and nothing typed is lost on the way', async ({ phone, server }) => {
  const { companies } = server.platform.use(enterprise)
  // Counted beforehand, so that the test doesn't depend on how many enterprises the platform
  // starts with.
  const before = companies.all.length
  await phone.signIn(3)
  // A second session of the same user stores an address directly through the API. The form's
  // address field needs it later, as the test picks 振安东路9号 there instead of typing it.
  const { api } = await signIn(server.platform, 3)
  await api('auth.Address/set', { s_province: '广东省', s_city: '东莞市', s_county: '长安镇', address: '振安东路9号' })
  await phone.open('/packageForm/enterprise/enterpriseName')
  await phone.field('请输入公司名称').fill(odd)
  await phone.button('下一步').click()
  await phone.button('创建企业').click()

  await phone.button('下一步').click()
  await expect(phone.toast).toHaveText('请上传公司LOGO')
  await phone.setPicture('上传LOGO')
  await phone.setPicture('上传营业执照', { square: false })
  await phone.field('请输入企业简称').fill('A&B')
  await phone.field('请选择企业类别').click()
  // The third click goes over the limit of two and must change nothing: 刀模厂 and 模切厂 stay chosen,
  // as the record shows in the end. Playwright's `check()` would fail here, because it insists
  // that the box ends up checked.
  for (const type of ['刀模厂', '模切厂', '材料商'])
    await phone.screen.getByRole('checkbox', { name: type }).click()
  await expect(phone.toast).toHaveText('最多选择2个')
  await phone.button('确定').click()
  // Each picker is confirmed without being turned, which takes the option it opens with. That is
  // where the record's scale of 0-20人 comes from.
  for (const choice of ['请选择融资阶段', '请选择人员规模', '请选择公司性质']) {
    await phone.field(choice).click()
    await phone.button('确定').click()
  }
  await phone.field('请选择公司地址').click()
  await phone.tap('振安东路9号')
  await phone.button('下一步').click()

  await phone.tap('泡棉胶')
  await phone.tap('双面胶')
  await phone.button('下一步').click()
  await phone.field('请输入您的企业介绍').fill('太短')
  await phone.button('下一步').click()
  await expect(phone.toast).toHaveText('公司简介不能少于30字')
  await phone.field('请输入您的企业介绍').fill(about)

  // Back and on again: the text is still there. So is what was sent on when the app is closed.
  await phone.browser.goBack()
  // Going back led to the products, so a single step on returns to the introduction.
  await phone.button('下一步').click()
  await expect(phone.field('请输入您的企业介绍')).toHaveValue(about)
  // Moving on has to come before the address is opened anew, as this is the step that hands the
  // introduction to the draft.
  await phone.button('下一步').click()
  await phone.open(`/packageForm/enterprise/enterpriseForm3?name=${encodeURIComponent(odd)}`)
  await expect(phone.field('请选择企业类别')).toHaveValue('刀模厂,模切厂')
  // Neither this step nor the next gets any input. Both let the user pass only because the draft
  // has filled them again.
  await phone.button('下一步').click()
  await phone.button('下一步').click()
  await expect(phone.field('请输入您的企业介绍')).toHaveValue(about)
  await phone.button('下一步').click()

  await phone.choosePictures(() => phone.screen.getByLabel('上传相片').click(), 3)
  // Waits for all three pictures before moving on; the record is expected to have a cover of the
  // same length.
  await expect(phone.screen.getByLabel(/^图片/)).toHaveCount(3)
  await phone.button('下一步').click()
  await fillContact(phone)
  // The first answer is lost on the way.
  await phone.loseAnswer(/company\/set$/)
  // The double click and the lost answer could each lead to a second enterprise. The count of
  // `before + 1` below proves that one was made.
  await phone.button('提交认证').dblclick()
  await expect(phone.screen).toContainText('恭喜您，企业认证成功！')

  expect(companies.all).toHaveLength(before + 1)
  expect(companies.all[0]).toMatchObject({ name: odd, type: ['刀模厂', '模切厂'], main: ['泡棉胶', '双面胶'], scale: '0-20人', region_addr: '振安东路9号', content: about, cover: { length: 3 } })
  // The gates open without a reload, and the draft has gone.
  await phone.button('立即发布产品').click()
  await expect.poll(() => phone.address).toBe('/packageForm/supply/supplyForm')
  // Read as a property, a missing key of `localStorage` is undefined, whereas `getItem` would give
  // null.
  expect(await phone.browser.evaluate(() => localStorage.compnayBase)).toBeUndefined()

  // Congratulated once is enough.
  await phone.browser.goBack()
  await phone.button('暂不发布产品').click()
  await expect.poll(() => phone.address).toBe('/packageManage/enterprise/wd-qiye')
  await phone.tap('分享属于您的专属企业名片')
  await phone.browser.goBack()
  // One step back from the enterprise's page reaches the user's own tab, so neither the form's
  // steps nor the success screen may remain in the history.
  await expect.poll(() => phone.address).toBe('/pages/index/mine')
})

test('who has edited an enterprise comes back to it, and isn\'t told of a certification', async ({ phone }) => {
  // One row for each edition, with its own user, enterprise and button names. `as const` keeps
  // every position's own type, so that `user` is a number and `folder` a string.
  for (const [user, folder, id, next, send] of [[1, '/packageForm', 1, '下一步', '提交认证'], [37, '/en_packageForm', 17, 'Next', 'Confirm']] as const) {
    await phone.signIn(user)
    await phone.open(`${folder}/enterprise/enterpriseForm3?id=${id}`)
    // Four steps lead from the first form past products, introduction and pictures to the contact,
    // where the fifth click sends.
    for (let step = 0; step < 4; step++)
      await phone.button(next).click()
    await phone.button(send).click()
    // Turns `/packageForm` into `/packageManage`, and `/en_packageForm` into `/en_packageManage`.
    await expect.poll(() => phone.address).toBe(`${folder.replace('Form', 'Manage')}/enterprise/wd-qiye`)
  }
})

test('a draft that was left by an edit never changes that enterprise', async ({ phone, server }) => {
  const { companies } = server.platform.use(enterprise)
  await phone.signIn()
  await phone.open('/packageForm/enterprise/enterpriseForm3?id=1')
  await phone.field('请输入企业简称').fill('新衡栎')
  await phone.button('下一步').click()
  // The same name, but without an id: the form now certifies a new enterprise, and still shows the
  // short name that the edit left behind.
  await phone.open(`/packageForm/enterprise/enterpriseForm3?name=${encodeURIComponent(companies.get(1).name)}`)
  await expect(phone.field('请输入企业简称')).toHaveValue('新衡栎')
  for (let step = 0; step < 4; step++)
    await phone.button('下一步').click()
  await phone.button('提交认证').click()
  // The refusal has to be on the screen before the store is read; otherwise the alias could be
  // compared before the server had decided.
  await expect(phone.toast).toContainText('您已加入')
  expect(companies.get(1).alias).toBe('衡栎模切')
})

test('somebody joins an enterprise, is taken in, and becomes its administrator', async ({ phone, friend }) => {
  await phone.signIn(3)
  await phone.open('/packageForm/enterprise/enterpriseName')
  await phone.field('请输入公司名称').fill('深圳市昱冲电子材料有限公司')
  await phone.button('下一步').click()
  // The first click searched for the name; this one comes before any result is chosen and must be
  // refused.
  await phone.button('下一步').click()
  await expect(phone.toast).toHaveText('请先选择一家企业')
  await phone.tap('深圳市昱冲电子材料有限公司')
  await phone.button('下一步').click()
  await fillContact(phone)
  await phone.browser.goBack()
  await phone.button('下一步').click()
  await expect(phone.field('请输入您的姓名')).toHaveValue('周子航')
  await phone.button('提交认证').click()
  await expect(phone.screen).toContainText('待审核')

  await friend.signIn(2)
  await friend.open('/packageManage/enterprise/wd-qiye-yg')
  // Ties each later click to this applicant's card. A locator is looked up anew at every use, so
  // it still fits after the card has changed.
  const applicant = friend.screen.getByRole('article').filter({ hasText: '周子航' })
  await applicant.getByRole('button', { name: '立即审核' }).click()
  await friend.button('确定').click()
  await expect(friend.toast).toHaveText('请选择审核意见')
  await friend.tap('同意，同意此人加入我公司')
  await friend.tap('拒绝该员工使用企业会员权益')
  await friend.button('确定').click()
  await expect(applicant).toContainText('拒绝使用企业会员权益')
  await applicant.getByRole('button', { name: '共享会员权限' }).click()
  await friend.browser.getByRole('button', { name: '确认' }).click()
  await expect(applicant).toContainText('允许使用企业会员权益')

  await friend.open('/packageManage/enterprise/wd-qiye')
  await friend.tap('分享属于您的专属企业名片')
  await friend.button('离开公司').click()
  await friend.button('去迁移').first().click()
  await friend.screen.getByRole('radio', { name: /周子航/ }).click()
  await friend.button('确定迁移').click()
  await expect(friend.toast).toHaveText('迁移成功')
  // The data has been handed over, but leaving asks about it again. An administrator must then
  // also name a successor, and confirming without one is refused.
  await friend.button('离开公司').click()
  await friend.button('不迁移数据,继续离开').click()
  await friend.button('确定离开').click()
  await friend.button('确定转让').click()
  await expect(friend.toast).toHaveText('请选择您要转让给谁')
  await friend.screen.getByRole('radio', { name: /周子航/ }).last().click()
  await friend.button('确定转让').click()
  await expect.poll(() => friend.address).toBe('/packageForm/enterprise/enterpriseName')

  await phone.open('/packageManage/enterprise/wd-qiye')
  await phone.tap('分享属于您的专属企业名片')
  await expect(phone.button('编辑企业')).toBeVisible()
})

test('a decision whose answer was lost shows all the same', async ({ phone }) => {
  await phone.signIn(2)
  await phone.open('/packageManage/enterprise/wd-qiye-yg')
  await phone.loseAnswer(/\/reuser$/)
  // The next two requests that match fail as well, and later ones get through. The decision must
  // show even after the user has pressed 取消.
  await phone.browser.route(/settle/, route => route.abort(), { times: 2 })
  await phone.button('立即审核').click()
  await phone.tap('同意，同意此人加入我公司')
  await phone.button('确定').click()
  await phone.button('取消').click()
  await expect(phone.button('立即审核')).toHaveCount(0)
  await phone.loseAnswer(/\/deluser$/)
  await phone.button('移出公司').first().click()
  await phone.tap('此人已从公司离职')
  await phone.button('确定移出').click()
  await expect(phone.button('确定移出')).toBeHidden()

  await phone.open('/packageManage/enterprise/wd-qiye')
  await phone.tap('分享属于您的专属企业名片')
  await phone.loseAnswer(/\/setCompanyAdmin$/)
  await phone.button('转让管理员').click()
  await phone.screen.getByRole('radio').first().click()
  await phone.button('确定转让').click()
  // This button stands for an ordinary member's view; an administrator is offered 编辑企业, as the
  // test of joining shows.
  await expect(phone.button('编辑我的信息')).toBeVisible()
})

test('whoever cancels leaving an enterprise stays in it, whatever is answered later', async ({ phone, server }) => {
  const { staff } = server.platform.use(employees)
  const sent: string[] = []
  // Listens from before the sign-in, so that no request of this page escapes the check at the end.
  phone.browser.on('request', request => sent.push(request.url()))
  await phone.signIn(2)
  await phone.open('/packageManage/enterprise/wd-qiye')
  await phone.tap('分享属于您的专属企业名片')
  await phone.button('离开公司').click()
  await phone.button('不迁移数据,继续离开').click()

  // The order is the point: the answer is held, leaving is confirmed and cancelled, and only then
  // does the answer arrive. The route is removed afterwards so that the second call starts afresh.
  async function cancelEarly() {
    const answer = await phone.delay(/companyUser/)
    await phone.button('确定离开').click()
    await phone.button('取消').click()
    await answer()
    await phone.browser.unroute(/companyUser/)
  }
  await cancelEarly()
  await expect(phone.button('确定转让')).toBeHidden()

  // Who is alone there would dissolve it.
  staff.all.filter(({ uuid }) => uuid !== 2).forEach(member => staff.remove(member))
  // With no other member left, the confirmation follows at once, without the question about moving
  // data.
  await phone.button('离开公司').click()
  await cancelEarly()
  expect(sent.filter(url => url.includes('/quit'))).toEqual([])
})
