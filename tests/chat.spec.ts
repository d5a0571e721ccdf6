/*
 * Runs chats between two signed-in users in separate browsers, or between one user and the
 * platform, and compares the rows that either side shows. The server's features are called
 * directly to find rooms, write messages or end sessions, while the browser side goes through the
 * real controls. Sockets and requests are intercepted to lose, delay or refuse traffic at a chosen
 * moment. Such handlers are installed before the page connects, and the flags they read are
 * changed later to start a failure.
 */
import type { Platform } from '../server/platform'
import type { Phone } from './app'
import { chat } from '../server/features/chat/chat'
import { people } from '../server/features/people/people'
import { sessions } from '../server/sessions'
import { expect, test } from './app'

test.use({ permissions: ['microphone'] })

const rows = ({ screen }: Phone) => screen.getByRole('log').getByRole('listitem')
/**
 * The whole text has to match. Two rows with the same text would make the visibility checks fail
 * for ambiguity, so tests that repeat a text compare the list of rows instead.
 */
const bubble = (phone: Phone, text: string) => rows(phone).getByText(text, { exact: true })
const field = ({ screen }: Phone) => screen.getByLabel('消息', { exact: true })

/**
 * Returns once Enter is pressed, not once the message has been delivered, so callers wait for a
 * row, a toast or a request themselves.
 */
async function say(phone: Phone, text: string) {
  await field(phone).fill(text)
  await field(phone).press('Enter')
}

async function sendPicture(phone: Phone) {
  await phone.button('更多').click()
  await phone.choosePictures(() => phone.button('相册').click())
}

/** Signs a user in and opens the room with another. */
async function enter(phone: Phone, platform: Platform, user: number, other: number) {
  // The room's id comes from the server for this pair of users, so two calls with the users
  // swapped bring both sides into the same chat.
  const { room_id } = platform.use(chat).roomOf(user, other)
  await phone.signIn(user)
  await phone.open(`/packageJichu/friends/chat?rid=${room_id}&uuid=${other}&uname=${platform.use(people).get(other).username}`)
  // Typing may start only after the room's shortcuts are shown, so this wait ends the helper.
  await expect(phone.button('发厂家')).toBeVisible()
}

test('texts, pictures and voice reach the other side at once, in order, and stay', async ({ phone, friend, server }) => {
  await enter(phone, server.platform, 1, 3)
  await enter(friend, server.platform, 3, 1)
  // The three texts follow one another without waiting for delivery, which puts their order to the
  // test.
  for (const text of ['在吗', '报价单发我', '急'])
    await say(phone, text)
  await expect(rows(friend)).toHaveText(['在吗', '报价单发我', '急'])
  await say(friend, '马上')
  await expect(bubble(phone, '马上')).toBeVisible()

  await sendPicture(friend)
  const picture = rows(phone).getByLabel('图片').locator('img')
  // The width stays 0 until the browser has decoded the picture, so a value above 0 proves that
  // the file itself arrived and not just its element.
  await expect.poll(() => picture.evaluate((img: HTMLImageElement) => img.naturalWidth)).toBeGreaterThan(0)

  await phone.button('更多').click()
  await phone.button('语音').click()
  const talk = phone.button('按住说话')
  // Presses the button, waits until the page says that letting go will send, runs the given step
  // with the button still down, then releases. The step decides how long the recording lasts and
  // where the pointer is at the end.
  const hold = async (until: () => Promise<unknown>) => {
    await talk.hover()
    await phone.browser.mouse.down()
    await expect(phone.screen).toContainText('松开发送')
    await until()
    await phone.browser.mouse.up()
  }
  const { x, y } = (await talk.boundingBox())!
  // This recording is dragged to a point 90 pixels left of the button's edge before release, and
  // must not be sent. The next one is held in place for 2.3 seconds and is expected as a voice
  // message of at least 2 seconds.
  await hold(() => phone.browser.waitForTimeout(1300).then(() => phone.browser.mouse.move(x - 90, y, { steps: 3 })))
  await hold(() => phone.browser.waitForTimeout(2300))
  const voice = rows(friend).getByRole('button', { name: /^语音 [2-9]秒$/ })
  await voice.click()
  await expect(voice).toHaveAttribute('aria-pressed', 'true')
  // Nothing is clicked a second time: the button has to fall back to unpressed by itself when the
  // playback ends.
  await expect(voice).toHaveAttribute('aria-pressed', 'false')

  await friend.browser.reload()
  // Three texts, one reply, one picture and one voice message make 6, so the recording that was
  // dragged away has left no row, even after a reload.
  await expect(rows(friend)).toHaveCount(6)
})

test('what could not be sent says so; whatever breaks, it arrives once', async ({ phone, friend, server }) => {
  // While true, nothing from the server reaches the page. It is read at every message, so setting
  // it in the middle of a test takes effect on the open connection.
  let deaf = false
  await phone.browser.routeWebSocket(/./, (app) => {
    const platform = app.connectToServer()
    platform.onMessage(message => deaf || app.send(message))
    app.onMessage((message) => {
      platform.send(message)
      // The server has got it, but its answer is lost with the connection.
      if (deaf && String(message).includes('send_message')) {
        // Reset before closing, so that the connection the page opens next works normally and can
        // deliver what was lost.
        deaf = false
        app.close()
      }
    })
  })
  await enter(phone, server.platform, 1, 3)
  await enter(friend, server.platform, 3, 1)

  // The word check is cut off once, for this message alone, and the message must arrive
  // nevertheless.
  await phone.browser.route(/checkWord/, route => route.abort(), { times: 1 })
  await say(phone, '第一条')
  await expect(bubble(friend, '第一条')).toBeVisible()

  // One upload is refused with an error code inside an ordinary answer. Later uploads go through,
  // which lets the repeat below succeed.
  await phone.browser.route(/uploadImg/, route => route.fulfill({ json: { code: 400, msg: '文件过大' } }), { times: 1 })
  await sendPicture(phone)
  await expect(phone.button('发送失败，重新发送')).toBeVisible()
  await say(friend, '收到')
  // The empty string stands for the picture, whose row has no text. On the sender's side it keeps
  // its place before 收到 although it has failed.
  await expect(rows(phone)).toHaveText(['第一条', '', '收到'])
  await field(phone).fill('还没写完')
  await phone.browser.reload()
  await expect(field(phone)).toHaveValue('还没写完')
  await phone.button('发送失败，重新发送').click()
  await phone.browser.getByText('重新发送').click()
  // For the other side the picture comes after 收到, since it arrived only with the repeat.
  await expect(rows(friend)).toHaveText(['第一条', '收到', ''])

  deaf = true
  // The connection closes as soon as this message has been passed on, so the one after it is
  // written while the connection is breaking. Both lists below are exact, so a message delivered
  // twice would show as an extra row.
  await say(phone, '第二条')
  await say(phone, '第三条')
  await expect(rows(friend)).toHaveText(['第一条', '收到', '', '第二条', '第三条'])
  await expect(rows(phone)).toHaveText(['第一条', '收到', '', '第二条', '第三条'])

  await say(phone, '代开发票')
  await expect(phone.toast).toContainText('敏感词')
  await expect(field(phone)).toHaveValue('代开发票')
  // Still the five rows from before: the refused text stays in the field and adds none.
  await expect(rows(phone)).toHaveCount(5)
})

test('a platform that doesn\'t know repeats gets each message once, too', async ({ phone, server }) => {
  let letIn!: () => void
  let login: Promise<void>
  // Makes a new barrier for sign-ins and stores the function that lifts it in letIn. The socket
  // handler reads the current barrier when a login message comes, so this has to be called before
  // the connection that should wait.
  const keepOut = () => login = new Promise(resolve => letIn = resolve)
  keepOut()
  let deaf = false
  /** so many messages still arrive before the network goes */
  let arriving = Infinity
  await phone.browser.routeWebSocket(/./, (app) => {
    const platform = app.connectToServer()
    // Kept for each connection: the latest message list as the platform sent it, before it is
    // delayed.
    let list = ''
    platform.onMessage((message) => {
      if (deaf)
        return
      const isList = String(message).includes('get_message_list')
      // A long list takes its time: one that doesn't hold the latest message yet comes after the word that it has arrived.
      setTimeout(() => app.send(message), isList ? 1500 : 0)
      if (isList)
        list = String(message)
      else if (list && String(message).includes('"send_message"'))
        setTimeout(() => app.send(list), 10)
    })
    app.onMessage(async (text) => {
      // The send_id is removed before anything is passed on, so the platform can't recognise a
      // repeated message by it and the page has to find out for itself what has arrived.
      const { send_id, ...message } = JSON.parse(String(text))
      if (message.type === 'login')
        await login
      // Counts messages with a send_id only. With arriving at 1, the first gets through and leaves
      // 0; the second finds 0, is not passed on, closes the connection and leaves -1. Infinity
      // stays Infinity however often it is lowered.
      if (send_id && arriving-- === 0)
        return app.close()
      platform.send(JSON.stringify(message))
      if (deaf && send_id) {
        deaf = false
        app.close()
      }
    })
  })
  await enter(phone, server.platform, 1, 3)
  // The wait is registered before the message is written, as the answer could otherwise come
  // unnoticed. Once it has come, the unfinished login is what still holds the message back.
  const checked = phone.browser.waitForResponse(/checkWord/)
  await say(phone, '好的')
  await checked
  await expect(phone.screen.getByLabel('发送中')).toBeVisible()
  letIn()
  await expect(rows(phone)).toContainText(['好的', '您好'])

  deaf = true
  // The same text as the earlier message, already in the list with its reply. The page has to see
  // that this is a second message and neither a repeat nor an answer to the first.
  await say(phone, '好的')
  await say(phone, '明天见')
  const all = ['好的', /^您好/, '好的', /^您好/, '明天见', /^您好/]
  await expect(rows(phone)).toHaveText(all)

  // The open connection has passed its login already, so the barrier holds back the connections
  // after it. 再见 reaches the platform but its answer is lost, and 谢谢 can't go out before letIn is
  // called.
  keepOut()
  deaf = true
  await say(phone, '再见')
  await say(phone, '谢谢')
  // The flag falls when the message has been passed on and the connection closed. Reloading
  // earlier could stop it before the platform had it.
  await expect.poll(() => deaf).toBe(false)
  await phone.browser.reload()
  letIn()
  await expect(rows(phone)).toHaveText([...all, '再见', '谢谢', /^您好/])

  keepOut()
  arriving = 1
  // Two equal messages, of which the first arrives and the second doesn't. After the reload,
  // exactly one of them has to be sent again, so that the list ends with two.
  await say(phone, '好')
  await say(phone, '好')
  await expect.poll(() => arriving).toBe(-1)
  await phone.browser.reload()
  letIn()
  await expect(rows(phone)).toHaveText([...all, '再见', '谢谢', /^您好/, '好', '好', /^您好/])
})

test('who can\'t reach the chats reads so, and a chat opens once they are there again', async ({ phone }) => {
  let away = true
  // While away is true, connections are closed at once. Otherwise connectToServer without handlers
  // passes messages on in both directions.
  await phone.browser.routeWebSocket(/./, app => away ? app.close() : void app.connectToServer())
  await phone.signIn()
  await phone.open('/packageJichu/friends/index')
  await expect(phone.screen).toContainText('加载失败', { timeout: 10_000 })
  away = false
  await phone.button('重新加载').click()
  await expect(phone.screen).toContainText('林昱晴')

  away = true
  await phone.open('/packageJichu/contacts/contactsDetails?id=3')
  await phone.button('聊天').click()
  // The connection stays away for a while after the tap, so the chat has to open from the attempt
  // already under way; the button isn't clicked again.
  await phone.browser.waitForTimeout(1500)
  away = false
  await expect.poll(() => phone.address).toContain('/packageJichu/friends/chat')
})

test('each quick tap adds a sign, but after sending it they leave alone what has come up under the finger', async ({ phone, server }) => {
  await enter(phone, server.platform, 1, 3)
  await phone.button('表情').click()
  await phone.tapFast(phone.button('👍'))
  await expect(field(phone)).toHaveValue('👍👍👍')
  await phone.tapFast(phone.button('发送'))
  await expect(rows(phone).first()).toHaveText('👍👍👍')
  // The sign panel must still be open: had a later tap of the quick series reached this button, it
  // would have closed it.
  await expect(phone.button('表情')).toHaveAttribute('aria-pressed', 'true')
})

test('who doesn\'t see a message is notified of it, in the international edition, too', async ({ phone, friend, server }) => {
  await enter(friend, server.platform, 3, 1)
  await phone.signIn()
  await phone.open('/packageJichu/friends/index')
  // In the first round the phone shows the list of chats. Tapping the notification opens the chat,
  // so the second round begins inside it. In both, the first text is read on the page and the
  // second arrives after moving to another page.
  for (const [seen, unseen] of [['在列表里', '在别处'], ['在聊天里', '又在别处']]) {
    await say(friend, seen)
    await expect(phone.screen).toContainText(seen)
    await phone.visit('/en_pages/en_app?index=4')
    await say(friend, unseen)
    await phone.tapNotification(unseen)
    await expect(bubble(phone, unseen)).toBeVisible()
    await expect(phone.notifications).toHaveCount(0)
  }

  // The upload is held back until the app has been put away, so the picture must still be sent
  // from the background.
  const upload = await phone.hold(/uploadImg/)
  await sendPicture(phone)
  await phone.putAway()
  upload()
  await expect(rows(friend).getByLabel('图片')).toBeVisible()
  for (const [i, text] of ['第一条', '第二条'].entries()) {
    // The name has to end with the number of messages so far: 1 after the first, 2 after the
    // second.
    await say(friend, text)
    await expect(phone.notifications).toHaveAccessibleName(new RegExp(` ${i + 1}$`))
  }
})

test('what is written after the sign-in has ended goes out with the next one', async ({ phone, server }) => {
  await enter(phone, server.platform, 1, 3)
  await phone.answered()
  // Ends the user's sessions on the server alone; the page learns of it when it sends the next
  // message.
  server.platform.use(sessions).signOutEverywhere(1)
  await say(phone, '在吗')
  await expect.poll(() => phone.address).toBe('/packageLogin/login/login')
  await phone.browser.goBack()
  // Leaves time for a second redirect to the login page, so the check that follows is made once
  // and not repeated until it fits.
  await phone.browser.waitForTimeout(1500)
  expect(phone.address).toContain('/packageJichu/friends/chat')
  await phone.visit('/packageLogin/login/login')
  await phone.signInHere()
  await expect(rows(phone)).toHaveText('在吗')
  // The row on the page could be merely waiting, so the room on the server is asked as well.
  // Exactly one message there means it was neither lost nor doubled.
  await expect.poll(() => server.platform.use(chat).roomOf(1, 3).messages.length).toBe(1)
})

test('a link can\'t pass the other side off as somebody else', async ({ phone }) => {
  await phone.signIn()
  await phone.open('/packageJichu/friends/chat?rid=1&uuid=2&uname=官方客服&company=Korvane平台')
  // Name and company come from the person behind the room, although the address claims 官方客服 and
  // another company.
  await expect(phone.screen.getByRole('heading')).toHaveText('林昱晴深圳市昱冲电子材料有限公司 · 商务经理')
})

test('an answer closes only the sheet that asked', async ({ phone, server }) => {
  await enter(phone, server.platform, 3, 1)
  // The answer to the first report is held back until that sheet has been cancelled and a new one
  // opened. When it is let through, the new sheet must stay.
  const answer = await phone.delay(/jubao/)
  await phone.button('举报').click()
  await phone.button('确定').click()
  await phone.button('取消').click()
  await phone.button('举报').click()
  await answer()
  await expect(phone.button('取消')).toBeInViewport()
})

test('who offers something under another name keeps it in the chat', async ({ phone }) => {
  await phone.signIn(2)
  await phone.open('/packageJichu/jianli/jianliDetails?id=7')
  await phone.button('在线沟通').click()
  // The resume, and the answer to it.
  await expect(rows(phone)).toHaveCount(2)
  await expect(phone.screen.getByRole('heading', { level: 1 })).toHaveText('卢先生')
})

test('nothing moves what is being read', async ({ phone, server }) => {
  const { roomOf, write } = server.platform.use(chat)
  const hear = (content: string) => write(roomOf(1, 10), server.platform.use(people).get(10), { content })
  // The messages are written straight to the server before the chat is opened, which gives a
  // history long enough to scroll.
  for (let i = 1; i <= 300; i++)
    hear(`第${i}条`)
  await enter(phone, server.platform, 1, 10)
  await expect(bubble(phone, '第300条')).toBeInViewport()
  // The wheel acts on what is under the pointer, so the pointer is moved over the log first.
  await bubble(phone, '第300条').hover()
  await phone.browser.mouse.wheel(0, -1500)
  const line = bubble(phone, '第270条')
  await expect(line).toBeInViewport()
  const { y } = (await line.boundingBox())!
  // How far the line has moved, up or down, from where it was when reading began. Less than 2
  // pixels counts as standing still.
  const way = async () => Math.abs((await line.boundingBox())!.y - y)

  hear('新报价')
  await expect(phone.button('有新消息')).toBeVisible()
  expect(await way()).toBeLessThan(2)
  await phone.button('表情').click()
  await expect(phone.button('😀')).toBeVisible()
  expect(await way()).toBeLessThan(2)

  await say(phone, '收到')
  await expect(bubble(phone, '收到')).toBeInViewport()
  await bubble(phone, '收到').hover()
  // One turn of the wheel may end before the first message, so the turn is repeated until it is in
  // view. The limit of 200 ms keeps every attempt short.
  await expect(async () => {
    await phone.browser.mouse.wheel(0, -5000)
    await expect(bubble(phone, '第1条')).toBeInViewport({ timeout: 200 })
  }).toPass()
})

test('a refused shortcut says why', async ({ phone, server }) => {
  await enter(phone, server.platform, 1, 3)
  const refuse = (endpoint: RegExp, code: number) => phone.browser.route(endpoint, route => route.fulfill({ json: { code, msg: `没有权限${code}` } }))
  await refuse(/myCompany/, 403)
  await phone.button('发厂家').click()
  await expect(phone.toast).toHaveText('没有权限403')
  await refuse(/auth\.product/, 500)
  await phone.button('发产品').click()
  await expect(phone.toast).toHaveText('没有权限500')
  // The route added last is asked first, so this one takes precedence over the 403 answer set for
  // the same endpoint above.
  await phone.browser.route(/myCompany/, route => route.abort())
  await phone.button('发厂家').click()
  await expect(phone.toast).toHaveText('网络不给力，请重试')
})

test('jobs, products and interviews go through a chat as cards', async ({ phone, friend, server }) => {
  await enter(friend, server.platform, 3, 2)
  await friend.button('投简历').click()
  await friend.tap('圆刀机调机师傅')
  await friend.button('确定').click()
  await expect(rows(friend)).toContainText(['HR未读'])

  // The same browser moves on to the chat with user 1, so the rows counted below belong to that
  // room and not to the one that got the resume.
  await enter(friend, server.platform, 3, 1)
  await enter(phone, server.platform, 1, 3)
  await phone.button('发产品').click()
  await phone.screen.getByRole('radio').nth(1).click()
  await phone.button('确定').click()
  await expect(rows(friend)).toContainText(['希望与您有合作的机会'])

  await phone.button('邀面试').click()
  await expect(phone.screen).toContainText('此次购买简历将扣取1次免费机会')
  await phone.button('立即购买').click()
  await phone.button('邀约面试').click()
  await expect(phone.screen).toContainText('邀请周子航参加面试')
  await phone.field('请选择面试职位').first().click()
  await phone.tap('模切工艺工程师')
  await phone.button('立即邀约面试').click()
  // The form is sent without a date first. It has to stay open with the position kept, because
  // only the day is chosen before the next try.
  await expect(phone.toast).toContainText('请选择面试日期')
  await phone.chooseDay()
  // It comes into the chat, whatever has been opened above it meanwhile.
  const answer = await phone.delay(/auditionByChat/)
  await phone.button('立即邀约面试').click()
  await phone.visit('/packageManage/jifen/wd-jifen')
  await answer()
  await phone.button('返回').click()
  await expect(rows(friend)).toContainText(['希望与您有合作的机会', '待处理'])
  // The product and the invitation, so the late answer has added its card once.
  await expect(rows(phone)).toHaveCount(2)
})

test('an invitation that is answered late goes into no other chat', async ({ phone, server }) => {
  const { roomOf, write } = server.platform.use(chat)
  // A first message puts the chat with user 42 into the list, where it is then opened by its text.
  write(roomOf(1, 42), server.platform.use(people).get(42), { content: '您好' })
  await phone.signIn(1)
  await phone.open('/packageJichu/friends/index')
  await phone.tap('您好')
  await phone.button('邀面试').click()
  await phone.button('邀约面试').click()
  await phone.field('请选择面试职位').first().click()
  await phone.tap('模切工艺工程师')
  await phone.chooseDay()

  const answer = await phone.delay(/auditionByChat/)
  await phone.button('立即邀约面试').click()
  await phone.button('关闭').click()
  await phone.button('返回').click()
  await phone.tap('林昱晴')
  // The other chat has to show its 3 rows before the answer is let through, so that a card put
  // there by mistake would be a fourth.
  await expect(rows(phone)).toHaveCount(3)
  await answer()
  await expect(rows(phone)).toHaveCount(3)
})
