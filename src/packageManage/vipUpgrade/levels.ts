import type { VipStateRecord } from './vip'
import type { Reply } from '@/utils/script/client'
import { dayInChina } from '@/utils/time'
import { comparison, diamond, exclusive, gold, platinum } from './tabs'

export interface Theme {
  text: string
  /** of words in its colour */
  ink: string
  /** of the title bar and the page below it */
  ground: string
  /** the page doesn't fade */
  flat?: boolean
}

export interface Level extends Theme {
  /** of icons and marks */
  accent: string
  /** how many rights it has */
  rights: number
  /** the light and the dark colour of the card */
  card: readonly [from: string, to: string]
  /** by which its pictures are named */
  sign?: 'jp' | 'bj' | 'zx' | 'zs'
  emblem?: string
  /** yuan a year, now and before */
  price?: number
  former?: number
  /** taxes come on top */
  untaxed?: boolean
  /** reply codes of who holds this level or a dearer one, and can't buy it */
  heldBy?: readonly number[]
}

const medal = (name: string) => `/packageJichu/static/img/${name}.png`

/** By tab. */
export const levels: readonly Level[] = [
  { text: '金牌会员', ink: '#7a4a06', accent: '#FEB012', ground: '#F5E9AD', card: ['#ffeebf', '#f5c25a'], sign: 'jp', emblem: medal('order-vip-jp'), price: 365, former: 588, rights: 2 },
  { text: '铂金会员', ink: '#45474d', accent: '#25C5C9', ground: '#50F1EF', card: ['#f5f5f4', '#c6c7ca'], sign: 'bj', emblem: medal('order-vip-bj'), price: 688, former: 1200, rights: 4 },
  { text: '尊享会员', ink: '#125487', accent: '#1199FF', ground: '#C4E7FF', card: ['#e6f5ff', '#9bd3fb'], sign: 'zx', emblem: medal('order-vip-zx'), price: 2800, former: 5800, untaxed: true, heldBy: [102, 103], rights: 10 },
  { text: '钻石会员', ink: '#46299a', accent: '#312E35', ground: '#312E35', flat: true, card: ['#efe7ff', '#b9a2fa'], sign: 'zs', emblem: medal('renmai-vip'), price: 12000, former: 20000, untaxed: true, heldBy: [102], rights: 20 },
  { text: '会员PK', ink: '#1d5f21', accent: '#56CB59', ground: '#C3FAB8', card: ['#f1fff0', '#a9e6a5'], rights: 20 },
]

/** The tab of the enterprise's level, by its `vip_code`. */
const tabs = [undefined, exclusive, diamond, platinum]

/** The state on a tab: whether that level is held, also when it has expired, and until when it is valid. */
export function held(tab: number, { user, company, dq_create_at }: VipStateRecord): { member: boolean, until: string } {
  const [member, holder, until] = tab === gold
    ? [user.vip_type === 1, user, dq_create_at]
    : [tabs[company?.vip_code || 0] === tab, company, company?.vip_end_datetime]
  return { member, until: member && holder!.isGuoqi === 0 ? until! : '' }
}

const written = (date: string) => dayInChina(date).replace(/(\d+)-(\d+)-(\d+)/, '$1年$2月$3日')

/** Where the user stands with a tab's level. */
export function statusLine(tab: number, { code, data }: Reply<VipStateRecord>): string {
  if (tab === comparison)
    return standing(data)
  const { member, until } = held(tab, data)
  if (until)
    return `有效期至${written(until)}`
  // An expired platinum member is none, unless the code says so.
  return (tab === platinum ? code !== 105 : !member) ? `您不是${levels[tab].text}` : ''
}

/** The enterprise's level goes before the personal one. */
function standing(data: VipStateRecord) {
  const tab = tabs[data.company?.vip_code || 0]
  if (tab && held(tab, data).until)
    return `你所在企业为${levels[tab].text}，有效期至${written(data.vip_end_datetime)}`
  const personal = held(gold, data)
  if (personal.until)
    return `你是个人金牌会员，有效期至${written(data.user.dq_create_at)}`
  return personal.member || tab ? '' : '您目前还不是会员'
}
