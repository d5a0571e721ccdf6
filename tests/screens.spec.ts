import type { Phone } from './app'
import { news } from '../server/features/news/news'
import { order } from '../server/features/order/order'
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
  const han = /\p{Script=Han}/u
  const found = [screen.getByText(han), screen.getByPlaceholder(han), screen.getByAltText(han), screen.getByLabel(han)]
  const elements = await Promise.all(found.map(each => each.evaluateAll(all => all.map(({ outerHTML }) => outerHTML))))
  return elements.flat()
}

const folders = [...new Set(Object.keys(pages).map(path => path.split('/')[1]))]

for (const folder of folders) {
  test(`every screen in ${folder} opens whole, and in its language`, async ({ phone, server }) => {
    const { use } = server.platform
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
    }
    const errors: string[] = []
    phone.browser.on('pageerror', ({ message }) => errors.push(message))
    phone.browser.on('console', message => message.type() === 'error' && !message.text().startsWith('Failed to load resource') && errors.push(message.text()))

    await phone.signIn(folder.startsWith('en_') ? BUYER : 1)
    await phone.open('/packageManage/setup/index')
    for (const path of Object.keys(pages).filter(path => path.startsWith(`/${folder}/`))) {
      for (const query of queries[path] ?? [isInternational(path) ? '' : 'id=1&type=1&state=1&status=1&uuid=2&code=1&rid=1&index=0']) {
        const address = `${path}?${query}`
        await phone.visit(address)
        await expect(phone.screen.locator('.lines:visible, .van-loading:visible:not(footer *)'), address).toHaveCount(0)
        expect.soft(errors.splice(0), address).toEqual([])
        await expect.soft(phone.screen, address).not.toContainText(/undefined|NaN|\[object/)
        if (isInternational(path) && !chineseScreens.test(path))
          expect.soft(await chineseOf(phone), address).toEqual([])
      }
    }
  })
}
