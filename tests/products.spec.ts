/*
 * Publishes, searches, asks about and edits products, checking both the screen and the server's
 * own product list. Much of it concerns the description, which is written in a separate editor,
 * kept as HTML, and shown in the form as plain text with a picture's alternative text in its
 * place. The other tests follow the drafts, the browser's history and the search conditions that
 * the app has to carry from page to page.
 */
import { supply } from '../server/features/supply/supply'
import { sharp } from '../server/sharp'
import { expect, test } from './app'

const FORM = '/packageForm/supply/supplyForm'
const MINE = '/packageManage/supply/gl-supply'

test('a product is published once, found by its category, asked about and answered', async ({ phone, friend, server }) => {
  const { products } = server.platform.use(supply)
  // The list is live and grows with the publication, so its length is taken now.
  const before = products.all.length
  const name = '防静电 A&B 100% 托盘'

  await phone.signIn(1)
  await phone.open(FORM)
  await phone.button('保存').click()
  await expect(phone.toast).toHaveText('请上传产品封面')
  await phone.setPicture('上传封面')
  await phone.choosePictures(() => phone.screen.getByLabel('上传产品图').click())
  await phone.field('请输入产品名称').fill(name)
  await phone.field('请选择产品类别').click()
  await phone.tap('设备')
  await phone.button('确定').click()
  // Typed key by key, as on a keyboard. The comma has to become a decimal point: '3,50' is stored
  // as '3.50'.
  await phone.field('请输入产品价格').pressSequentially('3,50')
  await phone.field(/请输入产品型号/).fill('T-1')
  await phone.field(/请输入产品规格/).fill('300×200')

  await phone.field('请输入产品详情').click()
  const text = phone.screen.locator('[contenteditable=true]')
  await text.click()
  // Bold is switched on before typing and centring applies to the paragraph, which gives the
  // nested p and strong expected in the stored text.
  await phone.button('加粗').click()
  await phone.browser.keyboard.type('可重复使用')
  await phone.button('居中').click()
  await phone.choosePictures(() => phone.button('插入图片').click())
  await phone.browser.getByRole('button', { name: '完成' }).click()
  await expect(text.getByAltText('图像')).toBeVisible()
  // The text hasn't been saved yet, so the editor must restore it from a draft. The picture has no
  // text of its own; that it survived shows in the form, where its alternative text makes the
  // second line.
  await phone.browser.reload()
  await expect(text).toHaveText('可重复使用')
  await phone.button('保存').click()
  await expect(phone.field('请输入产品详情')).toHaveValue('可重复使用\n图像')
  await expect(phone.field('请选择产品类别')).toHaveValue(/^设备/)

  await phone.field('请选择所在城市').click()
  await phone.button('确定').click()
  await phone.button('保存').click()
  await expect(phone.toast).toHaveText('选择价格单位')
  await phone.button('选择价格单位').click()
  await phone.takeWheels()
  // A lost answer and a double tap together could each cause a second product; the list may grow
  // by one only.
  await phone.loseAnswer(/product\/set/)
  await phone.button('保存').dblclick()
  await expect.poll(() => phone.address).toBe(MINE)
  await expect(phone.screen.getByRole('article').first()).toContainText(name)
  expect(products.all).toHaveLength(before + 1)
  // The new product stands first in the list.
  expect(products.all[0]).toMatchObject({ pro_price: '3.50', pro_unit: '元/片', s_county: '荔湾区' })
  expect(products.all[0].pro_desc).toMatch(/^<p style="text-align: center;"><strong>可重复使用<\/strong><img src="http.+" alt="图像"><\/p>$/)

  await friend.signIn(2)
  await friend.open('/packageJichu/supply/supplyList')
  await friend.button('类别').click()
  await friend.button('设备').click()
  await friend.button('确定').click()
  // Waits until the filter has taken effect, by a product that doesn't belong to the chosen
  // category.
  await expect(friend.screen).not.toContainText('人工石墨散热片')
  await friend.tap(name)
  await expect(friend.screen.getByAltText('图像')).toBeVisible()
  await friend.button('收藏').click()
  await friend.button('一键询价').click()
  await friend.field('请填写咨询信息').fill('有黑色的吗？')
  await friend.button('保存').click()
  await expect(friend.screen.getByText('13800000001')).toBeVisible()
  // The next inquiry is another one.
  await friend.browser.goBack()
  await friend.button('一键询价').click()
  await expect(friend.field('请填写咨询信息')).toHaveValue('')

  await phone.open('/packageManage/supply/supply-ask-list')
  await phone.tap('咨询我的')
  await phone.tap('有黑色的吗？')
  await phone.button('回复信息').click()
  await phone.button('提交回复').click()
  await expect(phone.toast).toHaveText('请填写回复的信息')
  await phone.field('请输入您要回复的信息').fill('有，现货')
  await phone.button('提交回复').click()
  await expect(phone.screen.getByText('有，现货')).toBeVisible()
  // The friend has stayed on the inquiry form and does nothing, so the news has to reach an open
  // page.
  await expect(friend.browser.getByText('您的咨询有新回复')).toBeVisible()
  // Once answered, an inquiry offers no second reply.
  await expect(phone.button('回复信息')).toBeHidden()

  await friend.open('/packageManage/supply/supply-ask-list')
  await friend.tap(name)
  await expect(friend.screen.getByText('有，现货')).toBeVisible()
  await friend.open('/packageManage/supply/sc-supply')
  await expect(friend.screen.getByRole('article').first()).toContainText(name)

  await phone.open(MINE)
  await phone.card(name).getByText('删除').click()
  await phone.agree()
  await expect(phone.card(name)).toBeHidden()
  await phone.open('/packageJichu/supply/supplyList')
  // A list that has begun to show products makes the absence checked next mean something.
  await expect(phone.screen.getByRole('article').first()).toBeVisible()
  await expect(phone.card(name)).toBeHidden()
})

test('a finger moves what is to be seen of a picture into its frame', async ({ phone }) => {
  const colour = (background: string, height: number) => sharp({ create: { width: 600, height, channels: 3, background } }).jpeg()
  // A picture 600 wide and 1200 high with a blue square of 600 laid on its lower end: the upper
  // half is red, the lower half blue.
  const redAboveBlue = await colour('red', 1200).composite([{ input: await colour('blue', 600).toBuffer(), gravity: 'south' }]).toBuffer()
  await phone.signIn()
  await phone.open(FORM)
  await phone.button('上传封面').click()
  await phone.choosePhoto(() => phone.browser.getByText('从相册中选择').click(), redAboveBlue)
  const done = phone.browser.getByRole('button', { name: '完成' })
  await expect(done).toBeEnabled()
  // Moves the finger from 600 up to 200, which pulls the lower, blue part into view.
  await phone.swipe(600, 200)
  await done.click()
  // Fetches the finished cover from the address the form shows, so what is measured is the cut
  // picture and not the chosen one.
  const cover = await phone.browser.request.get(await phone.button('上传封面').locator('img').evaluate((image: HTMLImageElement) => image.src))
  const { dominant } = await sharp(await cover.body()).stats()
  // Colours run from 0 to 255, so a lead of 200 means the main colour is an almost pure blue. A
  // cover cut from the red half would fail.
  expect(dominant.b).toBeGreaterThan(dominant.r + 200)
})

test('an older text keeps its lines and the platform\'s pictures when it is edited, and another\'s script runs nowhere', async ({ phone, server }) => {
  // The record is live: the loop writes an old text straight into it and later reads what the app
  // saved.
  const product = server.platform.use(supply).products.all.find(({ uuid, edition }) => uuid === 37 && edition === 'en')!
  await phone.signIn(37)
  const { origin } = new URL(phone.browser.url())
  // Each row gives the text as stored, as the form shows it, and as saved after opening and
  // closing the editor unchanged. Plain lines become paragraphs with & and < escaped, a script and
  // a picture from elsewhere are dropped, and the platform's own picture gets its full address.
  for (const [stored, shown, saved] of [
    ['Black & white\nfrom < 1 mm', 'Black & white\nfrom < 1 mm', '<p>Black &amp; white</p><p>from &lt; 1 mm</p>'],
    ['<p>Samples<img src="x" onerror="document.title = 1"></p><script>document.title = 1</script>', 'Samples', '<p>Samples</p>'],
    // What is pasted from elsewhere may lead nowhere.
    ['<p>Tape<img src="//:0"></p>', 'Tape', '<p>Tape<img src="http://:0"></p>'],
    ['<p><img src="/static/image/logo.png" alt="Foam"></p>', 'Foam', `<p><img src="${origin}/static/image/logo.png" alt="Foam"></p>`],
  ]) {
    product.pro_desc = stored
    await phone.open('/en_packageManage/supply/gl-supply')
    await phone.button('Edit').first().click()
    await expect(phone.field('Please enter product content')).toHaveValue(shown)
    await phone.field('Please enter product content').click()
    // The editor must be open before the fast tap, or the tap would find the form's button
    // instead.
    await phone.screen.locator('[contenteditable=true]').waitFor()
    // The form's own button lies below the editor's.
    await phone.tapFast(phone.button('Save'))
    // Still on the form: the tap that closed the editor mustn't also have saved the product and
    // left.
    expect(phone.address).toContain('supplyForm')
    await phone.button('Save').click()
    await expect.poll(() => product.pro_desc).toBe(saved)
    // The script and the picture's error handler in the second row would both set the title to 1.
    expect(await phone.browser.title()).not.toBe('1')
  }
})

test('a new product begins with its own draft, not with what was written for another', async ({ phone }) => {
  const description = phone.field('请输入产品详情')
  const text = phone.screen.locator('[contenteditable=true]')
  // Writes in the editor and returns to the form without saving the product, so the words exist
  // only as a draft.
  const write = async (words: string) => {
    await description.click()
    await text.fill(words)
    await phone.button('保存').click()
    await expect(description).toHaveValue(words)
  }
  await phone.signIn()
  await phone.open(FORM)
  await write('新品')
  await phone.open(`${FORM}?id=1`)
  // Product 1 shows its own stored text, not the words just drafted for a new one.
  await expect(description).toHaveValue(/产品特点/)
  await write('旧品')
  await phone.open(FORM)
  // The draft for product 1 hasn't replaced the one for a new product.
  await expect(description).toHaveValue('新品')
})

test('after saving a product, forward leads to it once more, not to another list', async ({ phone }) => {
  await phone.signIn()
  await phone.open('/packageManage/setup/index')
  // `visit` adds to the history, so it now runs from the settings over the list to the form.
  await phone.visit(MINE)
  await phone.visit(`${FORM}?id=1`)
  await phone.field('请输入产品名称').fill('改过的产品')
  await phone.button('保存').click()
  await expect(phone.screen.getByText('改过的产品')).toBeVisible()
  // Works only if saving went back to the list. Had it opened the list as a new entry, there would
  // be nothing ahead to go forward to.
  await phone.browser.goForward()
  await expect(phone.field('请输入产品名称')).toHaveValue('改过的产品')
})

test('a pull-down takes back the place, not what is searched for', async ({ phone }) => {
  // For each request of the list, the word, category and province it asked for. The listener is
  // set before the page opens, so the first request is recorded too.
  const asked: (string | null)[][] = []
  phone.browser.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url())
    if (pathname.endsWith('Product/getItem'))
      asked.push(['keywords', 'cate_id_0', 's_province'].map(name => searchParams.get(name)))
  })
  await phone.open('/packageJichu/supply/supplyList?keywork=模切&cate_id_0=1&cate_title=原材料')
  await phone.button('城市').click()
  await phone.button('确定').click()
  await expect.poll(() => asked.at(-1)).toEqual(['模切', '1', '广东省'])
  await expect(phone.button('确定')).toBeHidden()

  await phone.pullDown()
  // The province is now sent empty, while the word and the category, which came with the page's
  // address, are still asked for.
  await expect.poll(() => asked.at(-1)).toEqual(['模切', '1', ''])
  await expect(phone.button('原材料')).toBeVisible()
})
