/*
 * Opens the registered screens one after another, with one test for each top folder of their
 * paths, and checks that they settle without errors or broken text. An address is a path with a
 * query, taken from a table of special cases or else from usualQuery. Listeners gather errors in
 * one array, which is emptied after each address. International screens are also searched for
 * Chinese text, apart from those excepted by a pattern.
 */
import type { Phone } from './app'
import { news } from '../server/features/news/news'
import { order } from '../server/features/order/order'
import { auditions } from '../server/features/recruitment/auditions'
import { recruitment } from '../server/features/recruitment/recruitment'
import { resume } from '../server/features/resume/resume'
import { supply } from '../server/features/supply/supply'
import { pages } from '../src/pages'
import { isInternational } from '../src/platform/edition'
import { expect, test } from './app'

const BUYER = 37

/** Screens that are Chinese in both editions. */
const chineseScreens = /enlogin\/success|orderDesc|enterprise\/dynamics|recruitment\/xieyi/

/** The elements of a screen that show or carry a Chinese text. */
async function chineseOf({ screen }: Phone) {
  // Script=Han is a Unicode property, which a pattern understands only with the u flag.
  const han = /\p{Script=Han}/u
  const found = [screen.getByText(han), screen.getByPlaceholder(han), screen.getByAltText(han), screen.getByLabel(han)]
  // The elements live in the browser, so their HTML is returned as strings, which also lets a
  // failure show what was found. evaluateAll does not wait: the screen must have settled before.
  // An element that two of the locators match is listed twice.
  const elements = await Promise.all(found.map(each => each.evaluateAll(all => all.map(({ outerHTML }) => outerHTML))))
  return elements.flat()
}

/** Records of Chen's, by the screens that show them; of the other kinds the first is. */
const own: [RegExp, number][] = [[/mianshi/, 36], [/(?:Form|Manage)\/order/, 53], [/device|specialBuy|recruitment/, 3], [/Transfer|specialSell/, 2]]

function usualQuery(path: string) {
  // The first matching pattern wins, so a path with both mianshi and recruitment gets 36, not 3. A
  // path that matches none gets 1.
  const id = own.find(([screens]) => screens.test(path))?.[1] ?? 1
  return isInternational(path) ? '' : `id=${id}&auditionId=36&order=KC000003&type=1&state=1&status=1&uuid=2&code=1&rid=1&index=0`
}

/**
 * '/packageJichu/search/list' splits into '', 'packageJichu', 'search' and 'list', so index 1 is
 * the folder. The Set leaves one entry, and so one test, per folder.
 */
const folders = [...new Set(Object.keys(pages).map(path => path.split('/')[1]))]

for (const folder of folders) {
  test(`every screen in ${folder} opens whole, and in its language`, async ({ phone, server }) => {
    const { use } = server.platform
    // Looks up an English record's id at run time, on request one that belongs to the given user.
    // If there is none, the test fails here with a TypeError.
    const first = (records: { all: { id: number, edition: string, uuid: number }[] }, user?: number) =>
      `id=${records.all.find(({ edition, uuid }) => edition === 'en' && (!user || uuid === user))!.id}`
    const queries: Record<string, string[]> = {
      '/en_pages/en_app': ['index=0', 'index=1', 'index=2', 'index=3', 'index=4'],
      '/en_packageJichu/language/language': ['state=en'],
      '/en_packageJichu/order/orderDetails': [first(use(order).orders)],
      '/en_packageJichu/enterprise/enterpriseDetails': ['id=17'],
      '/en_packageJichu/recruitment/recruitmentDetails': [first(use(recruitment).jobs)],
      '/en_packageJichu/recruitment/report1': ['state=1'],
      '/en_packageJichu/jianli/jianliDetails': [first(use(resume).resumes)],
      '/en_packageJichu/supply/supplyDetails': [first(use(supply).products)],
      '/en_packageJichu/news/newsDetails': [first(use(news).articles)],
      '/en_packageManage/order/order-state': [first(use(order).orders, BUYER)],
      '/en_packageManage/supply/supply-ask-details': ['id=49'],
      '/en_packageManage/recruitment/gl-recruitment-details': ['id=22'],
      '/en_packageManage/recruitment/deliverDetails': ['auditionId=65'],
      '/en_packageManage/recruitment/mianshiState': ['id=65'],
      '/en_packageManage/jianli/wd-mianshi': ['id=65'],
      '/packageJichu/baogao/baogaoPDF': ['id=100'],
      '/packageKuCun/packageManage/sellAdmin/duyDetails': ['order=KC000005'],
    }
    // Who hires has been invited by nobody.
    use(auditions).auditions.get(36).uuid = 1
    // Each audition gets the uuid of the user who signs in below: 36 goes with user 1 and
    // usualQuery, 65 with BUYER and the en_ addresses above that name it.
    use(auditions).auditions.get(65).uuid = BUYER
    const errors: string[] = []
    phone.browser.on('pageerror', ({ message }) => errors.push(message))
    // The browser's own message about a failed load is skipped, since the response listener
    // records the same failure with its status and address.
    phone.browser.on('console', message => message.type() === 'error' && !message.text().startsWith('Failed to load resource') && errors.push(message.text()))
    phone.browser.on('response', response => response.status() >= 400 && errors.push(`${response.status()} ${response.url()}`))

    await phone.signIn(folder.startsWith('en_') ? BUYER : 1)
    await phone.open('/packageManage/setup/index')
    for (const path of Object.keys(pages).filter(path => path.startsWith(`/${folder}/`))) {
      // A path with several queries is opened once for each, as en_app is with index 0 to 4. An
      // international path without an entry gets one empty query.
      for (const query of queries[path] ?? [usualQuery(path)]) {
        const address = `${path}?${query}`
        await phone.visit(address)
        // This check is not soft: a screen that keeps loading ends the folder's test. Spinners
        // inside a footer do not count.
        await expect(phone.screen.locator('.lines:visible, .van-loading:visible:not(footer *)'), address).toHaveCount(0)
        // Not all that a screen asks for shows that it is on its way.
        await Promise.all((await phone.browser.requests()).map(request => request.response()))
        // splice(0) returns the errors and empties the array, so the next address starts with
        // none. The soft checks let the loop go on, and one run reports the other faulty screens
        // too.
        expect.soft(errors.splice(0), address).toEqual([])
        await expect.soft(phone.screen, address).not.toContainText(/undefined|NaN|\[object|内容不存在|没有权限|no longer exists|don't have permission/)
        if (isInternational(path) && !chineseScreens.test(path))
          expect.soft(await chineseOf(phone), address).toEqual([])
      }
    }
  })
}
