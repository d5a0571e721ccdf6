/*
 * Drives the forms that change a password or a phone number, by text-message code, by the old
 * password, and with the server's answer lost. Refused input comes before accepted input, so each
 * form must stay usable after a refusal. The last two tests both give 'korvane1' as the old
 * password, so each needs the accounts in their starting state.
 */
import { expect, test } from './app'

test('a forgotten password is set anew and signs in', async ({ phone }) => {
  const { browser } = phone
  await phone.open('/packageLogin/login/login')
  await phone.tap('忘记密码？')

  await phone.tap('获取验证码')
  await expect(browser.getByText('请输入手机号码')).toBeVisible()
  await phone.field('请输入账户手机号').fill('13800000003')
  await phone.tap('获取验证码')
  await expect(browser.getByText('验证码已发送')).toBeVisible()
  await phone.tap('秒后重新获取')
  await expect(browser.getByText('倒计时结束后再发送')).toBeVisible()

  await phone.field('请输入账户手机号').fill('')
  // An empty number is reported before the running countdown: the same tap answered with the
  // countdown a moment ago.
  await phone.tap('秒后重新获取')
  await expect(browser.getByText('请输入手机号码')).toBeVisible()
  await phone.field('请输入账户手机号').fill('13800000003')

  await phone.field('请输入短信验证码').fill('111111')
  await phone.field('请输入您的新密码').fill('brand-new')
  await phone.tap('保存')
  await expect(browser.getByText('验证码错误')).toBeVisible()
  // Only the code is typed again; the new password must have outlived the refusal.
  await phone.field('请输入短信验证码').fill('246810')
  await phone.tap('保存')
  await expect(browser.getByText('修改成功')).toBeVisible()

  await phone.signInHere(3, 'brand-new')
  await expect.poll(() => phone.address).toBe('/pages/index/index')
})

test('a password is changed by who knows it', async ({ phone }) => {
  const { browser, screen } = phone
  await phone.signIn()
  await phone.open('/packageManage/setup/secure/xg-password')
  await expect(screen).toContainText('当前修改帐号：138****0001')

  // Only the last row may change anything, since 'korvane1' has to stay valid until then. 'short'
  // has 5 characters, one too few, and the second row's passwords differ only in the case of one
  // letter.
  for (const [old, password, repeated, answer] of [
    ['korvane1', 'short', 'short', '密码长度为6-20位'],
    ['korvane1', 'Changed-1', 'changed-1', '两次输入的密码不一致'],
    ['not-mine', 'Changed-1', 'Changed-1', '原始密码错误'],
    ['korvane1', 'Changed-1', 'Changed-1', '修改成功'],
  ]) {
    await phone.field('请输入您的原始密码').fill(old)
    await phone.field('请输入您的新密码').fill(password)
    await phone.field('请确认您的新密码').fill(repeated)
    await phone.tap('保存')
    await expect(browser.getByText(answer, { exact: true })).toBeVisible()
  }
  await expect.poll(() => phone.address).toBe('/packageManage/setup/secure/index')
})

test('a phone number and a password whose change got no answer are known to be changed', async ({ phone }) => {
  const { browser } = phone
  await phone.signIn()
  await phone.open('/packageManage/setup/secure/xg-password')
  await phone.field('请输入您的原始密码').fill('korvane1')
  await phone.field('请输入您的新密码').fill('changed-1')
  await phone.field('请确认您的新密码').fill('changed-1')
  // Set before the tap, so that the request it causes is the one left without an answer.
  await phone.loseAnswer(/setPassword/)
  await phone.tap('保存')
  await expect(browser.getByText('修改成功', { exact: true })).toBeVisible()

  await phone.open('/packageManage/setup/secure/xg-phone')
  await phone.field('请输入新手机号').fill('13900000055')
  await phone.typeCode()
  await phone.loseAnswer(/setPhone/)
  await phone.tap('保存')
  await expect(phone.screen).toContainText('139****0055')
})
