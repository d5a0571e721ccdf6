import type { JobPost } from '../recruitment/recruitment'
import type { PricedProduct, Product } from '../supply/supply'
import type { Advertisement } from '@/composables/advertisement'
import type { Person } from '@/utils/script/session'
import type { OfKind, Paged } from '@/utils/script/table'
import { joinPlace } from '@/utils/place'
import { get, getAll, getOne, post } from '@/utils/script/table'

/** The least that is known of an enterprise wherever it is named. */
export interface EnterpriseBrief {
  id: number
  name: string
  logo: string
  /** how many people work there, how it is financed, who owns it */
  scale: string
  rongzi: string
  nature: string
  /** 1 premium, 2 diamond, 3 platinum member */
  vip_code: number
}

export interface Enterprise extends EnterpriseBrief {
  /** its categories */
  type: string[]
  region_province: string
  region_city: string
  region_area: string
  region_addr: string
  content: string
}

/** An enterprise on the way into the directory; `main` is its main business. */
export type RecommendedEnterprise = Omit<Enterprise, 'type'> & { main: string }

/** A category of enterprises; its `val` is sent. */
export interface EnterpriseType {
  name: string
  val: string
}

/** An enterprise of the directory; each kind of list adds something. */
export interface DirectoryEntry extends Enterprise {
  /** photos of the place */
  cover?: string[]
  /** how many jobs or products it offers, and the first of them */
  count?: number
  joinus?: JobPost[]
  product?: Product[]
}

/** How the directory can be looked at: a kind of list is the request that answers it. */
export type DirectoryView = 'getCompany' | 'getVipCompany' | 'getCompanyCover' | 'getCompanyPost' | 'getCompanyPro'

export type DirectoryRow = OfKind<DirectoryView, DirectoryEntry> | { kind: 'ad', ad: PromotedSupplier }

export interface DirectoryPage extends Paged<DirectoryEntry> {
  ad?: Omit<PromotedSupplier, 'img'> & { img: string }
}

/** Somebody who works there. */
export interface Colleague extends Omit<Person, 'company'> {
  uuid: number
}

/** An enterprise as its own page or a member's business card shows it. */
export interface EnterpriseDetail extends Enterprise {
  alias: string
  /** its main business, in catchwords */
  main: string[]
  cover?: string[]
  /** 1: among the user's favourites */
  collect: number
  productcount: number
  joinuscount: number
}

export interface EnterprisePage extends EnterpriseDetail {
  /** whom customers turn to */
  heads?: Colleague[]
  users?: Colleague[]
}

export interface BusinessCard extends EnterpriseDetail {
  /** whose card it is */
  user?: { uuid: number, username: string, position: string, phone: string }
}

/** A job of an enterprise, with who has published it. */
export type JobWithPublisher = Omit<JobPost, 'user'> & Colleague

/** An enterprise of the older directory, as the business register knows it. */
export interface StoreRecord {
  basic: {
    Name: string
    ImageUrl: string
    is_vip: number
    main_category: string
    OperName: string
    RegistCapi: string
    StartDate: string
    CreditCode: string
    EconKind: string
    Scope: string
  }
  /** its showcase */
  vnguan?: { company_introduction: string, company_photo_pic?: string[] }
}

/** A supplier that the platform recommends among the rows of a list. */
export interface PromotedSupplier {
  /** where a person speaks for the supplier, `name` is that person's */
  company?: { name: string, logo: string, slogan: string, position?: string, employer?: string }
  /** one picture, or a large one and two small ones */
  img: string[]
  phone?: { phone?: string }
  /** a screen with its query, or a web address */
  url: { type: string, url: string }
}

/** The server writes the controller with a capital where enterprises are read. */
export const base = {
  getSlider: getAll<Advertisement[]>('/api/v3.company/getSlider', 'data'),
  getIndexType: getAll<EnterpriseType[]>('/api/v3.company/getIndexType', 'data'),
  getIndexItem: get<Paged<RecommendedEnterprise>>('/api/v3.company/getIndexItem', 'toast'),
  typeData: getAll<EnterpriseType[]>('/api/v3.(En)company/getCompanyType', 'data'),
  getCompany: get<DirectoryPage>('/api/v3.(En)Company/getCompany', 'toast'),
  getVipCompany: get<DirectoryPage>('/api/v3.(En)Company/getVipCompany', 'toast'),
  getCompanyCover: get<DirectoryPage>('/api/v3.(En)Company/getCompanyCover', 'toast'),
  getCompanyPost: get<DirectoryPage>('/api/v3.(En)Company/getCompanyPost', 'toast'),
  getCompanyPro: get<DirectoryPage>('/api/v3.(En)Company/getCompanyPro', 'toast'),
  getDetail: getOne<EnterprisePage>('/api/v3.(En)Company/getDetail', 'data'),
  getProduct: get<Paged<PricedProduct>>('/api/v3.(En)Company/getProduct', 'toast'),
  getJoinus: get<Paged<JobWithPublisher>>('/api/v3.(En)Company/getJoinus', 'toast'),
  getOldCompany: getOne<StoreRecord>('/api/v3.(En)company/getOldCompany', 'data'),
  /** `uuid` is the user whose card it is */
  getShareCompany: getOne<BusinessCard>('/api/v3.(En)company/getShareCompany', 'data'),
  getShareCompanyProduct: get<Paged<PricedProduct>>('/api/v3.(En)company/getShareCompanyProduct', 'toast'),
  getShareCompanyJoinus: get<Paged<JobWithPublisher>>('/api/v3.(En)company/getShareCompanyJoinus', 'toast'),
  hasLogin: get('/api/v3.auth.(En)center/hasLogin', 'reply'),
}

/** `code` is always an enterprise's id. */
export const auth = {
  addCollect: post('/api/v3.auth.(En)company/addCollect', 'always'),
  delCollect: post('/api/v3.auth.(En)company/delCollect', 'always'),
  getCollect: get<Paged<{ company?: Enterprise }>>('/api/v3.auth.(En)company/getCollect', 'toast'),
}

export function addressOf({ region_province, region_city, region_area, region_addr }: Partial<Enterprise>) {
  return joinPlace(region_province, region_city, region_area, region_addr)
}

/** What an enterprise is told apart by, in a few words. */
export function traitsOf({ scale, rongzi, nature, type }: EnterpriseBrief & Partial<Enterprise>): string[] {
  return [scale, rongzi, nature, type ?? []].flat()
}

/** The names of the memberships in pictures, by `vip_code`. */
export const memberSigns = ['', 'zx', 'zs', 'bj']
