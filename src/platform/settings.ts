const env = import.meta.env
const origin = location.origin
const baseUrl = env.VITE_BASE_URL ?? origin

/** Where the platform's socket listens. One that serves the page, too, writes its port into it. */
function socketUrl() {
  const platform = new URL(baseUrl, origin)
  const port = platform.origin === origin && document.querySelector<HTMLMetaElement>('meta[name=socket-port]')?.content
  return `${platform.protocol === 'https:' ? 'wss' : 'ws'}://${platform.hostname}:${port || 8282}`
}

/** Fixed when the app is built; each can be set by a `VITE_` variable. */
export const settings = {
  /** the platform's web origin: API, uploads, thumbnails */
  baseUrl,
  /** the mobile-web origin, which share links lead to */
  h5Domain: env.VITE_H5_DOMAIN ?? origin,
  socketUrl: env.VITE_SOCKET_URL ?? socketUrl(),
  /** the id by which WeChat opens the platform's mini program; without one this app plays it */
  miniProgramId: env.VITE_MINI_PROGRAM_ID ?? '',
  /** picture of the card that invites to fill in a resume */
  resumeInvitePicture: env.VITE_RESUME_INVITE_PICTURE ?? '/static/upload/resume-invite.jpg',
  /** the operator's business licence and its permit for human-resources services */
  tradePicture: env.VITE_TRADE_PICTURE ?? '/static/upload/trade.jpg',
  licensePicture: env.VITE_LICENSE_PICTURE ?? '/static/upload/license.jpg',
  /** sends the books */
  courier: env.VITE_COURIER ?? '顺捷快运',
  servicePhone: env.VITE_SERVICE_PHONE ?? '400-800-5757',
  operator: env.VITE_OPERATOR ?? 'Korvane',
  operatorAddress: env.VITE_OPERATOR_ADDRESS ?? '广东省东莞市长安镇',
  operatorSite: env.VITE_OPERATOR_SITE ?? 'www.korvane.example',
  operatorEmail: env.VITE_OPERATOR_EMAIL ?? 'service@korvane.example',
  /** the platform's account in WeChat, which publishes articles */
  officialAccount: env.VITE_OFFICIAL_ACCOUNT ?? 'Korvane',
  /** where memberships are paid by transfer: number, bank and holder */
  companyAccount: (env.VITE_COMPANY_ACCOUNT ?? '0000 0000 0000 0001,示例银行东莞长安支行,Korvane').split(','),
  personalAccount: (env.VITE_PERSONAL_ACCOUNT ?? '0000 0000 0000 0000 002,示例银行东莞长安支行,Korvane').split(','),
  /** legal notice and website filing number in the footer of the mine tab */
  legalNotice: env.VITE_LEGAL_NOTICE ?? '',
  filingNumber: env.VITE_FILING_NUMBER ?? '',
}

/** A path of the server as a whole address; complete addresses stay as they are. */
export function fullUrl(path: string | undefined): string {
  return !path || /^(?:https?:|data:|blob:)/.test(path) ? path ?? '' : settings.baseUrl + path
}

/** The server's thumbnail of a picture; a side of 0 follows the other. Without a picture there is nothing to ask for. */
export function thumb(path: string, width: number, height = width): string {
  const side = (name: string, length: number) => length ? `&${name}=${Math.round(length)}` : ''
  return path && `${settings.baseUrl}/timthumb.php?src=${encodeURIComponent(fullUrl(path))}${side('w', width)}${side('h', height)}&zc=1`
}

/** The mobile-web address of a screen. */
export function shareUrl(path: string): string {
  return `${settings.h5Domain}/#${path}`
}
