/*
 * Describes a showcase while it is being edited, supplies an empty one to start from and defines
 * the requests that load and save it. `get` answers with a stored record, whose `id`, `cate_id`
 * and pictures are typed differently from the form's. `set` takes the form with its pictures
 * joined.
 */
import type { ShowcaseCategory, ShowcaseRecord } from '@/packageAdded/varnguan/varnguan'
import type { Joined } from '@/utils/script/table'
import { getAll, getOne, post } from '@/utils/script/table'

/** A showcase as its owner describes it. */
export interface ShowcaseForm extends Omit<ShowcaseRecord, 'id' | 'cate_id' | 'company_photo_pic' | 'view' | 'product'> {
  /** empty until it has been saved */
  id: number | ''
  cate_id: number | ''
  /**
   * A list only while it is edited; `set` expects it in its joined form.
   */
  company_photo_pic: string[]
}

/**
 * Each call builds a new object with its own picture list, so forms don't share changes.
 */
export function newShowcase(): ShowcaseForm {
  return {
    id: '',
    company_logo: '',
    company_top_ad: '',
    company_name: '',
    cate_id: '',
    cate_name: '',
    company_main_product: '',
    s_province: '',
    s_city: '',
    s_county: '',
    company_addr: '',
    company_introduction: '',
    company_introduction_pic: '',
    company_photo_pic: [],
    company_telephone: '',
    company_phone: '',
    company_contact: '',
    company_email: '',
    company_wechat_qrcode: '',
  }
}

/** Takes every picture of a showcase. */
export const uploadUrl = '/api/v3.auth.vnguan/upload'

export const auth = {
  getCategory: getAll<ShowcaseCategory[]>('/api/v3.auth.vnguan/getCategory', 'data'),
  get: getOne<ShowcaseRecord>('/api/v3.auth.vnguan/get', 'toast'),
  set: post<unknown, Joined<ShowcaseForm, 'company_photo_pic'>>('/api/v3.auth.Vnguan/set', 'toast'),
}
