/*
 * Compares the public board of orders with what the server's store holds. The expected titles are
 * worked out from the store with the same filters that the test then sets on the phone, and the
 * board is read page by page, ten orders at a time. Several tests change the store or the network
 * while the board is open, to see that late, repeated or outdated answers don't show. As `titles`
 * reads without waiting, it is polled until the board has settled or called after scrolling to the
 * end.
 */
import type { Platform } from '../server/platform'
import type { Phone } from './app'
import { order } from '../server/features/order/order'
import { expect, test } from './app'

const address = '/pages/index/order'

/** The Chinese board as the server has it. */
function boardOf(platform: Platform) {
  // An order is on the board when its `is_delete` is 1. The filter keeps the order of the store,
  // so the first ten here are the first page there.
  return platform.use(order).orders.all.filter(({ edition, is_delete }) => edition === 'zh' && is_delete === 1)
}

/** The titles of the orders on the board, advertisements left out. */
function titles({ screen }: Phone) {
  // Advertisements are articles without a time. The last child of the heading is the title alone,
  // without what may stand before it.
  return screen.locator('article:has(time) h3 :last-child').allTextContents()
}

/** Scrolls on until the board has ended. */
async function scrollToEnd({ screen }: Phone) {
  // Each page that arrives puts new articles below the last one, so scrolling has to be repeated.
  // The short timeout ends a round quickly if the closing line isn't there yet.
  await expect(async () => {
    await screen.getByRole('article').last().scrollIntoViewIfNeeded()
    await expect(screen.getByText('已经没有更多内容啦')).toBeVisible({ timeout: 100 })
  }).toPass()
}

test('filters work together, and only the last answer counts', async ({ phone, server }) => {
  // Status 0 is what the tab 进行中 shows. The search covers three fields; since it is a single
  // character, joining them can't create a match across two of them.
  const wanted = boardOf(server.platform)
    .filter(({ status, title, content, order_cate_name }) => status === 0 && (title + content + order_cate_name).includes('胶'))
    .map(({ title }) => title)

  // Catches the request without a status that the board sends on opening, so it has to stand
  // before `open`. Its answer will come after that of the filtered request.
  const letFirstCome = await phone.delay(/order\/getItem.*status=&/)
  await phone.open(address)
  await phone.tap('进行中')
  await phone.field('请输入搜索关键词').fill('胶')
  await phone.browser.keyboard.press('Enter')
  await expect.poll(() => titles(phone)).toEqual(wanted.slice(0, 10))

  // The late answer belongs to a question nobody asks any more. If it were taken, unfiltered
  // orders would replace or mix with the filtered ones.
  await letFirstCome()
  await scrollToEnd(phone)
  expect(await titles(phone)).toEqual(wanted)
})

test('a status counts for the whole country, a place for every status, and a pull-down takes back all of it', async ({ phone }) => {
  const { browser, screen } = phone
  const pressed = screen.locator('[aria-pressed=true]')
  // The buttons are labelled with what is chosen, so the pattern has the names from before and
  // after a choice. It is anchored to leave out buttons that merely contain one of these words.
  const filters = screen.getByRole('button', { name: /^(城市|广东省|筛选|其他)$/ })
  await phone.open(address)
  await phone.tap('进行中')
  await phone.tap('城市')
  // Confirmed without touching the list, the sheet yields 广东省, and the status falls back to all.
  // Choosing a status afterwards clears the place in turn; a category is kept beside either.
  await phone.button('确定').click()
  await expect(pressed).toHaveText('全部')
  await expect(filters).toHaveText(['广东省', '筛选'])
  await phone.tap('进行中')
  await expect(filters).toHaveText(['城市', '筛选'])

  await phone.button('筛选').click()
  await screen.getByRole('radio', { name: '其他' }).click()
  await phone.button('确定').click()
  await expect(filters).toHaveText(['城市', '其他'])
  await phone.field('请输入搜索关键词').fill('胶')
  // A sheet that is still closing would catch the pull in place of the board.
  await expect(screen.locator('.van-overlay:visible')).toHaveCount(0)
  const asked = browser.waitForRequest(/order\/getItem/)
  await phone.pullDown()
  // Joins the values of all parameters. Only `1` is left if one of them is 1 and the others are
  // empty; a status, category or search word still being sent would add to it.
  expect([...new URL((await asked).url()).searchParams.values()].join('')).toBe('1')
  await expect(pressed).toHaveText('全部')
  await expect(filters).toHaveText(['城市', '筛选'])
  await expect(phone.field('请输入搜索关键词')).toHaveValue('')
})

test('every order comes once, while others are published', async ({ phone, server }) => {
  const { orders } = server.platform.use(order)
  const wanted = boardOf(server.platform).map(({ title }) => title)
  await phone.open(address)
  await expect.poll(() => titles(phone)).toEqual(wanted.slice(0, 10))

  const { id, create_at, ...first } = orders.all[0]
  // A copy of the newest order without its id and time, put in front. All others move down by one:
  // the tenth, already shown, is now the first of the next ten and would come twice if pages were
  // merely counted off.
  orders.add({ ...first, title: '刚刚发布的订单' })
  await scrollToEnd(phone)
  expect(await titles(phone)).toEqual(wanted)
})

test('who comes back the next morning finds the newest orders first', async ({ phone, server }) => {
  const { orders } = server.platform.use(order)
  // Must come before the page is opened, so that the app reads the false clock from the start. The
  // ten hours then pass at once.
  await phone.browser.clock.install()
  await phone.open(address)
  await phone.answered()
  await phone.putAway()
  const { id, create_at, ...first } = orders.all[0]
  orders.add({ ...first, title: '刚刚发布的订单' })
  await phone.browser.clock.fastForward('10:00:00')
  await phone.comeBack()
  await expect(phone.card('刚刚发布的订单')).toBeVisible()
})

test('who has switched advertisements off sees none, nor that of last time', async ({ phone }) => {
  const ads = phone.screen.getByText('推荐', { exact: true })
  await phone.open(address)
  await expect(ads).toHaveCount(1)

  await phone.browser.evaluate(() => localStorage.setItem('personalize', 'false'))
  // With no answer from the network, the ten titles below can only come from what the phone kept
  // of the first visit. That had an advertisement in it, which must not be shown again.
  await phone.browser.route(/order\/getItem/, route => route.abort())
  await phone.open(address)
  await expect.poll(() => titles(phone)).toHaveLength(10)
  await expect(ads).toHaveCount(0)

  await phone.browser.unroute(/order\/getItem/)
  // With the network back, fresh answers have to leave advertisements out too, down to the end of
  // the board.
  await phone.tap('进行中')
  await scrollToEnd(phone)
  await expect(ads).toHaveCount(0)
})

test('advertisements go from an open board as soon as they are switched off', async ({ phone }) => {
  const ads = phone.screen.getByText('推荐', { exact: true })
  await phone.open(address)
  await expect(ads).toHaveCount(1)

  await phone.visit('/packageManage/setup/personalize')
  await phone.screen.getByRole('switch').click()
  await phone.browser.goBack()
  // The board was open underneath all the time and isn't loaded anew by the test. Ten titles show
  // that it is back and filled, so that the missing advertisement means something.
  await expect.poll(() => titles(phone)).toHaveLength(10)
  await expect(ads).toHaveCount(0)
})

test('a shared board carries a picture of its orders', async ({ phone }) => {
  await phone.open(address)
  await expect.poll(() => titles(phone)).toHaveLength(10)
  await phone.screen.getByLabel('分享').click()
  await expect(phone.screen.getByText('生成海报')).toBeHidden()
  await phone.tap('微信')

  const picture = phone.browser.getByRole('dialog').filter({ hasText: '您的好友邀您来Korvane平台接单了' }).locator('img')
  const { width, height, dark } = await picture.evaluate(async (image: HTMLImageElement) => {
    // Before the image is decoded its natural size may be 0 and there would be nothing to draw.
    await image.decode()
    const { naturalWidth: width, naturalHeight: height } = image
    const context = new OffscreenCanvas(width, height).getContext('2d')!
    context.drawImage(image, 0, 0)
    const { data } = context.getImageData(0, 0, width, height)
    // Each pixel takes four values, red, green, blue and opacity, so an index with remainder 1 is
    // a green one. Counting those below 90 gives the dark pixels: of 1170 × 936 = 1,095,120, at
    // least 10,952 must be dark. A picture without its texts would have the right size but fail
    // here.
    return { width, height, dark: data.filter((value, index) => index % 4 === 1 && value < 90).length / (width * height) }
  })
  expect([width, height]).toEqual([1170, 936])
  // the share of the picture that its texts cover
  expect(dark).toBeGreaterThan(0.01)
})
