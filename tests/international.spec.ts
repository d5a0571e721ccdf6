/*
 * Covers the international edition, whose screens live under addresses beginning with `/en_`, and
 * its borders with the Chinese one. Most steps go through the phone as a user would take them,
 * while the tests reach into the server's platform to pick records, end sign-ins, change a status
 * or push a message. Several tests hold back or break off requests to see that a screen neither
 * waits for them nor acts on them too late. History matters throughout: what lies behind a screen
 * is checked by going back.
 */
import type { Platform } from '../server/platform'
import type { Phone } from './app'
import { enterprise } from '../server/features/enterprise/enterprise'
import { news } from '../server/features/news/news'
import { order } from '../server/features/order/order'
import { people } from '../server/features/people/people'
import { recruitment } from '../server/features/recruitment/recruitment'
import { resume } from '../server/features/resume/resume'
import { supply } from '../server/features/supply/supply'
import { sessions } from '../server/sessions'
import { expect, test } from './app'

const SHELL = '/en_pages/en_app'
const BUYER = 37

/**
 * The orders kept here have `is_delete` 1 and are expected on the screen, so in this data that
 * value doesn't mark a removed order.
 */
function ordersOf(platform: Platform) {
  return platform.use(order).orders.all.filter(({ edition, is_delete, status }) => edition === 'en' && is_delete === 1 && status === 0)
}

/**
 * The search stays within the navigation and matches the whole name, so the word "Order" elsewhere
 * on the screen isn't tapped by mistake.
 */
function tab({ screen }: Phone, name: string) {
  return screen.getByRole('navigation').getByText(name, { exact: true })
}

/**
 * Expects that something has already led to the sign-in and waits for its address before typing.
 * It doesn't wait for the outcome, so callers check where the phone arrives.
 */
async function signInHere(phone: Phone) {
  await expect.poll(() => phone.address).toBe('/packageLogin/enlogin/login')
  await phone.field('Please enter your phone').fill('13800000037')
  await phone.field('Please enter password').fill('korvane37')
  await phone.screen.getByRole('checkbox').click()
  await phone.tap('Sign in now')
}

test('an order is found and read, after signing in for it', async ({ phone, server }) => {
  // The title is matched here with a capital G, whereas the search below is typed in small
  // letters: finding it shows that the search ignores case.
  const wanted = ordersOf(server.platform).find(({ title }) => title.includes('Graphite'))!
  await phone.open(SHELL)
  await phone.screen.getByLabel('Close').click()
  await tab(phone, 'Order').click()
  await phone.field('Please enter keywords').fill('graphite')
  await phone.browser.keyboard.press('Enter')
  await expect(phone.screen.locator('article time')).toHaveCount(1)

  await phone.tap(wanted.title)
  await signInHere(phone)
  // Signing in leads back to the shell and not on to the order, which is why the title is tapped a
  // second time.
  await expect.poll(() => phone.address).toBe(SHELL)

  await phone.tap(wanted.title)
  await expect.poll(() => phone.address).toBe(`/en_packageJichu/order/orderDetails?id=${wanted.id}`)
  await expect(phone.screen).toContainText(wanted.content.split('\n')[0])
})

test('an order is published without leaving the edition, though the sign-in ends meanwhile', async ({ phone, server }) => {
  await phone.signIn(BUYER)
  await phone.open(`${SHELL}?index=2`)
  await phone.tap('Create Demand')
  await phone.field('Please choose category').click()
  await phone.tap('Foam')
  await phone.field('Please enter procurement name').fill('Foam pads')
  await phone.tap('Real order')
  await phone.field('Please enter procurement quantity').fill('5000 pcs')
  await phone.field('Please enter procurement content').click()
  await phone.screen.getByRole('textbox').fill('Foam 0.5 mm, 120 x 8 mm')
  // Picked by its position, not by name: a button added after it on this screen would be pressed
  // instead.
  await phone.screen.getByRole('button').last().click()
  await phone.button('Next').click()

  const city = phone.field('Please choose delivery city')
  // The city is filled in without the user's doing. Waiting for it and for the open answers makes
  // sure that the tap on the city is what meets the ended sign-in, not a request still under way.
  await expect(city).not.toHaveValue('')
  await phone.answered()
  // This ends the sign-in on the server alone; the phone learns of it from its next request.
  server.platform.use(sessions).signOutEverywhere(BUYER)
  await city.click()
  await signInHere(phone)
  // The form has to be back as it was left. Had the sign-in thrown away the entries, no card named
  // "Foam pads" would appear after saving.
  await expect(city).toBeVisible()
  await phone.screen.getByLabel('Close').click()
  await phone.button('Save').click()

  await expect.poll(() => phone.address).toBe('/en_packageManage/order/gl-order')
  await expect(phone.card('Foam pads')).toBeVisible()
  // Behind the list lies the shell, now at the tab "My", although the form was reached from
  // `index=2`: the finished form is not what the user returns to.
  await phone.browser.goBack()
  await expect(phone.screen.locator('[aria-current=page]')).toHaveText('My')
})

test('a product is edited though the enterprise is in review', async ({ phone, server }) => {
  // Set straight in the server's data before signing in, so the phone meets status 0 from its
  // first request on.
  server.platform.use(enterprise).companyOf(server.platform.use(people).get(BUYER))!.status = 0
  await phone.signIn(BUYER)
  await phone.open('/en_packageManage/supply/gl-supply')
  await phone.button('Edit').first().click()
  await phone.field('Please enter product name').fill('Soft foam gasket')
  await phone.button('Save').click()
  await expect.poll(() => phone.address).toBe('/en_packageManage/supply/gl-supply')
  await expect(phone.card('Soft foam gasket')).toBeVisible()
})

test('each choice begins a tab anew, and only the first home offers advertisements', async ({ phone }) => {
  // Locators are looked up anew at each use, so these two stay valid while the tabs change beneath
  // them.
  const offer = phone.button('View')
  const keywords = phone.field('Please enter keywords')
  // The home doesn't wait for what fails.
  await phone.browser.route(/Enindex\/getOrder/, route => route.abort(), { times: 1 })
  await phone.open(SHELL)
  await expect(offer).toBeVisible()
  await phone.screen.getByLabel('Close').click()

  // Both headings must stand although one request for orders was broken off; the route applies
  // once, so later requests get through.
  await expect(phone.screen.getByRole('heading', { name: 'Enterprises' })).toBeVisible()
  await expect(phone.screen.getByRole('heading', { name: 'Orders' })).toBeVisible()
  await phone.tap('more')
  await expect(phone.screen.locator('[aria-current=page]')).toHaveText('Order')
  await keywords.fill('graphite')
  await keywords.press('Enter')
  await expect(phone.screen.locator('article time')).toHaveCount(1)

  await tab(phone, 'Index').click()
  // An absence can't be waited for: `toBeHidden` would pass at once, before a late advertisement
  // had its chance. Hence the fixed pause.
  await phone.browser.waitForTimeout(1500)
  await expect(offer).toBeHidden()
  await tab(phone, 'Order').click()
  // Choosing the tab again drops the earlier search: the field is empty, and a second order is
  // listed where the search had left one.
  await expect(keywords).toHaveValue('')
  await expect(phone.screen.locator('article time').nth(1)).toBeVisible()

  // Phones load the app anew by themselves.
  await phone.browser.reload()
  await expect(phone.screen.locator('[aria-current=page]')).toHaveText('Order')
})

test('what was done to an order shows on the home it was opened from', async ({ phone }) => {
  // This stands for whichever article comes first at the time of use, so the same card is read
  // before and after going back.
  const card = phone.screen.getByRole('article').first()
  await phone.signIn(BUYER)
  await phone.open(`${SHELL}?index=0`)
  await phone.screen.getByLabel('Close').click()
  await expect(card.locator('footer')).toContainText(/^0/)
  await card.click()
  await phone.button('Like').click()
  await phone.browser.goBack()
  // The footer's leading count goes from 0 to 1 without a reload, so the home must take over what
  // was changed on the screen above it.
  await expect(card.locator('footer')).toContainText(/^1/)
})

test('a late answer opens nothing over another tab, nor does it hold up who is signed in', async ({ phone }) => {
  await phone.signIn(BUYER)
  const answer = await phone.delay(/hasLogin/)
  // A handler that does nothing leaves the request without an answer for good, so the tab "My" has
  // to work without it.
  await phone.browser.route(/Encenter\/get/, () => {})

  await phone.open(`${SHELL}?index=1`)
  await phone.screen.locator('article time').first().click()
  await tab(phone, 'My').click()
  // The held answer belongs to the tap on an order that the user has since left for another tab.
  // It must not open the order now; reaching the address screen from "My" proves that it didn't.
  await answer()
  await phone.tap('Manage Address')
  await expect.poll(() => phone.address).toBe('/en_packageManage/setup/address')
})

test('a message about an order opens it on the shell', async ({ phone, server }) => {
  const [{ id, title }] = ordersOf(server.platform)
  // The phone starts in the Chinese edition, so the message has to carry it over to the other one.
  await phone.open('/pages/index/order')
  const clientId = await phone.stored('phone.pushClientId')
  const message = phone.browser.getByRole('button', { name: title })
  // The block repeats until a click succeeds. Each round pushes another message with the same
  // title, which is why the first match is taken.
  await expect(async () => {
    server.platform.push(clientId, { title, content: 'Quote now', payload: { msgType: 'EnOrder', paramsId: id } })
    // It goes after five seconds.
    await message.first().click({ timeout: 4000 })
  }).toPass()
  await expect.poll(() => phone.address).toBe(`/en_packageJichu/order/orderDetails?id=${id}`)
  // The shell was not open before the message came, yet the way back from the order leads there
  // and not to the Chinese screen.
  await phone.screen.getByLabel('Back').click()
  await expect(tab(phone, 'Index')).toBeVisible()
})

test('a record is shown in its own edition, whichever address it is opened by', async ({ phone, server }) => {
  const { platform } = server
  // Pairs the Chinese address of a detail screen with the records it shows. The international
  // address follows from it: `/packageJichu/news/newsDetails` becomes
  // `/en_packageJichu/news/newsDetails`.
  const screens = {
    '/packageJichu/enterprise/enterpriseDetails': platform.use(enterprise).companies,
    '/packageJichu/order/orderDetails': platform.use(order).orders,
    '/packageJichu/supply/supplyDetails': platform.use(supply).products,
    '/packageJichu/news/newsDetails': platform.use(news).articles,
    '/packageJichu/jianli/jianliDetails': platform.use(resume).resumes,
    '/packageJichu/recruitment/recruitmentDetails': platform.use(recruitment).jobs,
  }
  await phone.open('/pages/index/index')
  for (const [screen, { all }] of Object.entries(screens)) {
    // The data needs at least one record of either edition in each collection, or reading `id`
    // fails here.
    const [zh, en] = ['zh', 'en'].map(edition => all.find(record => record.edition === edition)!.id)
    await phone.visit(`${screen}?id=${en}`)
    await expect.poll(() => phone.address).toBe(`/en_${screen.slice(1)}?id=${en}`)
    await phone.visit(`/en_${screen.slice(1)}?id=${zh}`)
    await expect.poll(() => phone.address).toBe(`${screen}?id=${zh}`)
  }
  // The last visit ended on the Chinese job. One step back gives the international one, so the
  // mistaken addresses were replaced in the history; had they stayed, going back would land on one
  // and be sent forward again.
  await phone.browser.goBack()
  await expect.poll(() => phone.address).toContain('/en_packageJichu/recruitment/recruitmentDetails')
})

test('the editions lead to each other', async ({ phone }) => {
  await phone.open(SHELL)
  await phone.screen.getByLabel('Close').click()
  await phone.screen.getByLabel('Language').click()
  await phone.tap('Switch to China')
  await expect.poll(() => phone.address).toBe('/pages/index/index')
  // Position 0 is the first history entry: after the switch, going back doesn't return to the
  // other edition.
  expect(await phone.browser.evaluate(() => history.state.position)).toBe(0)

  await phone.open('/en_packageJichu/language/language?state=zh')
  await phone.tap('切换到国际版')
  await expect(tab(phone, 'Index')).toBeVisible()
  await expect.poll(() => phone.browser.evaluate(() => history.state.position)).toBe(0)

  // An enterprise that signed up in the Chinese edition is edited there.
  await phone.signIn()
  await phone.open('/en_packageForm/enterprise/enterpriseForm3?id=1')
  await expect.poll(() => phone.address).toBe('/packageForm/enterprise/enterpriseForm3?id=1')
  // A filled category shows that the record was loaded after the change of address, not just an
  // empty form opened.
  await expect(phone.field('请选择企业类别')).not.toHaveValue('')
})
