import type { EnterpriseBrief, PromotedSupplier } from '../enterprise/enterprise'
import type { Order } from '../order/order'
import type { JobPost } from '../recruitment/recruitment'
import type { PricedProduct } from '../supply/supply'
import type { Person } from '@/utils/script/session'
import type { Paged } from '@/utils/script/table'
import { cityOf } from '@/utils/place'
import { ask, change, get, getOne } from '@/utils/script/table'
import { memberSigns } from '../enterprise/enterprise'

/** A person as lists show them. */
export interface PersonBrief extends Person {
  s_province?: string
  s_city: string
  /** 1: the enterprise is certified */
  hascompany: number
  /** years in the trade */
  job_suffer: string
  /** the person's membership */
  vipType: string
}

export interface ContactRow extends PersonBrief {
  user_id: number
  /** 0: the user hasn't asked this person to be friends */
  status: number
  /** the enterprise's membership */
  cvipType: string
}

/** Somebody whom the platform recommends among people. */
interface ContactAd extends Omit<PromotedSupplier, 'company' | 'img'> {
  /** `name` is the enterprise's */
  user?: { logo: string, username: string, position: string, name: string, slogan: string }
  img: string
}

export interface ContactPage extends Paged<ContactRow> {
  ad?: ContactAd
}

/** A person as their own screen shows them. */
export interface ContactProfile extends Person {
  id: number
  s_city: string
  /** 0: the user hasn't asked this person to be friends */
  status: number
  /** how many follow, have looked at this person */
  followhim: number
  seehim: number
  /** 2: gold member */
  member_type: number
  /** the certified enterprise the person works for */
  companys?: EnterpriseBrief & { cover: string[] }
  tags: { img: string, text: string, bgcolor: string }[]
  /** paragraphs of HTML about the person; spans mark what matters */
  fenxi: string[]
  /** how much the person has published */
  producttotal: number
  joinustotal: number
  ordertotal: number
}

export interface ContactPhone {
  username: string
  company: string
  /** of the country, without the plus sign; empty where it isn't known */
  code: string
  phone: string
}

/** `uuid` is the user's id, in the lists of a person's records that person's. */
export const base = {
  getItem: get<ContactPage>('/api/v3.center/getLst', 'data'),
  get: getOne<ContactProfile>('/api/v3.center/get', 'data'),
  /** how many friends the user has, how many wait for an answer */
  getHaoyou: ask<{ total: number, request: number }>('/api/v3.center/getHaoyou', 'data'),
  getProductItem: get<Paged<PricedProduct>>('/api/v3.center/getProductItem', 'toast'),
  getJoinusItem: get<Paged<JobPost>>('/api/v3.center/getJoinusItem', 'toast'),
  getOrderItem: get<Paged<Order>>('/api/v3.center/getOrderItem', 'toast'),
}

export const auth = {
  addFriends: change('/api/v3.auth.center/addFriends', 'toast'),
  /** 203: the user's enterprise is no diamond member, 204: there is no certified one */
  getUserPhone: get<ContactPhone>('/api/v3.auth.center/getUserPhone', 'always'),
}

export function whereIs(person: Pick<PersonBrief, 's_province' | 's_city'>) {
  const city = cityOf(person)
  return city && `在${city}`
}

/** What a list says of a person beside name and company. */
export function tagsOf({ hascompany, job_suffer, cvipType = '', vipType, ...person }: PersonBrief & { cvipType?: string }): string[] {
  return [whereIs(person), hascompany ? '企业已认证' : '', job_suffer, cvipType, vipType]
}

export function promotedOf({ user, img, ...rest }: ContactAd): PromotedSupplier {
  return { ...rest, img: [img], company: user && { ...user, name: user.username, employer: user.name } }
}

/** The ring around a portrait tells the enterprise's membership, or else the person's own. */
export function frameOf({ companys, member_type }: ContactProfile): string {
  const level = memberSigns[companys?.vip_code ?? 0] || (member_type === 2 ? 'jp' : 'pt')
  return `/packageJichu/static/img/${level}-vip-kun.png`
}
