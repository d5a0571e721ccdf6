/*
 * Builds the HTML pages that play WeChat's sign-in, cashier and follow screens on the local
 * server, and two more for staff and developers. The functions keep no state and only return
 * markup; a press is carried out by an inline script or a plain form that calls the server. The
 * WeChat pages then report to the window that holds them with `postMessage`, where the `wechat`
 * field tells which screen answered. They address their own origin, so a window from another
 * origin gets no message.
 */
import { html, raw } from 'hono/html'

/** A page of the developer's own or of an app that the local server plays. */
function page(title: string, colour: string, body: unknown) {
  // `html` escapes the values put into it, so titles and names can hold any text, while nested
  // `html` results go in as markup. `raw` skips the escaping, so `colour` has to be a constant
  // from this code.
  return html`<!doctype html>
<html lang="zh-Hans">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  * { box-sizing: border-box }
  body { max-width: 520px; margin: 0 auto; padding: 24px 20px; font: 15px/1.5 system-ui, sans-serif; color: #222; background: #fff }
  h1 { margin: 0 0 4px; font-size: 20px }
  p { margin: 0 0 20px; color: #777 }
  label { display: block; margin: 12px 0 4px; color: #777; font-size: 13px }
  input, select, textarea { width: 100%; padding: 10px; border: 1px solid #ddd; border-radius: 8px; font: inherit; background: #fff }
  button { display: flex; align-items: center; gap: 12px; width: 100%; padding: 12px; margin-top: 10px; border: 0; border-radius: 10px; font: inherit; text-align: left; background: #f5f5f5; cursor: pointer }
  button:hover { background: #ececec }
  button b { margin-left: auto; font-weight: 400; color: #999 }
  .main, .main:hover { justify-content: center; color: #fff; background: ${raw(colour)} }
  .plain { justify-content: center; background: none; color: #777 }
  .round { width: 36px; height: 36px; border-radius: 8px; line-height: 36px; text-align: center; color: #fff; background: ${raw(colour)} }
</style>
${body}
</html>`
}

/**
 * The id, the name and a note. The note is only text on the button: changing it binds no account.
 */
const wechatUsers = [
  ['wx-xiaoman', '小满', '未绑定账号'],
  ['wx-ajie', '阿杰', '未绑定账号'],
  ['wx-chen', '立衡', '已绑定 13800000001'],
]
/**
 * The seeds in `people.ts` count up from 13800000001, so the last number here is that of person 2.
 */
const phones = [
  ['13900000001', '新用户'],
  ['13900000002', '新用户'],
  ['13800000002', '已有账号'],
]

/** WeChat asks its user; the answer goes to the app that opened the page. */
export function wechatPage(ask: 'user' | 'phone') {
  // `data-query` is what the script appends to `/local/wechat/code?`. The round badge takes the
  // last two digits of a phone, 01 for 13900000001, or the first character of a name.
  const choices = ask === 'phone'
    ? phones.map(([phone, note]) => html`<button data-query="phone=${phone}"><span class="round">${phone.slice(-2)}</span>${phone}<b>${note}</b></button>`)
    : wechatUsers.map(([id, name, note]) => html`<button data-query="user=${id}"><span class="round">${name[0]}</span>${name}<b>${note}</b></button>`)
  // Refusing has an empty `data-query`, so no code is fetched and the answer carries an empty one.
  // `String` is needed because `html` leaves booleans out, which would break the script's first
  // line. A page opened as a window answers its opener and closes; a framed one answers its parent
  // and stays.
  return page('微信', '#07c160', html`
<h1>Korvane 申请</h1>
<p>${ask === 'phone' ? '获取并验证你的手机号' : '使用你的微信账号登录'}</p>
${choices}
<button class="plain" data-query="">拒绝</button>
<script>
  const phone = ${raw(String(ask === 'phone'))}
  document.querySelectorAll('button').forEach(button => button.onclick = async () => {
    const { query } = button.dataset
    const code = query ? (await (await fetch('/local/wechat/code?' + query)).json()).code : ''
    const answer = phone
      ? { wechat: 'phone', errMsg: code ? 'getPhoneNumber:ok' : 'getPhoneNumber:fail user deny', code }
      : { wechat: 'authorize', code }
    ;(window.opener ?? window.parent).postMessage(answer, location.origin)
    if (window.opener)
      window.close()
  })
</script>`)
}

/** WeChat's cashier; a bill that can't be paid any more has no buttons. */
export function cashierPage(bill?: { title: string, amount: number }) {
  // `due` in `payments.ts` gives no bill when it is unknown, settled or refused by its check.
  if (!bill)
    return page('微信支付', '#07c160', html`<h1>无法支付</h1><p>订单已失效或已支付</p>`)
  // The amount is in hundredths, so 12850 shows as ¥128.50. The queries are appended to the page's
  // own address, which must already contain `?order=`. An empty query still posts, whereas the
  // last button has none at all: it reads as undefined and reports `paid: false` without asking
  // the server. All buttons are disabled first, so a second press can't start another payment.
  return page('微信支付', '#07c160', html`
<h1>¥${(bill.amount / 100).toFixed(2)}</h1>
<p>Korvane · ${bill.title}</p>
<button class="main" data-query="">立即支付</button>
<button data-query="&late=1">立即支付<b>银行稍后到账</b></button>
<button>立即支付<b>银行拒绝</b></button>
<script>
  const buttons = document.querySelectorAll('button')
  buttons.forEach(button => button.onclick = async () => {
    buttons.forEach(other => other.disabled = true)
    document.querySelector('p').textContent = '正在支付…'
    const { query } = button.dataset
    const paid = query !== undefined && (await (await fetch(location.href + query, { method: 'POST' })).json()).paid
    parent.postMessage({ wechat: 'pay', paid }, location.origin)
  })
</script>`)
}

/** Who follows the platform's account in WeChat gets its notices there. */
export function followPage(name: string) {
  // Posts to the address it was opened at. The app is told only on success; otherwise the button
  // says that the code has expired.
  return page('微信', '#07c160', html`
<h1>Korvane</h1>
<p>关注后，${name}的订单、面试等提醒会发到你的微信</p>
<button class="main">关注公众号</button>
<script>
  document.querySelector('button').onclick = async ({ target }) => {
    const { ok } = await fetch(location.href, { method: 'POST' })
    target.textContent = ok ? '已关注' : '二维码已过期'
    if (ok)
      parent.postMessage({ wechat: 'follow' }, location.origin)
  }
</script>`)
}

/**
 * `level` may be empty, and the label then drops its separator too.
 */
interface MemberRequest { id: number, username: string, phone: string, company: string, level: string }

/** The platform's staff turn on what was paid by transfer. */
export function staffPage(requests: MemberRequest[]) {
  // One form per request, so the hidden `id` always travels with the `vip_code` of the button
  // pressed. Without an `action` it posts to the page's own address.
  return page('Korvane staff', '#F2270C', html`
<h1>Memberships paid by transfer</h1>
<p>${requests.length ? 'Turn on what the enterprise has paid for.' : 'Nobody has asked for one yet.'}</p>
${requests.map(({ id, username, phone, company, level }) => html`
<form method="post">
  <label>${username} · ${phone} · ${company}${level && ` · ${level}`}</label>
  <input type="hidden" name="id" value="${id}">
  <button name="vip_code" value="1">尊享会员<b>2800</b></button>
  <button name="vip_code" value="2">钻石会员<b>12000</b></button>
</form>`)}`)
}

/** Lets a developer send a notification to an open app. */
export function pushPage(phones: { clientId: string, name: string }[], types: Record<string, object>) {
  // `types` maps a message type to sample fields. It goes into the script unescaped, as escaped
  // quotes would not parse there. `fill` writes `msgType` and the sample into the payload, once at
  // the start and on each change of type, which discards what was typed.
  return page('Korvane local platform', '#F2270C', html`
<h1>Send a notification</h1>
<p>${phones.length ? 'To an app that is open now.' : 'No app is open. Open one and reload this page.'}</p>
<form>
  <label>To</label>
  <select name="client_id">${phones.map(({ clientId, name }) => html`<option value="${clientId}">${name}</option>`)}</select>
  <label>Type</label>
  <select name="type">${Object.keys(types).map(type => html`<option>${type}</option>`)}</select>
  <label>Title</label><input name="title" value="Korvane">
  <label>Text</label><input name="content" value="您有一条新消息">
  <label>Payload</label><textarea name="payload" rows="8"></textarea>
  <button class="main">Send</button>
</form>
<p><a href="/local/members">Memberships paid by transfer</a></p>
<script>
  const types = ${raw(JSON.stringify(types))}
  const form = document.querySelector('form')
  const fill = () => form.payload.value = JSON.stringify({ msgType: form.type.value, ...types[form.type.value] }, null, 2)
  form.type.onchange = fill
  fill()
  form.onsubmit = async (event) => {
    event.preventDefault()
    const { ok } = await fetch('/local/push', { method: 'POST', body: new FormData(form) })
    form.querySelector('button').textContent = ok ? 'Sent. Send again' : 'Not sent: is the payload JSON, the app open?'
  }
</script>`)
}
