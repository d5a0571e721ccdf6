import { copy } from '../clipboard'
import { download, pictureFile } from '../files'
import { follow } from '../links'
import { say } from '../pages/usePage'
import { send } from '../request'
import { settings } from '../settings'
import { present } from '../sheets/present'
import { toast } from '../toast'

/** A page of our mini program, sent to a chat. */
interface ShareCard {
  title: string
  /** address or content */
  image: string | Blob
  path: string
  /** where WeChat itself leads when it can't open the mini program; a browser always can */
  webUrl: string
}

/** A web page, posted to Moments. */
interface ShareLink {
  title: string
  summary: string
  url: string
  image: string
}

/** In a browser the mini program is this app in a window of its own. */
function miniProgramUrl(path: string) {
  return `${settings.h5Domain}/?system=weixin#/${path.replace(/^\//, '')}`
}

/** Loads what shows WeChat's own pages, such as its cashier. */
export const loadPage = () => import('../sheets/WeChatPage.vue')

/** The local server plays WeChat's own pages; undefined when the user closes them. */
export function askWeChat<Answer>(page: string): Promise<Answer | undefined> {
  return present<Answer>(loadPage, { src: settings.baseUrl + page }).answered
}

/** WeChat shows what it is about to send. The tap on "发送" is what lets a browser open its share sheet. */
function confirmed(preview: { to: string, image: string | Blob, title?: string, summary?: string }) {
  return present<true>(() => import('../sheets/WeChatShare.vue'), preview).answered
}

/** True when the browser's share sheet has taken it, also when the user closed the sheet. */
async function shared(data: ShareData): Promise<boolean> {
  if (!navigator.canShare?.(data))
    return false
  return navigator.share(data).then(() => true, (error: Error) => error.name === 'AbortError')
}

async function sendLink(title: string, url: string) {
  if (!await shared({ title, url }) && !await copy(url, say('链接已复制，可粘贴到微信发送', 'Link copied. Paste it in WeChat to send it.')))
    toast(say('链接复制失败', 'The link could not be copied'))
}

export const wechat = {
  /** `?wechat=none` in the address plays a phone without it. */
  isInstalled(): boolean {
    return new URLSearchParams(location.search).get('wechat') !== 'none'
  },

  /** The code of a sign-in with WeChat; undefined when the user refused or closed it. */
  async authorize(): Promise<string | undefined> {
    return (await askWeChat<{ code: string }>('/local/wechat'))?.code
  },

  /** Opens a page of our mini program; false when there is no WeChat. */
  openMiniProgram(path: string): boolean {
    if (!this.isInstalled()) {
      toast(say('未安装微信', 'WeChat isn\'t installed'))
      return false
    }
    if (settings.miniProgramId) {
      const [page, query = ''] = path.replace(/^\//, '').split('?')
      follow(`weixin://dl/business/?appid=${settings.miniProgramId}&path=${page}&query=${encodeURIComponent(query)}`)
    }
    else {
      window.open(miniProgramUrl(path))
    }
    return true
  },

  async shareCard({ title, image, path }: ShareCard) {
    if (await confirmed({ to: say('发送给朋友', 'Send to a friend'), title, image }))
      await sendLink(title, miniProgramUrl(path))
  },

  async shareLink({ title, summary, url, image }: ShareLink) {
    if (await confirmed({ to: say('分享到朋友圈', 'Share in Moments'), title, summary, image }))
      await sendLink(title, url)
  },

  async sharePicture(picture: string | Blob, to: 'chat' | 'moments' = 'chat') {
    const file = await pictureFile(picture)
    if (!await confirmed({ to: to === 'chat' ? say('发送给朋友', 'Send to a friend') : say('分享到朋友圈', 'Share in Moments'), image: file }))
      return
    if (!await shared({ files: [file] })) {
      download(file)
      toast(say('图片已保存，可在微信中选择发送', 'Picture saved. Choose it in WeChat to send it.'))
    }
  },
}

/** What WeChat offers the app while it runs as its mini program. */
export const miniProgram = {
  /** A fresh sign-in code. */
  async loginCode(): Promise<string> {
    const { text } = await send({ url: `${settings.baseUrl}/local/wechat/code`, timeout: 6000 })
    return JSON.parse(text).code
  },

  /** Follows the code in a picture that the user has held. */
  async readCode(image: string) {
    await askWeChat(`/local/wechat/read?image=${encodeURIComponent(image)}`)
  },

  /** Asks the user to share the phone number; `errMsg` is "getPhoneNumber:ok" when a code came. */
  async phoneNumber(): Promise<{ errMsg: string, code: string }> {
    return await askWeChat('/local/wechat?ask=phone') ?? { errMsg: 'getPhoneNumber:fail user deny', code: '' }
  },
}
