/*
 * Keeps a user's choices about notices and runs the exchange by which a QR code turns WeChat
 * notices on. getQrCode opens a scene for a person under a random name, and the picture route
 * draws a code that leads to the follow page with that name. Posting to that page marks the scene
 * as followed and fills the person's openid1, which getWxData then reports to whoever holds the
 * scene's name. The scenes live in one map in memory, so a restart ends the codes still open.
 */
import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import { randomUUID } from 'node:crypto'
import QRCode from 'qrcode'
import { followPage } from '../../localPages'
import { needComplete, no, ok } from '../../replies'
import { people } from '../people/people'

type Notice = 'is_receive_sms' | 'is_receive_push' | 'is_chat_push'

/** What a follow code stands for. */
interface Scene {
  person: Person
  /**
   * A moment in milliseconds since the epoch, compared with Date.now().
   */
  until: number
  followed: boolean
}

const codeLifetime = 60_000

/** Which notices a user takes, and those that come by WeChat. */
export function notices({ api, web, use }: Platform) {
  const { get } = use(people)
  const scenes = new Map<string, Scene>()

  // An unknown name and one that has run out both give undefined, so callers treat them alike. At
  // the very moment of until the scene is already over.
  const valid = (name: string) => {
    const scene = scenes.get(name)
    return scene && scene.until > Date.now() ? scene : undefined
  }

  // Builds the handler for one notice. The form sends text, so '1' and '2' are let through as
  // strings and stored as the numbers 1 and 2.
  const set = (notice: Notice, field: string) => ({ user, fields }: Call<Person>) => {
    needComplete(['1', '2'].includes(fields[field]))
    user[notice] = Number(fields[field])
    return ok()
  }

  api('auth.center', {
    setReceiveSms: set('is_receive_sms', 'smsStatus'),
    setReceivePush: set('is_receive_push', 'pushStatus'),
    setChatPush: set('is_chat_push', 'chatStatus'),
    delOpenid1({ user }) {
      user.openid1 = ''
      return ok('', '微信提醒已关闭')
    },
  })

  api('center', {
    getQrCode({ fields: { uuid }, origin }) {
      const person = get(uuid)
      const qr_scene = randomUUID()
      scenes.set(qr_scene, { person, until: Date.now() + codeLifetime, followed: false })
      return ok({ url: `${origin}/local/wechat/code.png?scene=${qr_scene}`, qr_scene, uuid })
    },
    getWxData({ fields }) {
      const scene = valid(fields.qr_scene)
      // Expiry is tested before followed, so even a completed follow is reported only within the
      // minute. A scene of another person gets the same answer as an expired one.
      if (!scene || scene.person.id !== Number(fields.uuid))
        return no(202, '二维码已过期')
      return scene.followed ? ok() : no(201, '等待关注')
    },
  })

  const follow = (scene: string) => `/local/wechat/follow?scene=${encodeURIComponent(scene)}`

  web.get('/local/wechat/code.png', async (c) => {
    // The path is resolved against the address of the request, so the code holds a full URL on the
    // host that served the picture.
    const code = await QRCode.toBuffer(new URL(follow(c.req.query('scene') ?? ''), c.req.url).href, { margin: 1, width: 400 })
    return c.body(new Uint8Array(code), 200, { 'Content-Type': 'image/png' })
  })
  // WeChat reads the code in a picture.
  web.get('/local/wechat/read', c => c.redirect(follow(new URL(c.req.query('image') ?? '', c.req.url).searchParams.get('scene') ?? '')))
  // Opening the page changes nothing; only the POST to the same path counts as following.
  web.get('/local/wechat/follow', (c) => {
    const scene = valid(c.req.query('scene') ?? '')
    return scene ? c.html(followPage(scene.person.username)) : c.text('二维码已过期', 410)
  })
  web.post('/local/wechat/follow', (c) => {
    // Looked up again, since the minute may have passed while the page was open.
    const scene = valid(c.req.query('scene') ?? '')
    if (!scene)
      return c.text('', 410)
    scene.person.openid1 = `notice-${scene.person.id}`
    scene.followed = true
    return c.text('')
  })
}
