import type { Context } from 'hono'
import type { Action, Call, Feature, Options, Platform } from './platform'
import type { Reply } from './replies'
import { Buffer } from 'node:buffer'
import { Hono } from 'hono'
import { bodyLimit } from 'hono/body-limit'
import { compress } from 'hono/compress'
import { sizeLimit, unfit } from './files'
import { once, settle } from './once'
import { push } from './push'
import { inEdition, no, refusalOf } from './replies'
import { sessions } from './sessions'

const defaults: Options = {
  smsCode: '246810',
  reviewing: '',
  inviting: true,
  bookOffer: '《模切工艺与材料手册》新版上架',
  hotline: '400-800-5757',
  pointsPerYuan: 1,
  answersAfter: 1500,
  assistant: 'well',
}

const signInFirst = (token: string) => no(401, token ? ['登录已失效，请重新登录', 'Please sign in again'] : ['请先登录', 'Please sign in first'])

/** Users send files and long descriptions, whose letters take up to nine bytes each; visitors write little. */
const [mostOfUsers, mostOfVisitors] = [sizeLimit + 1_000_000, 200_000]
/** No form has as many, and reading millions would hold everybody up. */
const mostFields = 10_000

async function isReadable({ req }: Context) {
  // In an upload each field follows an empty line.
  const between = /^\s*multipart/i.test(req.header('Content-Type') ?? '') ? '\r\n\r\n' : '&'
  const fields = Buffer.from(await req.arrayBuffer()).toString('latin1').split(between, mostFields)
  return fields.length < mostFields && !!await req.parseBody()
}

/** A fresh platform with these features and records of its own. */
export function createPlatform(features: Record<string, Feature<any>>, options: Partial<Options> = {}): Platform {
  const actions = new Map<string, Action<any>>()
  const shared = new Map<Feature, unknown>()
  const answerOnce = once()
  let uploads = 0

  const platform: Platform = {
    options: { ...defaults, ...options },
    web: new Hono(),

    api(controllers, entries) {
      for (const controller of [controllers].flat()) {
        for (const [name, action] of Object.entries(entries)) {
          const path = `${controller}/${name}`
          if (actions.has(path))
            throw new Error(`${path} is registered twice`)
          actions.set(path, action)
        }
      }
    },

    use<Shared>(feature: Feature<Shared>) {
      if (!shared.has(feature))
        shared.set(feature, feature(platform))
      return shared.get(feature) as Shared
    },

    push: (...sent) => platform.use(push).send(...sent),
  }

  platform.api(['common', 'Encommon'], { settle })
  platform.web.use('/api/*', compress())
  platform.web.use((c, next) => {
    const token = c.req.header('Api-Token') ?? ''
    const user = platform.use(sessions).signedIn(token)
    const onError = async () => {
      // A phone hears the answer once it has sent everything.
      await c.req.raw.body!.pipeTo(new WritableStream()).catch(() => {})
      const { code, msg } = user ? no(400, unfit) : signInFirst(token)
      return c.json({ code, msg: inEdition(msg, c.req.header('Accept-Language') === 'en' ? 'en' : 'zh') })
    }
    return bodyLimit({ maxSize: user ? mostOfUsers : mostOfVisitors, onError })(c, next)
  }, async (c, next) => {
    const readable = await isReadable(c).catch(() => false)
    return readable ? next() : c.json({ code: 400, msg: '请求格式不正确' })
  })
  // What a feature answers in a way of its own comes first.
  ;[push, ...Object.values(features)].forEach(feature => platform.use<unknown>(feature))

  platform.web.all('/api/*', async (c) => {
    const path = c.req.path.replace('/api/v3.', '')
    const action = actions.get(path)
    if (!action)
      return c.json({ code: 404, msg: '请求资源不存在' }, 404)

    const token = c.req.header('Api-Token') ?? ''
    const sent = { ...c.req.query(), ...await c.req.parseBody() }
    const call: Call = {
      user: platform.use(sessions).signedIn(token),
      token,
      fields: fieldsOf(sent),
      file: Object.values(sent).find(value => value instanceof File),
      edition: /^(?:auth\.)?En/.test(path) ? 'en' : 'zh',
      // Only a proxy knows that the app was opened by https.
      origin: new URL(c.req.url).origin.replace('http:', `${c.req.header('X-Forwarded-Proto') ?? 'http'}:`),
    }
    const refuse = (error: unknown) => refusalOf(error, path)
    const { code, msg, ...reply } = await answerOnce(call, () => answer(action, call, path).catch(refuse)).catch(refuse)
    // The real platform begins the reply to an upload with a stray character now and then.
    const stray = call.file && ++uploads % 3 === 0 ? '\u200B' : ''
    // Both editions ask some controllers, and each reads the answer.
    const language = c.req.header('Accept-Language') === 'en' ? 'en' : call.edition
    return c.body(stray + JSON.stringify({ code, msg: inEdition(msg, language), ...reply }), code === 500 ? 500 : 200, { 'Content-Type': 'application/json' })
  })

  return platform
}

async function answer(action: Action, call: Call, path: string): Promise<Reply> {
  if (path.startsWith('auth.') && !call.user)
    return signInFirst(call.token)
  const { code, msg, data } = await action(call)
  return { code, msg, data, id: call.added }
}

/** How long a field's text may be, by its name: a description may hold pictures, and lists and texts of several lines are longer than a line. */
const mostLetters = [
  [/desc$/, 2_000_000],
  [/content|skills|introduction|remark|opinion|reply|message|pic|images|cover|device|main|welfare|ids|page|keywor/, 10_000],
  [/province$|city$|county$|area$/, 50],
  [/^/, 200],
] as const

/** The texts and numbers among what was sent, all as texts; any other name reads as the empty text. */
export function fieldsOf(sent: object) {
  return new Proxy(sent as Record<string, string>, {
    get(all, name: string) {
      const text = Object.hasOwn(all, name) && ['string', 'number'].includes(typeof all[name]) ? String(all[name]) : ''
      if (text.length > mostLetters.find(([names]) => names.test(name))![1]) {
        console.warn(`${name} has ${text.length} letters, which mostLetters doesn't allow`)
        throw no(400, ['内容过长，请缩短后重试', 'This is too long. Please shorten it'])
      }
      return text
    },
  })
}
