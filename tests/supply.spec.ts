/*
 * Checks the supply tab's categories, the product list's address they lead to, and where the
 * release tab sends different users. Category answers are replaced or cut off at the network, so
 * the tests decide what the screen gets to know. Addresses are polled, because navigation finishes
 * some time after the tap.
 */
import type { Phone } from './app'
import { parseAddress } from '../src/platform/pages/address'
import { expect, test } from './app'

const SUPPLY = '/pages/index/supply'
const CATEGORIES = '**/api/v3.product/getCategory*'

/**
 * Matches two elements at once, the main category and the one below it. `toHaveText` with an array
 * wants exactly these, in this order.
 */
const selected = ({ screen }: Phone) => screen.locator('[aria-current=true]')
const section = ({ browser, screen }: Phone, title: string) => screen.locator('section').filter({ has: browser.getByRole('heading', { name: title, exact: true }) })

test('list and selection follow each other', async ({ phone }) => {
  const { browser, screen } = phone
  // Asks for motion, as the next step watches the list while it scrolls.
  await browser.emulateMedia({ reducedMotion: 'no-preference' })
  await phone.open(SUPPLY)
  await expect(selected(phone)).toHaveText(['原材料', '优质企业'])

  // On its way the list passes other categories, which must not light up.
  const seen = await screen.getByRole('button', { name: '服务' }).evaluate(async (button: HTMLElement) => {
    button.click()
    const titles = new Set<string>()
    for (let frame = 0; frame < 60; frame++) {
      await new Promise(requestAnimationFrame)
      titles.add(button.parentElement!.querySelector('[aria-current=true]')!.textContent.trim())
    }
    return [...titles]
  })
  expect(seen).toEqual(['服务'])
  await expect(section(phone, '软件')).toBeInViewport({ ratio: 0.99 })

  // Wheel events go to whatever lies under the mouse, so it has to be over the list first.
  await section(phone, '软件').hover()
  await browser.mouse.wheel(0, -100)
  await expect(selected(phone)).toHaveText(['刀模工具', '配件'])
  await browser.mouse.wheel(0, 5000)
  await expect(selected(phone)).toHaveText(['其他', '优质企业'])

  await phone.tap('设备')
  await screen.getByRole('button', { name: '检测设备' }).click()
  await expect(selected(phone)).toHaveText(['设备', '检测设备'])
  await expect(section(phone, '检测设备')).toBeInViewport({ ratio: 0.99 })
})

test('chips and search ask the product list for exactly what they say', async ({ phone }) => {
  const { browser } = phone
  // Nearly every sign here has a meaning in a query, so a missed encoding would change or cut the
  // title.
  const odd = 'PE&PP #1 = 50%+?'
  const leaf = { id: 700, pid: 70, title: `${odd} 卷材` }
  await browser.route(CATEGORIES, route => route.fulfill({ json: { code: 200, data: [{ id: 7, title: '薄膜', children: [{ id: 70, title: odd, children: [leaf] }] }] } }))
  await phone.open(SUPPLY)

  const search = async (text: string) => {
    await phone.field('请输入搜索关键词').fill(text)
    await browser.keyboard.press('Enter')
  }
  const ways = [
    [() => phone.tap('全部'), { cate_id_0: '7', cate_id_1: '70', cate_id_2: '', cate_title: odd }],
    [() => phone.tap(leaf.title), { cate_id_0: '7', cate_id_1: '70', cate_id_2: '700', cate_title: leaf.title }],
    [() => search(odd), { keywork: odd }],
    [() => search(''), { keywork: '' }],
  ] as const
  for (const [act, query] of ways) {
    await act()
    // The route is in the hash, whose `#` is cut off before parsing. `toEqual` also rejects
    // parameters that weren't expected.
    await expect.poll(() => parseAddress(new URL(browser.url()).hash.slice(1))).toEqual({ path: '/packageJichu/supply/supplyList', query })
    await browser.goBack()
    await expect.poll(() => phone.address).toBe(SUPPLY)
  }
})

test('categories can be asked for again, and once known need no server', async ({ phone }) => {
  const { browser } = phone
  // The first load and the first retry fail; the second retry gets through.
  await browser.route(CATEGORIES, route => route.abort(), { times: 2 })
  await phone.open(SUPPLY)
  await phone.tap('重新加载')
  await phone.tap('重新加载')
  await expect(selected(phone)).toHaveText(['原材料', '优质企业'])

  // Without `times` this holds for every further request, so the categories can only come from
  // what was kept.
  await browser.route(CATEGORIES, route => route.abort())
  await phone.open(SUPPLY)
  await expect(selected(phone)).toHaveText(['原材料', '优质企业'])
})

const CERTIFY = '/packageManage/enterprise/wd-qiye'
const SIGN_IN = '/packageLogin/login/login'

// Each row becomes a test of its own. A visitor has no user number and so skips the sign-in.
for (const [who, user, targets] of [
  ['a visitor', undefined, { 发布简历: SIGN_IN, 发布订单: SIGN_IN }],
  ['a user without a certified enterprise', 3, { 发布库存: '/packageKuCun/app-kc?index=2', 发布产品: CERTIFY }],
  ['a certified enterprise', 1, { 发布产品: '/packageForm/supply/supplyForm' }],
] as const) {
  test(`where the release tab leads ${who}`, async ({ phone }) => {
    if (user)
      await phone.signIn(user)
    for (const [tile, target] of Object.entries(targets)) {
      await phone.open('/pages/index/release')
      await phone.tap(tile)
      if (target === CERTIFY)
        await expect(phone.browser.getByText('请先认证企业')).toBeVisible()
      await expect.poll(() => phone.address).toBe(target)
    }
  })
}
