import type { Platform } from './platform'
import { randomUUID } from 'node:crypto'
import { wechatPage } from './localPages'
import { no } from './replies'

/** What a code stands for: a WeChat user's id or a phone number. */
type Kind = 'user' | 'phone'

const codeLifetime = 5 * 60_000

/** Plays the WeChat app: it hands out codes for one use, which the platform exchanges. */
export function wechat({ web }: Platform) {
  const codes = new Map<string, { kind: Kind, value: string, until: number }>()

  function issue(kind: Kind, value: string): string {
    const code = randomUUID()
    codes.set(code, { kind, value, until: Date.now() + codeLifetime })
    return code
  }

  web.get('/local/wechat', c => c.html(wechatPage(c.req.query('ask') === 'phone' ? 'phone' : 'user')))
  web.get('/local/wechat/code', (c) => {
    const { phone, user = 'wx-xiaoman' } = c.req.query()
    return c.json({ code: phone ? issue('phone', phone) : issue('user', user) })
  })

  return {
    issue,
    redeem(kind: Kind, code: string): string {
      const issued = codes.get(code)
      codes.delete(code)
      if (issued?.kind !== kind || issued.until < Date.now())
        throw no(400, '微信授权已失效，请重试')
      return issued.value
    },
  }
}
