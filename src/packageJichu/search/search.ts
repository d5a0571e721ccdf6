/*
 * Gives the requests behind a combined search, once for each of two controllers, with the shapes
 * of their answers. One request fetches hot terms, one suggestions for what is typed, and one the
 * first few hits of every kind; the others list a single kind, mostly with requests borrowed from
 * that kind's own module. `Kinds` ties each server key to its record type, and both result types
 * below derive from it.
 */
import type { ContactRow } from '../contacts/contacts'
import type { Enterprise } from '../enterprise/enterprise'
import type { Resume } from '../jianli/jianli'
import type { Order } from '../order/order'
import type { JobPost } from '../recruitment/recruitment'
import type { Product } from '../supply/supply'
import type { OfKind, Paged } from '@/utils/script/table'
import { get, getOnly } from '@/utils/script/table'
import { base as enterprise } from '../enterprise/enterprise'
import { base as jianli } from '../jianli/jianli'
import { base as order } from '../order/order'
import { base as recruitment } from '../recruitment/recruitment'
import { base as supply } from '../supply/supply'

/** What many search for. */
export interface HotLists {
  position?: { job_title: string }[]
  company?: { alias: string }[]
  jianli?: { jobs_name: string }[]
  activity?: { id: number, photo_pic: string }
}

/** Records whose words hold what is being typed. */
export interface SuggestionSet {
  company?: { alias?: string, name: string }[]
  product?: { pro_name: string, pro_model: string }[]
  jobcate?: { title: string }[]
  order?: { title: string }[]
  center?: { company?: string, username: string }[]
}

/** What can be found, by the names under which the server lists the first few of each kind. */
export interface Kinds {
  joinus: JobPost
  jobs: Resume
  order: Order
  company: Enterprise
  product: Product
  center: ContactRow
}

/**
 * A kind may be missing, so a key needs a check before its list is read.
 */
export type CombinedResult = { [Kind in keyof Kinds]?: Kinds[Kind][] }

/**
 * Indexing the mapped type by its own keys makes a union with one member for each kind.
 */
export type FoundRecord = { [Kind in keyof Kinds]: OfKind<Kind, Kinds[Kind]> }[keyof Kinds]

/**
 * `controller` changes only the first three paths; the borrowed requests are the same in both
 * sets.
 */
function search(controller: 'common' | 'Enindex') {
  return {
    getSearchToHome: get<HotLists>(`/api/v3.${controller}/getSearchToHome`, 'data'),
    getSearchForKey: getOnly<SuggestionSet>(`/api/v3.${controller}/getSearchForKey`, 'data'),
    searchList: get<CombinedResult>(`/api/v3.${controller}/search`, 'data'),
    zpGetItem: recruitment.getItem,
    jlGetItem: jianli.getItem,
    orderGetItem: order.getItem,
    getCompany: enterprise.getCompany,
    cpGetItem: supply.getItem,
    centerItem: get<Paged<ContactRow>>('/api/v3.center/getItem', 'toast'),
  }
}
export const base = search('common')
export const enBase = search('Enindex')
